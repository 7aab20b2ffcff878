import { goodsList, int, list, ref, table } from '#tools/ref/table';
import { item, soulGold } from './_goods';
import { recruits } from './_recruits';
import hero from './hero';

const bestOf = (chances: Record<number, number>): number => Math.max(...Object.keys(chances).map(Number));

/** Ways to recruit heroes. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        type: int,
        /** The best who may come themselves, shown beside the draw. */
        heroList: list(ref('hero')),
        /** The ticket, and how many one draw takes. */
        itemConsume: goodsList,
        /** A `poolId` of `drawcardPool`. */
        poolRefId: int,
        priceType: ref('roleProperty'),
        /** The price when tickets are short. */
        priceValue: int,
        /** What every draw gives besides. */
        rewardGoods: goodsList,
        /** Within so many draws one of them is sure. */
        round: int,
        /** Results of one draw. */
        times: int,
    },
    standsFor: ['itemConsume'],
    rows: recruits.map(({ ticket, price, results, medals, round, heroes }, i) => ({
        id: i + 1,
        type: i + 1,
        heroList: hero.rows
            .filter(({ quality, ignore }) => !ignore && quality === bestOf(heroes))
            .map(({ resId }) => resId),
        itemConsume: [item(ticket, 1)],
        poolRefId: i + 1,
        priceType: price.resId,
        priceValue: Number(price.number),
        rewardGoods: [soulGold(medals)],
        round,
        times: results,
    })),
});
