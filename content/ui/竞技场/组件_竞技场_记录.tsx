// The player's latest fights of the ladder.
export default (
    <com w={720} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="战斗记录" self="stretch" />
        <column pad={[16, 18, 20, 18]}>
            <list name="list" item="ui://竞技场/组件_竞技场_记录_行" gap={10} h={968} push when="列表=有" />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有战斗记录" />
            </box>
        </column>
    </com>
);
