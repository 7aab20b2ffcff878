import { unzlibSync, zlibSync } from 'fflate';
import { decode, encode, messageId, messageName } from './codec';

/* What client and server agree on about a server frame: how messages are cut, packed and refused. */

export interface WireMessage {
    name: string;
    data: Uint8Array;
}

export type ServerFrame = { clientIndex: number; messages: WireMessage[] } | { clientIndex: number; error: string };

/** `clientIndex` of a frame that answers no request; requests count from 1. */
export const PUSH = 0;
const WORTH_PACKING = 4096;
const MOST_BYTES = 16 * 1024 * 1024;

/** `splits` holds the length of each message before compression; `compress` means one zlib stream. */
export function writeFrame(clientIndex: number, messages: WireMessage[]): Uint8Array {
    const all = new Uint8Array(messages.reduce((sum, { data }) => sum + data.length, 0));
    let at = 0;
    for (const { data } of messages) {
        all.set(data, at);
        at += data.length;
    }
    const compress = all.length >= WORTH_PACKING;
    return encode('ServerCmdData', {
        clientIndex,
        messageIds: messages.map(({ name }) => messageId(name)),
        splits: messages.map(({ data }) => data.length),
        data: compress ? zlibSync(all, { level: 1 }) : all,
        compress,
        result: true,
    });
}

/** A refusal carries the text for the player, and no message. */
export function writeError(clientIndex: number, text: string): Uint8Array {
    return encode('ServerCmdData', {
        clientIndex,
        data: new TextEncoder().encode(text),
        compress: false,
        result: false,
    });
}

/** Throws a RangeError when the frame is damaged. A message of an unknown type has its id for a name. */
export function readServerFrame(bytes: Uint8Array): ServerFrame {
    const { clientIndex, messageIds, splits, data, compress, result } = decode('ServerCmdData', bytes);
    if (!result) return { clientIndex, error: new TextDecoder().decode(data) };
    const length = splits.reduce((sum, n) => sum + n, 0);
    if (splits.length !== messageIds.length || splits.some((n) => n < 0) || length > MOST_BYTES) {
        throw new RangeError('ServerCmdData.splits: wrong lengths');
    }
    const all = compress ? unzlibSync(data, { out: new Uint8Array(length) }) : data;
    if (all.length !== length) throw new RangeError('ServerCmdData.data: does not fit `splits`');
    let at = 0;
    const messages = splits.map((n, i) => ({
        name: messageName(messageIds[i]!) ?? String(messageIds[i]),
        data: all.subarray(at, (at += n)),
    }));
    return { clientIndex, messages };
}
