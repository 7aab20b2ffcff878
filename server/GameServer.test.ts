import { produce } from 'immer';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import { encode, messageId } from '#framework/net/codec';
import { claim } from './player/claim';
import { families } from './families';
import { runGm } from './gm';
import { grant, grantWhatFits, spend } from './player/goods';
import { type TimerName, timers } from './rooms';
import type { Role } from './state';
import { Store } from './Store';
import { nonsense } from './testing/nonsense';
import { TestWorld } from './testing/TestWorld';

/** A timer of the tests' own. */
const TICK = 'tick' as TimerName;

const ITEM = 210001;
const SCRAPYARD = 300001;

const own = Object.keys(timers);

afterEach(() => {
    for (const name in timers) if (!own.includes(name)) delete timers[name];
    vi.restoreAllMocks();
});

test('no request breaks the world, whatever its fields', async () => {
    const world = new TestWorld();
    const player = await world.enter('late');
    for (let round = 0; round < 100; round++) {
        for (const name of Object.keys(families) as (keyof typeof families)[]) {
            // Refusals are fine.
            await player.ask(name, nonsense(`Cmd${name}ReqMsg`, player, world.dice)).catch(() => {});
        }
        await world.pass(60_000);
    }
    world.check();
});

test('a request that nobody has written is answered with its name', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    const world = new TestWorld();
    const player = await world.enter();
    await expect(player.ask('HeroFettersActive')).rejects.toThrow('未实现: CmdHeroFettersActiveReqMsg');
    // Tests fail by it.
    expect([world.game.faults, log.mock.calls.length]).toEqual([['未实现: CmdHeroFettersActiveReqMsg'], 1]);
});

test('a list longer than any screen sends is refused', async () => {
    const player = await new TestWorld().enter();
    const ask = (number: number) => player.ask('HeroInfoByNpc', { armyId: Array.from({ length: number }, () => 1) });
    await expect(ask(101)).rejects.toThrow('数量不对，请重新填写');
    await expect(ask(100)).resolves.toBeDefined();
});

test('a malformed request throws, for its connection to be closed', () => {
    const line = new TestWorld().connect();
    const messageIdOfGm = messageId('CmdSystemGmRspMsg');
    expect(() => line.send(new Uint8Array([9]))).toThrow(RangeError);
    const frame = { messageId: messageIdOfGm, clientIndex: 1, data: new Uint8Array([10, 200]) };
    expect(() => line.send(encode('ClientCmdData', frame))).toThrow(RangeError);
});

describe('connections', () => {
    test('a client that lost its connection logs in again and has the same records', async () => {
        const world = new TestWorld();
        const player = await world.enter();
        const account = await world.account(player);
        await player.ask('SystemGm', { cmd: `add ${ITEM} 5` });
        world.join(player);
        await player.ask('RoleLogin', account);
        await player.ask('RoleEnter');
        expect(player.records.CmdItem[ITEM]?.number).toBe(5);
        world.check();
    });

    test('a second connection of the same role ends the first', async () => {
        const world = new TestWorld();
        const first = await world.enter();
        const account = await world.account(first);
        const second = world.join();
        await second.ask('RoleLogin', account);
        expect(first.heard.at(-1)).toBe('CmdRoleOfflineBroMsg');
        await expect(first.ask('SystemSyncTime')).rejects.toThrow('no connection');
        await second.ask('RoleEnter');
        world.check();
    });

    test('without a role, a connection changes nothing in the world', async () => {
        const world = new TestWorld();
        const stranger = world.join();
        const before = world.game.state;
        for (const name of Object.keys(families) as (keyof typeof families)[]) {
            await stranger.ask(name, nonsense(`Cmd${name}ReqMsg`, stranger, world.dice)).catch(() => {});
        }
        // A name drawn for somebody new uses up some of its luck.
        expect(world.game.state).toEqual({
            ...before,
            world: { ...before.world, chance: world.game.state.world.chance },
        });
        world.check();
    });

    test('a connection can change to an account without a role and create one', async () => {
        const world = new TestWorld();
        const player = await world.enter();
        const account = await world.account();
        expect(await player.ask('RoleLogin', account)).toMatchObject({ status: 1 });
        await expect(player.ask('RoleEnter')).rejects.toThrow('请先登录');
        await player.ask('RoleRegister', { ...account, name: '新人', force: 2, sex: 1 });
        await player.ask('RoleEnter');
        expect(player.records.CmdRole).toMatchObject({ name: '新人', force: 2 });
        world.check();
    });

    test('a registration that could not be stored gives no role, nor the next one made', async () => {
        vi.spyOn(console, 'error').mockReturnValue();
        const world = new TestWorld();
        const account = await world.account();
        const player = world.join();
        vi.spyOn(Store.prototype, 'keep').mockImplementationOnce(() => {
            throw new Error('disk full');
        });
        const register = player.ask('RoleRegister', { ...account, name: '新人', force: 2, sex: 1 });
        await expect(register).rejects.toThrow('服务器出错');
        await world.enter();
        await expect(player.ask('RoleEnter')).rejects.toThrow('请先登录');
    });
});

