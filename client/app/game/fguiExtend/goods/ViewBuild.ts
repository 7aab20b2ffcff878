import { DI } from '#app/controller/DI';
import { type Count, ViewItemBase } from '../ViewItemBase';

/** A building in a large picture, with its name. */
export class ViewBuild extends ViewItemBase {
    static override readonly __cname = 'ViewBuild';

    override updateByRefId(refId: number, count?: Count): void {
        super.updateByRefId(refId, count);
        this.setName(DI.Ref.getRefNameById(refId));
    }
}
