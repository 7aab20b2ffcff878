import { Badge } from '../公用0组件/_button';

// A button of the columns at the edges.
export default (
    <button w={92} h={104} sound="dianji1" pages={{ 红点: ['无', '有'], 开启: ['否', '是'] }}>
        <image src="ui://公用皮肤/glow" at={[-8, -14]} w={108} h={108} alpha={0.8} when="开启=是" />
        <image src="ui://公用皮肤/btn-round" at={[10, 2]} w={72} h={72} />
        <loader name="icon" at={[16, 8]} w={60} h={60} />
        <image src="ui://公用皮肤/pill" left={0} right={0} bottom={0} h={32} alpha={0.85} />
        <text name="title" size={24} align="center" outline left={0} right={0} bottom={2}>
            军衔
        </text>
        <Badge right={6} top={-2} />
    </button>
);
