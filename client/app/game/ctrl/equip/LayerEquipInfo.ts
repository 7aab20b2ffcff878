/*
 * Lists the star rows of one piece and marks those reached by the row the window was opened with.
 * init takes the quality from that row and collects all rows of the same commonId; renderListItem
 * compares each with it. Everything comes from the reference tables, so the window works for
 * pieces the player does not own and does not follow later changes.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import type { EquipRow } from '#app/game/model/equip/equipLists';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface EquipInfoParams {
    equipId: number;
    /** The material that has led here. */
    itemId?: number;
}

/** What each star of a piece adds; those that it has are bright. */
export class LayerEquipInfo extends GameLayer.of('ui://装备/组件_装备_信息')<EquipInfoParams> {
    static override readonly __cname = 'LayerEquipInfo';
    /**
     * The quality of the opened row; must be set before the list is filled, since drawing its
     * items compares against it.
     */
    private _quality = 0;

    override init({ equipId }: EquipInfoParams): void {
        const { com } = this;
        const { commonId, quality, name, sameName = '' } = DI.Ref.RefMgrequip.getRef('resId', equipId)!;
        this._quality = quality;
        com.tm('com_item').updateByRefId(equipId);
        com.tm('text_name').text = name;
        com.tm('text_set').text = sameName;
        com.tm('text_desc').text = '';
        // The row of quality 0 has no star and is left out; a commonId without rows gives an empty
        // list.
        const stars = (DI.Ref.RefMgrequip.getTlRef('commonId', commonId) ?? []).filter((row) => row.quality);
        com.tm('list').init(this, this.renderListItem);
        com.tm('list').update(stars, stars.length);
        com.toCenter();
    }

    private renderListItem(
        _: number,
        row: Com<'ui://装备/组件_装备_信息_行'>,
        { quality, skillDesc = '' }: EquipRow,
    ): void {
        // Opened with quality 2, the rows of quality 1 and 2 are active and that of 3 is not,
        // which gives the pages 1_1, 2_1 and 3_0.
        const isActive = this._quality >= quality;
        row.setSelectedPage('c_quality', `${quality}_${Number(isActive)}` as '1_0');
        row.tm('icon_activation').selected = isActive;
        // ChangeTxtByQ gets the quality less one, so the row of quality 3 passes 2. Inactive rows
        // get a fixed dull colour instead.
        row.tm('text_attr').text = isActive
            ? CommonUtils.ChangeTxtByQ(quality - 1, skillDesc)
            : `[color=#AEA494]${skillDesc}[/color]`;
    }
}

export const EquipInfo = GameLayerProxy.of('EquipInfo', LayerEquipInfo);
