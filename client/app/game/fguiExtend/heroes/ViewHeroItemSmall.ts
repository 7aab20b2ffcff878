import { ViewHeroItem } from './ViewHeroItem';

/** The same in the size of lists, without level and job. */
export class ViewHeroItemSmall extends ViewHeroItem {
    static override readonly __cname = 'ViewHeroItemSmall';
    protected override readonly isSmall = true;
}
