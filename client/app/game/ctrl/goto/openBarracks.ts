import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { TimeUtil } from '#app/utils/TimeUtil';
import { barracksHold } from '#app/game/model/mainCity/trainRules';

/** Goes to the barracks of a kind of soldiers, or to those that could train at this moment; without any to those of the infantry. */
export function openBarracks(soldierId = ''): void {
    const { CtrlMainCity } = DI.CtrlMgr;
    const barracks = DI.Ref.RefMgrbuilding.getRefAll().filter(({ soldierType }) => soldierType);
    const infantry = DI.Ref.RefMgrgameConfig.getRef('key', 'infantryBuildingId').value;
    const meant = barracks.find(({ soldierType }) => String(soldierType) === soldierId);
    const buildingId = (meant ?? barracks.findLast(isFree))?.resId ?? infantry;
    if (isOpen(buildingId)) CtrlMainCity.mainCityBuildingTrain.load(buildingId);
    else DI.showTip(FW.G_W('兵营未解锁'));
}

function isOpen(buildingId: number): boolean {
    const { ModelBuilding } = DI.ModelMgr;
    return ModelBuilding.checkLotIsUnlock(ModelBuilding.getBuildingLot(buildingId));
}

/** Somebody could be trained there now. */
export function isFree(barracks: RefRows['building']): boolean {
    const { resId, soldierType } = barracks;
    const { soldierProduceEndTime = 0 } = DI.CacheMgr.getCmdBuilding(resId) ?? {};
    const capacity = barracksHold(barracks, DI.CtrlMgr.CtrlMilitaryRank);
    const held = DI.ModelMgr.ModelBuilding.subBuildingTrain.getSoldierNumber(soldierType);
    return isOpen(resId) && soldierProduceEndTime < TimeUtil.now() + 1000 && held < capacity;
}
