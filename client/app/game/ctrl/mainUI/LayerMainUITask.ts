/*
 * Draws two buttons, one for the chapter and one for the current task, and opens the matching
 * screens on a tap. The chapter is drawn at once, while the task waits for an answer from the
 * model and may arrive after the layer is gone. Two events drive later redraws.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { drawChapterButton } from '../chapterTask/drawChapterButton';

/** What to do next: the first task of the season pass, and the chapter with its progress. */
export class LayerMainUITask extends GameLayerUI.of('ui://主界面/组件_下UI_任务') {
    static override readonly __cname = 'LayerMainUITask';

    override init(): void {
        this.com.tm('组件_篇章.btn_Chapter').setClick(() => DI.CtrlMgr.CtrlChapterTask.chapterTask.load(), this);
        this.com.tm('按钮_任务').setClick(this.onClickTask, this);
        // This event redraws both parts, since the chapter model also decides through isBountyOpen
        // whether a task is fetched at all.
        DI.DIEvent.addEvent(DIEventType.chaptertask, this, this.updateView);
        DI.DIEvent.addEvent(DIEventType.taskLists, this, this.updateTask);
        this.updateView();
    }

    private updateView(): void {
        this.updateChapter();
        void this.updateTask();
    }

    private updateChapter(): void {
        const hasChapter = drawChapterButton(this.com.tm('组件_篇章.btn_Chapter'));
        this.com.setSelectedPage('篇章', hasChapter ? '有' : '无');
    }

    async updateTask(): Promise<void> {
        const { ModelBounty, ModelChapterTask } = DI.ModelMgr;
        // Newcomers have enough with their chapter.
        const task = ModelChapterTask.isBountyOpen() ? await ModelBounty.getMainTaskShowInfo() : null;
        // The layer may have closed during the await, so nothing of it is touched before this
        // check.
        if (!this.isValid) return;
        this.com.setSelectedPage('任务', task ? '有' : '无');
        if (!task) return;
        const { ref, cmdTask } = task;
        const isComplete = cmdTask.cmdTaskStatusEnum === CmdTaskStatusEnum.TaskStatus_complete;
        // An empty list and a number of 0 both warn, yet the task is still drawn.
        if (!ref.completeCondition[0]?.number) this.warn(`任务：${ref.id}没有配置完成条件`);
        this.com.tm('按钮_任务').title = ref.detail;
        this.com.setSelectedPage('红点', isComplete ? '有' : '无');
    }

    async onClickTask(): Promise<void> {
        const task = await DI.ModelMgr.ModelBounty.getMainTaskShowInfo();
        // Without a task the daily list opens.
        DI.CtrlMgr.CtrlBounty.openTasks(task?.type ?? TaskList.daily);
    }
}

export const MainUITask = GameLayerUIProxy.of('MainUITask', LayerMainUITask);
