import { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import type { UIBase } from './UIBase';

/** So much of a list is in sight at least. */
const LEAST = 300;

/** How much of its height a view can do without, since its lists, or those of its tab, show less. */
export function spareHeight({ com, proxy }: UIBase): number {
    const tab = proxy.getRunningTab()?.ui;
    return spareOf(com, (kid) => (kid.name === '节点_分页' && tab ? spareHeight(tab) : 0));
}

function spareOf(com: Com, spareElse: (kid: Obj) => number): number {
    const spares = (com.answers?.stretched ?? []).flatMap(([kid, share]) => {
        const isList = kid instanceof List;
        const spare = isList
            ? kid.height - LEAST
            : spareElse(kid) || (kid instanceof Com ? spareOf(kid, spareElse) : 0);
        return spare > 0 ? [spare / share] : [];
    });
    return spares.length ? Math.min(...spares) : 0;
}
