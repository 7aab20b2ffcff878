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
import { complete, newState, UPGRADES, VERSION, type State } from './state';

/**
 * The world and its file. The file's first line holds all of it, each later line what one turn changed.
 * A killed server has lost nothing that it told anyone.
 */
export class Store {
    private file?: number;
    private size = 0;

    private constructor(public state: State) {
        freeze(state, true);
    }

    static inMemory(now: number): Store {
        return new Store(newState(now));
    }

    static open(path: string, now: number): Store {
        mkdirSync(dirname(path), { recursive: true });
        const store = new Store(existsSync(path) ? read(path) : newState(now));
        const whole = Buffer.from(`${JSON.stringify({ version: VERSION, state: store.state })}\n`);
        // Written aside, then put in place: a kill leaves the old file or the new one.
        const fresh = openSync(`${path}.new`, 'w');
        writeFileSync(fresh, whole);
        fsyncSync(fresh);
        closeSync(fresh);
        renameSync(`${path}.new`, path);
        store.file = openSync(path, 'a');
        store.size = whole.length;
        return store;
    }

    /** Keeps a turn. When this returns, the turn is in the file. */
    keep(next: State, patches: Patch[]): void {
        const line = Buffer.from(`${JSON.stringify(patches, storable)}\n`);
        if (this.file !== undefined) this.append(this.file, line);
        this.state = next;
    }

    private append(file: number, line: Buffer): void {
        if (!fstatSync(file).nlink) {
            throw new Error("The world's file was deleted or taken over by another server. Start this one again.");
        }
        try {
            writeFileSync(file, line);
        } catch (error) {
            ftruncateSync(file, this.size);
            throw error;
        }
        this.size += line.length;
    }
}

/** JSON would turn these into something else without a word. */
function storable(key: string, value: unknown): unknown {
    if (ArrayBuffer.isView(value) || (typeof value === 'number' && !Number.isFinite(value))) {
        throw new Error(`${key}: ${JSON.stringify(value)} can't be stored`);
    }
    return value;
}

function read(path: string): State {
    // What follows the last line end was cut off by a kill, and never answered.
    const [first, ...turns] = readFileSync(path, 'utf8').split('\n').slice(0, -1);
    const { version, state } = JSON.parse(first!) as { version: number; state: State };
    let whole = applyPatches(
        state,
        turns.flatMap((line) => JSON.parse(line) as Patch[]),
    );
    for (let v = version; v !== VERSION; v++) {
        const step = UPGRADES[v];
        if (!step) {
            throw new Error(
                `${path} is of version ${version}, this server needs ${VERSION}. Move the file away to start a new world.`,
            );
        }
        whole = produce(whole, step);
    }
    return complete(whole);
}
