import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';

export const openBarracks = (lots: readonly number[]): number[] =>
    lots.filter((lot) => DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot));

/** Milliseconds until the soldiers in training are ready. */
export const timeLeft = (lot: number): number =>
    (DI.ModelMgr.ModelBuilding.getBuildingFromLot(lot)?.soldierProduceEndTime ?? 0) - TimeUtil.now();

/** The first of them in which nobody trains. */
export const idleBarracks = (lots: readonly number[]): number | undefined =>
    openBarracks(lots).find((lot) => timeLeft(lot) < 1000);

/** The player can hurry them. */
export function ownsClock(): boolean {
    const clocks = DI.Ref.RefMgritem.getTlRef('type', itemType.speedUp) ?? [];
    return clocks.some(({ resId }) => Number(DI.Ref.getRefNumById(resId)) > 0);
}
