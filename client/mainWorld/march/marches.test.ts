/*
 * Plays the march screens as a player would, against a game world whose server state the tests can
 * also change directly. Each test enters a fresh game, sets up its situation through a setup
 * callback or a later change, then taps or sends requests and reads dialogs, models and caches.
 * Waiting is explicit: after a tap or a change on the server the game has to run on before the
 * client is asked what it shows.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { CityType, MAIN_CITIES } from '#app/game/model/world/cityRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { TestGame } from '#tests/TestGame';
import { grant } from '#server/player/goods';
import { startRole } from '#server/profiles';
import { neighbours } from '#server/world/marches';
import { conquer } from '#server/world/worldCities';
import { cityActions } from '../views/cityActions';
import { CityController } from '../views/ringRules';

/**
 * The pair the quick formation button is expected to pick, in this order. Other players' roles are
 * keyed by the same hero ids, so an id alone doesn't tell whose hero is meant.
 */
const LEADER = 610_001;
const SECOND = 620_011;

async function enterWorld(game: TestGame) {
    const world = await DI.CtrlMgr.getCtrlMainWorld();
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    // Both conditions count: the decoration system must exist and the loading view must be gone,
    // or later taps would meet a half-built world.
    await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    return world;
}

/**
 * Falsy once the hero is no longer marching, which the tests use to wait for an arrival.
 */
const marchOf = (heroId: number) => DI.ModelMgr.ModelMarch.getHeroCmdMarch({ resId: heroId });

test('a team is formed, sent against a city, hurried, and watched in battle until the city is won', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs } = await enterWorld(game);
    const teams = await game.screen('MainUIRightTeam');
    teams.tap('list_hero.2');
    const editor = await game.screen('BattleFormationEditTeam');
    editor.tap('按钮_一键编队');
    await game.run(300);
    editor.tap('按钮_保存编队');
    expect(DI.ModelMgr.ModelBattleFormation.getTlHeroFormation().map(({ resId }) => resId)).toEqual([LEADER, SECOND]);
    teams.tap('按钮_一键补兵');
    await game.run(300);

    const cityId = DI.ModelMgr.ModelMainWorldCity.getAttCityId()!;
    cityActions[CityController.ATTACK].open(cityId, mainWorldEcs.mainWorldBuildingSystem!);
    const dialog = await game.screen('MainWorldGotoCity');
    await game.run(300);
    // The first digit must be 1 to 9, so a garrison of 0 teams fails here, while 12 teams pass.
    expect(dialog.text('com_garrison.text_guards')).toMatch(/^守军[1-9]\d*队，实力\d/);
    // Only one can go: he is chosen already.
    expect([dialog.page('list.1.对比'), dialog.page('com_garrison.胜算')]).toEqual(['占优', '占优']);
    dialog.tap('occupy.btn_occupy');
    await game.run(500);
    // The march holds its way as a list of cities; the last one is the destination.
    expect(marchOf(LEADER)?.tlCityId.at(-1)).toBe(cityId);

    // A sleep and a speed-up don't move him from where the server has him.
    await game.sleep(10_000);
    await game.run(100);
    // A function, as he keeps moving: each call asks the march system again.
    const place = () => mainWorldEcs.mainWorldMarchSystem!.getOwnerWorldMarchPos({ resId: LEADER })!;
    const before = place();
    const speedUp = await game.open('BattleFormationSpeedUp', LEADER);
    speedUp.tap('list_item.1.按钮_使用');
    await game.run(100);
    // Straight distance between the two readings: 120 across and 90 down make 150, which passes.
    // He may have walked a little meanwhile, so equality would be too strict.
    expect(Math.hypot(place().x - before.x, place().y - before.y)).toBeLessThan(200);
    // Both must have ended their march before the battle is opened.
    await game.until(() => !marchOf(LEADER));
    await game.until(() => !marchOf(SECOND));

    cityActions[CityController.BATTLE].open(cityId, mainWorldEcs.mainWorldBuildingSystem!);
    await game.screen('Battle');
    await game.until(() => DI.CacheMgr.getCmdWorldCity(cityId)!.force === 1);
});

