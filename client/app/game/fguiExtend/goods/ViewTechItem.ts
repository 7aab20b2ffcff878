/*
 * Shows a tech by its icon, in grey when the caller passes `isOpen` as false. Each update sets the
 * grey anew, so a reused item keeps none from the tech before.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';

/** Something to research. */
export class ViewTechItem extends ViewExtend {
    static override readonly __cname = 'ViewTechItem';

    /** Grey while it can't be researched. */
    updateByRefId(techId: number, isOpen = true): void {
        this.grayed = !isOpen;
        this.icon = DI.Ref.RefMgrtech.getRef('resId', techId)?.icon ?? '';
    }

    override resetItem(): void {
        this.icon = '';
    }
}
