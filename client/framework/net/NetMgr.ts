/*
 * Makes a connection when its name is first asked for, keeps it under that name, and passes the
 * beat's time on to all of them until `destroy`.
 */
import { ScriptObject } from '../base/ScriptObject';
import { UpdateBeat } from '../base/UpdateBeat';
import { Net } from './Net';

/** The connections by name. */
export class NetMgr extends ScriptObject {
    static override readonly __cname: string = 'NetMgr';
    private static _instance?: NetMgr;

    private readonly tmNet = new Map<string, Net>();

    static get instance(): NetMgr {
        return (this._instance ??= new NetMgr());
    }

    constructor() {
        super();
        UpdateBeat.addListener(this.update, this);
    }

    Get(name = 'main'): Net {
        let net = this.tmNet.get(name);
        // Only creates the object: the caller still sets the address and connects.
        if (!net) this.tmNet.set(name, (net = new Net(name)));
        return net;
    }

    update(ms: number): void {
        for (const net of this.tmNet.values()) net.update(ms);
    }

    override destroy(): void {
        for (const net of this.tmNet.values()) net.destroy();
        this.tmNet.clear();
        // Undoes the constructor's registration, without which the beat would go on calling
        // `update`.
        UpdateBeat.removeListenerByCaller(this);
        super.destroy();
    }
}
