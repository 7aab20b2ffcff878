import { pictures } from '#content/art/battle/pictures';
import type { Drawing } from '#tools/ui/drawing';
import type { Sources } from '#tools/ui/readSources';
import type { Step } from '#platform/ui/packed';

type Range = [from: number, to: number];

/** A picture that appears, moves and fades. Places count from the point on the ground where the effect is put. */
interface Part {
    of: keyof typeof pictures;
    at?: [x: number, y: number];
    /** The point of the picture that lies there, in shares of its size. */
    pivot?: [number, number];
    start?: number;
    ms: number;
    scale?: Range;
    x?: Range;
    y?: Range;
    turn?: Range;
    ease?: Step['ease'];
    /** How strong it is at most, and for which share of its time it stays so. */
    alpha?: number;
    hold?: number;
    appears?: number;
}

const APPEARS = 40;

function effect(parts: readonly Part[]) {
    const steps = parts.flatMap((part, i): Step[] => {
        const { start = 0, ms, scale, x, y, turn, ease = 'cubicOut', alpha = 1, hold = 0.25, appears = APPEARS } = part;
        const of = `part${i}`;
        const fades = start + Math.max(appears, ms * hold);
        return [
            { of, at: start, ms: appears, alpha: [0, alpha] },
            {
                of,
                at: start,
                ms,
                ease,
                ...(scale && { scale }),
                ...(x && { x }),
                ...(y && { y }),
                ...(turn && { rotation: turn }),
            },
            { of, at: fades, ms: start + ms - fades, alpha: [alpha, 0] },
        ];
    });
    return (
        <com w={0} h={0} motions={{ t0: steps }}>
            {parts.map(({ of, at: [x, y] = [0, 0], pivot = [0.5, 0.5] }, i) => {
                const { width, height }: Drawing = pictures[of];
                const place: [number, number] = [x - width * pivot[0], y - height * pivot[1]];
                return <image name={`part${i}`} src={`ui://战斗特效/${of}`} at={place} pivot={pivot} alpha={0} />;
            })}
        </com>
    );
}

/** The same part several times, each a little different. */
const each = <T,>(list: readonly T[], make: (one: T, i: number) => Part): Part[] => list.map(make);

/** Around a point, as the ground is seen. */
const around = (count: number, far: number, turn = 0): [x: number, y: number][] =>
    Array.from({ length: count }, (_, i) => {
        const angle = ((i + turn) / count) * 2 * Math.PI;
        return [Math.cos(angle) * far, Math.sin(angle) * far * 0.55];
    });

/** Clods that fly off and fall. */
const debris = (count: number, far: number, start = 0): Part[] =>
    each(around(count, far, 0.3), ([x, y], i) => ({
        of: '碎块',
        start: start + i * 8,
        ms: 460 + (i % 3) * 90,
        x: [0, x],
        y: [0, y - 50 - (i % 4) * 22],
        turn: [0, 300],
        scale: [1.5, 0.6],
        hold: 0.6,
    }));

