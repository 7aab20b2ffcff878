/*
 * Gives each name in the table below two pictures of one head, 80 and 240 in size, drawn only when
 * asked for.
 */
import type { Pictures } from '#tools/ui/drawing';
import { head } from '../portrait/portrait';

const SMALL = 80;

const kinds = {
    活死人: 'wanderer',
    异化人: 'bride',
    生化武者: 'watchman',
    肥龙: 'king',
} as const;

/** The leaders of the dead. */
export const dead = Object.fromEntries(
    Object.entries(kinds).flatMap(([name, person]) => [
        [name, () => head(person, SMALL)],
        [`${name}_大`, () => head(person, 240)],
    ]),
) satisfies Pictures;
