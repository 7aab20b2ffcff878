import { Badge } from '../公用0组件/_button';

// A button of the columns at the edges: one after another they make a dark strip on which the map can't be taken for them.
export default (
    <button w={100} h={96} sound="dianji1" pages={{ 红点: ['无', '有'], 开启: ['否', '是'] }}>
        <image src="ui://公用皮肤/shade" left={0} right={0} top={0} bottom={0} />
        <image src="ui://公用皮肤/glow" at={[4, -10]} w={92} h={92} alpha={0.8} when="开启=是" />
        <image src="ui://公用皮肤/btn-round" at={[18, 4]} w={64} h={64} />
        <loader name="icon" at={[23, 9]} w={54} h={54} />
        <text name="title" size={24} align="center" outline left={0} right={0} bottom={0}>
            军衔
        </text>
        <Badge right={8} top={0} />
    </button>
);
