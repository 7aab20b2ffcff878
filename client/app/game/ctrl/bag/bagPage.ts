import type { CacheType } from '#framework/cache/GameCache';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { followRecords } from '#app/game/uiBase/followRecords';
import type { GameTab } from '#app/game/uiBase/GameTab';
import { boxTypeOf, type Held } from '#app/game/model/bag/bagRules';

type Page = Com<'ui://背包/组件_背包_道具' | 'ui://背包/组件_背包_技能' | 'ui://背包/组件_背包_士兵'>;

/** Fills a page of the bag with goods, and keeps it up to date. */
export function showGoods(
    tab: GameTab<any, any>,
    follows: CacheType,
    getTlItemData: () => readonly Held[],
    onClickItem: (goods: Held) => void,
): void {
    const com = tab.com as Page;
    const list = com.tm('list');
    list.initVirtualList(tab, renderListItem, (_index, _row, goods: Held) => onClickItem(goods));
    const updateView = (): void => {
        const goods = getTlItemData();
        com.setSelectedPage('空', goods.length ? '否' : '是');
        list.update(goods);
    };
    followRecords(tab, [follows], updateView);
    updateView();
}

/** Boxes wait to be opened. */
export function renderListItem(_: number, row: ViewGoods, { resId, number }: Held): void {
    row.updateByRefId(resId, number);
    row.setSelectedPage('红点', boxTypeOf(resId, DI.Ref) ? '有' : '无');
}
