import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';
import { Imports } from './content/Imports';

const MAIN = 'server/start.ts';
/** Milliseconds without a change before the server starts anew: an editor or git may write many files. */
const QUIET = 100;

/** The game server of `npm start`, in a process of its own. It starts anew when its code changes, or the tables that it reads. */
export class GameProcess {
    private readonly imports = new Imports();
    private code = this.imports.behind([MAIN]);
    private child: ChildProcess | undefined;
    private isUp = false;
    private timer: NodeJS.Timeout | undefined;

    constructor(private readonly env: Record<string, string>) {
        process.on('exit', () => this.child?.kill());
    }

    start(): void {
        const child = spawn(process.execPath, ['--import', 'tsx', MAIN], {
            env: { ...process.env, ...this.env },
            stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
        });
        this.child = child;
        child.once('message', () => (this.isUp = true));
        child.once('exit', () => {
            this.isUp = false;
            if (this.child === child) console.error('The game server has ended. It starts anew after the next edit.');
        });
    }

    /** Waits until the server answers: it may be starting, or somebody is mending it. */
    async up(): Promise<void> {
        while (!this.isUp) await pause(50);
    }

    /** Takes note that a file has been written, added or removed. */
    changed(file: string): void {
        this.imports.changed(file);
        const before = this.code;
        this.code = this.imports.behind([MAIN]);
        const isRead = file === MAIN || file.startsWith('build/resources/ref/');
        if (!this.child || !(isRead || before.includes(file) || this.code.includes(file))) return;
        clearTimeout(this.timer);
        this.timer = setTimeout(() => void this.restart(), QUIET);
    }

    private async restart(): Promise<void> {
        const { child } = this;
        this.child = undefined;
        if (child?.exitCode === null && child.kill()) await once(child, 'exit');
        this.start();
    }
}
