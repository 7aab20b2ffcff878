import { ViewEquipItem } from './ViewEquipItem';

/** The same in the size of lists. */
export class ViewEquipItemSmall extends ViewEquipItem {
    static override readonly __cname = 'ViewEquipItemSmall';
    protected override readonly isSmall = true;
}
