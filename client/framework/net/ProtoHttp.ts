import type { Messages } from '#protobuf/messages';
import { ScriptObject } from '../base/ScriptObject';
import { decode } from './codec';
import { readServerFrame } from './frames';
import { Http } from './Http';
import { ProtoMgr } from './ProtoMgr';

/** Sends a single request by HTTP instead of the socket; the server answers with the same kind of frame. */
export class ProtoHttp extends ScriptObject {
    static override readonly __cname: string = 'ProtoHttp';

    /** `rsp` is the response, or the text of what went wrong. */
    async post(
        url: string,
        requestName: string,
        fields?: object | null,
        events = true,
    ): Promise<{ result: boolean; rsp: object | string }> {
        if (events) Http.msgEventProxy.execute('send', url, fields);
        try {
            const body = ProtoMgr.get().protoCoder.encode(requestName, fields);
            const headers = { 'Content-Type': 'application/json' };
            const frame = readServerFrame(await Http.request(url, { body, headers, reply: 'bytes' }));
            if ('error' in frame) return { result: false, rsp: frame.error };
            const [{ name, data }] = frame.messages as [{ name: string; data: Uint8Array }];
            return { result: true, rsp: decode(name as keyof Messages, data) };
        } catch (error) {
            this.error(String(error));
            return { result: false, rsp: String(error) };
        } finally {
            if (events) Http.msgEventProxy.execute('receive', url);
        }
    }
}
