/*
 * Plays visits to the city in a test game and checks when the window `ProxyRewardGet` opens for a
 * city taken. Each test writes battle reports through `attack`, lets the game run on and then
 * looks for the window. The visits are tied together by the note that `FirstCity` keeps on the
 * device for the role: it is written when the news arrives and rewritten when the window is shown.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Turn } from '#server/Turn';
import { writeReport } from '#server/world/reports';
import { TestGame } from '#tests/TestGame';

const [LOST, TAKEN] = [1001, 1002];

function attack(turn: Turn, cityId: number, isWin: boolean): void {
    writeReport(turn, {
        cityId,
        isWin,
        isAtk: true,
        targetForce: 4,
        sendTime: turn.now,
        type: 0,
        achievement: 0,
        totalSoldier: 1,
        killNumber: 1,
        dieNumber: 0,
        dieHeroNumber: 0,
        tlCmdForceMailBattleHero: [],
    });
}

test('the first city that a player has helped to take is celebrated, and no other', async () => {
    const game = await TestGame.enter('city');
    const report = async (cityId: number, isWin: boolean): Promise<void> => {
        game.world.game.change((turn) => attack(turn, cityId, isWin), DI.CacheMgr.getCmdRole()!.id);
        await game.run(1500);
    };
    const isShown = (): boolean => UIMgr.instance.checkProxyByName('ProxyRewardGet');
    await report(LOST, false);
    expect(isShown()).toBe(false);
    await report(TAKEN, true);
    const { name } = DI.Ref.RefMgrcity.getRef('id', TAKEN)!;
    const window = await game.screen('ProxyRewardGet');
    expect(window.text('com_moment.text_words')).toContain(name);
    window.tap('按钮_空');
    await game.run(500);
    // The same city is won this time, but the device already holds 1002, so this win opens
    // nothing.
    await report(LOST, true);
    expect(isShown()).toBe(false);
    // The lost attack and the later win count here too: the reminder follows reports, not
    // celebrations.
    expect(DI.CacheMgr.getCmdRemind(CmdRemindType.mail_battle)!.number).toBe(3);
});

test('a first city that was taken while the player slept is celebrated when he is back', async () => {
    const game = await TestGame.enter('city', (turn) => attack(turn, TAKEN, true));
    const window = await game.screen('ProxyRewardGet');
    expect(window.text('com_moment.text_words')).toContain(DI.Ref.RefMgrcity.getRef('id', TAKEN)!.name);
    window.tap('按钮_空');
    await game.run(500);
});

test('whoever leaves the game at the defence line sees it on his next visit, once', async () => {
    const game = await TestGame.enter('city');
    // An open battle makes `FirstCity` wait, so the news is only noted as `waits 1002` until the
    // player leaves.
    await (await DI.CtrlMgr.getCtrlBattlePVE()).showBattlePVE();
    game.world.game.change((turn) => attack(turn, TAKEN, true), DI.CacheMgr.getCmdRole()!.id);
    await game.run(1000);
    const hasSeen = [];
    // The first visit finds `waits 1002`, shows the window and stores plain `1002`; the second
    // finds nothing waiting.
    for (let visit = 0; visit < 2; visit++) {
        DI.GameStateMgr.switchToLogin();
        await game.until(() => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin');
        DI.GameStateMgr.swtichToRunning();
        await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
        await game.run(2000);
        const window = UIMgr.instance.getProxyByName('ProxyRewardGet');
        hasSeen.push(!!window);
        window?.unload();
        await game.run(500);
    }
    expect(hasSeen).toEqual([true, false]);
});
