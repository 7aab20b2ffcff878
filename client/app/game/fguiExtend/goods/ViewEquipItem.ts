import { ViewItemBase } from '../ViewItemBase';

/** A piece of equipment in the place where a hero wears it, which shows its stars. */
export class ViewEquipItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewEquipItem';
}
