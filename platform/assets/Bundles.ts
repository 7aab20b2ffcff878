type Loaders = Record<string, () => Promise<unknown>>;

/** Milliseconds after which a bundle counts as lost on its way: nobody waits for ever. */
const PATIENCE = 60_000;

/** The parts of the program that load by name when they are first needed, each at most once. A load that failed may be tried again. */
export class Bundles<List extends Loaders> {
    readonly #loads = new Map<keyof List, Promise<unknown>>();
    readonly #ready = new Set<keyof List>();

    /** `list` gives each name its dynamic import: `{ battle: () => import('../battle/index') }`. */
    constructor(private readonly list: List) {}

    isReady(name: keyof List): boolean {
        return this.#ready.has(name);
    }

    load<Name extends keyof List>(name: Name): ReturnType<List[Name]> {
        let load = this.#loads.get(name);
        if (!load) {
            load = this.#start(name);
            this.#loads.set(name, load);
        }
        return load as ReturnType<List[Name]>;
    }

    async #start(name: keyof List): Promise<unknown> {
        let timer: ReturnType<typeof setTimeout> | undefined;
        const loss = new Promise<never>((_, reject) => {
            timer = setTimeout(() => reject(new Error(`${String(name)} is lost on its way`)), PATIENCE);
        });
        try {
            const bundle = await Promise.race([this.list[name]!(), loss]);
            this.#ready.add(name);
            return bundle;
        } catch (error) {
            this.#loads.delete(name);
            throw error;
        } finally {
            clearTimeout(timer);
        }
    }
}
