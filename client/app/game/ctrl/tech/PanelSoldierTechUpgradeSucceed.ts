/*
 * Shows the old and the new level of a soldier type with an animation, then closes on a tap or
 * after 1500 milliseconds, whichever is first.
 */
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

const STAYS = 1500;

/** The technology of a kind of soldiers has risen. A tap anywhere closes it, or time. */
export class PanelSoldierTechUpgradeSucceed extends GamePanel.of('ui://兵种科技/组件_升级成功')<number> {
    static override readonly __cname = 'PanelSoldierTechUpgradeSucceed';

    override init(soldierType: number): void {
        const { com } = this;
        // The cached record already holds the new level when this opens, so the old one is counted
        // back: 51 shows 50 and 51.
        const level = DI.CacheMgr.getCmdSoldierTech(soldierType)?.level ?? 1;
        com.tm('text_level')
            .setVar('level', level - 1)
            .flushVars();
        com.tm('text_level_next').setVar('level', level).flushVars();
        com.tmt('t0').play();
        com.setClick(this.unload, this);
        this.toolSet.addDelay(STAYS, this.unload, this);
    }
}

export const SoldierTechUpgradeSucceed = GamePanelProxy.of('SoldierTechUpgradeSucceed', PanelSoldierTechUpgradeSucceed);
