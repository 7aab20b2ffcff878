import { lit } from '../color';
import { grime, seams, shutter, windows } from '../solid/decals';
import { gate, guardTower, wall } from '../solid/defence';
import { beam, glow, pool } from '../solid/light';
import { box } from '../solid/shapes';
import { arrange, flatten, type Solids } from '../solid/solid';

/** What is around a city: a fence, a low wall with lamps, a high one with towers and a gate, or one whose gates are its corners. */
export type Fence = 'planks' | 'lamps' | 'towers' | 'gatehouses';

interface Fenced {
    fence?: Fence;
    height?: number;
}

type Place = readonly [x: number, y: number];

const WOOD = '#6b5a45';
const HIGH = 13;

const planks = ([x, y]: Place, length: number, axis: 'x' | 'y'): Solids => {
    const face = [seams({ columns: Math.round(length / 5), strength: 0.5 }), grime(Math.round(x + length), 4)];
    return box({
        at: [x, y, 0],
        size: axis === 'x' ? [length, 3, HIGH] : [3, length, HIGH],
        color: WOOD,
        roof: lit(WOOD, 0.1),
        left: face,
        right: face,
    });
};

/** The fence of a yard: behind the houses, or before them with a gate to either road. */
const yardFence = (half: number, isNear: boolean): Solids =>
    isNear
        ? [
              planks([-half, half - 3], half - 26, 'x'),
              planks([26, half - 3], half - 26, 'x'),
              planks([half - 3, 3 - half], 2 * half - 59, 'y'),
              [-26, 26].map((x) => [pool([x, half + 4], 20, '#ffb04a', 0.4), glow([x, half, 19], 11)]),
          ]
        : [planks([-half, -half], 2 * half, 'x'), planks([-half, 3 - half], 2 * half - 3, 'y')];

/** The gap that a gate takes in its wall. */
const GATE = 150;

/** The gates of the dead capital, where the roads end. */
function gatehouse([x, y]: Place, wall: number): Solids {
    const [size, height] = [80, wall + 34];
    const color = '#8f8a80';
    const face = [
        seams({ rows: 6, strength: 0.4 }),
        grime(Math.round(x), 7),
        shutter({ width: 34, height: 46, open: 1 }),
    ];
    const turrets = [
        [0, 0],
        [1, 0],
        [0, 1],
        [1, 1],
    ].map(([right, left]) => {
        const lights = windows({ rows: 1, columns: 2, lit: 1, margin: [4, 3, 6] });
        return box({
            at: [x - 42 + right! * 62, y - 42 + left! * 62, height],
            size: [22, 22, 20],
            color,
            left: lights,
            right: lights,
        });
    });
    return [
        pool([x + 8, y + 66], 60, '#ff8a3a', 0.9),
        pool([x + 66, y + 8], 60, '#ff8a3a', 0.9),
        box({ at: [x - 40, y - 40, 0], size: [size, size, height], color, left: face, right: face }),
        turrets,
    ];
}

/** What stands at a corner; all but the nearest towers have a searchlight that leans by so much. */
function corner(fence: Fence, [x, y]: Place, height: number, lean?: number): Solids {
    if (fence === 'lamps') return [pool([x, y], 34), glow([x, y, height + 10], 15)];
    const isGate = fence === 'gatehouses';
    const top = height + (isGate ? 58 : 52);
    return [
        isGate ? gatehouse([x, y], height) : guardTower([x - 13, y - 13], height + 30),
        glow([x, y, isGate ? top : height + 36], 18),
        lean === undefined ? [] : beam([x, y, top], lean, 230),
    ];
}

/** The two sides that stand behind the houses, or the two before them; a tower stands in the wall, and so before it. */
export function drawFence({ fence, height = 0 }: Fenced, side: number, isNear: boolean): string {
    if (!fence) return '';
    if (fence === 'planks') return arrange(flatten(yardFence(side / 2, isNear)));
    const [from, to] = [-side / 2, side / 2];
    const far = isNear ? to : from;
    const hasGate = isNear && fence === 'towers';
    const stretch = (side - GATE) / 2;
    const lowerLeft = hasGate
        ? [
              wall([from, far], stretch, 'x', height),
              gate([-31, far], 0.5),
              wall([to - stretch, far], stretch, 'x', height),
          ]
        : wall([from, far], side, 'x', height);
    const corners = isNear
        ? [
              corner(fence, [to, from], height, -25),
              corner(fence, [from, to], height, 25),
              corner(fence, [to, to], height),
          ]
        : [corner(fence, [from, from], height, 6)];
    return [
        wall([far, from], side, 'y', height),
        lowerLeft,
        hasGate ? [pool([0, far + 40], 74, '#ff9a3a', 0.9), glow([0, far + 26, 16], 34)] : [],
        ...corners,
    ]
        .map((part) => arrange(flatten(part)))
        .join('');
}
