import { ViewSoldierItem } from './ViewSoldierItem';

/** The same in the size of lists. */
export class ViewSoldierItemSmall extends ViewSoldierItem {
    static override readonly __cname = 'ViewSoldierItemSmall';
    protected override readonly isSmall = true;
}
