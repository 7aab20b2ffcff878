import { ViewHeroItem } from './ViewHeroItem';

/** The same for rows of heroes. */
export class ViewHeroItemMid extends ViewHeroItem {
    static override readonly __cname = 'ViewHeroItemMid';
}
