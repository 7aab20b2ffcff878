import { FW } from '../FW';
import { LoadingHold } from '../layer/LoadingHold';
import { throwAside } from '../utils/throwAside';
import type { RequestMsg } from './RequestMsg';

interface Caller {
    destroyed?: boolean;
    disabled?: boolean;
}

/** A request that waits for its answer, under the loading mask unless its name is exempt. It ends once, whatever happens. */
export class NetworkRequest {
    readonly messageName: string;
    /** True after a response, false after a failure. The handler has run by then. */
    readonly promise: Promise<boolean>;
    /** The frame in which it travels. */
    data!: Uint8Array;
    /** When it was sent last, on the socket's clock, and how often it was. */
    timeStamp = 0;
    tries = 0;
    private readonly loading = new LoadingHold('net');
    private settle?: (isAnswered: boolean) => void;

    constructor(
        readonly index: number,
        readonly reqMsg: RequestMsg,
        /** It makes a new connection fit to go on, and is of no use on another. */
        readonly isResuming = false,
    ) {
        this.messageName = reqMsg.getReqMsgProtoName();
        this.promise = new Promise((settle) => (this.settle = settle));
        if (!reqMsg.isQuiet && !FW.ignoreShowloadingNet.includes(this.messageName)) this.loading.take();
    }

    resolve(reply: object): void {
        const { caller, fCallback } = this.reqMsg;
        const { destroyed, disabled } = (caller ?? {}) as Caller;
        this.end(true, destroyed || disabled ? undefined : fCallback, reply);
    }

    reject(errorText: string): void {
        this.end(false, this.reqMsg.fErrorCallback, errorText);
    }

    onTimeOut(): void {
        this.reject('timeout');
    }

    private end<T>(isAnswered: boolean, handler: ((value: T) => void) | null | undefined, value: T): void {
        const { settle } = this;
        if (!settle) return;
        this.settle = undefined;
        try {
            handler?.call(this.reqMsg.caller, value);
        } catch (error) {
            throwAside(error);
        }
        settle(isAnswered);
        this.loading.giveBack();
    }
}
