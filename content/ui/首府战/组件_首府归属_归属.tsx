/** Who holds the capital, and the daily reward of its force. */
export default (
    <com w={604} h={470} gap={14} align="center" pages={{ 领取: ['可领取', '已领取', '不可领取'] }}>
        <row h={220} gap={24} align="center" self="stretch">
            <box w={250} h={220} align="center" justify="center">
                <image src="ui://公用皮肤/glow" at={[-45, -50]} w={340} h={320} alpha={0.8} />
                <loader name="icon_force" at={[35, 20]} w={180} h={180} fit="inside" />
            </box>
            <column grow={1} gap={12}>
                <text name="text_force" size={36} color="gold" outline self="stretch">
                    青禾同盟
                </text>
                <text name="text_leader" size={24} wrap self="stretch">
                    总统：石守桥
                </text>
            </column>
        </row>
        <use of="ui://公用0组件/组件_小标题" title="每日奖励" self="stretch" />
        <row gap={20} h={96} align="center" self="stretch" pad={[0, 12, 0, 12]}>
            <list name="list_reward" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} h={92} w={196} />
            <column grow={1} align="center">
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_get" title="领取" w={220} when="领取=可领取" />
                <text size={28} color="green" align="center" self="stretch" when="领取=已领取">
                    今日已领取
                </text>
                <text name="text_why" size={24} color="dim" align="center" self="stretch" when="领取=不可领取">
                    首府不属于本阵营
                </text>
            </column>
        </row>
        <text size={24} color="dim" align="center" self="stretch">
            占领首府的阵营，每位成员每天可领取一次。
        </text>
    </com>
);
