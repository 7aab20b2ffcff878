import { Badge } from '../公用0组件/_button';

// One of the six pages of a hero.
export default (
    <button
        w={113}
        h={64}
        bg="tab-off"
        on={[['select=yes', { bg: 'tab-on' }]]}
        pages={{ select: ['no', 'yes'], 红点: ['无', '有'] }}
        justify="center"
        align="center"
    >
        <text
            name="title"
            size={28}
            align="center"
            self="stretch"
            color="dim"
            on={[['select=yes', { color: 'white' }]]}
        >
            属性
        </text>
        <Badge right={-2} top={-6} />
    </button>
);
