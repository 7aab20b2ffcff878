import type { Requests } from '#protobuf/messages';

/** A request to the game server, made for one sending. */
export abstract class RequestMsg<Fields extends object = object, Reply = any> {
    /** The player hasn't asked for it: no mask keeps him from tapping, and he doesn't read that no answer came. */
    isQuiet = false;

    /** The handlers run on `caller`; once that is destroyed or disabled, `fCallback` runs no more. */
    constructor(
        readonly cmdReqMsg?: Fields | null,
        readonly caller?: object | null,
        readonly fCallback?: ((this: any, reply: Reply) => void) | null,
        readonly fErrorCallback?: ((this: any, error: string) => void) | null,
    ) {}

    abstract getReqMsgProtoName(): string;
}

/** The base of the class that sends `Cmd<name>ReqMsg`. */
export function request<Name extends keyof Requests>(name: Name) {
    return class extends RequestMsg<Requests[Name][0], Requests[Name][1]> {
        getReqMsgProtoName(): string {
            return `Cmd${name}ReqMsg`;
        }
    };
}
