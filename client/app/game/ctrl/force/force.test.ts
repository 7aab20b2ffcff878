/*
 * Plays the force screens against a game server in the test, tapping and typing as a player would
 * and reading texts and pages back. Two tests deal with government: notice, posts and impeachment.
 * Two deal with rallies. Where others matter, a second player acts directly through requests, and
 * game.run or game.sleep lets time pass so that open screens can catch up before they are checked.
 */
import { expect, test } from 'vitest';
import { Post } from '#app/game/model/main/postRules';
import type { Input } from '#platform/ui/text/Input';
import { runGm } from '#server/gm';
import { settle } from '#server/people/population';
import type { Player } from '#server/testing/Player';
import { TestGame } from '#tests/TestGame';

test('the president writes to all, takes a post from somebody, and gives it to somebody else', async () => {
    const game = await TestGame.enter('city', (turn) => {
        settle(turn);
        // The president's post brings the right to edit the notice and to fill posts, both needed
        // below.
        runGm(turn, `officer ${Post.president}`);
    });
    const main = await game.open('ForceMain');
    expect(main.text('text_president_name')).toBe('P1');
    const notice = main.at<Input>('com_gonggao.text_gonggao');
    const write = async (text: string): Promise<string> => {
        main.tap('btn_edit');
        notice.text = text;
        // Leaving the field ends the editing, which sends the notice; the 200 after it leave room
        // for the reply.
        notice.blur();
        await game.run(200);
        return notice.text;
    };
    // Spaces at the ends are cut off, while markup is kept as plain characters.
    expect(await write(' [color=#f00]<b> ')).toBe('[color=#f00]<b>');
    // What can't stand there gives way to the last one.
    expect(await write('  ')).toBe('[color=#f00]<b>');
    // 61 characters are too many, and the last accepted notice comes back.
    expect(await write('长'.repeat(61))).toBe('[color=#f00]<b>');

    main.tap('btn_force_officer');
    const officers = await game.screen('ForceOfficer');
    const head = `com_officer${Post.personnel}`;
    // Kept to show at the end that the post has really gone to another person, not back to the
    // same one.
    const former = officers.text(`${head}.text_name`);
    officers.tap(head);
    (await game.screen('ForceOfficerInfo')).tap('btn_remove');
    await game.run(500);
    // The officers' screen beneath must show the vacancy without being opened again.
    expect(officers.page(`${head}.空缺`)).toBe('是');
    officers.tap(head);
    (await game.screen('ForceOfficerInfo')).tap('btn_appoint');
    const candidates = await game.screen('ForceOfficerAppoint');
    await game.run(300);
    candidates.tap('list_rank.1.btn_appoint');
    await game.run(800);
    expect(officers.page(`${head}.空缺`)).toBe('否');
    expect(officers.text(`${head}.text_name`)).not.toBe(former);
});

/** A second player of the same force, as strong, on a device of his own. */
async function another({ world }: TestGame): Promise<Player> {
    const player = await world.enter('late');
    for (const list of ['TechInfo', 'WorldMarchList'] as const) await player.ask(list);
    return player;
}

