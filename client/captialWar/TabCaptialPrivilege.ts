/*
 * Writes the two bonuses once, then refreshes the countdown and the state every second. The
 * bonuses come from the reference tables and the rest from ModelCaptialWar, so the tab sends no
 * request of its own.
 */
import { DI } from '#app/controller/DI';
import { capitalBonus } from '#app/game/model/captialWar/capitalWarRules';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What the force that holds the capital does faster, and how long that lasts. */
export class TabCaptialPrivilege extends GameTab.of('ui://首府战/组件_首府归属_特权') {
    static override readonly __cname = 'TabCaptialPrivilege';

    override init(): void {
        // The bonus is a fraction: 0.25 reads +25%.
        const percent = (key: Parameters<typeof capitalBonus>[0]): string => `+${100 * capitalBonus(key, DI.Ref)}%`;
        this.com.tm('text_train').text = percent('soldierProduceAdd');
        this.com.tm('text_tech').text = percent('techLevelUpAdd');
        this.toolSet.addTimer(1000, this.updateView, this);
        this.updateView();
    }

    private updateView(): void {
        const { ModelCaptialWar } = DI.ModelMgr;
        // Divided by 1000 because the formatter takes seconds.
        const left = ModelCaptialWar.getNextCaptialWarTime() / 1000;
        this.com.tm('text_time').setVar('time', TimeUtil.timeSec2HMSStr2(left)).flushVars();
        const isOurs = ModelCaptialWar.getTrainBuffRate() > 0;
        // A running bonus goes first; only without one does checkIsEnd tell peace, 未生效, from war,
        // 争夺中.
        this.com.setSelectedPage('状态', isOurs ? '生效中' : ModelCaptialWar.checkIsEnd() ? '未生效' : '争夺中');
    }
}

export const CaptialPrivilege = GameTabProxy.of('CaptialPrivilege', TabCaptialPrivilege);
