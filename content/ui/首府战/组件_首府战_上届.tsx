/** Who won the last war for the capital, and who fought best in it. */
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="上届战报" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            <row bg="title" h={72} pad={[0, 20, 0, 20]} gap={14} align="center" self="stretch">
                <use of="ui://公用0组件/组件_阵营标志_小" name="com_force" />
                <text name="text_winner" size={28} color="gold" grow={1}>
                    青禾同盟占领了旧都
                </text>
            </row>
            <list name="list" item="ui://首府战/组件_首府战_排行_行_窄" gap={6} h={736} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有打过首府争夺战" />
            </box>
        </column>
    </com>
);
