/*
 * Answers whether something of the player's can grow now, reading the current state at each call
 * and changing nothing. For stars, soldier grades and learned skills a missing next row gives
 * false. `canHeroSkillsRise` asks `canSkillRise` slot by slot, which hands empty slots to
 * `canLearnSkill`. `redDotRules` builds badges on these answers.
 */
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { BuildingType } from '#app/ref/buildingTypes';
import type { SkillType } from '#app/ref/skillRules';
import { lackingFor, SKILL_TYPES, teachable } from '#app/game/model/hero/heroSkillRules';

/* What the player has enough for, by the ids of his buildings and heroes. False for those that he hasn't got. */

export function canBuildingStarUp(buildingId: number): boolean {
    const building = DI.CacheMgr.getCmdBuilding(buildingId);
    if (!building || building.star >= DI.CtrlMgr.CtrlMilitaryRank.maxBuildingStar) return false;
    // Functional buildings gain no stars, whatever the player has in store.
    if (DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.type === BuildingType.functional) return false;
    const next = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], buildingId, building.star + 1);
    return !!next && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
}

/** There are books for him, and the player's rank allows it. */
export function canHeroLevelUp(heroId: number): boolean {
    const hero = DI.CacheMgr.getCmdHero(heroId);
    if (!hero || hero.level >= DI.CtrlMgr.CtrlMilitaryRank.maxHeroLevel) return false;
    const books = DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp) ?? [];
    return books.some(({ resId }) => DI.ModelMgr.ModelBag.getBagItemNum(resId) > 0);
}

/** The next step to a star. */
export function canHeroStarUp(heroId: number): boolean {
    const { grade } = DI.CacheMgr.getCmdHero(heroId) ?? {};
    // Grade 0 must pass here, so the test is for undefined and not for a falsy value.
    if (grade === undefined || grade >= DI.CtrlMgr.CtrlMilitaryRank.maxHeroStars) return false;
    const next = DI.Ref.RefMgrheroStar.getRef('grade', grade + 1);
    return (
        !!next &&
        DI.ModelMgr.ModelHero.getFragmentNumber(heroId) >= next.expendHeroNumber &&
        BigNum.isGreaterThanOrEqualTo(DI.CacheMgr.getCmdRole()?.power, next.number)
    );
}

export function canHeroSoldiersRise(heroId: number): boolean {
    const limit = DI.CtrlMgr.CtrlMilitaryRank.military_rank_level_limit;
    return !!DI.CacheMgr.getCmdHero(heroId)?.cmdHeroSoldierInfo.some(({ resId, grade }) => {
        const next = DI.Ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade + 1);
        // One soldier who meets all three conditions is enough for the hero.
        return !!next && grade < limit && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
    });
}

/** A skill in a slot of the hero, of that type; 0 stands for an empty slot. */
export function canSkillRise(heroId: number, type: SkillType, skillId: number): boolean {
    if (!skillId) return canLearnSkill(heroId, type);
    const skill = DI.Ref.RefMgrskill.getRef('resId', skillId);
    const next = DI.Ref.RefMgrskill.getRef('resId', skillId + 1);
    // Levels of a skill have consecutive ids and share a `commonId`. The id after the top level
    // may belong to another skill, and the comparison keeps that from passing as a next level.
    if (!skill || !next || next.commonId !== skill.commonId) return false;
    // The distance from `commonId` is the level: with `commonId` 1000 and a limit of 5, 1004 may
    // still rise and 1005 may not.
    if (skillId - skill.commonId >= DI.CtrlMgr.CtrlMilitaryRank.maxSkillLevel) return false;
    const { ModelHero, ModelRole } = DI.ModelMgr;
    return ModelHero.checkHeroSkillActive(heroId, skillId) && ModelRole.isItemOKByTlRef(next.consume);
}

/** There is something for him to learn, and enough to pay for it. */
function canLearnSkill(heroId: number, type: SkillType): boolean {
    const hero = DI.CacheMgr.getCmdHero(heroId);
    if (!hero) return false;
    return teachable(hero, type, DI.Ref).some((row) => {
        // The price of learning stands in the row of the first level, one id above the taught row.
        // That row has to exist, or this throws.
        const { consume } = DI.Ref.RefMgrskill.getRef('resId', row.resId + 1)!;
        return DI.ModelMgr.ModelRole.isItemOKByTlRef(consume) && !lackingFor(hero, row, DI.Ref).length;
    });
}

export function canHeroSkillsRise(heroId: number): boolean {
    const hero = DI.CacheMgr.getCmdHero(heroId);
    if (!hero) return false;
    // Stops at the first slot that can rise, empty ones included if they come as 0.
    return SKILL_TYPES.some((type) =>
        DI.ModelMgr.ModelHero.getTlSkills(hero, type).some((skillId) => canSkillRise(heroId, type, skillId)),
    );
}
