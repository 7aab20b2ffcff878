import { ResourceMgr } from '#engine/ResourceMgr';
import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { Loader } from '#platform/ui/Loader';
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
        if (packages.length) {
            await FairyMgr.instance.takeOver(packages);
            reopen(screens, packages);
        }
        const paths = new Set(files.map((file) => ResourceMgr.handlePath(file)));
        reload(Stage.current.root, (address) =>
            address.startsWith('ui://')
                ? packages.includes(packageOf(address))
                : paths.has(ResourceMgr.handlePath(address)),
        );
    });
}

/** Whatever is shown anywhere of the addresses that have changed. */
function reload(within: Com, isChanged: (address: string) => boolean): void {
    for (let i = 0; i < within.numChildren; i++) {
        const child = within.getChildAt(i);
        if (child instanceof Loader && isChanged(child.url)) child.reload();
        else if (child instanceof Com) reload(child, isChanged);
    }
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

const packageOf = (address: string): string => FairyMgr.instance.parseUrl(address)[0];

function packagesOf(address: string): string[] {
    return [packageOf(address), ...(FairyMgr.instance.getItemInfoByIdUrlName(address)?.needAllPackage ?? [])];
}
