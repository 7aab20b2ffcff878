// One gift of the day.
export default (
    <com
        w={702}
        h={264}
        bg="panel"
        pages={{ 状态: ['充值', '领取', '已领取'] }}
        on={[['状态=领取', { bg: 'panel-light' }]]}
    >
        <row bg="title" left={0} right={0} top={0} h={48} pad={[0, 20, 0, 20]} align="center">
            <text name="文本_名称" size={24} color="gold" grow={1}>
                每日免费礼包
            </text>
            <text name="文本_进度" size={24} color="dim" align="right" w={240} when="状态=充值">
                {'{has}/{need}元'}
            </text>
        </row>
        <row left={20} right={20} top={62} bottom={12} gap={16} align="center">
            <list name="列表_奖励" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={6} grow={1} h={160} />
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_充值" title="去充值" w={140} when="状态=充值" />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_领取" title="领取" w={140} when="状态=领取" />
            <text size={24} color="green" w={140} align="center" when="状态=已领取">
                已领取
            </text>
        </row>
    </com>
);
