import type { Step } from '#platform/ui/packed';
import { Won } from './_parts';

const arrive = (of: string, at: number): Step => ({
    of,
    at,
    ms: 250,
    y: [40, 0],
    alpha: [0, 1],
    ease: 'cubicOut',
});

export default (
    <Won
        pages={{ 邻里: ['0', '1', '2'] }}
        motions={{ neighbours: [arrive('text_more', 0), arrive('neighbour1', 100), arrive('neighbour2', 250)] }}
    >
        <row gap={16} align="center">
            <use of="ui://建筑系统/组件_建筑_卡" name="组件_建筑1" />
            <image src="ui://公用0组件/符号_右" w={56} h={56} tint="amber" />
            <use of="ui://建筑系统/组件_建筑_卡" name="组件_建筑2" />
        </row>
        <row bg="title-dark" w={560} h={56} gap={8} justify="center" align="center">
            <image src="ui://公用0/图标_美元" w={40} h={40} />
            <text name="文本_收益" size={28} color="gold" outline>
                {'总收益 {income}/秒'}
            </text>
        </row>
        {/* Whom the new star helps. */}
        <text name="text_more" fixed size={24} color="green" outline alpha={0} when="邻里=1|2">
            邻里每秒多赚
        </text>
        <row gap={24} when="邻里=1|2">
            <use of="ui://公用0组件/组件_公用_建筑碎片" name="neighbour1" alpha={0} />
            <use of="ui://公用0组件/组件_公用_建筑碎片" name="neighbour2" alpha={0} when="邻里=2" />
        </row>
    </Won>
);
