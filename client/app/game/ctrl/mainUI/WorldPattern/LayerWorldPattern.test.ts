/*
 * Gives the first goal of the role's force to that force and then to another, and checks that the
 * window still counts it as reached and lets its reward be fetched.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';

test('a goal that was taken and lost again is reached, also before its reward is fetched', async () => {
    const game = await TestGame.enter('city');
    const { id, force } = DI.CacheMgr.getCmdRole()!;
    const [goal] = DI.Ref.RefMgrforce.getRef('id', force)!.city;
    // Force 1 loses the city to 2, any other force loses it to 1.
    for (const holder of [force, force === 1 ? 2 : 1])
        game.world.game.change((turn) => runGm(turn, `take ${goal} ${holder}`), id);
    const screen = await game.open('ProxyLayerWorldPattern');
    await game.until(() => screen.page('可领取') === '是');
    expect([1, 2].map((row) => screen.page(`list_goal.${row}.状态`))).toEqual(['曾占领', '下一座']);
    screen.tap('按钮_领取');
    await game.screen('ProxyRewardGet');
    expect(screen.page('可领取')).toBe('否');
});
