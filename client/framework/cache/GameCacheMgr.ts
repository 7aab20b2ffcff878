import { ResourceMgr } from '#engine/ResourceMgr';
import type { Cached, CmdRoleCacheAppMsg as Sync } from '#protobuf/messages';
import { ScriptObject } from '../base/ScriptObject';
import { EventProxy } from '../event/EventProxy';
import { fieldsOf } from '../net/codec';
import { GameCache, type CacheDescriptor, type CacheType, type Change } from './GameCache';
import { readSync, type Step } from './readSync';

/** Ids may be given as numbers or as text. */
export type Key = number | string;

type Caller = object | null;
type AddHandler<C, T extends CacheType> = (this: C, record: Cached[T], values: Cached[T]) => void;
type UpdateHandler<C, T extends CacheType> = (
    this: C,
    record: Cached[T],
    newValues: Partial<Cached[T]>,
    oldValues: Partial<Cached[T]>,
) => void;

/** What one cache-sync message does to its type. */
export interface CacheSync {
    type: CacheType;
    steps: Step[];
}

const ENDING = 'CacheAppMsg';
/** Their lists are complete. What they lack is gone, perhaps while the connection was lost. */
const COMPLETE = ['CmdRoleEnterRspMsg', 'CmdWorldMarchListRspMsg', 'CmdTechInfoRspMsg', 'CmdWorldCityListRspMsg'];

/** The latest copy of the server's records, by type and key. Only what the server sends changes it. */
export class GameCacheMgr extends ScriptObject {
    static override readonly __cname: string = 'GameCacheMgr';
    static protoCacheMessage?: CacheDescriptor;

    readonly cacheDictionary = new Map<CacheType, GameCache>();
    private readonly events = new EventProxy();

    /** To be awaited before the first message. */
    async init(): Promise<void> {
        const descriptor: CacheDescriptor = await ResourceMgr.needJson('subproto/protoCache');
        GameCacheMgr.protoCacheMessage = descriptor;
        for (const type of Object.keys(descriptor) as CacheType[]) {
            this.cacheDictionary.set(type, new GameCache(type, descriptor[type]));
        }
    }

    /** The role is the only record without a key. */
    get<T extends CacheType>(type: T, key: Key = ''): Cached[T] | undefined {
        return this.cacheDictionary.get(type)?.records.get(key) as Cached[T] | undefined;
    }

    /** For types with several key fields. */
    get2<T extends CacheType>(type: T, keys: Record<string, Key>): Cached[T] | undefined {
        return this.get(type, this.cacheDictionary.get(type)?.keyOf(keys));
    }

    /** The same list each time, brought up to date: don't keep it. */
    getValues<T extends CacheType>(type: T): readonly Cached[T][] {
        return (this.cacheDictionary.get(type)?.records.values ?? []) as readonly object[] as readonly Cached[T][];
    }

    clearOne(type: CacheType): void {
        this.cacheDictionary.get(type)?.records.clear();
    }

    clearAll(): void {
        for (const type of this.cacheDictionary.keys()) this.clearOne(type);
    }

    setEventAdd<C extends Caller, T extends CacheType>(type: T, caller: C, handler: AddHandler<C, T>): void {
        this.events.addListener(`Add ${type}`, caller, handler);
    }

    setEventUpdate<C extends Caller, T extends CacheType>(type: T, caller: C, handler: UpdateHandler<C, T>): void {
        this.events.addListener(`Update ${type}`, caller, handler);
    }

    /** Told once for each cache-sync message that added, changed or removed a record. */
    setEventChange<C extends Caller>(type: CacheType, caller: C, handler: (this: C) => void): void {
        this.events.addListener(`Change ${type}`, caller, handler);
    }

    removeEventAdd<C extends Caller, T extends CacheType>(type: T, caller: C, handler: AddHandler<C, T>): void {
        this.events.removeListener(`Add ${type}`, caller, handler);
    }

    removeEventUpdate<C extends Caller, T extends CacheType>(type: T, caller: C, handler: UpdateHandler<C, T>): void {
        this.events.removeListener(`Update ${type}`, caller, handler);
    }

    removeEventChange<C extends Caller>(type: CacheType, caller: C, handler: (this: C) => void): void {
        this.events.removeListener(`Change ${type}`, caller, handler);
    }

    removeEventCallerAllCache(caller: object): void {
        this.events.removeCallerListener(caller);
    }

    /** Applies all cache-sync messages that a response or push carries. */
    updateCacheByReceiveData(message: object, messageName: string): void {
        this.apply(this.read(message, messageName));
    }

    /** Reads them without changing anything yet. Throws when one of them is damaged. */
    read(message: object, messageName: string): CacheSync[] {
        if (messageName.endsWith(ENDING)) return this.readOne(message as Sync, messageName, false);
        return fieldsOf(messageName)
            .filter(({ type }) => type.endsWith(ENDING))
            .flatMap(({ name, type }) => {
                const parts = [(message as Record<string, Sync | Sync[]>)[name] ?? []].flat();
                return parts.flatMap((part) => this.readOne(part, type, COMPLETE.includes(messageName)));
            });
    }

    /** Events come last: whoever hears one finds everything up to date. */
    apply(syncs: readonly CacheSync[]): void {
        const results = syncs.map(({ type, steps }) => ({
            type,
            changes: steps.map((step) => step()).filter(Boolean),
        }));
        for (const { type, changes } of results) {
            for (const change of changes as (Change | true)[]) {
                if (change === true) continue;
                const { record, newValues, oldValues } = change;
                this.events.execute(`${oldValues ? 'Update' : 'Add'} ${type}`, record, newValues, oldValues);
            }
            if (changes.length) this.events.execute(`Change ${type}`);
        }
    }

    private readOne(message: Sync, messageType: string, isComplete: boolean): CacheSync[] {
        const type = messageType.slice(0, -ENDING.length) as CacheType;
        const cache = this.cacheDictionary.get(type);
        return cache ? [{ type, steps: readSync(cache, message.cmdCacheOperaterList, isComplete) }] : [];
    }
}
