/*
 * Plays the line battle from the player's side in a simulated world. Requests go through `ask`,
 * and game time moves only when a case calls `world.pass`, so shots, records and timers come at
 * known moments. Battle news arrives as broadcasts: `player.last` holds the newest of each kind,
 * `player.heard` the names of those received, in order. Each case makes its own world, so none
 * depends on another.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { FENCE, RELOAD } from '#app/game/model/pve/lineRules';
import type { CmdPveBattle } from '#protobuf/messages';
import { grant } from '../player/goods';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const SERGEANT = 610001;
const TRIGGER = 212006;

/**
 * The `!` holds only once a battle record has been broadcast, so callers first let time pass or
 * look at `CmdPveBroMsg` themselves.
 */
const latest = (player: Player): CmdPveBattle => player.last.CmdPveBroMsg!.cmdPveBattle;

test('before the first hero comes, the gun alone holds the line', async () => {
    const world = new TestWorld();
    const player = await world.enter('new');
    const { cmdPveBattle, tlCmdPveHeroInfo } = await player.ask('PveInfo');
    // Empty places are sent as hero id 0 and not left out, so the client gets five entries.
    expect(tlCmdPveHeroInfo.map(({ heroResId }) => heroResId)).toEqual([0, 0, 0, 0, 0]);
    expect(cmdPveBattle).toMatchObject({ sectionId: 1, roundIndex: 1 });
    expect(cmdPveBattle.tlCmdPveBattleForce[0]!.tlCmdPveBattleHero[0]!.heroResId).toBe(FENCE);

    let hits = 0;
    let section = 1;
    // The section ends the loop; the bound of 1000 tries, 200 seconds of game time, only keeps it
    // from running forever if the section doesn't change.
    for (let i = 0; i < 1000 && section === 1; i++) {
        const { cmdPveBattleWeaponAttack: hit } = await player.ask('PveAttack');
        // A reply may come without an attack, which means that no shot was fired, so just the
        // replies that carry one are counted.
        if (hit) hits++;
        if (hit) expect(hit).toMatchObject({ actualNumber: -2, roleId: expect.any(Number) });
        await world.pass(200);
        if (player.last.CmdPveBroMsg) section = latest(player).sectionId;
    }
    // One falls in two shots, the others take 58 between them.
    expect(hits).toBeGreaterThanOrEqual(60);
    // Two shots and 58 make 60, the least that can clear the section; up to 65 pass, which leaves
    // room for a few shots to spare.
    expect(hits).toBeLessThan(66);
    expect(section).toBe(2);
    expect(player.records.CmdItem[212001]!.number).toBe(1);
    world.check();
});

test('a program that taps a hundred times a second hits no more than a quick finger', async () => {
    const world = new TestWorld();
    const player = await world.enter('new');
    await player.ask('PveInfo');
    // Runs for 6000 ms of game time whatever the pace, so the two counts can be compared: a pace
    // of 10 sends 600 requests.
    const hitsAt = async (pace: number): Promise<number> => {
        let hits = 0;
        for (let time = 0; time < 6000; time += pace) {
            if ((await player.ask('PveAttack')).cmdPveBattleWeaponAttack) hits++;
            await world.pass(pace);
        }
        return hits;
    };
    // One request for each reload time. More than 30 hits in 6000 ms are possible only while
    // `RELOAD` is under 200.
    const finger = await hitsAt(RELOAD);
    expect(finger).toBeGreaterThan(30);
    // The second run goes on in the same battle, and 600 requests may bring at most four hits more
    // than the first run did.
    expect(await hitsAt(10)).toBeLessThan(finger + 5);
});

