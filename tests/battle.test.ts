/*
 * Plays battles in a running TestGame and checks what the player sees of them and where each way
 * out leads him. The battles come from two sources: finished reports, asked of the server or
 * written here from a fight, and live battles for a city that go on in the game's own world. The
 * controller turns either into a replay, which replay() fetches once the Battle screen is open.
 * From there the tests wait for states of the replay, touch the screen by paths, and compare the
 * two.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestBattleTest } from '#app/generated/requestMsg/RequestBattleMsg';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdBattleWrap, CmdTestArmy } from '#protobuf/messages';
import { roll } from '#server/chance';
import { needsSoldiers } from '#app/game/ctrl/guide/Condition';
import { runBattleCommand } from '#app/game/ctrl/tip/test/battleCommands';
import { UIMgr } from '#framework/layer/UIMgr';
import { NetSocket } from '#framework/net/NetSocket';
import { fight } from '#server/battle/fight';
import { withRows } from '#server/battle/Fighter';
import { beatDrum } from '#server/battle/liveBattles';
import { besiege } from '#server/world/sieges';
import { CityType } from '#app/game/model/world/cityRules';
import { writeReport } from '#server/battle/report';
import { beginTestBattle } from '#server/battle/testBattles';
import { grant } from '#server/player/goods';
import { openTables } from '#server/tables';
import { evenly, fightersOf, grownHero } from '#server/testing/grownHeroes';
import { tell } from '#server/player/news';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ToolSet } from '#framework/base/ToolSet';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { heroPoint } from '#app/game/battle/formation';
import { BattleActionSystem } from '#battle/systems/BattleActionSystem';
import { BattleMapSystem } from '#battle/systems/BattleMapSystem';
import { TestGame } from './TestGame';

const CITY = 1;
/**
 * Milliseconds let pass after watch() before a test waits for the first pair. Until then there may
 * be no round to look at.
 */
const START = 10_000;

/**
 * Gives the replay that the controller holds at the moment of the call. A test that expects
 * another battle to take over keeps the old one in a variable and calls this again for the new
 * one.
 */
const replay = async () => (await DI.CtrlMgr.getCtrlBattle()).battle.battleECS!;
/** What stands on the screen over the field. */
const HUD = 'stageCom.uiCom.战斗.';
const isClosed = (): boolean => !UIMgr.instance.getProxyByName('Battle');

/** A player who watches a battle for a city from before its beginning. */
async function watch() {
    const game = await TestGame.enter('city', (turn) => {
        // One drum in the bag, for the test that taps the button which hurries a pair.
        grant(turn, [{ resId: turn.ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value, number: 1 }]);
        beginTestBattle(turn, CITY, 3);
    });
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    await game.while(ctrl.showBattleCity(CITY));
    const screen = await game.screen('Battle');
    return { game, screen, battle: await replay() };
}

test('whoever has seen enough of a pair goes on to the result, and from there back to his city', async () => {
    const game = await TestGame.enter('city');
    await game.while(runBattleCommand('battle 600005 610001 800801 800801 60 50 60 50'));
    const screen = await game.screen('Battle');
    const battle = await replay();
    await game.until(() => battle.isCanQuick());
    // The button asks for the next battle; here it leads to the result, where the replay waits
    // until the panel is closed.
    screen.tap(`${HUD}按钮_下一战`);
    await game.run(3000);
    expect(battle.isStepWaitResult()).toBe(true);
    screen.tap('stageCom.uiCom.战斗胜利.按钮_关闭');
    await game.until(isClosed);
});

test.each([
    ['a fresh fight of his own sees the result first', 'showBattle', false],
    ['the record of an old one is out at once', 'showRecord', true],
] as const)('whoever leaves %s', async (_, show, isOut) => {
    const game = await TestGame.enter('city');
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // Both methods take the same arguments, so the rows differ only in which of them shows the
    // fight.
    ctrl[show](enumBattleType.test, await fightOf(game, someArmies(1)));
    const screen = await game.screen('Battle');
    const battle = await replay();
    await game.until(() => battle.isCanQuick());
    screen.tap(`${HUD}按钮_返回`);
    await game.run(1000);
    // The two states exclude each other: a fresh fight gives [false, true], still open and waiting
    // at its result, and a record gives [true, false].
    expect([isClosed(), battle.isStepWaitResult()]).toEqual([isOut, !isOut]);
    // Called in both rows, so also when the button has closed the screen already.
    ctrl.closeBattle();
    await game.until(isClosed);
});

