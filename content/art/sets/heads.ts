import type { Pictures } from '#tools/ui/drawing';
import { deadPeople, people } from '../portrait/people';
import { head } from '../portrait/portrait';

const LARGE = 140;
const SMALL = 80;

/** Players who have chosen no picture. */
export const players = {
    男: head(people.sergeant, LARGE),
    男_小: head(people.sergeant, SMALL),
    女: head(people.scout, LARGE),
    女_小: head(people.scout, SMALL),
} satisfies Pictures;

const kinds = {
    活死人: deadPeople.wanderer,
    异化人: deadPeople.bride,
    生化武者: deadPeople.watchman,
    肥龙: deadPeople.king,
};

/** The leaders of the dead. */
export const dead = Object.fromEntries(
    Object.entries(kinds).flatMap(([name, look]) => [
        [name, () => head(look, SMALL)],
        [`${name}_大`, () => head(look, 240)],
    ]),
) satisfies Pictures;
