import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { useTables } from '#framework/net/codec';
import { wireTables } from '#protobuf/wireTables';
import type { Line } from './testing/Line';
import { Player } from './testing/Player';

useTables(wireTables);

const ITEM = 210001;
const folder = mkdtempSync(`${tmpdir()}/server-`);
const children: ChildProcess[] = [];

afterAll(() => {
    for (const child of children) child.kill('SIGKILL');
    rmSync(folder, { recursive: true });
});

/** The real server in a process of its own, on a free port. */
async function start(data = folder) {
    const child = spawn(process.execPath, ['--import', 'tsx', 'server/start.ts'], {
        env: { ...process.env, SERVER_PORT: '0', DATA: data, SITE: 'tests/browser' },
        stdio: ['ignore', 'pipe', 'inherit'],
    });
    children.push(child);
    const line = await Promise.race([once(child.stdout, 'data'), once(child, 'exit')]);
    return { child, host: `127.0.0.1:${/port (\d+)/.exec(String(line))![1]}` };
}

async function connect(host: string, headers = {}) {
    const socket = new WebSocket(`ws://${host}/game`, { headers });
    const line: Line = {
        send: (frame) => (socket.send(frame), true),
        close: () => socket.close(),
    };
    socket.on('message', (data: Buffer) => line.onMessage?.(data));
    socket.on('close', () => line.onClose?.('closed'));
    await once(socket, 'open');
    return { socket, line };
}

/** The account "city", which every new world has. */
async function enter(host: string): Promise<Player> {
    const body = new URLSearchParams({ userName: 'city', password: 'test' });
    const reply = await fetch(`http://${host}/backstage/login`, { method: 'POST', body });
    const { id, token } = (await reply.json()) as { id: number; token: string };
    const player = new Player();
    player.use((await connect(host)).line);
    await player.ask('RoleLogin', { code: String(id), token });
    await player.ask('RoleEnter');
    return player;
}

test('a server killed at any moment has lost nothing that a client was told', { timeout: 90_000 }, async () => {
    let told = 0;
    let sent = 0;
    for (const killAt of [1, 40, 170, 0]) {
        const { child, host } = await start();
        const player = await enter(host);
        const held = player.records.CmdItem[ITEM]?.number ?? 0;
        expect(held).toBeGreaterThanOrEqual(told);
        expect(held).toBeLessThanOrEqual(sent);
        if (!killAt) break;
        told = sent = held;
        const asks = Array.from({ length: 250 }, async () => {
            sent++;
            await player.ask('SystemGm', { cmd: `add ${ITEM} 1` });
            if (++told - held === killAt) child.kill('SIGKILL');
        });
        await Promise.allSettled(asks);
        expect(child.killed).toBe(true);
    }
});

test('whoever deletes the world while it runs gets a new one, however often he does', async () => {
    const data = `${folder}/another`;
    const { host } = await start(data);
    const player = await enter(host);
    await player.ask('SystemGm', { cmd: `set ${ITEM} 123456` });
    for (let times = 0; times < 3; times++) {
        await expect.poll(() => existsSync(data), { timeout: 20_000, interval: 20 }).toBe(true);
        rmSync(data, { recursive: true });
    }
    const held = () =>
        enter(host).then(
            ({ records }) => records.CmdItem[ITEM]?.number ?? 0,
            () => 'nobody gets in yet',
        );
    await expect.poll(held, { timeout: 20_000, interval: 500 }).toBeLessThan(123_456);
});

test('other sites, floods and malformed frames are kept out', async () => {
    const { host } = await start();
    const origin = 'http://elsewhere.example';
    await expect(connect(host, { origin })).rejects.toThrow('401');
    expect((await fetch(`http://${host}/backstage/login`, { method: 'POST', headers: { origin } })).status).toBe(403);
    await expect(connect(host, { origin: `http://${host}` })).resolves.toBeDefined();
    await expect(connect(host, { origin: `https://${host}` })).resolves.toBeDefined();
    const page = await fetch(`http://${host}/kit.html`);
    expect(page.headers.get('content-security-policy')).toBe("frame-ancestors 'none'");
    // No address leaves the browser without an answer.
    for (const path of ['//', '/%']) expect((await fetch(`http://${host}${path}`)).status).toBe(404);
    // As a picture's address.
    const register = `http://${host}/backstage/register?userName=stranger&password=secret`;
    expect((await fetch(register)).status).toBe(404);

    const codeAfter = async (frames: Uint8Array[]): Promise<unknown> => {
        const { socket } = await connect(host);
        for (const frame of frames) socket.send(frame);
        return (await once(socket, 'close'))[0];
    };
    const clock = new Uint8Array([8, 0, 16, 2]);
    expect(await codeAfter([new Uint8Array([9])])).toBe(1007);
    expect(await codeAfter([new Uint8Array(70_000)])).toBe(1009);
    expect(await codeAfter(Array.from({ length: 400 }, () => clock))).toBe(1008);
});
