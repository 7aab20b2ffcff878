import { connect, type Socket } from '#platform/net/Socket';
import type { Messages } from '#protobuf/messages';
import { ScriptObject } from '../base/ScriptObject';
import { ToolSet } from '../base/ToolSet';
import type { CacheSync } from '../cache/GameCacheMgr';
import { EventProxy } from '../event/EventProxy';
import { FW } from '../FW';
import { throwAside } from '../utils/throwAside';
import { decode } from './codec';
import { readServerFrame, type WireMessage } from './frames';
import type { NetworkRequest } from './NetworkRequest';

type Frame =
    | { clientIndex: number; error: string }
    | { clientIndex: number; messages: { name: string; message: object }[]; syncs: CacheSync[] };

/** Milliseconds within which a connection must stand, and a request be answered. */
const CONNECT_TIME = 10_000;
const ANSWER_TIME = 15_000;
/** Milliseconds of silence after which a line counts as dead when the device has slept: it may have died meanwhile. */
const WAKING_TIME = 3000;
/** Milliseconds before each attempt to come back, and before all later ones. */
const PAUSES = [0, 1000, 2000, 3000];
const LAST_PAUSE = 5000;
/** Milliseconds after which nothing is attempted any more: no tunnel is longer. */
const MOST_TIME = 300_000;
/** A request is sent so often at most: one that ends the connection must not do so for ever. */
const MOST_TRIES = 5;
/** After this push somebody else plays the role, and coming back would throw him out. */
const REPLACED = 'CmdRoleOfflineBroMsg';

/**
 * Carries requests to the server, and what the server sends to whom it concerns: first to the cache, then to all who
 * listen, then to the one who asked. Comes back by itself when the connection is lost, and then sends again what was
 * under way, under its old index: the server repeats its answer to what it has carried out already.
 */
export class NetSocket extends ScriptObject {
    static override readonly __cname: string = 'NetSocket';
    /**
     * Every response and push under its name, and what becomes of the connection: "disconnect", always followed by either
     * "reconnectSuccess" or "connectFail". "errorTips" has a refusal as `content` that no request's handler takes.
     */
    static readonly msgEventProxy = new EventProxy();
    /** Makes the connections. Tests put their own server behind it. */
    static connect = connect;

    connectUrl = '';
    private state: 'closed' | 'connecting' | 'connected' | 'reconnecting' = 'closed';
    private line?: Socket;
    private connectResolve?: (isOpen: boolean) => void;
    private readonly toolSet = new ToolSet();
    /** Raised by each `close`, so that what began before notices. */
    private turn = 0;
    private isReplaced = false;
    /** Frame time so far, and what it was when the server was last heard. */
    private time = 0;
    private heardAt = 0;
    /** How long the server may say nothing to a request. */
    private patience = ANSWER_TIME;
    private readonly sent = new Map<number, NetworkRequest>();
    /** Requests that wait for a new connection, in their order. */
    private readonly held: NetworkRequest[] = [];

    /** `resume` makes a new connection fit to go on where the lost one was. */
    constructor(private readonly resume: () => Promise<boolean>) {
        super();
    }

    /** It is being looked for. What is asked now waits. */
    get isLost(): boolean {
        return this.state === 'reconnecting';
    }

    /** Over for good, until somebody connects anew. */
    get isClosed(): boolean {
        return this.state === 'closed';
    }

    connect(): Promise<boolean> {
        this.close();
        this.state = 'connecting';
        return this.open();
    }

    /** Nothing is left waiting: all requests fail. */
    close(): void {
        const { isLost } = this;
        this.state = 'closed';
        this.turn++;
        this.isReplaced = false;
        this.drop();
        this.toolSet.removeAll();
        this.giveUp(this.held.splice(0));
        if (isLost) NetSocket.msgEventProxy.execute('connectFail');
    }

    /** False when there is no connection. While a lost one is looked for, only what resumes it is sent at once. */
    addNetworkRequest(request: NetworkRequest): boolean {
        const isHeld = (): boolean => this.isLost && !request.isResuming;
        if (!isHeld() && this.send(request)) return true;
        // The loss may be noticed here first.
        if (this.state === 'connected') this.drop();
        if (isHeld()) this.held.push(request);
        return isHeld();
    }

    private send(request: NetworkRequest): boolean {
        if (!this.line?.send(request.data)) return false;
        request.timeStamp = this.time;
        request.tries++;
        this.sent.set(request.index, request);
        return true;
    }

    update(ms: number): void {
        // A page that slept hasn't waited.
        this.time += Math.min(ms, 1000);
        for (const request of this.sent.values()) {
            const waited = this.time - request.timeStamp;
            // Not a word since: the connection is dead, and phones may take minutes to notice.
            const isSilent = this.heardAt < request.timeStamp;
            if (waited < (isSilent ? this.patience : ANSWER_TIME)) continue;
            // It may have died just after the last word, too. What gets no answer on the next one either gets none at all.
            if (isSilent || request.tries === 1) return this.drop();
            this.sent.delete(request.index);
            this.giveUp([request]);
        }
    }

    /** The device has slept. Whoever calls it asks the server for something, and soon knows whether the line still stands. */
    wake(): void {
        this.patience = WAKING_TIME;
    }

