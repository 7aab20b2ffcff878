import { goodsList, hour, int, list, ref, settings } from '#tools/ref/table';
import { power } from './_goods';

/** The tournament. */
export default settings({
    /** The days on which it runs, by their place in the season: 0 winter, 1 spring, 2 summer, 3 autumn. */
    openSeason: [int, 3],
    /** The groups begin. */
    openHour: [hour, 19],
    openMinute: [int, 30],
    /** The finals begin. */
    finalsHour: [hour, 21],
    finalsMinute: [int, 30],
    /** Minutes between two fights. */
    groupIntervalTime: [int, 5],
    finalsIntervalTime: [int, 15],
    /** The rank that may take part. */
    militaryRank: [ref('militaryRank'), 3],
    totalNumber: [int, 1024],
    /** Players of a group in each round. */
    groupNumber: [list(int), [4, 4, 4, 4, 4, 4, 2, 2, 2]],
    groupBattleNumber: [int, 3],
    /** Places in the line-up: at the first tournament of the server, at the second, and so on. */
    heroNumber: [list(int), [3, 4, 5, 6, 7, 8]],
    worshipReward: [goodsList, [power(20_000)]],
    /** The highest bet. */
    diamondMax: [int, 100],
});
