import type { Color } from '#tools/ui/markup';

const ROUND = 2400;

interface SignOptions {
    size: number;
    color: Color;
}

/** The sign of a skill: it floats in its light. */
export function SkillSign({ size, color }: SignOptions) {
    const rise = size * 0.08;
    return (
        <com
            w={size}
            h={size}
            motions={{
                t0: [
                    { of: 'sign', at: 0, ms: ROUND / 2, y: [0, -rise], ease: 'quadOut' },
                    { of: 'sign', at: ROUND / 2, ms: ROUND / 2, y: [-rise, 0], ease: 'quadOut' },
                    { of: 'light', at: 0, ms: ROUND / 2, alpha: [0.45, 1] },
                    { of: 'light', at: ROUND / 2, ms: ROUND / 2, alpha: [1, 0.45] },
                ],
            }}
        >
            <image
                name="light"
                src="ui://公用皮肤/glow"
                tint={color}
                at={[-size * 0.2, -size * 0.2]}
                w={size * 1.4}
                h={size * 1.4}
            />
            <image
                name="sign"
                src="icon:crossed-swords"
                at={[size * 0.14, size * 0.14]}
                w={size * 0.72}
                h={size * 0.72}
                tint={color}
            />
        </com>
    );
}
