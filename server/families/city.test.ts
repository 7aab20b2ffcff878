/*
 * Tests what cities bring to the members of a force and what officers may order there. Each test
 * builds its own world with start, moves cities between forces by GM lines and then compares what
 * different players get: one who was there, one who came later, one of another force. The order of
 * the steps matters, since rewards depend on who had entered before a city fell.
 */
import { expect, test } from 'vitest';
import { CityType, NOBODY, Take } from '#app/game/model/world/cityRules';
import { GameOrder } from '#app/game/model/world/orderRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '../player/goods';
import { runGm } from '../gm';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const HOUR = 3_600_000;

async function start() {
    const world = new TestWorld();
    const { ref, state } = world.game;
    // Finds the first city of a type that a force holds at this moment, so it has to be asked
    // before the test moves cities.
    const cityOf = (type: CityType, force: number): number =>
        ref.RefMgrcity.getRefAll().find(({ id, cityType }) => {
            return cityType === type && state.world.CmdWorldCity[id]!.force === force;
        })!.id;
    // Runs a GM line in the name of the player, then lets the world go on by 0 ms before the test
    // looks at the records.
    const gm = (player: Player, line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
        return world.pass(0);
    };
    return { world, cityOf, gm };
}

test('a city that falls gives each of the winners its reward once, and newcomers none', async () => {
    const { world, cityOf, gm } = await start();
    const [town, held] = [cityOf(CityType.town, NOBODY), cityOf(CityType.town, 1)];
    const player = await world.enter('city');
    // A city that its force held from the start gives no reward; it counts as taken already.
    await expect(player.ask('CityTakeOccupyReward', { cityId: held })).rejects.toThrow('奖励已领取');
    await expect(player.ask('CityTakeOccupyReward', { cityId: town })).rejects.toThrow(
        '这座城不属于本阵营，拿下它再来',
    );
    await gm(player, `take ${town} 1`);
    expect(player.records.CmdWorldCity[town]).toMatchObject({ force: 1, take: Take.notYet, firstOccupy: true });
    // The city is won, but there is nothing to fetch until the clear line has run.
    await expect(player.ask('CityTakeOccupyReward', { cityId: town })).rejects.toThrow('暂无');
    await gm(player, `clear ${town}`);
    expect((await player.ask('CityTakeOccupyReward', { cityId: town })).tlCmdGoods).toHaveLength(2);
    await expect(player.ask('CityTakeOccupyReward', { cityId: town })).rejects.toThrow('奖励已领取');

    const newcomer = await world.enter('city');
    // Whoever enters after the fall finds the reward marked as taken.
    expect(newcomer.records.CmdWorldCity[town]!.take).toBe(Take.taken);

    // Lost and won again, it gives a reward again, to both.
    await gm(player, `take ${town} 2`);
    await gm(player, `take ${town} 1`);
    for (const one of [player, newcomer]) {
        await gm(one, `clear ${town}`);
        await one.ask('CityTakeOccupyReward', { cityId: town });
    }
    world.check();
});

test('diamonds wait in a city from the hour on in which somebody can fetch them', async () => {
    const { world, cityOf, gm } = await start();
    const player = await world.enter('city');
    const cityId = cityOf(CityType.diamonds, NOBODY);
    await gm(player, `take ${cityId} 1`);
    await expect(player.ask('CityTakeDiamond', { cityId })).rejects.toThrow('暂无');
    // Two hours bring 20 diamonds, which is ten an hour.
    await world.pass(2 * HOUR);
    const newcomer = await world.enter('city');
    expect((await player.ask('CityTakeDiamond', { cityId })).tlCmdGoods).toEqual([
        { id: roleProperty.diamond, number: '20' },
    ]);
    // The player has just emptied his share, and the newcomer's begins only with his arrival, so
    // neither finds any.
    for (const one of [player, newcomer]) {
        await expect(one.ask('CityTakeDiamond', { cityId })).rejects.toThrow('暂无');
    }
    await world.pass(24 * HOUR);
    // At ten an hour a whole day would make 240, but no more than 120 are waiting.
    expect((await newcomer.ask('CityTakeDiamond', { cityId })).tlCmdGoods[0]!.number).toBe('120');
    world.check();
});

