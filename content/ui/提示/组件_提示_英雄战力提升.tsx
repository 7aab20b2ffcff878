export default (
    <com
        w={420}
        h={72}
        bg="toast"
        opaque={false}
        dir="row"
        gap={12}
        justify="center"
        align="center"
        pages={{ 类型: ['增加', '减少'] }}
    >
        <image src="icon:crossed-swords" w={36} h={36} tint="amber" />
        <text size={28} outline>
            战力
        </text>
        <text name="text_add" size={36} color="green" outline on={[['类型=减少', { color: 'red' }]]}>
            +1280
        </text>
    </com>
);
