import type { Step } from '#platform/ui/packed';

/** Where arrows rise, and when. */
const ARROWS: [x: number, y: number, at: number][] = [
    [-70, 40, 0],
    [60, 55, 90],
    [-8, 70, 160],
    [-110, 70, 240],
    [104, 30, 300],
];

const rise = (of: string, at: number): Step[] => [
    { of, at, ms: 520, y: [0, -150], ease: 'quadOut' },
    { of, at, ms: 160, alpha: [0, 1] },
    { of, at: at + 260, ms: 260, alpha: [1, 0] },
];

// A building has grown: light from below, and arrows that rise out of it.
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'glow', at: 0, ms: 200, scale: [0.4, 1], alpha: [0, 0.9], ease: 'cubicOut' },
                { of: 'glow', at: 200, ms: 600, alpha: [0.9, 0] },
                ...ARROWS.flatMap(([, , at], i) => rise(`arrow${i}`, at)),
            ],
        }}
    >
        <image name="glow" src="ui://公用皮肤/glow" at={[-150, -60]} w={300} h={180} pivot={[0.5, 0.5]} alpha={0} />
        {ARROWS.map(([x, y], i) => (
            <image name={`arrow${i}`} src="icon:upgrade" tint="green" at={[x - 20, y - 20]} w={40} h={40} alpha={0} />
        ))}
    </com>
);
