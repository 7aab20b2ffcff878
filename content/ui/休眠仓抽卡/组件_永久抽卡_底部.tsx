// Ten at once, and the ticket that it takes.
export default (
    <com w={702} h={150} bg="panel" dir="row" pad={[0, 28, 0, 28]} gap={20} align="center">
        <use of="ui://公用0组件/组件_公用_物品_小" name="item" />
        <column gap={6} grow={1}>
            <text name="text_name" size={24}>
                高级招募令
            </text>
            <text name="text_num" size={24} color="dim">
                {'拥有 {have}'}
            </text>
        </column>
        <column gap={4} align="center" w={260}>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_十连" title="十连招募" w={260} />
            <use of="ui://公用0组件/组件_消耗" name="com_cost" />
        </column>
    </com>
);
