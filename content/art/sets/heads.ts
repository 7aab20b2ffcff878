import type { Pictures } from '#tools/ui/drawing';
import { deadPeople } from '../portrait/people';
import { head } from '../portrait/portrait';

const SMALL = 80;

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