test('orders and marks are for officers to give, and for their force to see', async () => {
    const { world, cityOf, gm } = await start();
    const [officer, member] = [await world.enter('city'), await world.enter('city')];
    const enemy = await world.enter('city', ({ role }) => void (role.CmdRole.force = 2));
    const [town, own] = [cityOf(CityType.town, NOBODY), cityOf(CityType.town, 1)];
    const siege = { cityId: town, type: GameOrder.SIEGE };
    await expect(officer.ask('CityPublishGameOrder', siege)).rejects.toThrow('权限不足');
    await expect(officer.ask('CitySign', { cityId: town, type: 6 })).rejects.toThrow('权限不足');
    await gm(officer, 'officer 1');
    // Each of these pairs is wrong in its own way: a siege of an own city, a garrison in one that
    // isn't held, and two building orders that don't belong to a town.
    for (const [cityId, type] of [
        [own, GameOrder.SIEGE],
        [town, GameOrder.GARRISON],
        [own, GameOrder.ADMINISTRATION],
        [own, GameOrder.TRAINING],
    ] as const) {
        await expect(officer.ask('CityPublishGameOrder', { cityId, type })).rejects.toThrow('不能发布');
    }
    const { diamond } = officer.records.CmdRole;
    // Looks like markup and has to come back unchanged.
    const notice = '[color=#f00]<b>';
    await officer.ask('CitySign', { cityId: town, type: GameOrder.ATTACK_MARK, notice });
    await officer.ask('CityPublishGameOrder', siege);
    await expect(officer.ask('CityPublishGameOrder', siege)).rejects.toThrow('正在生效');
    // Covers the mark, the siege and the refused repetition together: only the siege has cost
    // anything.
    expect(diamond - officer.records.CmdRole.diamond).toBe(100);
    expect(member.last.CmdWorldCityOrderBroMsg).toEqual(siege);
    expect(enemy.last.CmdWorldCityOrderBroMsg).toBeUndefined();
    const ordersOf = ({ records }: Player) =>
        records.CmdWorldCity[town]!.tlCmdWorldCityOrder.map((order) => [order.type, order.notice]);
    // The siege stands first although the mark was given before it, since orders are put in front
    // and marks at the end. The other force sees neither.
    expect([ordersOf(member), ordersOf(enemy)]).toEqual([
        [
            [GameOrder.SIEGE, undefined],
            [GameOrder.ATTACK_MARK, notice],
        ],
        [],
    ]);
    await expect(officer.ask('CitySign', { cityId: town, type: 7, notice: 'x'.repeat(17) })).rejects.toThrow(
        '不能超过',
    );
    // Type 0 removes the mark and leaves the siege.
    await officer.ask('CitySign', { cityId: town, type: 0 });
    expect(ordersOf(member)).toEqual([[GameOrder.SIEGE, undefined]]);
    // Once the city belongs to the force, the siege order is gone.
    await gm(officer, `take ${town} 1`);
    expect(ordersOf(member)).toEqual([]);
    world.check();
});

test('an order to train faster halves the time of the whole force for a while, three times a day', async () => {
    const { world, gm } = await start();
    // Gives enough diamonds for several orders, so that none fails for its price.
    const rich = await world.enter('city', (turn) => void grant(turn, [{ resId: roleProperty.diamond, number: 1000 }]));
    const member = await world.enter('city');
    await gm(rich, 'officer 3');
    await rich.ask('ForcePublishProduceOrder');
    await expect(rich.ask('ForcePublishProduceOrder')).rejects.toThrow('正在生效');
    const [barracks] = Object.values(member.records.CmdBuilding).filter(({ resId }) => resId === 310001);
    await member.ask('BuildingSoldierProduce', { buildingId: barracks!.resId, number: 10 });
    const { soldierProduceStartTime, soldierProduceEndTime } = member.records.CmdBuilding[310001]!;
    // Ten soldiers take 5000 ms under the order, half of the usual 10,000. The member who trains
    // isn't the one who gave it.
    expect(soldierProduceEndTime! - soldierProduceStartTime!).toBe(5000);
    for (let times = 2; times <= 3; times++) {
        await gm(rich, 'skip 21600');
        // The answer counts the orders of the day, so it starts again at 1 once the clock has
        // passed midnight.
        expect((await rich.ask('ForcePublishProduceOrder')).num).toBe(
            world.game.now < Date.UTC(2026, 0, 6) ? times : 1,
        );
    }
    world.check();
});

test('the goals of a force reward its members one by one', async () => {
    const { world, gm } = await start();
    const player = await world.enter('city');
    const [first, second] = world.game.ref.RefMgrforce.getRef('id', 1)!.city as [number, number];
    expect(await player.ask('ForceCityInfo')).toEqual({ tlCityId: [] });
    // The goals are reached in the wrong order, and the first is lost again at once; it still
    // counts as reached.
    await gm(player, `take ${second} 1`);
    await gm(player, `take ${first} 1`);
    await gm(player, `take ${first} 2`);
    expect(await player.ask('ForceCityInfo')).toEqual({ cityId: first, tlCityId: [] });
    // Rewards are fetched in the order of the goals, so the second has to wait for the first.
    await expect(player.ask('ForceTakeCityReward', { cityId: second })).rejects.toThrow('暂无');
    // Each answer names the next goal to fetch, and none when nothing is left.
    expect((await player.ask('ForceTakeCityReward', { cityId: first })).cityId).toBe(second);
    expect((await player.ask('ForceTakeCityReward', { cityId: second })).cityId).toBeUndefined();
    const newcomer = await world.enter('city');
    // For a newcomer, goals reached before he came are listed as done, with nothing to fetch.
    expect(await newcomer.ask('ForceCityInfo')).toEqual({ tlCityId: [first, second] });
    world.check();
});
