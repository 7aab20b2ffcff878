/*
 * Lets the player choose gifts earned by buying diamonds, and exchange coins for goods in shops of
 * their own. Both pages share `info`, which `show` merges and `updateView` turns into the three
 * lists. `chosen` and `shop` are choices kept on the client: `select` and `showCoinView` change
 * them and redraw without a request. `getChooseShop` and `exchange` ask the server and feed their
 * replies back through `show`.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdShopChooseInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestShopChooseBuy,
    RequestShopChooseExchange,
    RequestShopChooseInfo,
} from '#app/generated/requestMsg/RequestShopMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { drawShopCard, type ShopCard } from '#app/game/ctrl/shop/drawShopCard';
import { COIN_SHOPS, isNeeded, isThere } from '#app/game/model/activity/chooseRules';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

type Choice = RefRows['chooseShop'];
type Row = RefRows['chooseShopCoin1'];
/** A place among `COIN_SHOPS`. */
type Shop = number;

/** Whoever buys diamonds chooses gifts. Some are coins, and each coin has a shop of its own. */
export class TapActivitySelfSelectGift extends GameTab.of('ui://活动_自选豪礼/组件_活动_自选豪礼') {
    static override readonly __cname = 'TapActivitySelfSelectGift';
    private info: CmdShopChooseInfoRspMsg | undefined;
    /** The chosen gift; 0 for none. */
    private chosen = 0;
    /**
     * Counts from 0, while the server's `type` counts from 1: shop 0 is type 1. `boughtOf` and
     * `exchange` both add the 1.
     */
    private shop: Shop = 0;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.drawChoice, (_index, _item, { id }: Choice) => this.select(id));
        com.tm('list_tab').initVirtualList(this, this.drawTab, (_index, _item, shop: Shop) => this.showCoinView(shop));
        com.tm('list_2').initVirtualList(this, this.renderListItem2);
        com.tm('按钮_自选').setClick(() => this.showPage('自选'), this);
        com.tm('按钮_兑换').setClick(() => this.showPage('兑换'), this);
        com.tm('按钮_充值').setClick(openStore, this);
        com.tm('按钮_领取').setClick(this.getChooseShop, this);
        const { value: price } = DI.Ref.RefMgrshopConfig.getRef('key', 'shopChooseDiamond');
        com.tm('文本_条件').setVar('number', price).flushVars();
        followRun(this, 'selfSelectGift', com.tm('文本_倒计时'));
        followPurchases(this);
        // Coins in the bag and worn equipment decide what can be exchanged, so a change in either
        // redraws the lists.
        followRecords(this, ['CmdItem', 'CmdEquip'], this.updateView);
        this.showPage('自选');
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestShopChooseInfo, {}, how);
        if (info) this.show(info);
        return !!info;
    }

    private show(news: Partial<CmdShopChooseInfoRspMsg>): void {
        this.info = { ...this.info!, ...news };
        this.updateView();
    }

    private get left(): number {
        // The gifts earned less those already taken: 5 and 3 leave 2. Before the first reply it is
        // 0, so nothing can be claimed.
        return this.info ? this.info.maxCount - this.info.count : 0;
    }

    private updateView(): void {
        const { com, left, info } = this;
        if (!info) return;
        com.tm('文本_可领取').setVar('count', left).flushVars();
        // Claiming needs both a gift left and a choice made; either one alone keeps the page at 否.
        com.setSelectedPage('领取', left && this.chosen ? '是' : '否');
        com.tm('按钮_自选').setSelectedPage('红点', left ? '有' : '无');
        com.tm('list').update(this.onSale(DI.Ref.RefMgrchooseShop.getRefAll()));
        com.tm('list_tab').update(this.shops);
        com.tm('list_2').update(this.onSale(DI.Ref[COIN_SHOPS[this.shop]!.table].getRefAll()));
    }

    /**
     * Works for the gifts and for the coin tables alike, as it needs just the two day fields. The
     * day of the server and its seasons decide which rows are there.
     */
    private onSale<R extends { days: number; days_season_2: number }>(rows: readonly R[]): R[] {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        return rows.filter((row) => isThere(row, ModelTime.openServerDay, ModelServer.serverSeasons));
    }

    private showPage(page: '自选' | '兑换'): void {
        this.com.setSelectedPage('页面', page);
        for (const name of ['自选', '兑换'] as const) {
            this.com.tm(`按钮_${name}`).setSelectedPage('选中', name === page ? '是' : '否');
        }
    }

    // ---- gifts to choose from

    private drawChoice(_: number, item: Com<'ui://活动_自选豪礼/组件_活动_自选豪礼_选项'>, choice: Choice): void {
        const [{ resId, number }] = choice.goods as [Choice['goods'][number]];
        const isChosen = choice.id === this.chosen;
        item.tm('com_item').showTips = true;
        item.tm('com_item').updateByRefId(resId, number);
        item.setSelectedPage('选中', isChosen ? '是' : '否');
        item.tm('按钮_勾选').selected = isChosen;
    }

    private select(id: number): void {
        // A second tap on the same gift clears the choice: with 7 chosen, 7 gives 0 and 8 gives 8.
        this.chosen = this.chosen === id ? 0 : id;
        this.updateView();
    }

    private async getChooseShop(): Promise<void> {
        // A missing gift is reported before a missing choice, since choosing would not help
        // without one.
        if (!this.left) return DI.showTip(FW.G_W('购买钻石后可挑选豪礼'));
        if (!this.chosen) return DI.showTip(FW.G_W('请先选择一份豪礼'));
        const reply = await this.ask(RequestShopChooseBuy, { id: this.chosen });
        if (!reply) return;
        // The new count lowers `left`. `chosen` is kept, so the same gift can be claimed again
        // while some are left.
        this.show({ count: reply.count });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    // ---- the shops of the coins

    /** Those that are open by now. */
    private get shops(): Shop[] {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        // Yields places in `COIN_SHOPS`, not the entries. A closed shop gives an empty array,
        // which `flatMap` drops, so if only the second is open the result is [1] and the place
        // still fits the table.
        return COIN_SHOPS.flatMap(({ from }, shop) => {
            // From the second season on, the opening day is read from a separate key.
            const key = ModelServer.serverSeasons > 1 ? (`${from}_season_2` as const) : from;
            return DI.Ref.RefMgrshopConfig.getRef('key', key).value <= ModelTime.openServerDay ? shop : [];
        });
    }

    private showCoinView(shop: Shop): void {
        this.shop = shop;
        // The redraw fills the list with the goods of the new shop; the scroll to the top follows,
        // so the place from the former shop does not remain.
        this.updateView();
        this.com.tm('list_2').scrollToView(0);
    }

    private drawTab(_: number, button: Com<'ui://活动_自选豪礼/按钮_活动_自选豪礼_币'>, shop: Shop): void {
        const { coin } = COIN_SHOPS[shop]!;
        button.setSelectedPage('选中', shop === this.shop ? '是' : '否');
        button.icon = DI.Ref.getRefSmallIconById(coin);
        button.title = DI.Ref.getRefNameById(coin);
        button.tm('文本_数量').text = String(DI.ModelMgr.ModelBag.getBagItemNum(coin));
    }

    private boughtOf(id: number): number {
        // Records are grouped by shop, and ids are looked up within the group of the current one.
        // A missing group or id counts as 0 bought.
        const shop = this.info!.tlCmdShopChooseGoodsList.find(({ type }) => type === this.shop + 1);
        return shop?.tlCmdShopGoods.find((one) => one.id === id)?.buyTimes ?? 0;
    }

    private renderListItem2(_: number, card: ShopCard, row: Row): void {
        const { ModelBag } = DI.ModelMgr;
        const [{ resId: payId, number }] = row.price as [Row['price'][number]];
        const goods = row.goods[0]!;
        // Goods that the player's equipment and bag no longer call for cannot be exchanged, even
        // with enough coins.
        const hasUse = isNeeded(goods.resId, DI.CacheMgr.getTlCmdEquip(), (id) => ModelBag.getBagItemNum(id), DI.Ref);
        const canPay = ModelBag.getBagItemNum(payId) >= Number(number);
        const bought = this.boughtOf(row.id);
        const sale = {
            goods,
            payId,
            price: String(number),
            bought,
            times: row.times,
            canPay: canPay && hasUse,
            // Uses the values from when the card was drawn; the redraw after each exchange renews
            // them. The limit is named first, then the lack of use, then the lack of coins, so one
            // tap gives one reason.
            buy: () => {
                if (bought >= row.times) DI.showTip(FW.G_W('兑换次数已达上限'));
                else if (!hasUse) DI.showTip(FW.G_W('套装已经不再需要它了'));
                else if (!canPay) DI.showTip(FW.G_W('兑换币不足，可在自选中挑选'));
                else void this.exchange(row.id);
            },
        };
        drawShopCard(card, sale, this.com.tm('list_2'));
    }

    private async exchange(id: number): Promise<void> {
        const reply = await this.ask(RequestShopChooseExchange, { type: this.shop + 1, id });
        if (!reply) return;
        // The reply brings the records of the shops, and merging them updates the counts on the
        // cards before the reward is shown.
        this.show({ tlCmdShopChooseGoodsList: reply.tlCmdShopChooseGoodsList });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTapActivitySelfSelectGift = GameTabProxy.of(
    'ProxyTapActivitySelfSelectGift',
    TapActivitySelfSelectGift,
);
