import { host } from '#platform/host/host';
import { Storage } from './Storage';

/** What can be done without, in a runtime that may fail to do it. */
function attempt<T>(act: () => T): T | undefined {
    try {
        return act();
    } catch (error) {
        console.warn('the storage of the mini game:', error);
        return undefined;
    }
}

/** The mini-game runtime's own storage, for publishers' modules. */
export const miniStorage = new Storage<any>({
    getItem: (key) => attempt(() => host.miniGame!.readStorage(key)),
    setItem: (key, value) => host.miniGame!.writeStorage(key, value),
    removeItem: (key) => attempt(() => host.miniGame!.removeStorage(key)),
});
