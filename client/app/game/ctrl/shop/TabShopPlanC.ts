/*
 * Feeds the shared shop tab with the rows of the bountyGoods table and its two requests, and adds
 * the player's bounty balance to the view.
 */
import { DI } from '#app/controller/DI';
import { RequestShopBountyBuy, RequestShopBountyInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabShopBase } from './TabShopBase';

/** What the season pass has brought buys more here. */
export class TabShopPlanC extends TabShopBase {
    static override readonly __cname = 'TabShopPlanC';
    static override readonly layout = 'ui://商店/组件_商店_Zur';

    getTlListData() {
        return DI.Ref.RefMgrbountyGoods.getRefAll();
    }
    override updateView(): void {
        // The base draws first and the balance follows, so whatever updates the goods updates the
        // coins too. The role must already be cached by then, as the `!` takes it for granted.
        super.updateView();
        this.com.tmone('text_coin').text = String(DI.CacheMgr.getCmdRole()!.bounty);
    }
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestShopBountyInfo, {}, how);
    }
    protected askToBuy(id: number) {
        return this.ask(RequestShopBountyBuy, { id });
    }
}

export const ProxyTabShopPlanC = GameTabProxy.of('ProxyTabShopPlanC', TabShopPlanC);
