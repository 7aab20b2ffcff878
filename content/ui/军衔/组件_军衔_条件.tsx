// One thing that the next rank asks for.
export default (
    <com
        w={702}
        h={80}
        bg="inset"
        on={[['状态=已完成', { bg: 'inset-lit' }]]}
        pages={{ 状态: ['未完成', '已完成'] }}
        dir="row"
        pad={[0, 12, 0, 20]}
        gap={16}
        align="center"
    >
        <text name="title" size={24} grow={1}>
            6座建筑达到90级
        </text>
        <text name="text_pro" size={24} color="dim" when="状态=未完成">
            {'{cur}/{max}'}
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_goto" title="前往" h={64} when="状态=未完成" />
        <image src="ui://公用0组件/符号_勾" w={44} h={44} tint="green" when="状态=已完成" />
    </com>
);
