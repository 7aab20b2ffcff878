/* The colours of goods, from the plainest to the rarest. */
export const WHITE = 0;
export const GREEN = 1;
export const BLUE = 2;
export const PURPLE = 3;
export const ORANGE = 4;
export const RED = 5;
export const BLACK_GOLD = 6;

const looks = [
    ['白', 'white', '#c9ced4'],
    ['绿', 'green', '#52a731'],
    ['蓝', 'blue', '#5c9dff'],
    ['紫', 'purple', '#e889ff'],
    ['橙', 'orange', '#ffa34f'],
    ['红', 'red', '#cb3737'],
    ['黑金', 'black', '#ffef3a'],
] as const;

/** A row for each colour: how players call it, the one of names, the frame behind pictures, and the card of a hero. */
export const qualities = looks.map(([name, look, color], quality) => ({
    quality,
    name,
    color,
    frame: `ui://公用皮肤/q-${look}`,
    card: `ui://公用皮肤/card-${look}`,
}));

/** Fragments that make a hero, by quality. */
export const HERO_FRAGMENTS = [0, 10, 20, 40, 60, 80, 100];
