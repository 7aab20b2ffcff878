/*
 * Shows the player's chapter with its tasks and rewards, and redraws from getChapter when the
 * chapter event fires. Rows hand their taps back through callbacks: a reward is requested from the
 * model, while the way to a task closes the dialog and goes on in leadTo. The row buttons and the
 * chapter button share one lock for requests. On closing, the dialog shrinks into the main
 * screen's button if that is there, and otherwise where it stands.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { getChapter } from './chapter';
import { leadTo } from './cityWays';
import { drawTaskRow } from './drawTaskRow';

/**
 * Shared by both closing tweens, so that moving and shrinking take equally long.
 */
const CLOSING = 200;
/** From the corner of the chapter's button to the middle of its picture. */
const INTO_BUTTON = 35;

/** The story of the player's chapter, its tasks, and what they and the whole chapter bring. */
export class LayerChapterTask extends GameLayer.of('ui://新手引导/组件_章节任务') {
    static override readonly __cname = 'LayerChapterTask';
    private receiveIng = false;

    /** The city stays bright around it while it shrinks. */
    override getHasBackground(): boolean {
        return false;
    }

    override init(): void {
        const { com } = this;
        // The list needs its renderer before updateView hands it the ids.
        com.tm('task_list').initVirtualList(this, this.renderListItem);
        com.tm('btn_receive').setClick(() => this.receive(() => this.clickReceiveChapter()), this);
        DI.DIEvent.addEvent(DIEventType.chaptertask, this, this.updateView);
        this.updateView();
    }

    private updateView(): void {
        const chapter = getChapter();
        // After the last chapter there is nothing to draw, and the dialog closes itself.
        if (!chapter) {
            this.unload();
            return;
        }
        const { com } = this;
        const { ref, taskIds, done } = chapter;
        com.tm('text_chapter').text = StringUtil.format(FW.G_W('第{0}篇 {1}'), ref.id, ref.name);
        com.tm('text_story').text = ref.desc1;
        com.tm('text_pro').setVar('cur', done).setVar('max', taskIds.length).flushVars();
        // Opens only when the tasks' rewards are all taken, not merely earned: 8 of 9 keeps it
        // locked.
        com.tm('btn_receive').enabled = done === taskIds.length;
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), ref.reward);
        com.tm('task_list').update(taskIds);
    }

    renderListItem(_: number, item: Com<'ui://新手引导/组件_章节任务_行'>, taskId: number): void {
        const ref = DI.Ref.RefMgrpieceTask.getRef('id', taskId)!;
        const task = DI.ModelMgr.ModelChapterTask.getCmdTask(taskId);
        drawTaskRow(this, item, ref, task, {
            go: (row) => this.clickGoto(row),
            receive: (id) => this.clickReceive(id),
        });
    }

    /** The row of a task, counted from 0. */
    guide_taskItemIndex(taskId: number): number | undefined {
        const index = getChapter()?.taskIds.indexOf(taskId) ?? -1;
        // Row 0 is valid, so callers must compare with undefined and not test for falsy.
        return index < 0 ? undefined : index;
    }

    // ---- rewards

    clickReceive(taskId: number): Promise<void> {
        return this.receive(() => DI.ModelMgr.ModelChapterTask.requestTaskTakeReward(taskId));
    }
    private async clickReceiveChapter(): Promise<void> {
        const { ModelChapterTask } = DI.ModelMgr;
        await ModelChapterTask.requestTaskTakePieceReward(ModelChapterTask.curPieceId);
    }

    /** One at a time. */
    private async receive(request: () => Promise<void>): Promise<void> {
        if (this.receiveIng) return;
        // Set before the await, so a second tap during the request is already turned away.
        this.receiveIng = true;
        await request();
        this.receiveIng = false;
    }

    // ---- the way to a task

    clickGoto(task: RefRows['pieceTask']): void {
        this.unload();
        DI.CtrlMgr.CtrlGuide.send(task);
        leadTo(task);
    }

    /** It shrinks into the button that opens it. */
    override async releaseAsync(): Promise<void> {
        const { com, container } = this;
        const button = DI.CtrlMgr.CtrlMainUI.mainUITask.ui?.com.tm('组件_篇章.btn_Chapter');
        // Scaling works round the pivot; from the middle it shrinks evenly on all sides.
        com.setPivot(0.5, 0.5);
        if (button) {
            const { x, y } = button.localToGlobal(INTO_BUTTON, INTO_BUTTON);
            const target = container.globalToLocal(x, y);
            // x and y place the top left corner: with the target at 300 and a width of 400, x ends
            // at 100 and the middle lies on 300.
            tween(com, { x: target.x - com.width / 2, y: target.y - com.height / 2 }, CLOSING);
        }
        // Held until the shrinking ends, so that whoever awaits the release goes on only then.
        await new Promise<void>((resolve) => {
            tween(com, { scaleX: 0, scaleY: 0 }, CLOSING, { onEnd: resolve });
        });
    }
}

export const ChapterTask = GameLayerProxy.of('ChapterTask', LayerChapterTask);
