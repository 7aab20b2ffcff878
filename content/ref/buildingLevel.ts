import { decimal, goodsList, int, optional, picture, table } from '#tools/ref/table';
import { range, roundTo, through } from './_curves';
import item from './item';

/** Gold for a level: easy to count in the first hour, then ever steeper. */
const later = through([25, 1300], [100, 49550], [1000, 11404956000]);
const consume = (level: number) => (level <= 25 ? 50 + 50 * level : roundTo(50, later(level)));

const box = item.rows.find(({ name }) => name === '青铜宝箱')!;
const withBox = { rewards: [{ resId: box.resId, number: 1 }], imgUrl: box.icon };

/** What the levels of a building cost and bring, the same for all buildings. */
export default table({
    key: ['level'],
    columns: {
        level: int,
        /** Gold that the level costs. */
        consume: decimal,
        /** What the building earns, in thousandths of its first level. */
        rate: int,
        /** Heroes who can stay in the building. */
        heroMaxNum: int,
        rewards: goodsList,
        /** The picture of the reward. */
        imgUrl: optional(picture),
    },
    rows: range(1, 1000).map((level) => ({
        level,
        consume: String(consume(level)),
        rate: 1000 * level,
        heroMaxNum: 1,
        ...(level % 25 ? { rewards: [] } : withBox),
    })),
});
