/*
 * Guided steps, written as coroutines, that lead the player to a building and through the screen
 * behind it. Most take the same path: showLot clears the screens and centres the lot, unlock lets
 * the player pay for it, useRing opens the ring and taps a button, and then the step waits for the
 * screen and guides the taps in it. Targets and end conditions are passed as functions because
 * screens and city systems come and go while a step is suspended. Where a task is running, goalOf
 * gives a test for its goal, which decides whether optional or repeated parts run.
 */
import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { goalOf } from '../errands';
import { lackFor } from '../lacks';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { LevelUpType } from '#app/game/model/tech/ModelTech';
import { idleBarracks, openBarracks, ownsClock, SOON, timeLeft } from './barracks';
import { watchFight } from './featureScripts';
import { areaOf, city, showLot, unlock, useRing } from './cityMoves';

const spot = { isSpotlight: true };
/** The section that presents the arena. */
const PRESENTED = 9004;
/**
 * Handed to lackFor after each fight in arena; anything it reports ends the loop there.
 */
const CHALLENGE = { type: enumCondition.competes, subType: 0 };

/**
 * The key type admits only config keys that end in BuildingId, so another key does not compile.
 * The row holds a building id, which is then turned into the lot of that building.
 */
const lotOf = (key: Extract<RefRows['gameConfig']['key'], `${string}BuildingId`>): number =>
    DI.ModelMgr.ModelBuilding.getBuildingLot(DI.Ref.RefMgrgameConfig.getRef('key', key).value);

