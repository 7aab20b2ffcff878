import { ResourceMgr } from '#engine/ResourceMgr';
import type { Messages } from '#protobuf/messages';
import { ScriptObject } from '../base/ScriptObject';
import { decode, encode, messageId, typeNames, useTables } from './codec';
import type { encrypt } from './encrypt';
import { NetFunc } from './NetFunc';
import { tablesFrom } from './tablesFrom';

declare global {
    var _crypto_net_: number | undefined;
}

/** In which message the server wraps the new value of a single field. */
const WRAPPERS: Record<string, 'CmdInt32' | 'CmdInt64' | 'CmdFloat' | 'CmdDouble'> = {
    int32: 'CmdInt32',
    sint32: 'CmdInt32',
    int64: 'CmdInt64',
    sint64: 'CmdInt64',
    float: 'CmdFloat',
    double: 'CmdDouble',
};

/** The message coder of one connection: brings the schema, and enciphers requests where that is switched on. */
export class ProtoCoder extends ScriptObject {
    static override readonly __cname: string = 'ProtoCoder';
    /** Whether the schema comes with the bundle "protobuf"; else it is read from the packed resources. */
    static protojs = true;

    /** To be set before `init`, which then fetches the cipher. */
    needEncrypt = false;
    /** Agreed with the server: 16 bytes each, in hex. */
    cryptoKey = '';
    cryptoIv = '';
    private encrypt?: typeof encrypt;

    /** To be awaited before the first message. */
    async init(): Promise<void> {
        if (this.needEncrypt) this.encrypt = (await import('./encrypt')).encrypt;
        if (typeNames().length) return;
        useTables(
            ProtoCoder.protojs
                ? globalThis.protobufRoot!
                : tablesFrom(await ResourceMgr.needJson('subproto/protoCompiled.json')),
        );
    }

    /** A frame, or a request by its name. Throws a RangeError that names the field which can't be written. */
    encode(name: string, fields?: object | null): Uint8Array {
        const bytes = encode(name as keyof Messages, fields ?? {});
        return name === 'ClientCmdData' ? bytes : this.encrypted(bytes);
    }

    /** A request travels under the id of its response. */
    getMessageId(requestName: string): number {
        return messageId(requestName.replace(/ReqMsg$/, 'RspMsg'));
    }

    /** The value of a single field; nothing when its type can't travel alone. */
    decodeBaseType(type: string, bytes: Uint8Array): number | string | undefined {
        if (type === 'string') return NetFunc.utf8ArrayToStr(bytes);
        const wrapper = WRAPPERS[type];
        if (wrapper) return decode(wrapper, bytes).value;
        this.error('ProtoCoder decodeBaseType dataType null: ', type);
        return undefined;
    }

    private encrypted(bytes: Uint8Array): Uint8Array {
        const isOn = this.needEncrypt && globalThis._crypto_net_ === 1;
        return isOn ? this.encrypt!(bytes, this.cryptoKey, this.cryptoIv) : bytes;
    }
}
