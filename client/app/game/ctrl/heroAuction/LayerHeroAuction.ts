/*
 * Runs the screen of the daily hero auction: the hero who is up, the bidding, and the calendar
 * where fragments are bought. askServer gets the auction and the purchases together; show stores
 * the auction in info and redraws from it, and the reply to a bid takes the same way. A timer
 * calls updateDelay each second, which counts down from info and asks the server again once the
 * auction has ended or the next day has begun. The code counts on the ids in rows rising by one
 * from day to day.
 */
import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { Input } from '#platform/ui/text/Input';
import type { CmdHeroAuctionInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen, roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestHeroAuctionAction,
    RequestHeroAuctionBuy,
    RequestHeroAuctionInfo,
    RequestHeroAuctionShopInfo,
} from '#app/generated/requestMsg/RequestHeroMsg';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { auctionTimes, roundBid, STEP } from '#app/game/model/heroAuction/auctionRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { GoodsType } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { auctionDays, drawDay, drawHero, sortDays } from './AuctionCalendar';

type Row = RefRows['heroAuction_1'];

/** The status of an auction that goes on. */
const BIDDING = 1;
/** Heroes in the row of those who were up lately, and will be. */
const SHOWN = 6;

/** One hero a day goes to whoever bids most diamonds; afterwards his fragments are for sale. */
export class LayerHeroAuction extends GameLayer.of('ui://英雄拍卖/组件_英雄拍卖') {
    static override readonly __cname = 'LayerHeroAuction';
    protected override readonly _ruleKey = 'heroAuction';
    /** Others bid, too. */
    override askServerEvery = 4000;
    /**
     * In the order of the days: the first and last entries are taken for the first and last
     * auction. Empty if the season is past the first.
     */
    private rows: readonly Row[] = [];
    /**
     * Ids of the days whose fragments were bought. Replies replace the whole list; nothing is
     * added to it here.
     */
    private _tlBuyId: readonly number[] = [];
    private _isOld = false;
    /**
     * Undefined until the first reply. An id of 0 in it means that no auction is on.
     */
    private info: CmdHeroAuctionInfo | undefined;
    /**
     * Keeps the timer from asking again while its last question is still open.
     */
    private isAsking = false;

    override async initAsync(): Promise<void> {
        this.rows = await DI.Ref.getEditiontlRefAll('auction', 'heroAuction');
        // The auction belongs to the first season.
        if (DI.ModelMgr.ModelServer.serverSeasons > 1) this.rows = [];
    }

    protected override get leastWidth(): number {
        return 1330;
    }

