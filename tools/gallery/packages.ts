/*
 * Loads packed UI packages into the page from the resources that the server offers. `readIndex`
 * gives the components by address, and `loadFor` follows one through all that it needs, package by
 * package. `loaded` keeps a package from being fetched twice until `forget` takes its name out.
 */
import { Texture } from 'pixi.js';
import type { PackedPackage } from '#platform/ui/packed';
import { UIPackage } from '#platform/ui/UIPackage';

export interface ItemInfo {
    pkgName: string;
    t: string;
    need?: Record<string, 1>;
    loader?: Record<string, { fn: string }>;
}

const RESOURCES = '/resources/';

export async function readIndex(): Promise<Record<string, ItemInfo>> {
    const index = await fetchJson<{ itemInfo: { tmUrlName: Record<string, ItemInfo> } }>('fguiConfig/fguipkginfo');
    return Object.fromEntries(
        Object.entries(index.itemInfo.tmUrlName).map(([address, info]) => [
            address,
            { t: 'component', ...(info as Partial<ItemInfo>), pkgName: address.split('/')[2]! },
        ]),
    );
}

async function fetchJson<T>(path: string): Promise<T> {
    // The time makes each address a new one, so that the browser's cache can't answer with the
    // state before an edit.
    return (await fetch(`${RESOURCES}${path}.json?${Date.now()}`)).json() as Promise<T>;
}

export async function loadTexture(path: string): Promise<Texture> {
    const file = await fetch(`${RESOURCES}${path}.webp?${Date.now()}`);
    return Texture.from(await createImageBitmap(await file.blob()));
}

const loaded = new Set<string>();

/** Loads a component's package and all that it needs, with their pictures. */
export async function loadFor(address: string, index: Record<string, ItemInfo>): Promise<void> {
    const item = index[address];
    // Needs that the index doesn't have end here without an error.
    if (!item) return;
    await loadPackage(item.pkgName);
    await Promise.all(Object.keys(item.need ?? {}).map((needed) => loadFor(needed, index)));
}

async function loadPackage(name: string): Promise<void> {
    if (loaded.has(name)) return;
    // Noted before anything is awaited: components that are loaded side by side may share a
    // package.
    loaded.add(name);
    const description = await fetchJson<PackedPackage>(`fgui/${name}`);
    UIPackage.add(description);
    await Promise.all(
        description.items.map(async (one) => {
            if (one.type === 'atlas') UIPackage.atlasLoaded(one.file, await loadTexture(one.file));
        }),
    );
}

/** An edited package is loaded anew the next time. */
export function forget(names: readonly string[]): void {
    for (const name of names) loaded.delete(name);
}
