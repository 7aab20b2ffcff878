// What one kind of cities has paid.
export default (
    <com w={600} h={56} bg="inset" dir="row" pad={[0, 16, 0, 20]} gap={12} align="center">
        <text name="文本_名称" size={24} color="gold" grow={1}>
            城镇
        </text>
        <text name="文本_数量" size={24} color="dim" w={80}>
            {'{number}座'}
        </text>
        <use of="ui://公用0组件/组件_消耗" name="com_item_1" />
        <use of="ui://公用0组件/组件_消耗" name="com_item_2" />
    </com>
);
