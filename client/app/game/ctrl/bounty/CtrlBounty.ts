import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { TaskList } from '#app/game/model/bounty/ModelBounty';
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

    /** Opens a list of tasks. */
    openTasks(type: TaskList): void {
        TabBountyTask.TYPE = type;
        this.openLayerBounty('ProxyTabBountyTask');
    }

    /** What the paid track brings. */
    openPlan(): void {
        const { ModelBounty } = DI.ModelMgr;
        const isOld = ModelBounty.isOldOfV1_6(ModelBounty.RE_BountyLevel);
        this.openLayerBounty(isOld ? 'ProxyTabBountyPlanC' : 'ProxyTabBountyPlanCNew');
    }
}
