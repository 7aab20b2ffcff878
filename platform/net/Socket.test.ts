/*
 * Connects to a local WebSocket server that returns whatever it gets, with the `ws` client in
 * place of the browser's. The handlers are set after `connect` has returned, which works because
 * opening and failing are both told later.
 */
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { connect, toSocketAddress } from './Socket';

/** In a page, nobody needs to listen for errors: each ends in a close. */
class PageSocket extends WebSocket {
    constructor(address: string) {
        super(address);
        this.on('error', () => {});
    }
}

let server: WebSocketServer;
let address: string;

beforeAll(async () => {
    vi.stubGlobal('WebSocket', PageSocket);
    server = new WebSocketServer({ port: 0, host: '127.0.0.1' });
    server.on('connection', (line) => line.on('message', (data) => line.send(data)));
    await new Promise((ready) => server.once('listening', ready));
    address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/game`;
});
afterAll(() => server.close());

const opened = async (): Promise<ReturnType<typeof connect>> => {
    const socket = connect(address);
    await new Promise<void>((open) => (socket.onOpen = open));
    return socket;
};

test('carries bytes while it is open, and refuses them before and after', async () => {
    const early = connect(address);
    expect(early.send(new Uint8Array([1]))).toBe(false);
    // Closing before the connection stands makes the `ws` client raise an error, which the
    // listener in `PageSocket` takes.
    early.close();

    const socket = await opened();
    const echo = new Promise((resolve) => (socket.onMessage = resolve));
    // A view that begins inside a larger buffer: only its own bytes 2 and 3 may travel, not the 1
    // before them.
    expect(socket.send(new Uint8Array([1, 2, 3]).subarray(1))).toBe(true);
    expect(await echo).toEqual(new Uint8Array([2, 3]));
    socket.close();
    expect(socket.send(new Uint8Array([1]))).toBe(false);
});

test('tells of a lost connection, not of one that was closed', async () => {
    const closed = await opened();
    const lost = await opened();
    closed.onClose = vi.fn();
    const loss = new Promise((resolve) => (lost.onClose = resolve));
    closed.close();
    // The server ends both connections, but one was already closed from this side. Codes from 4000
    // on are free for applications; the reason, being there, is told instead of the code.
    for (const line of server.clients) line.close(4001, 'away');
    expect(await loss).toBe('away');
    // `close` has taken the handler away, so there is nothing left that could be called.
    expect(closed.onClose).toBeUndefined();
});

// The first address is valid, and the connection fails later. The second already throws while the
// address is read, and `connect` reports that through a timer, so a handler set afterwards still
// hears it.
test.each(['http://127.0.0.1:1/game', 'no address'])('"%s" ends like any failed connection', async (nowhere) => {
    const socket = connect(nowhere);
    expect(await new Promise((resolve) => (socket.onClose = resolve))).toBeTruthy();
});

test.each([
    ['game', 'http://localhost:7100/', 'ws://localhost:7100/game'],
    ['game?id=1', 'https://play.example/city/index.html?a=b', 'wss://play.example/city/game?id=1'],
    ['wss://other.example/game', 'https://play.example/', 'wss://other.example/game'],
])('%s on %s is %s', (given, page, expected) => {
    expect(toSocketAddress(given, page)).toBe(expected);
});
