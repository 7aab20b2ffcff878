import { hour, int, list, ref, settings, text } from '#tools/ref/table';

/** The invasion of corpses. */
export default settings({
    desc: [
        text,
        '此处弥漫着恐怖的亡者气息，丧尸潮一波接着一波，如果不想成为丧尸的食物，就只能勇往向前，接受极限的生存挑战！',
    ],
    /** The first server day that is settled, by season; then every fourth. */
    startTime_season_1: [int, 3],
    startTime_season_2: [int, 3],
    /** The hour of the day. */
    settlementTime: [hour, 22],
    /** The rank that opens it. */
    military: [ref('militaryRank'), 2],
    /** Tries of a day: free ones, bought ones, and the diamonds of one. */
    freeTimes: [int, 2],
    purchaseTimes: [int, 1],
    consumeDiamonds: [int, 200],
    maxLevel: [int, 200],
    /** What each wave has more than the one before: points of attack and defence, and thousandths of the first wave's soldiers in front and behind. */
    growthFactor: [list(int), [2, 2, 200, 50]],
});
