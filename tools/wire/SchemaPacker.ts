/*
 * Reads the schema once and turns it into two JSON texts, one for the cache and one for the
 * messages. A faulty schema makes the constructor throw, so nothing is packed.
 */
import type { Files, Packer } from '#tools/content/Packer';
import { cacheDescriptor, messageIds, schemaDescriptor } from './descriptors';
import { Schema } from './Schema';

/** Packs what the client may read about the wire schema as data. */
export class SchemaPacker implements Packer {
    readonly name = 'schema';
    readonly reads = ['schema', 'tools/wire'];

    async pack(): Promise<Files> {
        const schema = new Schema();
        const compiled = schemaDescriptor(schema);
        // The schema files don't declare this enumeration; it has to be added before the
        // descriptor becomes text below.
        compiled.nested.g.nested.MessageId = messageIds(schema);
        return new Map([
            ['subproto/protoCache.json', JSON.stringify(cacheDescriptor(schema))],
            ['subproto/protoCompiled.json', JSON.stringify(compiled)],
        ]);
    }
}
