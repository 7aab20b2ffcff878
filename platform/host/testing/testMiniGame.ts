import type { MiniGame, MiniGameAnswer } from '../MiniGame';

/**
 * A mini-game runtime for tests, in which everything succeeds. What it was asked to do stands in `calls`, handlers
 * included. Members that matter to a test are handed over; undefined for those that an older runtime lacks.
 */
export function testMiniGame(members: Partial<MiniGame> = {}): MiniGame & { calls: [name: string, ...args: any[]][] } {
    const calls: [string, ...unknown[]][] = [];
    const storage = new Map<string, unknown>();
    const noted =
        (name: string) =>
        (...args: unknown[]) =>
            void calls.push([name, ...args]);
    const answered =
        (name: string) =>
        async (...args: unknown[]): Promise<MiniGameAnswer> => {
            calls.push([name, ...args]);
            return { errMsg: `${name}:ok` };
        };
    return {
        calls,
        system: 'android',
        envVersion: 'release',
        launch: { scene: 0, query: {} },
        login: async () => ({ errMsg: 'login:ok', code: 'code' }),
        request: async (ask) => ({ ...(await answered('request')(ask)), data: {} }),
        pay: answered('pay'),
        readStorage: (key) => storage.get(key),
        writeStorage: (key, value) => storage.set(key, value),
        removeStorage: (key) => storage.delete(key),
        showDialog: answered('showDialog'),
        openCustomerService: answered('enterContact'),
        openMiniProgram: answered('openMiniProgram'),
        share: noted('share'),
        showShareMenu: noted('showShareMenu'),
        onShare: noted('onShare'),
        setKeepScreenOn: noted('setKeepScreenOn'),
        onShow: noted('onShow'),
        onHide: noted('onHide'),
        restartMiniProgram: noted('restartMiniProgram'),
        exitMiniProgram: noted('exitMiniProgram'),
        ...members,
    };
}
