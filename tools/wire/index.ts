/*
 * Collects the texts that the generators make from one shared `Schema`, keyed by the path each
 * belongs to. It writes nothing itself. If the schema has problems, the constructor throws before
 * any text is made.
 */
import { cacheGetters } from './cacheGetters';
import { enumerations } from './enumerations';
import { messageTypes } from './messageTypes';
import { requestClasses } from './requestClasses';
import { Schema } from './Schema';
import { wireTables } from './wireTables';

const HEAD = '/* Generated from schema/ by `npm run generate`. */\n';

/** The code that follows from the wire schema: file to its text. */
export function generateWire(): Map<string, string> {
    const schema = new Schema();
    const files: [string, string][] = [
        ['client/protobuf/messages.ts', messageTypes(schema)],
        ['client/protobuf/wireTables.ts', wireTables(schema)],
        ['client/app/generated/netProto/CmdInterface.ts', enumerations(schema)],
        ['client/app/generated/netProto/CacheMgrGen.ts', cacheGetters(schema)],
        ...requestClasses(schema),
    ];
    // The generators leave the heading out; adding it here puts it on request modules as well.
    return new Map(files.map(([path, text]) => [path, HEAD + text]));
}
