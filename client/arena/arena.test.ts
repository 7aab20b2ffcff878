/*
 * Plays the arena screens in a test game with a server world, where three of the four tests bring
 * in a rival as a second player. enterRings sets the time, opens the main screen and waits for its
 * rows. After that the tests move the time on themselves, and the lengths are chosen to fall
 * before or after a certain moment, such as the end of the fights or of a meeting.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { List } from '#platform/ui/list/List';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

const [SECOND, MINUTE] = [1000, 60_000];

/** The rings on a winter evening. */
async function enterRings(time: string): Promise<[TestGame, TestScreen]> {
    const game = await TestGame.start();
    // Day and hour are set before the main screen is opened, because openLayerArenaMain loads it
    // only while the activity is on.
    for (const command of ['serverDay 4', `hour ${time}`]) game.world.game.change((turn) => runGm(turn, command));
    await game.play('city');
    const arena = await DI.CtrlMgr.getCtrlArena();
    arena.openLayerArenaMain();
    const rings = await game.screen('ArenaMain');
    // The screen is there before its data; rows appear once the server's reply has updated the
    // list.
    await game.until(() => rings.at<List>('list').itemCount);
    return [game, rings];
}

test('whoever chooses his heroes too long loses no try, and at half past ten all closes by itself', async () => {
    const [game, rings] = await enterRings('21:59');
    await game.sleep(30 * SECOND);
    await game.run(SECOND);
    rings.tap('list.1.按钮_挑战');
    const heroes = await game.screen('ArenaSelectHero');
    heroes.tap('list.1');
    // About 31 seconds have passed since 21:59, so these 30 carry the clock just over 22:00 with a
    // hero chosen but not yet sent.
    await game.sleep(30 * SECOND);
    heroes.tap('按钮_确定');
    await game.run(2 * SECOND);
    // A challenge with a reply would have unloaded the hero screen. That it is still valid, with 5
    // of 5 tries, shows that nothing was spent.
    expect([heroes.proxy.ui?.isValid, rings.text('文本_次数')]).toEqual([true, '挑战次数 5/5']);
    // From shortly after 22:00 this leads past 22:30, where the timer of the main screen calls
    // closeAll.
    await game.sleep(30 * MINUTE);
    await game.until(() => !UIMgr.instance.getProxyByName('ArenaMain'));
    expect(UIMgr.instance.getProxyByName('ArenaSelectHero')).toBeFalsy();
});

test('in the record of his own ring the player reads how he has done himself', async () => {
    const [game, rings] = await enterRings('20:00');
    rings.tap('list.1.按钮_挑战');
    const heroes = await game.screen('ArenaSelectHero');
    heroes.tap('list.1');
    heroes.tap('按钮_确定');
    const rival = await game.world.enter('city');
    // The player must hold the ring before the rival challenges, or there would be no defender and
    // no fight to record.
    await game.until(() => rings.page('list.1.擂主') === '有');
    const tlHeroIds = Object.keys(rival.records.CmdHero).slice(0, 3).map(Number);
    await rival.ask('Challenge', { arenaId: 1, tlHeroIds });
    const [fought] = (await rival.ask('SelectBattle', {})).tlCmdArenaRoleBattle;
    rings.tap('按钮_战报');
    const record = await game.screen('ArenaRecord');
    await game.until(() => record.at<List>('list').itemCount);
    const row = ['结果', '谁的', '自己'].map((name) => record.page(`list.1.${name}`));
    // The rival has attacked, so win is his and the player reads the reverse. How the fight ends
    // doesn't matter to the test.
    expect(row).toEqual([fought!.win ? '败' : '胜', '右', '是']);
});

test('whoever chooses his heroes sees who has taken the ring meanwhile, whatever the line does', async () => {
    const [game, rings] = await enterRings('20:00');
    const rival = await game.world.enter('city');
    const tlHeroIds = Object.keys(rival.records.CmdHero).slice(0, 3).map(Number);
    rings.tap('list.1.按钮_挑战');
    const heroes = await game.screen('ArenaSelectHero');
    expect(heroes.text('文本_擂主')).toBe('台上没有人');
    await game.miss(() => rival.ask('Challenge', { arenaId: 1, tlHeroIds }));
    // Waits for the text instead of a fixed time, as the new owner can come through a pushed
    // change or through a later askServer.
    await game.until(() => heroes.text('文本_擂主') === `擂主：${rival.records.CmdRole.name}`);
});

test('a ring changes hands while the player scrolls: another one that has come into its row stays as it is', async () => {
    const [game, rings] = await enterRings('20:00');
    const rival = await game.world.enter('city');
    const list = rings.at<List>('list');
    const tlHeroIds = Object.keys(rival.records.CmdHero).slice(0, 3).map(Number);
    rings.tap('list.1.按钮_挑战');
    const heroes = await game.screen('ArenaSelectHero');
    expect(heroes.text('文本_擂主')).toBe('台上没有人');
    await rival.ask('Challenge', { arenaId: 1, tlHeroIds });
    // Half of the 1,000 ms that a meeting lasts: the hero screen names the new owner already,
    // while the list still shows him as challenger before an empty ring.
    await game.run(500);
    expect(heroes.text('文本_擂主')).toBe(`擂主：${rival.records.CmdRole.name}`);
    heroes.tap('com_pub_layer.btn_close');
    expect([rings.page('list.1.挑战者'), rings.page('list.1.擂主')]).toEqual(['有', '无']);
    list.scrollToView(9);
    // With the 500 ms before, the meeting ends at a moment when the list is scrolled to ring 10,
    // which must not show a challenger of its own.
    await game.run(700);
    expect(rings.page('list.10.挑战者')).toBe('无');
    await game.run(2 * SECOND);
    list.scrollToView(0);
    await game.run(SECOND);
    // Back at the top the meeting is over: the rival has left the challenger's side, and his name
    // stands on the owner's.
    expect([rings.page('list.1.挑战者'), rings.text('list.1.文本_名字右')]).toEqual(['无', rival.records.CmdRole.name]);
});