test('who is immune calls out why, and whoever was kept from it what he has tried', async () => {
    const game = await TestGame.enter('city');
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // Without armies the server shows a fight in which all happens.
    ctrl.showBattle(enumBattleType.test, await fightOf(game, []));
    const screen = await game.screen('Battle');
    const battle = await replay();
    // The action itself tells that a skill met immunity; the short run after it gives the screen
    // time to show the hints.
    await game.until(() => battle.playingAction?.immuneSkillId);
    await game.run(100);
    // Left and right must both show a hint: one for the immune, one for the side whose skill was
    // kept off.
    expect(['左', '右'].map((side) => screen.at(`${HUD}组件_技能提示_${side}`).visible)).toEqual([true, true]);
    ctrl.closeBattle();
    await game.until(isClosed);
});

test('of five bouts one reads who has won them, and keeps the winners in sight; one tap ends them all', async () => {
    const game = await TestGame.enter('city');
    const { id: roleId } = DI.CacheMgr.getCmdRole()!;
    const ref = openTables();
    // Pairs heroes with stages by their index, so both lists must be of equal length. A higher
    // stage makes a stronger hero, which is how the test decides beforehand who wins each bout.
    const side = (owner: number, ids: readonly number[], stages: readonly number[]) => ({
        force: 1,
        heroes: fightersOf(
            ref,
            owner,
            ids.map((id, i) => grownHero(ref, id, evenly(stages[i]!, false))),
        ),
    });
    const own = side(roleId, [610_001, 610_002, 610_003, 610_004, 610_014], [0.6, 0.2, 0.6, 0.2, 0.6]);
    // Against 0.4 all along, the player's 0.6 wins bouts 1, 3 and 5, and his 0.2 loses bouts 2 and
    // 4. That makes 3 to 2.
    const others = side(-1, [600_001, 600_002, 600_003, 600_004, 600_005], [0.4, 0.4, 0.4, 0.4, 0.4]);
    const wraps = writeReport(ref, fight(ref, [own, others], 1, 'bouts'), { battleId: '1', startTime: 0 });
    (await DI.CtrlMgr.getCtrlBattle()).showBattle(enumBattleType.duplicate, wraps);
    const screen = await game.screen('Battle');
    const battle = await replay();
    // In a battle of bouts these two texts count the bouts that each side has won.
    const head = (): string[] => ['左', '右'].map((one) => screen.text(`${HUD}文本_部队_总数_${one}`));
    // The player's first hero has a component of his own, and the other four are rows 1 to 4 of
    // the list. Put together they follow the order of the bouts.
    const fallen = (): (string | undefined)[] => [
        screen.page(`${HUD}组件_英雄_已方_1.阵亡`),
        ...[1, 2, 3, 4].map((i) => screen.page(`${HUD}list.${i}.阵亡`)),
    ];
    await game.until(() => battle.isCanQuick());
    // Before the first bout is over nothing may be given away: no wins on either side, and nobody
    // marked as fallen.
    expect([head(), fallen()]).toEqual([
        ['0', '0'],
        ['否', '否', '否', '否', '否'],
    ]);
    screen.tap(`${HUD}按钮_跳过`);
    await game.run(3000);
    expect(battle.isStepWaitResult()).toBe(true);
    // The page 是 marks the fallen. Only the second and the fourth have it, the two heroes of stage
    // 0.2.
    expect([head(), fallen()]).toEqual([
        ['3', '2'],
        ['否', '是', '否', '是', '否'],
    ]);
    battle.closeBattle();
    await game.until(isClosed);
});

