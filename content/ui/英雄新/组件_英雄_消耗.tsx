// What something costs: the goods, and "have/need" below. A tap tells where there are more.
export default (
    <com w={136} h={126} align="center" gap={4}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
        <text name="title" size={24} rich align="center" self="stretch">
            12/10
        </text>
    </com>
);
