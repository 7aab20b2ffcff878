export default (
    <com w={604} h={112} bg="inset" dir="row" pad={[0, 12, 0, 20]} gap={14} align="center">
        <text name="text_place" size={24} color="gold" w={170}>
            第11至50名
        </text>
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={10} h={92} grow={1} />
    </com>
);
