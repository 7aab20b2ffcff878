/*
 * Holds the list of equipment places and draws one of them for a given hero. The field name does
 * double duty: it reads the worn item's id from the hero and picks the part type whose candidates
 * are looked up. A place counts as filled only when both the item's record and its table row are
 * found.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { equipType } from '#app/generated/refGen/RefEnum';
import { showStars } from '#app/game/uiBase/showStars';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';

/** The five places for equipment, as heroes' screens call them. */
export const equipSlots = [
    { field: 'weapon', caption: '武器' },
    { field: 'hat', caption: '载具' },
    { field: 'jacket', caption: '头盔' },
    { field: 'pants', caption: '装甲' },
    { field: 'vehicle', caption: '徽章' },
] as const;
export type EquipSlot = (typeof equipSlots)[number];

/** Shows what a hero wears in a place, or whether there is something for it. */
export function drawEquipSlot(
    item: Com<'ui://英雄新/组件_英雄_属性_装备'>,
    { field, caption }: EquipSlot,
    hero: CmdHero,
    hasSuit: boolean,
): void {
    const worn = DI.CacheMgr.getCmdEquip(hero[field]);
    const row = worn && DI.Ref.RefMgrequip.getRef('resId', worn.resId);
    const canWear = DI.ModelMgr.ModelHero.getTlEquipByPartType(equipType[field]).length > 0;
    item.setSelectedPage('装备', row ? '有' : '无');
    item.setSelectedPage('可装备', canWear ? '是' : '否');
    // Both pages above are set before this return, so an empty place still tells whether something
    // could be worn.
    if (!worn || !row) {
        item.tm('文本_名字').text = FW.G_W(caption);
        return;
    }
    const { name, suitQuality } = row;
    item.setSelectedPage('套装', hasSuit ? '是' : '否');
    item.setSelectedPage('套装品质', String(suitQuality) as '0');
    item.tm('com_equip').updateByRefId(worn.resId);
    // Level 3 writes the name followed by +3; level 0 leaves the bare name.
    item.tm('文本_名字').text = CommonUtils.ChangeTxtByQ(suitQuality, worn.level ? `${name}+${worn.level}` : name);
    showStars(item.tm('com_star'), worn);
}
