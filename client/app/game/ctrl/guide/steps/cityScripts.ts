import type { Steps } from '#framework/task/Coroutine';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { moneyOn } from '#app/game/ctrl/chapterTask/cityWays';
import type { MaincityBuildingOfAll } from '#app/game/ctrl/mainCity/dialogs/centre/TabMaincityBuildingOfAll';
import { nextLevelOf } from '#app/game/ctrl/mainCity/dialogs/upgrade/BuildingUpgrade';
import { canBuildingStarUp } from '#app/game/redDot/canGrow';
import { BuildingType } from '#app/ref/buildingTypes';
import { canOpen, errandFor, goalOf } from '../errands';
import { lackOfGold } from '../lacks';
import type { Talk } from '../LayerGuideDialog';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { areaOf, city, showLot, unlock, useRing } from './cityMoves';

const CENTRE = 18;
const BANK = (): number => DI.Ref.RefMgrgameConfig.getRef('key', 'bankBuildingId').value;
const MANY_TAPS = 20;
/** Milliseconds for which whoever has emptied his roofs looks on until the next one is full. */
const NEAR = 10_000;
/** Three each for houses, shops and factories. */
const LOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const earning = (): CmdBuilding[] => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();

/** Of a lot and the two after it, the first on which nothing stands. */
function freeLot(lot: number): number | undefined {
    return [lot, lot + 1, lot + 2].find((one) => !DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(one));
}

/** The next lot on which something can be built: rather one for which the player has a building. */
function nextLot(): number | undefined {
    const { ModelBuilding } = DI.ModelMgr;
    const free = LOTS.filter((lot) => !ModelBuilding.getBuildingIdFromLot(lot) && canOpen(lot));
    const hasSome = (lot: number): boolean =>
        ModelBuilding.subBuildingProduce.getLotTlAllSameTypeBuilding(lot).length > 0;
    return free.find(hasSome) ?? free[0];
}

/** Opens the building centre, and chooses a building there. */
function* chooseInCentre(at: ScriptBase, buildingId: number): Steps {
    const { mainCityBuildingCore } = DI.CtrlMgr.CtrlMainCity;
    if (!mainCityBuildingCore.isLoad) {
        yield* showLot(at, CENTRE);
        const centre = () => city().mainCityCoreBuildingSystem;
        yield* useRing(at, CENTRE, centre, () => centre()?.guide_getControllerCentreBtn());
    }
    // Before it is open it remembers its last visit.
    yield* at.expect(() => isOpen('MainCityBuildingCore') && mainCityBuildingCore.tabInitFinish);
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
    const full = subBuildingProduce.getFullest();
    const isWorthIt =
        full && subBuildingProduce.getBuildCollect(full.resId) >= MANY_TAPS * subBuildingProduce.getBankCollect();
    return isWorthIt ? full : undefined;
}

function* collectFrom(at: ScriptBase, { resId, lot }: CmdBuilding): Steps {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    yield* showLot(at, lot);
    const before = subBuildingProduce.getBuildCollect(resId);
    yield* at.letUse(
        () => moneyOn(city(), lot),
        at.params,
        () => subBuildingProduce.getBuildCollect(resId) < before,
    );
}

const bankBubble: Find = () => city().mainCityBankBuildingSystem?.guide_getHeadCom()?.tmone('btn_collect');

interface Lots {
    tlLot: number[];
    tlBuildingId?: number[];
    tlTalk?: Talk['tlTalk'];
}

function* openBuild(at: ScriptBase, lot: number, buildingId?: number): Steps {
    const { mainCityBuildBuilding } = DI.CtrlMgr.CtrlMainCity;
    yield* at.enter('MainCityBuildBuilding', areaOf(lot), at.params);
    if (buildingId) mainCityBuildBuilding.ui?.guide_updateView(buildingId);
}

function* openChange(at: ScriptBase, lot: number, standing: number, buildingId: number): Steps {
    const lots = () => city().mainCityBaseMassSystem;
    yield* useRing(at, lot, lots, () => lots()?.guide_getControllerChangeBtn());
    const { mainCityBuildingChange } = DI.CtrlMgr.CtrlMainCity;
    mainCityBuildingChange.load({ guide: true, guideBuildingId: buildingId, buildingId: standing });
    yield* at.expect(() => mainCityBuildingChange.ui?.isComplete);
}

