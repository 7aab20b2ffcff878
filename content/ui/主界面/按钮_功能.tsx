import { Badge } from '../公用0组件/_button';

// A button of the bottom bar.
export default (
    <button w={98} h={122} sound="dianji1" pages={{ 红点: ['无', '有'], 特效: ['无', '有'] }}>
        <image src="ui://公用皮肤/glow" at={[-16, -12]} w={130} h={130} when="特效=有" />
        <loader name="icon" at={[10, 11]} w={78} h={78} />
        <text name="title" size={24} align="center" left={0} right={0} bottom={10} outline>
            功能
        </text>
        <Badge right={4} top={13} />
    </button>
);
