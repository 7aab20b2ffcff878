/*
 * Carries what the daily and the season list have in common: asking the server, drawing rows and
 * taking rewards. Subclasses supply the type, which selects both the request and the tasks shown,
 * and may extend updateView. The taskLists event redraws from the model.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { MainTask, TaskList } from '#app/game/model/bounty/ModelBounty';
import { GameTab } from '#app/game/uiBase/GameTab';
import { drawTaskRow, goToOpenTask, waitForTask } from '../chapterTask/drawTaskRow';
import { followPass } from './passLevels';

/** A list of tasks that raise the pass, of each kind the next step. */
export abstract class TabBountyTasksBase extends GameTab.of('ui://Zur/组件_Zur_任务_其他') {
    static override readonly __cname: string = 'TabBountyTasksBase';
    /**
     * A subclass field is set only after the base constructor has finished, so type may be read
     * from init on, but not in a constructor here.
     */
    protected abstract readonly type: TaskList.daily | TaskList.season;

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawTask);
        // Looked up on the instance, so the override of a subclass runs as well.
        DI.DIEvent.addEvent(DIEventType.taskLists, this, this.updateView);
        followPass(this, this.com);
        this.updateView();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        return !!(await DI.ModelMgr.ModelBounty.requestTaskInfo(this.type, how));
    }

    protected updateView(): void {
        this.com.tm('list').update(DI.ModelMgr.ModelBounty.getShownTasks(this.type));
    }

    private drawTask(
        _: number,
        item: Com<'ui://新手引导/组件_章节任务_行'>,
        { ref, cmdTask }: Pick<MainTask, 'ref' | 'cmdTask'>,
    ): void {
        const receive = (id: number): unknown => DI.ModelMgr.ModelBounty.requestTaskTakeReward(id);
        drawTaskRow(this, item, ref, cmdTask, { go: goToOpenTask, receive }, waitForTask(ref, cmdTask));
    }
}
