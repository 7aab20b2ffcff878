import { ResourceMgr } from '#engine/ResourceMgr';
import type { Obj } from '#platform/ui/Obj';
import { UIPackage } from '#platform/ui/UIPackage';
import { ScriptObject } from '../base/ScriptObject';
import type { Pool } from '../pool/Pool';
import { PoolMap } from '../pool/PoolMap';
import type { FairyMgr } from './FairyMgr';

/** One package of the UI kit: loads it once for all who ask, and keeps its pictures in memory while somebody uses it. */
export class UIPackageProxy extends ScriptObject {
    static override readonly __cname: string = 'UIPackageProxy';

    packageUseNum = 0;
    /** Its pictures stay in memory although nobody uses them. */
    isResident = false;
    /** Components that wait for their next user, by address. */
    readonly poolMmap: PoolMap<Pool<Obj>>;
    /** The picture files that it holds. */
    private held: readonly string[] = [];

    constructor(
        readonly _packageName: string,
        private readonly mgr: FairyMgr,
    ) {
        super();
        this.poolMmap = new PoolMap((address) => mgr.createPool(address));
    }

    getUIPackage(): UIPackage | undefined {
        return UIPackage.get(this._packageName);
    }

    isLoadFinish(onlyPackage = false): boolean {
        const pkg = this.getUIPackage();
        return (
            !!pkg && (onlyPackage || pkg.atlases.every((one) => pkg.getItemAsset(one) && ResourceMgr.isHeld(one.file!)))
        );
    }

    /**
     * With `onlyPackage` it doesn't wait for the pictures: they fill in later. What can't be had is tried again next time;
     * with `isVital` the player reads so, and it ends when the package is there.
     */
    async loadFinish(onlyPackage = false, isVital = false): Promise<void> {
        if (this.isLoadFinish()) return;
        if (!this.getUIPackage()) await this.loadDescription(isVital);
        if (!this.getUIPackage()) return;
        const pictures = this.loadPictures();
        if (!onlyPackage) await pictures;
    }

    /** Replaces the package by what has been packed meanwhile. */
    async takeOver(): Promise<void> {
        if (!this.getUIPackage()) return;
        const description = await ResourceMgr.needJson(this.path);
        this.unload();
        UIPackage.add(description);
        this.holdPictures();
        await this.loadFinish();
    }

    private get path(): string {
        return `fgui/${this._packageName}`;
    }

    private async loadDescription(isVital: boolean): Promise<void> {
        const description = await (isVital ? ResourceMgr.needJson(this.path) : ResourceMgr.loadJson(this.path));
        // Others may have waited for it, too.
        if (!description || this.getUIPackage()) return;
        UIPackage.add(description);
        this.holdPictures();
    }

    private holdPictures(): void {
        const isWanted = this.packageUseNum || this.isResident;
        const files = isWanted ? (this.getUIPackage()?.atlases.map(({ file }) => file!) ?? []) : [];
        for (const file of files) ResourceMgr.hold(file);
        for (const file of this.held) ResourceMgr.letGo(file);
        this.held = files;
    }

    private async loadPictures(): Promise<void> {
        const pkg = this.getUIPackage()!;
        const loads = pkg.atlases.map(async ({ file }) => {
            const texture = await ResourceMgr.load(file!);
            // Nobody may need it any more.
            if (texture && pkg === this.getUIPackage()) this.mgr.eventProxy.execute('loadResource', file, texture);
        });
        await Promise.all(loads);
    }

    /** Counts one use, or one less, of each package that the item needs, and loads those that are missing. */
    async checkRelyOnPackage(itemName: string, onlyPackage = false, addRef = true): Promise<void> {
        const address = `ui://${this._packageName}/${itemName}`;
        const info = this.mgr.getItemInfoByIdUrlName(address);
        if (!info) {
            this.error('itemInfo null', address);
            return;
        }
        const needed = (info.needAllPackage ?? []).flatMap((name) => this.mgr.getUIPackageProxy(name) ?? []);
        for (const one of needed) {
            if (addRef) one.addRef();
            else one.removeRef();
        }
        if (addRef) await Promise.all(needed.map((one) => one.loadFinish(onlyPackage)));
    }

    setIsRedsident(flag: boolean): void {
        this.isResident = flag;
        this.holdPictures();
    }

    addRef(): void {
        if (!this.packageUseNum++) this.holdPictures();
    }

    removeRef(): void {
        if (!--this.packageUseNum) this.holdPictures();
    }

    getPool(address: string): Pool<Obj> {
        return this.poolMmap.getPool(address);
    }

    clearCache(address: string): void {
        this.poolMmap.clear(address);
    }

    /** Lets go of the package and its pictures; the next who asks loads it again. */
    unload(): void {
        const pkg = this.getUIPackage();
        if (!pkg) return;
        for (const file of [this.path, ...pkg.atlases.map((atlas) => atlas.file!)]) ResourceMgr.release(file);
        UIPackage.remove(pkg.name);
        this.mgr.eventProxy.execute('removePackage', pkg);
    }
}
