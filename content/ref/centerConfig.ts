import { goodsList, hour, int, list, ref, settings } from '#tools/ref/table';
import { garrisonOf } from './_garrisons';
import { achievement, diamond, power } from './_goods';

const keepers = (level: number): number[] =>
    garrisonOf(level, 15).flatMap(({ id, number }) => Array.from({ length: number }, () => id));

/** The war for the capital. */
export default settings({
    /** The first server day with a war, by season, and days between two wars. */
    openDay_season_1: [int, 13],
    openDay_season_2: [int, 9],
    dayInterval: [int, 4],
    /** Hours of the day: it begins; it ends once the capital is quiet; it ends in any case. */
    battleHour: [hour, 20],
    npcWinTime: [hour, 21],
    battleEndTime: [hour, 22],
    /** Thousandths by which the force that holds the capital trains and researches faster. */
    soldierProduceAdd: [int, 200],
    techLevelUpAdd: [int, 200],
    /** Thousandths by which its soldiers fight better. */
    centerAdd: [int, 50],
    /** The armies that hold the capital before the first war. */
    npcBattle_season_1: [list(ref('army')), keepers(60)],
    npcBattle_season_2: [list(ref('army')), keepers(70)],
    /** Seconds of a march on a secret path into the capital, and out of it. */
    secretMarchTime_1: [int, 60],
    secretMarchTime_2: [int, 60],
    /** Diamonds that bring a hero back to life at once, and that force a battle. */
    rapidCombat: [int, 50],
    compulsionDiamonds: [int, 100],
    /** Places in the ranking that are kept for the next war. */
    clearRank: [int, 100],
    winReward: [goodsList, [diamond(200), achievement(5000)]],
    failReward: [goodsList, [diamond(50), achievement(2000)]],
    dailyReward: [goodsList, [diamond(50), power(20_000)]],
});
