import { DI } from '#app/controller/DI';
import { type Count, ViewItemBase } from '../ViewItemBase';

/** A piece of equipment among other goods, with the stars that it was forged to. */
export class ViewEquipItemSmall extends ViewItemBase {
    static override readonly __cname = 'ViewEquipItemSmall';
    protected override readonly isSmall = true;

    override updateByRefId(refId: number, count?: Count): void {
        super.updateByRefId(refId, count);
        const stars = DI.Ref.RefMgrequip.getRef('resId', refId)?.quality;
        this.setSelectedPage('星级', String(stars ?? 0));
    }
}
