/*
 * Follows rewards through the mailbox: how they wait, are taken, fail to fit, join each other and
 * outlive older mails. The helpers send mail from inside a turn of the game, while the tests read
 * and take it through the player's own requests. The badge is compared along the way, since it has
 * to agree with what still waits.
 */
import { expect, test } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import { DAY } from '#app/utils/dayRules';
import { grant } from '../player/goods';
import { sendMail, sendRewards } from '../player/mail';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const ITEM = 210002;
const diamonds = (number: number) => ({ resId: roleProperty.diamond, number });

const send = (world: TestWorld, player: Player, ...goods: Parameters<typeof sendRewards>[1]): void =>
    world.game.change((turn) => sendRewards(turn.as(player.records.CmdRole.id), goods, '奖励', '给你的'));
const mailsOf = async (player: Player) => (await player.ask('MailList')).tlCmdMailView;
/**
 * A player without such a record counts as having nothing to look at.
 */
const badge = ({ records }: Player): number => records.CmdRemind[3]?.number ?? 0;

test('a reward waits in its mail until it is taken, once', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    // Empties the mailbox that the player starts with, so the badge and the list below speak of
    // the new mail alone.
    await player.ask('MailTakeRewardAll');
    await player.ask('MailDelete');
    expect([await mailsOf(player), badge(player)]).toEqual([[], 0]);

    const { diamond } = player.records.CmdRole;
    send(world, player, diamonds(20), diamonds(10));
    const [mail] = await mailsOf(player);
    // Two entries of the same goods are put together: 20 + 10 = 30.
    expect(JSON.parse(mail!.content)).toEqual({ text: '给你的', goods: [diamonds(30)] });
    await player.ask('MailRead', { id: mail!.id });
    // The mail has been read, but its reward still waits, so nothing is deleted and the badge
    // stays at 1.
    expect((await player.ask('MailDelete')).id).toEqual([]);
    expect([player.records.CmdRole.diamond, badge(player)]).toEqual([diamond, 1]);

    // Both requests are under way together and just one may succeed. allSettled keeps the refusal
    // as a result, so the diamonds can then be checked: 30 more, not 60.
    const taken = await Promise.allSettled([player.ask('MailTakeRewardAll'), player.ask('MailTakeRewardAll')]);
    expect(taken.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
    await expect(player.ask('MailTakeReward', { id: mail!.id })).rejects.toThrow('奖励已领取');
    expect([player.records.CmdRole.diamond, badge(player)]).toEqual([diamond + 30, 0]);
    expect((await player.ask('MailDelete')).id).toEqual([mail!.id]);
    world.check();
});

test('what a player cannot hold stays in the mail', async () => {
    const world = new TestWorld();
    // Leaves room for 10 more below the largest signed 32-bit number, 2147483647, so the 20 sent
    // next do not fit.
    const player = await world.enter('city', (turn) => void grant(turn, [{ resId: ITEM, number: 2 ** 31 - 11 }]));
    await player.ask('MailTakeRewardAll');
    send(world, player, { resId: ITEM, number: 20 }, diamonds(20));
    const { tlCmdGoods, cmdMail } = await player.ask('MailTakeReward', { id: (await mailsOf(player)).at(-1)!.id });
    // The diamonds arrive although the item does not, and no part of the item is handed over. The
    // mail therefore still counts as not taken.
    expect(tlCmdGoods).toMatchObject([{ id: roleProperty.diamond, number: '20' }]);
    expect(cmdMail.cmdMailView).toMatchObject({ hasReward: true, takeReward: false });
    await expect(player.ask('MailTakeRewardAll')).rejects.toThrow('放不下了，先用掉一些');
    expect(badge(player)).toBe(1);
    world.check();
});

test('a full mailbox loses its oldest mails, but none that nobody has read, or in which something waits', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const [welcome] = await mailsOf(player);
    const sendAll = (from: number, to: number, goods: Goods[] = []): void =>
        world.game.change((turn) => {
            for (let i = from; i < to; i++) sendMail(turn, `第${i}封`, '', goods);
        }, player.records.CmdRole.id);
    sendAll(1, 30);
    sendAll(30, 60, [diamonds(1)]);
    // At place 1 is a plain mail, at place 30 the first one with a diamond. Both are now read, but
    // only the plain one is free to go.
    for (const place of [1, 30]) await player.ask('MailRead', { id: (await mailsOf(player))[place]!.id });
    sendAll(60, 105);
    const mails = await mailsOf(player);
    // 1 + 29 + 30 + 45 = 105 mails came in and one was dropped. The second id left is the welcome
    // mail's plus 2, so the one that went is the plain mail that was read.
    expect(mails).toHaveLength(104);
    expect([mails[0]!.id, mails[1]!.id]).toEqual([welcome!.id, welcome!.id + 2]);
    world.check();
});

test('rewards that come again before the player has looked join the first ones', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    for (const number of [1, 2, 3]) {
        send(world, player, diamonds(number));
        await world.pass(DAY);
    }
    const isOurs = ({ title }: { title: string }): boolean => title === '奖励';
    const [mail, ...more] = (await mailsOf(player)).filter(isOurs);
    // The text keeps the day of the first reward, while the goods add up over three days: 1 + 2 +
    // 3 = 6.
    const text = '给你的\n1月5日以来没取的，也都在里面。';
    expect([JSON.parse(mail!.content), more]).toEqual([{ text, goods: [diamonds(6)] }, []]);
    // Once read, the mail takes in nothing more, so the next reward opens a second one.
    await player.ask('MailRead', { id: mail!.id });
    send(world, player, diamonds(4));
    expect((await mailsOf(player)).filter(isOurs)).toHaveLength(2);
});
