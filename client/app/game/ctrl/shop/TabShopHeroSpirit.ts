/*
 * Supplies what the refreshed shop needs for one currency: the layout, the coin, the table of
 * goods and the requests to read, buy and refresh. It keeps no state and handles no reply itself.
 * The parent classes call these methods and get the result of `ask` unchanged, including a null.
 */
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestShopHeroFragmentBuy,
    RequestShopHeroFragmentInfo,
    RequestShopHeroFragmentRefresh,
} from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabShopRefreshed } from './TabShopRefreshed';

/** Fragments of heroes for the medals of others. */
export class TabShopHeroSpirit extends TabShopRefreshed {
    static override readonly __cname = 'TabShopHeroSpirit';
    static override readonly layout = 'ui://商店/组件_商店_英灵商店';
    protected override readonly coin = roleProperty.soulGold;

    getTlListData() {
        return DI.Ref.RefMgrheroGoods.getRefAll();
    }
    /**
     * `how` is handed on, so that a quiet question stays quiet down to the request.
     */
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestShopHeroFragmentInfo, {}, how);
    }
    protected askToBuy(id: number) {
        return this.ask(RequestShopHeroFragmentBuy, { id });
    }
    protected askToRefresh() {
        return this.ask(RequestShopHeroFragmentRefresh);
    }
}

export const ProxyTabShopHeroSpirit = GameTabProxy.of('ProxyTabShopHeroSpirit', TabShopHeroSpirit);
