/*
 * Feeds the shared shop tab with the rows of the skillGoods table and with the requests that load
 * the shop and buy by row id. It works out no prices itself; it only passes on rows and replies.
 */
import { DI } from '#app/controller/DI';
import { RequestShopSkillBuy, RequestShopSkillInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabShopBase } from './TabShopBase';

/** What heroes can learn. The first purchases of a day are cheap. */
export class TabShopSkill extends TabShopBase {
    static override readonly __cname = 'TabShopSkill';
    static override readonly layout = 'ui://商店/组件_商店_技能商店';

    getTlListData() {
        return DI.Ref.RefMgrskillGoods.getRefAll();
    }
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestShopSkillInfo, {}, how);
    }
    protected askToBuy(id: number) {
        return this.ask(RequestShopSkillBuy, { id });
    }
}

export const ProxyTabShopSkill = GameTabProxy.of('ProxyTabShopSkill', TabShopSkill);