describe('turns', () => {
    test('a refusal and a fault leave nothing behind', async () => {
        const world = new TestWorld();
        const player = await world.enter();
        const before = world.game.state;
        const pay = (number: number): void =>
            world.game.change((turn) => {
                claim(turn, 'signIn', 1);
                spend(turn, [{ resId: roleProperty.gold, number }]);
            }, player.records.CmdRole.id);
        expect(() => pay(1e15)).toThrow('钞票不足');
        expect(() => pay(-1)).toThrow('数量不对，请重新填写');
        expect(world.game.state).toBe(before);
        pay(1);
        expect(() => pay(1)).toThrow('奖励已领取');
        await world.pass(0);
        expect(player.records.CmdRole.gold).toBe('1999999');
        world.check();
    });

    test('developers can have goods of every kind, and all cities anew', async () => {
        const world = new TestWorld();
        const player = await world.enter('new');
        const gm = (cmd: string) => player.ask('SystemGm', { cmd });
        // An item, a building, its fragments, soldiers, a hero, his fragments and his awakening, equipment, a title.
        for (const id of [ITEM, 302001, 402001, 500001, 600001, 700001, 1600001, 1100003, 1300001])
            await gm(`add ${id} 2`);
        const { CmdItem, CmdBuilding, CmdFragment, CmdSoldier, CmdHero, CmdAwake, CmdEquip, CmdTitle } = player.records;
        expect(
            [CmdItem[ITEM], CmdFragment[402001], CmdSoldier[500001], CmdAwake[1600001]].map((one) => one?.number),
        ).toEqual([2, 2, 2, 2]);
        expect([CmdBuilding[302001], CmdHero[600001], CmdTitle[1300001]]).not.toContain(undefined);
        await gm('add 1100001 1');
        expect(CmdEquip[1100000]).toMatchObject({ resId: 1100003, quality: 3 });
        await expect(gm('add 899999 1')).rejects.toThrow('没有');

        const cities = Object.keys(player.records.CmdWorldCity).length;
        player.records.CmdWorldCity = {};
        await gm('refreshCache');
        expect(Object.keys(player.records.CmdWorldCity)).toHaveLength(cities);
        world.check();
    });

    test.each<[string, (role: Role) => void]>([
        ['goods 7: 2000000 became 5', (role) => void (role.CmdRole.gold = '5')],
        ['goods 210001', (role) => void (role.CmdItem[ITEM] = { resId: ITEM, number: 1 })],
        ['no timer named nothing', (role) => void (role.timers['nothing 0'] = { name: 'nothing', id: 0, at: 0 })],
        ["can't be stored", (role) => void (role.registerTime = NaN)],
        ['CmdHero', (role) => void (role.CmdHero[1] = { resId: 0.5 } as never)],
    ])('what must not be is not kept: %s', async (message, act) => {
        const world = new TestWorld();
        const player = await world.enter();
        const before = world.game.state;
        expect(() => world.game.change((turn) => act(turn.role), player.records.CmdRole.id)).toThrow(message);
        expect(world.game.state).toBe(before);
    });

    test('timers run in order, each at its own time, and one that fails is gone', async () => {
        vi.spyOn(console, 'error').mockReturnValue();
        const world = new TestWorld();
        const player = await world.enter();
        const { id } = player.records.CmdRole;
        const start = world.game.now;
        const ran: [number, number][] = [];
        timers[TICK] = (turn, n) => {
            ran.push([n, turn.now - start]);
            if (n === 1) turn.later(TICK, turn.now + 1500, 4);
            if (n === 2) throw new Error('tick 2 fails');
            grant(turn, [{ resId: ITEM, number: 1 }]);
        };
        world.game.change((turn) => {
            turn.later(TICK, start + 3000, 3);
            turn.later(TICK, start + 2000, 2);
            turn.later(TICK, start + 9000, 1);
            turn.later(TICK, start + 1000, 1);
        }, id);
        await player.ask('SystemGm', { cmd: 'skip 10' });
        expect(await player.ask('SystemSyncTime')).toEqual({ serverTime: start + 10_000 });
        expect(ran).toEqual([
            [1, 1000],
            [2, 2000],
            [4, 2500],
            [3, 3000],
        ]);
        expect(player.records.CmdItem[ITEM]?.number).toBe(3);
        expect(world.game.faults.splice(0)).toMatchObject([{ message: 'tick 2 fails' }]);
        expect(world.game.state.roles[id]!.timers).toEqual({});
        world.check();
    });

    test('a player who can hold no more keeps nobody from his reward, nor himself from the rest', async () => {
        const world = new TestWorld();
        const rich = await world.enter('city', (turn) => void grant(turn, [{ resId: ITEM, number: 2 ** 31 - 11 }]));
        const other = await world.enter();
        const before = rich.records.CmdRole.diamond;
        world.game.change((turn) => {
            for (const { records } of [rich, other]) {
                const goods = [ITEM, roleProperty.diamond].map((resId) => ({ resId, number: 20 }));
                grantWhatFits(turn.as(records.CmdRole.id), goods);
            }
        });
        await world.pass(0);
        expect([rich, other].map(({ records }) => records.CmdItem[ITEM]!.number)).toEqual([2 ** 31 - 11, 20]);
        expect(rich.records.CmdRole.diamond - before).toBe(20);
        world.check();
    });

    test('a clock that was set back to before the world’s first day keeps nobody from playing', async () => {
        const world = new TestWorld(0, Store.inMemory(3 * DAY));
        const player = await world.enter('city', (turn) => runGm(turn, 'recharge goods_30'));
        expect(await player.ask('RechargeContinuityGiftInfo')).toMatchObject({ round: 1 });
        world.check();
    });

    test('a clock that was weeks ahead and is set right stops no day, also while the server was off', async () => {
        const store = Store.inMemory(0);
        const ahead = new TestWorld(0, store);
        const day = (): number => ahead.game.change((turn) => turn.day);
        await ahead.pass(20.5 * DAY);
        await ahead.pass(-20 * DAY);
        expect([day(), ahead.game.now]).toEqual([21, 20.5 * DAY]);
        // An hour is no day.
        await ahead.pass(-DAY / 24);
        expect(ahead.game.now).toBeLessThan(20.5 * DAY);
        const { game } = new TestWorld(0, store);
        expect(game.now).toBe(20 * DAY);
        game.change(({ state }) => void (state.skipped += DAY));
        expect(game.change((turn) => turn.day)).toBe(22);
    });

    test('a day whose events fail is followed by the next', async () => {
        vi.spyOn(console, 'error').mockReturnValue();
        const world = new TestWorld();
        const player = await world.enter();
        const { planDay } = timers;
        timers.planDay = () => {
            throw new Error('no events');
        };
        await world.pass(DAY);
        expect(world.game.faults.splice(0)).toHaveLength(1);
        timers.planDay = planDay!;
        world.game.change(({ role }) => (role.CmdTaskType[1] = { type: 1, number: 5 }), player.records.CmdRole.id);
        await world.pass(DAY);
        expect(player.records.CmdTaskType).toEqual({});
        expect(world.game.state.world.timers).toHaveProperty('nationalWar 0');
        world.check();
    });

    test('a refused request takes nothing back that the player was told right before it', async () => {
        const world = new TestWorld();
        const player = await world.enter();
        const { CmdRole } = player.records;
        const { gold } = CmdRole;
        timers[TICK] = (turn) => void grant(turn, [{ resId: roleProperty.gold, number: 1 }]);
        world.game.change((turn) => turn.later(TICK, turn.now + 1000), CmdRole.id);
        await player.ask('SystemGm', { cmd: 'skip 1' });
        await expect(player.ask('ItemUse', { resId: ITEM, number: 0 })).rejects.toThrow('数量不对，请重新填写');
        world.game.change((turn) => spend(turn, [{ resId: roleProperty.gold, number: 1 }]), CmdRole.id);
        await world.pass(0);
        expect(CmdRole.gold).toBe(gold);
        world.check();
    });

    test('a player whose tasks make no sense any more keeps nobody from playing, himself included', async () => {
        vi.spyOn(console, 'error').mockReturnValue();
        const store = Store.inMemory(0);
        const world = new TestWorld(0, store);
        const [broken, player] = [await world.enter(), await world.enter()];
        // As after a building was taken out of the tables.
        store.state = produce(store.state, ({ roles }) => {
            const { CmdBuilding } = roles[broken.records.CmdRole.id]!;
            CmdBuilding[1] = { ...CmdBuilding[SCRAPYARD]!, resId: 1, level: 500 };
        });
        await broken.ask('SystemGm', { cmd: `add ${ITEM} 1` });
        expect(world.game.faults.splice(0)).toHaveLength(1);
        for (const { records } of [broken, player]) {
            world.game.change(({ role }) => (role.CmdTaskType[1] = { type: 1, number: 5 }), records.CmdRole.id);
        }
        await world.pass(DAY);
        expect([broken, player].map(({ records }) => records.CmdTaskType)).toEqual([{}, {}]);
        expect(broken.records.CmdItem[ITEM]?.number).toBe(1);
    });

    test('players share the world, but each has his own part of a city', async () => {
        const world = new TestWorld();
        const one = await world.enter();
        const two = await world.enter();
        const city = {
            force: 4,
            state: 0,
            tlForce: [],
            nocLevel: 1,
            tlCmdWorldCityCastellan: [],
            tlCmdWorldCityOrder: [],
            tlCmdCityBuildLevel: [],
            firstOccupy: false,
        };
        world.game.change(({ state }) => {
            for (const id of [9007, 9008]) state.world.CmdWorldCity[id] = { id, ...city };
            state.roles[one.records.CmdRole.id]!.CmdWorldCity[9007] = { take: 2 };
        });
        world.game.change(({ state }) => {
            state.world.CmdWorldCity[9007]!.force = 1;
            delete state.world.CmdWorldCity[9008];
        });
        await world.pass(0);
        expect(one.records.CmdWorldCity[9007]).toEqual({ id: 9007, ...city, force: 1, take: 2 });
        expect(two.records.CmdWorldCity[9007]).toEqual({ id: 9007, ...city, force: 1 });
        expect(9008 in two.records.CmdWorldCity).toBe(false);
        world.check();
    });
});
