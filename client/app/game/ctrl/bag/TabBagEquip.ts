/*
 * Fills two lists, one with equipment and one with materials for the forge. Both are read afresh
 * from the cache by updateView, which runs at the start, when records of equipment or items
 * change, and when the tab comes to the top. TabBagItem leaves out the same materials, so an item
 * appears in one of the two tabs, not in both.
 */
import { DI } from '#app/controller/DI';
import type { CmdEquip } from '#protobuf/messages';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { forgeMaterials, type Held, inBagOrder } from '#app/game/model/bag/bagRules';
import { renderListItem } from './bagPage';

/** The player's equipment, and below it what the forge makes more of. */
export class TabBagEquip extends GameTab.of('ui://背包/组件_背包_装备') {
    static override readonly __cname = 'TabBagEquip';

    override init(): void {
        const { com } = this;
        const { CtrlBag, CtrlEquip } = DI.CtrlMgr;
        com.tm('list_equip').initVirtualList(this, this.drawEquip, (_index, _row, { resId }: CmdEquip) =>
            CtrlEquip.openLayerBagEquipInfo(resId),
        );
        com.tm('list_material').initVirtualList(this, renderListItem, (_index, _row, item: Held) =>
            CtrlBag.showItemInfoUse(item),
        );
        com.tm('btn_way').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('equipList'), this);
        followRecords(this, ['CmdEquip', 'CmdItem'], this.updateView);
        this.updateView();
    }

    /** It may have been strengthened meanwhile. */
    override becomeTop(): void {
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        // This is the quality of the suit, not the piece's own field of that name. A piece without
        // a row in the table would make the sort throw.
        const quality = ({ resId }: CmdEquip): number => DI.Ref.RefMgrequip.getRef('resId', resId)!.suitQuality;
        // The suit decides first, then the piece's own quality, then the lower resId. A piece of
        // quality 1 from a suit of 5 thus stands before one of quality 6 from a suit of 4.
        const equips = DI.CacheMgr.getTlCmdEquip()
            .filter((one) => one.quality > 0)
            .toSorted((a, b) => quality(b) - quality(a) || b.quality - a.quality || a.resId - b.resId);
        const materials = forgeMaterials(DI.Ref);
        const held = DI.CacheMgr.getTlCmdItemNew().filter(({ resId }) => materials.has(resId));
        // Only equipment decides whether the page counts as empty; the materials have a switch of
        // their own.
        com.setSelectedPage('空', equips.length ? '否' : '是');
        com.setSelectedPage('材料', held.length ? '有' : '无');
        com.tm('list_equip').update(equips);
        com.tm('list_material').update(inBagOrder(held, DI.Ref));
    }

    private drawEquip(_: number, row: ViewGoods, { resId, level }: CmdEquip): void {
        // Level 3 is written '+3', while level 0 is not written as '+0'.
        row.updateByRefId(resId, level ? `+${level}` : '');
    }
}

export const ProxyTabBagEquip = GameTabProxy.of('ProxyTabBagEquip', TabBagEquip);