/** Until he has enough, the player collects what has waited on the roofs, and the rest at the bank. */
export function* earn(at: ScriptBase, isEnough: () => boolean): Steps {
    const bank = DI.ModelMgr.ModelBuilding.getBuildingLot(BANK());
    while (!isEnough()) {
        const full = fullest();
        if (full) {
            yield* collectFrom(at, full);
            continue;
        }
        yield* showLot(at, bank);
        if (!(yield* unlock(at, bank))) return;
        yield* at.letUse(bankBubble, at.params, () => isEnough() || fullest());
    }
}

/** Steps in the city. */
export const cityScripts = {
    /** Scenes before the wall: the dead come (1), the gun rises (2), and all is as usual (0). */
    *setGun(at: ScriptBase, { type }: { type: number }): Steps {
        yield* at.run_try2City();
        const wall = city().mainCityDecorateAboveBuildingSystem;
        if (wall) yield* at.await(wall.fetchGunEffect(type).then(() => true));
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

    *unlockBuilding(at: ScriptBase, { lot, tlTalk }: { lot: number; tlTalk?: Talk['tlTalk'] }): Steps {
        yield* showLot(at, lot);
        if (tlTalk) yield* at.talk({ tlTalk });
        if (!(yield* unlock(at, lot))) yield* at.quit();
    },

    /** Something stands on each of the lots in the end; where it should be a certain building, also in place of another. */
    *buildLot(at: ScriptBase, { tlLot, tlBuildingId, tlTalk }: Lots): Steps {
        const { ModelBuilding } = DI.ModelMgr;
        for (const [i, wanted] of tlLot.entries()) {
            const buildingId = tlBuildingId?.[i];
            const own = buildingId ? DI.CacheMgr.getCmdBuilding(buildingId) : undefined;
            if (buildingId && !own) {
                DI.showTip(FW.G_W('没有该建筑'));
                return yield* at.quit();
            }
            if (own?.lot) return DI.showTip(FW.G_W('该建筑已经建造'));
            const lot = freeLot(wanted) ?? wanted;
            const standing = ModelBuilding.getBuildingIdFromLot(lot);
            if (standing && !buildingId) continue;
            yield* showLot(at, lot);
            if (tlTalk) yield* at.talk({ tlTalk });
            if (!(yield* unlock(at, lot))) return yield* at.quit();
            if (standing) yield* openChange(at, lot, standing, buildingId!);
            else yield* openBuild(at, lot, buildingId);
            const screen = standing ? 'MainCityBuildingChange' : 'MainCityBuildBuilding';
            const isBuilt = (): boolean => {
                const now = ModelBuilding.getBuildingIdFromLot(lot);
                return buildingId ? now === buildingId : !!now;
            };
            const button: Find = () => UIMgr.instance.getProxyByName(screen)?.getGuideCom();
            yield* at.tap(button, at.params, () => isBuilt() || !isOpen(screen));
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
        const isDone = goalOf(enumCondition.bankTaps);
        if (isDone) yield* at.letUse(bankBubble, at.params, isDone);
        else yield* at.tap(bankBubble);
    },

    /** The player could not pay for something. */
    *earnMissing(at: ScriptBase): Steps {
        const { moneyInsufficient } = DI.CtrlMgr.CtrlMainCity;
        const price = moneyInsufficient.ui?.price ?? '0';
        moneyInsufficient.unload();
        yield* earn(at, () => !lackOfGold(price)?.goods);
        const lack = lackOfGold(price);
        if (lack) DI.showTip(lack.words);
    },

    /** As often as a task asks for, or so many times. */
    *collectBuilding(at: ScriptBase, { times = 1 }: { times?: number }): Steps {
        const isDone = goalOf(enumCondition.collections);
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const findFull = () => earning().find(({ resId }) => subBuildingProduce.getBuildCollect(resId) > 0);
        const isNear = ({ resId }: CmdBuilding): boolean => {
            const { max, min } = subBuildingProduce.getBuildPrg(resId);
            return max - min <= NEAR;
        };
        for (let time = 0; isDone ? !isDone() : time < times; time++) {
            if (!findFull() && earning().some(isNear)) yield* at.until(findFull);
            const full = findFull();
            if (!full) return;
            yield* collectFrom(at, full);
        }
    },

    // ---- buildings that grow

    /**
     * As high as a task asks for, one after the other; the button can be held. It is the one with that id, or else the one
     * that lacks least; where only income counts, the one whose next level costs least.
     */
    *buildingLevelUp(at: ScriptBase, { buildingId }: { buildingId?: number }): Steps {
        if (!earning().length) return DI.showTip(FW.G_W('没有可升级的建筑，先去空地上建造吧'));
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const { ModelRole } = DI.ModelMgr;
        const kinds = [enumCondition.buildingsAtLevel, enumCondition.goldRate] as const;
        const [asked] = errandFor(...kinds)?.completeCondition ?? [];
        const wanted = asked?.type === enumCondition.buildingsAtLevel ? asked.subType : Infinity;
        const isDone = goalOf(...kinds);
        const findNext = (): CmdBuilding | undefined => {
            const most = Math.min(wanted, CtrlMilitaryRank.maxBuildingLevel);
            const open = earning().filter(({ level }) => level < most);
            const [best] = open.toSorted((a, b) => (wanted < Infinity ? b.level - a.level : a.level - b.level));
            return open.find(({ resId }) => resId === buildingId) ?? best;
        };
        // There are too few of them yet.
        const isShort = asked?.type === enumCondition.buildingsAtLevel && earning().length < (asked.number ?? 1);
        const lot = isShort && !findNext() && nextLot();
        if (lot) return yield* cityScripts.buildLot(at, { tlLot: [lot] });
        for (let one = findNext(); one; one = isDone && isOpen('MainCityBuildingCore') ? findNext() : undefined) {
            const { resId, level } = one;
            yield* chooseInCentre(at, resId);
            const levelNow = (): number => DI.CacheMgr.getCmdBuilding(resId)?.level ?? 0;
            const target = Math.min(isDone ? wanted : level + 1, CtrlMilitaryRank.maxBuildingLevel);
            const isOver = (): boolean => levelNow() >= target || !!isDone?.() || !isOpen('MainCityBuildingCore');
            const focus = { ...at.params, tips: FW.G_W('按住不放，一直升级') };
            const canPay = (): boolean => ModelRole.isPropertyOKByKey(nextLevelOf(resId).consume, 'gold');
            yield* at.letUse(inCentre('btn_levelup_building'), focus, () => isOver() || !canPay());
            if (isDone?.() || !isOver()) break;
        }
        yield* at.leaveAll('MainCityBuildingCore');
    },

    /** A building that has the fragments, up to a number of stars, or as many as a task asks for. */
    *buildingStarUp(at: ScriptBase, { star }: { star: number }): Steps {
        const isDone = goalOf(enumCondition.buildingsAtStar);
        const isClosed = (): boolean => !isOpen('MainCityBuildingStarUp');
        let best: CmdBuilding | undefined;
        do {
            const own = DI.CacheMgr.getTlCmdBuilding().filter((one) => one.star < star && canHaveStars(one));
            [best] = own.toSorted((a, b) => Number(canRise(b)) - Number(canRise(a)) || b.star - a.star);
            if (!best || !canRise(best)) break;
            yield* chooseInCentre(at, best.resId);
            yield* at.enter('MainCityBuildingStarUp', inCentre('btn_star'));
            yield* at.tap(at.child('MainCityBuildingStarUp', 'btn_ok'), at.params, isClosed);
            yield* at.letPass('BuildingStarUpSuccess');
            yield* at.wait(500);
            yield* at.leave('MainCityBuildingStarUp');
        } while (isDone && !isDone());
        yield* at.leaveAll('MainCityBuildingCore');
    },
};

const canRise = ({ resId }: CmdBuilding): boolean => canBuildingStarUp(resId);
const canHaveStars = ({ resId }: CmdBuilding): boolean =>
    DI.Ref.RefMgrbuilding.getRef('resId', resId)?.type !== BuildingType.functional;
