import { ViewForceItemS } from './ViewForceItemS';

/** The same in the size of letters. */
export class ViewForceItemSS extends ViewForceItemS {
    static override readonly __cname = 'ViewForceItemSS';
}
