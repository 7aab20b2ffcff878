import type { ProxyOptions } from 'vite';

/** What the page's server forwards to the game server, so that the page needs one address only. Requests wait until it is `up`. */
export function toGameServer(port: number, up = async (): Promise<void> => {}): Record<string, ProxyOptions> {
    const options: ProxyOptions = { target: `http://127.0.0.1:${port}`, bypass: up };
    return { '^/game$': { ...options, ws: true }, '^/backstage/': options };
}
