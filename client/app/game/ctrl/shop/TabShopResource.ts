/*
 * Feeds the shared shop tab with the rows of the resourceGoods table and its two requests, and
 * changes how a card is drawn so that the buy button of sold-out goods is dead.
 */
import { DI } from '#app/controller/DI';
import { RequestShopResourceBuy, RequestShopResourceInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import type { ShopRow } from '#app/game/model/shop/shopRules';
import type { ShopCard } from './drawShopCard';
import { TabShopBase } from './TabShopBase';

/** Food, power, money and time for diamonds. */
export class TabShopResource extends TabShopBase {
    static override readonly __cname = 'TabShopResource';

    /** What is sold out takes no tap. */
    override renderListItem(index: number, card: ShopCard, row: ShopRow): void {
        super.renderListItem(index, card, row);
        // Set to true or false at each drawing, so a card drawn again for other goods, or after
        // the count went back, takes taps again.
        card.tm('按钮_购买').touchable = !this.isSoldOut(row);
    }

    getTlListData() {
        return DI.Ref.RefMgrresourceGoods.getRefAll();
    }
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestShopResourceInfo, {}, how);
    }
    protected askToBuy(id: number) {
        return this.ask(RequestShopResourceBuy, { id });
    }
}

export const ProxyTabShopResource = GameTabProxy.of('ProxyTabShopResource', TabShopResource);
