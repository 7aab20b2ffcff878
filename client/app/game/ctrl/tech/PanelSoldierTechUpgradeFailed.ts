/*
 * Tells the player that a level try failed and what chance the next one has, and offers to buy the
 * success for diamonds. Paying runs in a chain: the diamonds are checked, `spendDiamonds` calls
 * back, the request goes out, and its answer swaps this panel for the success panel. Leaving it
 * for later just closes the panel.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestSoilierTechUseDimond } from '#app/generated/requestMsg/RequestSoldierMsg';
import { chanceOf, nextStep } from '#app/game/model/soldier/soldierTechRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { SoldierTechUpgradeSucceed } from './PanelSoldierTechUpgradeSucceed';

/** A try for the next level has failed: diamonds turn it into a success. */
export class PanelSoldierTechUpgradeFailed extends GamePanel.of('ui://兵种科技/组件_升级失败')<number> {
    static override readonly __cname = 'PanelSoldierTechUpgradeFailed';
    /**
     * Only narrows the type; `declare` emits no field that could overwrite the proxy set by the
     * base class.
     */
    declare proxy: GamePanelProxy<number>;

    override init(soldierType: number): void {
        const { com } = this;
        // Both assertions rest on a try having just failed: there is a record, and a level above
        // it.
        const record = DI.CacheMgr.getCmdSoldierTech(soldierType)!;
        const chance = chanceOf(record, nextStep(record, DI.Ref)!) / 10;
        const price = DI.Ref.RefMgrsoldierConfig.getRef('key', 'failCostDiamond').value;
        com.tm('text_chance').setVar('chance', chance).flushVars();
        com.tm('btn_diamond.文本_价格').text = String(price);
        com.tm('btn_diamond').setClick(() => this.succeed(soldierType, price), this);
        com.tm('btn_later').setClick(this.unload, this);
    }

    private succeed(resId: number, price: number): void {
        const { ModelRole } = DI.ModelMgr;
        // Checked before `spendDiamonds`, so a player who is short gets the tip instead.
        if (!ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(FW.G_W('让这次升级成功'), price, () => {
            void DI.Net.send(new RequestSoilierTechUseDimond({ resId }, this, () => this.onSuccess(resId)));
        });
    }

    private onSuccess(soldierType: number): void {
        this.unload();
        // Added to the parent, since this panel's own proxy has just been unloaded.
        this.proxy.parent.addPanel(SoldierTechUpgradeSucceed, soldierType);
    }
}

export const SoldierTechUpgradeFailed = GamePanelProxy.of('SoldierTechUpgradeFailed', PanelSoldierTechUpgradeFailed);
