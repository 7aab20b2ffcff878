/*
 * Puts into words why a skill slot is closed, judged by the hero's level and grade.
 */
import { FW } from '#framework/FW';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { SkillType } from '#app/ref/skillRules';

/** The slot that a privilege adds to the skills of soldiers. */
export const isSixth = (type: SkillType, index: number): boolean =>
    index === 5 && (type === SkillType.front || type === SkillType.rear);

/**
 * Highest first, because find stops at the first grade that is reached: 60 gives the second text,
 * 59 the third.
 */
const STARS: readonly [grade: number, text: string][] = [
    [90, '红星开放'],
    [60, '橙星开放'],
    [30, '紫星开放'],
];

/** What a closed slot waits for. */
export function whatOpens({ level, grade }: CmdHero, type: SkillType, index: number): string {
    // The table counts slots from one, the records from zero.
    const row = DI.Ref.RefMgrheroSkillOpen.getRef(['type', 'index'], type, index + 1);
    if (!row) return FW.G_W(isSixth(type, index) ? '特权解锁' : '科技开放');
    if (level < row.heroLevel) return row.heroLevel + FW.G_W('级开放');
    if (grade >= row.heroStar) return '';
    return FW.G_W(STARS.find(([least]) => row.heroStar >= least)?.[1] ?? '');
}
