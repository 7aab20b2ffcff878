import { DI } from '#app/controller/DI';
import { RequestShopResourceBuy, RequestShopResourceInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabShopBase } from './TabShopBase';

/** Food, power, money and time for diamonds. */
export class TabShopResource extends TabShopBase {
    static override readonly __cname = 'TabShopResource';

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