test('whoever has lost a city for want of soldiers is pointed to those who wait in his barracks', async () => {
    const game = await TestGame.enter('city', (turn) => {
        // Soldiers of every kind wait in the barracks while the first row of each hero is emptied,
        // so that there is both a need and something to meet it with.
        for (const { resId } of turn.ref.RefMgrsoldier.getRefAll()) grant(turn, [{ resId, number: 1000 }]);
        for (const hero of Object.values(turn.role.heroesInWorld)) hero.firstSoldierNumber = 0;
    });
    const { id: roleId } = DI.CacheMgr.getCmdRole()!;
    const ref = openTables();
    const armies = (owner: number) => fightersOf(ref, owner, [grownHero(ref, 610_001, evenly(0.2, false))]);
    // Both sides bring the same hero at the same stage. Only the life of 10 in the player's rows
    // tells them apart, and it makes him lose.
    const few = armies(roleId).map((hero) => withRows(hero, () => ({ life: 10 })));
    const sides = [
        { force: 1, heroes: few },
        { force: 2, heroes: armies(-1) },
    ] as const;
    const tlCmdBattleWrap = writeReport(ref, fight(ref, sides, 1), { battleId: '1', startTime: 0 });
    const { battle } = await DI.CtrlMgr.getCtrlBattle();
    // Loaded directly, because the report has to pass for a battle of the type city, with the city
    // it was fought for.
    battle.load({ battleTargetType: enumBattleType.city, cityResId: CITY, tlCmdBattleWrap });
    const screen = await game.screen('Battle');
    // The replay may not exist yet right after loading, hence the optional access.
    await game.until(() => battle.battleECS?.isStepWaitResult());
    await game.run(2000);
    // The first row among the reasons for the defeat leads out of the battle to the guide.
    screen.tap('stageCom.uiCom.战斗失败.list_败因.1');
    // The team panel is touched only after the guide has found the component that it points from.
    await game.until(() => DI.CtrlMgr.CtrlGoto.getCustomGuideComParent());
    (await game.screen('MainUIRightTeam')).tap('按钮_一键补兵');
    await game.run(500);
    expect(needsSoldiers()).toBe(false);
});

test('another battle takes the place of the one that is shown', async () => {
    const game = await TestGame.enter('city');
    await game.while(runBattleCommand('battle 600005 610001 800801 800801 60 50 60 50'));
    await game.screen('Battle');
    // Has to be fetched before the second command; afterwards replay() would give the new battle,
    // and nothing could show that the old one was destroyed.
    const first = await replay();
    await game.while(runBattleCommand('battle 600005 610001 800801 800801 60 50 60 50'));
    await game.until(() => first.destroyed);
    await game.screen('Battle');
    const second = await replay();
    await game.until(() => second.isCanQuick());
    second.closeBattle();
    await game.until(isClosed);
});

test('a battle for a city is watched from its beginning to its end, and a drum hurries a pair', async () => {
    const { game, screen, battle } = await watch();
    const { battleData } = battle;
    // No round yet: the player really is there before the fight begins.
    expect(battleData.battleDataRound).toBeUndefined();
    await game.run(START);
    // Both conditions are needed: the first pair must be the one on the field, and it must have
    // come far enough to be hurried.
    await game.until(() => battleData.batchIndex === 1 && battle.isCanQuick());

    const begun = DI.ModelMgr.ModelTime.millisecondServerTime;
    screen.tap(`${HUD}按钮_快速战斗`);
    await game.until(() => battleData.batchIndex === 2);
    // Measured on the server's clock: the second pair has to be there within four seconds of the
    // tap.
    expect(DI.ModelMgr.ModelTime.millisecondServerTime - begun).toBeLessThan(4000);

    await game.until(() => battle.isStepWaitResult());
    expect(battleData.battleWinFightType).toBeDefined();
    battle.closeBattle();
    await game.until(isClosed);
});

