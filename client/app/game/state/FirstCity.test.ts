import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdForceMailBattle } from '#protobuf/messages';
import { TestGame } from '#tests/TestGame';

const [LOST, TAKEN] = [1001, 1002];

test('the first city that a player has helped to take is celebrated, and no other', async () => {
    const game = await TestGame.enter('city');
    const report = async (cityId: number, isWin: boolean): Promise<void> => {
        const battle: CmdForceMailBattle = {
            cityId,
            isWin,
            isAtk: true,
            targetForce: 4,
            sendTime: game.world.game.now,
            type: 0,
            achievement: 0,
            totalSoldier: 1,
            killNumber: 1,
            dieNumber: 0,
            dieHeroNumber: 0,
            tlCmdForceMailBattleHero: [],
        };
        game.world.game.change((turn) => {
            const own = turn.as(DI.CacheMgr.getCmdRole()!.id);
            own.role.reports = [...own.role.reports, battle];
            own.push('CmdNewScoutInfoBroMsg', { cmdForceMailBattle: battle });
        });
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
    await report(LOST, true);
    expect(isShown()).toBe(false);
});
