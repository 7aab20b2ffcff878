/*
 * Plays zombies and beasts through from beginning to end, with taps on the client and a game
 * server that the tests change directly. Each test begins with enterWorld, which returns the
 * helpers for moving the clock, placing the hero and tapping a marker. The steps depend on one
 * another: the clock has to be set before the zombies are looked up, and a marker has to exist
 * before it is tapped. What is checked is mostly the screens that open and the state of the
 * client's models.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { runGm } from '#server/gm';
import type { Com } from '#platform/ui/Com';
import { TestGame } from '#tests/TestGame';

/**
 * The hero whom put places in a city and whom the second test expects to find in the battle.
 */
const HERO = 610_001;

/**
 * Takes the game to the world map and gives back helpers bound to this game and this player.
 */
async function enterWorld() {
    const game = await TestGame.enter('city');
    const world = await DI.CtrlMgr.getCtrlMainWorld();
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    // Both conditions are needed: the map has to be built, and the loading view must no longer
    // cover it.
    await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    const { id: roleId } = DI.CacheMgr.getCmdRole()!;
    // Runs one command on the server for this player and lets the client catch up.
    const gm = async (line: string): Promise<void> => {
        game.world.game.change((turn) => runGm(turn, line), roleId);
        // The command may have moved the server's clock, so the client has to take it over before
        // its countdowns mean anything.
        DI.ModelMgr.ModelTime.syncTimeByServer();
        // A little over a second, enough for a display that counts in seconds to move on.
        await game.run(1100);
    };
    // Writes the city into the hero's record on the server, so that no march is needed.
    const put = async (cityId: number): Promise<void> => {
        game.world.game.change(({ role }) => void (role.heroesInWorld[HERO]!.cityId = cityId), roleId);
        await game.run(50);
    };
    /** A tap on what stands over a city, once the camera is there. */
    const tapHead = async (cityId: number, find: 'guide_removeZombiesCom' | 'guide_monsterInvasionCom') => {
        await world.mainWorldEcs.cameraAtCity(cityId);
        let head: Com | null | undefined;
        // The marker may appear only some time after the camera's arrival. The assignment keeps
        // what was found and its value ends the wait.
        await game.until(() => (head = world.mainWorldEcs.mainWorldBuildingSystem?.[find](cityId)));
        await game.run(100);
        // The middle of the marker in stage coordinates, since touches are given on the stage.
        const { x, y } = head!.localToGlobal(head!.width / 2, head!.height / 2);
        game.stage.touches.begin(1, x, y);
        game.stage.touches.end(1, x, y);
        await game.run(50);
    };
    return { game, gm, put, tapHead };
}

test('zombies are announced, stand before the cities on time, and whoever beats them is rewarded', async () => {
    const { game, gm, put, tapHead } = await enterWorld();
    const { ModelZombie, ModelMainWorldCity } = DI.ModelMgr;
    const panel = await game.screen('MainUITopRightWorld');
    const button = '组件_容器.CORPSE_TIDE_INVASION';
    // At the start there is no such button yet, and looking it up throws.
    expect(() => panel.at(button)).toThrow('nothing');
    await gm('serverDay 2');
    await gm('hour 11:58');
    // Two minutes remain at 11:58, but gm itself lets more than a second pass, so the last digit
    // is left open.
    expect([panel.page(`${button}.状态`), panel.text(`${button}.文本_倒计时`)]).toEqual([
        '预告',
        expect.stringMatching(/^01:5\d$/),
    ]);
    // The player clears zombies in cities of his own force, so one of those is picked from the
    // list.
    const { cityId } = ModelZombie.getTlCmdWorldZombieCityByType(1).find((city) =>
        ModelMainWorldCity.checkCityIsSelfForce(city.cityId),
    )!;
    await gm('hour 12:00');
    expect(panel.text(`${button}.文本_倒计时`)).toBe('进行中');
    // The hero has to be in the city before its visitation can have him clear it.
    await put(cityId);
    await tapHead(cityId, 'guide_removeZombiesCom');
    (await game.screen('MainCityVisitation')).tap('btn_ok');
    await game.screen('ProxyRewardGet');
});

test('a beast is fought by heroes who are in its city, and its marker then gives the reward', async () => {
    const { game, gm, put, tapHead } = await enterWorld();
    const { ModelMonsterInvasion, ModelMainWorldCity } = DI.ModelMgr;
    // Needs both the beast with id 1 and a city of the player's force.
    const { cityId } = ModelMonsterInvasion.tlCmdWorldMonsterInvasionInfo.find(
        (one) => one.monsterId === 1 && ModelMainWorldCity.checkCityIsSelfForce(one.cityId),
    )!;
    await tapHead(cityId, 'guide_monsterInvasionCom');
    (await game.screen('MonsterInvasion')).tap('btn_attack');
    // With no hero in the city, the attack ends in this notice instead of the dispatch screen.
    (await game.screen('MonsterInvasionTipNotArmy')).tap('com_pub_layer.btn_close');
    await game.run(500);

    // The same taps as before now lead on to the dispatch, because the hero is there.
    await put(cityId);
    await tapHead(cityId, 'guide_monsterInvasionCom');
    (await game.screen('MonsterInvasion')).tap('btn_attack');
    const dispatch = await game.screen('MainWorldGotoCity');
    dispatch.tap('goto.btn_goto');
    await game.until(() => ModelMonsterInvasion.getCityMonsterInvasionInfo(cityId)?.isBattle);
    // Exactly the one hero takes part.
    expect(ModelMonsterInvasion.gettlMarchHeroId(cityId)).toEqual([HERO]);
    // Passes over the battle, after which the reward must be ready but not yet taken.
    await gm('skip 300');
    expect(ModelMonsterInvasion.getCityMonsterInvasionInfo(cityId)!.rewardStatus).toBe(RewardStatus.ready);
    // A function, because the red dot has to be read afresh at each wait.
    const isLit = () => DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDMonsterInvasion)!.isActive;
    await game.until(isLit);
    // The same marker that opened the fight now hands out the reward.
    await tapHead(cityId, 'guide_monsterInvasionCom');
    await game.screen('ProxyRewardGet');
    expect(ModelMonsterInvasion.getCityMonsterInvasionInfo(cityId)!.rewardStatus).toBe(RewardStatus.taken);
    // The red dot goes out some time after the reward is taken, hence a wait and not a check.
    await game.until(() => !isLit());
});

test('a hero sent to a city with zombies clears it, wherever the player looks meanwhile', async () => {
    const { game, gm } = await enterWorld();
    const { ModelZombie, ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
    await gm('serverDay 2');
    await gm('hour 12:00');
    const { cityId } = ModelZombie.getTlCmdWorldZombieCityByType(1).find((city) =>
        ModelMainWorldCity.checkCityIsSelfForce(city.cityId),
    )!;
    // Here the hero is sent through the dispatch screen instead of being placed by put, so the
    // march is tested too.
    await DI.CtrlMgr.getCtrlMainWorld((world) => world.mainWorldGotoCity.load({ cityId, type: 'removeZombies' }));
    const dispatch = await game.screen('MainWorldGotoCity');
    dispatch.tap('goto.btn_goto');
    // The march has to be known to the client before the world is left.
    await game.until(() => ModelMarch.check2RemoveZombiesCmdMarch(cityId));
    // From here on the map isn't in view, so the reward must not depend on it.
    DI.CtrlMgr.CtrlGoto.gotoFunction('mainCity');
    await game.screen('MainUIRight');
    await game.run(1100);
    // Long enough for both the march and the clearing to end.
    await gm('skip 3000');
    await game.screen('ProxyRewardGet');
});
