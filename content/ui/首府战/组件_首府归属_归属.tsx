/** Who holds the capital, and the daily reward of its force. */
export default (
    <com w={604} h={650} gap={14} align="center" pages={{ 领取: ['可领取', '已领取', '不可领取'] }}>
        <box h={280} self="stretch">
            <image src="ui://公用皮肤/glow" at={[122, -30]} w={360} h={340} alpha={0.8} />
            <loader name="icon_force" at={[202, 30]} w={200} h={200} fit="inside" />
            <text name="text_force" size={32} color="gold" outline align="center" left={0} right={0} bottom={0}>
                青禾同盟
            </text>
        </box>
        <text name="text_leader" size={24} align="center" self="stretch">
            领袖：石守桥
        </text>
        <use of="ui://公用0组件/组件_小标题" title="每日奖励" self="stretch" />
        <list name="list_reward" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} h={92} w={196} />
        <text size={24} color="dim" align="center" wrap self="stretch">
            占领首府的阵营，每位成员每天可领取一次。
        </text>
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_get" title="领取" w={220} when="领取=可领取" />
        <text size={28} color="green" align="center" self="stretch" when="领取=已领取">
            今日已领取
        </text>
        <text name="text_why" size={24} color="dim" align="center" self="stretch" when="领取=不可领取">
            首府不属于本阵营
        </text>
    </com>
);