test('heroes fight on their own while the player looks, and wait for him when he is away', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        grant(turn, [{ resId: SERGEANT, number: 1 }]);
    });
    const { cmdPveBattle } = await player.ask('PveInfo');
    // Asking again while the fight is on must give the same batch, so reopening the screen doesn't
    // start the battle anew.
    expect((await player.ask('PveInfo')).cmdPveBattle).toMatchObject({ batchId: cmdPveBattle.batchId, roundIndex: 1 });
    await player.ask('PveFromationUp', { heroResId: SERGEANT, order: 2 });
    // The sergeant is the only hero placed, so taking him down would leave the team empty.
    await expect(player.ask('PveFromationDown', { order: 2 })).rejects.toThrow('至少保留一名英雄');
    await world.pass(1000);
    const own = latest(player).tlCmdPveBattleForce[0]!.tlCmdPveBattleHero;
    // Once a hero stands in the line, the fence is gone from the own force, and the empty places
    // aren't listed either.
    expect(own.map(({ heroResId, roleId }) => [heroResId, roleId])).toEqual([[SERGEANT, player.records.CmdRole.id]]);
    // Sixty steps of a second, not one jump of a minute: a long jump counts as sleep, as the hour
    // below shows, and the fight would not go on through it.
    for (let i = 0; i < 60; i++) await world.pass(1000);
    expect(latest(player).sectionId).toBeGreaterThan(1);

    // An hour of sleep brings one record, not a thousand.
    const records = () => player.heard.filter((name) => name === 'CmdPveBroMsg').length;
    const before = records();
    await world.pass(3_600_000);
    expect(records() - before).toBe(1);

    await player.ask('PveOutBattle');
    await world.pass(60_000);
    // The count is still taken from before the hour, so 1 means that nothing at all was sent in
    // the minute after leaving.
    expect(records() - before).toBe(1);
    world.check();
});

test('every record can be played: lives go on where they were, and never rise by themselves', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => {
        turn.role.line.sectionId = 200;
    });
    await player.ask('TechInfo');
    const heroes = Object.values(player.records.CmdHero).slice(0, 5);
    // Places are numbered from 1 in requests, so the five heroes take orders 1 to 5.
    for (const [i, { resId }] of heroes.entries())
        await player.ask('PveFromationUp', { heroResId: resId, order: i + 1 });
    let { cmdPveBattle: record } = await player.ask('PveInfo');
    // What a client would believe about each soldier's life, followed from record to record under
    // the key of role, hero and soldier index.
    const lives = new Map<string, number>();
    // Differs from the first record's batch id, so that record fills the map instead of being
    // compared with it.
    let batch = 0;
    for (let i = 0; i < 200; i++) {
        for (const { tlCmdPveBattleHero } of record.tlCmdPveBattleForce) {
            for (const { roleId, heroResId, tlCmdPveBattleHeroSoldier } of tlCmdPveBattleHero) {
                for (const { soldierIndex, life, initLife } of tlCmdPveBattleHeroSoldier) {
                    const key = `${roleId} ${heroResId} ${soldierIndex}`;
                    expect(initLife).toBeGreaterThan(0);
                    // Within a batch, a record must begin with the lives that the last one and the
                    // gun left behind. A new batch brings new soldiers, so its lives are taken as
                    // they come.
                    if (record.batchId === batch) expect(life, key).toBe(lives.get(key));
                    lives.set(key, life);
                }
            }
        }
        batch = record.batchId;
        // The shot is asked for before the record's actions are replayed but entered after them,
        // so it is taken from what those actions leave.
        const { cmdPveBattleWeaponAttack: shot } = await player.ask('PveAttack');
        for (const { tlCmdPveBattleAttack } of record.tlCmdPveBattleSkillAction) {
            for (const { roleId, heroResId, targetType, actualNumber = 0, life } of tlCmdPveBattleAttack) {
                const key = `${roleId} ${heroResId} ${targetType}`;
                // `actualNumber` is signed and counts as 0 when left out: with 10 left and -4, 6
                // remain. Where the action also states `life`, it must agree with that sum.
                const after = lives.get(key)! + actualNumber;
                expect(life ?? after, key).toBe(after);
                lives.set(key, after);
            }
        }
        // The gun hits whom players see, and what it has taken doesn't come back.
        if (shot) {
            const { roleId, heroResId, targetType, actualNumber = 0, life } = shot;
            const [enemy] = record.tlCmdPveBattleForce[1]!.tlCmdPveBattleHero;
            expect([roleId, heroResId]).toEqual([enemy!.roleId, enemy!.heroResId]);
            const key = `${roleId} ${heroResId} ${targetType}`;
            // A shot that reports no life left sets the soldier to 0. Otherwise its damage is
            // taken from the replayed life, and never below 0.
            lives.set(key, life ? Math.max(lives.get(key)! + actualNumber, 0) : 0);
        }
        // The position is noted first, so that only a record heard from here on ends the wait and
        // an old one isn't played twice.
        const heard = player.heard.length;
        while (!player.heard.slice(heard).includes('CmdPveBroMsg')) await world.pass(500);
        record = latest(player);
    }
    expect(record.sectionId).toBeGreaterThan(200);
    world.check();
});

