// What the cities of the force have paid, and whether it still waits.
export default (
    <com w={600} gap={14} align="center" pages={{ 状态: ['无', '可领取', '已领取'] }}>
        <text name="文本_说明" size={24} wrap align="center" self="stretch">
            每天12点，阵营的38座城池一起缴税。
        </text>
        <list name="list_kind" item="ui://日历/组件_征收_行" gap={6} w={600} h={366} push when="状态=可领取|已领取" />
        <row gap={50} justify="center" align="center" self="stretch">
            <list
                name="list_reward"
                item="ui://公用0组件/组件_公用_物品_名称"
                dir="row"
                gap={24}
                w={280}
                h={150}
                when="状态=可领取|已领取"
            />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_receive" title="领取" when="状态=可领取" />
            <text size={24} color="dim" when="状态=已领取">
                已领取，中午12点再来
            </text>
        </row>
        <box h={120} justify="center" when="状态=无">
            <text size={24} color="dim">
                中午12点，第一笔税收就到。
            </text>
        </box>
    </com>
);
