/*
 * Keeps one coder per name, so that all who ask by that name share its key and settings.
 */
import { ScriptObject } from '../base/ScriptObject';
import { ProtoCoder } from './ProtoCoder';

/** Gives each connection its message coder. */
export class ProtoMgr extends ScriptObject {
    static override readonly __cname: string = 'ProtoMgr';
    private static readonly tmProto = new Map<string, ProtoMgr>();

    readonly protoCoder = new ProtoCoder();

    /**
     * `ProtoHttp` gives no name and so shares the coder of the "main" connection.
     */
    static get(name = 'main'): ProtoMgr {
        const mgr = this.tmProto.get(name) ?? new ProtoMgr();
        this.tmProto.set(name, mgr);
        return mgr;
    }
}
