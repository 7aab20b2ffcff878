import type { Com } from '#platform/ui/Com';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';

/** What one of the boards for the whole city's income says. */
export class ViewProfitBoard extends ViewExtendObjItem {
    static override readonly __cname = 'ViewProfitBoard';
    private board!: Com;

    /** The board belongs to the map, and stays its. */
    override load(board: Com): void {
        this.board = board;
        this.makeWay();
    }

    protected override get words(): Com[] {
        return [this.board];
    }
}
