/** A tactic, and what each of its grades adds. */
export const TacticDetails = () => (
    <com w={702} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="战术详情" self="stretch" />
        <column pad={[20, 28, 30, 28]} gap={14} align="center">
            <loader name="icon" w={120} h={120} />
            <use of="ui://战术/组件_战术_属性" name="com_tactics" />
            <use of="ui://公用0组件/组件_小标题" title="进阶属性" self="stretch" />
            <list name="list" item="ui://战术/组件_战术_阶级_行" gap={6} w={646} h={330} />
        </column>
    </com>
);
