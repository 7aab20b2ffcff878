import { Badge } from '../公用0组件/_button';
import { Stage, STAGES } from './_stage';

// An event of a day.
export default (
    <button
        w={702}
        h={88}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 14]}
        gap={16}
        align="center"
        pages={{ 季节: ['春', '夏', '秋', '冬'], 状态: STAGES, 红点: ['无', '有'], 说明: ['无', '有'] }}
    >
        <loader name="icon" w={68} h={68} fit="inside" />
        <column grow={1} gap={2}>
            <text name="lb_title" size={28} color="gold" self="stretch">
                钻石城争夺
            </text>
            <text name="lb_time" size={24} color="dim" self="stretch">
                每天20:00-22:00
            </text>
            <text name="lb_desc" size={24} wrap self="stretch" when="说明=有">
                占领钻石城的阵营，每个整点都能收取钻石。
            </text>
        </column>
        <Stage />
        <image src="icon:play-button" w={26} h={26} tint="dim" />
        <Badge right={4} top={-2} />
    </button>
);
