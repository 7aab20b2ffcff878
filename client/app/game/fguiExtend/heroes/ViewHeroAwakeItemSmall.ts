import { ViewHeroAwakeItem } from './ViewHeroAwakeItem';

/** The same in the size of lists. */
export class ViewHeroAwakeItemSmall extends ViewHeroAwakeItem {
    static override readonly __cname = 'ViewHeroAwakeItemSmall';
    protected override readonly isSmall = true;
}
