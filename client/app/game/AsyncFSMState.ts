import { ScriptObject } from '#framework/base/ScriptObject';

type Step = void | Promise<void>;

/** A state that may take its time to begin and to end. */
export abstract class AsyncFSMState extends ScriptObject {
    static override readonly __cname: string = 'AsyncFSMState';

    enter(): Step {}
    exit(): Step {}
}
