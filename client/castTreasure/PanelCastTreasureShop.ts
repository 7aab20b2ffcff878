/*
 * Lists the goods of the treasure shop and exchanges them, up to a limit for each row. What is on
 * sale, its price and its limit come from the reference table, while the server reports how often
 * each row was bought; boughtOf joins the two by id. Opening the panel and buying both replace
 * items with the server's list and then redraw through updateView.
 */
import type { CmdCastTreasureShopItem } from '#protobuf/messages';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestActivityCastTreasureExchange,
    RequestActivityCastTreasureInfo,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { buyGoods } from '#app/game/ctrl/shop/buyGoods';
import { drawShopCard, type ShopCard } from '#app/game/ctrl/shop/drawShopCard';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

type Row = RefRows['castTreasureShop'];

/** What helps to forge, for diamonds; so often in a run. */
export class PanelCastTreasureShop extends GamePanel.of('ui://活动_末日铸宝/组件_铸宝商店') {
    static override readonly __cname = 'PanelCastTreasureShop';
    /**
     * The server's counts, empty until the first reply; until then each card is drawn as not yet
     * bought.
     */
    private items: readonly CmdCastTreasureShopItem[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawItem);
        // Whether a card can be paid for depends on what the role owns, so the cards are drawn
        // again along with the role's record and not just after a purchase here.
        followRecords(this, ['CmdRole'], this.updateView);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestActivityCastTreasureInfo, {}, how);
        if (!reply) return false;
        this.items = reply.tlCmdCastTreasureShopItem;
        this.updateView();
        return true;
    }

    private updateView(): void {
        this.com.tm('list').update(DI.Ref.RefMgrcastTreasureShop.getRefAll());
    }

    private boughtOf(row: Row): number {
        // A row that the server does not mention counts as bought 0 times.
        return this.items.find(({ id }) => id === row.id)?.count ?? 0;
    }

    private drawItem(_: number, card: ShopCard, row: Row): void {
        const { goods, priceType, priceValue, times } = row;
        drawShopCard(card, {
            goods: goods[0]!,
            payId: priceType,
            price: String(priceValue),
            times,
            bought: this.boughtOf(row),
            canPay: DI.ModelMgr.ModelRole.isPropertyOKById(priceValue, priceType),
            // Hands over the row, not the count, so that buy looks up the count at the moment of
            // the tap.
            buy: () => this.buy(row),
        });
    }

    private buy(row: Row): void {
        const { id, goods, priceType, priceValue, times } = row;
        // With a limit of 3, a row bought twice can be bought once more, and one bought three
        // times gives the tip and asks nothing.
        if (this.boughtOf(row) >= times) return DI.showTip(FW.G_W('到达购买上限'));
        buyGoods({
            goods,
            price: { resId: priceType, number: priceValue },
            ask: () => this.ask(RequestActivityCastTreasureExchange, { id }),
            onBought: ({ tlCmdCastTreasureShopItem }) => {
                // The reply brings the list of counts anew, so it replaces the old one instead of
                // being added to it.
                this.items = tlCmdCastTreasureShopItem;
                this.updateView();
            },
        });
    }
}

export const CastTreasureShop = GamePanelProxy.of('CastTreasureShop', PanelCastTreasureShop);
