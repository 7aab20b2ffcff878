// The player's latest fights of the ladder.
export default (
    <com w={720} h={1080} bg="dialog" pages={{ 记录: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" title="战斗记录" self="stretch" />
        <column grow={1} pad={[16, 18, 20, 18]} self="stretch">
            <list name="list" item="ui://竞技场/组件_竞技场_记录_行" gap={10} grow={1} self="stretch" when="记录=有" />
            <column grow={1} self="stretch" align="center" justify="center" when="记录=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有战斗记录" />
            </column>
        </column>
    </com>
);