test('nobody is told how a fight against players will end', async () => {
    const game = await TestGame.enter('city');
    await enterWorld(game);
    const { id: cityId } = DI.Ref.RefMgrcity.getTlRef('cityType', CityType.town)!.find(({ force }) => force === 2)!;
    // Puts another player's hero into the city straight on the server, with no march. The role
    // must already own that hero, since his entry is extended here, not created.
    game.world.game.change((turn) => {
        const { role } = startRole(turn, 'city', '守城人', 2);
        Object.assign(role.heroesInWorld[LEADER]!, { cityId, formationIndex: 1 });
    });
    const dialog = await game.open('MainWorldGotoCity', { cityId, type: 'occupy' });
    await game.run(300);
    expect(dialog.text('com_garrison.text_players')).toBe('另有玩家1队');
    // The same two pages read '占优' against guards alone in the first test; a single team of
    // players is enough to withhold the forecast.
    expect(dialog.page('com_garrison.胜算')).toBe('不明');
    expect(dialog.page('list.1.对比')).toBe('无');
});

test('who sends heroes to a city that falls meanwhile sees whom they will fight, and the other way round', async () => {
    const game = await TestGame.enter('city');
    await enterWorld(game);
    const { id: cityId } = DI.Ref.RefMgrcity.getTlRef('cityType', CityType.town)!.find(({ force }) => force === 1)!;
    const dialog = await game.open('MainWorldGotoCity', { cityId, type: 'goto' });
    const seen = [];
    // The dialog stays open through all three changes, so it has to follow the news by itself. The
    // town begins with force 1, which makes the first round a change to the same side.
    for (const force of [1, 2, 1]) {
        game.world.game.change((turn) => conquer(turn, cityId, force));
        await game.run(500);
        seen.push([dialog.page('状态'), /[1-9]/.test(dialog.text('com_garrison.text_guards'))]);
    }
    // Each row is the dialog's state and whether its guard text has a digit other than 0. The last
    // row leaves the guards open: only the return to '前往' is required.
    expect(seen).toEqual([
        ['前往', false],
        ['占领', true],
        ['前往', expect.any(Boolean)],
    ]);
});

test('a hero who arrived while the line was cut stands in his city, and can be sent on', async () => {
    const game = await TestGame.enter('city');
    await enterWorld(game);
    const { ModelMainWorldCity } = DI.ModelMgr;
    const towns = DI.Ref.RefMgrcity.getTlRef('cityType', CityType.town)!.filter(({ force }) => force === 1);
    // The cast hides a precondition: the reference data must hold at least two towns of force 1.
    const [near, far] = towns.map(({ id }) => id) as [number, number];
    await game.while(ModelMainWorldCity.requestWorldMarch([LEADER], near));
    expect(marchOf(LEADER)).not.toBeNull();
    // Cut from the server's side while he is on his way, so the client can't be told of the
    // arrival as it happens.
    for (const session of game.world.game.sessions) session.close();
    await game.sleep(3_600_000);
    await game.until(() => !marchOf(LEADER));
    expect(ModelMainWorldCity.getCmdHeroWorld(LEADER)!.cityId).toBe(near);
    await game.while(ModelMainWorldCity.requestWorldMarch([LEADER], far));
    expect(marchOf(LEADER)?.tlCityId.at(-1)).toBe(far);
});

test('a hero whose city was cut off from home reads how to get there, and does', async () => {
    // Filled in by the setup callback, which runs before the game is entered; the dialog below
    // needs it.
    let suburb = 0;
    const game = await TestGame.enter('city', (turn) => {
        const towns = turn.ref.RefMgrcity.getTlRef('cityType', CityType.town)!;
        const { id } = towns.find(({ force }) => force === 1)!;
        // With every neighbour in other hands the hero's city has no way out, though he stands on
        // his own side's ground.
        for (const other of neighbours(turn, id)) turn.state.world.CmdWorldCity[other]!.force = 2;
        turn.role.heroesInWorld[LEADER]!.cityId = id;
        [suburb] = neighbours(turn, MAIN_CITIES[0]!) as [number];
    });
    await enterWorld(game);
    // Closes the dialog after reading, so the second call opens a new one and can't read texts
    // left from the first.
    const stateIn = async (): Promise<string[]> => {
        const dialog = await game.open('MainWorldGotoCity', { cityId: suburb, type: 'goto' });
        await game.run(300);
        const texts = [dialog.text('list.1.文本_状态'), dialog.text('list.1.文本_时间')];
        dialog.tap('com_pub_layer.btn_close');
        await game.run(500);
        return texts;
    };
    expect(await stateIn()).toEqual(['不可到达', '路断了，下阵可回城']);
    const { ModelBattleFormation } = DI.ModelMgr;
    // The order follows the advice in the dialog: leaving the formation brings him home, then he
    // joins again and gets his soldiers.
    await game.while(ModelBattleFormation.heroDownFormation(LEADER));
    await game.while(ModelBattleFormation.heroUpFormation(LEADER));
    await game.while(ModelBattleFormation.heroSoldierEdit([LEADER]));
    expect(await stateIn()).toEqual(['', expect.stringMatching(/^\d\d:\d\d:\d\d$/)]);
});

