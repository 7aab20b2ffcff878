import type { ProxyOptions } from 'vite';

/** What the page's server forwards to the game server, so that the page needs one address only. */
export function toGameServer(port: number): Record<string, ProxyOptions> {
    const target = `http://127.0.0.1:${port}`;
    return { '^/game$': { target, ws: true }, '^/backstage/': { target } };
}
