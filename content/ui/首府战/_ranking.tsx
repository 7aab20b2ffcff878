/** A page of a ranking of the war. */
export const Ranking = () => (
    <column grow={1} gap={10} self="stretch">
        <box grow={1} self="stretch">
            <list name="list" item="ui://首府战/组件_首府战_排行_行" gap={4} left={0} right={0} top={0} bottom={0} />
            <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有人立下战功" />
            </box>
        </box>
        <use of="ui://首府战/组件_首府战_翻页" name="组件_底部" />
    </column>
);
