import type { UIBase } from '#framework/layer/UIBase';
import { UIMgr } from '#framework/layer/UIMgr';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdTask } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { goToTask } from './cityWays';

/** By `CmdTaskStatusEnum`. */
const STATES = ['未完成', '可领取', '已领取'] as const;

/** A task of any table. */
interface Task extends Pick<RefRows['pieceTask'], 'id' | 'completeCondition' | 'detail' | 'rewards'> {
    gotoKey?: RefRows['goto']['key'];
}

/** How far a task is, and how far it goes. */
export function progressOf({ completeCondition: [one] }: Task, task: CmdTask | undefined): [string, string] {
    return [BigNum.shortNum(task?.tlCmdTaskCondition[0]?.number ?? 0), BigNum.shortNum(one!.number)];
}

/** What a task asks for, how far that is, and what it brings. `wait` says what else has to come first. */
export function drawTaskRow<T extends Task>(
    view: UIBase,
    item: Com<'ui://新手引导/组件_章节任务_行'>,
    ref: T,
    task: CmdTask | undefined,
    on: { go: (ref: T) => unknown; receive: (taskId: number) => unknown },
    wait = '',
): void {
    const [reached, target] = progressOf(ref, task);
    item.tm('text_pro').setVar('cur', reached).setVar('max', target).flushVars();
    item.tm('text_desc').text = ref.detail;
    item.tm('text_wait').text = wait;
    item.setSelectedPage('状态', wait ? '等待' : STATES[task?.cmdTaskStatusEnum ?? 0]!);
    DI.CtrlMgr.CtrlCommon.setRewardList(item.tm('list'), ref.rewards);
    item.tm('btn_goto').setClick(() => on.go(ref), view);
    item.tm('btn_receive').setClick(() => on.receive(ref.id), view);
}

/** Nothing but the next day helps. */
export const waitForTask = ({ completeCondition: [one] }: Task, task: CmdTask | undefined): string =>
    one!.type === enumCondition.logins && !task?.cmdTaskStatusEnum ? FW.G_W('明天再来') : '';

/** Closes all screens, and brings the player to where the task is done. */
export function goToOpenTask({ gotoKey, completeCondition }: Task): void {
    if (gotoKey) return DI.CtrlMgr.CtrlGoto.gotoFunction(gotoKey);
    UIMgr.instance.unLoadAll();
    goToTask(completeCondition);
}
