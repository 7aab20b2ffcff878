/*
 * Follows a stage's army ids to one row each in a second table and shapes those rows for a
 * line-up, in the order of `armyId`.
 */
import { DI } from '#app/controller/DI';
import type { LineUpHero } from '#app/game/ctrl/lineUp/showLineUp';

/** Who waits in a stage, as line-ups show it. */
export const relicEnemies = (stage: number): LineUpHero[] =>
    DI.Ref.RefMgrduplicateSection.getRef('resId', stage)!.armyId.map((id) => {
        const { heroResId, heroLevel, heroGrade, npcInfactPower } = DI.Ref.RefMgrduplicateArmy.getRef('id', id)!;
        return { resId: heroResId, level: heroLevel, grade: heroGrade, infactPower: String(npcInfactPower) };
    });
