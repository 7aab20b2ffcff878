import type { CacheType } from '#framework/cache/GameCache';
import type { UIBase } from '#framework/layer/UIBase';
import { DI } from '#app/controller/DI';

/** Draws a view anew after records of these types have changed: once, however many of them a reply brings. */
export function followRecords(view: UIBase, types: readonly CacheType[], draw: () => void): void {
    let isStale = false;
    const onChange = (): void => {
        if (isStale) return;
        isStale = true;
        view.toolSet.addDelay(0, () => {
            isStale = false;
            draw.call(view);
        });
    };
    for (const type of types) DI.CacheMgr.setEventChange(type, view, onChange);
}
