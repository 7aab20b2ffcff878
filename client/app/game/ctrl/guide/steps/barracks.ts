import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { isFree } from '#app/game/ctrl/goto/openBarracks';
import { TimeUtil } from '#app/utils/TimeUtil';

/** Their lots, one for each kind of soldiers. */
export const BARRACKS = [10, 11, 12, 13];

export const openBarracks = (lots: readonly number[]): number[] =>
    lots.filter((lot) => DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot));

/** Milliseconds that nobody spends a clock on. */
export const SOON = 60_000;

/** Milliseconds until the soldiers in training are ready. */
export const timeLeft = (lot: number): number =>
    (DI.ModelMgr.ModelBuilding.getBuildingFromLot(lot)?.soldierProduceEndTime ?? 0) - TimeUtil.now();

/** The first of them in which somebody could train now. */
export const idleBarracks = (lots: readonly number[]): number | undefined =>
    lots.find((lot) =>
        isFree(DI.Ref.RefMgrbuilding.getRef('resId', DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot))!),
    );

/** The player can hurry them. */
export function ownsClock(): boolean {
    const clocks = DI.Ref.RefMgritem.getTlRef('type', itemType.speedUp) ?? [];
    return clocks.some(({ resId }) => Number(DI.Ref.getRefNumById(resId)) > 0);
}
