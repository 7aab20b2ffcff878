import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';
import type { Count } from '../ViewItemBase';

/** Goods within a line of text: their picture without a frame, and a price or "have/need". */
export class ViewItemIconSmall extends ViewExtend {
    static override readonly __cname = 'ViewItemIconSmall';

    updateByRefId(refId: number, count?: Count): void {
        const property = DI.Ref.RefMgrroleProperty.getRef('id', refId);
        this.icon = property ? `ui://公用0/${property.littleIcon}` : DI.Ref.getRefSmallIconById(refId);
        this.title = String(count ?? '');
    }

    override resetItem(): void {
        this.icon = this.title = '';
    }
}
