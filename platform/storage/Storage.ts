type Store = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** Texts by key that outlive the page. What the browser refuses to keep lasts as long as the page. */
export class Storage {
    readonly #unsaved = new Map<string, string>();

    constructor(private readonly store?: Store) {}

    read(key: string): string | undefined {
        return this.#unsaved.get(key) ?? this.store?.getItem(key) ?? undefined;
    }

    write(key: string, text: string): void {
        this.#unsaved.delete(key);
        try {
            if (this.store) return this.store.setItem(key, text);
        } catch {
            // Full: the older text must not come back in its place.
            this.store?.removeItem(key);
        }
        this.#unsaved.set(key, text);
    }

    remove(key: string): void {
        this.#unsaved.delete(key);
        this.store?.removeItem(key);
    }
}

/** The page's own storage. */
export const storage = new Storage(pageStore());

function pageStore(): Store | undefined {
    try {
        return window.localStorage;
    } catch {
        // No page, or the player forbids it.
        return undefined;
    }
}
