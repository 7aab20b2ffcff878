import { Log } from '../log/Log';

/** The root of the program's classes: a stable class name, an end that asynchronous code can test for, and a way to the log. */
export class ScriptObject {
    /** The class's own name. Data files and registries use it, so each class declares it and no build may change it. */
    static readonly __cname: string = 'ScriptObject';
    static readonly _log = Log.inst;
    /** Told of each object that is destroyed. */
    static scriptObjectDestroy?: (object: ScriptObject) => void;

    destroyed = false;

    get className(): string {
        return (this.constructor as typeof ScriptObject).__cname;
    }

    /** To be tested after every await: false once the object is destroyed. */
    get isValid(): boolean {
        return !this.destroyed;
    }

    /** Subclasses release what is theirs, then call this. */
    destroy(): void {
        this.destroyed = true;
        this.objectDestroy();
    }

    destroyWrap(): void {
        this.destroy();
    }

    objectDestroy(): void {
        ScriptObject.scriptObjectDestroy?.(this);
    }

    log(...values: unknown[]): void {
        ScriptObject._log.log(this.className, ...values);
    }

    warn(...values: unknown[]): void {
        ScriptObject._log.warn(this.className, ...values);
    }

    error(...values: unknown[]): void {
        ScriptObject._log.error(this.className, ...values);
    }

    /** Logs the message when the condition fails. It doesn't throw: the caller goes on and has to test for himself. */
    assert(condition: unknown, message: string): void {
        if (!condition) this.error(message);
    }

    /** Measures from the first call with a key to the second. */
    collectTimeConsuming(key: string): void {
        ScriptObject._log.collectTimeConsuming(`${this.className} ${key}`);
    }
}
