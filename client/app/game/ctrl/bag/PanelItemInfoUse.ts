/*
 * Shows an item with the number held, and a button while it can be used. The view is drawn once at
 * the start and again when records of items or of the role change. A tap looks the item up afresh,
 * closes the panel and then leads to the gun, to a panel for the number, to one for a choice, or
 * to another screen.
 */
import { DI } from '#app/controller/DI';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { useOf } from '#app/game/model/bag/bagRules';
import { drawGoodsInfo } from './drawGoodsInfo';

/** With these the gun of the defence line fires by itself. */
const AUTO_FIRE = [212006, 212007, 212008];

/** Tells what an item is and where there is more of it, and uses it or leads to where it is used. Follows the player's items. */
export class PanelItemInfoUse extends GamePanel.of('ui://公用1/组件_物品信息')<{ resId: number }> {
    static override readonly __cname = 'PanelItemInfoUse';
    declare proxy: GamePanelProxy<{ resId: number }>;

    override init({ resId }: { resId: number }): void {
        const { com } = this;
        drawGoodsInfo(this, resId, '');
        // The count is shown whatever drawGoodsInfo has chosen, because updateView writes the
        // number itself, even a zero.
        com.setSelectedPage('数量', '有');
        com.tm('btn_use').setClick(() => this.onBtnUseClick(resId), this);
        const updateView = (): void => {
            const number = DI.Ref.getRefNumById(resId);
            // Both are needed, some held and a use for them. Three of 212006 give '可' even if
            // useOf finds no use, while none of them gives '不可'.
            const canUse = Number(number) > 0 && (useOf(resId, DI.Ref) || AUTO_FIRE.includes(resId));
            com.tm('text_num').text = String(number);
            com.setSelectedPage('使用', canUse ? '可' : '不可');
        };
        followRecords(this, ['CmdItem', 'CmdRole'], updateView);
        updateView();
        com.toCenter();
    }

    private onBtnUseClick(resId: number): void {
        const { CtrlBag, CtrlGoto } = DI.CtrlMgr;
        const item = DI.ModelMgr.ModelBag.getBagOfCmdItem(resId);
        // If the item has gone meanwhile, the tap does nothing and the panel stays open.
        if (!item) return;
        // Read before the panel unloads, so that the next one can open over the same host.
        const host = this.proxy.parent;
        this.unload();
        if (AUTO_FIRE.includes(resId)) return void CtrlBag.openLayerAuoGun();
        switch (useOf(resId, DI.Ref)) {
            case 'count':
                return CtrlBag.showPanelItemUse(item, host);
            case 'choose':
                return CtrlBag.showPanelChooseBox(item, host);
            default: {
                // Only the first entry of gotokey2 counts. If no row with a key is found for it,
                // the panel closes and nothing else opens.
                const [way = 0] = DI.Ref.RefMgritem.getRef('resId', resId)?.gotokey2 ?? [];
                const key = DI.Ref.RefMgrgoto.getRef('id', way)?.key;
                if (key) CtrlGoto.gotoFunction(key);
            }
        }
    }
}

export const ItemInfoUse = GamePanelProxy.of('ItemInfoUse', PanelItemInfoUse);
