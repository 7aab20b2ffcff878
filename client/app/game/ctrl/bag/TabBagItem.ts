/*
 * Gives the shared page builder the items to list, a tap that opens the panel with the button for
 * use, and the shop as the place to get more.
 */
import { DI } from '#app/controller/DI';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { forgeMaterials, type Held, inBagOrder } from '#app/game/model/bag/bagRules';
import { showGoods } from './bagPage';

/** All items but those that only the forge can use. */
export class TabBagItem extends GameTab.of('ui://背包/组件_背包_道具') {
    static override readonly __cname = 'TabBagItem';

    override init(): void {
        showGoods(this, 'CmdItem', getTlItemData, (item) => DI.CtrlMgr.CtrlBag.showItemInfoUse(item), 'shop');
    }
}

function getTlItemData(): readonly Held[] {
    // TabBagEquip keeps the items in this set and this tab keeps the rest, so both must ask the
    // same function.
    const materials = forgeMaterials(DI.Ref);
    const items = DI.CacheMgr.getTlCmdItemNew().filter(({ resId }) => !materials.has(resId));
    return inBagOrder(items, DI.Ref);
}

export const ProxyTabBagItem = GameTabProxy.of('ProxyTabBagItem', TabBagItem);
