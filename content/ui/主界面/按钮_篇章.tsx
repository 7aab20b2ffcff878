import { Badge } from '../公用0组件/_button';

// The chapter that the player is in, how far he has come, and what comes next.
export default (
    <button w={380} h={74} bg="tip" sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <image src="ui://主界面/功能_篇章" at={[4, 2]} w={68} h={68} />
        <text name="title" size={24} color="gold" at={[78, 10]} w={220}>
            第14篇 好铁
        </text>
        <text name="text_pro" size={24} color="dim" align="right" right={26} top={10}>
            {'{cur}/{max}'}
        </text>
        <text name="text_desc" size={24} at={[78, 38]} w={286}>
            打造1件装备
        </text>
        <Badge right={-6} top={-8} />
    </button>
);
