import type { Step } from '#platform/ui/packed';
import { Cloud } from './_cloud';

const TOSSES: [x: number, y: number, turn: number][] = [
    [-150, -90, 200],
    [130, -120, -240],
    [-60, -160, 320],
    [170, -50, -180],
    [40, -180, 260],
    [-180, -30, -300],
    [90, -70, 140],
];
const CLOUDS: [x: number, y: number][] = [
    [-110, -20],
    [0, 20],
    [100, -30],
    [-20, -50],
];

const stones = TOSSES.flatMap(([x, y, turn], i): Step[] => [
    {
        of: `stone${i}`,
        at: i * 25,
        ms: 300,
        x: [0, x * 0.6],
        y: [0, y],
        alpha: [1, 1],
        rotation: [0, turn * 0.5],
        ease: 'cubicOut',
    },
    {
        of: `stone${i}`,
        at: i * 25 + 300,
        ms: 380,
        x: [x * 0.6, x],
        y: [y, 50],
        alpha: [1, 0],
        rotation: [turn * 0.5, turn],
    },
]);
const dust = CLOUDS.flatMap((_, i): Step[] => [
    { of: `dust${i}`, at: i * 40, ms: 250, scale: [0.4, 1.2], alpha: [0, 1], ease: 'cubicOut' },
    { of: `dust${i}`, at: i * 40 + 250, ms: 700, scale: [1.2, 1.9], alpha: [1, 0] },
]);

/** The debris flies off a lot. */
export default (
    <com w={0} h={0} motions={{ t0: [...dust, ...stones] }}>
        {CLOUDS.map(([x, y], i) => (
            <Cloud name={`dust${i}`} x={x} y={y} />
        ))}
        {TOSSES.map((_, i) => (
            <image
                name={`stone${i}`}
                src={`ui://主城地图/碎石_${((i % 3) + 1) as 1 | 2 | 3}`}
                at={[-18, -28]}
                pivot={[0.5, 0.5]}
                alpha={0}
            />
        ))}
    </com>
);
