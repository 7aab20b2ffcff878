/*
 * Shows one owned piece with its stars, wearer, suit and lines, and offers three operations on it.
 * The row given at opening serves only to find the commonId; everything else is read from the
 * cached record, at opening and again on each CmdEquip change. The buttons pass the current record
 * to CtrlEquip.openOperation, which may still refuse.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { EquipOperation } from '#app/game/model/equip/equipLists';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showStars } from '#app/game/uiBase/showStars';
import { showEquipLines } from './drawEquip';
import { equipName, wearerName } from './equipInWords';

/**
 * Maps each button of the layout to the operation it opens, so a new pair here needs a button of
 * that name in the layout.
 */
const BUTTONS = { btn_refine: 'washAndRefine', btn_strengthen: 'strengthen', btn_starUp: 'starUp' } as const;

/** All about a piece that the player has, and the ways to make it better. */
export class LayerBagEquipInfo extends GameLayer.of('ui://装备/组件_装备_背包信息')<{ equipId: number }> {
    static override readonly __cname = 'LayerBagEquipInfo';

    override init({ equipId }: { equipId: number }): void {
        const { com } = this;
        // The commonId is kept rather than equipId, because the record's resId may differ after a
        // rise while commonId still finds it.
        const { commonId, sameName } = DI.Ref.RefMgrequip.getRef('resId', equipId)!;
        const updateView = (): void => {
            // Relies on the player having a record of this piece; the window must not be opened
            // for one without it.
            const equip = DI.CacheMgr.getCmdEquip(commonId)!;
            com.setSelectedPage('锻造', DI.ModelMgr.ModelEquip.forgeState);
            com.tm('com_item').updateByRefId(equip.resId);
            showStars(com.tm('com_star'), equip);
            com.tm('text_name').text = equipName(equip.resId, equip.level);
            com.tm('text_hero').text = `${FW.G_W('穿戴')}：${wearerName(equip)}`;
            com.tm('text_set').text = sameName ? sameName + FW.G_W('套装') : '';
            showEquipLines(this, com.tm('list'), equip);
        };
        for (const [button, operation] of Object.entries(BUTTONS) as [keyof typeof BUTTONS, EquipOperation][]) {
            // The record is fetched at the click, not when the handler is set, so the operation
            // gets the latest state.
            com.tm(button).setClick(
                () => DI.CtrlMgr.CtrlEquip.openOperation(operation, DI.CacheMgr.getCmdEquip(commonId)),
                this,
            );
        }
        followRecords(this, ['CmdEquip'], updateView);
        updateView();
        com.toCenter();
    }
}

export const BagEquipInfo = GameLayerProxy.of('BagEquipInfo', LayerBagEquipInfo);