    override init(): void {
        const { com } = this;
        this._isOld = DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.heroAuctionShop);
        com.setSelectedPage('新旧', this._isOld ? '旧' : '新');
        this.toolSet.addTimer(1000, this.updateDelay, this);
        this.initBtn();
        com.tm('组件_拍卖.awake_list').initVirtualList(this, this.drawAround);
        com.tm('组件_日历.list').initVirtualList(this, this.renderCalendarListItem);
        com.tm('组件_日历新.list').initVirtualList(this, this.renderCalendarListItem2);
        DI.Net.addEvent('CmdHeroAuctionRefundBroMsg', this, () => void this.askAnew('quietly'));
    }

    /** The hero of the day, and whose fragments the player has bought. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Both questions go out at once. If either stays without a reply, nothing is stored, so
        // the screen keeps its former state.
        const [auction, shop] = await Promise.all([
            this.ask(RequestHeroAuctionInfo, {}, how),
            this.ask(RequestHeroAuctionShopInfo, {}, how),
        ]);
        if (!auction || !shop) return false;
        // Set before show, which ends in updateDelay and may redraw an open calendar with this
        // list.
        this._tlBuyId = shop.tlId;
        this.show(auction.cmdHeroAuctionInfo);
        return true;
    }

    private initBtn(): void {
        const { com } = this;
        com.setSelectedPage('c_显示', '拍卖');
        // One handler opens and closes, since showCalendar switches to whichever page isn't shown.
        for (const name of ['按钮_日历', '组件_日历.按钮_关闭', '组件_日历新.按钮_关闭'] as const) {
            com.tm(name).setClick(this.showCalendar, this);
        }
        com.tm('组件_拍卖.text_num').setOn('editEnd', () => this.inputPrice(true), this);
        com.tm('组件_拍卖.按钮_出价').setClick(this.action, this);
        com.tm('组件_拍卖.num_add').setClick(() => this.addPrice(STEP), this);
        com.tm('组件_拍卖.num_sub').setClick(() => this.addPrice(-STEP), this);
        com.tm('按钮_英雄详情').setClick(this.showHeroAuctionInfo, this);
    }

    // ---- the auction of the day

    private show(info: CmdHeroAuctionInfo): void {
        // Has to come first: inputPrice, updateDelay and drawAround read the new auction from this
        // field.
        this.info = info;
        const auction = this.com.tm('组件_拍卖');
        const row = this.rows.find(({ id }) => id === info.id);
        this.drawHero(row ?? this.first);
        if (row) {
            auction.tm('text_price').text = String(info.currentPrice);
            auction.setSelectedPage('出价', info.roleName ? '有' : '无');
            auction.tm('text_role').text = info.roleName ?? '';
            auction.tm('text_camp').text = CommonUtils.getForceNameStr(info.force);
            auction.setSelectedPage('领先', info.isOffer ? '是' : '否');
            // While the player types, the field is left alone, or the regular refresh would
            // overwrite a half-typed number. Otherwise the bid is lifted, without a tip, to fit
            // the new price.
            if (Input.editing !== auction.tm('text_num')) this.inputPrice(false);
        }
        // After the last auction those are shown who came last.
        const at = row ? this.rows.indexOf(row) : this.first ? 0 : this.rows.length;
        // Starts one before today, but keeps six in view where there are enough. With 10 rows and
        // today at index 2 it starts at 1; at index 9 it would be 8 and is held at 4, which shows
        // the last six. At index 0, or with fewer than six rows, it starts at 0.
        const from = Math.max(Math.min(at - 1, this.rows.length - SHOWN), 0);
        auction.tm('awake_list').update(this.rows.slice(from, from + SHOWN));
        auction.setSelectedPage('最后', row && row === this.rows.at(-1) ? '是' : '否');
        this.updateDelay();
    }

    /** Who is up, or will be first. */
    private drawHero(row: Row | undefined): void {
        const auction = this.com.tm('组件_拍卖');
        auction.tm('hero').visible = this.com.tm('按钮_英雄详情').visible = !!row;
        const hero = row && DI.Ref.RefMgrhero.getRef('resId', row.heroId);
        const color = hero && DI.Ref.RefMgrresheroquality.getRef('quality', hero.quality)?.color;
        if (row) auction.tm('hero').updateByRefId(row.heroId);
        auction.tm('text_name').text = hero ? inColor(color, awakenedName(hero.name)) : FW.G_W('英雄拍卖');
    }

    /** As long as no auction has begun. */
    private get first(): Row | undefined {
        const [first] = this.rows;
        // Undefined both for an empty list and once the first auction has begun.
        return first && TimeUtil.now() < auctionTimes(first.id, auctionDays()).start ? first : undefined;
    }

    /** Each second: what is left, and whether it is over. */
    updateDelay(): void {
        // Comes before the check of info, so the calendar counts down even if the server hasn't
        // answered yet.
        if (this.com.getSelectedPage('c_显示') === '日历') this.refreshCalendar();
        const { info } = this;
        if (!info) return;
        const auction = this.com.tm('组件_拍卖');
        const left = info.endTime - TimeUtil.now();
        auction.setSelectedPage('状态', info.id ? (left > 0 ? '进行' : '结束') : '无');
        // Rounded up, so that 400 ms still show as one second and the clock doesn't reach zero
        // before the end.
        auction.tm('text_time').text = left > 0 ? TimeUtil.timeSec2HMSStr(Math.ceil(left / 1000)) : '';
        if (!info.id) auction.tm('text_none').text = this.whyNone();
        // With an id of 0 this looks at day 1, so the start of the first auction is noticed in the
        // same way as a change of day.
        const { start } = auctionTimes(info.id + 1, auctionDays());
        const isNextDay = TimeUtil.now() >= start && this.rows.some(({ id }) => id === info.id + 1);
        // Time is up by the clock here, but the stored status still says that bidding goes on: the
        // result has to be fetched. Once a reply brings another status, this stops being true.
        const isOver = info.status === BIDDING && left <= 0;
        if ((isNextDay || isOver) && !this.isAsking) this.askAgain();
    }

    private askAgain(): void {
        this.isAsking = true;
        // Released in finally, so a failed question doesn't block the later ones. If the reason
        // still holds, the next tick asks again.
        void this.askAnew('quietly').finally(() => (this.isAsking = false));
    }

    private whyNone(): string {
        const { first } = this;
        if (first) {
            const left = auctionTimes(first.id, auctionDays()).start - TimeUtil.now();
            const text = FW.G_W('第一位英雄在{0}后开始拍卖。每天一位，19:30价高者得。');
            return StringUtil.format(text, TimeUtil.timeSec2HMSStr2(Math.ceil(left / 1000)));
        }
        return FW.G_W('本赛季的英雄拍卖已经全部结束。');
    }

    private drawAround(_: number, item: Com<'ui://英雄拍卖/组件_拍卖_英雄'>, { id, heroId }: Row): void {
        item.tm('item').updateByRefId(heroPartId(heroId, GoodsType.heroAwake, DI.Ref));
        item.setSelectedPage('今天', id === this.info?.id ? '是' : '否');
        // Ids count from one within the auction, the text counts days of the server. With a
        // startDay of 8, id 1 is day 8 and id 3 is day 10.
        item.tm('text_day').text = StringUtil.format(FW.G_W('第{0}天'), auctionDays().startDay + id - 1);
    }

    // ---- the player's bid

    private get price(): number {
        // An empty field or one that isn't a number counts as 0.
        return Number(this.com.tm('组件_拍卖.text_num').text) || 0;
    }
    private setPrice(price: number): void {
        this.com.tm('组件_拍卖.text_num').text = String(price);
    }

    private addPrice(step: number): void {
        const { diamond } = DI.CacheMgr.getCmdRole()!;
        // Neither button can go below the lowest bid, one STEP above the current price. From an
        // empty field, plus therefore leads straight to that bid.
        const price = Math.max(this.price + step, (this.info?.currentPrice ?? 0) + STEP);
        // Only raising is held back by the player's diamonds. Lowering must stay possible when the
        // bid is already more than he has.
        if (step > 0 && price > diamond) DI.showTip(FW.G_W('钻石不足'));
        else this.setPrice(price);
    }

    /** Makes a bid of what was typed: whole hundreds, and more than the price. */
    inputPrice(hasTip: boolean): void {
        const price = roundBid(this.com.tm('组件_拍卖.text_num').text, this.info?.currentPrice ?? 0);
        if (hasTip && price > DI.CacheMgr.getCmdRole()!.diamond) DI.showTip(FW.G_W('钻石不足'));
        // The bid is put in the field even if it is more than the player has; action checks the
        // diamonds again before anything is sent.
        this.setPrice(price);
    }

    private action(): void {
        // The price is taken once, so the question and the request name the same number even if a
        // refresh changes the field in between.
        const { info, price } = this;
        if (!info?.id || !DI.ModelMgr.ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        const bid = async (): Promise<void> => {
            const reply = await this.ask(RequestHeroAuctionAction, { id: info.id, price });
            // Somebody may have been faster.
            if (reply) this.show(reply.cmdHeroAuctionInfo);
            else if (this.isValid) void this.askAnew();
        };
        // Always asked: a rival's bid may have raised the price under the player's finger.
        DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('出价竞拍英雄'), price, () => void bid(), true);
    }

    private showHeroAuctionInfo(): void {
        // The same hero that show has drawn: today's, or the first one before the auctions begin.
        const row = this.rows.find(({ id }) => id === this.info?.id) ?? this.first;
        if (row) DI.CtrlMgr.CtrlHeroAuction.heroAuctionInfo.load(row.heroId);
    }

    // ---- the calendar

    showCalendar(): void {
        const isShown = this.com.getSelectedPage('c_显示') === '日历';
        this.com.setSelectedPage('c_显示', isShown ? '拍卖' : '日历');
        if (!isShown) this.updateCalendar();
    }

    updateCalendar(): void {
        // The new calendar is sorted here, on opening and after a purchase, so what was just
        // bought moves to the end.
        if (this._isOld) this.com.tm('组件_日历.list').update(this.rows);
        else this.com.tm('组件_日历新.list').update(sortDays(this.rows, this._tlBuyId));
    }
    /**
     * Redraws the visible items for their countdowns and buttons without sorting again, so rows
     * don't jump each second under the player's finger.
     */
    private refreshCalendar(): void {
        this.com.tm('组件_日历新.list').updateShowItem();
    }

    private renderCalendarListItem(_: number, com: Com<'ui://英雄拍卖/组件_日历_行'>, row: Row): void {
        drawHero(com, row);
    }
    renderCalendarListItem2(_: number, com: Com<'ui://英雄拍卖/组件_日历新_行'>, row: Row): void {
        drawDay(com, row, this._tlBuyId.includes(row.id), (id) => void this.buy(id), this);
    }

    private async buy(id: number): Promise<void> {
        const reply = await this.ask(RequestHeroAuctionBuy, { id });
        if (!reply) return;
        // The new list comes before the redraw, as both the order and the bought mark are taken
        // from it.
        this._tlBuyId = reply.tlId;
        this.updateCalendar();
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const HeroAuction = GameLayerProxy.of('HeroAuction', LayerHeroAuction);
