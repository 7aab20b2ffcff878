import { DI } from '#app/controller/DI';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { showGoods } from './bagPage';

/** The soldiers who wait in the barracks, by kind. */
export class TabBagSoldier extends GameTab.of('ui://背包/组件_背包_士兵') {
    static override readonly __cname = 'TabBagSoldier';

    override init(): void {
        const getTlItemData = () => DI.CacheMgr.getTlCmdSoldier().filter(({ number }) => number > 0);
        showGoods(this, 'CmdSoldier', getTlItemData, ({ resId, number }) =>
            DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(number) }),
        );
    }
}

export const ProxyTabBagSoldier = GameTabProxy.of('ProxyTabBagSoldier', TabBagSoldier);
