import { current, isDraft } from 'immer';
import { CacheEnum, EnumCacheOperaterType } from '#app/generated/netProto/CmdInterface';
import { encode, fieldsOf } from '#framework/net/codec';
import type { WireMessage } from '#framework/net/frames';
import type { CmdCacheOperater, CmdCacheOperaterList, CmdRole } from '#protobuf/messages';
import type { State, Synced, Table } from './state';

/* What a player's client has to be told after the world has changed: the difference of two states as cache-sync messages. */

const { CacheOperaterType_Update, CacheOperaterType_Delete, CacheOperaterType_UpdateByField } = EnumCacheOperaterType;

export const SYNCED = Object.keys(CacheEnum)
    .filter((name) => name.endsWith('Enum'))
    .map((name) => name.slice(0, -'Enum'.length) as Synced);

export function changes(before: State, after: State, roleId: number): WireMessage[] {
    if (before.roles[roleId] === after.roles[roleId] && before.world === after.world) return [];
    return SYNCED.flatMap((type) => {
        const operations =
            type === 'CmdRole'
                ? roleFields(before.roles[roleId]!.CmdRole, after.roles[roleId]!.CmdRole)
                : difference(type, sources(before, roleId, type), sources(after, roleId, type));
        if (!operations.length) return [];
        return { name: `${type}CacheAppMsg`, data: encode(`${type}CacheAppMsg`, sync(type, operations)) };
    });
}

/** All records of one type, for the responses that bring a whole list. */
export function whole(state: State, roleId: number, type: Synced): { cmdCacheOperaterList: CmdCacheOperaterList } {
    const records = Object.values(seen(state, roleId, type)).map((record) => encode(type, record));
    return sync(type, operation(CacheOperaterType_Update, records));
}

/** A player's records of one type by key, as his client ought to have them. */
export function seen(state: State, roleId: number, type: Synced): Table<object> {
    const tables = sources(state, roleId, type);
    return Object.fromEntries(Object.keys(tables[0]).map((key) => [key, merged(tables, key)]));
}

type Sources = [Table<object>, ...Table<object>[]];

/**
 * The tables that a player's records of one type come from. The first says which there are; his force's part of a shared one
 * covers it, and his own part covers both.
 */
function sources(state: State, roleId: number, type: Synced): Sources {
    const role = state.roles[roleId]!;
    const { world } = state;
    const tables: Sources =
        type === 'CmdRole'
            ? [{ '': role.CmdRole }]
            : type === 'CmdWorldCity'
              ? [world[type], world.forces[role.CmdRole.force]?.[type] ?? {}, role[type]]
              : type === 'CmdMarch' || type === 'CmdActivitySimple'
                ? [world[type], role[type]]
                : [role[type]];
    return tables.map((table) => (isDraft(table) ? current(table) : table)) as Sources;
}

const merged = (tables: Sources, key: string): object => Object.assign({}, ...tables.map((table) => table[key]));

function difference(type: Synced, before: Sources, after: Sources): CmdCacheOperater[] {
    const updated: Uint8Array[] = [];
    const gone: Uint8Array[] = [];
    for (const key of changedKeys(before, after)) {
        const old = before[0][key];
        if (key in after[0]) updated.push(encode(type, merged(after, key)));
        else if (old) gone.push(encode(`${type}_Key`, old));
    }
    return [...operation(CacheOperaterType_Delete, gone), ...operation(CacheOperaterType_Update, updated)];
}

function changedKeys(before: Sources, after: Sources): Set<string> {
    const keys = new Set<string>();
    after.forEach((table, i) => {
        const old = before[i]!;
        if (old === table) return;
        for (const key in table) if (table[key] !== old[key]) keys.add(key);
        for (const key in old) if (!(key in table)) keys.add(key);
    });
    return keys;
}

/** The role changes with nearly every request, so only its changed fields travel. */
function roleFields(before: CmdRole, after: CmdRole): CmdCacheOperater[] {
    const tlCmdCacheFieldData = fieldsOf('CmdRole')
        .filter(({ name }) => before[name as keyof CmdRole] !== after[name as keyof CmdRole])
        .map(({ no, name, type }) => {
            const value = after[name as keyof CmdRole];
            const data =
                typeof value === 'string'
                    ? new TextEncoder().encode(value)
                    : encode(type.endsWith('64') ? 'CmdInt64' : 'CmdInt32', { value });
            return { fieldNumber: no, data };
        });
    if (!tlCmdCacheFieldData.length) return [];
    return operation(CacheOperaterType_UpdateByField, [encode('CmdCacheUpdateByField', { tlCmdCacheFieldData })]);
}

function operation(enumCacheOperaterType: EnumCacheOperaterType, tlData: Uint8Array[]): CmdCacheOperater[] {
    return tlData.length ? [{ enumCacheOperaterType, tlData }] : [];
}

function sync(type: Synced, tlCmdCacheOperater: CmdCacheOperater[]): { cmdCacheOperaterList: CmdCacheOperaterList } {
    return { cmdCacheOperaterList: { cacheEnum: CacheEnum[`${type}Enum`], tlCmdCacheOperater } };
}
