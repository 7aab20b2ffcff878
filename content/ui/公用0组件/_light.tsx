/*
 * Frames a rectangle with a tinted glow and four spots, all moved by the one motion t0, whose
 * steps find the images by name. Top and bottom sparks start together, and the right and left ones
 * follow before those have faded. Each spot starts at its own corner and runs clockwise.
 */
import type { Step } from '#platform/ui/packed';
import type { Color } from '#tools/ui/markup';

/**
 * Milliseconds a spark needs for one side: it brightens until 245, stays lit, and fades from 455
 * to 700.
 */
const RUN = 700;
/**
 * The glow rises for 1300 ms and sinks for 1300. The second pair of sparks starts at 595 and ends
 * at 1295, so none run while it sinks.
 */
const ROUND = 2600;

interface LightOptions {
    w: number;
    h: number;
    color: Color;
}

/** A spark runs along an edge, shining up and fading on its way. */
const spark = (of: string, at: number, way: 'x' | 'y', from: number, to: number): Step[] => [
    { of, at, ms: RUN, [way]: [from, to] },
    { of, at, ms: RUN * 0.35, alpha: [0, 1] },
    { of, at: at + RUN * 0.65, ms: RUN * 0.35, alpha: [1, 0] },
];

/** The light around rare goods: it breathes, and now and then sparks run around the frame. */
export function Light({ w, h, color }: LightOptions) {
    const glow = 9;
    // Half the height of a spot, so its middle runs 3 inside the frame: the top one lies from -5
    // to 11.
    const edge = 8;
    // Alpha 0 hides a spot whenever its spark is not running. The width 72 is repeated in the
    // positions and distances below, so they must change together.
    const spot = { src: 'ui://公用0组件/光条', tint: color, w: 72, h: 16, alpha: 0 } as const;
    return (
        <com
            w={w}
            h={h}
            motions={{
                t0: [
                    { of: 'glow', at: 0, ms: ROUND / 2, alpha: [0.2, 0.6], ease: 'quadOut' },
                    { of: 'glow', at: ROUND / 2, ms: ROUND / 2, alpha: [0.6, 0.2] },
                    ...spark('top', 0, 'x', 0, w - 72),
                    ...spark('bottom', 0, 'x', 0, 72 - w),
                    ...spark('right', RUN * 0.85, 'y', 0, h - 72),
                    ...spark('left', RUN * 0.85, 'y', 0, 72 - h),
                ],
            }}
        >
            <image
                name="glow"
                src="ui://公用0组件/光框"
                tint={color}
                left={-glow}
                right={-glow}
                top={-glow}
                bottom={-glow}
                alpha={0.2}
            />
            <image name="top" {...spot} at={[0, 3 - edge]} />
            <image name="bottom" {...spot} at={[w - 72, h - 3 - edge]} />
            <image name="right" {...spot} at={[w - 39, 28]} rotation={90} pivot={[0.5, 0.5]} />
            <image name="left" {...spot} at={[-33, h - 44]} rotation={90} pivot={[0.5, 0.5]} />
        </com>
    );
}
