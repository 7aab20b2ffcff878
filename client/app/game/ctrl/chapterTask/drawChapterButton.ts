/*
 * Draws the chapter's title, the count of taken rewards, the next task and the red dot on the main
 * screen's button, all from one getChapter result.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { getChapter } from './chapter';
import { progressOf } from './drawTaskRow';

/** The player's chapter on the button that opens it. False after the last one. */
export function drawChapterButton(button: Com<'ui://主界面/按钮_篇章'>): boolean {
    const chapter = getChapter();
    if (!chapter) return false;
    const { ref, taskIds, done, isWaiting } = chapter;
    // What waits for the player comes first in the ids, so the first one is the task to show.
    const next = DI.Ref.RefMgrpieceTask.getRef('id', taskIds[0]!)!;
    button.title = StringUtil.format(FW.G_W('第{0}篇 {1}'), ref.id, ref.name);
    button.tm('text_pro').setVar('cur', done).setVar('max', taskIds.length).flushVars();
    const isDone = done === taskIds.length;
    button.tm('text_desc').text = isDone ? FW.G_W('篇章完成，领取奖励') : next.detail;
    const [reached, target] = progressOf(next, DI.ModelMgr.ModelChapterTask.getCmdTask(next.id));
    // The target is text: `3/5` is shown, but a target of '1' gets no counter.
    button.tm('text_now').text = isDone || target === '1' ? '' : `${reached}/${target}`;
    button.setSelectedPage('红点', isWaiting ? '有' : '无');
    return true;
}
