import type { Color } from '#tools/ui/markup';

const [W, H] = [500, 280];
const RISE = 12;
const around: [number, number] = [-W / 2, -H / 2 - RISE];

/** The light around a selected lot breathes. */
export const Selected = ({ tint }: { tint: Color }) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'frame', at: 0, ms: 500, scale: [1, 1.05], alpha: [1, 0.75] },
                { of: 'frame', at: 500, ms: 500, scale: [1.05, 1], alpha: [0.75, 1] },
            ],
        }}
    >
        <image name="frame" src="ui://主城地图/选中" tint={tint} at={around} w={W} h={H} pivot={[0.5, 0.5]} />
    </com>
);

/** A lot opens: light runs over it and stands above it for a moment. */
export const Unlocked = ({ tint }: { tint: Color }) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: 500, scale: [0.3, 1.05], alpha: [1, 1], ease: 'cubicOut' },
                { of: 'ring', at: 500, ms: 500, alpha: [1, 0] },
                { of: 'rays', at: 150, ms: 350, alpha: [0, 1], y: [60, 0], ease: 'cubicOut' },
                { of: 'rays', at: 600, ms: 500, alpha: [1, 0], y: [0, -30] },
            ],
        }}
    >
        <image name="ring" src="ui://主城地图/圈" tint={tint} at={around} w={W} h={H} pivot={[0.5, 0.5]} alpha={0} />
        <image name="rays" src="ui://主城地图/光柱" tint={tint} at={[-250, -220]} w={500} h={290} alpha={0} />
    </com>
);
