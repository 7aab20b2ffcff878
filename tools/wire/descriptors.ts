/*
 * Turns the parsed schema into plain objects: messages with their fields, message ids, and the key
 * and value fields of cached records. The functions only read the schema and share no state, so
 * they can be called in any order. Names serve as object keys, which works because `Schema`
 * refuses duplicates.
 */
import { idFromName } from '#framework/net/codec';
import type { CacheDescriptor } from '#framework/cache/GameCache';
import type { Descriptor } from '#framework/net/tablesFrom';
import type { Field, Schema } from './Schema';

/** The whole schema in the common JSON form. */
export function schemaDescriptor(schema: Schema): Descriptor {
    const toField = ({ name, no, rule, type }: Field): [string, object] => {
        // What is neither text, bytes nor a message counts as a number here, so `bool` and
        // enumerations do too.
        const isNumber = !['string', 'bytes'].includes(type) && !schema.find(type);
        // Repeated numbers are unpacked in proto2 unless declared otherwise, so this is said
        // outright.
        const options = rule === 'repeated' && isNumber ? { packed: false } : undefined;
        // An undefined `rule` or `options` disappears when the descriptor is written as JSON.
        return [name, { rule: rule === 'optional' ? undefined : rule, type, id: no, options }];
    };
    const types = (scope: string): [string, object][] =>
        schema.messages
            .filter((message) => message.package === scope)
            .map(({ name, fields }) => [name, { fields: Object.fromEntries(fields.map(toField)) }]);
    // `Schema` keeps no package for an enumeration, so all of them go under `g`.
    const enums = [...schema.enums].map(([name, values]) => [name, { values: Object.fromEntries(values) }]);
    return {
        nested: {
            e: { nested: Object.fromEntries(types('e')) },
            g: { nested: Object.fromEntries([...types('g'), ...enums]) },
        },
    };
}

/** The ids of all messages that have one, as one more enumeration. */
export function messageIds(schema: Schema): { values: Record<string, number> } {
    const ids = schema.messages.flatMap(({ name }) => {
        const id = idFromName(name);
        // An id of 0 counts as none, as it does when `Schema` looks for clashing ids.
        return id ? [[name, id] as const] : [];
    });
    return { values: Object.fromEntries(ids) };
}

/** The key fields and all fields of every cached record. */
export function cacheDescriptor(schema: Schema): CacheDescriptor {
    const entries = schema.cached.map(({ name, fields }) => {
        const tlKey = schema.find(`${name}_Key`)!.fields.map((field) => field.name);
        const tmField = fields.map(({ name, no, type }) => [name, { fieldNumber: no, name, type }]);
        return [name, { tlKey, tmField: Object.fromEntries(tmField) }];
    });
    return Object.fromEntries(entries) as CacheDescriptor;
}
