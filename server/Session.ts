import type { State } from './state';

/** One connection of one client. The way to the client is given: a socket, or a queue in a test. */
export class Session {
    roleId = 0;
    /** The state that the client's copy of the records shows, once its role has entered the game. */
    known?: State;
    /** Of the request that was heard last. */
    clientIndex = 0;

    constructor(
        public send: (frame: Uint8Array) => void,
        readonly close: () => void,
        /** Whether this client may send GM commands. */
        readonly gm: boolean,
    ) {}

    /** From now on this connection plays that role, and has yet to enter the game with it. */
    play(roleId: number): void {
        this.roleId = roleId;
        this.known = undefined;
    }
}
