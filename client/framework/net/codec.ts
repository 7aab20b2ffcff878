import type { Messages } from '#protobuf/messages';
import { MessageType, type Field } from './MessageType';
import { Reader } from './Reader';
import { enumeration, SCALARS, type Kind } from './scalars';
import { Writer } from './Writer';

/*
 * Turns records into protobuf bytes and back, by the tables of the wire schema. Client and local server share it.
 * The tables are handed over, so that whoever starts with the coder doesn't carry the schema.
 */

/** The types of both name spaces, a line each: envelopes, and all that belongs to the game. */
export interface WireTables {
    readonly e: string;
    readonly g: string;
}

const types = new Map<string, MessageType>();
const kinds = new Map<string, Kind>(Object.entries(SCALARS));
const names = new Map<number, string>();
const writer = new Writer();

/** Makes the schema known. Everything below works only after this. */
export function useTables({ e, g }: WireTables): void {
    for (const line of `${e}\n${g}`.split('\n')) {
        const [name, ...fields] = line.split(' ') as [string, ...string[]];
        if (name.includes('=')) {
            const [enumName, first] = name.split('=') as [string, string];
            kinds.set(enumName, enumeration(Number(first)));
            continue;
        }
        const type = new MessageType(name, fields, (kind) => kinds.get(kind)!);
        types.set(name, type);
        kinds.set(name, type);
        const id = idFromName(name);
        if (id) names.set(id, name);
    }
}

export function encode<T extends keyof Messages>(type: T, message: Partial<Messages[T]>): Uint8Array {
    writer.restart();
    typeOf(type).writeFields(writer, message);
    return writer.finish();
}

/** Throws a RangeError when the bytes are no such message. */
export function decode<T extends keyof Messages>(type: T, bytes: Uint8Array): Messages[T] {
    try {
        return typeOf(type).readFields(new Reader(bytes)) as unknown as Messages[T];
    } catch (error) {
        throw new RangeError(`${type}: ${(error as Error).message}`);
    }
}

export function typeNames(): string[] {
    return [...types.keys()];
}

export function fieldsOf(type: string): readonly Field[] {
    return typeOf(type).fields;
}

/** The id of a response, push or cache-sync message. A request travels under the id of its response. */
export function messageId(name: string): number {
    return (types.has(name) && idFromName(name)) || fail(`${name} has no message id`);
}

export function messageName(id: number): string | undefined {
    return names.get(id);
}

function typeOf(name: string): MessageType {
    return types.get(name) ?? fail(`no message type ${name}`);
}

/** Ids aren't written down anywhere: they follow from the names. Responses, pushes and cache-sync messages have one. */
export function idFromName(name: string): number | undefined {
    if (!/(Rsp|Bro|CacheApp)Msg$/.test(name)) return undefined;
    let hash = 0;
    for (const letter of name.replace(/RspMsg$/, 'ReqMsg')) hash = (Math.imul(hash, 31) + letter.charCodeAt(0)) | 0;
    return Math.abs(hash);
}

function fail(text: string): never {
    throw new RangeError(text);
}
