// Some places, and what each of them brings.
export default (
    <com w={624} h={120} bg="inset" pages={{ 自己: ['否', '是'] }} on={[['自己=是', { bg: 'inset-lit' }]]}>
        <text name="文本_排名" size={28} color="gold" outline at={[20, 40]} w={230}>
            第501至1000名
        </text>
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={10} at={[260, 14]} w={350} h={92} />
    </com>
);
