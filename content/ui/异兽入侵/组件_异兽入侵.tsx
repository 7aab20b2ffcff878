/** A beast in a city: who it is, how many armies it still has, and what it brings to beat it. */
export default (
    <com w={640} bg="dialog" pages={{ 状态: ['入侵', '战斗'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="异兽入侵" self="stretch" />
        <column pad={[20, 32, 28, 32]} gap={16} align="center">
            <box bg="inset" self="stretch" h={300}>
                <image src="ui://公用皮肤/glow" tint="red" at={[128, 20]} w={320} h={260} alpha={0.6} />
                <use of="ui://公用节点/节点" name="组件_异兽" at={[288, 190]} />
                <text name="text_name" size={28} color="gold" outline at={[20, 14]}>
                    生化飞龙
                </text>
                <text name="text_level" size={24} outline right={20} top={18} align="right" w={200}>
                    等级 80
                </text>
                <text name="text_power" size={24} color="amber" outline at={[20, 256]}>
                    战力 50000
                </text>
                <text name="text_recover" size={24} color="dim" outline right={20} top={258} align="right" w={320}>
                    00:01:12 后恢复一支
                </text>
            </box>
            <row gap={16} align="center" self="stretch">
                <text size={24}>残余部队</text>
                <use of="ui://公用0组件/进度条_公用_红" name="bar_soldier" grow={1} />
            </row>
            <use of="ui://公用0组件/组件_小标题" title="击败奖励" self="stretch" />
            <list name="list_reward" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} w={576} h={92} />
            <text size={24} color="dim" wrap self="stretch" align="center">
                凡是与它交过手的人，在它倒下后都能领取奖励。
            </text>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_attack" title="讨伐" w={220} when="状态=入侵" />
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_watch" title="观战" w={220} when="状态=战斗" />
        </column>
    </com>
);
