import { Badge } from '../公用0组件/_button';

// A button of the bottom bar.
export default (
    <button w={98} h={122} sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <loader name="icon" at={[8, 6]} w={82} h={82} />
        <text name="title" size={22} align="center" left={0} right={0} bottom={10} outline>
            功能
        </text>
        <Badge right={2} top={8} />
    </button>
);
