import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { DI } from '#app/controller/DI';
import type { CmdBuilding } from '#protobuf/messages';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';

const city = () => DI.CtrlMgr.CtrlMainCity.mainCityEcs;

/** What takes the taps for a lot of the map. */
const areaOf =
    (lot: number): Find =>
    () =>
        city().comOnLot(lot)?.tmone('点击区域');

/** Brings the city up, and a lot into the middle of it. */
function* showLot(at: ScriptBase, lot: number): Steps {
    if (!isOpen('MainCity') || isOpen('BattlePVE')) yield* at.run_try2City();
    UIMgr.instance.unLoadAll();
    yield* at.expect(() => city().mainCityScrollSystem && !UIMgr.instance.getRunningByNotRedsident());
    city().mainCityMapSystem?.cameraAtLot(lot);
    yield* at.wait(50);
    yield* at.expect(() => !city().isDelayStateChange);
}

/** Lets the player open a lot. False when he can't pay for it. */
function* unlock(at: ScriptBase, lot: number): Generator<any, boolean, void> {
    const isUnlocked = (): boolean => DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot);
    const { consume } = DI.Ref.RefMgrbuildingLot.getRef('id', lot)!;
    const isPoor = (): boolean => !DI.ModelMgr.ModelRole.isItemOKByTlRef(consume) && isOpen('MoneyInsufficient');
    if (!isUnlocked()) yield* at.letUse(areaOf(lot), at.params, () => isUnlocked() || isPoor());
    return isUnlocked();
}

/** Of a lot and the two after it, the first on which nothing stands. */
function freeLot(lot: number): number | undefined {
    return [lot, lot + 1, lot + 2].find((one) => !DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(one));
}

