import { Needs, Person, SkillType } from '#app/ref/skillRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { techBonus, TechEffect } from '#app/game/model/tech/techRules';
import type { CmdHero, CmdHeroSkillInfo, CmdTech } from '#protobuf/messages';

/**
 * The places of slots that no level opens, counted from 0: one of the hero's own by technology, the sixth of front and rear by
 * a privilege. Heroes keep skills there, so others go around them.
 */
export const MORE_SLOTS: { readonly [Type in SkillType]?: number } = {
    [SkillType.hero]: 3,
    [SkillType.front]: 5,
    [SkillType.rear]: 5,
};

/** The kinds of skills that a hero has slots for. */
export const SKILL_TYPES = [SkillType.hero, SkillType.front, SkillType.rear, SkillType.assist, SkillType.bond];

export function slotsOf(type: SkillType, ref: RefBase): number {
    return (ref.RefMgrheroSkillOpen.getTlRef('type', type)?.length ?? 0) + Number(type in MORE_SLOTS);
}

/** Whether the hero has come far enough for a slot that levels and stars open. */
function isGrownFor(hero: CmdHero, type: SkillType, index: number, ref: RefBase): boolean {
    const row = ref.RefMgrheroSkillOpen.getRef(['type', 'index'], type, index + 1);
    return !row || (hero.level >= row.heroLevel && hero.grade >= row.heroStar);
}

/** What opens the slots that no level and no star does. */
export interface MoreSlots {
    /** The privilege, which counts from season 2 on. */
    readonly hasSixth: boolean;
    readonly hasStudied: boolean;
}

export const hasStudied = (techs: readonly CmdTech[], ref: RefBase): boolean =>
    techBonus(techs, ref, TechEffect.skillSlot) > 0;

/** Whether a skill can stand there: levels and stars open most slots, a privilege the sixth ones of soldiers. */
export function isSlotOpen(
    hero: CmdHero,
    type: SkillType,
    { index }: Pick<CmdHeroSkillInfo, 'index'>,
    more: MoreSlots,
    ref: RefBase,
): boolean {
    if (index !== MORE_SLOTS[type]) return isGrownFor(hero, type, index, ref);
    return type === SkillType.hero ? more.hasStudied : more.hasSixth;
}

/** The skill in a slot; 0 for an empty one. */
export const skillIn = ({ commonId, level }: CmdHeroSkillInfo): number => (commonId ? commonId + level : 0);

/** The skills of one type, in the order of their slots. */
export function slotsWith({ tlCmdHeroSkillType }: CmdHero, type: SkillType): readonly CmdHeroSkillInfo[] {
    return tlCmdHeroSkillType.find((one) => one.type === type)?.tlCmdHeroSkillInfo ?? [];
}

/** The heroes who share a bond, himself included; nobody when he has none. */
export function bondOf(heroId: number, ref: RefBase): number[] {
    const others = ref.RefMgrheroFetters.getTlRef('resId', heroId) ?? [];
    return others.length ? [heroId, ...others.map(({ targetResId }) => targetResId)] : [];
}

/** What heroes do together needs all of them; any other skill takes effect by itself. */
export function isSkillActive(hero: CmdHero, type: SkillType, heroes: readonly CmdHero[], ref: RefBase): boolean {
    if (type !== SkillType.bond) return true;
    return bondOf(hero.resId, ref).every((id) => heroes.some(({ resId }) => resId === id));
}

/** Rows of `skill` that the hero brings into a fight, of one type. */
export function skillsInUse(hero: CmdHero, type: SkillType, heroes: readonly CmdHero[], ref: RefBase): number[] {
    if (!isSkillActive(hero, type, heroes, ref)) return [];
    return slotsWith(hero, type)
        .filter((slot) => slot.commonId && isGrownFor(hero, type, slot.index, ref))
        .map(skillIn);
}

// ---- learning

type SkillRow = RefRows['skill'];
type Condition = SkillRow['learnConditions'][number];

/** Families of skills that the hero could be taught in slots of a type, each by its row of level 0; he has none of them yet. */
export function teachable(hero: CmdHero, type: SkillType, ref: RefBase): SkillRow[] {
    const known = SKILL_TYPES.flatMap((one) => slotsWith(hero, one).map(({ commonId }) => commonId));
    const left: readonly number[] = ref.RefMgrgameConfig.getRef('key', 'ignoreSkill').value;
    return (ref.RefMgrskill.getTlRef('type', type) ?? []).filter(
        ({ resId, commonId, canLearn }) =>
            resId === commonId && canLearn && !known.includes(commonId) && !left.includes(commonId),
    );
}

/** What the hero lacks to learn a skill. */
export const lackingFor = (
    hero: CmdHero,
    { learnConditions }: { readonly learnConditions: readonly Condition[] },
    ref: RefBase,
): Condition[] => learnConditions.filter((one) => !isMet(hero, one, ref));

function isMet(hero: CmdHero, { type, value }: Condition, ref: RefBase): boolean {
    switch (type as Needs) {
        case Needs.strength:
            return hero.strength >= value;
        case Needs.intelligence:
            return hero.intelligence >= value;
        case Needs.charm:
            return hero.charm >= value;
        case Needs.troops:
            return hero.troops >= value;
        case Needs.person:
            return isSuch(ref.RefMgrhero.getRef('resId', hero.resId)!, value);
    }
}

/** The professions that are meant, as `heroJob` numbers them: staff, soldiers, all-rounders. */
const JOBS: { [Kind in Person]?: readonly number[] } = {
    [Person.staff]: [1],
    [Person.soldier]: [2],
    [Person.allRound]: [3],
    [Person.soldierOrAllRound]: [2, 3],
    [Person.soldierOrStaff]: [1, 2],
    [Person.staffOrAllRound]: [1, 3],
};

const isSuch = ({ gender, type }: RefRows['hero'], kind: Person): boolean =>
    JOBS[kind]?.includes(type) ?? gender === kind;
