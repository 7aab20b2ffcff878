import { ScriptObject } from '../base/ScriptObject';

type Caller = { readonly destroyed?: boolean } | null | undefined;

interface Entry {
    readonly caller: Caller;
    readonly run: () => unknown;
    readonly resolve: (result: any) => void;
    readonly reject: (error: unknown) => void;
}

/** Runs asynchronous tasks one after another, each to its end, in the order in which they came. */
export class TaskQueue extends ScriptObject {
    static override readonly __cname: string = 'TaskQueue';

    private readonly entries: Entry[] = [];
    private _isBusy = false;
    private _stopping = false;

    /** True until the queue is empty again. */
    get isBusy(): boolean {
        return this._isBusy;
    }

    getIsRunning(): boolean {
        return this._isBusy;
    }

    isStopping(): boolean {
        return this._stopping;
    }

    getQueueCount(): number {
        return this.entries.length;
    }

    isQueueEmpty(): boolean {
        return this.entries.length === 0;
    }

    /** The task's result; nothing when it was cancelled, or when its caller was destroyed before its turn came. */
    queue<C extends Caller, Args extends unknown[], R>(
        caller: C,
        task: (this: C, ...args: Args) => R,
        ...args: Args
    ): Promise<Awaited<R> | undefined> {
        return new Promise((resolve, reject) => {
            this.entries.push({ caller, run: () => task.apply(caller, args), resolve, reject });
            this.runQueue();
        });
    }

    runQueue(): void {
        if (!this._isBusy) void this.drain();
    }

    /** Cancels what waits, and what comes until the queue is empty. The running task ends as usual. */
    stop(): void {
        this._stopping = this._isBusy;
    }

    private async drain(): Promise<void> {
        this._isBusy = true;
        // Whoever queues a task may still change what it will find.
        await Promise.resolve();
        for (let entry = this.entries.shift(); entry; entry = this.entries.shift()) {
            const isCancelled = this._stopping || this.destroyed || entry.caller?.destroyed;
            try {
                entry.resolve(isCancelled ? undefined : await entry.run());
            } catch (error) {
                entry.reject(error);
            }
        }
        this._isBusy = this._stopping = false;
    }
}
