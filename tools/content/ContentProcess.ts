import { type ChildProcess, fork } from 'node:child_process';
import { EventEmitter, once } from 'node:events';
import { FRUGAL } from './frugal';
import type { Asked, Told } from './packing';

interface ContentEvents {
    /** Files that are others now, or gone. */
    changed: [files: string[]];
    /** All that is wrong now. */
    problems: [problems: string[]];
    /** All is there, except for what takes long. */
    packed: [];
    made: [file: string];
}

/**
 * The process that packs the content while somebody develops. The page's server never waits for a drawing, and one that
 * never ends takes only this process with it: with the next edit another one begins.
 */
export class ContentProcess extends EventEmitter<ContentEvents> {
    private child: ChildProcess | undefined;
    private waiting = new Set<string>();

    /** Ends when all is there, except for what takes long. */
    async open(): Promise<void> {
        const child = fork('tools/content/packing.ts', {
            execArgv: ['--import', 'tsx'],
            env: { ...process.env, ...FRUGAL },
            stdio: ['ignore', 'inherit', 'pipe', 'ipc'],
        });
        this.child = child;
        let errors = '';
        child.stderr!.on('data', (text: Buffer) => void (errors += text));
        child.on('message', (told: Told) => this.hear(told));
        child.once('close', () => {
            this.child = undefined;
            for (const file of this.waiting) this.hear({ made: file });
            this.emit('problems', [errors.trim()]);
            this.emit('packed');
        });
        await once(this, 'packed');
    }

    /** Takes note that a source has been written, added or removed. */
    change(file: string): void {
        if (this.child) this.ask({ changed: file });
        else void this.open();
    }

    /** Waits for a file that is still to be made, and has it made before all others. The address counts from the resources. */
    async need(address: string): Promise<void> {
        const file = decodeURI(address);
        if (!this.waiting.has(file)) return;
        this.ask({ needed: file });
        while (this.waiting.has(file)) await once(this, 'made');
    }

    close(): void {
        this.child?.removeAllListeners().kill();
    }

    private ask(asked: Asked): void {
        const { child } = this;
        // One that ends at this moment hears nothing more: what has changed is left to the next one.
        child?.send(asked, (error) => {
            if (error && asked.changed) child.once('close', () => void this.open());
        });
    }

    private hear({ changed, problems, waiting, made }: Told): void {
        if (changed) this.emit('changed', changed);
        if (problems) this.emit('problems', problems);
        if (made) {
            this.waiting.delete(made);
            this.emit('made', made);
        }
        if (waiting) {
            this.waiting = new Set(waiting);
            this.emit('packed');
        }
    }
}
