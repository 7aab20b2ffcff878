import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { enumMilitaryType } from '#app/generated/refGen/RefEnum';

/** What privileges add up to: one field for each type of effect, in the order of `enumMilitaryType`. */
export const NO_PRIVILEGES = {
    maxBuildingLevel: 0,
    maxBuildingStar: 0,
    /** A grade of heroes. */
    maxHeroStars: 0,
    maxHeroLevel: 0,
    maxSkillLevel: 0,
    /** March teams beside those that everybody has. */
    maxSoldierNumAdd: 0,
    /** Merit for dead soldiers, in thousandths. */
    magnificationOfSoldierDeath: 0,
    /** Soldiers of one training. */
    soldierProduceAdd: 0,
    /** Soldiers that a barracks can hold. */
    maxBarrackAmount: 0,
    canBeAppointedMayor: false,
    canRetreat: false,
    canDash: false,
    maxPveWeaponLevel: 0,
    /** Thousandths of more gold from a tap on the bank. */
    bankMoneyUp: 0,
    autoTrain: false,
    resetSkill: false,
    /** The highest grade of soldiers. */
    military_rank_level_limit: 0,
    strategy: 0,
    soldierTech: false,
    /** Explorations a day. */
    heroExplore: 0,
    drawcard: false,
    equip_strengthen: false,
    heroScecond: false,
    sixthSkill: false,
};

export type MilitaryInfos = typeof NO_PRIVILEGES;

const FIELDS = Object.keys(NO_PRIVILEGES) as (keyof MilitaryInfos)[];

/** The type of effect that a field adds up. */
export const effectOf = (field: keyof MilitaryInfos): enumMilitaryType => FIELDS.indexOf(field) + 1;

/** Everyone has the first privilege. */
export const isUnlocked = (id: number, unlocked: readonly number[]): boolean => id === 1 || unlocked.includes(id);

/** What the player may do by his military rank and the privileges that he has unlocked. */
export function addPrivileges(rank: number, unlocked: readonly number[], ref: RefBase): MilitaryInfos {
    const infos: Record<string, number | boolean> = { ...NO_PRIVILEGES };
    for (const { id, military, effect } of ref.RefMgrmilitaryPrivilege.getRefAll()) {
        if (military > rank || !isUnlocked(id, unlocked)) continue;
        for (const { type, number } of effect) {
            const field = FIELDS[type - 1]!;
            const before = infos[field]!;
            if (typeof before === 'boolean') infos[field] = true;
            else if (type === enumMilitaryType.strategy) infos[field] = 1;
            else infos[field] = type === enumMilitaryType.military_rank_level_limit ? number : before + number;
        }
    }
    return infos as MilitaryInfos;
}

/** The first rank whose privileges, with those of all ranks below, add up to an amount; nothing when none does. */
export function rankAllowing(field: keyof MilitaryInfos, amount: number, ref: RefBase): number | undefined {
    const type = effectOf(field);
    let limit = 0;
    return ref.RefMgrmilitaryRank.getRefAll().find(({ id }) => {
        const effects = (ref.RefMgrmilitaryPrivilege.getTlRef('military', id) ?? []).flatMap(({ effect }) => effect);
        limit += effects.reduce((sum, effect) => sum + (effect.type === type ? effect.number : 0), 0);
        return limit >= amount;
    })?.id;
}

/** Whether the season has come in which a privilege works. */
export function isInSeason({ effect }: RefRows['militaryPrivilege'], season: number, ref: RefBase): boolean {
    return effect.every(({ type }) => ref.RefMgrmilitaryType.getRef('type', type)!.openSeason <= season);
}

/** What leads from a rank to the next one. Each rank has a hundred ids. */
export function tasksAfter(rank: number, ref: RefBase): RefRows['militaryTask'][] {
    const first = 1_204_000 + 100 * rank;
    return ref.RefMgrmilitaryTask.getRefAll().filter(({ id }) => id > first && id < first + 100);
}
