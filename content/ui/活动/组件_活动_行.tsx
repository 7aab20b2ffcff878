// A reward for what was paid or spent: the goal, how far one is, the goods, and what one can do.
export default (
    <com
        w={702}
        h={216}
        bg="panel"
        pages={{ 状态: ['不可领取', '可领取', '已领取'], 次数: ['无', '有'], 进度: ['有', '无'] }}
        on={[['状态=可领取', { bg: 'panel-light' }]]}
    >
        <row bg="title" left={0} right={0} top={0} h={46} pad={[0, 20, 0, 20]} gap={12} align="center">
            <text name="title" size={24} color="gold" grow={1}>
                累计充值100元
            </text>
            <text name="文本_剩余次数" size={24} color="dim" align="right" w={200} when="次数=有">
                {'剩余{num}次'}
            </text>
            <text name="文本_进度" size={24} color="dim" align="right" w={220} when="进度=有">
                {'{has}/{need}'}
            </text>
        </row>
        <row left={20} right={20} top={54} bottom={8} gap={16} align="center">
            <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={6} grow={1} h={154} />
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_充值" title="去充值" w={140} when="状态=不可领取" />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_领取" title="领取" w={140} when="状态=可领取" />
            <text size={24} color="green" w={140} align="center" when="状态=已领取">
                已领取
            </text>
        </row>
    </com>
);
