import { people } from '#content/art/portrait/people';
import { head, portrait } from '#content/art/portrait/portrait';
import { resized } from '#content/art/resized';
import { players } from '#content/art/sets/heads';
import type { Pictures } from '#tools/ui/drawing';

/** Heroes for slots and cards, and players without a picture of their own. */
export default {
    ...Object.fromEntries(
        Object.entries(people).flatMap(([name, look]) => [
            [name, () => head(look, 120)],
            [`${name}_小`, () => head(look, 80)],
            [`${name}_卡牌`, () => resized(portrait(look), 180)],
        ]),
    ),
    ...players,
} satisfies Pictures;
