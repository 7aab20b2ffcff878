/*
 * Plays the ladder through its screens against a server that runs within the test, whose state can
 * be changed directly. The tests cover a victory, a rival who lost his place, a battle that can
 * not be shown, the renewal of tries at midnight, and the recovery after a refusal or a lost
 * connection. Most steps wait for a condition on the screen; a fixed run of time stands where
 * there is no such sign to wait for.
 */
import { expect, test, vi } from 'vitest';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { families } from '#server/families/index';
import { runGm } from '#server/gm';
import { refuse } from '#server/Refusal';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';
import { seeVictory } from '#tests/seeVictory';

/** From the hub to the list of rivals. */
async function enterLadder(game: TestGame): Promise<TestScreen> {
    const hub = await game.open('Duplicate');
    hub.tap('list_enter.2');
    const ladder = await game.screen('DuplicateArenaMain');
    // A new player is not on the ladder, so this text together with the visible list shows that
    // the first reply has arrived.
    await game.until(() => ladder.at('list').visible && ladder.text('文本_我的排名') === '我的排名：未上榜');
    return ladder;
}

test('a player beats a rival: the replay leads to the result, and the list shows his new place', async () => {
    const game = await TestGame.enter('city');
    const ladder = await enterLadder(game);
    ladder.tap('按钮_奖励');
    const rewards = await game.screen('RankReward');
    expect(rewards.text('list.1.文本_排名')).toBe('第1名');
    rewards.tap('com_pub.btn_close');
    // The ladder is tapped next, so the window above it has to be gone first.
    await game.until(() => !UIMgr.instance.getProxyByName('RankReward'));
    // Kept from before the fight, as the winner is expected to take exactly this place.
    const place = ladder.text('list.1.文本_排名');
    ladder.tap('list.1.按钮_挑战');
    const lineUp = await game.screen('DuplicateArenaSelectHero');
    const [first, second] = [1, 2].map((i) => lineUp.text(`list_left.${i}.文本_名字`));
    lineUp.tap('list_left.1');
    const heroes = await game.screen('DuplicateArenaChangeHero');
    heroes.tap('list.2');
    heroes.tap('按钮_确定');
    await game.run(500);
    // The hero chosen for the first place already stood on the second, so the two change places
    // instead of one appearing twice.
    expect([1, 2].map((i) => lineUp.text(`list_left.${i}.文本_名字`))).toEqual([second, first]);

    lineUp.tap('按钮_挑战');
    await seeVictory(game);
    const result = await game.screen('DuplicateArenaBattleRecord');
    expect([result.page('状态'), result.text('文本_分数左')]).toEqual(['胜', '4']);
    result.tap('按钮_确定');
    await game.until(() => ladder.text('文本_我的排名') === `我的排名：${place}`);
});

test('a rival who has lost his place meanwhile is not challenged', async () => {
    const game = await TestGame.enter('city');
    const ladder = await enterLadder(game);
    const place = Number(ladder.text('list.1.文本_排名'));
    const other = await game.world.enter('city');
    // Changes the place on the server while the list on the screen still shows the old rival, so
    // the challenge goes out with outdated data.
    game.world.game.change(({ state }) => void (state.world.ladder[place] = other.records.CmdRole.id));
    ladder.tap('list.1.按钮_挑战');
    // The new name appears without another tap because the challenge itself has the ladder asked
    // for anew.
    await game.until(() => ladder.text('list.1.文本_名称') === other.records.CmdRole.name);
    expect(ladder.at('list').visible).toBe(true);
});

test('a battle that can not be shown is not fought', async () => {
    const game = await TestGame.enter('city');
    const ladder = await enterLadder(game);
    ladder.tap('list.1.按钮_挑战');
    const lineUp = await game.screen('DuplicateArenaSelectHero');
    // Its bundle is lost on the way.
    vi.spyOn(DI.CtrlMgr, 'getCtrlBattle').mockResolvedValueOnce(null!);
    // Nothing is meant to happen here, so there is no change to wait for. The time gives a wrongly
    // sent fight the chance to reach the server and be counted.
    lineUp.tap('按钮_挑战');
    await game.run(500);
    expect(game.world.game.state.roles[DI.CacheMgr.getCmdRole()!.id]!.ladder.fought).toBe(0);
});

test('whoever has no tries left finds new ones at midnight', async () => {
    // Five fights use up the tries of a day, which is why the text starts at 0 and returns to 5.
    const game = await TestGame.enter('city', ({ role }) => void (role.ladder.fought = 5));
    const ladder = await enterLadder(game);
    // Picks the number out from between the colour tags: of a text ending in ]0[/color] it leaves
    // 0.
    const tries = (): string => ladder.text('文本_次数').replace(/.*\](\d+)\[.*/, '$1');
    expect(tries()).toBe('0');
    game.world.game.change((turn) => runGm(turn, 'hour 00:00'));
    await game.until(() => tries() === '5');
});

test('a list that does not come is offered again, and after a lost connection it comes by itself', async () => {
    const game = await TestGame.enter('city');
    const { CompeteIndex } = families;
    // Refuses the first request of the ladder, and the real handler is put back as soon as the
    // layer is open, so that the retry below succeeds.
    families.CompeteIndex = () => refuse('waitAMoment');
    const ladder = await game.open('DuplicateArenaMain');
    families.CompeteIndex = CompeteIndex;
    const offer = ladder.proxy.ui!.container.getChild('offer')!;
    // Presses and holds: the offer grows under the finger, and the call without a position lets go
    // again.
    await game.hold(667, 375);
    expect(offer.scaleX).toBeGreaterThan(1);
    await game.hold();
    expect(offer.scaleX).toBe(1);
    ladder.tap('offer.btn_retry');
    await game.until(() => !ladder.proxy.ui!.container.getChild('offer'));

    const place = Number(ladder.text('list.1.文本_排名'));
    for (const session of game.world.game.sessions) session.close();
    // Done after the sessions are closed, so the new place can reach the screen just through a new
    // connection and a fresh reply.
    game.world.game.change(({ state }) => void (state.world.ladder[place] = DI.CacheMgr.getCmdRole()!.id));
    await game.until(() => ladder.text('文本_我的排名') === `我的排名：${place}`);
});
