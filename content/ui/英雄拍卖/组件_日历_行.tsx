// A day of the auction, where nothing is sold afterwards.
export default (
    <com w={666} h={120} bg="inset" dir="row" pad={[0, 20, 0, 14]} gap={16} align="center">
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item1" />
        <text name="name" size={28} rich grow={1}>
            雪莉
        </text>
        <text name="time" size={24} color="dim">
            2027-01-02
        </text>
    </com>
);
