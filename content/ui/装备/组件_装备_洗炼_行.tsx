// A refined value, and the one that may take its place.
export default (
    <com
        w={658}
        h={104}
        bg="inset"
        dir="row"
        pad={[0, 10, 0, 8]}
        gap={10}
        align="center"
        pages={{ 属性: ['无', '有'], 新属性: ['无', '有'], 锁: ['否', '是'] }}
    >
        <use of="ui://装备/按钮_锁" name="btn_lock" when="属性=有" keep on={[['锁=是', { pages: { 锁: '是' } }]]} />
        <text name="text_now" size={24} rich wrap w={190}>
            前军攻击+3%
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_high" title="精炼" h={84} when="属性=有" keep />
        <image src="ui://公用0组件/符号_右" w={28} h={28} tint="dim" />
        <text name="text_next" size={24} rich wrap grow={1}>
            后军防御+4%
        </text>
    </com>
);
