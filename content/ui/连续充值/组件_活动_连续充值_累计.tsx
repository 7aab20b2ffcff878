// What so many days bring beside their own gifts.
export default (
    <com
        w={344}
        h={214}
        bg="panel"
        pages={{ 状态: ['不可领取', '可领取', '已领取'] }}
        on={[['状态=可领取', { bg: 'panel-light' }]]}
        align="center"
        gap={6}
        pad={[10, 10, 8, 10]}
    >
        <row self="stretch" justify="between" align="center" h={56}>
            <text name="文本_天数" size={24} rich>
                {'累计[color=#ffd76e]{day}[/color]天'}
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_小" name="按钮_领取" title="领取" when="状态=可领取" />
            <text size={24} color="dim" when="状态=不可领取">
                未达成
            </text>
            <text size={24} color="green" when="状态=已领取">
                已领取
            </text>
        </row>
        <list name="list" item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={12} w={316} h={128} />
    </com>
);
