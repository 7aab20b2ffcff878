import { DI } from '#app/controller/DI';
import { type Count, ViewItemBase } from '../ViewItemBase';

/** What awakens a hero: his head, and how many there are if it is more than one. */
export class ViewHeroAwakeItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewHeroAwakeItem';

    override updateByRefId(refId: number, count?: Count): void {
        super.updateByRefId(refId, Number(count) > 1 ? count : '');
    }

    protected override frameOf(quality: number) {
        return DI.Ref.RefMgrresheroquality.getRef('quality', quality) ?? super.frameOf(quality);
    }
}
