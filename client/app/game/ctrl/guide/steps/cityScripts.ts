import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { MaincityBuildingOfAll } from '#app/game/ctrl/mainCity/dialogs/centre/TabMaincityBuildingOfAll';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';

const spot = { isSpotlight: true };
const CENTRE = 18;

const city = () => DI.CtrlMgr.CtrlMainCity.mainCityEcs;
const earning = (): CmdBuilding[] => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();

/** Tells when the first task that asks for something of the kind is done; nothing when none does. */
function whenDone(kind: enumCondition): (() => boolean) | undefined {
    const { ModelChapterTask } = DI.ModelMgr;
    const task = ModelChapterTask.findAskingFor(kind);
    return task && (() => ModelChapterTask.isFinished(task.id));
}

/** What takes the taps for a lot of the map. */
const areaOf =
    (lot: number): Find =>
    () =>
        city().comOnLot(lot)?.tmone('点击区域');

/** Brings the city up, and a lot into the middle of it. */
export function* showLot(at: ScriptBase, lot: number): Steps {
    yield* at.run_try2City();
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

/** Opens the ring around a building, and taps one of its buttons. */
function* useRing(
    at: ScriptBase,
    lot: number,
    system: () => { guide_checkIsHadController(): boolean } | undefined,
    button: Find,
): Steps {
    const hasRing = (): boolean => !!system()?.guide_checkIsHadController();
    yield* at.tap(areaOf(lot), at.params, hasRing);
    yield* at.expect(hasRing);
    yield* at.wait(300);
    yield* at.tap(button);
}

/** Of a lot and the two after it, the first on which nothing stands. */
function freeLot(lot: number): number | undefined {
    return [lot, lot + 1, lot + 2].find((one) => !DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(one));
}

/** Opens the building centre, and chooses a building there. */
function* chooseInCentre(at: ScriptBase, buildingId: number): Steps {
    const { mainCityBuildingCore } = DI.CtrlMgr.CtrlMainCity;
    yield* showLot(at, CENTRE);
    const centre = () => city().mainCityCoreBuildingSystem;
    yield* useRing(at, CENTRE, centre, () => centre()?.guide_getControllerCentreBtn());
    yield* at.expect(() => mainCityBuildingCore.tabInitFinish);
    const all = () => mainCityBuildingCore.getRunningTab() as InstanceType<typeof MaincityBuildingOfAll> | undefined;
    const isChosen = (): boolean => all()?.ui?.selected === buildingId || !isOpen('MainCityBuildingCore');
    yield* at.tap(() => all()?.ui?.guide_getBuildingCom(buildingId), at.params, isChosen);
    yield* at.expect(isChosen);
}
const inCentre =
    (button: 'btn_levelup_building' | 'btn_star'): Find =>
    () =>
        DI.CtrlMgr.CtrlMainCity.mainCityBuildingCore.getRunningTab()?.ui?.com.tmone(button);

const lotOf = (key: Extract<RefRows['gameConfig']['key'], `${string}BuildingId`>): number =>
    DI.ModelMgr.ModelBuilding.getBuildingLot(DI.Ref.RefMgrgameConfig.getRef('key', key).value);

const bankBubble: Find = () => city().mainCityBankBuildingSystem?.guide_getHeadCom()?.tmone('btn_collect');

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
    *camerAtCityPos(at: ScriptBase, { x, y }: { x: number; y: number }): Steps {
        yield* at.run_try2City();
        city().cameraAtMapPos(x, y);
        yield* at.expect(() => !city().isDelayStateChange);
    },
    *gotoBuilding(at: ScriptBase, { lot }: { lot: number }): Steps {
        yield* showLot(at, lot);
        yield* at.tap(areaOf(lot));
    },

    // ---- lots

    *unlockBuilding(at: ScriptBase, { lot }: { lot: number }): Steps {
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) yield* at.quit();
    },

    *buildLot(at: ScriptBase, { tlLot, tlBuildingId }: { tlLot: number[]; tlBuildingId?: number[] }): Steps {
        const { ModelBuilding } = DI.ModelMgr;
        const { mainCityBuildBuilding } = DI.CtrlMgr.CtrlMainCity;
        for (const [i, wanted] of tlLot.entries()) {
            const buildingId = tlBuildingId?.[i];
            const own = buildingId ? DI.CacheMgr.getCmdBuilding(buildingId) : undefined;
            if (buildingId && !own) {
                DI.showTip(FW.G_W('没有该建筑'));
                return yield* at.quit();
            }
            if (own?.lot) return DI.showTip(FW.G_W('该建筑已经建造'));
            const lot = freeLot(wanted);
            if (!lot) continue;
            yield* showLot(at, lot);
            if (!(yield* unlock(at, lot))) return yield* at.quit();
            yield* at.enter('MainCityBuildBuilding', areaOf(lot));
            if (buildingId) mainCityBuildBuilding.ui?.guide_updateView(buildingId);
            const isBuilt = (): boolean => !!ModelBuilding.getBuildingIdFromLot(lot);
            const isOver = (): boolean => isBuilt() || !isOpen('MainCityBuildBuilding');
            yield* at.tap(() => mainCityBuildBuilding.getGuideCom(), at.params, isOver);
            yield* at.expect(isBuilt);
            yield* at.letPass('MainCityBuildingChangeSuccess');
        }
    },

    // ---- what buildings earn

    /** The finger stays on the bubble of the bank for as long as a task asks for it. */
    *collectBank(at: ScriptBase, { buildingId }: { buildingId: number }): Steps {
        const lot = DI.ModelMgr.ModelBuilding.getBuildingLot(buildingId);
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const isDone = whenDone(enumCondition.bankTaps);
        if (isDone) yield* at.letUse(bankBubble, at.params, isDone);
        else yield* at.tap(bankBubble);
    },

    /** The player could not pay for something: he earns it at the bank. */
    *earnMissing(at: ScriptBase, { buildingId }: { buildingId: number }): Steps {
        const { moneyInsufficient } = DI.CtrlMgr.CtrlMainCity;
        const price = moneyInsufficient.ui?.price ?? '0';
        moneyInsufficient.unload();
        const lot = DI.ModelMgr.ModelBuilding.getBuildingLot(buildingId);
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const isRich = (): boolean => BigNum.isGreaterThanOrEqualTo(DI.ModelMgr.ModelRole.CmdRole.gold, price);
        yield* at.letUse(bankBubble, at.params, isRich);
    },

    *collectBuilding(at: ScriptBase, { times = 1 }: { times?: number }): Steps {
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const earns = ({ resId }: CmdBuilding): boolean => subBuildingProduce.getBuildCollect(resId) > 0;
        if (!earning().length) return;
        for (let time = 0; time < times; time++) {
            yield* at.until(() => earning().some(earns));
            const { resId, lot } = earning().find(earns)!;
            yield* showLot(at, lot);
            const before = subBuildingProduce.getBuildCollect(resId);
            const isTaken = (): boolean => subBuildingProduce.getBuildCollect(resId) < before;
            yield* at.letUse(
                () => city().mainCityBaseMassSystem?.guide_getHeadCom(lot)?.tmone('btn_collect'),
                at.params,
                isTaken,
            );
        }
    },

    // ---- buildings that grow

    /** As high as a task asks for; the button can be held. Without an id it is the building that lacks least. */
    *buildingLevelUp(at: ScriptBase, { buildingId }: { buildingId?: number }): Steps {
        const task = DI.ModelMgr.ModelChapterTask.findAskingFor(enumCondition.buildingsAtLevel);
        const wanted = task?.completeCondition[0]?.subType ?? Infinity;
        const [first] = earning()
            .filter(({ level }) => level < wanted)
            .toSorted((a, b) => b.level - a.level);
        const one = earning().find(({ resId }) => resId === buildingId) ?? first;
        if (!one) return DI.showTip(FW.G_W('没有可升级的建筑，先去空地上建造吧'));
        const { resId } = one;
        const target = task ? wanted : one.level + 1;
        yield* chooseInCentre(at, resId);
        const isOver = (): boolean =>
            (DI.CacheMgr.getCmdBuilding(resId)?.level ?? 0) >= target || !isOpen('MainCityBuildingCore');
        yield* at.letUse(inCentre('btn_levelup_building'), at.params, isOver);
        yield* at.leave('MainCityBuildingCore');
    },

    /** A building that has the fragments, up to a number of stars. */
    *buildingStarUp(at: ScriptBase, { star }: { star: number }): Steps {
        const { mainCityBuildingStarUp } = DI.CtrlMgr.CtrlMainCity;
        const stars = (id: number): number => DI.CacheMgr.getCmdBuilding(id)?.star ?? 0;
        const own = DI.CacheMgr.getTlCmdBuilding().filter((one) => one.star < star);
        const [best] = own.toSorted((a, b) => Number(canRise(b)) - Number(canRise(a)) || b.star - a.star);
        if (!best) return;
        yield* chooseInCentre(at, best.resId);
        yield* at.enter('MainCityBuildingStarUp', inCentre('btn_star'));
        const isClosed = (): boolean => !mainCityBuildingStarUp.isLoad;
        while (stars(best.resId) < star && canRise(DI.CacheMgr.getCmdBuilding(best.resId)!) && !isClosed()) {
            const before = stars(best.resId);
            const isRisen = (): boolean => stars(best.resId) > before || isClosed();
            yield* at.tap(at.child('MainCityBuildingStarUp', 'btn_ok'), at.params, isRisen);
            yield* at.expect(isRisen);
            yield* at.wait(500);
        }
        yield* at.leave('MainCityBuildingStarUp');
        yield* at.leave('MainCityBuildingCore');
    },

    // ---- buildings with a use of their own

    /** Opens the barracks of a lot, or the first idle one of several. */
    *trainSoldiers(at: ScriptBase, { lot = 0, tlLot = [] }: { lot?: number; tlLot?: number[] }): Steps {
        const { ModelBuilding } = DI.ModelMgr;
        const isIdle = (one: number): boolean => {
            const barracks = ModelBuilding.getBuildingFromLot(one);
            return !!barracks && (barracks.soldierProduceEndTime ?? 0) - TimeUtil.now() < 1000;
        };
        const chosen = lot || tlLot.find((one) => ModelBuilding.checkLotIsUnlock(one) && isIdle(one));
        if (!chosen) return DI.showTip(FW.G_W('没有空闲！'));
        yield* showLot(at, chosen);
        if (!(yield* unlock(at, chosen))) return;
        const barracks = () => city().mainCityArmyProductionSystem;
        yield* useRing(at, chosen, barracks, () => barracks()?.guide_getControllerXunlianBtn());
        yield* at.expect(() => isOpen('MainCityBuildingTrain'));
        if (tlLot.length) return;
        const { mainCityBuildingTrain } = DI.CtrlMgr.CtrlMainCity;
        yield* at.tap(at.child('MainCityBuildingTrain', 'btn_buy_train'), {}, () => !mainCityBuildingTrain.isLoad);
        if (at.isForce) mainCityBuildingTrain.unload();
    },

    *soldierTech(at: ScriptBase, { lot }: { lot: number }): Steps {
        const { soldierTech } = DI.CtrlMgr.CtrlTech;
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const barracks = () => city().mainCityArmyProductionSystem;
        yield* useRing(at, lot, barracks, () => barracks()?.guide_getControllerSoldierTechBtn());
        yield* at.expect(() => soldierTech.ui?.enterFinsh);
        yield* at.wait(800);
        yield* at.say('talk_7', '9005_4_1');
        for (let times = 0; times < 2 && soldierTech.guide_satisfyCondition(); times++) {
            yield* at.tap(at.child('SoldierTech', 'btn_ten'), at.params, () => !soldierTech.isLoad);
            yield* at.until(() => !soldierTech.guide_requesting());
        }
    },

    /** To the secretary, or to research once she is well. */
    *openClub(at: ScriptBase): Steps {
        const lot = lotOf('graduateSchollBuildingId');
        if (!lot) return;
        yield* showLot(at, lot);
        if (DI.ModelMgr.ModelChapterTask.isCureView()) {
            yield* at.enter('CureSecretary', areaOf(lot), spot);
            yield* at.wait(300);
            DI.CtrlMgr.CtrlGuide.cureSecretary.ui?.guide_setGuide();
            return;
        }
        const institute = () => city().mainCityGraduateSchollBuildingSystem;
        yield* useRing(at, lot, institute, () => institute()?.guide_getControllerClubBtn());
        yield* at.expect(() => isOpen('Tech'));
    },
    clickClub: (at: ScriptBase): Steps => cityScripts.openClub(at),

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

    /** A technology in the research window, which is open or will be. */
    *learnTech(at: ScriptBase, { resId, lv }: { resId: number; lv: number }): Steps {
        const { tech } = DI.CtrlMgr.CtrlTech;
        yield* at.expect(() => tech.ui?.enterFinsh);
        const levelNow = (): number => DI.ModelMgr.ModelTech.getTechInfo(resId)?.level ?? 0;
        if (levelNow() < lv) {
            const isClosed = (): boolean => !isOpen('TechLevel');
            yield* at.enter('TechLevel', () => tech.ui?.guide_getTechItem(resId));
            yield* at.tap(at.child('TechLevel', 'btn_level'), at.params, isClosed);
            yield* at.leave('TechLevel');
        }
        yield* at.leave('Tech');
    },

    *equipStrength(at: ScriptBase): Steps {
        const lot = lotOf('forgingBuildingId');
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const forge = () => city().mainCityForgingBuildingSystem;
        yield* useRing(at, lot, forge, () => forge()?.guide_equipStrengthBtn());
    },

    /** The forge, and the first piece that it can make. */
    *guideForge(at: ScriptBase): Steps {
        const lot = lotOf('forgingBuildingId');
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) yield* at.quit();
        const forge = () => city().mainCityForgingBuildingSystem;
        yield* useRing(at, lot, forge, () => forge()?.guide_getControllerForgeBtn());
        const { equip } = DI.CtrlMgr.CtrlEquip;
        yield* at.expect(() => equip.tabInitFinish);
        yield* at.tap(
            () => equip.getRunningTab()?.ui?.com.tmone('按钮_开始'),
            {},
            () => !equip.isLoad,
        );
    },

    /** Fragments that nobody needs, at the city hall. */
    *decomposeHero(at: ScriptBase, { lot, resId }: { lot: number; resId?: number }): Steps {
        const { heroDecompose } = DI.CtrlMgr.CtrlHero;
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) yield* at.quit();
        const hall = () => city().mainCityHallBuildingSystem;
        yield* useRing(at, lot, hall, () => hall()?.guide_getControllerDecomposeBtn());
        yield* at.expect(() => heroDecompose.ui?.enterFinsh);
        yield* at.wait(800);
        const isClosed = (): boolean => !heroDecompose.isLoad;
        const cell = resId ? heroDecompose.ui?.guide_findDecompose(resId) : heroDecompose.ui?.guide_findCheapest();
        if (cell) {
            yield* at.tap(() => cell.tmone('按钮_锁定'), at.params, isClosed);
            yield* at.tap(at.child('ProxyHeroDecompose', '按钮_分解十次'), {}, isClosed);
            yield* at.letPass('ProxyRewardGet');
        }
        yield* at.leave('ProxyHeroDecompose');
    },

    /** Up to the heroes for a first challenge. */
    *arena(at: ScriptBase): Steps {
        const { duplicate } = DI.CtrlMgr.CtrlCampaign;
        yield* at.run_try2City();
        UIMgr.instance.unLoadAll();
        yield* at.enter('Duplicate', at.child('MainUIBottom', '按钮_功能_征战'), spot);
        if (!duplicate.guide_getArenaCom()) return;
        yield* at.enter('DuplicateArenaMain', () => duplicate.guide_getArenaCom());
        yield* at.say('talk_7', '9004_2_1');
        const { duplicateArenaMain } = yield* at.await(DI.CtrlMgr.getCtrlDuplicateArena());
        yield* at.expect(() => duplicateArenaMain.guide_challenge());
        yield* at.enter('DuplicateArenaSelectHero', () => duplicateArenaMain.guide_challenge());
    },
};

/** The fragments for the next star are there. */
function canRise({ resId, star }: CmdBuilding): boolean {
    const next = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], resId, star + 1);
    return !!next && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
}
