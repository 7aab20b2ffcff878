import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods, CmdShopGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { discountAt, isSoldOut, priceAt, type ShopRow } from '#app/game/model/shop/shopRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';

type Card = Com<'ui://商店/组件_商店_商品'>;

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
        return this.tlCmdShopGoods.find((record) => record.id === id)?.buyTimes ?? 0;
    }
    protected isSoldOut(row: ShopRow): boolean {
        return isSoldOut(row, this.boughtOf(row));
    }
    /** It will be sold later. */
    protected isLocked(_row: ShopRow): boolean {
        return false;
    }

    renderListItem(_: number, card: Card, row: ShopRow): void {
        const bought = this.boughtOf(row);
        const price = priceAt(row, bought);
        const [{ resId, number }] = row.goods as [ShopRow['goods'][number]];
        const discount = discountAt(row, bought);
        card.setSelectedPage('售罄', this.isSoldOut(row) ? '是' : '否');
        card.setSelectedPage('锁', this.isLocked(row) ? '是' : '否');
        card.setSelectedPage('折扣', discount < 10 ? '有' : '无');
        card.setSelectedPage('免费', price === '0' ? '是' : '否');
        card.tm('文本_折扣').text = String(discount);
        card.tm('文本_名称').text = DI.Ref.getRefNameById(resId);
        card.tm('com_item').showTips = true;
        card.tm('com_item').updateByRefId(resId, number);
        card.tm('icon').url = DI.Ref.getRefSmallIconById(row.priceType);
        card.tm('文本_价格').text = price === '0' ? FW.G_W('免费') : BigNum.shortNum(price);
        const button = card.tm('按钮_购买');
        button.setSelectedPage('限购', row.times ? '有' : '无');
        button.title = `${bought}/${row.times}`;
        const canPay = DI.ModelMgr.ModelRole.isPropertyOKById(price, row.priceType);
        button.grayed = this.isSoldOut(row) || this.isLocked(row) || !canPay;
        button.setClick(() => this.onClickBuy(row), this);
    }

    protected onClickBuy(row: ShopRow): void {
        const { ModelRole } = DI.ModelMgr;
        if (this.isSoldOut(row)) return DI.showTip(FW.G_W('购买次数达到上限！'));
        const price = priceAt(row, this.boughtOf(row));
        if (!ModelRole.isPropertyOKById(price, row.priceType, true)) return;
        if (row.priceType === roleProperty.diamond) ModelRole.isUseDiamond(Number(price), () => void this.buy(row));
        else void this.buy(row);
    }

    private async buy({ id, goods }: ShopRow): Promise<void> {
        const reply = await this.askToBuy(id);
        if (!reply) return;
        const { cmdShopGoods, tlCmdGoods } = reply;
        this.show([...this.tlCmdShopGoods.filter((record) => record.id !== id), cmdShopGoods]);
        const normal = goods.map(({ resId, number }) => ({ id: resId, number: String(number) }));
        DI.CtrlMgr.CtrlTip.showRewardGetMayCrit(tlCmdGoods, normal);
    }
}
