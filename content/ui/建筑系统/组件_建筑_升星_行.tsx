// What a star changes: the income of the building itself, or of others.
export default (
    <com
        w={604}
        h={52}
        bg="inset"
        dir="row"
        pad={[0, 18, 0, 18]}
        gap={10}
        align="center"
        pages={{ 类型: ['基础', '加成'] }}
    >
        <text size={24} color="dim" on={[['类型=加成', { text: '邻里加成' }]]}>
            每秒收益
        </text>
        <text name="text_property" size={24} grow={1} align="right" when="类型=基础">
            {'{num}'}
        </text>
        <image src="ui://公用0组件/符号_右" w={28} h={28} tint="dim" when="类型=基础" />
        <text name="text_up" size={24} color="green" w={92} align="right" when="类型=基础">
            15
        </text>
        <text name="text_desc" size={24} color="green" grow={1} align="right" when="类型=加成">
            小木屋收入+50%
        </text>
    </com>
);
