/*
 * Runs a real Net against a fake server, through requests, refusals, lost connections and their
 * recovery. Before each test a new server takes the place of `NetSocket.connect` and a new Net
 * connects to it; the test then sends requests, lets the server answer or drop the line, and moves
 * time on with `pass`. Results are read from three places: the promise of `send`, the server's
 * `asked` list and the shared `events`. Loading masks are counted throughout and have to be back
 * at zero when a test ends.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { wireTables } from '#protobuf/wireTables';
import { UpdateBeat } from '../base/UpdateBeat';
import { GameCacheMgr } from '../cache/GameCacheMgr';
import { FW } from '../FW';
import { throwAside } from '../utils/throwAside';
import { useTables } from './codec';
import { PUSH } from './frames';
import { Net } from './Net';
import { NetSocket } from './NetSocket';
import { request } from './RequestMsg';
import { FakeServer, message } from './testing/FakeServer';

// Replaced by a mock, so that a fault from a handler can be checked here instead of surfacing
// outside the test.
vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

useTables(wireTables);
class RequestHeroInfo extends request('HeroInfo') {}
class RequestRoleLogin extends request('RoleLogin') {}
class RequestSystemGm extends request('SystemGm') {}
class RequestSystemSyncTime extends request('SystemSyncTime') {}
const DONE = [message('CmdSystemGmRspMsg')];

let server: FakeServer;
let net: Net;
/** How often the loading mask is up. */
let masks: number;
/** What the game hears of the connection, and the refusals that no request takes. */
let events: unknown[];

// The server has to be in place before `connectServer`, which already connects through it. Each
// test therefore starts with an open connection and empty counts.
beforeEach(async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    masks = 0;
    events = [];
    Object.assign(FW, { CacheMgr: new GameCacheMgr(), showLoading: () => masks++, removeLoading: () => masks-- });
    for (const name of ['disconnect', 'reconnectSuccess', 'connectFail']) {
        NetSocket.msgEventProxy.addListener(name, null, () => events.push(name));
    }
    NetSocket.msgEventProxy.addListener('errorTips', null, ({ content }) => events.push(content));
    server = new FakeServer();
    NetSocket.connect = server.connect;
    net = new Net('main');
    expect(await net.connectServer()).toBe(true);
});
afterEach(() => {
    net.destroy();
    // The proxy is static and outlives the Net, so without this the listeners of earlier tests
    // would note events as well.
    NetSocket.msgEventProxy.destroy();
    // Holds for each test: however a request ended, the mask that it took was given back.
    expect(masks).toBe(0);
    vi.restoreAllMocks();
});

/** Lets frames go by, with all that follows from them. */
async function pass(seconds: number): Promise<void> {
    // One second is two beats of 500 ms, so `pass(2)` makes four. Waiting for `setImmediate` after
    // each beat lets promise callbacks run before time moves on.
    for (let beat = 0; beat < seconds * 2; beat++) {
        UpdateBeat.tick(500);
        net.update(500);
        await new Promise(setImmediate);
    }
}

// The third column is the text that `onError` gets; a row without it expects success.
test.each<[string, () => void | Promise<void>, string?]>([
    ['a response', () => server.answer(DONE)],
    ['a refusal', () => server.refuse('金币不足'), '金币不足'],
    ['a frame without the response', () => server.answer([]), 'timeout'],
    ['a closed connection', () => net.closeScoket(), 'timeout'],
])('%s ends a request once', async (_, happen, error) => {
    const onReply = vi.fn<() => void>();
    const onError = vi.fn<(text: string) => void>();
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }, null, onReply, onError));
    expect(masks).toBe(1);
    await happen();
    // Comes when the request has already ended, and must not call a handler a second time.
    server.answer(DONE);
    expect(await ending).toBe(error === undefined);
    expect(onReply).toHaveBeenCalledTimes(error === undefined ? 1 : 0);
    expect(onError.mock.calls).toEqual(error === undefined ? [] : [[error]]);
});

