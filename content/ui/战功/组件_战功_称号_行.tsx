// A title: what it adds, where it is won, and how long one's own stays valid.
export default (
    <com
        w={702}
        h={112}
        bg="panel"
        pages={{ 状态: ['未获得', '已获得'] }}
        on={[['状态=已获得', { bg: 'inset-lit' }]]}
        dir="row"
        pad={[0, 14, 0, 16]}
        gap={16}
        align="center"
    >
        <use of="ui://公用0组件/组件_英雄称号" name="组件_英雄称号" touchable={false} />
        <column grow={1} gap={8}>
            <text name="text_attribute" size={24} color="green" self="stretch">
                攻击+6%，防御+6%
            </text>
            <text name="text_from" size={24} color="dim" self="stretch">
                战功排行第1名，有效14天
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝" name="btn_go" title="前往" when="状态=未获得" />
        <column w={168} gap={4} align="center" when="状态=已获得">
            <text size={24} color="dim" align="center" self="stretch">
                剩余
            </text>
            <text name="文本_有效期" size={24} color="gold" align="center" self="stretch">
                12天3小时
            </text>
        </column>
    </com>
);
