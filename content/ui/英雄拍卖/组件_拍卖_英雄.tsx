// A hero of the days around, by his awakening.
export default (
    <com w={96} h={118} pages={{ 今天: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="item" at={[4, 0]} />
        <text
            name="text_day"
            size={24}
            align="center"
            at={[0, 90]}
            w={96}
            color="dim"
            on={[['今天=是', { color: 'amber' }]]}
        >
            第2天
        </text>
    </com>
);
