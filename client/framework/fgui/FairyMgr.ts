import { ResourceMgr } from '#engine/ResourceMgr';
import { frameBudget } from '#platform/stage/frameBudget';
import { buildParts } from '#platform/ui/build';
import type { Built } from '#platform/ui/layouts';
import type { Obj } from '#platform/ui/Obj';
import { UIPackage } from '#platform/ui/UIPackage';
import { ScriptObject } from '../base/ScriptObject';
import type { ToolSet } from '../base/ToolSet';
import { EventProxy } from '../event/EventProxy';
import { Pool } from '../pool/Pool';
import type { ItemInfo, PackageIndex, PackageInfo } from './PackageIndex';
import { UIPackageProxy } from './UIPackageProxy';

const INDEX = 'fguiConfig/fguipkginfo.json';
const ITEM_EFFECTS = ['特效_限定英雄框', '特效_卡牌框_黑金', '特效_道具框_黑金', '特效_道具框_红'];

/** "pool": it waits for its next user once it is deleted; "destroy": made for this one use. */
export type CreateMode = 'pool' | 'destroy';

/**
 * Makes components of the UI kit from their addresses and takes them back. Packages load when they are needed. Their
 * descriptions stay; their pictures are in memory while somebody uses or holds the package, and some time longer.
 */
export class FairyMgr extends ScriptObject {
    static override readonly __cname: string = 'FairyMgr';
    static readonly instance = new FairyMgr();

    _pacakgeInfo: PackageIndex | undefined;
    readonly uiPackageProxyMap = new Map<string, UIPackageProxy>();
    /** "loadResource": an atlas (its file, its texture) has arrived. "removePackage": a package has been let go. */
    readonly eventProxy = new EventProxy();
    private readonly pools = new WeakMap<Obj, Pool<Obj>>();
    private readonly held = new WeakMap<ToolSet, Set<UIPackageProxy>>();
    /** The addresses of each package's components. */
    private components = new Map<string, string[]>();
    /** The other packages that those need. */
    private readonly needed = new Map<string, Set<string>>();

    // ---- the index

    /** Reads the index of all packages; to be awaited before anything else here is used. */
    async loadPackageAsync(): Promise<void> {
        this._pacakgeInfo ??= await this.readIndex();
    }

    private async readIndex(): Promise<PackageIndex> {
        const index: PackageIndex = await ResourceMgr.needJson(INDEX);
        const { tmUrlName } = index.itemInfo;
        // Players wait for the file: what an address says isn't written in it again.
        this.components = new Map();
        this.needed.clear();
        for (const [urlName, info] of Object.entries(tmUrlName)) {
            const [pkgName, n] = this.parseUrl(urlName);
            tmUrlName[urlName] = { t: 'component', n, pkgName, urlName, ...(info as Partial<ItemInfo>) };
            const others = this.components.get(pkgName);
            if (others) others.push(urlName);
            else this.components.set(pkgName, [urlName]);
        }
        index.pkgInfo.tmId ??= Object.fromEntries(
            Object.entries(index.pkgInfo.tmName).map(([n, info]) => [info.pkgId, Object.assign(info, { n })]),
        );
        return index;
    }

    /** Takes over packages that have been packed anew while the game runs: what is built from now on is made of them. */
    async takeOver(packageNames: readonly string[]): Promise<void> {
        this._pacakgeInfo = await this.readIndex();
        await Promise.all(packageNames.map(async (name) => this.uiPackageProxyMap.get(name)?.takeOver()));
        Pool.clearAllPool();
    }

    /** Of an address by names, or, once its package is loaded, by ids. */
    getItemInfoByUrl(address: string): ItemInfo | undefined {
        const { tmUrlName } = this._pacakgeInfo!.itemInfo;
        return tmUrlName[address] ?? tmUrlName[UIPackage.item(address)?.address ?? ''];
    }

    /** With the packages that must be there before the component can be built. */
    getItemInfoByIdUrlName(nameAddress: string): ItemInfo | undefined {
        const { tmUrlName } = this._pacakgeInfo!.itemInfo;
        const info = tmUrlName[nameAddress];
        if (info?.need && !info.needAllPackage) {
            const names = this.getNeedPackageByIdUrlName(nameAddress).flatMap((address) => {
                const needed = tmUrlName[address];
                if (!needed) this.error(`not ${address} pkgName`);
                return needed?.pkgName ?? [];
            });
            info.needAllPackage = [...new Set(names)];
        }
        return info;
    }

