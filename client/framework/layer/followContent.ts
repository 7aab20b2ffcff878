import { ResourceMgr } from '#engine/ResourceMgr';
import { FairyMgr } from '../fgui/FairyMgr';
import { LayerOrder } from './LayerOrder';
import type { UI } from './UI';
import type { UIProxy } from './UIProxy';

/** In development, edited content shows in the running game: screens with a changed layout open anew. */
export function followContent(screens: readonly UI[]): void {
    import.meta.hot?.on('content', async ({ files, packages }) => {
        // Tables are read once, and kept by many.
        if (files.some((file) => file.startsWith('ref/'))) return location.reload();
        for (const file of files) ResourceMgr.forget(file);
        if (!packages.length) return;
        await FairyMgr.instance.takeOver(packages);
        reopen(screens, packages);
    });
}

/** Scenes stay as they are: only what they build from now on is new. */
function reopen(screens: readonly UI[], packages: readonly string[]): void {
    const isChanged = (proxy: UIProxy): boolean => {
        if (proxy.getSortOrder() === LayerOrder.Scene) return false;
        const parts = [proxy, ...proxy.getTabMap().values()].map((part) => part.getUrl());
        return parts.flatMap(packagesOf).some((name) => packages.includes(name)) || isPanelOfChanged(proxy);
    };
    const isPanelOfChanged = ({ parent }: UIProxy): boolean => !!parent && isChanged(parent as UIProxy);

    const changed = screens.map(({ proxy }) => proxy).filter((proxy) => proxy.isLoad && isChanged(proxy));
    for (const proxy of changed) proxy.unload();
    for (const proxy of changed) {
        // A panel ends with its view; its screen opens another one.
        if (proxy.parent) proxy.parent.addPanel(proxy.constructor, proxy.initParams);
        else proxy.load(proxy.initParams);
    }
}

function packagesOf(address: string): string[] {
    const { instance: mgr } = FairyMgr;
    return [mgr.parseUrl(address)[0], ...(mgr.getItemInfoByIdUrlName(address)?.needAllPackage ?? [])];
}
