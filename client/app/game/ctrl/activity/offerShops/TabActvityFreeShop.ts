/*
 * Runs a shop that opens at set hours, with a daily limit on purchases and boxes that fill as
 * orders are made. Replies go through `show`, which merges them into `info` and redraws goods,
 * boxes and countdown. A timer runs `updateTime` each second to catch openings and endings between
 * replies. A purchase passes the checks in `onClickBuy`, then the confirmation of `spendDiamonds`,
 * and reaches the server in `onBuyGood`.
 */
import { FW } from '#framework/FW';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { CmdGoods, CmdShopFreeInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestShopFreeBuy,
    RequestShopFreeInfo,
    RequestShopFreeRewards,
} from '#app/generated/requestMsg/RequestShopMsg';
import { drawShopCard, type ShopCard } from '#app/game/ctrl/shop/drawShopCard';
import { leftUntil } from '#app/game/ctrl/activityCommon/followRun';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import type { Goods } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FreeShopTimesBuy } from './PanelFreeShopTimesBuy';

type Row = RefRows['shopFree'];
interface Box {
    number: number;
    rewards: readonly Goods[];
}

/** At some hours of the day orders are taken, and some come free. Many of them fill boxes. */
export class TabActvityFreeShop extends GameTab.of('ui://活动_限时免单/组件_活动_限时免单') {
    static override readonly __cname = 'TabActvityFreeShop';
    /**
     * Undefined until the first reply. `updateView` and `updateTime` return early until then,
     * while the drawing and buying methods rely on it being set.
     */
    private info: CmdShopFreeInfoRspMsg | undefined;

    override init(): void {
        const { com } = this;
        com.tm('list_goods').initVirtualList(this, this.renderGoodsItem);
        com.tm('list_reward').initVirtualList(this, this.renderRewardsItem);
        com.tm('按钮_免单记录').setClick(() => DI.CtrlMgr.CtrlActivity.openFreeRecord(), this);
        com.tm('按钮_加').setClick(this.openBuyTimePanel, this);
        com.tm('按钮_说明').setClick(() => this.window.addPanel(GameLayer.ruleProxy!, { key: 'freeShop' }), this);
        // Whether a card can be paid for depends on the player's diamonds, so a change of the role
        // redraws the list.
        followRecords(this, ['CmdRole'], this.updateView);
        this.toolSet.addTimer(1000, this.updateTime, this);
    }

