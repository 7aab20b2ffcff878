/** Who has come to a rally. Whoever wants to can still join, call others, or take his heroes back. */
export default (
    <com w={660} bg="dialog" align="center" pages={{ 可召集: ['是', '否'], 宝箱: ['有空位', '已满'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="集结部队" />
        <column pad={[18, 28, 28, 28]} gap={14} align="center">
            <row gap={16} align="center" self="stretch">
                <text name="text_num" size={24} rich grow={1}>
                    {'已有 [color=#ffd76e]{num}[/color]/{max} 支队伍'}
                </text>
                <text name="text_time" size={24} color="gold" align="right" w={220}>
                    00:09:59
                </text>
            </row>
            <list name="list" item="ui://阵营/组件_阵营_集结部队_行" gap={6} w={604} h={640} />
            <text size={24} color="amber" align="center" self="stretch" when="宝箱=已满">
                宝箱已满，这次获胜不会得到新的宝箱
            </text>
            <row gap={20} justify="center">
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_call" title="召集成员" w={220} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_join" title="派出英雄" w={220} />
            </row>
        </column>
    </com>
);
