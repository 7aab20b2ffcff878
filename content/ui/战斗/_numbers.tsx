import type { Address } from '#tools/ui/markup';

/** A number that jumps out of whoever has lost or won soldiers, and goes up. */
export const RisingNumber = ({ font }: { font: Address }) => (
    <com
        w={0}
        h={0}
        pages={{ 类型: ['普通', '暴击', '格挡'] }}
        motions={{
            t0: [
                { of: '组件_飘字', at: 0, ms: 130, scale: [0.4, 1.25], alpha: [0, 1], ease: 'cubicOut' },
                { of: '组件_飘字', at: 130, ms: 110, scale: [1.25, 1], ease: 'quadOut' },
                { of: '组件_飘字', at: 60, ms: 900, y: [0, -84], ease: 'quadOut' },
                { of: '组件_飘字', at: 640, ms: 320, alpha: [1, 0] },
                { of: 'word', at: 40, ms: 160, scale: [1.9, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'word', at: 60, ms: 900, y: [0, -84], ease: 'quadOut' },
                { of: 'word', at: 640, ms: 320, alpha: [1, 0] },
            ],
        }}
    >
        <loader
            name="word"
            at={[-60, -98]}
            w={120}
            h={46}
            pivot={[0.5, 0.5]}
            when="类型=暴击|格挡"
            src="ui://战斗/暴击"
            on={[['类型=格挡', { src: 'ui://战斗/格挡' }]]}
        />
        <use
            of={font === 'ui://战斗/伤害' ? 'ui://战斗/组件_飘字_数字_伤害' : 'ui://战斗/组件_飘字_数字_恢复'}
            name="组件_飘字"
            at={[-150, -54]}
            pivot={[0.5, 0.5]}
        />
    </com>
);

export const Digits = ({ font }: { font: Address }) => (
    <com w={300} h={56}>
        <text name="font_imgfont" font={font} size={44} align="center" at={[0, 0]} w={300}>
            -1280
        </text>
    </com>
);
