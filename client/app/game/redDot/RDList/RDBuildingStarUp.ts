/*
 * Gives 1 as soon as one of the player's buildings can gain a star, else 0. A building passes when
 * it isn't functional, is below the star limit, has a row for its next star and the player can pay
 * for that row.
 */
import { DI } from '#app/controller/DI';
import { BuildingType } from '#app/ref/buildingTypes';
import { RedDotBase } from '../RedDotBase';

/** A building can gain a star. */
export class RDBuildingStarUp extends RedDotBase {
    static override readonly __cname = 'RDBuildingStarUp';

    override getNumber(): number {
        return DI.CacheMgr.getTlCmdBuilding().some(({ resId }) => this.checkBuildingCanStarUp(resId)) ? 1 : 0;
    }

    checkBuildingCanStarUp(buildingResId: number): boolean {
        const isFunctional = DI.Ref.RefMgrbuilding.getRef('resId', buildingResId)?.type === BuildingType.functional;
        if (isFunctional || this.checkBuildingMaxStar(buildingResId)) return false;
        // The `!` relies on `checkBuildingMaxStar` above, which has already turned away buildings
        // that the player hasn't got.
        const { star } = DI.CacheMgr.getCmdBuilding(buildingResId)!;
        const next = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], buildingResId, star + 1);
        return !!next && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
    }

    /** True also for one that the player hasn't got. */
    checkBuildingMaxStar(buildingResId: number): boolean {
        const building = DI.CacheMgr.getCmdBuilding(buildingResId);
        return !building || building.star >= DI.CtrlMgr.CtrlMilitaryRank.maxBuildingStar;
    }
}
