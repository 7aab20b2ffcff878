import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawGoodsInfo } from './drawGoodsInfo';

export interface ShownGoods {
    resId: number;
    number?: number;
    /** The count as it was written beside the goods. */
    numStr?: string;
}

/** Tells what some goods are, and leads to where more of them is to be had. */
export class PanelItemInfo extends GameLayer.of('ui://公用1/组件_物品信息')<{ cmdItem: ShownGoods }> {
    static override readonly __cname = 'PanelItemInfo';

    override init({ cmdItem: { resId, numStr = '' } }: { cmdItem: ShownGoods }): void {
        drawGoodsInfo(this, resId, numStr);
        this.com.toCenter();
    }
}

export const ItemInfo = GameLayerProxy.of('ItemInfo', PanelItemInfo);
