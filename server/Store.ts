import {
    closeSync,
    existsSync,
    fstatSync,
    fsyncSync,
    ftruncateSync,
    mkdirSync,
    openSync,
    readFileSync,
    renameSync,
    writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { applyPatches, freeze, produce, type Patch } from 'immer';
import { Unwritable } from './Refusal';
import { complete, newState, type State } from './state';
import { UPGRADES, VERSION } from './upgrades';

/** Once the changes take so many bytes, the file begins anew. */
const MOST_CHANGES = 16 * 2 ** 20;

/**
 * The world and its file. The file's first line holds all of it, each later line what one turn changed.
 * A killed server has lost nothing that it told anyone.
 */
export class Store {
    private file?: number;
    private size = 0;
    /** Its size when it held all of the world in one line. */
    private start = 0;
    /** Why the last turn wasn't kept. */
    private trouble = '';

    private constructor(
        public state: State,
        private readonly path = '',
    ) {
        freeze(state, true);
    }

    static inMemory(now: number): Store {
        return new Store(newState(now));
    }

    static open(path: string, now: number): Store {
        mkdirSync(dirname(path), { recursive: true });
        const store = new Store((existsSync(path) && read(path)) || newState(now), path);
        store.writeWhole();
        return store;
    }

    private writeWhole(): void {
        const { path, file: old } = this;
        const whole = Buffer.from(`${JSON.stringify({ version: VERSION, state: this.state })}\n`);
        // Written aside, then put in place: a kill leaves the old file or the new one.
        const fresh = openSync(`${path}.new`, 'w');
        writeFileSync(fresh, whole);
        fsyncSync(fresh);
        closeSync(fresh);
        renameSync(`${path}.new`, path);
        this.file = openSync(path, 'a');
        this.size = this.start = whole.length;
        if (old !== undefined) closeSync(old);
    }

    /** Somebody has deleted the world. */
    get isDeleted(): boolean {
        return this.file !== undefined && !existsSync(this.path);
    }

    /** Keeps a turn. When this returns, the turn is in the file. */
    keep(next: State, patches: Patch[]): void {
        const line = Buffer.from(`${JSON.stringify(patches, storable)}\n`);
        if (this.file !== undefined) this.append(this.file, line);
        this.state = next;
        if (this.size - this.start > MOST_CHANGES) this.shorten();
    }

    private shorten(): void {
        try {
            this.writeWhole();
        } catch (error) {
            // The long file is as good; it is tried again when it has grown as much once more.
            this.start = this.size;
            console.error(`${this.path} can't be shortened: ${(error as Error).message}`);
        }
    }

    private append(file: number, line: Buffer): void {
        try {
            if (!fstatSync(file).nlink) throw new Error('it was deleted, or another server has taken it over');
            writeFileSync(file, line);
            this.size += line.length;
            this.report('');
        } catch (error) {
            this.report((error as Error).message);
            // A part of the line may be there. Should it stay, the next start leaves it out.
            try {
                ftruncateSync(file, this.size);
            } catch {}
            throw new Unwritable();
        }
    }

    /** Whoever runs the server reads once what is wrong, and once that it is over. */
    private report(trouble: string): void {
        if (trouble === this.trouble) return;
        this.trouble = trouble;
        console.error(
            trouble ? `${this.path} can't be written, the world stands still: ${trouble}` : 'the world goes on',
        );
    }
}

/** JSON would turn these into something else without a word. */
function storable(key: string, value: unknown): unknown {
    if (ArrayBuffer.isView(value) || (typeof value === 'number' && !Number.isFinite(value))) {
        throw new Error(`${key}: ${JSON.stringify(value)} can't be stored`);
    }
    return value;
}

/** The world as it was before the first line that can't be read; nothing when that is the first of all. */
function read(path: string): State | undefined {
    // What follows the last line end was cut off by a kill, and never answered.
    const [first, ...turns] = readFileSync(path, 'utf8').split('\n').slice(0, -1);
    const patchesOf = (line: string): Patch[] => JSON.parse(line) as Patch[];
    let start: { version: number; state: State } | undefined;
    let whole: State | undefined;
    try {
        start = JSON.parse(first!) as { version: number; state: State };
        whole = applyPatches(start.state, turns.flatMap(patchesOf));
    } catch {
        let good = 0;
        whole = start?.state;
        try {
            for (; whole; good++) whole = applyPatches(whole, patchesOf(turns[good]!));
        } catch {}
        renameSync(path, `${path}.damaged`);
        console.error(
            `${path} is damaged: ${whole ? `the world goes on from its line ${good + 1}` : 'a new world begins'}. ` +
                `The old file is now ${path}.damaged`,
        );
        if (!whole) return undefined;
    }
    for (let v = start!.version; v !== VERSION; v++) {
        const step = UPGRADES[v];
        if (!step) {
            throw new Error(
                `${path} is of version ${start!.version}, this server needs ${VERSION}. Move the file away to start a new world.`,
            );
        }
        whole = produce(whole, step);
    }
    return complete(whole);
}
