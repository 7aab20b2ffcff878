import { find } from '#platform/ui/find';
import type { probe } from '#platform/ui/probe';
import type { UI } from './UI';
import { UIProxyMgr } from './UIProxyMgr';

interface Screens {
    /** The classes of the open screens, from the lowest to the highest. */
    screens(): string[];
    /** Opens a screen by the name of its proxy: `ui.open('HeroTitle', 600001)`. */
    open(name: string, params?: unknown): void;
    /** What `open` would take to have the same screens open again. */
    opened(): [name: string, params: unknown][];
}

declare global {
    /** For people at the console and for browser tests; builds for players have none. */
    var ui: (typeof probe & Partial<Screens>) | undefined;
}

/** Lets paths of the global `ui` begin with the name of an open screen or of its proxy: "LayerHeroTitle/list.1.btn_ok". */
export function joinProbe(screens: readonly UI[]): void {
    const { ui } = globalThis;
    if (!ui) return;
    const { resolve } = ui;
    const { instance: proxies } = UIProxyMgr;
    ui.screens = () => screens.map(({ className }) => className);
    ui.open = (name, params) => void proxies.find(name).load(params);
    ui.opened = () =>
        screens
            .map(({ proxy }) => proxy)
            .filter((proxy) => !proxy.getIsRedsident() && proxies.getUIProxyByName(proxy.className) === proxy)
            .map(({ className, initParams }) => [className, initParams]);
    ui.resolve = (path) => {
        const [name, ...inner] = path.split('/');
        const screen = screens.find(({ className, proxy }) => className === name || proxy.className === name);
        return screen ? find(screen.com, inner.join('/')) : resolve(path);
    };
}
