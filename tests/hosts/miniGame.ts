import type { MiniGame } from '#platform/host/MiniGame';
import { testMiniGame } from '#platform/host/testing/testMiniGame';

type Service = (data: any) => unknown;

/** A mini-game runtime from which a publisher's services can be reached, by the last part of their addresses. Its storage is full. */
export function startMiniGame(services: Record<string, Service>, members: Partial<MiniGame> = {}): void {
    globalThis.miniGame = testMiniGame({
        request: async ({ url, data }) => {
            const service = services[url.split('/').at(-1)!];
            if (!service) throw new Error(`no service at ${url}`);
            return { errMsg: 'request:ok', data: await service(data) };
        },
        writeStorage: () => {
            throw new Error('full');
        },
        updates: {
            onChecked: (fn) => queueMicrotask(() => fn(false)),
            onReady: () => {},
            onFailed: () => {},
            apply: () => {},
        },
        ...members,
    });
}
