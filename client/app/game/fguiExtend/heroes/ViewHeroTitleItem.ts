/*
 * Looks a title up by its id and shows its picture; an unknown id leaves the band empty, as
 * resetItem does.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';

/** A hero's title on its band. */
export class ViewHeroTitleItem extends ViewExtend {
    static override readonly __cname = 'ViewHeroTitleItem';

    updateByRefId(titleId: number): void {
        this.icon = DI.Ref.RefMgrtitle.getRef('resId', titleId)?.icon ?? '';
    }

    override resetItem(): void {
        this.icon = '';
    }
}
