import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { goldOf, itemsNeeded } from './goldItemRules';
import { MoneyUse } from './PanelMoneyUse';

/** Sold in the shop; all others come from the packs on offer. */
const IN_SHOP = [210_002, 210_003];

/** The items that give gold, when something costs more than the player has. Loaded with that price. */
export class LayerMoneyInsufficient extends GameLayer.of('ui://建筑系统/组件_钞票不足')<number | string> {
    static override readonly __cname = 'LayerMoneyInsufficient';

    override init(goldDiffer: number | string): void {
        const { com } = this;
        com.tm('text_cost').text = BigNum.shortNum(goldDiffer);
        com.tm('list').init(this, this.renderListItem);
        com.tm('btn_use').setClick(() => this.openUse(this.items.find(getOwned)), this);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateView);
        this.updateView();
    }

    private get items(): readonly number[] {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'moneyInsufficientItem').value;
    }

    private updateView(): void {
        const { com, items } = this;
        com.tm('text_gold').text = BigNum.shortNum(DI.ModelMgr.ModelRole.CmdRole.gold);
        com.tm('btn_use').enabled = items.some(getOwned);
        com.tm('list').update(items);
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_钞票不足_行'>, itemId: number): void {
        const owned = getOwned(itemId);
        const needed = itemsNeeded(this.proxy.initParams, goldOf(itemId, DI.Ref), owned);
        row.tm('com_item').updateByRefId(itemId);
        row.tm('text_name').text = DI.Ref.getRefNameById(itemId);
        row.tm('text_had').setVar('had', owned).flushVars();
        row.tm('text_need').text = `x${needed}`;
        row.setSelectedPage('文本', owned ? '使用' : '前往');
        row.tm('btn_ok').setClick(() => (owned ? this.openUse(itemId) : this.goAndGet(itemId)), this);
    }

    private openUse(itemId: number | undefined): void {
        if (itemId) this.proxy.addPanel(MoneyUse, itemId);
    }

    private goAndGet(itemId: number): void {
        const { CtrlShop, CtrlActivity } = DI.CtrlMgr;
        if (IN_SHOP.includes(itemId)) CtrlShop.openLayerShopMain('ProxyTabShopResource');
        else CtrlActivity.openWelfareMain('ProxyTabActivitySuper');
    }
}

export const MoneyInsufficient = GameLayerProxy.of('MoneyInsufficient', LayerMoneyInsufficient);

const getOwned = (itemId: number): number => DI.ModelMgr.ModelBag.getBagItemNum(itemId);
