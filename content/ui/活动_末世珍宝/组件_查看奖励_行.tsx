export default (
    <com w={620} h={112} bg="inset" dir="row" pad={[0, 20, 0, 16]} gap={16} align="center">
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
        <text name="text_name" size={24} color="gold" grow={1}>
            王者宝箱
        </text>
        <text name="text_need" size={24}>
            2.00%
        </text>
    </com>
);
