/*
 * Presents the outcome that the caller has already determined: the headline effect, the piece,
 * what its row adds, the chance of the next rise and any goods given back. All of it is drawn once
 * in init from the parameters, the reference tables and the cached record, and the window follows
 * no later changes.
 */
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { nextRise, riseChance } from '#app/game/model/equip/equipRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showStars } from '#app/game/uiBase/showStars';
import { equipName } from './equipInWords';

interface EquipResultParams {
    equipId: number;
    type: '锻造成功' | '突破成功' | '突破失败';
    /** What a failure gives back. */
    tlCmdGoods?: readonly CmdGoods[];
}

/** How forging or a breakthrough has ended. */
export class LayerEquipResult extends GameLayer.of('ui://装备/组件_装备_结果')<EquipResultParams> {
    static override readonly __cname = 'LayerEquipResult';

    override init({ equipId, type, tlCmdGoods = [] }: EquipResultParams): void {
        const { com } = this;
        const row = DI.Ref.RefMgrequip.getRef('resId', equipId)!;
        const rise = nextRise(equipId, DI.Ref);
        com.setSelectedPage('结果', type);
        com.tm('按钮_空').setClick(this.unload, this);
        // Only a successful forging has its own heading; a breakthrough uses the same one whether
        // it succeeded or failed.
        com.tm('eff_show').setHeadType(type === '锻造成功' ? effectHeadType.duanzao : effectHeadType.tupo);
        com.tm('com_equip').updateByRefId(equipId);
        showStars(com.tm('com_star'), row);
        com.tm('text_name').text = equipName(equipId);
        com.tm('text_attr').text = type === '突破失败' ? '' : (row.skillDesc ?? '');
        // riseChance is divided by ten for display, so 250 shows as 25. A piece that cannot rise
        // further shows 0.
        const chance = rise ? riseChance(rise, DI.CacheMgr.getCmdEquip(row.commonId)) / 10 : 0;
        com.tm('text_progress').setVar('chance', chance).flushVars();
        const list = com.tm('list');
        DI.CtrlMgr.CtrlCommon.setRewardList(list, tlCmdGoods);
        // Centres goods that do not fill the list: at a width of 600 with 400 of content it moves
        // right by 100, while content as wide as the list or wider leaves it in place. It must
        // follow setRewardList, because the content width depends on the goods.
        list.x += (list.width - Math.min(list.width, list.contentWidth)) / 2;
    }
}

export const EquipResult = GameLayerProxy.of('EquipResult', LayerEquipResult);