test('whose next heroes attack as soon as the first has fallen goes on to them, and from there to the world', async () => {
    const game = await TestGame.enter('city');
    const { id: roleId, force } = DI.CacheMgr.getCmdRole()!;
    const towns = DI.Ref.RefMgrcity.getTlRef('cityType', CityType.town)!;
    // A town of the player's own force could not serve as a target, so the first one of another
    // force is taken.
    const { id: cityId } = towns.find((city) => city.force !== force)!;
    // Changes the server's world as if the player had sent the hero: he is put before the city
    // with his team, and then the siege is opened. The team is set first, so that besiege() finds
    // him there.
    const attack = (heroId: number): void =>
        game.world.game.change((turn) => {
            // One soldier in each row, so that the hero falls quickly.
            const team = { formationIndex: 1, firstSoldierNumber: 1, secondSoldierNumber: 1 };
            Object.assign(turn.as(roleId).role.heroesInWorld[heroId]!, { ...team, cityId });
            besiege(turn, force, [{ roleId, heroId }], cityId);
        });
    attack(610_001);
    await game.run(500);
    await game.while((await DI.CtrlMgr.getCtrlBattle()).showBattleCity(cityId));
    const screen = await game.screen('Battle');
    const lost = await replay();
    await game.until(() => lost.isCanQuick());
    // The second hero sets out while the first fight is still being shown, so a new battle is
    // waiting by the time the defeat is closed.
    attack(620_011);
    await game.until(() => lost.isStepWaitResult());
    await game.until(() => lost.guide_wayOut());
    screen.tap('stageCom.uiCom.战斗失败.按钮_关闭');
    // The old replay has to go while the screen stays or comes back. Either condition alone would
    // also hold at a moment when nothing new is shown.
    await game.until(() => lost.destroyed && !isClosed());
    await game.screen('Battle');
    const next = await replay();
    await game.until(() => next.battleData.myFighters.length || next.isCanQuick());
    // Only the second hero may stand in the new battle; the fallen one must not be carried over.
    expect(next.battleData.tlMyBattleHero.map(({ heroResId }) => heroResId)).toEqual([620_011]);
    // A TestScreen is bound to the proxy it was made for, so the screen of the new battle is asked
    // for again.
    (await game.screen('Battle')).tap(`${HUD}按钮_返回`);
    await game.until(isClosed);
});

test('a drum that sounds while the line is dead hurries the pair as soon as there is a new one', async () => {
    const { game, battle } = await watch();
    const { battleData } = battle;
    await game.run(START);
    await game.until(() => battleData.batchIndex === 1 && battle.isCanQuick());
    const begun = TimeUtil.now();
    // The drum is beaten on the server while its news cannot reach the client, which has to learn
    // of it once it is connected again.
    await game.miss(() => game.world.game.change((turn) => beatDrum(turn, CITY), DI.CacheMgr.getCmdRole()!.id));
    await game.until(() => battleData.batchIndex === 2);
    // The same four seconds as for a drum that is heard at once, counted from before the line was
    // lost.
    expect(TimeUtil.now() - begun).toBeLessThan(4000);
    battle.closeBattle();
    await game.until(isClosed);
});

test('whoever comes late sees what is fought now, and reads nothing of the end before he sees it', async () => {
    const game = await TestGame.enter('city', (turn) => beginTestBattle(turn, CITY, 1));
    const [fought] = Object.values(game.world.game.state.world.liveBattles);
    // Waits for the start and then for 60 percent of the first pair. With a start 5000 ms ahead
    // and a pair of 20000 ms that is 5000 + 12000 = 17000 ms.
    await game.run(fought!.startTime - TimeUtil.now() + Math.round(0.6 * (fought!.ends[0]! - fought!.startTime)));
    await game.while((await DI.CtrlMgr.getCtrlBattle()).showBattleCity(CITY));
    await game.screen('Battle');
    const battle = await replay();
    // What he has missed is passed over, one action after the other.
    await game.until(() => !battle.get(BattleActionSystem).isFinish());
    // A replay that began at the beginning would still be in its first round.
    expect(battle.battleData.battleDataRound!.playRoundIndex).toBeGreaterThan(1);
    const late = TimeUtil.now() - battle.playingAction!.startTime;
    // After catching up, the action on the screen may lag behind the clock by no more than the
    // spare time of the round and four seconds.
    expect(late).toBeLessThan(battle.battleData.battleDataRound!.spareTime + 4000);

    // The spy has to be in place before the news is sent, or a tip that came too early would go
    // unnoticed.
    const showTip = vi.spyOn(DI, 'showTip');
    // The news says that the place has been taken, which would give away the end of the battle
    // that is still being watched.
    game.world.game.change((turn) => tell(turn, DI.CacheMgr.getCmdRole()!.id, '攻下了这里'));
    await game.run(500);
    expect(showTip).not.toHaveBeenCalled();
    await game.until(() => battle.isStepWaitResult());
    await game.run(100);
    // The news was held back, not dropped: it appears as soon as the result is reached.
    expect(showTip).toHaveBeenCalledWith('攻下了这里');
    battle.closeBattle();
    await game.until(isClosed);
});

