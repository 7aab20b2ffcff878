import { ViewBuildItem } from './ViewBuildItem';

/** The same in the size of lists. */
export class ViewBuildItemSmall extends ViewBuildItem {
    static override readonly __cname = 'ViewBuildItemSmall';
    protected override readonly isSmall = true;
}