test('open screens show what another player does to the government, but never write over a notice', async () => {
    const game = await TestGame.enter('late', (turn) => {
        settle(turn);
        // A deputy may edit the notice but leaves the presidency vacant, so the screen starts
        // without a president's name.
        runGm(turn, `officer ${Post.deputy}`);
    });
    const main = await game.open('ForceMain');
    expect(main.text('text_president_name')).toBe('暂无');
    const head = await game.world.enter('city', (turn) => runGm(turn, 'becomeLeader'));
    const { name } = head.records.CmdRole;
    await head.ask('ForceModifyNotice', { notice: '今晚早点关灯' });
    // Longer than the 4000 between two requests of the main screen, so at least one refresh falls
    // into it.
    await game.run(5000);
    const notice = main.at<Input>('com_gonggao.text_gonggao');
    expect([main.text('text_president_name'), notice.text]).toEqual([name, '今晚早点关灯']);
    main.tap('btn_edit');
    notice.text = '今晚别关';
    // A refresh passes while the field is being edited, and must not bring the other player's
    // notice back.
    await game.run(5000);
    expect(notice.text).toBe('今晚别关');
    notice.blur();
    // By now the words have been sent and a further refresh has come, so what stands here is what
    // the server holds.
    await game.run(5000);
    expect(notice.text).toBe('今晚别关');

    main.tap('btn_impeach_leader');
    await game.screen('ForceImpeachLaunch');
    const rival = await another(game);
    // The panel for launching is open while somebody else launches. It has to give way to the
    // running vote by itself, without a tap.
    await rival.ask('ForceImpeachLeader');
    await game.run(5000);
    const vote = await game.screen('ForceImpeachGoing');
    // The vote names the president under attack, and the launch already counts as one voice for
    // it.
    expect([vote.text('text_name'), vote.text('text_agree_num')]).toEqual([name, '1人']);
    // All have voted by then, and it is over.
    await game.sleep(540_000);
    // When the vote is over its panel closes by itself, and the main screen below names the rival
    // as president.
    await game.run(8000);
    expect([game.top.proxy.className, main.text('text_president_name')]).toEqual([
        'ForceMain',
        rival.records.CmdRole.name,
    ]);
});

test('a panel over a rally goes on with the next one of its level, or says that it has set out', async () => {
    const game = await TestGame.enter('late');
    const other = await another(game);
    const heroId = Object.keys(other.records.CmdHero).map(Number);
    const screen = await game.open('ForceZombieAttack');
    await game.run(300);
    screen.tap('按钮_加入集结');
    const heroes = await game.screen('ForceJoin');
    // The second player joins the rally while the player still has the choice of heroes open.
    await other.ask('BanditJoin', { id: 1, heroId: heroId.slice(0, 2) });
    await game.sleep(600_000);
    // Time enough for that rally to set out and for the open panel to go on to the next one.
    await game.run(20_000);
    heroes.tap('list_player.1');
    heroes.tap('btn_sure');
    await game.run(500);
    // The heroes chosen in the same panel have joined the following rally of that level.
    expect(screen.text('list.1.text_state')).toBe('已加入');

    screen.tap('按钮_加入集结');
    await game.screen('ForceConveneArmy');
    await other.ask('BanditJoin', { id: 101, heroId: heroId.slice(0, 2) });
    await game.sleep(600_000);
    await game.run(300);
    // This time the rally sets out under the open panel and the panel closes, which leaves the
    // list of rallies on top.
    expect(game.top.proxy.className).toBe('ForceZombieAttack');
});

test('whoever sends two heroes to a rally watches them, and finds a box and the next level when they are back', async () => {
    const game = await TestGame.enter('late');
    const screen = await game.open('ForceZombieAttack');
    screen.tap('list.2');
    // The second level can't be chosen yet; the same tap at the end of the test succeeds, after
    // the first has been fought.
    expect(screen.page('list.2.选中')).toBe('否');
    screen.tap('按钮_加入集结');
    const heroes = await game.screen('ForceJoin');
    heroes.tap('list_player.1');
    heroes.tap('list_player.2');
    heroes.tap('btn_sure');
    await game.run(300);
    // One button goes through the whole rally: join, then watch the gathering, then watch the
    // fight, and join again for the next level.
    expect([screen.text('按钮_加入集结.title'), screen.text('list.1.text_state')]).toEqual(['查看集结', '已加入']);
    await game.sleep(600_000);
    await game.run(1000);
    expect([screen.text('按钮_加入集结.title'), screen.page('战斗中')]).toEqual(['观战', '是']);
    await game.run(16_000);
    // Once the heroes are back a box is in its place and counts down from nearly three hours. The
    // last digit is left open, as it depends on the exact moment.
    expect([screen.page('com_box1.空闲'), screen.text('com_box1.text_time')]).toEqual([
        '否',
        expect.stringMatching('02:59:5'),
    ]);
    screen.tap('list.2');
    await game.run(300);
    expect([screen.page('list.2.选中'), screen.text('按钮_加入集结.title')]).toEqual(['是', '加入集结']);
});
