import { GATE_WIDTH } from './_menu';

// Leads back into the city, as soon as there is one.
export default (
    <button w={GATE_WIDTH} h={132} sound="dianji1" pages={{ 锁: ['否', '是'] }}>
        <image src="ui://主界面/地图_底" at={[18, 0]} w={112} h={112} />
        <loader name="icon" at={[36, 16]} w={76} h={76} on={[['锁=是', { grayed: true, alpha: 0.6 }]]} />
        <image src="ui://公用0组件/符号_锁" w={40} h={40} at={[92, 52]} tint="white" when="锁=是" />
        <text name="title" size={24} color="gold" align="center" left={0} right={0} bottom={8} outline>
            回城
        </text>
    </button>
);
