import { expect, test } from 'vitest';
import { Post } from '#app/game/model/main/postRules';
import type { Input } from '#platform/ui/text/Input';
import { runGm } from '#server/gm';
import { settle } from '#server/people/population';
import { TestGame } from '#tests/TestGame';

test('the president writes to all, takes a post from somebody, and gives it to somebody else', async () => {
    const game = await TestGame.enter('city', (turn) => {
        settle(turn);
        runGm(turn, `officer ${Post.president}`);
    });
    const main = await game.open('ForceMain');
    expect(main.text('text_president_name')).toBe('P1');
    const notice = main.at<Input>('com_gonggao.text_gonggao');
    const write = async (text: string): Promise<string> => {
        main.tap('btn_edit');
        notice.text = text;
        notice.blur();
        await game.run(200);
        return notice.text;
    };
    expect(await write(' [color=#f00]<b> ')).toBe('[color=#f00]<b>');
    // What can't stand there gives way to the last one.
    expect(await write('  ')).toBe('[color=#f00]<b>');
    expect(await write('长'.repeat(61))).toBe('[color=#f00]<b>');

    main.tap('btn_force_officer');
    const officers = await game.screen('ForceOfficer');
    const head = `com_officer${Post.personnel}`;
    const former = officers.text(`${head}.text_name`);
    officers.tap(head);
    (await game.screen('ForceOfficerInfo')).tap('btn_remove');
    await game.run(500);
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

test('whoever sends two heroes to a rally watches them, and finds a box and the next level when they are back', async () => {
    const game = await TestGame.enter('late');
    const screen = await game.open('ForceZombieAttack');
    screen.tap('list.2');
    expect(screen.page('list.2.选中')).toBe('否');
    screen.tap('按钮_加入集结');
    const heroes = await game.screen('ForceJoin');
    heroes.tap('list_player.1');
    heroes.tap('list_player.2');
    heroes.tap('btn_sure');
    await game.run(300);
    expect([screen.text('按钮_加入集结.title'), screen.text('list.1.text_state')]).toEqual(['查看集结', '已加入']);
    await game.sleep(600_000);
    await game.run(1000);
    expect([screen.text('按钮_加入集结.title'), screen.page('战斗中')]).toEqual(['观战', '是']);
    await game.run(16_000);
    expect([screen.page('com_box1.空闲'), screen.text('com_box1.text_time')]).toEqual([
        '否',
        expect.stringMatching('02:59:5'),
    ]);
    screen.tap('list.2');
    await game.run(300);
    expect([screen.page('list.2.选中'), screen.text('按钮_加入集结.title')]).toEqual(['是', '加入集结']);
});
