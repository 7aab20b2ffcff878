/* The colours of goods, from the plainest to the rarest. */
export const WHITE = 0;
export const GREEN = 1;
export const BLUE = 2;
export const PURPLE = 3;
export const ORANGE = 4;
export const RED = 5;
export const BLACK_GOLD = 6;

const looks = [
    ['white', '#c9ced4'],
    ['green', '#52a731'],
    ['blue', '#5c9dff'],
    ['purple', '#e889ff'],
    ['orange', '#ffa34f'],
    ['red', '#cb3737'],
    ['red', '#ffef3a'],
] as const;

/** A row for each colour: the one of names, and the frame behind pictures. */
export const qualities = looks.map(([frame, color], quality) => ({
    quality,
    color,
    frame: `ui://公用皮肤/q-${frame}`,
}));

/** Fragments that make a hero, by quality. */
export const HERO_FRAGMENTS = [0, 10, 20, 40, 60, 80, 100];
