import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BagMain } from './LayerBagMain';
import { SkillInfo } from './LayerSkillInfo';
import { ItemInfo, type ShownGoods } from './PanelItemInfo';
import { ItemInfoUse } from './PanelItemInfoUse';
import { ItemUse } from './PanelItemUse';
import { ItemUseSelect } from './PanelItemUseSelect';

/** How long the way to the defence line may take. */
const PATIENCE = 30_000;

/** The bag, and what its items do. Its panels open over any screen; without one they belong to the bag. */
export class CtrlBag extends CtrlBehavior {
    static override readonly __cname = 'CtrlBag';
    readonly BagMain = this.createUI(BagMain);
    private readonly itemInfo = this.createUI(ItemInfo);
    private readonly skillInfo = this.createUI(SkillInfo);

    /** Tells what goods of any kind are. */
    showItmeTips(cmdItem: ShownGoods): void {
        this.itemInfo.load({ cmdItem });
    }

    /** A skill, or a fragment of one. */
    showSkillInfo(skill: ShownGoods): void {
        this.skillInfo.load(skill);
    }

    /** The same for an item, held or not, with a button to use it. */
    showItemInfoUse({ resId }: { resId: number }, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemInfoUse, { resId });
    }

    /** Leads to the defence line, whose gun can fire by itself. It goes on when the panel that asked for it has closed. */
    async openLayerAuoGun(): Promise<void> {
        const { CtrlPve, getCtrlBattlePVE } = DI.CtrlMgr;
        UIMgr.instance.unLoadAll();
        const battle = await getCtrlBattlePVE();
        await battle.showBattlePVE();
        const end = TimeUtil.LocalNow() + PATIENCE;
        const isThere = (): boolean => !!UIMgr.instance.getProxyByName('BattlePVE')?.isLoad;
        await FW.Task.waitUntil(() => isThere() || TimeUtil.LocalNow() > end);
        const gun = isThere() ? await DI.ModelMgr.ModelPve.getPveWeapenInfo() : undefined;
        if (gun && isThere()) CtrlPve.openLayerPveAutoAttack(gun);
    }

    showPanelItemUse(cmdItem: CmdItem, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemUse, { cmdItem });
    }

    showPanelChooseBox(cmdItem: CmdItem, host: UIProxy = this.BagMain): void {
        host.addPanel(ItemUseSelect, { cmdItem });
    }
}
