import type { CmdBuilding, CmdTech } from '#protobuf/messages';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { TechEffect, techBonus } from '../tech/techRules';

/** All that decides how much a city earns. */
export interface City {
    buildings: readonly CmdBuilding[];
    techs: readonly CmdTech[];
    /** Ids of what favours the player's force today. */
    forceBuffs: readonly number[];
}

type Earner = Pick<CmdBuilding, 'resId' | 'star' | 'level'>;

const starOf = ({ resId, star }: Earner, ref: RefBase): RefRows['buildingStar'] | undefined =>
    ref.RefMgrbuildingStar.getRef(['resId', 'star'], resId, star);

/** Thousandths that the neighbours of a building add to its income, by their stars. */
export function bondOf(resId: number, { buildings }: City, ref: RefBase): number {
    const effects = buildings.flatMap((one) => (one.lot ? (starOf(one, ref)?.effect ?? []) : []));
    return sum(effects.filter((effect) => effect.resId === resId).map(({ number }) => number));
}

function forceBonusOf(resId: number, { forceBuffs }: City, ref: RefBase): number {
    const effects = forceBuffs.flatMap((id) => ref.RefMgrforceBuff.getRef('id', id)?.effect ?? []);
    return sum(effects.filter(({ subType }) => subType === resId).map(({ number = 0 }) => number));
}

/** Thousandths that add to what a building earns, by where they come from. */
export const bonusesOf = (resId: number, city: City, ref: RefBase) => ({
    bond: bondOf(resId, city, ref),
    tech: techBonus(city.techs, ref, TechEffect.income),
    force: forceBonusOf(resId, city, ref),
});

/** Gold a second that a building earns on a lot, before anything adds to it. */
export const baseIncome = (building: Earner, ref: RefBase): number =>
    ((starOf(building, ref)?.produce ?? 0) * (ref.RefMgrbuildingLevel.getRef('level', building.level)?.rate ?? 0)) /
    1000;

/** Gold a second that a building earns on a lot of this city. */
export function incomeOf(building: Earner, city: City, ref: RefBase): number {
    const more = sum(Object.values(bonusesOf(building.resId, city, ref)));
    return (baseIncome(building, ref) * (1000 + more)) / 1000;
}

/** Gold a second that the whole city earns. */
export function cityIncome(city: City, ref: RefBase): number {
    const incomes = city.buildings.map((building) => (building.lot ? incomeOf(building, city, ref) : 0));
    return Number(sum(incomes).toFixed(3));
}

/** What makes a building earn more. */
export type Grown = Pick<CmdBuilding, 'level' | 'star'>;

/** Gold a second that each building on a lot has gained since some of them had earlier levels and stars. */
export function gainsOf(city: City, before: ReadonlyMap<number, Grown>, ref: RefBase): Map<number, number> {
    const then = { ...city, buildings: city.buildings.map((one) => ({ ...one, ...before.get(one.resId) })) };
    const gains = city.buildings.map((one, i): [buildingId: number, gold: number] => {
        const gain = one.lot ? incomeOf(one, city, ref) - incomeOf(then.buildings[i]!, then, ref) : 0;
        return [one.resId, Number(gain.toFixed(3))];
    });
    return new Map(gains.filter(([, gain]) => gain > 0));
}

/** What waits in a building at a server time. */
export interface Harvest {
    gold: number;
    /** When the cycle under way began. */
    since: number;
}

/**
 * Whole cycles of earning count, and only those that end within some hours after the last collection. What was set aside
 * before is never lost.
 */
export function harvestOf(building: CmdBuilding, income: number, ref: RefBase, now: number): Harvest {
    const aside = Number(building.gold ?? 0);
    const collected = building.lastProduceTime || now;
    const since = (aside && building.lastCollectTime) || collected;
    const cycle = (ref.RefMgrbuilding.getRef('resId', building.resId)?.time ?? 0) * 1000;
    if (!building.lot || !cycle) return { gold: aside, since: now };
    const limit = ref.RefMgrgameConfig.getRef('key', 'buildMaxProduceTime').value * 60_000;
    const cyclesUntil = (time: number): number => Math.floor(Math.max(time - since, 0) / cycle) * cycle;
    const passed = cyclesUntil(now);
    const earned = (cyclesUntil(Math.min(now, collected + limit)) / 1000) * income;
    // Without the rounding, products such as 5.1 × 30 could end just below their true value.
    return { gold: Math.floor(Number(earned.toFixed(3))) + aside, since: since + passed };
}

/** Gold that one tap on the bank brings. */
export function bankGold(bankMoneyUp: number, techs: readonly CmdTech[], ref: RefBase): number {
    const more = bankMoneyUp + techBonus(techs, ref, TechEffect.bank);
    return Math.floor((ref.RefMgrgameConfig.getRef('key', 'bankProduce').value * (1000 + more)) / 1000);
}

const sum = (numbers: readonly number[]): number => numbers.reduce((total, number) => total + number, 0);
