/*
 * Holds what the pages for items, skills and soldiers share: a list, a button that leads to more,
 * and a redraw when records change. Each redraw calls the tab's getter again, so filter and order
 * are the tab's own affair. The row drawn by default also serves TabBagEquip for its materials.
 */
import type { CacheType } from '#framework/cache/GameCache';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { followRecords } from '#app/game/uiBase/followRecords';
import type { GameTab } from '#app/game/uiBase/GameTab';
import { boxTypeOf, type Held } from '#app/game/model/bag/bagRules';

type Page = Com<'ui://背包/组件_背包_道具' | 'ui://背包/组件_背包_技能' | 'ui://背包/组件_背包_士兵'>;

/** Fills a page of the bag with goods, and keeps it up to date. `way` leads to where they come from. */
export function showGoods(
    tab: GameTab<any, any>,
    follows: CacheType,
    getTlItemData: () => readonly Held[],
    onClickItem: (goods: Held) => void,
    way: RefRows['goto']['key'],
    drawRow: (index: number, row: any, goods: Held) => void = renderListItem,
): void {
    // The cast is not checked at run time: the tab's layout must have the list, the button and the
    // '空' pages used below.
    const com = tab.com as Page;
    const list = com.tm('list') as List;
    list.initVirtualList(tab, drawRow, (_index, _row, goods: Held) => onClickItem(goods));
    com.tm('btn_way').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction(way), tab);
    const updateView = (): void => {
        const goods = getTlItemData();
        com.setSelectedPage('空', goods.length ? '否' : '是');
        list.update(goods);
    };
    followRecords(tab, [follows], updateView);
    // The first fill does not wait for a change of records.
    updateView();
}

/** Boxes wait to be opened. */
export function renderListItem(_: number, row: ViewGoods, { resId, number }: Held): void {
    row.updateByRefId(resId, number);
    // Set in both cases, so a row drawn again for other goods does not keep an old mark.
    row.setSelectedPage('红点', boxTypeOf(resId, DI.Ref) ? '有' : '无');
}