/** Steps in the city. */
export const cityScripts = {
    /** Scenes before the wall: the dead come (1), the gun rises (2), and all is as usual (0). */
    *setGun(at: ScriptBase, { type }: { type: number }): Steps {
        yield* at.run_try2City();
        DI.CtrlMgr.CtrlGuide.setGunEffect(type);
    },
    /** The camera goes to the gate at which the dead arrive. */
    *camerAtPveEntrance(at: ScriptBase): Steps {
        yield* at.run_try2City();
        const gun = city().mainCityDecorateAboveBuildingSystem?.guide_Com().tm('组件_三角_警报');
        if (gun) city().cameraAtMapPos(gun.x, gun.y);
        yield* at.wait(600);
    },

    *unlockBuilding(at: ScriptBase, { lot }: { lot: number }): Steps {
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) yield* at.quit();
    },

    /** The finger stays on the bubble of the bank for as long as a task asks for it. */
    *collectBank(at: ScriptBase, { buildingId }: { buildingId: number }): Steps {
        const { ModelBuilding, ModelChapterTask } = DI.ModelMgr;
        const lot = ModelBuilding.getBuildingLot(buildingId);
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const bubble: Find = () => city().mainCityBankBuildingSystem?.guide_getHeadCom();
        const isAsked = (): boolean => ModelChapterTask.isAskedFor(enumCondition.bankTaps);
        if (isAsked()) yield* at.letUse(bubble, at.params, () => !isAsked());
        else yield* at.tap(bubble);
    },

    *buildLot(at: ScriptBase, { tlLot }: { tlLot: readonly number[] }): Steps {
        const { ModelBuilding } = DI.ModelMgr;
        for (const wanted of tlLot) {
            const lot = freeLot(wanted);
            if (!lot) continue;
            yield* showLot(at, lot);
            if (!(yield* unlock(at, lot))) return yield* at.quit();
            const { mainCityBuildBuilding } = DI.CtrlMgr.CtrlMainCity;
            yield* at.enter('MainCityBuildBuilding', areaOf(lot));
            const isBuilt = (): boolean => !!ModelBuilding.getBuildingIdFromLot(lot);
            yield* at.tap(
                () => mainCityBuildBuilding.getGuideCom(),
                at.params,
                () => isBuilt() || !isOpen('MainCityBuildBuilding'),
            );
            yield* at.expect(isBuilt);
            yield* at.letPass('MainCityBuildingChangeSuccess');
        }
    },

    *collectBuilding(at: ScriptBase, { times = 1 }: { times?: number }): Steps {
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        for (let time = 0; time < times; time++) {
            const earns = ({ resId }: CmdBuilding): boolean => subBuildingProduce.getBuildCollect(resId) > 0;
            yield* at.run_try2City();
            yield* at.expect(() => subBuildingProduce.getAllLotCmdBuilding().some(earns));
            const { resId, lot } = subBuildingProduce.getAllLotCmdBuilding().find(earns)!;
            yield* showLot(at, lot);
            const isTaken = (): boolean => !subBuildingProduce.getBuildCollect(resId);
            yield* at.letUse(() => city().mainCityBaseMassSystem?.guide_getHeadCom(lot), at.params, isTaken);
        }
    },

    /** To the level that the task asks for; the button can be held. */
    *buildingLevelUp(at: ScriptBase, { buildingId }: { buildingId?: number }): Steps {
        const { ModelBuilding, ModelChapterTask } = DI.ModelMgr;
        const building = ModelBuilding.subBuildingProduce
            .getAllLotCmdBuilding()
            .find(({ resId }) => !buildingId || resId === buildingId);
        if (!building) return;
        const { lot, level: before } = building;
        yield* showLot(at, lot);
        const lots = () => city().mainCityBaseMassSystem;
        yield* at.tap(areaOf(lot), at.params, () => lots()?.guide_checkIsHadController());
        const { mainCityBuildingLevel } = DI.CtrlMgr.CtrlMainCity;
        yield* at.enter(mainCityBuildingLevel.className, () => lots()?.guide_getControllerLevelBtn());
        const isClosed = (): boolean => !mainCityBuildingLevel.isLoad;
        const isRisen = (): boolean => (DI.CacheMgr.getCmdBuilding(building.resId)?.level ?? 0) > before;
        const isDone = (): boolean => isRisen() && !ModelChapterTask.isAskedFor(enumCondition.buildingsAtLevel);
        yield* at.letUse(
            at.child(mainCityBuildingLevel.className, 'btn_level'),
            at.params,
            () => isDone() || isClosed(),
        );
        mainCityBuildingLevel.unload();
    },

    /** To the secretary, or to research once she is well. */
    *openClub(at: ScriptBase): Steps {
        const { ModelBuilding, ModelChapterTask } = DI.ModelMgr;
        const { value } = DI.Ref.RefMgrgameConfig.getRef('key', 'graduateSchollBuildingId');
        const lot = ModelBuilding.getBuildingLot(value);
        if (!lot) return;
        yield* showLot(at, lot);
        if (ModelChapterTask.isCureView()) {
            yield* at.enter('CureSecretary', areaOf(lot), { isSpotlight: true });
            yield* at.wait(300);
            DI.CtrlMgr.CtrlGuide.cureSecretary.ui?.guide_setGuide();
            return;
        }
        const institute = () => city().mainCityGraduateSchollBuildingSystem;
        yield* at.tap(areaOf(lot), at.params, () => institute()?.guide_checkIsHadController());
        yield* at.enter('Tech', () => institute()?.guide_getControllerClubBtn());
    },

    /** The next dose, if the player has it. */
    *cureSecretary(at: ScriptBase): Steps {
        const { ModelChapterTask, ModelRole } = DI.ModelMgr;
        const done = ModelChapterTask.cureTimes;
        const next = DI.Ref.RefMgrcureAida.getRef('id', done + 1);
        if (!next || !ModelRole.isItemOKByRef(next.consume)) return;
        const isCured = (): boolean => ModelChapterTask.cureTimes > done;
        yield* at.tap(at.child('CureSecretary', '按钮_治疗'), {}, () => isCured() || !isOpen('CureSecretary'));
        yield* at.expect(isCured);
        yield* at.wait(1500);
    },
};
