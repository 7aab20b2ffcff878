import { ring, shadow } from '#content/art/battle/ground';
import { colors } from './theme';
import type { Sources } from '#tools/ui/readSources';

/** The colours of qualities, from white to black gold. */
const QUALITIES = [colors.白, colors.绿, colors.蓝, colors.紫, colors.橙, colors.红, colors.gold];

/** What lies on the ground below those who fight. Components stand around the point where the feet are. */
const layouts = new Map([
    [
        '组件_投影_人物',
        <com w={0} h={0}>
            <image src="ui://soldier_战场站位/投影" at={[-12, -12]} />
        </com>,
    ],
    ...QUALITIES.map(
        (color, quality) =>
            [
                `组件_光圈_${quality}`,
                <com
                    w={0}
                    h={0}
                    motions={{
                        t0: [
                            { of: 'ring', at: 0, ms: 900, alpha: [0.75, 1], ease: 'linear' },
                            { of: 'ring', at: 900, ms: 900, alpha: [1, 0.75], ease: 'linear' },
                        ],
                    }}
                >
                    <image name="ring" src="ui://soldier_战场站位/光圈" tint={color} at={[-70, -36]} />
                </com>,
            ] as const,
    ),
]);

export default [['soldier_战场站位', { pictures: { 投影: shadow, 光圈: ring }, layouts }]] satisfies [
    string,
    Sources,
][];
