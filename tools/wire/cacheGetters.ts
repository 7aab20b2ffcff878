/*
 * Writes the source of a class whose getters follow from the cached records and the fields of
 * their key records.
 */
import type { Schema } from './Schema';

/** client/app/generated/netProto/CacheMgrGen.ts: the cache's getters, one by key and one for the list. */
export function cacheGetters(schema: Schema): string {
    const getters = schema.cached.map(({ name }) => {
        // `cached` holds only records with a `_Key` beside them, so the lookup can't fail.
        const keys = schema.find(`${name}_Key`)!.fields.map((field) => field.name);
        const list = `    getTl${name}() { return this.getValues('${name}'); }\n`;
        // A record without key fields has a single instance, so it gets no list getter.
        if (!keys.length) return `    get${name}() { return this.get('${name}'); }\n`;
        if (keys.length === 1)
            return `    get${name}(${keys[0]}: Key) { return this.get('${name}', ${keys[0]}); }\n${list}`;
        const params = keys.map((key) => `${key}: Key`).join(', ');
        // Keys `a` and `b` become `(a: Key, b: Key)` and `{ a, b }`, in the key record's field
        // order.
        return `    get${name}(${params}) { return this.get2('${name}', { ${keys.join(', ')} }); }\n${list}`;
    });
    return `import { GameCacheMgr, type Key } from '#framework/cache/GameCacheMgr';

/** The server's records by type. */
export class CacheMgrGen extends GameCacheMgr {
${getters.join('')}}
`;
}
