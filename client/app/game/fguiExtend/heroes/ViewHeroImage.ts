import { ResourceMgr } from '#engine/ResourceMgr';
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';

/** The large picture of a hero. */
export class ViewHeroImage extends ViewExtend {
    static override readonly __cname = 'ViewHeroImage';

    updateByRefId(heroId: number): void {
        this.icon = ResourceMgr.handlePath(DI.Ref.RefMgrhero.getRef('resId', heroId)?.image ?? '');
    }
    updateByCmdX(cmdHero: { resId: number }): void {
        this.updateByRefId(cmdHero.resId);
    }
    updateByCmdHero(cmdHero: { resId: number }): void {
        this.updateByRefId(cmdHero.resId);
    }

    override resetItem(): void {
        this.icon = '';
    }
}
