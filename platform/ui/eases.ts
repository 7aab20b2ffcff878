/**
 * Curves that turn progress from 0 to 1 into eased progress; expoInOut alone pins inputs outside
 * that range.
 */
export type Ease = 'linear' | 'quadOut' | 'cubicOut' | 'quintOut' | 'expoInOut';

export const eases: Record<Ease, (t: number) => number> = {
    linear: (t) => t,
    quadOut: (t) => 1 - (1 - t) ** 2,
    cubicOut: (t) => 1 - (1 - t) ** 3,
    quintOut: (t) => 1 - (1 - t) ** 5,
    expoInOut: (t) => (t <= 0 ? 0 : t >= 1 ? 1 : t < 0.5 ? 2 ** (20 * t - 10) / 2 : 1 - 2 ** (10 - 20 * t) / 2),
};
