import { Badge } from '../公用0组件/_button';

// A privilege of a rank.
export default (
    <button
        w={168}
        h={172}
        bg="inset"
        on={[['状态=已解锁', { bg: 'inset-lit' }]]}
        pages={{ 状态: ['未开放', '可解锁', '已解锁'], 红点: ['无', '有'] }}
        pad={[10, 6, 8, 6]}
        gap={4}
        align="center"
    >
        <loader name="icon" w={76} h={76} on={[['状态=未开放', { grayed: true }]]} />
        <text name="title" size={24} wrap align="center" w={156} h={54} on={[['状态=未开放', { color: 'dim' }]]}>
            英雄等级上限+20
        </text>
        <image src="ui://公用0组件/符号_锁" right={8} top={8} w={28} h={28} tint="dim" when="状态=未开放|可解锁" />
        <image src="ui://公用0组件/符号_勾" right={8} top={8} w={28} h={28} tint="green" when="状态=已解锁" />
        <Badge right={-4} top={-4} />
    </button>
);
