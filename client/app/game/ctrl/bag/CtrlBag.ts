import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdItem } from '#protobuf/messages';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BagMain } from './LayerBagMain';
import { ItemInfo, type ShownGoods } from './PanelItemInfo';
import { ItemInfoUse } from './PanelItemInfoUse';
import { ItemUse } from './PanelItemUse';
import { ItemUseSelect } from './PanelItemUseSelect';

/** The bag, and what its items do. Its panels open over any screen; without one they belong to the bag. */
export class CtrlBag extends CtrlBehavior {
    static override readonly __cname = 'CtrlBag';
    readonly BagMain = this.createUI(BagMain);
    private readonly itemInfo = this.createUI(ItemInfo);

    /** Tells what goods of any kind are. */
    showItmeTips(cmdItem: ShownGoods): void {
        this.itemInfo.load({ cmdItem });
    }

    showSkillInfo(skill: ShownGoods): void {
        this.showItmeTips(skill);
    }

    /** The same for an item, held or not, with a button to use it. */
    showItemInfoUse({ resId }: { resId: number }, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemInfoUse, { resId });
    }

    showPanelItemUse(cmdItem: CmdItem, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemUse, { cmdItem });
    }

    showPanelChooseBox(cmdItem: CmdItem, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemUseSelect, { cmdItem });
    }
}
