/*
 * Lists soldiers through the shared page builder, but with rows of its own, which add a name, a
 * number and a description to the picture. A tap opens the panel that only tells about goods, with
 * the number held as its count.
 */
import { DI } from '#app/controller/DI';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import type { Held } from '#app/game/model/bag/bagRules';
import type { Com } from '#platform/ui/Com';
import { showGoods } from './bagPage';

type Row = Com<'ui://背包/组件_背包_士兵_行'>;

const HEIGHT = 190;

/** The soldiers who wait in the barracks, by kind. */
export class TabBagSoldier extends GameTab.of('ui://背包/组件_背包_士兵') {
    static override readonly __cname = 'TabBagSoldier';

    override init(): void {
        // Kinds with none left are dropped, so the page counts as empty once they all stand at 0.
        const getTlItemData = () => DI.CacheMgr.getTlCmdSoldier().filter(({ number }) => number > 0);
        showGoods(
            this,
            'CmdSoldier',
            getTlItemData,
            ({ resId, number }) => DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(number) }),
            'armyCamp',
            (_, row: Row, kind) => this.drawKind(row, kind),
        );
    }

    private drawKind(row: Row, { resId, number }: Held): void {
        // Each kind in the cache needs a row in the soldier table; without one, drawing it would
        // throw.
        const { name, desc } = DI.Ref.RefMgrsoldier.getRef('resId', resId)!;
        stretchRow(this.com.tm('list'), row, HEIGHT);
        // No number is passed here, because the row has a text of its own for it.
        row.tm('goods').updateByRefId(resId);
        row.tm('text_name').text = name;
        row.tm('text_number').text = String(number);
        row.tm('text_desc').text = desc;
    }
}

export const ProxyTabBagSoldier = GameTabProxy.of('ProxyTabBagSoldier', TabBagSoldier);
