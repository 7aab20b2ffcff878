import { host } from '#platform/host/host';

/** What the module keeps in the runtime's storage. Nothing fails when that can't be used. */
export const cache = {
    set(key: string, value: unknown): void {
        try {
            host.miniGame!.writeStorage(key, value);
        } catch (error) {
            console.log('set cache error. ', error);
        }
    },
    get(key: string): any {
        try {
            return host.miniGame!.readStorage(key);
        } catch (error) {
            console.log('get cache error. ', error);
            return undefined;
        }
    },
    del(key: string): void {
        try {
            host.miniGame!.removeStorage(key);
        } catch (error) {
            console.log('del cache error. ', error);
        }
    },
};
