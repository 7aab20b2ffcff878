import { ViewForceItem } from './ViewForceItem';

/** The same in the size of lists. */
export class ViewForceItemS extends ViewForceItem {
    static override readonly __cname: string = 'ViewForceItemS';
    protected override readonly isSmall = true;
}
