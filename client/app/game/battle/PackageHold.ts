import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { UIPackageProxy } from '#framework/fgui/UIPackageProxy';

/** Packages of the UI kit that somebody needs at hand, with all that they are made of. Others may hold them too. */
export class PackageHold {
    private readonly held = new Set<UIPackageProxy>();
    private isReleased = false;

    /** Loads them. A package that can't be had is missed only where it would show. */
    async load(names: Iterable<string>): Promise<void> {
        await Promise.all([...names].map((name) => this.take(name)));
    }

    private async take(name: string): Promise<void> {
        const proxy = FairyMgr.instance.getUIPackageProxy(name);
        if (!proxy || this.isReleased) return;
        const isNew = !this.held.has(proxy);
        if (isNew) {
            this.held.add(proxy);
            proxy.addRef();
        }
        await proxy.loadFinish();
        if (!isNew) return;
        const items = [...(proxy.getUIPackage()?.items ?? [])];
        await this.load(
            new Set(
                items.flatMap(({ address }) => FairyMgr.instance.getItemInfoByIdUrlName(address)?.needAllPackage ?? []),
            ),
        );
    }

    release(): void {
        this.isReleased = true;
        for (const proxy of this.held) proxy.removeRef();
        this.held.clear();
    }
}
