import { goodsList, hour, int, list, record, ref, settings } from '#tools/ref/table';
import { diamond, power } from './_goods';

const days = list(int);

/** Settings of shops and treasures. Days are counted from the opening of the server. */
export default settings({
    /** Free orders: purchases of a day and of each extra buy, and the diamonds of the first extra buy, the second, ... */
    shopFreeBuyTimes: [int, 5],
    shopFreeBuyShopCount: [list(int), [50, 100, 200]],
    /** First and last hour of each time in which free orders are given. */
    shopFreeHour: [
        list(list(hour)),
        [
            [12, 14],
            [20, 22],
        ],
    ],
    /** Boxes, each with the purchases that open it. */
    shopFreeRewards: [
        list(record({ number: int, rewards: goodsList })),
        [
            { number: 5, rewards: [diamond(50)] },
            { number: 10, rewards: [diamond(100), power(20_000)] },
        ],
    ],
    /** Cast treasure: the suit in it, and diamonds of one draw and of ten. */
    castSuitId: [ref('suitDesc'), 3],
    buyOneConsume: [int, 100],
    buyTenConsume: [int, 900],
    /** The days on which it begins, how many it lasts, and draws in one run. */
    castTreasureOpenTime: [days, [11, 25, 39, 53]],
    castTreasureDurationTime: [int, 3],
    castTreasureDraws: [int, 100],
    /** End-of-day treasure: yuan that bring a draw, and how many prizes of each quality stand on the wheel. */
    endTreasureDrawPrice: [int, 10],
    endTreasureChoice: [list(int), [4, 3, 1]],
    /** The days on which it runs, by season. */
    startTime_season_1: [days, [5, 6, 7, 19, 20, 21, 33, 34, 35, 47, 48, 49]],
    startTime_season_2: [days, [5, 6, 7, 19, 20, 21, 33, 34, 35, 47, 48, 49]],
    /** World-end treasure: its season, the days on which it begins, and how many it lasts. */
    worldEndOpenSeason: [int, 2],
    worldEndOpenTim: [days, [10, 30]],
    worldEndDurationTime: [int, 3],
    /** Points of one draw. */
    worldEndDrawPoints: [int, 10],
    /** Self-select gifts: the first day of each coin's shop. */
    shopChooseCoin1Days: [int, 9],
    shopChooseCoin2Days: [int, 13],
    shopChooseCoin3Days: [int, 17],
    shopChooseCoin4Days: [int, 27],
    shopChooseCoin5Days: [int, 39],
    shopChooseCoin1Days_season_2: [int, 9],
    shopChooseCoin2Days_season_2: [int, 11],
    shopChooseCoin3Days_season_2: [int, 13],
    shopChooseCoin4Days_season_2: [int, 17],
    shopChooseCoin5Days_season_2: [int, 21],
    /** Diamonds bought that bring one choice. */
    shopChooseDiamond: [int, 680],
    /** Recharging: the yuan of a week that bring something, and how often each price of a single purchase does. */
    sumRechargeGoals: [list(int), [30, 100, 200, 500, 1000, 2000, 3000, 5000]],
    singleRechargeTimes: [int, 2],
});
