import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { MainCityEcs } from '../mainCity/ecs/MainCityEcs';

type TaskRow = RefRows['pieceTask'];

/** The city's map, brought into view from wherever the player is; without a system if he leaves the game on the way. */
async function showCity(): Promise<MainCityEcs> {
    const { CtrlGoto, CtrlMainCity } = DI.CtrlMgr;
    if (!CtrlMainCity.isMainCityEnterFinish) {
        const stay = DI.GameStateMgr.enterGameStateTimes;
        CtrlGoto.gotoFunction('mainCity');
        await FW.Task.waitUntil(
            () => CtrlMainCity.isMainCityEnterFinish || stay !== DI.GameStateMgr.enterGameStateTimes,
        );
    }
    return CtrlMainCity.mainCityEcs;
}

/** Shows the building or the lot that a task speaks of; lot 0 is an empty one of the type. */
export async function lookAtPlace({ buildId, lot, lotType = 0 }: TaskRow['gotoParam']): Promise<void> {
    const { mainCityMapSystem } = await showCity();
    if (buildId) mainCityMapSystem?.cameraAtBuilding(buildId);
    else if (lot) mainCityMapSystem?.cameraAtLot(lot);
    else if (lot === 0) mainCityMapSystem?.cameraAtEmptyLot(lotType);
    else mainCityMapSystem?.cameraAtLotType(lotType);
}

/** Points at the building that needs least to reach the level that a task asks for. */
export async function lookAtBuildingToRaise(conditions: TaskRow['completeCondition']): Promise<void> {
    const target = conditions.find(({ type }) => type === enumCondition.buildingsAtLevel)?.subType ?? 0;
    const [next] = DI.ModelMgr.ModelBuilding.subBuildingProduce
        .getAllLotCmdBuilding()
        .filter(({ level }) => level < target)
        .toSorted((a, b) => b.level - a.level);
    if (!next) {
        DI.showTip(FW.G_W('没有可升级的建筑，先去空地上建造吧'));
        return;
    }
    const city = await showCity();
    city.mainCityMapSystem?.cameraAtLot(next.lot);
    await DI.CtrlMgr.CtrlGoto.pointAt(() =>
        city.isDelayStateChange ? undefined : city.mainCityBaseMassSystem?.guide_getBuildingCom(next.lot),
    );
}
