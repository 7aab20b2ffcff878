import { DI } from '#app/controller/DI';
import { RequestPveBuyItem } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The most that can be bought at once. */
const MOST = 20;

/** Buys items for the gun with diamonds. Loaded with the item. */
export class LayerPveBuyItem extends GameLayer.of('ui://战斗PVE/组件_PVE_购买')<number> {
    static override readonly __cname = 'LayerPveBuyItem';

    override init(itemId: number): void {
        const { com } = this;
        const { name, desc } = DI.Ref.RefMgritem.getRef('resId', itemId)!;
        com.tm('com_item').updateByRefId(itemId);
        com.tm('text_name').text = name;
        com.tm('text_desc').text = desc;
        com.tm('slider').setRange(1, MOST, 1);
        com.tm('slider').setOn('change', this.updateView, this);
        com.tm('btn_buy').setClick(() => {
            const goods = { resId: itemId, number: com.tm('slider').value };
            DI.ModelMgr.ModelRole.spendDiamonds(goods, this.price, () => this.buy());
        }, this);
        this.updateView();
    }

    private get price(): number {
        const { cost } = DI.Ref.RefMgrpveItem.getRef('id', this.proxy.initParams)!;
        return cost * this.com.tm('slider').value;
    }

    private updateView(): void {
        this.com.tm('btn_buy.文本_价格').text = String(this.price);
    }

    private async buy(): Promise<void> {
        const { proxy, com } = this;
        const reply = await this.ask(RequestPveBuyItem, {
            itemResId: proxy.initParams,
            number: com.tm('slider').value,
        });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        this.unload();
    }
}

export const PveBuyItem = GameLayerProxy.of('PveBuyItem', LayerPveBuyItem);
