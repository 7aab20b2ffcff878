import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { BountyActivate } from './LayerBountyActivate';
import { ProxyBountyMain } from './LayerBountyMain';
import { TabBountyTask } from './TabBountyTask';

/** The season pass. */
export class CtrlBounty extends CtrlBehavior {
    static override readonly __cname = 'CtrlBounty';
    private readonly bountyMain = this.createUI(ProxyBountyMain);
    readonly bountyActivate = this.createUI(BountyActivate);

    /** `tabName`: the class of the tab's proxy; without one, the tab last used. */
    openLayerBounty(tabName?: string): void {
        if (!DI.ModelMgr.ModelPublicData.isFuncHide('bounty', true)) this.bountyMain.load(tabName);
    }

    /** For whoever follows the badge: the tab that has something ready, else the one last used. */
    openReady(): void {
        const { ModelRedDot } = DI.ModelMgr;
        if (!ModelRedDot.isLit(RedDotType.RDBountyAll)) this.openLayerBounty();
        else if (ModelRedDot.isLit(RedDotType.RDBountyTask)) this.openTasks(TaskList.daily);
        else if (ModelRedDot.isLit(RedDotType.RDBountyReward)) this.openLevels();
        else this.openTasks(TaskList.season);
    }

    /** Opens a list of tasks. */
    openTasks(type: TaskList): void {
        TabBountyTask.TYPE = type;
        this.openLayerBounty('ProxyTabBountyTask');
    }

    /** What each level brings. */
    openLevels(): void {
        this.openLayerBounty(this.isOld ? 'ProxyTabBountyReward' : 'ProxyTabBountyRewardNew');
    }

    /** What the paid track brings. */
    openPlan(): void {
        this.openLayerBounty(this.isOld ? 'ProxyTabBountyPlanC' : 'ProxyTabBountyPlanCNew');
    }

    private get isOld(): boolean {
        const { ModelBounty } = DI.ModelMgr;
        return ModelBounty.isOldOfV1_6(ModelBounty.RE_BountyLevel);
    }
}
