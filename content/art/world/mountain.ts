/*
 * Builds a range of six peaks on a soft shadow, in grey or red rock. mountain first chooses place
 * and size for all of them, then peak turns each into a lit left face, a dark right face and a cap
 * over both. All numbers come from one chance, so one more number taken while placing them would
 * reshape the peaks too.
 */
import { lit, mix } from '../color';
import { random } from '../random';
import { blur, down, ellipse, type Point, polygon } from '../svg';
import type { Scenery } from './standing';

const LOOKS = {
    grey: { rock: '#59646e', foot: '#4a5552', cap: '#c3d0da' },
    red: { rock: '#5c4038', foot: '#4b3530', cap: '#7d5546' },
};

const [WIDTH, HEIGHT] = [330, 230];

/** A few peaks that belong together; the moon stands to the left. */
export function mountain(seed: number, kind: keyof typeof LOOKS): Scenery {
    const chance = random(seed * 31);
    const { rock, foot, cap } = LOOKS[kind];
    const peaks = Array.from({ length: 6 }, (_, i) => {
        // The steps of 0.37 wrap at 0.68, which scatters the peaks: for i = 2, 0.74 becomes 0.06
        // and across starts at 0.22. Within this callback down is a number and hides the gradient
        // of that name.
        const [across, down] = [0.16 + ((i * 0.37) % 0.68) + chance() * 0.06, (i + 0.5) / 6];
        // The highest stand in the middle.
        const size = 0.45 + 0.55 * Math.sin(across * Math.PI) * (1 - 0.45 * down) + chance() * 0.12;
        return [across * WIDTH, HEIGHT - 96 + down * 66, size] as const;
    });

    const peak = ([x, y, size]: readonly [number, number, number]): string => {
        const [high, half] = [112 * size, 96 * size];
        const top: Point = [x, y - high];
        // The edge between light and shadow runs down in steps.
        const ridge = [0.22, 0.42, 0.62, 0.82, 1].map((share, i): Point => [
            x + half * 0.16 * share + (i % 2 ? 1 : -1) * half * 0.1 * (0.6 + chance() * 0.6),
            y - high * (1 - share) + half * 0.3 * share,
        ]);
        // Both flanks run from the top to the foot, and the outlines of the faces rely on that
        // order. Only the upper point wavers.
        const left: Point[] = [
            [x - half * 0.3, y - high * 0.56 + chance() * 8],
            [x - half * 0.62, y - high * 0.26],
            [x - half, y],
        ];
        const right: Point[] = [
            [x + half * 0.34, y - high * 0.6 + chance() * 8],
            [x + half * 0.7, y - high * 0.24],
            [x + half, y],
        ];
        const bright = lit(rock, 0.16 + 0.1 * size);
        // Keeps the points above a share of the height. At 0.34 only the first step of the ridge
        // counts, at about 0.28; the second is already at 0.53.
        const shares = (points: readonly Point[], to: number): Point[] =>
            points.filter(([, at]) => at < top[1] + high * to);
        const snowLine = 0.34;
        // Both faces use the same ridge, turned round to close the outline, so they meet without a
        // gap.
        return [
            polygon([top, ...left, ...ridge.toReversed()], { fill: down(bright, rock, mix(rock, foot, 0.8)) }),
            polygon([top, ...right, ...ridge.toReversed()], {
                fill: down(lit(rock, -0.22), lit(rock, -0.4), mix(rock, foot, 0.7)),
            }),
            polygon(
                [
                    top,
                    [x - half * 0.2, y - high * (1 - snowLine)],
                    [x - half * 0.06, y - high * (0.93 - snowLine)],
                    ...shares(ridge, snowLine).toReversed(),
                ],
                { fill: cap, opacity: 0.85 },
            ),
            polygon([top, ...shares(ridge, snowLine), [x + half * 0.2, y - high * (0.98 - snowLine)]], {
                fill: lit(cap, -0.4),
                opacity: 0.7,
            }),
        ].join('');
    };
    return {
        width: WIDTH,
        height: HEIGHT,
        foot: [WIDTH / 2, HEIGHT - 52],
        body:
            blur(12, ellipse(WIDTH / 2, HEIGHT - 50, WIDTH * 0.42, 34, { fill: '#0c1013', opacity: 0.5 })) +
            peaks
                .toSorted((a, b) => a[1] - b[1])
                .map(peak)
                .join(''),
    };
}
