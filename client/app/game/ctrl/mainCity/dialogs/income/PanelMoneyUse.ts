/*
 * Lets the player pick one of the configured gold items and an amount, and asks for their use. A
 * choice, made by init or by a tap in the list, fetches the item's record and works out a
 * suggested amount from the price and the gold held at that moment. It then goes through
 * updateSliderNum, as does a change of the slider. That method is where the slider, the texts and
 * the button are brought in line with useNum.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { haveOfNeed } from '#app/game/uiBase/inColor';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { goldOf, itemsNeeded, usableRange } from './goldItemRules';

interface Params {
    /** The item to begin with. */
    itemId: number;
    /** The gold that the player needs: as many items as that takes are suggested. */
    price: string;
}

/** Turns items into gold: which, and how many. */
export class PanelMoneyUse extends GamePanel.of('ui://建筑系统/组件_使用钞票')<Params> {
    static override readonly __cname = 'PanelMoneyUse';
    private _tlData = DI.Ref.RefMgrgameConfig.getRef('key', 'moneyInsufficientItem').value;
    private cmdItem!: CmdItem;
    private useNum = 0;

    override init({ itemId }: Params): void {
        const { com } = this;
        com.tm('list_item').init(this, this.renderListItem, (_index, _row, id: number) => this.choose(id));
        com.tm('slider_num').setOn('change', this.onSliderChange, this);
        com.tm('btn_use').setClick(this.onClickUse, this);
        this.choose(itemId);
    }

    private choose(itemId: number): void {
        // An item the player has none of may lack a record; the substitute with number 0 gives the
        // range 0 to 0, so the later reads still work.
        this.cmdItem = DI.CacheMgr.getCmdItem(itemId) ?? { resId: itemId, number: 0 };
        const missing = BigNum.minus(this.proxy.initParams.price, DI.ModelMgr.ModelRole.CmdRole.gold);
        // With 2500 gold missing, 1000 per item and 5 owned this suggests 3; with only 2 owned it
        // suggests 2.
        this.useNum = itemsNeeded(missing, goldOf(itemId, DI.Ref), this.cmdItem.number);
        // toSorted returns a new array, so the configured one keeps its order. Items owned in the
        // greatest number come first, and equal counts stay in their previous order.
        this._tlData = this._tlData.toSorted((a, b) => getOwned(b) - getOwned(a));
        this.com.tm('list_item').update(this._tlData);
        this.updateSliderNum();
    }

    private renderListItem(_: number, row: Com<'ui://提示/组件_加速_道具'>, itemId: number): void {
        row.setSelectedPage('选中', itemId === this.cmdItem.resId ? '是' : '否');
        row.tm('goods').updateByRefId(itemId, getOwned(itemId));
        row.tm('goods').grayed = !getOwned(itemId);
    }

    private onSliderChange(): void {
        this.useNum = this.com.tm('slider_num').value;
        this.updateSliderNum();
    }

    private updateSliderNum(): void {
        const { com, cmdItem } = this;
        const { min, max } = usableRange(
            cmdItem.number,
            DI.Ref.RefMgrgameConfig.getRef('key', 'bagAutoUseMaxNum').value,
        );
        com.tm('slider_num').setRange(min, max, this.useNum);
        // The amount is read back from the slider, so the label, the gain and the later request
        // use the number that the slider holds.
        this.useNum = com.tm('slider_num').value;
        com.tm('text_selectnum').text = `${this.useNum}/${max}`;
        const gain = goldOf(cmdItem.resId, DI.Ref) * this.useNum;
        const after = BigNum.sumToArray([DI.ModelMgr.ModelRole.CmdRole.gold, gain]);
        com.tm('text_gain').text = `+${BigNum.shortNum(gain)}`;
        com.tm('text_after').setVar('gold', haveOfNeed(after, this.proxy.initParams.price, BigNum.shortNum));
        com.tm('text_after').flushVars();
        com.tm('btn_use').enabled = this.useNum > 0;
    }

    private async onClickUse(): Promise<void> {
        await DI.ModelMgr.ModelBag.requestUseItem(this.cmdItem.resId, this.useNum);
        // The panel may be gone by the time the request is answered, hence the check after the
        // await.
        if (this.isValid) this.unload();
    }
}

export const MoneyUse = GamePanelProxy.of('MoneyUse', PanelMoneyUse);

const getOwned = (itemId: number): number => DI.ModelMgr.ModelBag.getBagItemNum(itemId);
