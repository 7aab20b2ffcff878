import { find } from '#platform/ui/find';
import type { probe } from '#platform/ui/probe';
import type { UI } from './UI';

declare global {
    /** For people at the console and for browser tests; builds for players have none. */
    var ui: (typeof probe & { screens?(): string[] }) | undefined;
}

/** Lets paths of the global `ui` begin with the name of an open screen or of its proxy: "LayerHeroTitle/list.1.btn_ok". */
export function joinProbe(screens: readonly UI[]): void {
    const { ui } = globalThis;
    if (!ui) return;
    const { resolve } = ui;
    ui.screens = () => screens.map(({ className }) => className);
    ui.resolve = (path) => {
        const [name, ...inner] = path.split('/');
        const screen = screens.find(({ className, proxy }) => className === name || proxy.className === name);
        return screen ? find(screen.com, inner.join('/')) : resolve(path);
    };
}
