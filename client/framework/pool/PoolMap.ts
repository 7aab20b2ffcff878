import type { Pool } from './Pool';

/** One pool a key, made when the key is first asked for. */
export class PoolMap<P extends Pool<any, any>> {
    static readonly __cname: string = 'PoolMap';
    readonly pools = new Map<string, P>();

    constructor(private readonly create: (key: string) => P) {}

    getPool(key: string): P {
        let pool = this.pools.get(key);
        if (!pool) this.pools.set(key, (pool = this.create(key)));
        return pool;
    }

    /** Destroys what waits in the key's pool. */
    clear(key: string): void {
        this.pools.get(key)?.clear(0);
    }
}