test.each([
    ['hears how it has ended', 10, true],
    ['learns that nobody remembers it', 60, false],
])('whoever sleeps through a battle for a city %s', async (_, minutes, hasResult) => {
    const { game, battle } = await watch();
    await game.run(START);
    await game.until(() => battle.isCanQuick());
    // Cuts the connection from the server's side, so the end of the battle is not heard while the
    // time passes.
    for (const session of game.world.game.sessions) session.close();
    await game.sleep(minutes * 60_000);
    await game.until(() => battle.isStepWaitResult());
    const { battleData } = battle;
    // After ten minutes the winner can still be learnt; after sixty the replay has to reach its
    // end without one.
    expect(battleData.battleWinFightType !== undefined).toBe(hasResult);
    const left = [BattleFightType.atk, BattleFightType.def].map((side) => battleData.tmBattleForce.get(side)!.armyNum);
    // The list holds the attacker first, then the defender. A win of type 1 looks at index 1, the
    // defender, and type 2 at index 0, the attacker: the loser must have no armies left.
    if (hasResult) expect(left[2 - battleData.battleWinFightType!]).toBe(0);
    battle.closeBattle();
    await game.until(isClosed);
});

test('a battle can be left while the line is dead', async () => {
    const { game, screen, battle } = await watch();
    await game.run(START);
    await game.until(() => battle.isCanQuick());
    // Replaced before the sessions are closed, so that each new attempt to connect gets a socket
    // that sends nothing and never answers.
    const connect = vi.spyOn(NetSocket, 'connect').mockImplementation(() => ({ send: () => false, close() {} }));
    for (const session of game.world.game.sessions) session.close();
    await game.run(2000);
    screen.tap(`${HUD}按钮_返回`);
    await game.run(3000);
    // Leaving must not depend on a reply from the server.
    expect(isClosed()).toBe(true);
    connect.mockRestore();
    // With the real connection restored, the client gets time to find its way back before the test
    // ends.
    await game.run(10_000);
});

/** Some heroes of a seed's choosing against others. */
function someArmies(seed: number): CmdTestArmy[] {
    // One object goes through all the draws, so the armies depend on the seed and on the order of
    // the calls. Adding or moving a draw changes what the seeds of the tests stand for.
    const luck = { chance: seed };
    // For a roll from 0 up to but not including 1 this gives a whole number from 0 to end - 1: a
    // roll of 0.5 with an end of 80 gives 40, and so a level of 41.
    const some = (end: number): number => Math.floor(roll(luck) * end);
    const heroes = DI.Ref.RefMgrhero.getRefAll();
    return [BattleFightType.atk, BattleFightType.def].flatMap((attackType) => {
        const first = some(heroes.length);
        // One to three heroes who follow each other in the table, going round at its end: of 50
        // heroes, three from index 49 are 49, 0 and 1.
        return Array.from({ length: 1 + some(3) }, (_, i) => ({
            attackType,
            resId: heroes[(first + i) % heroes.length]!.resId,
            skillResId: [],
            level: 1 + some(80),
            grade: some(30),
            evolute: false,
        }));
    });
}

/** What the server makes of a fight between armies. */
async function fightOf(game: TestGame, tlCmdTestArmy: CmdTestArmy[]): Promise<CmdBattleWrap[]> {
    // Filled by the callback of the request. It is returned as soon as the sending has settled, so
    // the reply must have been handled by then; without one the list stays empty.
    let wraps: CmdBattleWrap[] = [];
    const ask = new RequestBattleTest({ tlCmdTestArmy }, null, (reply) => {
        wraps = reply.tlCmdBattleWrap;
    });
    await game.while(DI.Net.send(ask));
    return wraps;
}

