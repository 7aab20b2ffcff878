/*
 * Looks up a tech by `resId` and shows its icon; an id without a row shows an empty one, as after
 * `resetItem`.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '../../controller/DI';

/** Something to research. */
export class ViewTechItem extends ViewExtend {
    static override readonly __cname = 'ViewTechItem';

    updateByRefId(techId: number): void {
        this.icon = DI.Ref.RefMgrtech.getRef('resId', techId)?.icon ?? '';
    }

    override resetItem(): void {
        this.icon = '';
    }
}
