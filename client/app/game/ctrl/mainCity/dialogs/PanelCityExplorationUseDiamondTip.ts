/*
 * Puts a yes-or-elsewhere question to the player: the price comes from the configuration table,
 * and agreeing runs the callback that the opener has passed in.
 */
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface Question {
    /**
     * May be left out; then the confirm button just closes the panel.
     */
    callBack?: () => void;
}

export class CityExplorationUseDiamondTip extends GamePanelProxy<Question> {
    static override readonly __cname = 'CityExplorationUseDiamondTip';
    getUrl(): string {
        return 'ui://荒野探险/组件_荒野探险_钻石消耗提示';
    }
    getUIClass() {
        return PanelCityExplorationUseDiamondTip;
    }
}

/** Asks before a second hero explores for diamonds, and shows the way to the season pass, with which he goes for free. */
export class PanelCityExplorationUseDiamondTip extends GamePanel<Question> {
    static override readonly __cname = 'PanelCityExplorationUseDiamondTip';

    override init({ callBack }: Question): void {
        const { com } = this;
        const { value } = DI.Ref.RefMgrexploreConfig.getRef('key', 'consumeDiamond');
        com.tm<Text>('text_desc').setVar('diamond', value).flushVars();
        com.tm('btn_ok').setClick(() => {
            // The panel goes first, so whatever the callback opens doesn't come up beneath it.
            this.unload();
            callBack?.();
        }, this);
        // Leads away without running `callBack`, so no diamonds are agreed to here.
        com.tm('btn_activate').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('bounty'), this);
    }
}