test('whoever fights, the replay ends with the one who has won', async () => {
    const game = await TestGame.enter('city');
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // All twenty fights run in the same game, one after the other, so each must be closed
    // completely before the next is shown.
    for (let seed = 1; seed <= 20; seed++) {
        const wraps = await fightOf(game, someArmies(seed));
        ctrl.showBattle(enumBattleType.test, wraps);
        await game.screen('Battle');
        const battle = await replay();
        await game.until(() => battle.isStepWaitResult());
        // The winner stands in the last part of the report.
        const won = wraps.at(-1)!.cmdBattleField.battleWinFightType;
        // The seed is in both objects only so that a failure names the fight that caused it.
        expect({ seed, won: battle.battleData.battleWinFightType }).toEqual({ seed, won });
        battle.closeBattle();
        await game.until(isClosed);
    }
});

test('a report without its last pair ends without a winner', async () => {
    const game = await TestGame.enter('city');
    const wraps = await fightOf(game, someArmies(2));
    // Makes sure that something is left to show when the last part is cut off.
    expect(wraps.length).toBeGreaterThan(1);
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    ctrl.showBattle(enumBattleType.test, wraps.slice(0, -1));
    const screen = await game.screen('Battle');
    const battle = await replay();
    // The replay is expected to report an error here; the spy records it and keeps it from having
    // any other effect.
    const error = vi.spyOn(battle.battleData, 'error').mockImplementation(() => {});
    await game.until(() => battle.isStepWaitResult());
    expect(error).toHaveBeenCalledWith('没有战斗数据,也没有战斗结束数据');
    await game.run(3000);
    // An end without a winner has a panel of its own, apart from those for victory and defeat.
    screen.tap(`stageCom.uiCom.战斗结束.按钮_关闭`);
    await game.until(isClosed);
});

test('a battlefield that never comes gives the player his city back', async () => {
    const game = await TestGame.enter('city');
    const wraps = await fightOf(game, someArmies(7));
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // Set on the prototype, because the system of this battle is only created when it is shown.
    // The promise never settles, so the field stays unloaded for good.
    const load = vi.spyOn(BattleMapSystem.prototype, 'loadAsync').mockReturnValue(new Promise(() => {}));
    ctrl.showBattle(enumBattleType.test, wraps);
    await game.run(31_000);
    expect(isClosed()).toBe(true);
    // The loading view has to go too, or it would lie over the city.
    expect(DI.CtrlMgr.CtrlLoading.loadingViewCom).toBeUndefined();
    load.mockRestore();
});

test('once the armies have met, the next ones come near too', async () => {
    const game = await TestGame.enter('city');
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // Without armies the server shows a long one.
    ctrl.showBattle(enumBattleType.test, await fightOf(game, []));
    await game.screen('Battle');
    const battle = await replay();
    await game.until(() => battle.isNearBattle());
    // Read when the armies have met, so that the check below is made on a later pair, whose heroes
    // have to come near as well.
    const { batchIndex } = battle.battleData;
    await game.until(() => battle.battleData.batchIndex > batchIndex && battle.isCanQuick());
    const standApart = (): void => {
        // Compares each hero on the field with the place that the formation gives him in the
        // present view. As the view is read at each call, the same check serves before and after
        // the phone is turned.
        for (const hero of battle.battleData.playingHeroes)
            expect(battle.unitOf(hero)!.pos.base).toEqual(heroPoint(battle.view, hero.fightType, true));
    };
    standApart();

    // The phone is turned: they stand beside each other at once, and above each other when it is turned back.
    await game.hold(844, 390);
    expect(battle.view.isSideways).toBe(true);
    standApart();
    await game.hold();
    expect(battle.view.isSideways).toBe(false);
    standApart();
    ctrl.closeBattle();
    await game.until(isClosed);
});

test('what another battlefield needs stays when a replay closes', async () => {
    const game = await TestGame.enter('city');
    const wraps = await fightOf(game, someArmies(7));
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    // Stands for another battlefield: a second owner of the package with the battle effects.
    const other = new ToolSet();
    await game.while(FairyMgr.instance.hold(other, '战斗特效'));
    ctrl.showBattle(enumBattleType.test, wraps);
    await game.screen('Battle');
    ctrl.closeBattle();
    await game.until(isClosed);
    // Closing the replay may give up only its own hold. The package has to stay while the other
    // owner still needs it.
    expect(FairyMgr.instance.getUIPackageProxy('战斗特效')!.getUIPackage()).toBeDefined();
    other.destroy();
});
