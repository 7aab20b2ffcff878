import { AsyncLocalStorage } from 'node:async_hooks';
import { type ChildProcess, fork } from 'node:child_process';
import type { Socket } from 'node:net';
import { availableParallelism, totalmem } from 'node:os';
import { FRUGAL } from './frugal';
import { stateOf } from './stateOf';

/** The default export of a module, what it gets, and the file for what it gives. */
export interface Job {
    module: string;
    input: readonly unknown[];
    file: string;
}

/** How soon somebody needs what is made. It may change while it waits. */
export interface Haste {
    isWanted: boolean;
}

interface Waiting {
    job: Job;
    haste: Haste | undefined;
    resolve(): void;
    reject(error: Error): void;
}

/** So long one worker tries alone: others take longer to start than most edits take to draw. */
const ALONE = 300;
/** How long workers without work wait for the next. */
const STAY = 200;
/** One stays on for somebody who edits pictures, who then needn't wait for it to start. */
const LAST_STAYS = 60_000;

/** In megabytes: what a worker takes for the largest pictures, and what the game's other processes take meanwhile. */
const ROOM = 450;
const OTHERS = 900;

/**
 * As many as there are processors, as long as a third of the machine's memory holds all. How much of it is free says nothing:
 * some systems report next to none.
 */
function mostWorkers(): number {
    const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity) / 2 ** 20;
    return Math.max(1, Math.min(availableParallelism(), Math.floor((memory / 3 - OTHERS) / ROOM)));
}

/** Thrown for a job that has ended its process. */
export class Ended extends Error {}

/** Do what takes long in several processes at once. */
class Workers {
    private readonly waiting: Waiting[] = [];
    private readonly idle = new Set<ChildProcess>();
    private busy = 0;
    private rest: NodeJS.Timeout | undefined;
    /** The state of the code that the workers know. */
    private code = '';
    private isAwake = false;
    private began = 0;
    private readonly haste = new AsyncLocalStorage<Haste>();

    do(job: Job): Promise<void> {
        return new Promise((resolve, reject) => {
            this.waiting.push({ job, haste: this.haste.getStore(), resolve, reject });
            if (!this.isAwake) this.wake();
            this.next();
        });
    }

    /** All jobs that a call gives wait as long as there are others that are wanted more. */
    hasten<Result>(haste: Haste, call: () => Result): Result {
        return this.haste.run(haste, call);
    }

    private wake(): void {
        this.isAwake = true;
        this.began = Date.now();
        setTimeout(() => this.next(), ALONE);
        const code = stateOf(['tools']);
        if (code !== this.code) this.dismiss(0);
        this.code = code;
    }

    private next(): void {
        clearTimeout(this.rest);
        if (!this.busy && !this.waiting.length) this.rest = setTimeout(() => this.lieDown(), STAY);
        const most = Date.now() - this.began < ALONE ? 1 : mostWorkers();
        while (this.waiting.length && this.busy < most) {
            const [worker = this.start()] = this.idle;
            this.idle.delete(worker);
            this.busy++;
            worker.ref();
            worker.channel!.ref();
            const wanted = this.waiting.findIndex(({ haste }) => haste?.isWanted);
            this.give(worker, this.waiting.splice(Math.max(wanted, 0), 1)[0]!);
        }
    }

    private start(): ChildProcess {
        return fork('tools/content/worker.ts', {
            execArgv: ['--import', 'tsx'],
            env: { ...process.env, ...FRUGAL, UV_THREADPOOL_SIZE: '1' },
            serialization: 'advanced',
            stdio: ['ignore', 'inherit', 'pipe', 'ipc'],
        });
    }

    private give(worker: ChildProcess, { job, resolve, reject }: Waiting): void {
        let errors = '';
        const listen = (text: Buffer): void => void (errors += text);
        const finish = (): void => {
            worker.removeAllListeners();
            worker.stderr!.off('data', listen);
            this.busy--;
        };
        worker.stderr!.on('data', listen);
        worker.once('message', (error: Error | null) => {
            finish();
            this.idle.add(worker);
            if (error) reject(error);
            else resolve();
            this.next();
        });
        worker.once('close', () => {
            finish();
            reject(new Ended(errors));
            this.next();
        });
        worker.send(job);
    }

    private lieDown(): void {
        this.isAwake = false;
        this.dismiss(1);
        // The program may end without it.
        for (const worker of this.idle) {
            worker.unref();
            worker.channel!.unref();
            (worker.stderr as Socket).unref();
        }
        this.rest = setTimeout(() => this.dismiss(0), LAST_STAYS).unref();
    }

    private dismiss(left: number): void {
        for (const worker of [...this.idle].slice(left)) {
            this.idle.delete(worker);
            worker.disconnect();
        }
    }
}

export const workers = new Workers();
