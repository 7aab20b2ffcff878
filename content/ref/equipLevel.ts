import { goodsList, int, ref, table } from '#tools/ref/table';
import { bonuses, raisesBy } from './_bonus';
import { range } from './_curves';
import { STARS } from './_equips';
import { item, power } from './_goods';
import equipType from './equipType';

/** One stone for each five levels. */
const STONES = ['粗制强化石', '精制强化石', '完美强化石', '王者强化石'];
const LEVELS = 5;
const WORTH = 6;

/** What strengthening costs and brings. */
export default table({
    key: ['level', 'type'],
    columns: {
        level: int,
        type: ref('equipType'),
        /** What a failure adds to the chance of the next try, and to its progress; a full progress is sure. In thousandths. */
        addPro: int,
        addProgress: int,
        /** All that the levels up to this one add. */
        attributeBase: bonuses,
        /** What this level adds besides. */
        attributeHigh: bonuses,
        /** Nothing reads it, as in `equip`. */
        point: int,
        /** The chance of success, in thousandths. */
        pro: int,
        consume: goodsList,
    },
    rows: equipType.rows.flatMap(({ type }) => {
        const [base, ...special] = STARS[type]!;
        return range(0, LEVELS * STONES.length).map((level) => {
            const stone = Math.ceil(level / LEVELS);
            const isSpecial = level && level % LEVELS === 0;
            return {
                level,
                type,
                addPro: 50,
                addProgress: 100,
                attributeBase: level ? [raisesBy(WORTH * level, ...base!)] : [],
                attributeHigh: isSpecial ? [raisesBy(WORTH * LEVELS, ...special[stone - 1]!)] : [],
                point: level,
                pro: level ? 1000 - 30 * (level - 1) : 0,
                consume: level ? [item(STONES[stone - 1]!, 2 * level), power(5000 * level)] : [],
            };
        });
    }),
});
