/*
 * Tests three ways to get heroes: draws with tickets or power, sleep pods that open once, and a
 * daily auction. The draw tests compare many results with the chances and guarantees in the config
 * tables, calling the recruiting functions directly. The others send requests as players do and
 * move the clock across midnights and auction hours. Several expect a refusal by its text, and
 * follow goods through records and mails.
 */
import { expect, test } from 'vitest';
import { hourOfServerDay } from '#app/utils/eventRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { wholeOf } from '#app/ref/goodsRules';
import type { Turn } from '../Turn';
import { grant } from '../player/goods';
import { settle } from '../people/population';
import { draw, results } from '../player/recruiting';
import { TestWorld } from '../testing/TestWorld';

const TICKET = 210034;

test('draws bring what their chances promise', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const { ref } = world.game;
    const found = new Map<string, number>();
    const DRAWS = 100_000;
    world.game.change((turn) => {
        // A copy of the row with a huge number of times, so that one call makes all the draws and
        // the shared table stays as it is.
        const row = { ...ref.RefMgrdrawcard.getRef('id', 2)!, times: DRAWS };
        for (const { resId } of results(turn, row)) {
            // A draw brings either a hero or fragments of one. Where the id is already that of the
            // whole hero, it was no fragment.
            const heroId = wholeOf(resId, ref);
            const { quality } = ref.RefMgrhero.getRef('resId', heroId)!;
            // The quality picks one character of the text, counted from 0. A fragment of a hero of
            // quality 3 is therefore counted as 紫色英雄碎片, the way the shown table names it.
            const kind = `${'白绿蓝紫橙红'[quality]}色英雄${heroId === resId ? '' : '碎片'}`;
            found.set(kind, (found.get(kind) ?? 0) + 1);
        }
    }, player.records.CmdRole.id);
    const shown = ref.RefMgrdrawcardPro.getRefAll().filter(({ type }) => type === 2);
    // As many kinds as are shown: none is missing, and none turns up unannounced.
    expect(found.size).toBe(shown.length);
    for (const { goodsName, proabaility } of shown) {
        // Chances are given per thousand. 5,000 finds in 100,000 draws make 50, and up to 6 either
        // way is put down to luck.
        expect(Math.abs((found.get(goodsName)! / DRAWS) * 1000 - proabaility), goodsName).toBeLessThan(6);
    }
});

test.each([1, 2, 3])('recruiting (%i) brings one of those shown within the draws that it names', async (id) => {
    const world = new TestWorld();
    const player = await world.enter();
    const { round, heroList } = world.game.ref.RefMgrdrawcard.getRef('id', id)!;
    world.game.change((turn) => {
        let [without, found] = [0, 0];
        for (let i = 0; i < 10 * round; i++) {
            // Sets the day's count back so that the daily limit never stops the loop. Before the
            // first draw there is no entry, and the empty object takes the change instead.
            Object.assign(turn.role.draws[id] ?? {}, { today: 0 });
            // Of those whom the player has already, he gets fragments.
            for (const heroId of heroList) delete turn.role.CmdHero[heroId];
            // Gives the player exactly what the next draw costs.
            grant(turn, turn.ref.RefMgrdrawcard.getRef('id', id)!.itemConsume);
            const won = draw(turn, id);
            const isThere = won.some((goods) => heroList.includes(goods.id));
            without = isThere ? 0 : without + 1;
            found += Number(isThere);
            // At most round - 1 draws in a row may miss: with a round of 10, nine misses are
            // allowed and the tenth draw has to bring a listed hero.
            expect(without).toBeLessThan(round);
        }
        // Many come before they have to.
        expect(found).toBeGreaterThan(10);
    }, player.records.CmdRole.id);
});

test('a draw takes tickets first, and has its days', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        grant(turn, [
            { resId: TICKET, number: 1 },
            { resId: roleProperty.power, number: 10_000_000 },
        ]);
    });
    await player.ask('DrawcardAction', { id: 1 });
    // The only ticket is gone and the power untouched.
    expect([player.records.CmdItem[TICKET]!.number, player.records.CmdRole.power]).toEqual([0, '10000000']);
    for (let i = 0; i < 19; i++) await player.ask('DrawcardAction', { id: 1 });
    // One draw by ticket and 19 by power make 20, the limit of the day for this player.
    await expect(player.ask('DrawcardAction', { id: 1 })).rejects.toThrow('激活军衔特权增加抽卡次数');
    // The ticket's draw cost no power: 19 times 20,000 is 380,000, which leaves 9,620,000.
    expect(player.records.CmdRole.power).toBe(String(10_000_000 - 19 * 20_000));
    // A badge tells of tickets that can be used.
    const waiting = () => player.records.CmdRemind[CmdRemindType.drawcard]?.number;
    world.game.change((turn) => grant(turn, [{ resId: TICKET, number: 1 }]), player.records.CmdRole.id);
    // There is a ticket, but the day's draws are used up, so the badge stays at 0 until the next
    // day.
    expect(waiting()).toBe(0);
    await world.pass(86_400_000);
    expect(waiting()).toBe(1);
    await player.ask('DrawcardAction', { id: 1 });
    expect(waiting()).toBe(0);
    world.check();
});

