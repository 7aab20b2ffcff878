/*
 * Follows cities through time: buildings earn gold in cycles, levels and stars rise, barracks
 * train, and requests against the rules are refused. A test enters a prepared player, asks, lets
 * the clock run and compares what has changed. The sums rest on the exact seconds that pass, and
 * those of one step often carry over into the next. The records are read again after requests
 * without being fetched anew, so they follow the player's state. The last test runs one prepared
 * city against a table of refusals.
 */
import { writeAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import { expect, test } from 'vitest';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { Requests } from '#protobuf/messages';
import { addBuilding } from '../player/buildings';
import { grant, spend } from '../player/goods';
import { TestWorld } from '../testing/TestWorld';

const SCRAPYARD = 300001;
const SAWMILL = 300002;
const CABIN = 302001;
const INFANTRY = 310001;
const HALL = 320001;
const SCRAPYARD_PIECES = 400001;
const SAWMILL_PIECES = 400002;
const MINUTES_5 = 211001;
const HOUR = 3_600_000;

test('a city earns, grows and trains soldiers', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const { CmdBuilding, CmdSoldier, CmdRole } = player.records;
    await player.ask('BuildingUpLot', { buildingId: SCRAPYARD, lot: 7 });
    await world.pass(64_000);
    // The level costs gold, but nothing that was earned before.
    await player.ask('BuildingLevelUp', { buildingId: SCRAPYARD });
    await world.pass(10_000);
    const before = BigInt(CmdRole.gold);
    const { tlCmdBuildingCollect } = await player.ask('BuildingCollect');
    // A cycle lasts ten seconds. The six that ended before the level rose pay 50 each, the seventh
    // ends at 70 seconds and pays 100: 300 + 100 = 400.
    expect(tlCmdBuildingCollect).toEqual([{ resId: SCRAPYARD, gold: '400' }]);
    expect(BigInt(CmdRole.gold) - before).toBe(400n);
    // The cycle under way goes on.
    await world.pass(6000);
    // The cycle that began at 70 seconds ends at 80, so collecting at 74 must not have started it
    // anew.
    expect((await player.ask('BuildingCollect')).tlCmdBuildingCollect).toEqual([{ resId: SCRAPYARD, gold: '100' }]);
    // The player's own level follows his buildings.
    expect(CmdBuilding[HALL]!.level).toBe(2);

    const soldiers = CmdSoldier[500001]!.number;
    await player.ask('BuildingSoldierProduce', { buildingId: INFANTRY, number: 500 });
    // 500 soldiers take 500 seconds. Five minutes off leave 200, so after 199 they are still in
    // training and one second later they have arrived.
    await player.ask('BuildingSpeedUpProductSoldier', { buildingId: INFANTRY, itemId: MINUTES_5, number: 1 });
    await world.pass(199_000);
    expect(CmdBuilding[INFANTRY]!.number).toBe(500);
    await world.pass(1000);
    expect([CmdSoldier[500001]!.number - soldiers, CmdBuilding[INFANTRY]!.number]).toEqual([500, 0]);
    const { diamond } = CmdRole;
    // Training that is finished at once costs diamonds instead of time: two for these 90.
    await player.ask('BuildingSoldierProduce', { buildingId: INFANTRY, number: 90, immediately: true });
    expect([CmdSoldier[500001]!.number - soldiers, diamond - CmdRole.diamond]).toEqual([590, 2]);
    world.check();
});

test('nobody collects for more than eight hours, however many midnights pass', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    await player.ask('BuildingUpLot', { buildingId: SCRAPYARD, lot: 7 });
    await world.pass(72 * HOUR);
    const { tlCmdBuildingCollect } = await player.ask('BuildingCollect');
    // Eight hours at 5 gold a second make 144,000, although 72 hours have passed.
    expect(tlCmdBuildingCollect).toEqual([{ resId: SCRAPYARD, gold: String(8 * 3600 * 5) }]);
    world.check();
});

test('fragments make a building, which takes the place of another, and that one pays out what it had earned', async () => {
    const world = new TestWorld();
    // The 60 pieces are just enough to make the building and give it its first star, which leaves
    // 0.
    const player = await world.enter('city', (turn) => grant(turn, [{ resId: SAWMILL_PIECES, number: 60 }]));
    const { CmdBuilding, CmdFragment } = player.records;
    await player.ask('BuildingUpLot', { buildingId: SCRAPYARD, lot: 7 });
    await world.pass(10_000);
    await player.ask('BuildingCompose', { fragmentId: SAWMILL_PIECES });
    expect(player.heard.at(-1)).toBe('CmdBuildingResIdBroMsg');
    await player.ask('BuildingStarUp', { buildingId: SAWMILL });
    expect([CmdFragment[SAWMILL_PIECES]!.number, CmdBuilding[SAWMILL]!.star]).toEqual([0, 1]);
    const before = BigInt(player.records.CmdRole.gold);
    await player.ask('BuildingChange', { buildingId: SCRAPYARD, targetBuildingId: SAWMILL });
    // One full cycle of ten seconds had earned 50 that nobody had collected, and the exchange pays
    // it out.
    expect(BigInt(player.records.CmdRole.gold) - before).toBe(50n);
    expect([CmdBuilding[SCRAPYARD]!.lot, CmdBuilding[SAWMILL]!.lot]).toEqual([0, 7]);
    await world.pass(10_000);
    // Only the new building earns now; the one taken off its lot adds nothing.
    expect((await player.ask('BuildingCollect')).tlCmdBuildingCollect).toEqual([{ resId: SAWMILL, gold: '100' }]);
    world.check();
});

