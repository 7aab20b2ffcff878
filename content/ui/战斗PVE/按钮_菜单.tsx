import { Badge } from '../公用0组件/_button';
import { BAR_HEIGHT } from './_menu';

// A button below the battlefield.
export default (
    <button w={118} h={BAR_HEIGHT} sound="dianji1" pages={{ 红点: ['无', '有'], 锁: ['否', '是'] }}>
        <loader name="icon" at={[20, 11]} w={78} h={78} on={[['锁=是', { grayed: true, alpha: 0.6 }]]} />
        <image src="ui://公用0组件/符号_锁" w={34} h={34} at={[70, 54]} tint="white" when="锁=是" />
        <text name="title" size={24} align="center" left={0} right={0} bottom={10} outline>
            功能
        </text>
        <Badge right={12} top={13} />
    </button>
);
