import { tablesFrom } from '#framework/net/tablesFrom';
import { schemaDescriptor } from './descriptors';
import type { Schema } from './Schema';

/** client/protobuf/wireTables.ts: the schema for the coder, as short as a person can still read. */
export function wireTables(schema: Schema): string {
    const { e, g } = tablesFrom(schemaDescriptor(schema));
    return `
/**
 * The wire schema: envelopes (e) and game messages (g), a line each.
 * A field is its name, its rule (! required, ? optional, * repeated), its type, and its number if that isn't the next.
 * An enumeration has its first value.
 */
export const wireTables = {
    e: \`${e}\`,
    g: \`${g}\`,
};
`;
}
