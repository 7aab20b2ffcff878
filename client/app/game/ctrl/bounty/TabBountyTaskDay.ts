/*
 * Adds a row of point boxes and a progress bar to the task list of the base class. Each update
 * redraws the tasks first and then the boxes, from the points and taken states that ModelBounty
 * holds for the day.
 */
import { DI } from '#app/controller/DI';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { boxPage, shareOfBar } from './boxBar';
import { TabBountyTasksBase } from './TabBountyTasksBase';

/** The tasks of the day, and the boxes that their points open. */
export class TabBountyTaskDay extends TabBountyTasksBase {
    static override readonly __cname = 'TabBountyTaskDay';
    protected readonly type = TaskList.daily;

    override init(): void {
        // Set before super.init, which already draws.
        this.com.setSelectedPage('类型', '每日');
        super.init();
    }

    protected override updateView(): void {
        super.updateView();
        this.updateTaskInfo();
    }

    private updateTaskInfo(): void {
        const { com } = this;
        const { ModelBounty } = DI.ModelMgr;
        // Before the task info has arrived, the boxes are drawn with 0 points and none taken.
        const { takeValue = 0, tlCmdTaskRoleDaily = [] } = ModelBounty.getTaskInfo(this.type) ?? {};
        const boxes = ModelBounty.tlTaskRoleDaily;
        com.tm('text_points').text = String(takeValue);
        Object.assign(com.tm('bar'), {
            max: 1000,
            value: shareOfBar(
                takeValue,
                boxes.map(({ completeNumber }) => completeNumber),
            ),
        });
        for (const { id, completeNumber, rewards } of boxes) {
            const box = com.tm(`box_${id}`);
            const isTaken = !!tlCmdTaskRoleDaily.find((one) => one.id === id)?.state;
            const page = boxPage(takeValue, completeNumber, isTaken);
            box.title = String(completeNumber);
            box.setSelectedPage('状态', page);
            // The handler keeps the page worked out in this pass, so it has to be set again
            // whenever points or states change.
            box.setClick(() => {
                if (page === '可领取') void ModelBounty.requestTaskRoleDailyTake(id);
                else DI.CtrlMgr.CtrlTip.showRewardSee({ rewards });
            }, this);
        }
    }
}

export const ProxyTabBountyTaskDay = GameTabProxy.of('ProxyTabBountyTaskDay', TabBountyTaskDay);
