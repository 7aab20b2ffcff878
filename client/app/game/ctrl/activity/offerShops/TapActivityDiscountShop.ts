/*
 * Sells discounted goods for diamonds, some of them locked until enough was recharged. `askServer`
 * stores the recharge, the purchase records and the rows of the season, and `updateView` redraws
 * the list from these three fields. A tap goes through `buyDiscountGift` to `buyGoods`, whose
 * result replaces the purchase records.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdShopDiscountInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestShopDiscountBuy, RequestShopDiscountInfo } from '#app/generated/requestMsg/RequestShopMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { buyGoods } from '#app/game/ctrl/shop/buyGoods';
import { drawShopCard, type ShopCard } from '#app/game/ctrl/shop/drawShopCard';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

type Row = RefRows['discountShop'];

/** For some days of each week diamonds go further: the more was paid by then, the more so. */
export class TapActivityDiscountShop extends GameTab.of('ui://活动_折扣商店/组件_活动_折扣商店') {
    static override readonly __cname = 'TapActivityDiscountShop';
    private accumulMoney = 0;
    private recordReceive: readonly CmdShopDiscountInfo[] = [];
    private rows: readonly Row[] = [];

    override init(): void {
        const { ModelActivity } = DI.ModelMgr;
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        this.com.tm('按钮_充值').setClick(openStore, this);
        followRun(this, 'discountShop', this.com.tm('文本_时间'));
        followPurchases(this);
        // A change of the role only redraws, since it can alter whether a price can be paid;
        // nothing is asked.
        followRecords(this, ['CmdRole'], this.updateView);
        // Opening the tab marks the current run as seen by its start time. Without a run 0 is
        // stored.
        ModelActivity.discountShopWatched = ModelActivity.runOf('discountShop')?.startTime ?? 0;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestShopDiscountInfo, {}, how);
        if (!reply) return false;
        // Both `recharge` and `poolId` may be absent from the reply and then count as 0; an
        // unknown pool gives an empty list.
        const { poolId, recharge = 0, tlCmdShopDiscountInfo } = reply;
        const { seasonOfRows } = DI.ModelMgr.ModelServer;
        this.accumulMoney = recharge;
        this.recordReceive = tlCmdShopDiscountInfo;
        this.rows = (DI.Ref.RefMgrdiscountShop.getTlRef('poolId', poolId ?? 0) ?? []).filter(
            ({ season }) => season === seasonOfRows,
        );
        // Only the text is cut to whole units. With 29.5 recharged it shows 29, while the locks
        // compare the full 29.5.
        this.com.tm('文本_累充').setVar('number', Math.trunc(recharge)).flushVars();
        this.updateView();
        return true;
    }

    private updateView(): void {
        this.com.tm('list').update(this.rows);
    }

    private renderListItem(_: number, card: ShopCard, row: Row): void {
        const { id, goods, price, discount, count: times, recharge } = row;
        // Reaching the threshold exactly unlocks: at 30 recharged, a row of 30 is open and one of
        // 31 is locked.
        const isLocked = this.accumulMoney < recharge;
        const sale = {
            goods,
            payId: roleProperty.diamond,
            price: String(price),
            times,
            discount,
            isLocked,
            bought: this.recordReceive.find((one) => one.id === id)?.buyTimes ?? 0,
            condition: isLocked ? StringUtil.format(FW.G_W('充值{0}元解锁'), recharge) : undefined,
            canPay: DI.ModelMgr.ModelRole.isPropertyOKById(price, roleProperty.diamond),
            buy: () => this.buyDiscountGift(row),
        };
        drawShopCard(card, sale, this.com.tm('list'));
    }

    private buyDiscountGift({ id, goods, price, count, recharge }: Row): void {
        // Read again at the tap, so the limit is tested against the latest records and not those
        // from when the card was drawn.
        const bought = this.recordReceive.find((one) => one.id === id)?.buyTimes ?? 0;
        if (this.accumulMoney < recharge) return DI.showTip(StringUtil.format(FW.G_W('本轮充值满{0}元解锁'), recharge));
        if (bought >= count) return DI.showTip(FW.G_W('到达购买上限'));
        buyGoods({
            goods: [goods],
            price: { resId: roleProperty.diamond, number: price },
            // `buyGoods` gets the request as a function and calls `onBought` with its reply, so
            // this method sends nothing itself.
            ask: () => this.ask(RequestShopDiscountBuy, { id }),
            onBought: ({ tlCmdShopDiscountInfo }) => {
                // The reply carries the whole list of records, so it replaces the old one instead
                // of being merged.
                this.recordReceive = tlCmdShopDiscountInfo;
                this.updateView();
            },
        });
    }
}

export const ProxyTapActivityDiscountShop = GameTabProxy.of('ProxyTapActivityDiscountShop', TapActivityDiscountShop);
