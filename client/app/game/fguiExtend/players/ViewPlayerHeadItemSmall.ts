import { ViewPlayerHeadItem } from './ViewPlayerHeadItem';

/** The same in the size of lists. */
export class ViewPlayerHeadItemSmall extends ViewPlayerHeadItem {
    static override readonly __cname = 'ViewPlayerHeadItemSmall';
    protected override readonly isSmall = true;
}
