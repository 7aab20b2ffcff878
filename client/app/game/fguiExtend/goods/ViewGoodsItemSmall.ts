import { ViewGoodsItem } from './ViewGoodsItem';

/** The same in the size of lists. */
export class ViewGoodsItemSmall extends ViewGoodsItem {
    static override readonly __cname = 'ViewGoodsItemSmall';
    protected override readonly isSmall = true;
}
