import { Badge } from './_button';

// A button that stands for a tab, with a picture.
export default (
    <button
        w={126}
        h={118}
        bg="tab-off"
        on={[['选中=是', { bg: 'tab-on' }]]}
        pages={{ 选中: ['否', '是'], 红点: ['无', '有'] }}
        pad={[6, 4, 8, 4]}
        gap={2}
        align="center"
    >
        <loader name="icon" w={72} h={72} on={[['选中=否', { alpha: 0.75 }]]} />
        <text name="title" size={24} align="center" self="stretch" color="dim" on={[['选中=是', { color: 'white' }]]}>
            分页
        </text>
        <Badge right={0} top={0} />
    </button>
);
