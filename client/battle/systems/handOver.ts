import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { BattleECS } from '../BattleECS';
import type { BattleReport } from '../battleParams';

/** Opens the report of the mode that has asked for the battle; it lies over the replay and closes it. False when there is none. */
export function handOver(battleECS: BattleECS): boolean {
    const { param, battleTargetType, initParams } = battleECS;
    const report: BattleReport = { battleECS, data: param, battle: initParams.tlCmdBattleWrap ?? [] };
    if (param?.duplicateReport) {
        void DI.CtrlMgr.getCtrlCtrlHeroRelic((ctrl) => ctrl.openLayerHeroRelicReport(report));
        return true;
    }
    if (battleTargetType === enumBattleType.duplicateArena) {
        void DI.CtrlMgr.getCtrlDuplicateArena((ctrl) => ctrl.openLayerDuplicateArenaBattleRecord(report));
        return true;
    }
    return false;
}
