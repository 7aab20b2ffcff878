/*
 * Plays through the use of items and boxes as a player would, with asks against a TestWorld. Each
 * test hands out a known stock on entering, then compares what the answer reports with what the
 * player's records hold. Refusals are recognised by the text that the player gets to see.
 */
import { expect, test } from 'vitest';
import { grant } from '../player/goods';
import { TestWorld } from '../testing/TestWorld';

const POUCH = 210002;
const MINUTES_5 = 212002;

test('items that hold goods are turned into them, a limited number at once', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        grant(
            turn,
            [POUCH, MINUTES_5].map((resId) => ({ resId, number: 200 })),
        );
    });
    // Taken after entering and before the first use, so the difference below is the pouches'
    // alone: 3 of them bring 30000, and 200 - 3 = 197 are left.
    const gold = BigInt(player.records.CmdRole.gold);
    const { tlCmdGoods } = await player.ask('ItemUse', { resId: POUCH, number: 3 });
    expect(tlCmdGoods).toEqual([{ id: 7, number: '30000' }]);
    expect([BigInt(player.records.CmdRole.gold) - gold, player.records.CmdItem[POUCH]!.number]).toEqual([30_000n, 197]);
    for (const [resId, number, reason] of [
        [POUCH, 101, '一次用不了这么多，减少一些'],
        [POUCH, 0, '数量不对，请重新填写'],
        [MINUTES_5, 1, '它在这里用不上'],
    ] as const) {
        await expect(player.ask('ItemUse', { resId, number })).rejects.toThrow(reason);
    }
    world.check();
});

const [FILES, MANUAL] = [210105, 212001];

test('of some boxes the player takes what he likes; "use all" leaves those alone', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        // OLD is declared further down. That works because the test's body runs only once the
        // whole module has been loaded.
        grant(
            turn,
            [POUCH, OLD, FILES, MANUAL].map((resId) => ({ resId, number: 120 })),
        );
    });
    const { CmdItem, CmdFragment } = player.records;
    // The choice is read from the reference table, so the test does not depend on what the box
    // offers.
    const fragmentId = world.game.ref.RefMgritemBoxPro.getTlRef('boxResId', FILES)![0]!.resId;
    const before = CmdFragment[fragmentId]?.number ?? 0;
    await expect(player.ask('ItemUse', { resId: FILES, number: 1 })).rejects.toThrow('请选择一种奖励');
    await expect(player.ask('ItemUse', { resId: FILES, number: 1, chooseResId: 7 })).rejects.toThrow('请选择');
    const { tlCmdGoods } = await player.ask('ItemUse', { resId: FILES, number: 2, chooseResId: fragmentId });
    expect(CmdFragment[fragmentId]!.number - before).toBe(Number(tlCmdGoods[0]!.number));

    await player.ask('ItemUseAll');
    // 120 of each were handed out and 2 FILES used, so at least 118 means that "use all" did not
    // touch them.
    expect([POUCH, OLD, FILES, MANUAL].map((id) => CmdItem[id]!.number >= 118)).toEqual([false, false, true, true]);
    // Ten rounds in all have to use up the stock. It may run out sooner, and the catch swallows
    // those early refusals; the ask after the loop has to fail.
    for (let i = 0; i < 9; i++) await player.ask('ItemUseAll').catch(() => {});
    await expect(player.ask('ItemUseAll')).rejects.toThrow('没有可使用的道具');
    world.check();
});

const [OLD, BRONZE] = [210042, 210043];

test('boxes hold the first two heroes, then luck, and points that rewards use up', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        turn.role.isGuided = true;
        grant(
            turn,
            [OLD, BRONZE].map((resId) => ({ resId, number: 20 })),
        );
    });
    expect((await player.ask('GuideOpenBox')).tlCmdGoods).toEqual([{ id: 610001, number: '1' }]);
    const next = await player.ask('ItemOpenBox', { resId: BRONZE, number: 10 });
    expect(next.tlCmdGoods).toContainEqual({ id: 620011, number: '1' });
    expect(next.point).toBe(21);
    // Ten boxes brought just one more hero: what followed him was no hero.
    expect(Object.keys(player.records.CmdHero)).toEqual(['610001', '620011']);

    // 21 points less the 20 for this reward leave 1, too few for the next at 30.
    expect(await player.ask('ItemTakePointReward')).toMatchObject({ point: 1, nextPoint: 30 });
    await expect(player.ask('ItemTakePointReward')).rejects.toThrow('积分不足，再开几个宝箱');
    // 11 is refused and 10 passes, which pins the limit for one opening from both sides.
    await expect(player.ask('ItemOpenBox', { resId: OLD, number: 11 })).rejects.toThrow('一次用不了这么多，减少一些');
    await player.ask('ItemUse', { resId: OLD, number: 10 });
    expect((await player.ask('ItemBoxInfo')).point).toBe(11);
    // What two rewards need is used up for both of them.
    world.game.change((turn) => void (turn.role.boxPoints = 75), player.records.CmdRole.id);
    // The 75 points set above cover the reward at 30 and one more at 40, so 75 - 70 = 5 are left.
    const { tlCmdGoods } = await player.ask('ItemTakePointReward');
    expect([tlCmdGoods, await player.ask('ItemBoxInfo')]).toMatchObject([
        [{ id: BRONZE, number: '2' }],
        { point: 5, nextPoint: 50 },
    ]);
    // The tutorial's free box works again and again, but not for ever.
    expect((await player.ask('GuideOpenBox')).tlCmdGoods).toEqual([]);
    world.check();
});