    override destroy(): void {
        this.close();
        this.toolSet.destroy();
        super.destroy();
    }

    private open(): Promise<boolean> {
        const line = NetSocket.connect(this.connectUrl);
        const timeOut = this.toolSet.addDelay(CONNECT_TIME, this.drop, this);
        line.onMessage = (bytes) => this.receive(bytes);
        line.onClose = () => this.drop();
        line.onOpen = () => {
            if (this.state === 'connecting') this.state = 'connected';
            this.connectResolve?.(true);
        };
        this.line = line;
        return new Promise((resolve) => {
            this.connectResolve = (isOpen) => {
                this.connectResolve = undefined;
                this.toolSet.removeDelay(timeOut);
                resolve(isOpen);
            };
        });
    }

    /** The connection is gone, or never stood. */
    private drop(): void {
        this.line?.close();
        this.line = undefined;
        this.connectResolve?.(false);
        const isNew = this.state === 'connected' && !this.isReplaced;
        const comesBack = isNew || this.isLost;
        const under = [...this.sent.values()];
        const canWait = (one: NetworkRequest): boolean => comesBack && !one.isResuming && one.tries < MOST_TRIES;
        this.sent.clear();
        this.held.unshift(...under.filter(canWait));
        if (isNew) void this.reconnect();
        else if (!comesBack) this.state = 'closed';
        this.giveUp(under.filter((one) => !canWait(one)));
    }

    /**
     * No answer will come any more. Unless those who asked see to that themselves, the player hears of it once; of a closed
     * connection he hears otherwise.
     */
    private giveUp(requests: readonly NetworkRequest[]): void {
        const isMissed =
            this.state !== 'closed' &&
            requests.some(({ isResuming, reqMsg }) => !isResuming && !reqMsg.isQuiet && !reqMsg.fErrorCallback);
        for (const request of requests) request.onTimeOut();
        if (isMissed) NetSocket.msgEventProxy.execute('errorTips', { content: FW.G_W('网络不稳定，请重试') });
    }

    private async reconnect(): Promise<void> {
        const { turn, time } = this;
        this.state = 'reconnecting';
        NetSocket.msgEventProxy.execute('disconnect');
        for (let tries = 0; this.time - time < MOST_TIME; tries++) {
            await new Promise((resolve) => this.toolSet.addDelay(PAUSES[tries] ?? LAST_PAUSE, resolve));
            if (turn !== this.turn) return;
            const isIn = (await this.open()) && (await this.tryToResume());
            if (turn !== this.turn) return;
            if (isIn && this.sendHeld()) {
                this.state = 'connected';
                NetSocket.msgEventProxy.execute('reconnectSuccess');
                return;
            }
            // The server answers, but doesn't let the player in.
            if (this.line) break;
        }
        this.close();
    }

    private async tryToResume(): Promise<boolean> {
        try {
            return await this.resume();
        } catch (error) {
            throwAside(error);
            return false;
        }
    }

    /** Before anything new is asked. False when the new connection is lost as well. */
    private sendHeld(): boolean {
        while (this.line && this.held.length) {
            if (this.send(this.held[0]!)) this.held.shift();
            else this.drop();
        }
        return !!this.line;
    }

    private receive(bytes: Uint8Array): void {
        this.heardAt = this.time;
        this.patience = ANSWER_TIME;
        let frame: Frame;
        try {
            frame = this.read(bytes);
        } catch (error) {
            this.error(`damaged frame: ${(error as Error).message}`);
            // Records that it held are missed now; a new connection brings them all.
            this.drop();
            return;
        }
        const request = this.sent.get(frame.clientIndex);
        this.sent.delete(frame.clientIndex);
        if ('error' in frame) {
            if (!request?.reqMsg.fErrorCallback) {
                NetSocket.msgEventProxy.execute('errorTips', { content: frame.error });
            }
            request?.reject(frame.error);
            return;
        }
        FW.CacheMgr.apply(frame.syncs);
        for (const { name, message } of frame.messages) {
            if (name === REPLACED) this.isReplaced = true;
            if (!name.endsWith('CacheAppMsg')) NetSocket.msgEventProxy.execute(name, message);
            if (name.endsWith('RspMsg')) request?.resolve(message);
        }
        // Only if the frame had no response.
        request?.onTimeOut();
    }

    /** Reads all of a frame before any of it takes effect. */
    private read(bytes: Uint8Array): Frame {
        const frame = readServerFrame(bytes);
        if ('error' in frame) return frame;
        const messages = frame.messages.filter(this.isKnown, this).map(({ name, data }) => {
            return { name, message: decode(name as keyof Messages, data) };
        });
        const syncs = messages.flatMap(({ name, message }) => FW.CacheMgr.read(message, name));
        return { clientIndex: frame.clientIndex, messages, syncs };
    }

    /** A newer server may send more than this client knows. */
    private isKnown({ name }: WireMessage): boolean {
        const isKnown = Number.isNaN(Number(name));
        if (!isKnown) this.error('ProtoCoder decodeDataById messageId rspClass null: ', name);
        return isKnown;
    }
}
