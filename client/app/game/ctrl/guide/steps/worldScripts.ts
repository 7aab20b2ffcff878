/*
 * Runs the guide's steps on the world map: camera flights, talk with signs, filling teams, sending
 * them out, a hurried march and a battle to watch. The scripts first go through showWorld, which
 * clears the other windows and returns the world's controller, and they read the map's systems
 * from it. lookAt turns the camera to a city, and openRing builds on it to bring up the ring whose
 * buttons lead onward. What a script changes only for its own time is taken back in finally
 * blocks, so it also goes when a step throws or the generator is closed early.
 */
import type { Steps } from '#framework/task/Coroutine';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { YieldUntil } from '#framework/task/YieldUntil';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import type { BattleUIWinSystem } from '#battle/systems/BattleUIWinSystem';
import type { CtrlMainWorld } from '#mainWorld/CtrlMainWorld';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FINISHED } from '#app/game/model/guide/guideRules';
import type { MarchType } from '#app/game/model/world/marchRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { needsSoldiers } from '../Condition';
import { errandFor } from '../errands';
import { isBusy, isOpen, type ScriptBase } from '../ScriptBase';
import { watchFight } from './featureScripts';

/** Milliseconds of each leg of a flight over the world, and how far away the camera goes for it. */
const FLIGHT = 2000;
const FAR = 0.6;
/**
 * Milliseconds for which shine leaves its signs up before it deletes them.
 */
const LOOK = 2000;
/**
 * Added to TimeUtil.now() in marchOf: a start at 5,000 gives an end at 65,000.
 */
const MARCH = 60_000;
const CAPITAL = 1201;
/**
 * Taken off the capital's y on the stage before its arrow is placed: 400 becomes 250.
 */
const ABOVE = 150;
/** A mirrored finger stands so far beside its target: this brings it back. */
const BESIDE = 108;

/**
 * Yields steps like the other scripts, but returns the controller, which callers take from yield*.
 */
type World = Generator<any, CtrlMainWorld, void>;
/**
 * Counts from 1, as lists with a city for each force are read at force() - 1. The role's record
 * must be there before a script asks: the assertion checks nothing at run time.
 */
const force = (): number => DI.CacheMgr.getCmdRole()!.force;
const mainCity = (): number => DI.ModelMgr.ModelMainWorldCity.getMainCityId(force());

/** Brings the world's map up. */
function* showWorld(at: ScriptBase): World {
    const world = yield* at.await(DI.CtrlMgr.getCtrlMainWorld());
    // The battle is left by its own steps before the windows are unloaded.
    if (isOpen('BattlePVE')) yield* at.run_try2City();
    UIMgr.instance.unLoadAll();
    if (world.try2World()) DI.CtrlMgr.CtrlAudio.stopMusic();
    // Callers use the scroll system and MainUIRightTeam without a check of their own, so both must
    // be there before the controller is handed back.
    yield* at.expect(() => world.mainWorldEcs.mainWorldScrollSystem && isOpen('MainUIRightTeam') && !isBusy());
    return world;
}

function* lookAt(at: ScriptBase, { mainWorldEcs }: CtrlMainWorld, cityId: number): Steps {
    // Not awaited. The flag below is read only after the pause: if it went up a moment after this
    // call, a check made at once would pass too early.
    void mainWorldEcs.cameraAtCity(cityId);
    yield* at.wait(500);
    yield* at.expect(() => !mainWorldEcs.isDelayStateChange);
}

/** Lets a value run from 0 to 1. */
function* glide(at: ScriptBase, onUpdate: (share: number) => void): Steps {
    // The tween writes into this object and onUpdate reads from it. Easing is linear, so halfway
    // through the time the share is 0.5.
    const way = { share: 0 };
    let isOver = false;
    tween(way, { share: 1 }, FLIGHT, {
        ease: 'linear',
        onUpdate: () => onUpdate(way.share),
        onEnd: () => (isOver = true),
    });
    // Holds the script until onEnd has come, so that glides written one below the other run in
    // turn and not together.
    yield YieldUntil.getOrCreate(at, () => isOver);
}

