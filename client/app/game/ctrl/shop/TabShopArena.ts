/*
 * Adds two rules to a shop with refreshed offers: equipment stays locked until a certain day of
 * the server, and a piece the player has can't be bought again. What he has is kept in
 * `buyStatus`, which is replaced by the replies that bring offers and by those to a purchase. The
 * rules enter through overrides of `isSoldOut` and `isLocked`, so the cards and the buying in the
 * base class follow them too.
 */
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestCompeteShopBuy,
    RequestCompeteShopInfo,
    RequestCompeteShopRefresh,
} from '#app/generated/requestMsg/RequestShopMsg';
import { equipmentDay, isEquipment, priceAt, type ShopRow } from '#app/game/model/shop/shopRules';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { type Offers, TabShopRefreshed } from './TabShopRefreshed';

type ArenaOffers = Offers & { buyStatus?: string };

/** What is won in the arena buys materials, fragments of heroes and, from one day on, equipment. */
export class TabShopArena extends TabShopRefreshed {
    static override readonly __cname = 'TabShopArena';
    static override readonly layout = 'ui://商店/组件_商店_竞技商店';
    protected override readonly coin = roleProperty.competeCoin;
    /** Rows whose equipment the player has, as the server writes them. */
    private buyStatus = '';

    getTlListData() {
        return DI.Ref.RefMgrcompeteGoods.getRefAll().filter(({ goods }) => this.isShowItem(goods[0]!.resId));
    }

    /** Items that the device has put aside aren't listed. */
    isShowItem(itemId: number): boolean {
        const special = Func.getJsonDataByStr(EngineMain.readLocalStorage('specialItem') ?? '');
        const entry = special?.[itemId] as { grayed: number; isBuy: number } | undefined;
        // Only an entry with both fields at 0 hides the item. No entry, or a `grayed` or `isBuy`
        // of 1, keeps it in the list.
        return !entry || !!entry.grayed || !!entry.isBuy;
    }

    isBuyEnd(id: number): boolean {
        // Whole numbers are compared, so "12,3" holds 12 and 3 but not 1 or 2. Empty pieces are
        // skipped, because `Number` would turn them into 0.
        return this.buyStatus.split(',').some((text) => text !== '' && Number(text) === id);
    }
    protected override isSoldOut(row: ShopRow): boolean {
        return super.isSoldOut(row) || this.isBuyEnd(row.id);
    }

    /**
     * If equipment is sold from day 8 and the server is in day 5, this gives 3. Zero or less means
     * that the day has come.
     */
    private get daysLocked(): number {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        return equipmentDay(ModelServer.serverSeasons, DI.Ref) - ModelTime.openServerDay;
    }
    protected override isLocked(row: ShopRow): boolean {
        return isEquipment(row) && this.daysLocked > 0;
    }

    protected override onClickBuy(row: ShopRow): void {
        if (this.isLocked(row)) {
            // The lock is told as a date: now plus the days that are left.
            const date = TimeUtil.time2String5(TimeUtil.now() + this.daysLocked * DAY);
            return DI.showTip(date + FW.G_W('可购买装备物品'));
        }
        if (this.isBuyEnd(row.id)) return DI.showTip(FW.G_W('已拥有该装备'));
        const isEnough = DI.ModelMgr.ModelRole.isPropertyOKById(priceAt(row, this.boughtOf(row)), this.coin);
        // A row that is sold out skips this tip even if coins are short, so that the base class
        // can say that the limit is reached.
        if (!this.isSoldOut(row) && !isEnough) return DI.showTip(FW.G_W('竞技币不足，请前往竞技场获取！'));
        super.onClickBuy(row);
    }

    protected override showOffers(reply: ArenaOffers | null): boolean {
        // Stored before the parent takes the offers, so that what it draws already knows what is
        // owned. A null reply leaves the old value.
        if (reply) this.buyStatus = reply.buyStatus ?? '';
        return super.showOffers(reply);
    }
    protected askInfo(how?: 'quietly') {
        return this.ask(RequestCompeteShopInfo, {}, how);
    }
    protected async askToBuy(id: number) {
        const reply = await this.ask(RequestCompeteShopBuy, { id });
        // Set before the reply is handed back, since the caller redraws the list from it.
        if (reply) this.buyStatus = reply.buyStatus ?? '';
        return reply;
    }
    protected askToRefresh() {
        return this.ask(RequestCompeteShopRefresh);
    }
}

export const ProxyTabShopArena = GameTabProxy.of('ProxyTabShopArena', TabShopArena);
