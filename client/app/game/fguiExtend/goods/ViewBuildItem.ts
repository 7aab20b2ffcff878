import { ViewItemBase } from '../ViewItemBase';

/** A building, or a fragment of one. */
export class ViewBuildItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewBuildItem';
}