/** Something that shines over the map for a moment. */
function* shine(at: ScriptBase, places: readonly (readonly [address: string, place: Point | undefined])[]): Steps {
    // The package has to be loaded before createCom can build anything from its addresses.
    yield* at.await(FW.FairyMgr.loadByPkgNameAsync('新手特效').then(() => true));
    // A place that is undefined, or a sign that couldn't be made, yields an empty array, which
    // flatMap drops. The list therefore holds just what has to be deleted later.
    const signs = places.flatMap(([address, place]) => {
        const sign = place && (FW.FairyMgr.createCom(address) as Com | undefined);
        sign?.setPosition(place!.x, place!.y).toParent(DI.guideRoot).getTransition('t0')?.play(undefined, -1);
        return sign ?? [];
    });
    try {
        yield* at.wait(LOOK);
    } finally {
        // Without this, signs would stay on guideRoot when the script is ended during the wait.
        for (const sign of signs) FW.FairyMgr.deleteObject(sign);
    }
}

/** Opens the ring around a city. */
function* openRing(at: ScriptBase, world: CtrlMainWorld, cityId: number): Steps {
    // Asked for anew at each use, so a building system that is missing gives undefined instead of
    // an error.
    const cities = () => world.mainWorldEcs.mainWorldBuildingSystem;
    yield* lookAt(at, world, cityId);
    cities()?.guide_haidContrler();
    const hasRing = (): boolean => !!cities()?.guide_checkIsHadController();
    yield* at.tap(() => cities()?.guide_cityCom(cityId), at.params, hasRing);
    // The city is clicked from here too, whatever ended the tap, and the next line waits until the
    // ring is really there.
    cities()?.guide_clickLot(cityId);
    yield* at.expect(hasRing);
    yield* at.wait(300);
}

interface Cities {
    /** One for each force. */
    tlCityId: readonly number[];
}

