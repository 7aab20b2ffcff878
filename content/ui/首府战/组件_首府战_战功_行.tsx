/** A reward for what one has achieved in the war. */
export default (
    <com w={702} h={164} bg="inset" pages={{ 状态: ['未达成', '可领取', '已领取'] }}>
        <row left={0} right={0} top={0} bottom={0} pad={[12, 18, 12, 18]} gap={14} align="center">
            <column grow={1} gap={10}>
                <row align="center" self="stretch">
                    <text name="text_number" size={24} color="gold" grow={1}>
                        歼敌积分达到50000
                    </text>
                    <text name="text_pro" size={24} color="dim" align="right" w={200}>
                        0/50000
                    </text>
                </row>
                <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={10} h={92} self="stretch" />
            </column>
            <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_get" title="领取" w={140} when="状态=可领取" />
            <text size={24} color="dim" w={140} align="center" when="状态=未达成">
                未达成
            </text>
            <text size={24} color="green" w={140} align="center" when="状态=已领取">
                已领取
            </text>
        </row>
    </com>
);
