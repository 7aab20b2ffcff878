import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

export class SoldierTechUpgradeSucceed extends GamePanelProxy<number> {
    static override readonly __cname = 'SoldierTechUpgradeSucceed';
    getUrl(): string {
        return 'ui://兵种科技/组件_升级成功';
    }
    getUIClass() {
        return PanelSoldierTechUpgradeSucceed;
    }
}

const STAYS = 1500;

/** The technology of a kind of soldiers has risen. A tap anywhere closes it, or time. */
export class PanelSoldierTechUpgradeSucceed extends GamePanel<number> {
    static override readonly __cname = 'PanelSoldierTechUpgradeSucceed';

    override init(soldierType: number): void {
        const { com } = this;
        const level = DI.CacheMgr.getCmdSoldierTech(soldierType)?.level ?? 1;
        com.tm<Text>('text_level')
            .setVar('level', level - 1)
            .flushVars();
        com.tm<Text>('text_level_next').setVar('level', level).flushVars();
        com.tmt('t0').play();
        com.setClick(this.unload, this);
        this.toolSet.addDelay(STAYS, this.unload, this);
    }
}