/** "…_光" is light, to be added to what lies below it. */
const effects = {
    // ---- shots
    枪火_光: effect([
        { of: '闪光', at: [0, -34], ms: 110, scale: [0.34, 0.16] },
        { of: '星芒', at: [0, -34], ms: 90, scale: [0.34, 0.26], turn: [0, 20] },
    ]),
    弹着_光: effect([
        { of: '闪光', at: [0, -26], ms: 150, scale: [0.2, 0.32] },
        { of: '星芒', at: [0, -26], ms: 170, scale: [0.2, 0.42], turn: [0, 30] },
    ]),
    弹着: effect([{ of: '尘', at: [0, -10], ms: 420, scale: [0.16, 0.42], y: [0, -14], alpha: 0.7 }]),
    重击_光: effect([
        { of: '白光', at: [0, -36], ms: 240, scale: [0.4, 1.1] },
        { of: '星芒', at: [0, -36], ms: 300, scale: [0.4, 1.2], turn: [0, 24] },
        { of: '冲击波', ms: 380, scale: [0.2, 1] },
    ]),
    弹道_光: effect([{ of: '弹道', ms: 2000, appears: 0, hold: 1, pivot: [0.9, 0.5] }]),
    弩箭_光: effect([{ of: '弩箭', ms: 2000, appears: 0, hold: 1, pivot: [0.9, 0.5] }]),
    火箭_光: effect([
        { of: '火箭', ms: 2000, appears: 0, hold: 1, pivot: [0.9, 0.5] },
        { of: '闪光', ms: 2000, appears: 0, hold: 1, scale: [0.2, 0.2] },
    ]),

    // ---- blades
    刀光_光: effect([
        { of: '刀光', at: [0, -34], ms: 300, scale: [0.5, 1.15], turn: [-50, 26], hold: 0.4 },
        { of: '白光', at: [0, -30], start: 40, ms: 220, scale: [0.3, 0.8] },
        { of: '星芒', at: [0, -30], start: 60, ms: 260, scale: [0.3, 0.8], turn: [0, 40] },
    ]),
    重斩_光: effect([
        { of: '血光', at: [-10, -44], ms: 360, scale: [0.8, 1.9], turn: [-70, 20], hold: 0.45 },
        { of: '刀光', at: [10, -40], start: 90, ms: 330, scale: [0.8, 1.7], turn: [150, 210], hold: 0.4 },
        { of: '白光', at: [0, -34], start: 100, ms: 300, scale: [0.5, 1.5] },
        { of: '冲击波', start: 110, ms: 420, scale: [0.3, 1.4] },
    ]),
    爪击_光: effect([
        { of: '爪痕', at: [0, -34], ms: 320, scale: [0.5, 0.85], x: [14, -6], y: [-14, 6], turn: [14, 22], hold: 0.45 },
    ]),

    // ---- explosions
    爆炸_光: effect([
        { of: '闪光', at: [0, -30], ms: 200, scale: [0.5, 2.3], hold: 0.1 },
        { of: '火团_1', at: [0, -34], ms: 480, scale: [0.35, 1.05], turn: [0, 24], hold: 0.3 },
        { of: '火团_2', at: [-24, -52], start: 60, ms: 520, scale: [0.2, 0.75], turn: [30, 0], y: [0, -26], hold: 0.3 },
        { of: '冲击波', ms: 420, scale: [0.2, 1.3], ease: 'quintOut' },
    ]),
    爆炸: effect([
        { of: '焦痕', ms: 1500, scale: [0.7, 1], alpha: 0.8, hold: 0.7 },
        { of: '烟_1', at: [0, -40], start: 140, ms: 1200, scale: [0.6, 1.5], y: [0, -70], turn: [0, 30], alpha: 0.85 },
        {
            of: '烟_2',
            at: [-34, -30],
            start: 180,
            ms: 1100,
            scale: [0.4, 1.1],
            y: [0, -54],
            x: [0, -20],
            turn: [20, -20],
            alpha: 0.8,
        },
        {
            of: '烟_1',
            at: [34, -28],
            start: 200,
            ms: 1050,
            scale: [0.4, 1],
            y: [0, -48],
            x: [0, 22],
            turn: [60, 90],
            alpha: 0.8,
        },
        ...debris(9, 92),
    ]),
    小爆炸_光: effect([
        { of: '闪光', at: [0, -24], ms: 150, scale: [0.3, 1.2], hold: 0.1 },
        { of: '火团_2', at: [0, -28], ms: 360, scale: [0.2, 0.6], turn: [0, 30], hold: 0.3 },
    ]),
    小爆炸: effect([
        { of: '烟_1', at: [0, -30], start: 90, ms: 800, scale: [0.3, 0.9], y: [0, -44], turn: [0, 30], alpha: 0.75 },
        ...debris(5, 50),
    ]),

    // ---- fire, gas, lightning
    燃起_光: effect([
        { of: '闪光', at: [0, -20], ms: 260, scale: [0.3, 1.5] },
        ...each(around(5, 44), ([x, y], i) => ({
            of: i % 2 ? '火团_1' : '火团_2',
            at: [x, y - 22],
            start: i * 40,
            ms: 620,
            scale: [0.15, 0.52],
            y: [0, -34],
            turn: [i * 60, i * 60 + 40],
            hold: 0.35,
        })),
    ]),
    毒云: effect(
        each(around(6, 50), ([x, y], i) => ({
            of: '毒雾',
            at: [x, y - 26],
            start: i * 50,
            ms: 1000,
            scale: [0.3, 0.95],
            y: [10, -26],
            turn: [i * 70, i * 70 + 50],
            alpha: 0.75,
            hold: 0.4,
        })),
    ),
    雷击_光: effect([
        { of: '闪电_1', at: [0, 6], pivot: [0.5, 1], ms: 130, hold: 0.5, appears: 10 },
        { of: '闪电_2', at: [0, 6], pivot: [0.5, 1], start: 150, ms: 170, hold: 0.4, appears: 10 },
        { of: '白光', at: [0, -10], ms: 420, scale: [0.6, 1.7], hold: 0.3 },
        { of: '冲击波', start: 120, ms: 380, scale: [0.2, 1] },
    ]),

    // ---- help and hindrance
    治疗_光: effect([
        { of: '光柱_绿', at: [0, 12], pivot: [0.5, 0.9], ms: 900, scale: [0.7, 1.15], hold: 0.4, appears: 160 },
        ...each(around(6, 46), ([x, y], i) => ({
            of: '十字',
            at: [x, y - 20],
            start: 60 + i * 70,
            ms: 720,
            y: [10, -84],
            scale: [0.5, 1],
            hold: 0.5,
            ease: 'quadOut',
        })),
    ]),
    鼓舞_光: effect([
        { of: '光柱_金', at: [0, 12], pivot: [0.5, 0.9], ms: 800, scale: [0.6, 1.1], hold: 0.4, appears: 140 },
        { of: '冲击波', ms: 520, scale: [1.1, 0.4], hold: 0.5 },
        ...each(around(5, 46, 0.5), ([x, y], i) => ({
            of: '上升',
            at: [x, y - 16],
            start: 80 + i * 60,
            ms: 620,
            y: [20, -70],
            hold: 0.5,
            ease: 'quadOut',
        })),
    ]),
    削弱_光: effect(
        each(around(6, 48), ([x, y], i) => ({
            of: '下降',
            at: [x, y - 70],
            start: i * 55,
            ms: 640,
            y: [-20, 54],
            hold: 0.5,
            ease: 'quadOut',
        })),
    ),
    护盾_光: effect([
        {
            of: '护罩',
            at: [0, 6],
            pivot: [0.5, 0.74],
            ms: 900,
            scale: [0.6, 1.02],
            ease: 'quintOut',
            hold: 0.6,
            appears: 90,
        },
        { of: '冲击波', ms: 420, scale: [0.3, 1.1] },
    ]),
    冲锋: effect(
        each(around(4, 30), ([x, y], i) => ({
            of: '尘',
            at: [x, y],
            start: i * 40,
            ms: 620,
            scale: [0.25, 0.75],
            y: [0, -16],
            alpha: 0.8,
        })),
    ),
    号令_光: effect([
        { of: '冲击波', ms: 520, scale: [0.2, 1.5], ease: 'quintOut' },
        { of: '冲击波', start: 130, ms: 520, scale: [0.2, 1.2], ease: 'quintOut' },
        { of: '闪光', at: [0, -44], ms: 320, scale: [0.2, 1.1] },
    ]),

    // ---- states: they play until they are over
    灼烧_光: effect([
        ...each([0, 1, 2, 3], (i) => ({
            of: i % 2 ? '火团_1' : '火团_2',
            at: [(i - 1.5) * 9, -8],
            start: i * 170,
            ms: 680,
            scale: [0.26, 0.07],
            y: [0, -42],
            turn: [i * 80, i * 80 + 60],
            ease: 'linear',
            hold: 0.4,
            appears: 120,
        })),
    ]),
    中毒: effect([
        ...each([0, 1, 2], (i) => ({
            of: '毒雾',
            at: [(i - 1) * 16, -14],
            start: i * 420,
            ms: 1260,
            scale: [0.2, 0.5],
            y: [0, -30],
            turn: [i * 90, i * 90 + 40],
            ease: 'linear',
            alpha: 0.6,
            hold: 0.4,
            appears: 300,
        })),
    ]),
    瘫痪_光: effect([
        ...each(around(4, 22), ([x, y], i) => ({
            of: '星芒',
            at: [x, y - 66],
            start: i * 150,
            ms: 300,
            scale: [0.1, 0.26],
            turn: [0, 90],
            hold: 0.5,
        })),
    ]),
    混乱_光: effect([
        { of: '冲击波', at: [0, -72], ms: 700, scale: [0.08, 0.3], hold: 0.4 },
        { of: '冲击波', at: [0, -72], start: 350, ms: 700, scale: [0.08, 0.3], hold: 0.4 },
    ]),
    护盾_持续_光: effect([
        {
            of: '护罩',
            at: [0, 6],
            pivot: [0.5, 0.74],
            ms: 1600,
            scale: [1, 1.02],
            alpha: 0.55,
            hold: 0.5,
            appears: 600,
            ease: 'linear',
        },
    ]),
};

export type BattleEffect = keyof typeof effects;

export default [['战斗特效', { pictures, layouts: new Map(Object.entries(effects)) }]] satisfies [string, Sources][];
