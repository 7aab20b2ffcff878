/*
 * Shows that a piece has gained a level: its icon, its name and what the new level changes. The
 * caller hands over the piece and the level reached; the name and the changes are looked up by
 * `resId`, with the same function that fills the strengthening tab.
 */
import type { CmdEquip } from '#protobuf/messages';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawChange } from './drawEquip';
import { equipName } from './equipInWords';
import { strengthChanges } from './TabEquipStrengthen';

interface Strengthened {
    cmdEquip: CmdEquip;
    /** The level that it has reached. */
    lv: number;
}

/** A piece has become stronger by a level. */
export class LayerEquipStrengthenSucess extends GameLayer.of('ui://装备/组件_装备_强化成功')<Strengthened> {
    static override readonly __cname = 'LayerEquipStrengthenSucess';

    override init({ cmdEquip: { resId }, lv }: Strengthened): void {
        const { com } = this;
        com.tm('按钮_空').setClick(this.unload, this);
        com.tm('eff_show').setHeadType(effectHeadType.qianghua);
        com.tm('com_equip').updateByRefId(resId, `+${lv}`);
        com.tm('text_name').text = equipName(resId, lv);
        // The old level is derived as lv - 1, so lv 5 gives rows from 4 to 5. The level in the
        // piece's own record isn't read here.
        const changes = strengthChanges(resId, lv - 1, lv);
        com.tm('list').init(this, drawChange);
        com.tm('list').update(changes);
    }
}

export const ProxyEquipStrengthenSucess = GameLayerProxy.of('ProxyEquipStrengthenSucess', LayerEquipStrengthenSucess);
