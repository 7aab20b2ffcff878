/*
 * Plays the phone's file system and the server of new versions in memory. `publish` makes the
 * files and manifests that a server would hold, `downloadFrom` hands them out by address, and
 * `TestFiles` keeps what is written. Setting `free` or `steps` makes a later change fail halfway,
 * and `restart` then begins anew with the files as they were left.
 */
import { manifestsOf } from '../manifest';
import type { NativeFiles } from '../NativeFiles';

const bytesOf = (text: string): Uint8Array => new TextEncoder().encode(text);
const textOf = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);

/** What a server has to hold for a version, by path. */
export function publish(version: string, files: Record<string, string>): Record<string, string> {
    const list = Object.entries(files).map(([path, text]): [string, Uint8Array] => [path, bytesOf(text)]);
    return { ...files, ...manifestsOf(version, list) };
}

/** A phone's files, in memory. */
export class TestFiles implements NativeFiles {
    readonly packagePath = '/package/';
    readonly writablePath = '/data/';
    searchPaths: readonly string[] = [this.packagePath];
    private readonly all = new Map<string, Uint8Array>();
    /**
     * The whole capacity, used bytes included; `free` is worked out from it, so removing a file
     * gives its room back.
     */
    private room = Infinity;
    /** After so many changes the application is ended. */
    steps = Infinity;

    constructor(packaged: Record<string, string>) {
        for (const [path, text] of Object.entries(packaged)) this.write(this.packagePath + path, bytesOf(text));
    }
    read(path: string): Uint8Array | undefined {
        return this.all.get(path);
    }
    write(path: string, bytes: Uint8Array): void {
        this.step();
        // The old content goes before the room is measured, so replacing a file needs room only
        // for the new bytes. It is lost even if the write then fails.
        this.all.delete(path);
        // The beginning of a file still fits.
        const isFull = bytes.length > this.free;
        // With 3 bytes free, a file of 5 keeps its first 3 and the call throws, which leaves a
        // damaged file behind.
        this.all.set(path, isFull ? bytes.slice(0, this.free) : bytes);
        if (isFull) throw new Error('no space left on device');
    }
    remove(folder: string): void {
        for (const [path] of this.inside(folder)) {
            // Each file counts as a change, so a folder can be left half removed.
            this.step();
            this.all.delete(path);
        }
    }
    get free(): number {
        return this.room - this.used;
    }
    set free(bytes: number) {
        this.room = this.used + bytes;
    }
    private get used(): number {
        return [...this.all.values()].reduce((sum, { length }) => sum + length, 0);
    }
    private step(): void {
        // With `steps` at 2, two changes succeed and the third throws, as do those after it, until
        // a test sets a new number.
        if (this.steps-- <= 0) throw new Error('the application has ended');
    }
    private inside(folder: string): [string, Uint8Array][] {
        // The added slash keeps `/data/ab` when `/data/a` is removed. A folder has to be named
        // without a slash at its end.
        return [...this.all].filter(([path]) => path === folder || path.startsWith(`${folder}/`));
    }

    /** The application starts again, and takes the folders that the game has chosen. */
    restart(searchPaths: string | undefined): void {
        this.searchPaths = searchPaths ? (JSON.parse(searchPaths) as string[]) : [this.packagePath];
    }
    /** What the game finds under a name. */
    find(path: string): string | undefined {
        // The first folder that has the file wins, so the order of `searchPaths` decides which
        // version is found.
        const bytes = this.searchPaths.map((folder) => this.read(folder + path)).find((one) => one);
        return bytes && textOf(bytes);
    }
}

/** Downloads from such a server. */
export const downloadFrom =
    (address: string, files: () => Record<string, string>) =>
    async (url: string): Promise<Uint8Array> => {
        // `files` is called for each download, so a test can publish another version in between.
        // Parameters after "?" don't count.
        const text = files()[decodeURIComponent(url.slice(address.length).split('?')[0]!)];
        if (text === undefined) throw new Error(`${url}: 404`);
        return bytesOf(text);
    };