    private get window(): UIProxy {
        return this.parent.proxy as UIProxy;
    }
    private get isOpen(): boolean {
        const now = TimeUtil.now();
        // Without `info` the start is `Infinity`, which no time reaches, so the shop counts as
        // closed. The end is exclusive: with 100 to 200, it is open at 199 and closed at 200.
        const { startTime, endTime } = this.info ?? { startTime: Infinity, endTime: 0 };
        return startTime <= now && now < endTime;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestShopFreeInfo, {}, how);
        if (info) this.show(info);
        return !!info;
    }

    private show(news: Partial<CmdShopFreeInfoRspMsg>): void {
        // Replies to a purchase, a box or extra times carry one or two fields; the rest is kept.
        // The first call must bring the full record.
        this.info = { ...this.info!, ...news };
        this.updateView();
        this.updateTime();
    }

    /** Purchases that are left today. */
    private get left(): number {
        const { cmdShopFreeInfo, extraBuyTimes } = this.info!;
        const { value: more } = DI.Ref.RefMgrshopConfig.getRef('key', 'shopFreeBuyTimes');
        // Each extra step adds the whole daily amount again. With 5 a day, 2 steps and 12 bought,
        // 5 * 3 - 12 leaves 3.
        return more * (1 + extraBuyTimes) - cmdShopFreeInfo.buyTimes;
    }

    private updateView(): void {
        const { com, info, isOpen } = this;
        if (!info) return;
        const { ModelActivity, ModelServer } = DI.ModelMgr;
        // Remembers this opening as seen, but only while the shop is open; a look before the hour
        // does not count.
        if (isOpen) ModelActivity.freeShopWatched = ModelActivity.freeShopOpening;
        const pool = DI.Ref.RefMgrshopFree.getTlRef('poolId', info.poolId) ?? [];
        com.setSelectedPage('营业', isOpen ? '是' : '否');
        com.tm('文本_剩余购买次数').setVar('time', this.left).flushVars();
        com.tm('按钮_加').grayed = !isOpen;
        // A pool may hold rows of several seasons; those of the current one are shown.
        com.tm('list_goods').update(pool.filter(({ season }) => season === ModelServer.seasonOfRows));
        com.tm('list_reward').update(DI.Ref.RefMgrshopConfig.getRef('key', 'shopFreeRewards').value);
    }

    /** Each second: to the next opening, or to the end of this one. After the last one of the day the window closes. */
    private updateTime(): void {
        const { com, info, isOpen } = this;
        if (!info) return;
        if (!DI.ModelMgr.ModelActivity.checkShopFreeIsOpen()) {
            // The tip appears only if `unload` reports that it did close the window.
            if (this.window.unload()) DI.showTip(FW.G_W('活动已结束'));
            return;
        }
        // The page on screen serves as the memory of the last state, so the full redraw happens at
        // the change and not every second.
        if (isOpen !== (com.getSelectedPage('营业') === '是')) this.updateView();
        // The next opening of the day follows.
        if (info.endTime <= TimeUtil.now()) return void this.askAnew('quietly');
        com.tm('文本_倒计时')
            .setVar('time', leftUntil(isOpen ? info.endTime : info.startTime))
            .setVar('desc', FW.G_W(isOpen ? '后结束' : '后开始'))
            .flushVars();
    }

    // ---- orders

    private boughtOf({ id }: Row): number {
        // The record lists goods that were bought; one that is absent counts as 0.
        return this.info!.cmdShopFreeInfo.tlCmdShopGoods.find((one) => one.id === id)?.buyTimes ?? 0;
    }

    private renderGoodsItem(_: number, card: ShopCard, row: Row): void {
        const { goods, price, count: times } = row;
        const sale = {
            goods,
            payId: roleProperty.diamond,
            price: String(price),
            bought: this.boughtOf(row),
            times,
            canPay: this.isOpen && DI.ModelMgr.ModelRole.isPropertyOKById(price, roleProperty.diamond),
            buy: () => this.onClickBuy(row, card),
        };
        drawShopCard(card, sale, this.com.tm('list_goods'));
    }

    /**
     * The checks go from the shop to the goods to the player: hours, limit of this row, purchases
     * left today, diamonds. Running out of daily purchases leads to the panel that sells more
     * instead of a refusal.
     */
    private onClickBuy(row: Row, card: ShopCard): void {
        const { ModelRole } = DI.ModelMgr;
        if (!this.isOpen) return DI.showTip(FW.G_W('活动尚未开启'));
        if (this.boughtOf(row) >= row.count) return DI.showTip(FW.G_W('今日购买次数已达上限'));
        if (this.left < 1) return this.openBuyTimePanel();
        if (!ModelRole.isPropertyOKById(row.price, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(row.goods, row.price, () => {
            // Another device may have bought while the player thought about it.
            if (this.left < 1) this.openBuyTimePanel();
            else void this.onBuyGood(row, card);
        });
    }

    private async onBuyGood({ id }: Row, card: ShopCard): Promise<void> {
        const reply = await this.ask(RequestShopFreeBuy, { id });
        if (!reply) return;
        const { cmdShopFreeInfo, tlCmdGoods, free } = reply;
        // The new counts are shown first, so the cards and the purchases left are up to date when
        // the effect starts.
        this.show({ cmdShopFreeInfo });
        if (free) DI.CtrlMgr.CtrlTip.showGoodGetFree(tlCmdGoods[0]);
        else if (tlCmdGoods[0]) this.showEffect(card, tlCmdGoods[0]);
    }

    /** What was bought flies from its card to the count of purchases. */
    private showEffect(card: ShopCard, { id, number }: CmdGoods): void {
        const { com } = this;
        // Card and counter sit in different parents, so both places go through global coordinates
        // into those of the tab, where the flight is played.
        const placeOf = (one: Obj) => {
            const { x, y } = one.localToGlobal(0, 0);
            return com.globalToLocal(x, y);
        };
        const [from, to] = [placeOf(card.tm('com_item')), placeOf(com.tm('文本_剩余购买次数'))];
        DI.CtrlMgr.CtrlTip.playFlyShopGoodItem(from.x, from.y, to.x, to.y, id, number, com);
    }

    private openBuyTimePanel(): void {
        if (!this.isOpen) return DI.showTip(FW.G_W('活动尚未开启'));
        this.window.addPanel(FreeShopTimesBuy, {
            extraBuyTimes: this.info!.extraBuyTimes,
            // The panel returns only the new count of extra steps; merging it raises `left`
            // without another request.
            onBought: (extraBuyTimes) => this.show({ extraBuyTimes }),
        });
    }

    // ---- boxes

    private renderRewardsItem(_: number, item: Com<'ui://活动_限时免单/组件_活动_限时免单_宝箱'>, box: Box): void {
        const { cmdShopFreeInfo, receiveRecord } = this.info!;
        const { number } = box;
        // A box is known by the number of purchases it needs; the server's record of taken boxes
        // uses the same number.
        const isTaken = receiveRecord.includes(number);
        const isReached = cmdShopFreeInfo.buyTimes >= number;
        item.setSelectedPage('宝箱', isTaken ? '开' : '未开');
        item.setSelectedPage('购买次数', isTaken ? '领完' : isReached ? '够' : '不够');
        item.setSelectedPage('红点', isReached && !isTaken ? '有' : '无');
        // The count stops at the goal: 12 purchases show as 10 of 10 on a box of 10.
        item.tm('textTimes')
            .setVar('time', Math.min(cmdShopFreeInfo.buyTimes, number))
            .setVar('total', number)
            .flushVars();
        item.tm('按钮_空').setClick(() => this.onClickBox(box), this);
    }

    private async onClickBox({ number: count, rewards }: Box): Promise<void> {
        const { cmdShopFreeInfo, receiveRecord } = this.info!;
        if (receiveRecord.includes(count)) return DI.showTip(FW.G_W('已领取'));
        // A box that is not reached yet shows its contents instead of asking the server.
        if (cmdShopFreeInfo.buyTimes < count) return DI.CtrlMgr.CtrlTip.showRewardSee({ rewards });
        const reply = await this.ask(RequestShopFreeRewards, { count });
        if (!reply) return;
        this.show({ receiveRecord: reply.receiveRecord });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActvityFreeShop = GameTabProxy.of('ProxyTabActvityFreeShop', TabActvityFreeShop);