test('a sleep pod opens once, and keeps its goods until they are taken or come by mail', async () => {
    const world = new TestWorld();
    const [player, other] = [await world.enter('new'), await world.enter('new')];
    // The other player opens his pod too but never takes the goods, for the mail checked at the
    // end.
    await other.ask('DrawcardGuideAction', { order: 0 });
    await player.ask('DrawcardGuideAction', { order: 0 });
    await expect(player.ask('DrawcardGuideAction', { order: 0 })).rejects.toThrow('已经开启');
    await expect(player.ask('DrawcardGuideAction', { order: 3 })).rejects.toThrow('防线再推进一些');
    const { tlCmdGoods } = await player.ask('DrawcardGuideReward', { order: 0 });
    expect(player.records.CmdHero[tlCmdGoods[0]!.id]).toBeDefined();
    await expect(player.ask('DrawcardGuideReward', { order: 0 })).rejects.toThrow('奖励已领取');
    // After seven days no further pod can be opened.
    await world.pass(7 * 86_400_000);
    await expect(player.ask('DrawcardGuideAction', { order: 1 })).rejects.toThrow('活动已结束');
    const heroes = () => Object.keys(other.records.CmdHero);
    expect(heroes()).toEqual([]);
    // Goes on day by day, so that each midnight is passed on its own.
    for (let midnight = 0; midnight < 2; midnight++) await world.pass(86_400_000);
    await other.openMails('没领的奖励');
    // The mail brings the same hero that the first player took from this pod himself.
    expect(heroes()).toEqual([String(tlCmdGoods[0]!.id)]);
    // What came by mail counts as taken and can't be had twice.
    await expect(other.ask('DrawcardGuideReward', { order: 0 })).rejects.toThrow('奖励已领取');
    world.check();
});

test('the hero of the day goes to whoever bids most, and everybody else gets his diamonds back', async () => {
    const world = new TestWorld();
    const { game } = world;
    game.change(settle);
    const rich = (turn: Turn) => grant(turn, [{ resId: roleProperty.diamond, number: 100_000 }]);
    const [first, second] = [await world.enter('new', rich), await world.enter('new', rich)];
    const diamonds = () => [first, second].map(({ records }) => records.CmdRole.diamond);
    // On the first day there is no auction yet, which an id of 0 tells.
    expect((await first.ask('HeroAuctionInfo')).cmdHeroAuctionInfo.id).toBe(0);
    await expect(first.ask('HeroAuctionAction', { id: 1, price: 5100 })).rejects.toThrow('已结束');

    // Milliseconds from now until an hour of the second day. Fractions are allowed and hours may
    // pass 24: 19.6 is 19:36, and 36.1 is shortly after noon on the third day.
    const at = (hour: number) => hourOfServerDay(2, hour, game.state.startDate, game.state.timeZone) - game.now;
    await world.pass(at(10));
    await expect(first.ask('HeroAuctionAction', { id: 1, price: 5000 })).rejects.toThrow('出价过低');
    await first.ask('HeroAuctionAction', { id: 1, price: 5100 });
    // The bid is paid at once, not only when the auction is won.
    expect(diamonds()).toEqual([94_900, 100_000]);
    await world.pass(600_000);
    // A rival whom nobody plays has bid more.
    expect(diamonds()).toEqual([100_000, 100_000]);
    expect(first.heard).toContain('CmdHeroAuctionRefundBroMsg');
    expect(first.last.CmdTipsBroMsg!.tips).toContain('5100');
    await second.ask('HeroAuctionAction', { id: 1, price: 9000 });
    await world.pass(at(19.6));
    // The winner has paid his 9000, and the other player has everything back.
    expect(diamonds()).toEqual([100_000, 91_000]);
    const { heroId } = game.ref.RefMgrheroAuction_5.getRef('id', 1)!;
    expect(second.records.CmdAwake[heroId + 1_000_000]).toMatchObject({ number: 1 });
    // The mail only tells of the win; the hero was already recorded without it.
    expect((await second.ask('MailList')).tlCmdMailView.at(-1)).toMatchObject({ title: '英雄拍卖', hasReward: false });
    await expect(first.ask('HeroAuctionAction', { id: 1, price: 9100 })).rejects.toThrow('已结束');

    // After the auction the player who didn't win can still buy, but only once and only for a
    // limited time.
    const buy = () => first.ask('HeroAuctionBuy', { id: 1 });
    expect((await buy()).tlCmdGoods).toEqual([{ id: heroId + 100_000, number: '300' }]);
    await expect(buy()).rejects.toThrow('已购买');
    await world.pass(at(36.1));
    await expect(second.ask('HeroAuctionBuy', { id: 1 })).rejects.toThrow('购买时间已过，明天还有一位');
    world.check();
});
