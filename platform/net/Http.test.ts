/*
 * Sends real requests to a small local server, which answers with a description of what it
 * received. The tests compare that description with what `request` was given, or use one of the
 * paths on which the server stays silent, refuses or sends plain text.
 */
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { request } from './Http';

/** Says what it was asked; under other paths it misbehaves. */
const service: RequestListener = async (ask, answer) => {
    const [path] = ask.url!.split('?');
    if (path === '/silent') return;
    // The answer still goes on to carry proper JSON, so only the status can make the request fail.
    if (path === '/refuses') answer.statusCode = 403;
    if (path === '/text') return void answer.end('no JSON');
    let body = '';
    for await (const chunk of ask) body += chunk;
    answer.end(JSON.stringify({ method: ask.method, url: ask.url, type: ask.headers['content-type'], body }));
};
const server = createServer(service);
let base: string;

beforeAll(async () => {
    // Port 0 lets the system choose a free one, which can be read only once the server listens.
    await new Promise((ready) => server.listen(0, '127.0.0.1', () => ready(0)));
    base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
    // `close` alone would wait for connections that are still open.
    server.closeAllConnections();
    server.close();
});

test('parameters travel in the address or as a form, encoded', async () => {
    const params = { 名: 'a b&c', n: 1 };
    const encoded = '%E5%90%8D=a%20b%26c&n=1';
    expect(await request(`${base}/ask?x=1`, { query: params })).toMatchObject({
        method: 'GET',
        url: `/ask?x=1&${encoded}`,
    });
    expect(await request(`${base}/ask`, { form: params })).toEqual({
        method: 'POST',
        url: '/ask',
        type: 'application/x-www-form-urlencoded',
        body: encoded,
    });
});

test.each([
    ['silence', '/silent'],
    ['a refusal', '/refuses'],
    ['a reply that is no JSON', '/text'],
])('%s is a failure', async (_, path) => {
    // Only the silent path needs the short timeout; the others fail as soon as their answer is
    // there.
    await expect(request(base + path, { timeout: 200 })).rejects.toThrow();
});

test('the error of a refused request keeps the parameters to itself', async () => {
    await expect(request(`${base}/refuses`, { query: { token: 'secret' } })).rejects.toThrow(
        /^http:[^?]*\/refuses: 403 Forbidden$/,
    );
});
