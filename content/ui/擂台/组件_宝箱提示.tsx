// What a chest holds, as long as a finger lies on it.
export default (
    <com w={420} bg="tip" pad={[20, 24, 22, 24]} gap={14} align="center">
        <text size={24} color="gold">
            擂主每分钟获得
        </text>
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={10} h={92} w={92} />
        <text name="文本_说明" size={24} color="dim" wrap align="center" w={372}>
            22点还站在台上的人带走整个奖池
        </text>
    </com>
);
