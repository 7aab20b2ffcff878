import { heroes } from '#content/ref/_heroes';

/** Heads on the wall: 6 lines of 8, and 3 in a last one. */
export const COUNT = 51;
export const COLUMNS = 9;
export const CELL = 80;

const looks = Object.values(heroes).map(({ look }) => look);

/** The picture of each place; a few people hang there twice. */
export const headAt = (place: number): `ui://${string}/${string}` =>
    `ui://图标_头像/${looks[(place * 7) % looks.length]}`;
