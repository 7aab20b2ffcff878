import type { Messages } from '#protobuf/messages';
import { ScriptObject } from '../base/ScriptObject';
import { NetSocket } from './NetSocket';
import { NetworkRequest } from './NetworkRequest';
import { ProtoMgr } from './ProtoMgr';
import type { RequestMsg } from './RequestMsg';

type Handler<C, Name extends keyof Messages> = (this: C, message: Messages[Name]) => void;

/** A connection to a game server: sends requests, and tells whoever listens of each message that arrives. */
export class Net extends ScriptObject {
    static override readonly __cname: string = 'Net';

    readonly protoMgr: ProtoMgr;
    readonly netSocket: NetSocket;
    /** Goes with the next request. 0 marks frames that answer none. */
    clientIndex = 1;

    /**
     * Makes a new connection fit to go on after the old one was lost: logs in and enters again, by the `send` that it is
     * given, since all other requests wait for it. False when the server doesn't let the player in.
     */
    resume: (send: Net['send']) => Promise<boolean> = async () => true;

    constructor(name: string) {
        super();
        this.protoMgr = ProtoMgr.get(name);
        this.netSocket = new NetSocket(() => this.resume((request) => this.dispatch(request, true)));
    }

    /** True after the response, false when the request failed. Its handler has run by then. */
    send(request: RequestMsg): Promise<boolean> {
        return this.dispatch(request, false);
    }

    update(ms: number): void {
        this.netSocket.update(ms);
    }

    /** Connects to the address that `netSocket` was given. */
    connectServer(): Promise<boolean> {
        return this.netSocket.connect();
    }

    async closeScoket(): Promise<void> {
        this.netSocket.close();
    }

    addEvent<C extends object | null, Name extends keyof Messages>(
        name: Name,
        caller: C,
        handler: Handler<C, Name>,
    ): void {
        NetSocket.msgEventProxy.addListener(name, caller, handler);
    }

    removeEvent<C extends object | null, Name extends keyof Messages>(
        name: Name,
        caller: C,
        handler: Handler<C, Name>,
    ): void {
        NetSocket.msgEventProxy.removeListener(name, caller, handler);
    }

    /** The frame of a request. */
    createCmdClientData(name: string, fields?: object | null): Uint8Array {
        const { protoCoder } = this.protoMgr;
        return protoCoder.encode('ClientCmdData', {
            messageId: protoCoder.getMessageId(name),
            clientIndex: this.clientIndex,
            data: protoCoder.encode(name, fields),
        });
    }

    override destroy(): void {
        this.netSocket.destroy();
        super.destroy();
    }

    private dispatch(request: RequestMsg, isResuming: boolean): Promise<boolean> {
        const waiting = new NetworkRequest(this.clientIndex, request, isResuming);
        try {
            waiting.data = this.createCmdClientData(waiting.messageName, request.cmdReqMsg);
            this.clientIndex++;
            if (this.netSocket.addNetworkRequest(waiting)) return waiting.promise;
        } catch (error) {
            this.error((error as Error).message);
        }
        // A city whose connection is over asks on by itself until the player has read why.
        if (!request.isQuiet || !this.netSocket.isClosed)
            this.error(`send add fail: ${waiting.messageName} ${waiting.index}`);
        waiting.onTimeOut();
        return waiting.promise;
    }
}
