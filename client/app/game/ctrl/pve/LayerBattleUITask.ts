/*
 * Shows the button of the player's chapter over the battlefield. The proxy names the layer to
 * create and the order it is sorted in; the layer draws the button when it opens and again at each
 * chapter task event.
 */
import { LayerOrder } from '#framework/layer/LayerOrder';
import { sizeOfBattles } from '#framework/layer/stagePlaces';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { drawChapterButton } from '../chapterTask/drawChapterButton';

export class BattleUITask extends GameLayerUIProxy {
    static override readonly __cname = 'BattleUITask';
    getUIClass() {
        // The class is declared further down; returned from a method, it is looked up at the call
        // and not while the module loads.
        return LayerBattleUITask;
    }
    /** Over the battlefield, not with the bars of the city. */
    override getSortOrder(): number {
        return LayerOrder.def;
    }
}

/** The player's chapter, while he defends the line. */
export class LayerBattleUITask extends GameLayerUI.of('ui://战斗PVE/组件_战斗_任务') {
    static override readonly __cname = 'LayerBattleUITask';

    protected override get wantedSize(): number {
        return sizeOfBattles();
    }

    override init(): void {
        this.com.tm('组件_篇章.btn_Chapter').setClick(() => DI.CtrlMgr.CtrlChapterTask.chapterTask.load(), this);
        DI.DIEvent.addEvent(DIEventType.chaptertask, this, this.updateView);
        // The event tells only of later changes, so the first drawing has to be asked for here.
        this.updateView();
    }

    private updateView(): void {
        // The answer decides between the pages with and without a chapter.
        const hasChapter = drawChapterButton(this.com.tm('组件_篇章.btn_Chapter'));
        this.com.setSelectedPage('篇章', hasChapter ? '有' : '无');
    }
}