test('who can march to a city is asked anew for own heroes, not for the marches of others', async () => {
    const game = await TestGame.enter('city');
    await enterWorld(game);
    const cityId = DI.ModelMgr.ModelMainWorldCity.getAttCityId()!;
    await game.open('MainWorldGotoCity', { cityId, type: 'occupy' });
    await game.run(300);
    // Set only after the dialog has opened and settled, so its own first request isn't counted.
    // The spy still passes every message on.
    const send = vi.spyOn(DI.Net, 'send');
    const asked = (): number =>
        send.mock.calls.filter(([one]) => one.getReqMsgProtoName() === 'CmdWorldMarchFormationListReqMsg').length;
    const other = await game.world.enter('city');
    await other.ask('WorldMarch', { heroResIds: [LEADER], toCityId: cityId });
    await game.run(500);
    // The other player's march has reached this client, yet caused no request.
    expect([DI.CacheMgr.getTlCmdMarch().length, asked()]).toEqual([1, 0]);
    await game.while(DI.ModelMgr.ModelMainWorldCity.requestWorldMarch([LEADER], cityId));
    await game.run(500);
    // The count runs on from the spy's start, so 1 means that the own march alone caused a
    // request.
    expect([DI.CacheMgr.getTlCmdMarch().length, asked()]).toEqual([2, 1]);
});

test('a hero who stands in a city can be told to build there', async () => {
    let cityId = 0;
    const game = await TestGame.enter('city', (turn) => {
        const { force } = turn.role.CmdRole;
        const towns = turn.ref.RefMgrcity.getTlRef('cityType', CityType.town)!;
        // Chosen by the player's own force rather than a fixed one.
        cityId = towns.find((town) => town.force === force)!.id;
        turn.role.heroesInWorld[LEADER]!.cityId = cityId;
        grant(turn, [{ resId: roleProperty.achievement, number: 100 }]);
    });
    await DI.CtrlMgr.getCtrlMainWorld();
    const screen = await game.open('MainCityBuild', { cityId });
    expect(screen.page('list.1.状态')).toBe('空闲');
    screen.tap('list.1.btn_build');
    await game.run(500);
    expect(screen.page('list.1.状态')).toBe('建设中');
    // Long enough for the building to end; the row must then offer the reward, and taking it leads
    // back to '空闲'.
    await game.run(602_000);
    expect(screen.page('list.1.状态')).toBe('可领取');
    screen.tap('list.1.btn_take');
    await game.run(2000);
    expect(screen.page('list.1.状态')).toBe('空闲');
});

test('a team whose change is taken back is as it was, soldiers and all', async () => {
    const game = await TestGame.enter('city');
    // Builds a new pair at each call, so the one kept in before isn't touched by later edits.
    const leader = () => {
        const [hero] = DI.ModelMgr.ModelBattleFormation.getTlHeroFormation();
        return [hero!.resId, DI.ModelMgr.ModelMainWorldCity.getCmdHeroWorld(hero!.resId)!.firstSoldierNumber];
    };
    const before = leader();
    const editor = await game.open('BattleFormationEditTeam', 0);
    editor.tap('list.1');
    await game.run(300);
    // The change already shows in the models before anything is saved: the new leader stands there
    // with no soldiers.
    expect(leader()).toEqual([SECOND, 0]);
    editor.tap('com_pub.btn_close');
    (await game.screen('ProxyTip')).tap('按钮_取消');
    await game.run(500);
    // Compares the soldiers too; putting back only the order of heroes would fail.
    expect(leader()).toEqual(before);
});
