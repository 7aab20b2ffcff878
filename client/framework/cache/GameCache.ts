import type { Cached } from '#protobuf/messages';
import { TDic } from '../collection/TDic';

/** What the cache has to know of a record type. */
export interface TypeDescription {
    /** Its key fields, in their order. */
    tlKey: string[];
    tmField: Record<string, { fieldNumber: number; name: string; type: string }>;
}

export type CacheType = keyof Cached;
export type CacheDescriptor = Record<CacheType, TypeDescription>;
export type Values = Record<string, unknown>;

/** What one operation did: which fields it set, and what they were before. Without old values the record is new. */
export interface Change {
    record: Values;
    newValues: Values;
    oldValues?: Values;
}

/** The records of one type. */
export class GameCache {
    readonly records = new TDic<Values>();
    /** The records of the last complete list, in its order, and what each was read from, as long as nothing else changes it. */
    private readonly listed: Values[] = [];
    private readonly sources = new WeakMap<Values, Uint8Array>();

    constructor(
        readonly type: CacheType,
        readonly description: TypeDescription,
    ) {}

    /** The same for an id as a number and as text. */
    keyOf(values: object): string {
        return this.description.tlKey.map((name) => (values as Values)[name]).join();
    }

    /** Adds the record, or sets the fields that it has in the one of its key. */
    update(record: Values): Change | undefined {
        const key = this.keyOf(record);
        if (this.records.get(key)) return this.set(key, record);
        this.records.set(key, record);
        return { record, newValues: record };
    }

    /** Nothing when the fields hold these values already, or when there is no such record. */
    set(key: string, values: Values): Change | undefined {
        const record = this.records.get(key);
        if (!record) return undefined;
        const changed = Object.keys(values).filter((name) => !isSame(record[name], values[name]));
        if (!changed.length) return undefined;
        const pick = (from: Values): Values => Object.fromEntries(changed.map((name) => [name, from[name]]));
        const change = { record, newValues: pick(values), oldValues: pick(record) };
        Object.assign(record, change.newValues);
        this.sources.delete(record);
        return change;
    }

    // ---- complete lists

    /** The record that stood at this place of the last one, if it still holds what these data say. */
    sameAsBefore(place: number, data: Uint8Array): Values | undefined {
        const record = this.listed[place];
        const source = record && this.sources.get(record);
        if (!source || !areEqual(source, data)) return undefined;
        return this.records.get(this.keyOf(record)) === record ? record : undefined;
    }

    keepSource(place: number, key: string, data: Uint8Array): void {
        const record = this.records.get(key)!;
        this.listed[place] = record;
        this.sources.set(record, data);
    }
}

function isSame(a: unknown, b: unknown): boolean {
    if (a === b) return true;
    if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
    const keys = Object.keys(a);
    return keys.length === Object.keys(b).length && keys.every((key) => isSame((a as Values)[key], (b as Values)[key]));
}

function areEqual(a: Uint8Array, b: Uint8Array): boolean {
    if (a.length !== b.length) return false;
    for (let i = 0; i < a.length; i++) if (a[i] !== b[i]) return false;
    return true;
}
