import { ViewExtend } from '#framework/fgui/ViewExtend';
import { FW } from '#framework/FW';
import type { Color } from '#platform/ui/color';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GoodsType } from '#app/ref/goodsRules';
import { FguiExtendUtil } from '../FguiExtendUtil';
import { goodsSlots } from './goodsSlots';
import type { Count, ViewItemBase } from '../ViewItemBase';

/** A place for goods of any kind: it brings the slot of their kind, and tells their name. */
export class ViewGoods extends ViewExtend {
    static override readonly __cname = 'ViewGoods';

    /** The goods shown last. */
    refId = 0;
    /** Whether a tap tells what the goods are. To be set before they are shown. */
    showTips = false;
    private _viewItem: ViewItemBase | undefined;

    /** `level`: of heroes; of soldiers their quality. `crit` marks a doubled reward, `evolute` an awakened hero. */
    updateByRefId(
        refId: number,
        count?: Count,
        level?: number,
        crit?: unknown,
        evolute?: boolean,
    ): ViewItemBase | undefined {
        if (!refId) {
            FW.Log.error('ViewGoods refId null');
            return undefined;
        }
        const type = this.getGoodsType(refId);
        const slot = goodsSlots[type];
        const item = this.bringItem(slot?.address, refId);
        if (!slot || !item) return undefined;
        this.refId = refId;
        slot.show(item, { refId, count, level, crit, evolute });
        item.showTips = this.showTips;
        const quality = type === GoodsType.soldier ? (level ?? 0) : DI.Ref.getRefQualityById(refId);
        this.setName(DI.Ref.getRefNameById(refId), DI.Ref.find(slot.colors)?.getRef('quality', quality)?.color);
        return item;
    }

    /** Goods as tables or as the server write them. */
    updateByCmdGoods(goods: { resId?: number; id?: number; number: number | string; evolute?: boolean }): void {
        this.updateByRefId(goods.resId ?? goods.id ?? 0, goods.number, undefined, undefined, goods.evolute);
    }

    /** Goods of one kind after another share a slot: a bag that scrolls builds none. */
    private bringItem(address: string | undefined, refId: number): ViewItemBase | undefined {
        const room = this.tmone<Com | undefined>('com_item_all') ?? this;
        const url = address && (room.tmone('bigItem') ? address : `${address}_小`);
        if (url && this._viewItem?.url === url) return this._viewItem;
        this.resetItem();
        const item = url ? (FW.FairyMgr.createCom(url, 'pool') as ViewItemBase) : undefined;
        const node = this.getItemNode();
        if (!item || !node) {
            FW.Log.error(item ? '创建物品失败：没有找到道具节点' : `创建物品失败： ${refId}`);
            FW.FairyMgr.deleteObject(item);
            return undefined;
        }
        room.getChild('test')?.destroy();
        node.addChild(item).setPosition((room.width - item.width) / 2, (room.height - item.height) / 2);
        this._viewItem = item;
        return item;
    }

    getItemNode(): Com | undefined {
        return this.tmone('节点_道具');
    }

    getGoodsType(refId: number): GoodsType {
        return DI.Ref.getGoodsType(refId);
    }

    hideCount(): void {
        this._viewItem?.hideCount();
    }

    setName(text?: string | null, color?: Color): void {
        FguiExtendUtil.setName(this, text, color);
    }
    setNameColor(color?: Color): void {
        FguiExtendUtil.setNameColor(this, color);
    }

    override resetItem(): void {
        this.refId = 0;
        FW.FairyMgr.deleteObject(this._viewItem);
        this._viewItem = undefined;
        this.setName('');
    }

    override doBeforeRemoveChild(): void {
        super.doBeforeRemoveChild();
        this.resetItem();
    }
}
