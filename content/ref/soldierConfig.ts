import { goodsList, int, settings } from '#tools/ref/table';
import { power, supplies } from './_goods';

/** Studies of soldier technology. */
export default settings({
    /** Seconds until a spent study comes back, and the most that wait. */
    recoverTime: [int, 600],
    maxTime: [int, 60],
    consume: [goodsList, [supplies(5000), power(5000)]],
    consumeTen: [goodsList, [supplies(50_000), power(50_000)]],
    addExp: [int, 100],
    /** A rise to the next level: studies and goods that it takes, and thousandths that a failure adds to the next chance. */
    levelUpCostTimes: [int, 10],
    levelUpConsum: [goodsList, [supplies(50_000), power(50_000)]],
    failAddPro: [int, 50],
    /** Diamonds that turn a failure into a success. */
    failCostDiamond: [int, 200],
});
