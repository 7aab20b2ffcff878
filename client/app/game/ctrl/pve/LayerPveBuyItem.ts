/*
 * Lets the player choose with a slider how many of an item to buy, and shows what they cost. The
 * price is worked out from the slider whenever it is needed. On a tap the goods, the price and the
 * request go to the shared purchase, which gets the closing of this layer as its last step.
 */
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestPveBuyItem } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { buyGoods } from '#app/game/ctrl/shop/buyGoods';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The most that can be bought at once. */
const MOST = 20;

/** Buys items for the gun with diamonds. Loaded with the item. */
export class LayerPveBuyItem extends GameLayer.of('ui://战斗PVE/组件_PVE_购买')<number> {
    static override readonly __cname = 'LayerPveBuyItem';

    override init(itemId: number): void {
        const { com } = this;
        const { name, desc } = DI.Ref.RefMgritem.getRef('resId', itemId)!;
        com.tm('com_item').updateByRefId(itemId);
        com.tm('text_name').text = name;
        com.tm('text_desc').text = desc;
        // The range starts at 1, so nothing can be bought for nothing; it is set before the first
        // drawing reads the slider.
        com.tm('slider').setRange(1, MOST, 1);
        com.tm('slider').setOn('change', this.updateView, this);
        com.tm('btn_buy').setClick(this.buy, this);
        this.updateView();
    }

    /**
     * At a cost of 50 with the slider at 3 this is 150.
     */
    private get price(): number {
        const { cost } = DI.Ref.RefMgrpveItem.getRef('id', this.proxy.initParams)!;
        return cost * this.com.tm('slider').value;
    }

    private updateView(): void {
        this.com.tm('btn_buy.文本_价格').text = String(this.price);
    }

    private buy(): void {
        const itemResId = this.proxy.initParams;
        // Read once, so the goods named and the request sent later agree on the number.
        const number = this.com.tm('slider').value;
        buyGoods({
            goods: [{ resId: itemResId, number }],
            price: { resId: roleProperty.diamond, number: this.price },
            ask: () => this.ask(RequestPveBuyItem, { itemResId, number }),
            onBought: () => this.unload(),
        });
    }
}

export const PveBuyItem = GameLayerProxy.of('PveBuyItem', LayerPveBuyItem);
