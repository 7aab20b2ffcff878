import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdForceStorage, CmdWorldCity } from '#protobuf/messages';

/* What the treasury of a force takes in, and what it pays to each member. */

type Tables = Pick<RefBase, 'RefMgrcity' | 'RefMgrcityType' | 'RefMgrforceTreasureLevel' | 'RefMgrgameConfig'>;

/** The share of somebody with so much merit, as a level. */
export const dividendLevel = (merit: number, { RefMgrforceTreasureLevel }: Tables): number =>
    RefMgrforceTreasureLevel.getRefAll().filter(({ exp }) => exp <= merit).length;

/** The diamonds that a city of this kind yields a day, and those that it yields once, to whoever takes it first. */
export function yieldOf(cityId: number, { RefMgrcity, RefMgrcityType }: Tables): { daily: number; once: number } {
    const { diamond, initTax } = RefMgrcityType.getRef('type', RefMgrcity.getRef('id', cityId)!.cityType)!;
    return { daily: diamond, once: Number(initTax[0]?.number ?? 0) };
}

/** What a force's cities bring on a day. */
export const dayIncome = (cities: readonly CmdWorldCity[], ref: Tables): number =>
    cities.reduce((sum, { id, firstOccupy }) => {
        const { daily, once } = yieldOf(id, ref);
        return sum + daily + (firstOccupy ? 0 : once);
    }, 0);

/** What a member will get at the end of the year, as it looks in this season: 1 is spring, 0 winter, when it is paid. */
export function dividend(
    {
        taxDiamond,
        addDiamond,
        level,
        forceTreasureLevel,
    }: Pick<CmdForceStorage, 'taxDiamond' | 'addDiamond' | 'level' | 'forceTreasureLevel'>,
    today: number,
    season: number,
    { RefMgrgameConfig }: Tables,
): number {
    const shares = Math.max(forceTreasureLevel, RefMgrgameConfig.getRef('key', 'minForceRewardLevel').value);
    if (season === 1) return Math.ceil(((today + addDiamond) * level) / shares);
    if (!forceTreasureLevel) return 0;
    const most = RefMgrgameConfig.getRef('key', 'maxForceRewardDiamond').value;
    return Math.ceil(level * Math.min((taxDiamond + (season ? today : 0)) / shares, most));
}