    /** All that the component needs in other packages, directly and through others. */
    getNeedPackageByIdUrlName(nameAddress: string): string[] {
        const { tmUrlName } = this._pacakgeInfo!.itemInfo;
        const reached = new Set<string>();
        const follow = (address: string): void => {
            for (const needed of Object.keys(tmUrlName[address]?.need ?? {})) {
                if (reached.has(needed)) continue;
                reached.add(needed);
                follow(needed);
            }
        };
        follow(nameAddress);
        return [...reached];
    }

    getPkgInfoByPkgIdOrName(idOrName: string): PackageInfo | undefined {
        const { tmId, tmName } = this._pacakgeInfo!.pkgInfo;
        return tmId![idOrName] ?? tmName[idOrName];
    }

    /** Package and item name of an address. */
    parseUrl(nameAddress: string): [packageName: string, itemName: string] {
        const [packageName = '', ...itemName] = nameAddress.replace(/^ui:\/\//, '').split('/');
        return [packageName, itemName.join('/')];
    }

    // ---- packages

    getUIPackageProxy(packageName: string): UIPackageProxy | undefined {
        let proxy = this.uiPackageProxyMap.get(packageName);
        if (!proxy && this.getPkgInfoByPkgIdOrName(packageName)) {
            this.uiPackageProxyMap.set(packageName, (proxy = new UIPackageProxy(packageName, this)));
        }
        return proxy;
    }

    /** Loads a package and all that its components need: from now on they can be created at once. */
    async addUIPackageProxyAsync(packageName: string, isVital = false): Promise<UIPackageProxy | undefined> {
        const [proxy] = await Promise.all(
            [packageName, ...this.neededBy(packageName)].map((name) => this.loadOne(name, isVital)),
        );
        return proxy;
    }

    /** The other packages that its components need. */
    private neededBy(packageName: string): Set<string> {
        let needed = this.needed.get(packageName);
        if (!needed) {
            const addresses = this.components.get(packageName) ?? [];
            needed = new Set(
                addresses.flatMap((address) => this.getItemInfoByIdUrlName(address)!.needAllPackage ?? []),
            );
            this.needed.set(packageName, needed);
        }
        return needed;
    }

    private async loadOne(packageName: string, isVital: boolean): Promise<UIPackageProxy | undefined> {
        const proxy = this.getUIPackageProxy(packageName);
        if (!proxy) this.error(`there is no package "${packageName}"`);
        await proxy?.loadFinish(false, isVital);
        return proxy;
    }

    /**
     * Loads packages ahead with all that their components need, and keeps the pictures in memory, whether or not they are
     * shown, until the tool set ends. What isn't there is missed only where it would show.
     */
    async hold(toolSet: ToolSet, ...packageNames: string[]): Promise<void> {
        if (toolSet.destroyed) return;
        const held = this.held.get(toolSet) ?? new Set<UIPackageProxy>();
        if (!this.held.has(toolSet)) {
            this.held.set(toolSet, held);
            toolSet.addDefer(() => held.forEach((proxy) => proxy.removeRef()));
        }
        const names = new Set(packageNames.flatMap((name) => [name, ...this.neededBy(name)]));
        const proxies = [...names].flatMap((name) => this.getUIPackageProxy(name) ?? []);
        for (const proxy of proxies) {
            if (held.has(proxy)) continue;
            held.add(proxy);
            proxy.addRef();
        }
        await Promise.all(proxies.map((proxy) => proxy.loadFinish()));
    }

    /** For what the game can't go on without: it ends only when the package is there. */
    async loadByPkgNameAsync(packageName: string): Promise<void> {
        await this.addUIPackageProxyAsync(packageName, true);
    }

    /** The same for what one component is made of; its pictures may come later. */
    async needFor(nameAddress: string): Promise<void> {
        const names = [
            this.parseUrl(nameAddress)[0],
            ...(this.getItemInfoByIdUrlName(nameAddress)?.needAllPackage ?? []),
        ];
        await Promise.all(names.map(async (name) => this.getUIPackageProxy(name)?.loadFinish(true, true)));
    }

    async loadByTlUrlAsync(addresses: readonly string[]): Promise<void> {
        const names = new Set(addresses.map((address) => this.parseUrl(address)[0]));
        await Promise.all([...names].map((name) => this.addUIPackageProxyAsync(name)));
    }

    /** The frames that glow around rare goods. */
    async loadItemEffectAsync(): Promise<void> {
        await Promise.all(ITEM_EFFECTS.map((name) => this.addUIPackageProxyAsync(name)));
    }

    /** The pictures of the address's package stay in memory, whether or not somebody uses it. */
    keepPackageOf(nameAddress: string): void {
        this.getUIPackageProxy(this.parseUrl(nameAddress)[0])?.setIsRedsident(true);
    }

    /** Lets go of the address's package, unless somebody uses it. */
    removeUnUsedByUrl(nameAddress: string): void {
        const proxy = this.getUIPackageProxy(this.parseUrl(nameAddress)[0]);
        if (proxy?.packageUseNum) return;
        proxy?.setIsRedsident(false);
        proxy?.unload();
    }

    /** Counts one use, or one less, of the component's package and of all that it needs; loads what is missing. */
    async use(nameAddress: string, addRef: boolean, onlyPackage = true): Promise<void> {
        const [packageName, itemName] = this.parseUrl(nameAddress);
        const proxy = this.getUIPackageProxy(packageName);
        if (!proxy) return;
        if (addRef) proxy.addRef();
        else proxy.removeRef();
        const needed = proxy.checkRelyOnPackage(itemName, onlyPackage, addRef);
        await Promise.all([needed, addRef && proxy.loadFinish(onlyPackage)]);
    }

    // ---- components

    /** The component at an address, at once; nothing when its package isn't loaded. */
    createCom<const Address extends string>(
        nameAddress: Address,
        mode: CreateMode = 'destroy',
    ): Built<Address> | undefined {
        if (!UIPackage.item(nameAddress)) {
            this.error(`nothing can be created at ${nameAddress}`);
            return undefined;
        }
        if (mode === 'destroy') return this.build(nameAddress) as Built<Address>;
        const pool = this.poolOf(nameAddress)!;
        const obj = pool.getFromPool();
        this.pools.set(obj, pool);
        return obj as Built<Address>;
    }

    /**
     * Loads what the component needs, then creates it. With `onlyPackage` it comes sooner, and its pictures fill in.
     * Whoever has ended meanwhile gives it straight back to `deleteObject`.
     */
    async createComAsync<const Address extends string>(
        nameAddress: Address,
        mode?: CreateMode,
        onlyPackage = false,
    ): Promise<Built<Address> | undefined> {
        await this.use(nameAddress, true, onlyPackage);
        if (mode !== 'pool' || !this.poolOf(nameAddress)?.getCount()) await buildParts(nameAddress);
        await frameBudget.next();
        const obj = this.createCom(nameAddress, mode);
        // From now on the component itself counts.
        void this.use(nameAddress, false);
        return obj;
    }

    private poolOf(nameAddress: string): Pool<Obj> | undefined {
        return this.getUIPackageProxy(this.parseUrl(nameAddress)[0])?.getPool(nameAddress);
    }

    /** Takes a component back into its pool; one that has none, or with "destroy", ends. */
    deleteObject(component: Obj | undefined, mode?: CreateMode): void {
        if (!component || component.destroyed) return;
        const pool = this.pools.get(component);
        if (pool && mode !== 'destroy') pool.returnToPool(component);
        else component.destroy();
    }

    /** Ends the components that wait at an address. */
    clearCacheByUrl(nameAddress: string): void {
        this.getUIPackageProxy(this.parseUrl(nameAddress)[0])?.clearCache(nameAddress);
    }

    createPool(nameAddress: string): Pool<Obj> {
        return new Pool<Obj>(
            () => this.build(nameAddress),
            (obj) => obj.destroy(),
            undefined,
            (obj) => {
                // It has ended with its parent.
                if (obj.destroyed) return false;
                obj.removeFromParent();
                obj.restore();
                return true;
            },
        );
    }

    private build(nameAddress: string): Obj {
        const obj = UIPackage.create(nameAddress)!;
        void this.use(nameAddress, true);
        obj.onEnd = () => {
            void this.use(nameAddress, false);
            this.pools.get(obj)?.returnToPool(obj);
        };
        return obj;
    }
}
