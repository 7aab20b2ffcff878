/*
 * Draws the rows of a shop and carries out purchases, while subclasses supply the table and the
 * requests. `askServer` fetches the records of what was bought, and `show` stores them and
 * redraws. A change of `CmdRole` redraws too, as it can alter what the player can pay. A tap runs
 * through `onClickBuy` to `buyGoods`, which gets `askForAll` as its request and a callback that
 * puts the new records back through `show`.
 */
import { FW } from '#framework/FW';
import type { CmdGoods, CmdShopGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { discountAt, isSoldOut, priceAt, type ShopRow } from '#app/game/model/shop/shopRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { buyGoods } from './buyGoods';
import { drawShopCard, type ShopCard } from './drawShopCard';

/** A shop for one of the game's own currencies. Each has its table, its requests, and a layout with the same list. */
export abstract class TabShopBase extends GameTab.of('ui://商店/组件_商店_资源商店') {
    static override readonly __cname: string = 'TabShopBase';
    private tlCmdShopGoods: readonly CmdShopGoods[] = [];

    abstract getTlListData(): readonly ShopRow[];
    protected abstract askInfo(how?: 'quietly'): Promise<{ tlCmdShopGoods: CmdShopGoods[] } | null>;
    protected abstract askToBuy(id: number): Promise<{ tlCmdGoods: CmdGoods[]; cmdShopGoods: CmdShopGoods } | null>;

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        followRecords(this, ['CmdRole'], this.updateView);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.askInfo(how);
        // Without a reply the old records stay in place, and the caller learns of it through
        // false.
        if (reply) this.show(reply.tlCmdShopGoods);
        return !!reply;
    }

    protected show(records: readonly CmdShopGoods[]): void {
        this.tlCmdShopGoods = records;
        this.updateView();
    }

    updateView(): void {
        this.com.tm('list').update(this.getTlListData());
    }

    /** How often a row was bought. */
    protected boughtOf({ id }: ShopRow): number {
        // A row without a record has not been bought yet and counts as 0.
        return this.tlCmdShopGoods.find((record) => record.id === id)?.buyTimes ?? 0;
    }
    protected isSoldOut(row: ShopRow): boolean {
        return isSoldOut(row, this.boughtOf(row));
    }
    /** It will be sold later. */
    protected isLocked(_row: ShopRow): boolean {
        return false;
    }

    renderListItem(_: number, card: ShopCard, row: ShopRow): void {
        const bought = this.boughtOf(row);
        const price = priceAt(row, bought);
        const sale = {
            goods: row.goods[0]!,
            payId: row.priceType,
            price,
            bought,
            times: row.times,
            discount: discountAt(row, bought),
            isLocked: this.isLocked(row),
            canPay: DI.ModelMgr.ModelRole.isPropertyOKById(price, row.priceType),
            // Goes through the method, so that a subclass can put its own checks in front.
            buy: () => this.onClickBuy(row),
        };
        drawShopCard(card, sale, this.com.tm('list'));
    }

    protected onClickBuy(row: ShopRow): void {
        if (this.isSoldOut(row)) return DI.showTip(FW.G_W('购买次数达到上限！'));
        const price = priceAt(row, this.boughtOf(row));
        // A priced row is bought alone. If the price is 0, the tap covers all rows that are free
        // at the moment, not just the one tapped.
        const rows = Number(price) ? [row] : this.freeRows;
        buyGoods({
            goods: rows.flatMap(({ goods }) => goods),
            price: { resId: row.priceType, number: price },
            ask: () => this.askForAll(rows),
            onBought: ({ records }) => {
                // New records replace those with the same id: old 1 and 2 with new 2 and 3 leave
                // 1, 2 and 3, where 2 is the new one. Without the filter `boughtOf` would find the
                // old count first.
                const isNew = ({ id }: CmdShopGoods): boolean => records.some((record) => record.id === id);
                this.show([...this.tlCmdShopGoods.filter((record) => !isNew(record)), ...records]);
            },
        });
    }

    /** One tap brings all that costs nothing today. */
    private get freeRows(): readonly ShopRow[] {
        // The price depends on how often the row was bought, so a row can be free now and cost
        // something after the next purchase.
        const isFree = (row: ShopRow): boolean => !Number(priceAt(row, this.boughtOf(row)));
        return this.getTlListData().filter((row) => isFree(row) && !this.isSoldOut(row) && !this.isLocked(row));
    }

    private async askForAll(rows: readonly ShopRow[]) {
        const replies = [];
        // One request at a time: the next goes out only when the last has been answered, and the
        // replies keep the order of the rows.
        for (const { id } of rows) replies.push(await this.askToBuy(id));
        // Rows that failed are dropped. If two of three succeed, the goods and records of those
        // two are returned; null means that none did.
        const bought = replies.filter((reply) => reply !== null);
        if (!bought.length) return null;
        return {
            tlCmdGoods: bought.flatMap(({ tlCmdGoods }) => tlCmdGoods),
            records: bought.map(({ cmdShopGoods }) => cmdShopGoods),
        };
    }
}