test('the gun fires by itself for a while, and its level waits for gold and rank', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => {
        // One item for each of the two calls below, since each call uses one up.
        grant(turn, [{ resId: TRIGGER, number: 2 }]);
    });
    await player.ask('TechInfo');
    await player.ask('PveInfo');
    const { cmdPveWeaponInfo } = await player.ask('PveOpenAutoAttack', { resId: TRIGGER });
    expect(cmdPveWeaponInfo.endTime - world.game.now).toBe(600_000);
    await world.pass(330);
    expect(player.last.CmdPveBattleWeaponBroMsg!.cmdPveBattleWeaponAttack.actualNumber).toBeLessThan(0);
    const more = await player.ask('PveOpenAutoAttack', { resId: TRIGGER });
    // Time adds up: 600,000 less the 330 ms already used, and another 600,000 on top.
    expect(more.cmdPveWeaponInfo.endTime - world.game.now).toBe(1_200_000 - 330);

    const poor = await world.enter('new');
    // The first raise asks for no earnings this player lacks; the second is refused until the gold
    // below has been granted, and then leads to level 3.
    await poor.ask('PveWeaponLevelUp');
    await expect(poor.ask('PveWeaponLevelUp')).rejects.toThrow('累计钞票收入不达标');
    world.game.change((turn) => {
        grant(turn.as(poor.records.CmdRole.id), [{ resId: roleProperty.gold, number: 50_000 }]);
    });
    expect((await poor.ask('PveWeaponLevelUp')).cmdPveWeaponInfo.level).toBe(3);
    // The right to automatic fire is checked before the item is looked for, so the refusal names
    // the task and not a missing item.
    await expect(poor.ask('PveOpenAutoAttack', { resId: TRIGGER })).rejects.toThrow('完成第5篇主线任务解锁机枪自动');
    world.check();
});

test('the line earns while nobody looks, up to half a day', async () => {
    const world = new TestWorld();
    const player = await world.enter('new');
    await world.pass(3_700_000);
    const info = await player.ask('PveProduceInfo');
    // 3700 seconds at 5 a second make 18,500 of each of the first two goods.
    expect(info.tlCmdGoods).toEqual([
        { id: 10, number: '18500' },
        { id: 11, number: '18500' },
        { id: 212001, number: '10' },
    ]);
    // Looking at the income takes nothing, and no time passes in between, so collecting gives just
    // what was shown.
    expect((await player.ask('PveProduceCollect')).tlCmdGoods).toEqual(info.tlCmdGoods);
    await expect(player.ask('PveProduceCollect')).rejects.toThrow('还没有收益，过一会儿再来');
    const reminder = () => player.records.CmdRemind[CmdRemindType.pve]!.number;
    expect(reminder()).toBe(0);
    // Ten minutes after collecting, enough has gathered for the reminder to come back without any
    // request from the player.
    await world.pass(10 * 60_000);
    expect(reminder()).toBe(1);
    await world.pass(48 * 3_600_000);
    // Two days have passed, but only 12 hours count: 5 × 12 × 3600 = 216,000.
    expect((await player.ask('PveProduceInfo')).tlCmdGoods[0]).toEqual({ id: 10, number: String(5 * 12 * 3600) });
    world.check();
});