/** Steps on the map of the world. */
export const worldScripts = {
    /** A flight from home to where the war is. */
    *camerAtWorld(at: ScriptBase, { tlCityId }: Cities): Steps {
        const world = yield* showWorld(at);
        const { mainWorldEcs } = world;
        // With cities 11, 22 and 33, force 2 flies to 22. The list needs an entry for the player's
        // force.
        const target = tlCityId[force() - 1]!;
        const scroll = mainWorldEcs.mainWorldScrollSystem!;
        // Kept for the last leg, which ends at this scale, and for the finally block.
        const before = scroll.getScale();
        // The flight across starts at the main city, so the camera has to be there already or it
        // would jump.
        yield* lookAt(at, world, mainCity());
        const [from, to] = [mainCity(), target].map((id) => mainWorldEcs.mapViewUtil!.getCityPointById(id)!);
        try {
            // First leg, outwards. From a scale of 1, half the way gives 1 + (0.6 - 1) * 0.5 =
            // 0.8.
            yield* glide(at, (share) => scroll.setScale(before + (FAR - before) * share));
            // Second leg, in a straight line at the far scale. From (100, 200) to (300, 100), a
            // share of 0.25 gives (150, 175).
            yield* glide(at, (share) =>
                scroll.cameraAtMapPos(from!.x + (to!.x - from!.x) * share, from!.y + (to!.y - from!.y) * share),
            );
            yield* glide(at, (share) => scroll.setScale(FAR + (before - FAR) * share));
        } finally {
            // A flight that is broken off would leave the map at a scale somewhere in between. The
            // scroll system is touched only if it still runs, since the map can be gone by then.
            if (scroll.isRuning()) scroll.setScale(before);
        }
        void mainWorldEcs.cameraAtCity(target);
    },

    /** The world is presented. */
    *suggestWorld(at: ScriptBase, { toCity = mainCity() }: { toCity?: number }): Steps {
        const world = yield* showWorld(at);
        yield* lookAt(at, world, toCity);
        yield* at.say('talk_7', '6050_1_1');
        yield* at.say('talk_7', '6050_1_2');
        const { mainUIMinMap, mainWorldEcs } = world;
        // Both signs show together for one LOOK. If the small map has no point for one of them,
        // the other still shows.
        yield* shine(at, [
            ['ui://新手特效/组件_特效_小地图提示框', mainUIMinMap.guide_getMinMapTipPoint()],
            ['ui://新手特效/组件_特效_主城提示', mainUIMinMap.guide_getMainCityPoint(force())],
        ]);
        yield* at.say('talk_7', '6050_1_3');
        yield* lookAt(at, world, CAPITAL);
        const capital = mainWorldEcs.mapViewUtil!.getCityPointById(CAPITAL)!;
        // Signs are placed in stage coordinates, so the point on the map is converted, and only
        // after lookAt has moved the camera there.
        const { x, y } = mainWorldEcs.getStageXYByMapXY(capital.x, capital.y);
        yield* shine(at, [['ui://新手特效/组件_特效_中央城箭头', { x, y: y - ABOVE }]]);
        yield* at.say('talk_7', '6050_1_4');
    },

    /** The people of a city have something for whoever has taken it. */
    *sentiment(at: ScriptBase): Steps {
        const world = yield* showWorld(at);
        const cityId = DI.ModelMgr.ModelMainWorldCity.findReadyReward();
        if (!cityId) return DI.showTip(FW.G_W('暂无可领取民情的城池'));
        yield* lookAt(at, world, cityId);
        // Looked up afresh by the tap: while the building system or the city's head is missing, it
        // finds undefined and doesn't throw.
        const head = () => world.mainWorldEcs.mainWorldBuildingSystem?.guide_getViewWorldHeadOperationCom(cityId);
        yield* at.tap(() => head()?.tmone('btn_ok'));
    },

    /** Heroes find their places in the player's teams. */
    *teamScript(at: ScriptBase, { tlIndex, tlHeroId }: { tlIndex: number[]; tlHeroId: number[] }): Steps {
        const { CtrlBattleFormation } = DI.CtrlMgr;
        yield* showWorld(at);
        const isLed = (heroId: number): boolean => DI.ModelMgr.ModelHero.checkIsHeroInTeam(heroId);
        // Only the length of tlIndex counts, not its numbers: with [1] and heroes 7, 8, 9 just 7
        // is considered. The cut comes before the filter, so a hero who isn't owned or is already
        // in a team isn't replaced by the next one.
        const wanted = tlHeroId.slice(0, tlIndex.length).filter((id) => DI.CacheMgr.getCmdHero(id) && !isLed(id));
        for (const heroId of wanted) {
            const { battleFormationEditTeam } = CtrlBattleFormation;
            // Read in each round, because the team saved in the round before may have filled a
            // place.
            const { teams } = DI.ModelMgr.ModelMainWorldCity;
            // The first empty place, counted from 1, or else the one after the last: [5, 0, 6]
            // gives 2 and [5, 6] gives 3. A findIndex of -1 becomes 0 and so falls through to the
            // second case.
            const place = teams.findIndex((id) => !id) + 1 || teams.length + 1;
            // No team is left to fill, so the remaining heroes stay without a place.
            if (place > DI.ModelMgr.ModelBattleFormation.getCurFormationNum()) return;
            yield* at.enter('BattleFormationEditTeam', at.child('MainUIRightTeam', 'list_hero', place));
            battleFormationEditTeam.ui?.guide_updateHeroList(tlHeroId);
            // Ends both taps, so a player who closes the window himself isn't held in this round.
            const isClosed = (): boolean => !battleFormationEditTeam.isLoad;
            yield* at.tap(() => battleFormationEditTeam.ui?.guide_getHeroCom(heroId), at.params, isClosed);
            yield* at.wait(300);
            yield* at.tap(at.child('BattleFormationEditTeam', '按钮_保存编队'), {}, isClosed);
            yield* at.expect(isClosed);
        }
    },

    *addSoldiersGuide(at: ScriptBase): Steps {
        yield* showWorld(at);
        if (!needsSoldiers()) return DI.showTip(FW.G_W('当前编组满员'));
        const focus = { flipx: 1, offsetX: BESIDE };
        yield* at.tap(at.child('MainUIRightTeam', '按钮_一键补兵'), focus, () => !needsSoldiers());
    },

    /** Teams set out for a city. Without one, the player is shown one that he could attack. */
    *warScript(at: ScriptBase, { tlCityId, tlHero = [] }: Partial<Cities> & { tlHero?: number[] }): Steps {
        const { ModelMainWorldCity } = DI.ModelMgr;
        const world = yield* showWorld(at);
        const cities = () => world.mainWorldEcs.mainWorldBuildingSystem;
        const cityId = tlCityId ? tlCityId[force() - 1] : ModelMainWorldCity.getAttCityId();
        if (!cityId) return;
        // Set before the ring opens, as its attack button is looked for right after.
        ModelMainWorldCity.setAttBtn = true;
        // The ring that the player opens next has the button, too.
        if (!tlCityId) return yield* openRing(at, world, cityId);
        try {
            yield* openRing(at, world, cityId);
            yield* at.enter('MainWorldGotoCity', () => cities()?.guide_getControllerAttBtn());
        } finally {
            ModelMainWorldCity.setAttBtn = false;
        }
        const { mainWorldGotoCity } = world;
        mainWorldGotoCity.ui?.guide_setIsGudie();
        const isClosed = (): boolean => !mainWorldGotoCity.isLoad;
        for (const heroId of tlHero) {
            // Nobody goes alone.
            if (!mainWorldGotoCity.ui?.guide_canLead(heroId)) continue;
            // A closed window counts as chosen. Otherwise the loop would go on asking for heroes
            // who can't be shown any more.
            const isChosen = (): boolean => !!mainWorldGotoCity.ui?.isChosen(heroId) || isClosed();
            yield* at.tap(() => mainWorldGotoCity.ui?.guide_getHeroCom(heroId), at.params, isChosen);
        }
        yield* at.tap(at.child('MainWorldGotoCity', 'occupy', 'btn_occupy'), {}, isClosed);
        yield* at.expect(isClosed);
    },

    /** All teams set out for a city that they are likely to take. Where only the march counts, an own one will do. */
    *siege(at: ScriptBase): Steps {
        const { ModelHero, ModelMainWorldCity } = DI.ModelMgr;
        const world = yield* showWorld(at);
        // Whoever is here for the first time is shown around first.
        if (DI.CtrlMgr.CtrlGuide.hasNews()) return yield* at.quit();
        // Without any hero in a formation there is nobody to send. The single entry in tlIndex
        // lets teamScript place only the first of the sorted heroes.
        if (!ModelHero.getFormationHero().length) {
            const tlHeroId = ModelHero.getTlcmdHeroAfterSort().map(({ resId }) => resId);
            yield* worldScripts.teamScript(at, { tlIndex: [1], tlHeroId });
        }
        // Comes after the teams, so that one just made gets its soldiers too.
        if (needsSoldiers()) yield* worldScripts.addSoldiersGuide(at);
        const target = ModelMainWorldCity.getAttCityId();
        // An own city is asked for only if there is none to attack and an errand wants marches.
        // target stays empty then, and the lines below take the goto page and button by that.
        const cityId = target ?? (errandFor(enumCondition.marches) && ModelMainWorldCity.getAttCityId(true));
        if (!cityId) return DI.showTip(FW.G_W('当前无可挑战城池'));
        const cities = () => world.mainWorldEcs.mainWorldBuildingSystem;
        const [page, button] = target ? (['occupy', 'btn_occupy'] as const) : (['goto', 'btn_goto'] as const);
        yield* openRing(at, world, cityId);
        yield* at.enter('MainWorldGotoCity', () =>
            target ? cities()?.guide_getControllerAttBtn() : cities()?.guide_getControllerGotoBtn(),
        );
        const isClosed = (): boolean => !world.mainWorldGotoCity.isLoad;
        // guide_hasReady is asked of the view next. Before the view is complete, a missing answer
        // would look like no team being ready, and the window would be left.
        yield* at.expect(() => world.mainWorldGotoCity.ui?.isComplete);
        // All are out already, or too weak.
        if (!world.mainWorldGotoCity.ui?.guide_hasReady()) return yield* at.leave('MainWorldGotoCity');
        yield* at.tap(at.child('MainWorldGotoCity', page, 'btn_choseAll'), {}, isClosed);
        yield* at.tap(at.child('MainWorldGotoCity', page, button), {}, isClosed);
        yield* at.expect(isClosed);
    },

    /** A march that only this device knows is hurried to its end. */
    *speedMarch(at: ScriptBase, params: Cities & { tlHeroId: number[]; resId: number; times: number }): Steps {
        const { tlHeroId, tlCityId, resId, times } = params;
        const world = yield* showWorld(at);
        const { ModelMarch } = DI.ModelMgr;
        const { mainUIRightTeam } = DI.CtrlMgr.CtrlMainUI;
        const { guideBattleFormationEditTeam } = DI.CtrlMgr.CtrlBattleFormation;
        const cityId = tlCityId[force() - 1]!;
        mainUIRightTeam.ui?.guide_showSpeed(true);
        try {
            yield* at.tap(at.child('MainUIRightTeam', '按钮_一键加速'), {});
            // Marches left from before would keep the wait for an empty list from ending.
            ModelMarch.resetGuideMarch();
            for (const heroId of tlHeroId) ModelMarch.addGuideMarch(marchOf(heroId, cityId));
            // Raised after the list has changed, here and again once it has been emptied.
            ModelMarch.isUpdateMarch = true;
            guideBattleFormationEditTeam.load({ resId, times });
            yield* at.expect(() => guideBattleFormationEditTeam.ui?.isComplete);
            const isClosed = (): boolean => !guideBattleFormationEditTeam.isLoad;
            // With times at 3 there are three taps at most, and fewer if the player closes the
            // window.
            for (let use = 0; use < times && !isClosed(); use++) {
                yield* at.tap(() => guideBattleFormationEditTeam.ui?.guide_useCom()?.tmone('按钮_使用'), {}, isClosed);
            }
            yield* at.tap(at.child('GuideBattleFormationSpeedUp', 'com_pub_layer', 'btn_close'), {}, isClosed);
            yield* at.until(() => !ModelMarch.tlGuideCmdMarch.length);
        } finally {
            // Also reached when the script is broken off, so the made-up marches don't outlive it.
            ModelMarch.resetGuideMarch();
            ModelMarch.isUpdateMarch = true;
            mainUIRightTeam.ui?.guide_showSpeed(false);
        }
        // Comes after the finally block, so the city burns only if the steps above ran to their
        // end.
        world.mainWorldEcs.mainWorldBuildingSystem?.guide_cityFire(cityId, 1, true);
    },

    /** The player watches a battle from the ring of its city. */
    *worldControllerScript(at: ScriptBase, { tlCityId }: Cities): Steps {
        const { ModelHero, ModelMainWorldCity } = DI.ModelMgr;
        const world = yield* showWorld(at);
        const cities = () => world.mainWorldEcs.mainWorldBuildingSystem;
        const cityId = tlCityId[force() - 1]!;
        const heroResId = ModelHero.getFormationHero().map(({ resId }) => resId);
        // If the battle can't be prepared, the script ends before the city burns or its ring
        // opens.
        if (!(yield* at.await(ModelMainWorldCity.prepareBattle(heroResId)))) return;
        try {
            cities()?.guide_cityFire(cityId, 1, true);
            yield* openRing(at, world, cityId);
            const { battle } = yield* at.await(DI.CtrlMgr.getCtrlBattle());
            yield* at.tap(
                () => cities()?.guide_getControllerCheckBtn(),
                at.params,
                () => battle.isLoad,
            );
            // He sees it once.
            DI.ModelMgr.ModelGuide.saveGuide(at.guideSectionMgr.getRefId(), FINISHED);
            // A loaded battle isn't ready yet: watchFight works on its ECS.
            yield* at.expect(() => battle.battleECS && !isBusy());
            yield* watchFight(at, ({ ecs }) => {
                const rewards = at.guideSectionMgr.getRefGuideSection().stepRewards[at.refGuideStep.rewards ?? ''];
                const win = ecs.systemMgr.getByName('BattleUIWinSystem') as BattleUIWinSystem | undefined;
                // Handed over only when the step has rewards and the win system already runs.
                if (rewards?.length && win?.isRuning()) win.tlGuideReward = rewards as Goods[];
            });
        } finally {
            ModelMainWorldCity.cmdBattleGuide = undefined;
            // Puts out the fire that was lit before the ring was opened.
            cities()?.guide_cityFire(cityId, 0, false);
        }
    },
};

/**
 * Builds the record that speedMarch adds for each hero: one leg from the main city to the target.
 * March and node share the same start and end.
 */
function marchOf(heroResId: number, cityId: number) {
    const { id: roleId, name: playerName } = DI.CacheMgr.getCmdRole()!;
    const startTime = TimeUtil.now();
    const endTime = startTime + MARCH;
    const node = { fromCityId: mainCity(), toCityId: cityId, useTime: 0, totalTime: MARCH, startTime, endTime };
    return {
        heroResId,
        roleId,
        playerName,
        tlCityId: [mainCity(), cityId],
        startTime,
        endTime,
        cmdMarchNode: { ...node, tlCmdMarchNodeSpeed: [] },
        marchType: 0 as MarchType,
        forceId: force(),
    };
}
