import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { runBattleCommand } from '#app/game/ctrl/tip/test/battleCommands';
import { UIMgr } from '#framework/layer/UIMgr';
import { NetSocket } from '#framework/net/NetSocket';
import { beginTestBattle } from '#server/battle/testBattles';
import { grant } from '#server/goods';
import { TestGame } from './TestGame';

const CITY = 1;
const START = 10_000;

const replay = async () => (await DI.CtrlMgr.getCtrlBattle()).battle.battleECS!;
/** What stands on the screen over the field. */
const HUD = 'stageCom.uiCom.战斗.';
const isClosed = (): boolean => !UIMgr.instance.getProxyByName('Battle');

/** A player who watches a battle for a city from before its beginning. */
async function watch() {
    const game = await TestGame.enter('city', (turn) => {
        grant(turn, [{ resId: turn.ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value, number: 1 }]);
        beginTestBattle(turn, CITY, 3);
    });
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    await game.while(ctrl.showBattleCity(CITY));
    const screen = await game.screen('Battle');
    return { game, screen, battle: await replay() };
}

test('two armies fight until one has won, and the city has its player back', async () => {
    const game = await TestGame.enter('city');
    await game.while(runBattleCommand('battle 600005 610001 800801 800801 60 50 60 50'));
    await game.screen('Battle');
    const battle = await replay();
    await game.until(() => battle.isStepWaitResult());
    await game.run(3000);
    battle.closeBattle();
    await game.until(isClosed);
});

test('a battle for a city is watched from its beginning to its end, and a drum hurries a pair', async () => {
    const { game, screen, battle } = await watch();
    const { battleData } = battle;
    expect(battleData.battleDataRound).toBeUndefined();
    await game.run(START);
    await game.until(() => battleData.batchIndex === 1 && battle.isCanQuick());

    const begun = DI.ModelMgr.ModelTime.millisecondServerTime;
    screen.tap(`${HUD}按钮_快速战斗`);
    await game.until(() => battleData.batchIndex === 2);
    expect(DI.ModelMgr.ModelTime.millisecondServerTime - begun).toBeLessThan(4000);

    await game.until(() => battle.isStepWaitResult());
    expect(battleData.battleWinFightType).toBeDefined();
    battle.closeBattle();
    await game.until(isClosed);
});

test('whoever sleeps through a battle for a city hears how it has ended', async () => {
    const { game, battle } = await watch();
    await game.run(START);
    await game.until(() => battle.isCanQuick());
    for (const session of game.world.game.sessions) session.close();
    await game.sleep(10 * 60_000);
    await game.until(() => battle.isStepWaitResult());
    expect(battle.battleData.battleWinFightType).toBeDefined();
    battle.closeBattle();
    await game.until(isClosed);
});

test('a battle can be left while the line is dead', async () => {
    const { game, screen, battle } = await watch();
    await game.run(START);
    await game.until(() => battle.isCanQuick());
    const connect = vi.spyOn(NetSocket, 'connect').mockImplementation(() => ({ send: () => false, close() {} }));
    for (const session of game.world.game.sessions) session.close();
    await game.run(2000);
    screen.tap(`${HUD}按钮_返回`);
    await game.run(3000);
    expect(isClosed()).toBe(true);
    connect.mockRestore();
    await game.run(10_000);
});
