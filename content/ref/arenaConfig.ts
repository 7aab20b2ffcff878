import { goodsList, hour, int, list, number, settings } from '#tools/ref/table';
import { item } from './_goods';

const medals = (count: number) => [item('擂台奖章', count)];

/** The ring challenge. */
export default settings({
    /** The days on which it runs, by their place in the season: 0 winter, 1 spring, 2 summer, 3 autumn. */
    openSeason: [int, 0],
    /** Hours of the day: it shows, fighting begins, fighting ends; and minutes until it closes. */
    readyTime: [hour, 19],
    beginTime: [hour, 20],
    endTime: [hour, 22],
    clearTime: [int, 30],
    battleMax: [int, 3],
    /** Minutes between two challenges, and until a spent try comes back. */
    challengeCD: [int, 2],
    recoverTime: [int, 20],
    /** Tries that can be bought, each dearer by so many diamonds. */
    buyMax: [int, 6],
    buyDiamondAutoIncrement: [int, 100],
    /** The longer somebody holds a ring, the better his challengers fight: minutes of a step, and thousandths that it adds. */
    fightingBuff: [list(int), [1, 250]],
    /** The pool of power: what the dark horse's is worth more, what lies there at first, and what each minute adds. */
    unexpectedArenaBuff: [number, 0.5],
    initialElectricity: [int, 50000],
    autoElectricity: [int, 10000],
    /** The share of the pool that a winner carries away at once. */
    successElectricity: [number, 0.5],
    /** For a fight that was won or lost, and for each minute on a ring. */
    successAward: [goodsList, medals(5)],
    failAward: [goodsList, medals(3)],
    occupyAward: [goodsList, medals(1)],
    guessAward: [int, 100],
    /** Victories in a row that are announced. */
    defeatBro1: [int, 5],
    defeatBro2: [int, 10],
    defeatBro3: [int, 15],
});