/** Steps at buildings with a use of their own. */
export const buildingScripts = {
    /** Opens the barracks of a lot, or the first idle one of several. */
    *trainSoldiers(at: ScriptBase, { lot = 0, tlLot = [] }: { lot?: number; tlLot?: number[] }): Steps {
        // A given lot wins; 0, the default, falls through to an idle one among tlLot. If there is
        // none either, the step ends with a tip before the camera moves.
        const chosen = lot || idleBarracks(tlLot);
        if (!chosen) return DI.showTip(FW.G_W('没有空闲！'));
        yield* showLot(at, chosen);
        if (!(yield* unlock(at, chosen))) return;
        const barracks = () => city().mainCityArmyProductionSystem;
        yield* useRing(at, chosen, barracks, () => barracks()?.guide_getControllerXunlianBtn());
        yield* at.expect(() => isOpen('MainCityBuildingTrain'));
        // With a list of lots the step ends at the open screen. Only a call without one goes on to
        // the purchase.
        if (tlLot.length) return;
        const { mainCityBuildingTrain } = DI.CtrlMgr.CtrlMainCity;
        yield* at.tap(at.child('MainCityBuildingTrain', 'btn_buy_train'), {}, () => !mainCityBuildingTrain.isLoad);
        // A forced guide clears the screen away itself; otherwise the player may stay in it.
        if (at.isForce) mainCityBuildingTrain.unload();
    },

    /** While all of these barracks are at work, the player is shown how to hurry those that end first. */
    *hurryTraining(at: ScriptBase, { tlLot }: { tlLot: number[] }): Steps {
        // Shortest time first: of barracks with 90, 30 and 60 left, the one with 30 is chosen.
        const [first] = openBarracks(tlLot).toSorted((a, b) => timeLeft(a) - timeLeft(b));
        // Because of the sorting, a first one that ends within SOON stops the step, even if others
        // still have long to go.
        if (!first || timeLeft(first) < SOON || !ownsClock()) return;
        yield* showLot(at, first);
        const barracks = () => city().mainCityArmyProductionSystem;
        yield* useRing(at, first, barracks, () => barracks()?.guide_getControllerSpeedBtn());
        yield* useClocks(at, 'MainCityBuildingTrainSpeed');
        UIMgr.instance.unLoadAll();
    },

    *soldierTech(at: ScriptBase, { lot }: { lot: number }): Steps {
        const { soldierTech } = DI.CtrlMgr.CtrlTech;
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const barracks = () => city().mainCityArmyProductionSystem;
        yield* useRing(at, lot, barracks, () => barracks()?.guide_getControllerSoldierTechBtn());
        yield* at.expect(() => soldierTech.ui?.isComplete);
        yield* at.wait(800);
        yield* at.say('talk_7', '9005_4_1');
        // The condition is read again before each tap, so there may be two taps, one or none.
        for (let times = 0; times < 2 && soldierTech.guide_satisfyCondition(); times++) {
            yield* at.tap(at.child('SoldierTech', 'btn_ten'), at.params, () => !soldierTech.isLoad);
            // The request has to be over before the loop checks its condition again, or it would
            // judge by the state from before the answer.
            yield* at.until(() => !soldierTech.guide_requesting());
        }
        yield* at.leaveAll('SoldierTech');
    },

    /** To the secretary, or to research once she is well. */
    *openClub(at: ScriptBase): Steps {
        const lot = lotOf('graduateSchollBuildingId');
        if (!lot) return;
        yield* showLot(at, lot);
        // During the cure a tap on the lot leads straight to CureSecretary, without a ring.
        // Otherwise the ring opens and its club button leads to Tech.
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
    // A second name for the same step. The arrow function puts off the lookup until the call;
    // buildingScripts can't be read while its own literal is still being evaluated.
    clickClub: (at: ScriptBase): Steps => buildingScripts.openClub(at),

    /** The next dose, if the player has it. */
    *cureSecretary(at: ScriptBase): Steps {
        const { ModelChapterTask, ModelRole } = DI.ModelMgr;
        // Taken before the tap, to compare with later. After 2 doses the row with id 3 is looked
        // up, and the dose counts once cureTimes is above 2. If there is no such row, nothing is
        // left to give.
        const done = ModelChapterTask.cureTimes;
        const next = DI.Ref.RefMgrcureAida.getRef('id', done + 1);
        if (!next || !ModelRole.isItemOKByRef(next.consume)) return;
        const isCured = (): boolean => ModelChapterTask.cureTimes > done;
        yield* at.tap(at.child('CureSecretary', '按钮_治疗'), {}, () => isCured() || !isOpen('CureSecretary'));
        yield* at.expect(isCured);
        yield* at.wait(1500);
    },

    /** A technology in the research window, which is open or will be. Without an id it is the next that can be researched. */
    *learnTech(at: ScriptBase, { resId = nextTech(), lv = Infinity }: { resId?: number; lv?: number }): Steps {
        const { tech } = DI.CtrlMgr.CtrlTech;
        yield* at.expect(() => tech.ui?.isComplete);
        // Without lv the limit is Infinity and never blocks. With lv 5 a technology at level 5 is
        // passed over, and the step goes on to the clocks below. The default id is picked when the
        // step is called, before the window has opened.
        if (resId && DI.ModelMgr.ModelTech.getTechInfo(resId).level < lv) {
            const isClosed = (): boolean => !isOpen('TechLevel');
            yield* at.enter('TechLevel', () => tech.ui?.guide_getTechItem(resId));
            yield* at.tap(at.child('TechLevel', 'btn_level'), at.params, isClosed);
            yield* at.leave('TechLevel');
        }
        const isDone = goalOf(enumCondition.researched);
        // Clocks are offered only for an unmet research task, while something is being researched
        // and the player owns one.
        if (isDone && !isDone() && DI.ModelMgr.ModelTech.getLevelingCmdTech() && ownsClock()) {
            yield* at.enter('TechSpeed', at.child('Tech', 'com_running', 'btn_speed'));
            yield* useClocks(at, 'TechSpeed');
        }
        yield* at.leaveAll('Tech');
    },

    *equipStrength(at: ScriptBase): Steps {
        const lot = lotOf('forgingBuildingId');
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) return;
        const forge = () => city().mainCityForgingBuildingSystem;
        yield* useRing(at, lot, forge, () => forge()?.guide_equipStrengthBtn());
        const { equip } = DI.CtrlMgr.CtrlEquip;
        yield* at.expect(() => equip.tabInitFinish);
        const button: Find = () => equip.getRunningTab()?.ui?.com.tmone('btn_strengthen');
        const isClosed = (): boolean => !isOpen('Equip');
        // The running tab may lack the button or hide it; then the tap is left out and the screen
        // is simply closed.
        if (button()?.shown) yield* at.tap(button, at.params, isClosed);
        yield* at.wait(800);
        yield* at.leaveAll('Equip');
    },

    /** The forge, and the next piece that it can make, or the one that it has made. */
    *guideForge(at: ScriptBase): Steps {
        const lot = lotOf('forgingBuildingId');
        yield* showLot(at, lot);
        // A lot that stays locked quits the guide here, while equipStrength just returns.
        if (!(yield* unlock(at, lot))) yield* at.quit();
        const { equip, equipList } = DI.CtrlMgr.CtrlEquip;
        const forge = () => city().mainCityForgingBuildingSystem;
        // With a job already in the forge no second one is started: the list opens, a finished
        // piece is collected, and the step ends.
        if (DI.ModelMgr.ModelEquip.getCountDownCmdEquip()) {
            equipList.load();
            yield* at.expect(() => equipList.ui?.isComplete);
            // Read once, so a piece that is finished a moment later waits for the next run.
            const isReady = equipList.ui?.com.getSelectedPage('完成') === '是';
            if (isReady) {
                yield* at.tap(at.child('EquipList', '按钮_完成'), {}, () => !equipList.isLoad);
                yield* at.letPass('EquipResult');
            }
            return yield* at.leaveAll('EquipList');
        }
        yield* useRing(at, lot, forge, () => forge()?.guide_getControllerForgeBtn());
        yield* at.expect(() => equip.tabInitFinish);
        // A countdown shows that the work has begun. A closed screen counts too, so that a player
        // who backs out does not hold up the step.
        const isOver = (): boolean => !equip.isLoad || !!DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        yield* at.tap(() => equip.getRunningTab()?.ui?.com.tmone('按钮_开始'), {}, isOver);
        yield* at.expect(isOver);
        yield* at.leaveAll('Equip');
    },

    /** Fragments that nobody needs, at the city hall. */
    *decomposeHero(at: ScriptBase, { lot, resId }: { lot: number; resId?: number }): Steps {
        const { heroDecompose } = DI.CtrlMgr.CtrlHero;
        yield* showLot(at, lot);
        if (!(yield* unlock(at, lot))) yield* at.quit();
        const hall = () => city().mainCityHallBuildingSystem;
        yield* useRing(at, lot, hall, () => hall()?.guide_getControllerDecomposeBtn());
        yield* at.expect(() => heroDecompose.ui?.isComplete);
        yield* at.wait(800);
        const isClosed = (): boolean => !heroDecompose.isLoad;
        // With an id only that one will do: if it is not found, nothing is decomposed. The
        // cheapest is taken only when no id was given.
        const cell = resId ? heroDecompose.ui?.guide_findDecompose(resId) : heroDecompose.ui?.guide_findCheapest();
        if (cell) {
            yield* at.tap(() => cell.tmone('按钮_锁定'), at.params, isClosed);
            yield* at.tap(at.child('ProxyHeroDecompose', '按钮_分解十次'), {}, isClosed);
            yield* at.letPass('ProxyRewardGet');
        }
        yield* at.leaveAll('ProxyHeroDecompose');
    },

    /** Challenges, as many as a task asks for, or up to the heroes for the first one. */
    *arena(at: ScriptBase): Steps {
        const { CtrlCampaign, CtrlGuide } = DI.CtrlMgr;
        const { duplicate } = CtrlCampaign;
        yield* at.run_try2City();
        UIMgr.instance.unLoadAll();
        yield* at.expect(() => !UIMgr.instance.getRunningByNotRedsident());
        // Whoever is here for the first time is shown around first.
        if (!at.isForce && CtrlGuide.hasNews()) return yield* at.quit();
        yield* at.enter('Duplicate', at.child('MainUIBottom', '按钮_功能_征战'), spot);
        if (!duplicate.guide_getArenaCom()) return;
        yield* at.enter('DuplicateArenaMain', () => duplicate.guide_getArenaCom());
        if (!DI.ModelMgr.ModelGuide.getIsFinish(PRESENTED)) yield* at.say('talk_7', '9004_2_1');
        // This controller arrives through a promise, so it has to be awaited before its screen can
        // be used.
        const { duplicateArenaMain } = yield* at.await(DI.CtrlMgr.getCtrlDuplicateArena());
        const isDone = goalOf(enumCondition.competes);
        // The first fight takes place even without a task. Further ones need an unmet goal, the
        // arena screen still loaded and nothing lacking: with three fights to go, the loop ends
        // after the third.
        do {
            yield* at.expect(() => duplicateArenaMain.guide_challenge());
            yield* at.enter('DuplicateArenaSelectHero', () => duplicateArenaMain.guide_challenge());
            const isClosed = (): boolean => !isOpen('DuplicateArenaSelectHero');
            yield* at.tap(at.child('DuplicateArenaSelectHero', '按钮_挑战'), {}, isClosed);
            yield* watchFight(at);
        } while (isDone && !isDone() && duplicateArenaMain.isLoad && !lackFor([CHALLENGE]));
        UIMgr.instance.unLoadAll();
    },
};

/** The player hurries a job, to its end if he has the clocks. */
function* useClocks(at: ScriptBase, screen: 'MainCityBuildingTrainSpeed' | 'TechSpeed'): Steps {
    const isClosed = (): boolean => !isOpen(screen);
    yield* at.expect(() => !isClosed());
    // Both callers check ownsClock first, as without a clock this would be over at once. It ends
    // when the screen closes or the last clock is spent; in the second case the next line closes
    // the screen.
    yield* at.letUse(at.child(screen, 'btn_use'), at.params, () => isClosed() || !ownsClock());
    yield* at.leave(screen);
}

/** What could be researched now. */
function nextTech(): number | undefined {
    const { ModelTech } = DI.ModelMgr;
    // The first match in table order wins. If there is none the result is undefined, and learnTech
    // skips the research.
    const rows = DI.Ref.RefMgrtech.getRefAll();
    return rows.find(({ resId }) => ModelTech.checkLevelUp(resId).levelUpType === LevelUpType.now)?.resId;
}