test('a request that cannot be sent fails at once', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    const onError = vi.fn<() => void>();
    // 1.5 is no whole number, so writing the field fails before anything is sent. The error text
    // names the message and the field, which the log is searched for below.
    expect(await net.send(new RequestHeroInfo({ roleId: 1, heroId: 1.5 }, null, null, onError))).toBe(false);
    await net.closeScoket();
    expect(await net.send(new RequestSystemGm({ cmd: 'x' }, null, null, onError))).toBe(false);
    expect(onError).toHaveBeenCalledTimes(2);
    expect(log.mock.calls.join()).toContain('CmdHeroInfoReqMsg.heroId: ');

    // What the game asks by itself meanwhile is no fault.
    log.mockClear();
    // The connection is still closed, so this fails like the request before it, but `isQuiet`
    // keeps it out of the log.
    expect(await net.send(Object.assign(new RequestSystemGm({ cmd: 'x' }), { isQuiet: true }))).toBe(false);
    expect(log).not.toHaveBeenCalled();
});

// Without an `onError` the text goes out as `errorTips`, which `beforeEach` collects in `events`.
test('a refusal that no handler takes still reaches the player', async () => {
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }));
    server.refuse('指令无效');
    expect(await ending).toBe(false);
    expect(events).toEqual(['指令无效']);
});

test('a handler hears nothing once its screen is gone, and may fail without harm', async () => {
    const screen = { destroyed: false, disabled: false, onReply: vi.fn<() => void>() };
    const ask = (): Promise<boolean> => net.send(new RequestSystemGm({ cmd: 'x' }, screen, screen.onReply));
    // The flags change between sending and answering, as when a screen closes while it waits. The
    // second round sets `destroyed` back to false, so that `disabled` is tested alone.
    for (const flags of [{ destroyed: true }, { destroyed: false, disabled: true }]) {
        const ending = ask();
        Object.assign(screen, flags);
        server.answer(DONE);
        // The request still counts as answered, even though its handler is skipped.
        expect(await ending).toBe(true);
    }
    expect(screen.onReply).not.toHaveBeenCalled();

    screen.disabled = false;
    const fault = new Error('fault');
    screen.onReply.mockThrow(fault);
    const ending = ask();
    server.answer(DONE);
    expect(await ending).toBe(true);
    expect(throwAside).toHaveBeenCalledExactlyOnceWith(fault);
});

test('answers find their requests, whatever their order; all listeners hear them first', async () => {
    const heard: unknown[] = [];
    net.addEvent('CmdSystemSyncTimeRspMsg', heard, ({ serverTime }) => heard.push(`all ${serverTime}`));
    const ask = () => net.send(new RequestSystemSyncTime(null, null, ({ serverTime }) => heard.push(serverTime)));
    const first = ask();
    // Kept now, because the next request changes the server's `index`.
    const { index } = server;
    const second = ask();
    // Both requests are still waiting, yet this kind holds no mask, unlike SystemGm.
    expect(masks).toBe(0);
    server.answer([message('CmdSystemSyncTimeRspMsg', { serverTime: 2 })]);
    server.answer([message('CmdSystemSyncTimeRspMsg', { serverTime: 1 })], index);
    expect(await Promise.all([first, second])).toEqual([true, true]);
    expect(heard).toEqual(['all 2', 2, 'all 1', 1]);
});

test('a lost connection is found again, entered again, and only then used', async () => {
    // `resume` enters the game again on a new connection; other requests wait until it has
    // succeeded.
    net.resume = async (send) => send(new RequestRoleLogin());
    server.isUp = false;
    server.loseConnection();
    await pass(2);
    // Sent while the line is down: it neither fails nor reaches the server, but waits.
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }));
    expect(events).toEqual(['disconnect']);

    server.isUp = true;
    await pass(3);
    // The login has gone out but has no answer yet, so SystemGm is still held back.
    expect(server.asked).toEqual(['RoleLogin']);
    server.answer([message('CmdRoleLoginRspMsg')]);
    await pass(1);
    expect(server.asked).toEqual(['RoleLogin', 'SystemGm']);
    server.answer(DONE);
    expect(await ending).toBe(true);
    expect(events).toEqual(['disconnect', 'reconnectSuccess']);
});

