import { goodsList, hour, int, list, ref, settings } from '#tools/ref/table';
import { competeCoin } from './_goods';

const coins = (count: number) => [competeCoin(count)];

/** The compete ranking. */
export default settings({
    /** Chapters from which on it is open, and its shop. */
    start: [int, 7],
    shopStart: [int, 5],
    /** Challenges of a day: free ones, bought ones, and the diamonds of each. */
    freeTimes: [int, 5],
    purchaseTimes: [int, 20],
    price: [list(int), [50, 100, 150, 200, 250, 300, 350, 400, 450, 500]],
    winReward: [goodsList, coins(20)],
    failReward: [goodsList, coins(20)],
    /** The hour of the day. */
    settlement: [hour, 21],
    rankingLimit: [int, 1000],
    reportLimit: [int, 10],
    /** Ranks that open the fourth and the fifth place of the line-up. */
    military: [list(ref('militaryRank')), [5, 8]],
    shopFreeTimes: [int, 3],
    refreshPrice: [int, 10],
    npcInfactPower: [
        list(int),
        [12402, 7455, 7191, 28226, 29324, 18306, 27698, 27993, 33014, 34196, 22032, 31343, 31731, 36644, 37925],
    ],
});
