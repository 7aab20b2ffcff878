// One of the things that the player may do, or how much of it.
export default (
    <com
        w={314}
        h={104}
        bg="inset"
        dir="row"
        pad={[0, 12, 0, 14]}
        gap={14}
        align="center"
        pages={{ 类型: ['上限', '权利'] }}
    >
        <loader name="icon" w={76} h={76} fit="inside" />
        <column gap={4} grow={1}>
            <text name="title" size={24} color="dim" wrap self="stretch">
                建筑等级上限
            </text>
            <text name="text" size={32} color="gold" outline on={[['类型=权利', { color: 'green' }]]}>
                460
            </text>
        </column>
    </com>
);
