import type { RefBase } from '#app/generated/refGen/RefBase';
import { type Goods, times, together } from '#app/ref/goodsRules';

/** Heroes whom everybody may send. */
const PLACES = 3;

/** How many heroes somebody of that military rank may send. */
export const openPlaces = (militaryRank: number, { RefMgrcompeteConfig }: RefBase): number =>
    PLACES + RefMgrcompeteConfig.getRef('key', 'military').value.filter((rank) => militaryRank >= rank).length;

/** The rank with which somebody may send one hero more; nothing once all places are open. */
export const rankForPlace = (militaryRank: number, { RefMgrcompeteConfig }: RefBase): number | undefined =>
    RefMgrcompeteConfig.getRef('key', 'military').value.find((rank) => militaryRank < rank);

/** Where whoever has yet to win stands. */
export const endOfLadder = ({ RefMgrcompeteConfig }: RefBase): number =>
    RefMgrcompeteConfig.getRef('key', 'rankingLimit').value + 1;

/** The first army of the ladder. The settings have the power of each, in the order of their ids. */
const FIRST_ARMY = 6001;

/** The power of a neutral line-up. */
export function neutralPower(armyIds: readonly number[], { RefMgrcompeteConfig }: RefBase): number {
    const powers = RefMgrcompeteConfig.getRef('key', 'npcInfactPower').value;
    return armyIds.reduce((sum, id) => sum + (powers[id - FIRST_ARMY] ?? 0), 0);
}

/** Diamonds for one more challenge, after so many bought today. */
export function priceOfChallenge(bought: number, { RefMgrcompeteConfig }: RefBase): number {
    const prices = RefMgrcompeteConfig.getRef('key', 'price').value;
    return prices[Math.min(bought, prices.length - 1)]!;
}

/** What reaching a place for the first time brings: something for each one climbed. */
export function climbRewards(from: number, to: number, { RefMgrcompeteRankingReward }: RefBase): Goods[] {
    const rewards: Goods[] = [];
    let above = 0;
    for (const { rankSection, reward } of RefMgrcompeteRankingReward.getRefAll()) {
        const climbed = Math.min(from - 1, rankSection) - Math.max(to - 1, above);
        above = rankSection;
        if (climbed > 0) rewards.push(...times(reward, climbed));
    }
    return together(rewards);
}
