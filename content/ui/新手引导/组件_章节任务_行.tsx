export default (
    <com
        w={702}
        bg="panel"
        pad={16}
        gap={10}
        pages={{ 状态: ['未完成', '可领取', '已领取', '等待'] }}
        on={[
            ['状态=可领取', { bg: 'inset-lit' }],
            ['状态=已领取', { bg: 'inset-dim' }],
        ]}
    >
        <row gap={12} align="center">
            <text name="text_desc" size={24} grow={1} on={[['状态=已领取', { color: 'dim' }]]}>
                提升机枪到10级
            </text>
            <text name="text_pro" size={24} color="text">
                {'{cur}/{max}'}
            </text>
        </row>
        <row gap={12} align="center">
            <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} h={92} grow={1} />
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_goto" title="前往" when="状态=未完成" />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_receive" title="领取" when="状态=可领取" />
            <text name="text_wait" size={24} color="dim" when="状态=等待">
                第2天解锁
            </text>
            <text size={24} color="dim" when="状态=已领取">
                已领取
            </text>
        </row>
    </com>
);
