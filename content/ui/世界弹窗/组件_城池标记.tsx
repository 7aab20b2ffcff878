/** An officer writes over a city what his force is to do there. */
export default (
    <com w={600} bg="dialog" pages={{ 类型: ['进攻', '防守'], 已标记: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城池标记" self="stretch" />
        <column pad={[26, 32, 30, 32]} gap={22} align="center">
            <row gap={16} justify="center">
                <use
                    of="ui://世界弹窗/按钮_标记_进攻"
                    name="btn_attack"
                    picks="类型=进攻"
                    on={[['类型=进攻', { pages: { select: 'yes' } }]]}
                />
                <use
                    of="ui://世界弹窗/按钮_标记_防守"
                    name="btn_defence"
                    picks="类型=防守"
                    on={[['类型=防守', { pages: { select: 'yes' } }]]}
                />
            </row>
            <use of="ui://公用0组件/组件_输入框" name="com_notice" self="stretch" />
            <text size={24} color="dim" self="stretch" align="center">
                标记持续两小时，全阵营可见
            </text>
            <row gap={28}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_remove" title="取消标记" w={200} when="已标记=是" />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="标记" w={200} />
            </row>
        </column>
    </com>
);