test('the bank pays so many taps a day', async () => {
    const world = new TestWorld();
    const player = await world.enter('new');
    await player.ask('BuildingUnlockLot', { lot: 17 });
    await player.ask('BuildingBankProduce', { number: 1990 });
    // Only ten of these twenty taps still count: 2000 at 50 gold make 100,000. Going over the
    // limit is cut short, and only a request with no taps left is refused.
    await player.ask('BuildingBankProduce', { number: 20 });
    expect(player.records.CmdRole.gold).toBe('100000');
    await expect(player.ask('BuildingBankProduce', { number: 1 })).rejects.toThrow('今日取款次数已用完');
    await world.pass(24 * HOUR);
    await player.ask('BuildingBankProduce', { number: 1 });
    // The day's count begins again at 1 and doesn't go on from 2000.
    expect(player.records.CmdTaskType[enumCondition.bankTaps]!.number).toBe(1);
    world.check();
});

test('barracks go on by themselves until they are full', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        // Plenty of food, so that the room for soldiers sets the limit and not the supplies.
        grant(turn, [
            { resId: 500001, number: 500 },
            { resId: roleProperty.supplies, number: 1_000_000 },
        ]);
    });
    await player.ask('RoleAutoProduce', { autoProduce: 1 });
    await world.pass(4 * HOUR);
    const { CmdBuilding, CmdSoldier } = player.records;
    // At 15,000 training stops, and no batch is left waiting in the barracks.
    expect([CmdSoldier[500001]!.number, CmdBuilding[INFANTRY]!.number]).toEqual([15_000, 0]);
    world.check();
});

test('they leave out what the player doesn’t want, and food for other things', async () => {
    const world = new TestWorld();
    // Here without names the first kind of soldier by its index, and kept: 1 holds back 10,000
    // food, as the results below show.
    const plan = { without: [0], filled: 0, kept: 1 };
    const player = await world.enter(
        'city',
        (turn) => void spend(turn, [{ resId: roleProperty.supplies, number: 38_000 }]),
    );
    const soldiers = () => [500_001, 500_002].map((id) => player.records.CmdSoldier[id]!.number);
    const before = soldiers();
    // The whole plan travels in the single field autoProduce, so it has to be packed first.
    await player.ask('RoleAutoProduce', { autoProduce: writeAutoTrain(plan) });
    await world.pass(HOUR);
    // None of the first kind and 100 of the second: training stopped when the food was down to
    // 10,000.
    expect(soldiers().map((now, i) => now - before[i]!)).toEqual([0, 100]);
    expect(player.records.CmdRole.supplies).toBe('10000');
    world.check();
});

/**
 * Pairs a request's name with some of that request's own fields. As a union of such pairs it keeps
 * a row of the table from mixing one request's name with another's fields.
 */
type Ask = { [N in keyof Requests]: [N, Partial<Requests[N][0]>] }[keyof Requests];

// The rows rely on the city set up below: lot 2 is still closed, lot 4 is open but not for a
// cabin, and lot 1 is taken by building 302002. The million in gold shows that lot 3 costs more
// than that.
test.each<[string, Ask]>([
    ['篇章第13篇解锁科技研究所', ['TechLevelUp', { resId: 1001001 }]],
    ['篇章第6篇解锁市政厅', ['BuildingUnlockLot', { lot: 14 }]],
    ['钞票不足', ['BuildingUnlockLot', { lot: 3 }]],
    ['地块已解锁', ['BuildingUnlockLot', { lot: 15 }]],
    ['先解锁这块地', ['BuildingUpLot', { buildingId: CABIN, lot: 2 }]],
    ['不能建在该地块', ['BuildingUpLot', { buildingId: CABIN, lot: 4 }]],
    ['地块已有建筑', ['BuildingUpLot', { buildingId: CABIN, lot: 1 }]],
    ['该建筑已在地块上', ['BuildingChange', { buildingId: SCRAPYARD, targetBuildingId: 302002 }]],
    ['建筑等级已到上限，先提升军衔', ['BuildingLevelUp', { buildingId: SCRAPYARD }]],
    ['建筑星级已到上限，先提升军衔', ['BuildingStarUp', { buildingId: SCRAPYARD }]],
    ['该建筑不能升级', ['BuildingLevelUp', { buildingId: 320004 }]],
    ['已拥有该建筑', ['BuildingCompose', { fragmentId: SCRAPYARD_PIECES }]],
    ['该建筑不能训练', ['BuildingSoldierProduce', { buildingId: SCRAPYARD, number: 1 }]],
    ['它已经不在了，请重新打开界面', ['BuildingSoldierProduce', { buildingId: INFANTRY, number: 1 }]],
    ['先解锁这块地', ['BuildingBankProduce', { number: 1 }]],
])('refused: %s', async (text, [name, fields]) => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        turn.role.lots.push(1, 4, 7);
        // Level 50 and one star are already the most this new player's rank allows, so both kinds
        // of improvement are refused.
        Object.assign(addBuilding(turn, SCRAPYARD, 7), { level: 50, star: 1 });
        addBuilding(turn, 302002, 1);
        // Given no lot, so that the rows can try to place it.
        addBuilding(turn, CABIN);
        grant(turn, [{ resId: roleProperty.gold, number: 1_000_000 }]);
    });
    // A string given to toThrow needs only to be part of the message.
    await expect(player.ask(name, fields)).rejects.toThrow(text);
});
