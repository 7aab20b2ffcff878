import { Badge } from '../公用0组件/_button';

// A part of the pass; the words of the chosen one lie brighter above the others.
export default (
    <button
        w={228}
        h={64}
        bg="tab-off"
        on={[['选中=是', { bg: 'tab-on' }]]}
        pages={{ 选中: ['否', '是'], 红点: ['无', '有'] }}
    >
        <text name="title" size={28} color="dim" align="center" left={8} right={8} top={14} when="选中=否">
            战令
        </text>
        <text name="title2" size={28} color="white" align="center" outline left={8} right={8} top={14} when="选中=是">
            战令
        </text>
        <Badge right={-2} top={-6} />
    </button>
);
