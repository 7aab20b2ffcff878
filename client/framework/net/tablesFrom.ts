/*
 * Squeezes a JSON schema into the compact text that `useTables` reads, one line per type and one
 * string per name space.
 */
import type { WireTables } from './codec';

interface Type {
    fields?: Record<string, { rule?: 'required' | 'repeated'; type: string; id: number }>;
    values?: Record<string, number>;
}

/** A schema in the common JSON form. */
export interface Descriptor {
    nested: Record<keyof WireTables, { nested: Record<string, Type> }>;
}

/** Makes the coder's tables, in which a type takes a line. */
export function tablesFrom({ nested: { e, g } }: Descriptor): WireTables {
    const lines = ({ nested }: typeof e): string => Object.entries(nested).map(toLine).join('\n');
    return { e: lines(e), g: lines(g) };
}

function toLine([name, { fields = {}, values }]: [string, Type]): string {
    // Only the first value's number is kept, since an enumeration travels as an unchecked int32
    // and needs no more than its default.
    if (values) return `${name}=${Object.values(values)[0]}`;
    let next = 1;
    const texts = Object.entries(fields).map(([field, { rule, type, id }]) => {
        const sign = rule === 'required' ? '!' : rule === 'repeated' ? '*' : '?';
        // A number is written only where it breaks the count. Required int32 `a` = 1, repeated
        // string `b` = 4 and optional bool `c` = 5 give `a!int32 b*string=4 c?bool`.
        const number = id === next ? '' : `=${id}`;
        next = id + 1;
        return `${field}${sign}${type}${number}`;
    });
    return [name, ...texts].join(' ');
}
