import type { Step } from '#platform/ui/packed';

/** A sheet of sparks is so large; they rise by one in 18 seconds, and begin anew where nobody sees it. */
const [WIDTH, HEIGHT] = [600, 900];
const RISE = 18_000;

/** Smoke drifts so far to each side, and back. */
const DRIFT = 260;
const drifts = (of: string, way: 1 | -1, ms: number): Step[] => [
    { of, at: 0, ms, x: [-way * DRIFT, way * DRIFT], ease: 'linear' },
    { of, at: ms, ms, x: [way * DRIFT, -way * DRIFT], ease: 'linear' },
];

/** Where the sheets begin: beside each other, and above each other. */
const sheets = (columns: number, top: number): [x: number, y: number][] =>
    Array.from({ length: 6 }, (_, i) => [
        ((i % columns) - columns / 2) * WIDTH,
        top + Math.floor(i / columns) * HEIGHT,
    ]);
const sideways = sheets(3, -450);

/** The air over a battlefield, from its middle: an upright phone sees more above and below, a wide window to both sides. */
export default (
    <com
        w={0}
        h={0}
        pages={{ 手机: ['竖', '横'] }}
        motions={{
            t0: [{ of: '火星', at: 0, ms: RISE, y: [0, -HEIGHT], ease: 'linear' }],
            t1: [...drifts('烟_1', 1, 26_000), ...drifts('烟_2', -1, 34_000)],
        }}
    >
        <image name="烟_1" src="ui://战场气氛/烟幕" at={[-800, -330]} w={1400} h={380} alpha={0.5} />
        <image name="烟_2" src="ui://战场气氛/烟幕" at={[-600, 40]} w={1500} h={420} alpha={0.34} />
        <box name="火星" at={[0, 0]} w={0} h={0}>
            {sheets(2, -HEIGHT).map((at, i) => (
                <image src="ui://战场气氛/火星" at={at} w={WIDTH} h={HEIGHT} on={[['手机=横', { at: sideways[i]! }]]} />
            ))}
        </box>
    </com>
);
