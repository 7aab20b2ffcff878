import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';

/** Food for one soldier of any kind. */
const FOOD = 20;
/** Milliseconds that one soldier takes. */
const TIME = 1000;
const TRAINING_ORDER = 5;

/** The food that training so many soldiers costs. */
export const trainingCost = (number: number): number => FOOD * number;

/**
 * How long it takes, in milliseconds; less while a training order of the player's force holds, or the capital, which lets
 * soldiers be trained so much faster.
 */
export function trainingTime(number: number, ref: RefBase, isOrdered = false, capital = 0): number {
    const saved = isOrdered ? (ref.RefMgrgameOrder.getRef('type', TRAINING_ORDER)?.effect ?? 0) : 0;
    return Math.ceil((TIME * number * (1000 - saved)) / 1000 / (1 + capital));
}

/** Diamonds that end a training at once which has so many milliseconds to go. */
export const trainingDiamonds = (time: number, ref: RefBase): number =>
    Math.ceil(Math.max(time, 0) / 1000 / Number(ref.RefMgrgameConfig.getRef('key', 'soldierSpeedUpCdCost').value));

type Barracks = Pick<RefRows['building'], 'maxSoldierNum' | 'soldierProduce'>;

/** How many soldiers barracks hold. */
export const barracksHold = (
    { maxSoldierNum }: Pick<Barracks, 'maxSoldierNum'>,
    { maxBarrackAmount }: Pick<MilitaryInfos, 'maxBarrackAmount'>,
): number => maxSoldierNum + maxBarrackAmount;

/** The most soldiers of one training. */
export const batchOf = (
    { soldierProduce }: Pick<Barracks, 'soldierProduce'>,
    { soldierProduceAdd }: Pick<MilitaryInfos, 'soldierProduceAdd'>,
): number => soldierProduce + soldierProduceAdd;
