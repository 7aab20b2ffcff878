// Who has beaten most soldiers in a battle for a city.
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="歼敌榜" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            <list name="list" item="ui://战斗/组件_歼敌榜_行" gap={8} h={720} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有人上榜" />
            </box>
            <row bg="title" h={64} pad={[0, 20, 0, 20]} align="center">
                <text name="text_me" size={24} color="gold" grow={1}>
                    我的排名：未上榜
                </text>
                <text name="text_total" size={24} color="gold">
                    我的歼敌：0
                </text>
            </row>
        </column>
    </com>
);
