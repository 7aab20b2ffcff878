import { Clock } from '../base/Clock';

type Level = 'log' | 'warn' | 'error';

/** A named logger: its lines stand in the console under its name. */
export class Log {
    static readonly __cname: string = 'Log';
    /** The logger that everybody shares. */
    static readonly inst = new Log('log');
    /** Lets battles record the timing of their actions; on in browser builds of the internal test channel. */
    static editLog = false;
    /** Whether measured spans are reported. */
    static _logCollectTime = false;

    name = '';
    isEnabled = true;
    /** The look of the name in the console, as CSS. */
    private _flag = 'color: #c90';
    private readonly _tmCollectInfo = new Map<string, number>();

    constructor(name: string) {
        this.setName(name);
    }

    log(...values: unknown[]): void {
        this.write('log', values);
    }

    warn(...values: unknown[]): void {
        this.write('warn', values);
    }

    error(...values: unknown[]): void {
        this.write('error', values);
    }

    setEnabled(on: boolean): this {
        this.isEnabled = on;
        return this;
    }

    setName(name: string): this {
        this.name = `%c ${name}`;
        return this;
    }

    setFlag(flag: string): this {
        this._flag = flag;
        return this;
    }

    /** The first call with a key starts a span, the second ends it and reports how long it took. */
    collectTimeConsuming(key: string): void {
        const start = this._tmCollectInfo.get(key);
        if (start === undefined) {
            this._tmCollectInfo.set(key, Clock.now());
            return;
        }
        this._tmCollectInfo.delete(key);
        if (Log._logCollectTime) this.log(`${key}: ${Clock.now() - start} ms`);
    }

    collectTimeClear(): void {
        this._tmCollectInfo.clear();
    }

    private write(level: Level, values: unknown[]): void {
        if (this.isEnabled) console[level](this.name, this._flag, ...values);
    }
}
