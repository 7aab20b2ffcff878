/*
 * Feeds a shop tab with the rows of the moneyGoods table and with the requests that load the shop
 * and buy from it; the rest is inherited from TabShopBase. The tab can be opened by the name its
 * proxy is given.
 */
import { DI } from '#app/controller/DI';
import { RequestShopMoneyBuy, RequestShopMoneyInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabShopBase } from './TabShopBase';

/** Goods for banknotes, as many as one can pay. */
export class TabShopMoney extends TabShopBase {
    static override readonly __cname = 'TabShopMoney';
    static override readonly layout = 'ui://商店/组件_商店_钞票商店';

    getTlListData() {
        return DI.Ref.RefMgrmoneyGoods.getRefAll();
    }
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestShopMoneyInfo, {}, how);
    }
    protected askToBuy(id: number) {
        return this.ask(RequestShopMoneyBuy, { id });
    }
}

export const ProxyTabShopMoney = GameTabProxy.of('ProxyTabShopMoney', TabShopMoney);
