import { heroes } from '#content/ref/_heroes';

const looks = Object.values(heroes).map(({ look }) => look);

/** Everybody hangs on the wall once. */
export const COUNT = looks.length;
export const COLUMNS = 6;
export const CELL = 104;
export const WIDTH = COLUMNS * CELL;

/** The picture of each place. */
export const headAt = (place: number): `ui://${string}/${string}` =>
    `ui://图标_头像/${looks[(place * 7) % looks.length]}`;
