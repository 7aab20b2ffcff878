import { ScriptObject } from '../base/ScriptObject';

interface Item {
    /** Its place in the list of objects in use, or -1 while it waits. */
    place: number;
    /** How often the pool had been trimmed when the object was given back. */
    since: number;
}

/** Keeps objects that have served their turn for the next who needs one. Handing out and taking back allocates nothing. */
export class Pool<T extends object, Args extends unknown[] = []> extends ScriptObject {
    static override readonly __cname: string = 'Pool';
    /** All pools there are. */
    static readonly tmPool = new Set<Pool<any, any>>();

    createCount = 0;
    /** Those that wait, the longest first. */
    private readonly inCacheList: T[] = [];
    private readonly inUseList: T[] = [];
    private readonly tmCache = new Map<T, Item>();
    private trimCount = 0;

    /**
     * @param fGet prepares an object that is handed out
     * @param fReturn resets an object that was given back; false when it can't serve again
     */
    constructor(
        private readonly fCreate: () => T,
        private readonly fDestroy?: (obj: T) => void,
        private readonly fGet?: (obj: T, ...args: Args) => void,
        private readonly fReturn?: (obj: T) => boolean | void,
    ) {
        super();
        Pool.tmPool.add(this);
    }

    /** Destroys the waiting objects of all pools. */
    static clearAllPool(): void {
        for (const pool of Pool.tmPool) pool.clear(0);
    }

    get getTlUseObj(): readonly T[] {
        return this.inUseList;
    }

    getCount(): number {
        return this.inCacheList.length;
    }

    getUseCount(): number {
        return this.inUseList.length;
    }

    getFromPool(...args: Args): T {
        const obj = this.inCacheList.pop() ?? this.create();
        this.tmCache.get(obj)!.place = this.inUseList.push(obj) - 1;
        this.fGet?.(obj, ...args);
        return obj;
    }

    /** Does nothing when the object was given back before: two would get it next. */
    returnToPool(obj: T): void {
        const item = this.tmCache.get(obj);
        if (!item || item.place < 0) return;
        const last = this.inUseList.pop()!;
        if (last !== obj) {
            this.inUseList[item.place] = last;
            this.tmCache.get(last)!.place = item.place;
        }
        item.place = -1;
        item.since = this.trimCount;
        if (this.fReturn?.(obj) === false) this.drop(obj);
        else this.inCacheList.push(obj);
    }

    returnAllToPool(predicate: (obj: T) => boolean): void {
        for (const obj of this.inUseList.filter(predicate)) this.returnToPool(obj);
    }

    /** Destroys the objects that nobody has needed since the last `level` calls; with 0, all that wait. */
    clear(level: number): void {
        const limit = ++this.trimCount - level;
        const kept = this.inCacheList.findIndex((obj) => this.tmCache.get(obj)!.since > limit);
        const old = this.inCacheList.splice(0, kept < 0 ? this.inCacheList.length : kept);
        for (const obj of old) this.drop(obj);
    }

    /** Those in use end with their users. */
    override destroy(): void {
        this.clear(0);
        Pool.tmPool.delete(this);
        super.destroy();
    }

    private create(): T {
        const obj = this.fCreate();
        this.tmCache.set(obj, { place: -1, since: 0 });
        this.createCount++;
        return obj;
    }

    private drop(obj: T): void {
        this.tmCache.delete(obj);
        this.fDestroy?.(obj);
    }
}
