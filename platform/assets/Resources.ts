import type { Texture } from 'pixi.js';

/** What each type of resource gives. */
export interface Assets {
    json: any;
    picture: Texture;
    /** A picture that holds many, and where each lies in it, by name. */
    atlas: { picture?: Texture; frames: Record<string, any> };
    sound: AudioBuffer;
}

type AssetType = keyof Assets;

/** How files of each type end. An atlas is a data file and a picture of one name; fonts and films are used by their address. */
const EXTENSIONS = { json: 'json', picture: 'webp', sound: 'mp3', font: 'woff2', video: 'mp4' } as const;

export interface ResourceHost {
    /** The folder of all resources, with "/" at its end; paths count from here. */
    base: string;
    /**
     * By file, what changes with its content, as its name does then: browsers keep it as long as it is the same. Here are
     * those of the first files only; "versions.json", one of them, has all others.
     */
    versions?: Record<string, string>;
    /** With `isAgain`, what was read before was damaged or cut off. */
    read?: (address: string, isAgain: boolean) => Promise<Response>;
    /** Left out where nothing is drawn or heard: such resources are then neither read nor given. */
    toPicture?: (file: Response, path: string) => Promise<Texture>;
    toSound?: (file: Response) => Promise<AudioBuffer | undefined>;
}

/**
 * The name under which a version of a file lies in a built site. What replaces it has another: whoever still plays the old
 * version finds all of it.
 */
export const withVersion = (file: string, version: string): string => file.replace(/\.\w+$/, `-${version}$&`);

/** A file, or one of the sheets that a package's pictures lie on, and the path that it belongs to. */
const SHEET = /^(.*?)(?:_\d+)?\.(?:json|webp)$/;
/** The file that has the versions of all others. */
const VERSIONS = 'versions';
/** Milliseconds without a load after which the next may follow that nobody waits for. */
const QUIET = 300;
/** So many files are fetched ahead at once: between small ones a slow line would stand idle. */
const TOGETHER = 3;
/** Milliseconds before each new attempt to read a file. */
const PAUSES = [300, 1000, 3000];
/** Browsers take some time for each request: a scene that asks for all of its files at once would hold up a frame. */
const [ASKED, FRAME] = [3, 16];
/** Milliseconds after which a file counts as lost on its way. */
const PATIENCE = 60_000;

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

let asked = 0;
let lastAsked = Promise.resolve();

async function download(address: string, isAgain: boolean): Promise<Response> {
    lastAsked = lastAsked.then(() => (++asked % ASKED ? undefined : pause(FRAME)));
    await lastAsked;
    return fetch(address, { cache: isAgain ? 'reload' : 'default', signal: AbortSignal.timeout(PATIENCE) });
}

interface Load {
    arrival: Promise<unknown>;
    asset?: unknown;
}

/** The files packaged with the program, by path without extension. Each is loaded once and held until it is released. */
export class Resources {
    #host: ResourceHost = { base: '' };
    #versions: Record<string, string> = {};
    #underWay = 0;
    #quietSince = 0;
    /** What is fetched ahead: the files on their way, those that have arrived, what was asked for last, and its end. */
    readonly #ahead = new Map<string, AbortController>();
    readonly #fetched = new Set<string>();
    #wanted: readonly string[] = [];
    #aheads = Promise.resolve();
    readonly #loads = new Map<string, Partial<Record<AssetType, Load>>>();

    open(host: ResourceHost): void {
        this.#host = host;
        this.#versions = { ...host.versions };
    }

    /** The resource, if it has arrived. */
    held<Type extends AssetType>(path: string, type: Type): Assets[Type] | undefined {
        return this.#loads.get(path)?.[type]?.asset;
    }

    /** Gives nothing when the resource can't be had; the next call tries again. */
    load<Type extends AssetType>(path: string, type: Type): Promise<Assets[Type] | undefined> {
        let loads = this.#loads.get(path);
        if (!loads) this.#loads.set(path, (loads = {}));
        const load = (loads[type] ??= this.#start(path, type, loads));
        return load.arrival;
    }

    /** Forgets all that was loaded from a path. Pictures are let go by those who keep them in memory. */
    release(path: string): void {
        this.#loads.delete(path);
    }

    /** Where a file lies, also for what loads it by itself. */
    async address(path: string, type: keyof typeof EXTENSIONS): Promise<string> {
        const file = `${path}.${EXTENSIONS[type]}`;
        // Without a version the file is asked for each time.
        if (this.#host.versions && !(file in this.#versions)) {
            Object.assign(this.#versions, await this.load(VERSIONS, 'json'));
        }
        return this.#addressOf(file);
    }

    #addressOf(file: string): string {
        const version = this.#versions[file];
        return this.#host.base + encodeURI(version ? withVersion(file, version) : file);
    }

    get #isBusy(): boolean {
        return this.#underWay > 0 || performance.now() - this.#quietSince < QUIET;
    }

