export default (
    <com w={620} h={136} bg="inset" dir="row" pad={[0, 12, 0, 20]} gap={12} align="center">
        <text name="文本_名次" size={24} color="gold" w={170}>
            第21-50名
        </text>
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} w={400} h={92} />
    </com>
);
