import { AsyncFSMState } from './AsyncFSMState';

/** A state of the game; it hears what becomes of the connection to the server. */
export abstract class GameState extends AsyncFSMState {
    static override readonly __cname: string = 'GameState';

    /** The connection is lost, and is being looked for. */
    disconnect(): void {}
    reconnectSuc(): void {}
    /** The connection is lost for good. */
    connectFail(): void {}
}
