import { Badge } from '../公用0组件/_button';

// One of the pages of the mail window.
export default (
    <button
        w={96}
        h={108}
        bg="tab-off"
        on={[['选中=是', { bg: 'tab-on' }]]}
        pages={{ 选中: ['否', '是'], 红点: ['无', '有'] }}
        pad={[6, 0, 8, 0]}
        gap={2}
        align="center"
    >
        <loader name="icon" w={64} h={64} on={[['选中=否', { alpha: 0.75 }]]} />
        <text name="title" size={24} align="center" self="stretch" color="dim" on={[['选中=是', { color: 'white' }]]}>
            系统信息
        </text>
        <Badge right={-4} top={-6} />
    </button>
);
