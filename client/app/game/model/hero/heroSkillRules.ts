import { SkillType } from '#app/ref/skillRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdHero, CmdHeroSkillInfo } from '#protobuf/messages';

/** The place of the slot that a privilege adds to the skills of soldiers. Places count from 0. */
const SIXTH = 5;

/** Slots that no level opens: one of the hero's own by technology, the sixth of front and rear by a privilege. */
const MORE_SLOTS: { [Type in SkillType]?: number } = { [SkillType.hero]: 1, [SkillType.front]: 1, [SkillType.rear]: 1 };

/** The kinds of skills that a hero has slots for. */
export const SKILL_TYPES = [SkillType.hero, SkillType.front, SkillType.rear, SkillType.assist, SkillType.bond];

export function slotsOf(type: SkillType, ref: RefBase): number {
    return (ref.RefMgrheroSkillOpen.getTlRef('type', type)?.length ?? 0) + (MORE_SLOTS[type] ?? 0);
}

/** Whether the hero has come far enough for a slot that levels and stars open. */
function isGrownFor(hero: CmdHero, type: SkillType, index: number, ref: RefBase): boolean {
    const row = ref.RefMgrheroSkillOpen.getRef(['type', 'index'], type, index + 1);
    return !row || (hero.level >= row.heroLevel && hero.grade >= row.heroStar);
}

/** Whether a skill can stand there: levels and stars open most slots, a privilege the sixth ones of soldiers. */
export function isSlotOpen(
    hero: CmdHero,
    type: SkillType,
    { index }: CmdHeroSkillInfo,
    hasSixth: boolean,
    ref: RefBase,
): boolean {
    const isKnown = !!ref.RefMgrheroSkillOpen.getRef(['type', 'index'], type, index + 1);
    return isKnown ? isGrownFor(hero, type, index, ref) : hasSixth && type !== SkillType.hero && index === SIXTH;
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
