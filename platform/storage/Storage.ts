interface Store<Value> {
    getItem(key: string): Value | null | undefined;
    setItem(key: string, value: Value): void;
    removeItem(key: string): void;
}

/** Texts, or whatever the store takes, by key. They outlive the page; what the store refuses to keep lasts as long as the page. */
export class Storage<Value = string> {
    readonly #unsaved = new Map<string, Value>();

    constructor(private readonly store?: Store<Value>) {}

    read(key: string): Value | undefined {
        return this.#unsaved.get(key) ?? this.store?.getItem(key) ?? undefined;
    }

    write(key: string, value: Value): void {
        this.#unsaved.delete(key);
        try {
            if (this.store) return this.store.setItem(key, value);
        } catch {
            // Full: the older one must not come back in its place.
            this.store?.removeItem(key);
        }
        this.#unsaved.set(key, value);
    }

    remove(key: string): void {
        this.#unsaved.delete(key);
        this.store?.removeItem(key);
    }
}

/** The page's own storage. */
export const storage = new Storage(pageStore());

function pageStore(): Store<string> | undefined {
    try {
        return window.localStorage;
    } catch {
        // No page, or the player forbids it.
        return undefined;
    }
}
