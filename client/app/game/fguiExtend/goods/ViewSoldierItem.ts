import { ViewItemBase } from '../ViewItemBase';

/** A kind of soldiers, in the colour that they have reached. */
export class ViewSoldierItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewSoldierItem';

    updateByRefId2(soldierType: number, quality?: number): void {
        this.updateByRefId(soldierType, '', quality);
    }
}
