import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { BuildingType } from '#app/ref/buildingTypes';

/* What the player has enough for, by the ids of his buildings and heroes. False for those that he hasn't got. */

export function canBuildingStarUp(buildingId: number): boolean {
    const building = DI.CacheMgr.getCmdBuilding(buildingId);
    if (!building || building.star >= DI.CtrlMgr.CtrlMilitaryRank.maxBuildingStar) return false;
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
        return !!next && grade < limit && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
    });
}

/** A skill in a slot of the hero; 0 stands for an empty slot, which waits to be filled. */
export function canSkillRise(heroId: number, skillId: number): boolean {
    if (!skillId) return true;
    const skill = DI.Ref.RefMgrskill.getRef('resId', skillId);
    const next = DI.Ref.RefMgrskill.getRef('resId', skillId + 1);
    if (!skill || !next || next.commonId !== skill.commonId) return false;
    if (skillId - skill.commonId >= DI.CtrlMgr.CtrlMilitaryRank.maxSkillLevel) return false;
    const { ModelHero, ModelRole } = DI.ModelMgr;
    return ModelHero.checkHeroSkillActive(heroId, skillId) && ModelRole.isItemOKByTlRef(next.consume);
}

export const canHeroSkillsRise = (heroId: number): boolean =>
    DI.ModelMgr.ModelHero.getTlHeroSkill(heroId).some((skillId) => canSkillRise(heroId, skillId));
