import type { Step } from '#platform/ui/packed';
import { Cloud } from '../主城地图/_cloud';

/** Where arrows rise, and when. */
const ARROWS: [x: number, y: number, at: number][] = [
    [-70, 0, 60],
    [60, 15, 150],
    [-8, 30, 220],
    [-110, 30, 300],
    [104, -10, 360],
];
/** Where dust is kicked up, and how far it drifts. */
const DUST: [x: number, y: number, drift: number][] = [
    [-90, -10, -80],
    [90, -10, 80],
    [-40, 22, -50],
    [40, 22, 50],
];

const rise = (of: string, at: number): Step[] => [
    { of, at, ms: 520, y: [0, -150], ease: 'quadOut' },
    { of, at, ms: 160, alpha: [0, 1] },
    { of, at: at + 260, ms: 260, alpha: [1, 0] },
];
const drift = (of: string, at: number, x: number): Step[] => [
    { of, at, ms: 800, x: [0, x], y: [0, -24], scale: [0.4, 1.7], ease: 'cubicOut' },
    { of, at, ms: 120, alpha: [0, 1] },
    { of, at: at + 250, ms: 550, alpha: [1, 0] },
];

// Around the middle of its lot, a building has grown: it lands in its dust, light stands over it, and arrows rise.
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: 300, scale: [0.4, 1], ease: 'cubicOut' },
                { of: 'ring', at: 0, ms: 80, alpha: [0, 1] },
                { of: 'ring', at: 300, ms: 400, alpha: [1, 0] },
                { of: 'rays', at: 0, ms: 250, y: [50, 0], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'rays', at: 400, ms: 500, y: [0, -40], alpha: [1, 0] },
                ...DUST.flatMap(([, , x], i) => drift(`dust${i}`, i * 20, x)),
                ...ARROWS.flatMap(([, , at], i) => rise(`arrow${i}`, at)),
            ],
        }}
    >
        <image
            name="ring"
            src="ui://主城地图/圈"
            tint="gold"
            at={[-160, -98]}
            w={320}
            h={180}
            pivot={[0.5, 0.5]}
            alpha={0}
        />
        <image name="rays" src="ui://主城地图/光柱" tint="gold" at={[-160, -190]} w={320} h={230} alpha={0} />
        {DUST.map(([x, y], i) => (
            <Cloud name={`dust${i}`} x={x} y={y} />
        ))}
        {ARROWS.map(([x, y], i) => (
            <image
                name={`arrow${i}`}
                src="icon:plain-arrow"
                tint="green"
                at={[x - 17, y - 17]}
                w={34}
                h={34}
                pivot={[0.5, 0.5]}
                rotation={180}
                alpha={0}
            />
        ))}
    </com>
);
