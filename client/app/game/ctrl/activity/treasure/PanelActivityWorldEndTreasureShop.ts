/*
 * Sells goods of the current round for points. `askServer` learns the round, the points and what
 * was bought, and picks the rows of that round; an exchange brings new points and counts for the
 * same rows. Both replies go through `updateView`, which stores them and redraws the list, and
 * `drawItem` reads them from the fields.
 */
import type { Com } from '#platform/ui/Com';
import { FW } from '#framework/FW';
import type { CmdWorldEndsTreasureShopItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestActivityWorldEndsTreasureExchange,
    RequestActivityWorldEndsTreasureInfo,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

type Row = RefRows['worldEndTreasureShop'];

/** Rare goods for the points of draws. */
export class PanelActivityWorldEndTreasureShop extends GamePanel.of('ui://活动_末世珍宝/组件_末世珍宝_珍奇商店') {
    static override readonly __cname = 'PanelActivityWorldEndTreasureShop';
    private rows: readonly Row[] = [];
    private items: readonly CmdWorldEndsTreasureShopItem[] = [];
    private integral = 0;

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawItem);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestActivityWorldEndsTreasureInfo, {}, how);
        if (!reply) return false;
        // Must be set before `updateView`, which draws from `this.rows`.
        this.rows = DI.Ref.RefMgrworldEndTreasureShop.getRefAll().filter(({ round }) => round === reply.round);
        this.updateView(reply.integral, reply.tlCmdWorldEndsTreasureShopItem);
        return true;
    }

    private updateView(integral: number, items: readonly CmdWorldEndsTreasureShopItem[]): void {
        // Stored before the list is updated, because `drawItem` takes the points and counts from
        // these fields and not from its row.
        [this.integral, this.items] = [integral, items];
        this.com.tm('文本_积分').setVar('num', integral).flushVars();
        this.com.tm('list').update(this.rows);
    }

    private drawItem(_: number, item: Com<'ui://活动_末世珍宝/组件_珍奇商店_商品'>, row: Row): void {
        const [{ resId, number } = { resId: 0, number: 0 }] = row.goods;
        // Goods without an entry in the reply count as bought 0 times.
        const bought = this.items.find(({ id }) => id === row.id)?.count ?? 0;
        item.tm('com_item').showTips = true;
        item.tm('com_item').updateByRefId(resId, number);
        item.tm('name').text = DI.Ref.getRefNameById(resId);
        item.tm('price').setVar('num', row.priceValue).flushVars();
        item.tm('lb_Times').setVar('num', bought).setVar('total', row.times).flushVars();
        // With a limit of 3, two purchases select page 0 and the third selects page 1.
        item.setSelectedIndex('次数', bought >= row.times ? 1 : 0);
        item.tm('btn_buy').grayed = this.integral < row.priceValue;
        item.tm('btn_buy').setClick(() => this.onClickBuy(row), this);
    }

    private async onClickBuy({ id, priceValue }: Row): Promise<void> {
        // The same comparison that greys the button. Here it tells the player why nothing happens,
        // and no request is sent.
        if (this.integral < priceValue) return DI.showTip(FW.G_W('积分不足，再抽几次'));
        const reply = await this.ask(RequestActivityWorldEndsTreasureExchange, { id });
        if (!reply) return;
        // The reply already holds the new points and counts, so the shop is redrawn without asking
        // for its info again.
        this.updateView(reply.integral, reply.tlCmdWorldEndsTreasureShopItem);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyPanelActivityWorldEndTreasureShop = GamePanelProxy.of(
    'ProxyPanelActivityWorldEndTreasureShop',
    PanelActivityWorldEndTreasureShop,
);
