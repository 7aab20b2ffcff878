import { Continuity } from './_continuity';

// The first round: one large reward for all seven days.
export default (
    <Continuity round="第一轮">
        <row self="stretch" h={190} bg="panel" pad={[6, 16, 6, 16]} gap={8} align="center">
            <text size={24} color="gold" w={84} wrap align="center">
                充满七天再得
            </text>
            <list name="列表_大奖" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={6} grow={1} h={154} />
            <column gap={8}>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_套装属性" title="套装属性" />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_大奖" title="领取" />
            </column>
        </row>
    </Continuity>
);