    /** Ends when nothing is on its way for a moment. On a slow line what nobody waits for would hold up all the rest. */
    async rest(): Promise<void> {
        do await pause(QUIET);
        while (this.#isBusy);
    }

    /**
     * Fetches what will be wanted soon, for the browser to keep: the files of these paths, with the sheets that belong to
     * them. Only an idle line is used for it, and given up at once for whatever is loaded meanwhile. What is left of the
     * last call isn't wanted any more.
     */
    ahead(paths: readonly string[]): Promise<void> {
        this.#wanted = paths;
        this.#aheads = this.#aheads.then(async () => {
            // Without versions the browser keeps nothing.
            if (!this.#host.versions) return;
            Object.assign(this.#versions, await this.load(VERSIONS, 'json'));
            const files = Object.keys(this.#versions);
            await this.rest();
            // Looked up one by one: all at once they would hold up a frame.
            const meant = (function* () {
                for (const path of paths) {
                    yield* files.filter((file) => SHEET.exec(file)?.[1] === path || file.startsWith(`${path}.`));
                }
            })();
            const fetchNext = async (): Promise<void> => {
                for (const file of meant) if (this.#wanted === paths) await this.#fetchAhead(file);
            };
            await Promise.all(Array.from({ length: TOGETHER }, fetchNext));
        });
        return this.#aheads;
    }

    /** Whether the browser has the file already. */
    isFetched(path: string, type: keyof typeof EXTENSIONS): boolean {
        return this.#fetched.has(`${path}.${EXTENSIONS[type]}`);
    }

    async #fetchAhead(file: string): Promise<void> {
        if (this.#fetched.has(file)) return;
        while (this.#isBusy) await pause(QUIET);
        const stop = new AbortController();
        this.#ahead.set(file, stop);
        try {
            const reply = await fetch(this.#addressOf(file), { signal: stop.signal, priority: 'low' });
            await reply.arrayBuffer();
        } catch {
            // It made room, or whoever needs it will say what is wrong with it.
        }
        this.#ahead.delete(file);
        if (stop.signal.aborted) return this.#fetchAhead(file);
        this.#fetched.add(file);
    }

    #start(path: string, type: AssetType, loads: Partial<Record<AssetType, Load>>): Load {
        this.#underWay++;
        // The browser goes on with a file that is wanted now.
        const isAhead = type !== 'atlas' && this.#ahead.has(`${path}.${EXTENSIONS[type]}`);
        if (!isAhead) for (const stop of this.#ahead.values()) stop.abort();
        const load: Load = {
            arrival: this.#read(path, type).then((asset) => {
                this.#underWay--;
                this.#quietSince = performance.now();
                load.asset = asset;
                if (asset === undefined) delete loads[type];
                return asset;
            }),
        };
        return load;
    }

    async #read(path: string, type: AssetType): Promise<unknown> {
        const { toPicture, toSound } = this.#host;
        if (type === 'atlas') {
            const [frames, picture] = await Promise.all([this.load(path, 'json'), this.load(path, 'picture')]);
            return frames && (picture || !toPicture) ? { picture, frames } : undefined;
        }
        const decode = { json: (file: Response) => file.json(), picture: toPicture, sound: toSound }[type];
        return decode && this.#fetch(await this.address(path, type), (file) => decode(file, path));
    }

    /** Tries again with pauses, unless the server says that there is no such file. */
    async #fetch(address: string, decode: (file: Response) => Promise<unknown>): Promise<unknown> {
        const { read = download } = this.#host;
        for (let tries = 0; ; tries++) {
            let isMissing = false;
            try {
                const file = await read(address, tries > 0);
                isMissing = file.status === 404;
                if (!file.ok) throw new Error(`${file.status} ${file.statusText}`);
                return await decode(file);
            } catch (error) {
                if (isMissing || tries === PAUSES.length) {
                    console.error(`resource ${address}:`, error);
                    return undefined;
                }
            }
            await pause(PAUSES[tries]!);
        }
    }
}

/** The program's own resources; opened at start. */
export const resources = new Resources();