test('what was under way when the connection was lost is sent again, before anything new and under its old index', async () => {
    net.resume = async (send) => send(new RequestRoleLogin());
    const heard: string[] = [];
    const ask = (cmd: string) => net.send(new RequestSystemGm({ cmd }, null, () => heard.push(cmd)));
    const first = ask('first');
    const { index } = server;
    const second = ask('second');
    server.loseConnection();
    const third = ask('third');
    // Sends from within the event itself, the earliest moment for something new, and still has to
    // come after the repeated requests.
    NetSocket.msgEventProxy.addListener('reconnectSuccess', null, () => void net.send(new RequestHeroInfo()));
    // The next connection is lost as well, while it is being entered.
    await pass(1);
    server.loseConnection();
    await pass(2);
    server.answer([message('CmdRoleLoginRspMsg')]);
    await pass(1);
    // Two SystemGm go out at first, then one login for each of the two new connections. After the
    // login is answered come `first`, `second` and `third`, and HeroInfo last.
    expect(server.asked.join()).toBe('SystemGm,SystemGm,RoleLogin,RoleLogin,SystemGm,SystemGm,SystemGm,HeroInfo');
    // `third` was asked while the line was down, but took its index then, so it is the one after
    // `second`.
    for (const at of [index, index + 1, index + 2]) server.answer(DONE, at);
    expect(await Promise.all([first, second, third])).toEqual([true, true, true]);
    expect([heard, events]).toEqual([
        ['first', 'second', 'third'],
        ['disconnect', 'reconnectSuccess'],
    ]);
});

test('an answer that stays out is asked for on a new connection, and missed when it does not come there either', async () => {
    const ask = (): Promise<boolean> => net.send(new RequestSystemGm({ cmd: 'x' }));
    const unanswered = ask();
    const word = async (): Promise<void> => {
        await pass(1);
        // A push belongs to no request, so the server is heard from while the question stays open.
        server.answer([message('CmdTipsBroMsg')], PUSH);
    };
    await word();
    await pass(15);
    // `splice(0)` also empties the list, so the next check sees just what came after it.
    expect(events.splice(0)).toEqual(['disconnect', 'reconnectSuccess']);
    await word();
    await pass(15);
    // The second wait brings no further disconnect: the request is given up and the player is
    // told.
    expect([await unanswered, events.splice(0)]).toEqual([false, ['网络不稳定，请重试']]);

    // After a sleep it doesn't take long to notice that the line is dead.
    net.netSocket.wake();
    const asleep = ask();
    // Four seconds are enough here, where the waits above were given fifteen.
    await pass(4);
    expect(events).toEqual(['disconnect', 'reconnectSuccess']);
    server.answer(DONE);
    expect(await asleep).toBe(true);
});

test('a request that ends each connection fails in the end', async () => {
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }));
    for (let i = 0; i < 5; i++) {
        server.loseConnection();
        await pass(1);
    }
    // The first sending and four repeats make five. After the fifth loss the request is not sent
    // again, and the tip comes just before the last event.
    expect([await ending, server.asked.length, events.at(-2)]).toEqual([false, 5, '网络不稳定，请重试']);
});

test('a phone that slept has not waited for an answer', async () => {
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }));
    // An hour passes in a single beat. Were it counted as waiting time, the request would have
    // failed before the answer came.
    UpdateBeat.tick(3_600_000);
    net.update(3_600_000);
    server.answer(DONE);
    expect([await ending, events]).toEqual([true, []]);
});

test.each<[string, () => void]>([
    ['the server stays away', () => (server.isUp = false)],
    ['the server does not let the player in', () => (net.resume = async () => false)],
    ['the player leaves meanwhile', () => (net.resume = async () => net.closeScoket().then(() => true))],
])('the search for a connection fails when %s', async (_, happen) => {
    happen();
    server.loseConnection();
    const ending = net.send(new RequestSystemGm({ cmd: 'x' }));
    // Long enough for the search to give up, which also fails the request that was waiting for it.
    await pass(310);
    expect(await ending).toBe(false);
    expect(events).toEqual(['disconnect', 'connectFail']);
});

test('whoever was replaced by another device does not come back', async () => {
    server.answer([message('CmdRoleOfflineBroMsg', { type: 1 })], PUSH);
    server.loseConnection();
    await pass(30);
    // Not even `disconnect` is told, although the line was lost and thirty seconds went by.
    expect(events).toEqual([]);
});
