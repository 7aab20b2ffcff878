import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { UIBase } from '#framework/layer/UIBase';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { showStars } from '#app/game/uiBase/showStars';
import { haveOfNeed } from '#app/game/uiBase/inColor';
import { equipLines, type EquipLine } from './equipInWords';

/* What the screens of the forge draw alike. */

/** Shows all that a piece brings. */
export function showEquipLines(view: UIBase, list: List, equip: CmdEquip): void {
    list.initVirtualList(view, (_: number, row: Com<'ui://装备/组件_装备_词条'>, { text, isTitle }: EquipLine) => {
        row.setSelectedPage('类型', isTitle ? '标题' : '词条');
        row.tm('title').text = text;
    });
    list.update(equipLines(equip));
    list.scrollTop();
}

const COSTS = ['cost1', 'cost2', 'cost3', 'cost4'] as const;

/** "have/need" for each of the goods that something costs; a tap leads to more of them. */
export function drawCosts(com: Com<'ui://装备/组件_装备_消耗'>, costs: readonly Goods[]): void {
    com.setSelectedPage('数量', String(costs.length) as '1');
    costs.forEach((cost, i) => drawCost(com.tm(COSTS[i]!), cost));
}

export function drawCost(item: ViewGoods, { resId, number }: Goods): void {
    item.showTips = true;
    item.updateByRefId(resId, haveOfNeed(DI.Ref.getRefNumById(resId), number, BigNum.narrowNum));
}

/** Whether something costs more than the player has: then the panel opens that leads to more of what is short. */
export function isShort(costs: readonly Goods[], host: UIProxy): boolean {
    const short = costs.find((cost) => !DI.ModelMgr.ModelRole.isItemOKByTlRef([cost]));
    if (short) DI.CtrlMgr.CtrlBag.showItemInfoUse(short, host);
    return !!short;
}

export function showSide(com: Com<'ui://装备/组件_装备_锻造'>, at: 1 | 2, resId: number): void {
    com.tm(`com_equip${at}`).updateByRefId(resId);
    showStars(com.tm(`com_star${at}`), DI.Ref.RefMgrequip.getRef('resId', resId)!);
}

export interface Change {
    title: string;
    now: string;
    /** Without it the value only is. */
    next?: string;
}

export function drawChange(_: number, row: Com<'ui://装备/组件_装备_变化'>, { title, now, next }: Change): void {
    row.tm('title').text = FW.G_W(title);
    row.tm('text_now').text = now;
    row.tm('text_next').text = next ?? '';
    row.setSelectedPage('变化', next === undefined ? '无' : '有');
}
