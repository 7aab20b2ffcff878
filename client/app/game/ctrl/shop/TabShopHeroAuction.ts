/*
 * Sells by the days of the hero auction and draws them with the same helpers as its calendar. The
 * rows come from a table in `initAsync`, and the ids already bought come from the server. Both
 * replies, to the first question and to a purchase, go through `show`, which stores the ids and
 * sorts the rows again.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroAuctionBuy, RequestHeroAuctionShopInfo } from '#app/generated/requestMsg/RequestHeroMsg';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { drawDay, sortDays } from '../heroAuction/AuctionCalendar';

type Row = RefRows['heroAuction_1'];

/** Fragments of the heroes who were up for auction. */
export class TabShopHeroAuction extends GameTab.of('ui://商店/组件_商店_觉醒商店') {
    static override readonly __cname = 'TabShopHeroAuction';
    private rows: readonly Row[] = [];
    private bought: readonly number[] = [];

    override async initAsync(): Promise<void> {
        this.rows = await DI.Ref.getEditiontlRefAll('auction', 'heroAuction');
    }

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRow);
        // Each second the rows in view are refreshed, without a new sort or request.
        this.toolSet.addTimer(1000, () => this.com.tm('list').updateShowItem(), this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestHeroAuctionShopInfo, {}, how);
        if (reply) this.show(reply.tlId);
        return !!reply;
    }

    private show(bought: readonly number[]): void {
        this.bought = bought;
        // Sorted on each call, because the bought ids have a say in the order.
        this.com.tm('list').update(sortDays(this.rows, bought));
    }

    private drawRow(_: number, com: Com<'ui://英雄拍卖/组件_日历新_行'>, row: Row): void {
        drawDay(com, row, this.bought.includes(row.id), (id) => void this.buy(id), this);
    }

    private async buy(id: number): Promise<void> {
        const reply = await this.ask(RequestHeroAuctionBuy, { id });
        if (!reply) return;
        // The reply carries the list of ids that replaces the old one, so the bought row is
        // redrawn before the reward is shown.
        this.show(reply.tlId);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabShopHeroAuction = GameTabProxy.of('ProxyTabShopHeroAuction', TabShopHeroAuction);
