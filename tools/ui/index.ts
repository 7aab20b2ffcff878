import type { PackedItem } from '#platform/ui/packed';
import { readMarkup } from '#platform/ui/text/markup';

/** The address says the rest. */
interface ItemInfo {
    /** Left out for components. */
    t?: PackedItem['type'];
    /** Items of other packages that must be there before the component can be built. */
    need?: Record<string, 1>;
    /** The picture files that loaders without a name show. */
    loader?: Record<string, { t: 'image'; fn: string }>;
}

export interface PackageIndex {
    itemInfo: { tmUrlName: Record<string, ItemInfo> };
    pkgInfo: { tmName: Record<string, { pkgId: string }> };
}

/** A package, by what its index says of it. */
export interface Contents {
    id: string;
    name: string;
    items: readonly Pick<PackedItem, 'name' | 'type'>[];
}

/** What the index says of a component besides its name. */
export interface Named {
    /** Addresses that the component names. */
    names: readonly string[];
    /** Picture files by the name of the loader that shows them. */
    files: Record<string, string>;
}

/** The index by which the game finds the package of an address, and all that must be loaded with it. */
export function packageIndex(packages: readonly Contents[], components: ReadonlyMap<string, Named>): PackageIndex {
    const index: PackageIndex = { itemInfo: { tmUrlName: {} }, pkgInfo: { tmName: {} } };
    for (const { id: pkgId, name: pkgName, items } of packages) {
        index.pkgInfo.tmName[pkgName] = { pkgId };
        const home = `ui://${pkgName}/`;
        for (const { name, type } of items) {
            const address = home + name;
            const info: ItemInfo = type === 'component' ? {} : { t: type };
            const need = [...reach(address, home, components)].filter((other) => !other.startsWith(home));
            const files = Object.entries(components.get(address)?.files ?? {});
            if (need.length) info.need = Object.fromEntries(need.map((other) => [other, 1]));
            if (files.length)
                info.loader = Object.fromEntries(
                    files.map(([loader, fn]) => [loader, { t: 'image', fn: `${fn}.png` }]),
                );
            index.itemInfo.tmUrlName[address] = info;
        }
    }
    return index;
}

/** What a component names, and what the components of its own package name that it needs. */
function reach(
    address: string,
    home: string,
    components: ReadonlyMap<string, Named>,
    reached = new Set<string>(),
): Set<string> {
    for (const other of components.get(address)?.names ?? []) {
        if (reached.has(other)) continue;
        reached.add(other);
        if (other.startsWith(home)) reach(other, home, components, reached);
    }
    return reached;
}

/** Whatever a packed component names: components, pictures, fonts, also inside of its texts. */
export function addressesIn(part: unknown): string[] {
    if (typeof part === 'object' && part) return [...new Set(Object.values(part).flatMap(addressesIn))];
    if (typeof part !== 'string' || !part.includes('ui://')) return [];
    return part.startsWith('ui://') ? [part] : readMarkup(part).runs.flatMap(({ src }) => src ?? []);
}
