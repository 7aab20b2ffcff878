import type { Steps } from '#framework/task/Coroutine';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { MaincityBuildingOfAll } from '#app/game/ctrl/mainCity/dialogs/centre/TabMaincityBuildingOfAll';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { areaOf, city, showLot, unlock, useRing } from './cityMoves';

const CENTRE = 18;
const MANY_TAPS = 20;

const earning = (): CmdBuilding[] => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();

/** Tells when the first task that asks for something of the kind is done; nothing when none does. */
function whenDone(kind: enumCondition): (() => boolean) | undefined {
    const { ModelChapterTask } = DI.ModelMgr;
    const task = ModelChapterTask.findAskingFor(kind);
    return task && (() => ModelChapterTask.isFinished(task.id));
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

/** The building with most to collect, if that is worth a good many taps on the bank. */
function fullest(): CmdBuilding | undefined {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    const waits = ({ resId }: CmdBuilding): number => subBuildingProduce.getBuildCollect(resId);
    const [first] = earning().toSorted((a, b) => waits(b) - waits(a));
    return first && waits(first) >= MANY_TAPS * subBuildingProduce.getBankCollect() ? first : undefined;
}

function* collectFrom(at: ScriptBase, { resId, lot }: CmdBuilding): Steps {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    yield* showLot(at, lot);
    const before = subBuildingProduce.getBuildCollect(resId);
    yield* at.letUse(
        () => city().mainCityBaseMassSystem?.guide_getHeadCom(lot)?.tmone('btn_collect'),
        at.params,
        () => subBuildingProduce.getBuildCollect(resId) < before,
    );
}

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

    /** The player could not pay for something: he collects what has waited on the roofs, and the rest at the bank. */
    *earnMissing(at: ScriptBase, { buildingId }: { buildingId: number }): Steps {
        const { moneyInsufficient } = DI.CtrlMgr.CtrlMainCity;
        const price = moneyInsufficient.ui?.price ?? '0';
        moneyInsufficient.unload();
        const isRich = (): boolean => BigNum.isGreaterThanOrEqualTo(DI.ModelMgr.ModelRole.CmdRole.gold, price);
        while (!isRich()) {
            const full = fullest();
            if (full) yield* collectFrom(at, full);
            else {
                const lot = DI.ModelMgr.ModelBuilding.getBuildingLot(buildingId);
                yield* showLot(at, lot);
                if (!(yield* unlock(at, lot))) return;
                yield* at.letUse(bankBubble, at.params, () => isRich() || fullest());
            }
        }
    },

    /** As often as a task asks for, or so many times. */
    *collectBuilding(at: ScriptBase, { times = 1 }: { times?: number }): Steps {
        const isDone = whenDone(enumCondition.collections);
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const earns = ({ resId }: CmdBuilding): boolean => subBuildingProduce.getBuildCollect(resId) > 0;
        if (!earning().length) return;
        for (let time = 0; isDone ? !isDone() : time < times; time++) {
            yield* at.until(() => earning().some(earns));
            yield* collectFrom(at, earning().find(earns)!);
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
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const levelOf = (): number => DI.CacheMgr.getCmdBuilding(resId)?.level ?? 0;
        const isAtLimit = (): boolean => levelOf() < target && levelOf() >= CtrlMilitaryRank.maxBuildingLevel;
        if (!isAtLimit()) {
            yield* chooseInCentre(at, resId);
            const isOver = (): boolean => levelOf() >= target || isAtLimit() || !isOpen('MainCityBuildingCore');
            yield* at.letUse(inCentre('btn_levelup_building'), at.params, isOver);
            yield* at.leave('MainCityBuildingCore');
        }
        if (!isAtLimit()) return;
        CtrlMilitaryRank.tellLimit(target);
        CtrlMilitaryRank.showRankFor('maxBuildingLevel', target);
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
        // The fragments tell where they come from.
        if (!canRise(best)) return yield* at.tap(at.child('MainCityBuildingStarUp', 'goods'), {}, isClosed);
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
};

/** The fragments for the next star are there. */
function canRise({ resId, star }: CmdBuilding): boolean {
    const next = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], resId, star + 1);
    return !!next && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
}
