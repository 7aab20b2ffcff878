/*
 * Expands each tactic into rows by level, starting at 0, with amounts that grow with the level.
 * Ids are places in `tactics`, and `strategyId` points to the next place, the last wrapping round
 * to 1.
 */
import { goodsList, int, table, text } from '#tools/ref/table';
import { bonuses, raises, raisesBy } from './_bonus';
import { range, roundTo, through } from './_curves';
import { item, power } from './_goods';
import { tactics, WORTH } from './_tactics';

const LEVELS_OF_GRADE = 5;
/**
 * Level 0 costs nothing and never asks for a price, so the curve can start at 1.
 */
const price = through([1, 20_000], [30, 1_000_000]);

/** Tactics by level. */
export default table({
    key: ['id', 'level'],
    columns: {
        id: int,
        level: int,
        name: text,
        /** Against the tactic `strategyId`. */
        attribute: bonuses,
        attributeBase: bonuses,
        /** What the last level of each grade adds. */
        attributeHigh: bonuses,
        /** The least grade for this level. */
        grade: int,
        strategyId: int,
        consume: goodsList,
    },
    standsFor: ['name'],
    rows: tactics.flatMap(({ name, level: each, high }, i) =>
        range(0, 6 * LEVELS_OF_GRADE).map((level) => {
            // Rounds down to completed grades, whereas `grade` rounds up: level 5 has finished 1
            // and needs grade 1, level 7 has still finished 1 but needs grade 2.
            const finished = Math.floor(level / LEVELS_OF_GRADE);
            return {
                id: i + 1,
                level,
                name,
                attribute: [raises('harm', 20 + 4 * level)],
                attributeBase: level ? [raisesBy((WORTH / LEVELS_OF_GRADE) * level, ...each)] : [],
                attributeHigh: finished ? [raisesBy(WORTH * finished, ...high)] : [],
                grade: Math.max(Math.ceil(level / LEVELS_OF_GRADE), 1),
                strategyId: ((i + 1) % tactics.length) + 1,
                consume: level ? [item('战术沙盘', level), power(roundTo(10_000, price(level)))] : [],
            };
        }),
    ),
});
