/*
 * Shows the `headIcon` of the bandit row with the given `id`; an id without a row leaves the icon
 * empty, as `resetItem` does.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';

/** One of the dead that a force hunts. */
export class ViewZombieItem extends ViewExtend {
    static override readonly __cname = 'ViewZombieItem';

    updateByRefId(banditId: number): void {
        this.icon = DI.Ref.RefMgrbandit.getRef('id', banditId)?.headIcon ?? '';
    }

    override resetItem(): void {
        this.icon = '';
    }
}
