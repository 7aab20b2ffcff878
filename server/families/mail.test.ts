import { expect, test } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '../player/goods';
import { sendRewards } from '../player/mail';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const ITEM = 210002;
const diamonds = (number: number) => ({ resId: roleProperty.diamond, number });

const send = (world: TestWorld, player: Player, ...goods: Parameters<typeof sendRewards>[1]): void =>
    world.game.change((turn) => sendRewards(turn.as(player.records.CmdRole.id), goods, '奖励', '给你的'));
const mailsOf = async (player: Player) => (await player.ask('MailList')).tlCmdMailView;
const badge = ({ records }: Player): number => records.CmdRemind[3]?.number ?? 0;

test('a reward waits in its mail until it is taken, once', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await player.ask('MailTakeRewardAll');
    await player.ask('MailDelete');
    expect([await mailsOf(player), badge(player)]).toEqual([[], 0]);

    const { diamond } = player.records.CmdRole;
    send(world, player, diamonds(20), diamonds(10));
    const [mail] = await mailsOf(player);
    expect(JSON.parse(mail!.content)).toEqual({ text: '给你的', goods: [diamonds(30)] });
    await player.ask('MailRead', { id: mail!.id });
    expect((await player.ask('MailDelete')).id).toEqual([]);
    expect([player.records.CmdRole.diamond, badge(player)]).toEqual([diamond, 1]);

    const taken = await Promise.allSettled([player.ask('MailTakeRewardAll'), player.ask('MailTakeRewardAll')]);
    expect(taken.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
    await expect(player.ask('MailTakeReward', { id: mail!.id })).rejects.toThrow('奖励已领取');
    expect([player.records.CmdRole.diamond, badge(player)]).toEqual([diamond + 30, 0]);
    expect((await player.ask('MailDelete')).id).toEqual([mail!.id]);
    world.check();
});

test('what a player cannot hold stays in the mail', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => void grant(turn, [{ resId: ITEM, number: 2 ** 31 - 11 }]));
    await player.ask('MailTakeRewardAll');
    send(world, player, { resId: ITEM, number: 20 }, diamonds(20));
    const { tlCmdGoods, cmdMail } = await player.ask('MailTakeReward', { id: (await mailsOf(player)).at(-1)!.id });
    expect(tlCmdGoods).toMatchObject([{ id: roleProperty.diamond, number: '20' }]);
    expect(cmdMail.cmdMailView).toMatchObject({ hasReward: true, takeReward: false });
    await expect(player.ask('MailTakeRewardAll')).rejects.toThrow('放不下了，先用掉一些');
    expect(badge(player)).toBe(1);
    world.check();
});

test('a full mailbox loses its oldest mails, but none in which something waits', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const [welcome] = await mailsOf(player);
    for (let i = 0; i < 60; i++) send(world, player, diamonds(1));
    await player.ask('MailTakeReward', { id: (await mailsOf(player))[1]!.id });
    for (let i = 0; i < 45; i++) send(world, player, diamonds(1));
    const mails = await mailsOf(player);
    expect(mails).toHaveLength(105);
    expect([mails[0]!.id, mails[1]!.id]).toEqual([welcome!.id, welcome!.id + 2]);
    world.check();
});
