/*
 * Shows the picture of a force from its table row. Subclasses only switch isSmall, which picks
 * icon2 instead of icon; an id without a row empties the loader, just as resetItem does.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Loader } from '#platform/ui/Loader';
import { DI } from '#app/controller/DI';

/** The sign of a force; 4 stands for what no player's force holds. */
export class ViewForceItem extends ViewExtend {
    static override readonly __cname: string = 'ViewForceItem';
    protected readonly isSmall: boolean = false;

    updateByRefId(force: number): void {
        const row = DI.Ref.RefMgrforce.getRef('id', force);
        this.show((this.isSmall ? row?.icon2 : row?.icon) ?? '');
    }

    private show(icon: string): void {
        this.tmone<Loader>('force_icon').url = icon;
    }

    override resetItem(): void {
        this.show('');
    }
}
