/*
 * Holds the four windows around merit and opens them. Two stay private behind methods, where
 * opening takes a check and a stored day, or an argument with a default; the other two are public,
 * so callers can load them directly. The main window is loaded only when its function isn't
 * hidden.
 */
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Achievement } from './LayerAchievement';
import { AchievementActiveBounty } from './LayerAchievementActiveBounty';
import { AchievementMain } from './LayerAchievementMain';
import { AchievementReward } from './LayerAchievementReward';

/** The ladder of combat merit. */
export class CtrlAchievement extends CtrlBehavior {
    static override readonly __cname = 'CtrlAchievement';
    private readonly achievementMain = this.createUI(AchievementMain);
    private readonly achievementActiveBounty = this.createUI(AchievementActiveBounty);
    readonly achievement = this.createUI(Achievement);
    readonly achievementReward = this.createUI(AchievementReward);

    /** `tabName`: the class of the tab's proxy; the rewards without one. */
    openLayerAchievementMain(tabName?: string): void {
        const { ModelCanlendar, ModelPublicData, ModelTime } = DI.ModelMgr;
        if (ModelPublicData.isFuncHide('achievement', true)) return;
        // Stored only after the check above, so a hidden function leaves the former day in place.
        ModelCanlendar.doubleCombatMeritLocalData = String(ModelTime.today);
        this.achievementMain.load(tabName);
    }

    /** `rechargeNum`: yuan that the player has ever paid. */
    openLayerAchievementActiveBounty(rechargeNum = 0): void {
        this.achievementActiveBounty.load(rechargeNum);
    }
}
