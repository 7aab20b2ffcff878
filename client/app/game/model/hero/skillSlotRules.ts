import type { CmdHero, CmdHeroSkillInfo } from '#protobuf/messages';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { SkillType } from '#app/ref/skillRules';

/** The place of the slot that a privilege adds to the skills of soldiers. Places count from 0. */
export const SIXTH = 5;

/** The skill in a slot; 0 for an empty one. */
export const skillIn = ({ commonId, level }: CmdHeroSkillInfo): number => (commonId ? commonId + level : 0);

/** Slots open by level and grade, the sixth ones of soldiers by privilege. */
export function isSlotOpen(
    { level, grade }: Pick<CmdHero, 'level' | 'grade'>,
    type: SkillType,
    index: number,
    hasSixth: boolean,
    { RefMgrheroSkillOpen }: Pick<RefBase, 'RefMgrheroSkillOpen'>,
): boolean {
    const row = RefMgrheroSkillOpen.getRef(['type', 'index'], type, index + 1);
    if (row) return level >= row.heroLevel && grade >= row.heroStar;
    return hasSixth && index === SIXTH && (type === SkillType.front || type === SkillType.rear);
}
