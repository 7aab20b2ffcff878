/** What favours the force today, and what will tomorrow. */
export default (
    <com w={660} bg="dialog" align="center">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="阵营增益" />
        <column pad={[20, 28, 32, 28]} gap={14}>
            <use of="ui://公用0组件/组件_小标题" title="今日增益" w={604} />
            <list name="list_cur" item="ui://阵营/组件_阵营_阵营增益_属性项" gap={6} w={604} h={228} />
            <text name="文本_倒计时" size={24} rich align="center" self="stretch">
                {'剩余时间 [color=#52a731]{time}[/color]'}
            </text>
            <use of="ui://公用0组件/组件_小标题" title="下一轮增益" w={604} />
            <list name="list_next" item="ui://阵营/组件_阵营_阵营增益_属性项" gap={6} w={604} h={228} />
            <text name="文本_开始时间" size={24} rich align="center" self="stretch">
                {'[color=#ffd76e]{time}[/color] 开始生效'}
            </text>
        </column>
    </com>
);
