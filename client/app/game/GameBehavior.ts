import { ask } from '#app/net/ask';
import { ScriptObject } from '#framework/base/ScriptObject';

type Step = void | Promise<void>;

/** Something that lives for the whole process and is told of each stay in the game. */
export abstract class GameBehavior extends ScriptObject {
    static override readonly __cname: string = 'GameBehavior';
    protected readonly ask = ask;

    /** A stay begins; there is no connection yet. */
    enter(): Step {}
    /** The role has entered the game: its records are there. */
    afterEnterGame(): Step {}
    /**
     * Asks the server for what entering doesn't bring. Follows `afterEnterGame`, and comes again after every lost
     * connection: the answer may have been lost with it, and what was true may have changed unheard.
     */
    askServer(): Step {}
    /** The stay has ended. After a lost connection it is told twice. */
    exit(): Step {}

    async exitWrap(): Promise<void> {
        await this.exit();
    }
}
