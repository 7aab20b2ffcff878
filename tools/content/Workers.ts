import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** The default export of a module, what it gets, and the file for what it gives. */
export interface Job {
    module: string;
    input: readonly unknown[];
    file: string;
}

interface Waiting {
    job: Job;
    resolve(): void;
    reject(error: Error): void;
}

/** How long a worker without work stays for the next. Not longer: it knows the code as it was when it began. */
const STAY = 200;
const TELL_EVERY = 3000;

/** Thrown for a job that has ended its process. */
export class Ended extends Error {}

/** Do what takes long in several processes at once, and tell how far they are. */
class Workers {
    private readonly waiting: Waiting[] = [];
    /** With what will dismiss them. */
    private readonly idle = new Map<ChildProcess, NodeJS.Timeout>();
    private busy = 0;
    /** Jobs since the first worker began. */
    private total = 0;
    private told = 0;

    do(job: Job): Promise<void> {
        return new Promise((resolve, reject) => {
            this.waiting.push({ job, resolve, reject });
            if (!this.total++) this.told = Date.now();
            this.next();
        });
    }

    private next(): void {
        while (this.waiting.length && this.busy < availableParallelism()) {
            const [worker = this.start()] = this.idle.keys();
            clearTimeout(this.idle.get(worker));
            this.idle.delete(worker);
            this.busy++;
            this.give(worker, this.waiting.shift()!);
        }
    }

    private start(): ChildProcess {
        return fork('tools/content/worker.ts', {
            execArgv: ['--import', 'tsx'],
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
            this.tell();
        };
        worker.stderr!.on('data', listen);
        worker.once('message', (error: Error | null) => {
            finish();
            this.idle.set(
                worker,
                setTimeout(() => this.dismiss(worker), STAY),
            );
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

    private dismiss(worker: ChildProcess): void {
        this.idle.delete(worker);
        worker.disconnect();
        if (!this.busy) this.total = 0;
    }

    private tell(): void {
        const done = this.total - this.waiting.length - this.busy;
        if (done === this.total || Date.now() - this.told < TELL_EVERY) return;
        this.told = Date.now();
        console.info(`Drawing and playing what is new: ${done} of ${this.total}`);
    }
}

export const workers = new Workers();
