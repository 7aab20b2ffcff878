import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import type { Goods } from '#app/ref/goodsRules';

export type RewardCom = Com<'ui://活动/组件_活动_行'>;

/** A reward for what was paid or spent. */
export interface EarnedReward {
    name: string;
    rewards: readonly Goods[];
    status: '不可领取' | '可领取' | '已领取';
    /** How far the player is, where that is more than yes or no. */
    progress?: readonly [has: number, need: number];
    /** How often he still can earn it. */
    rest?: number;
    take: () => unknown;
    /** What leads on from here; the store where it is left out. */
    go?: () => unknown;
    goTitle?: string;
}

const HEIGHT = 216;

/** Draws a row of goal, progress, goods, and what there is to do. Few rows share the height of the list. */
export function drawReward(list: List, row: RewardCom, reward: EarnedReward): void {
    const { name, rewards, status, progress, rest, take, go = openStore, goTitle } = reward;
    stretchRow(list, row, HEIGHT);
    row.tm('title').text = name;
    row.setSelectedPage('状态', status);
    row.setSelectedPage('次数', rest === undefined ? '无' : '有');
    row.setSelectedPage('进度', progress && status === '不可领取' ? '有' : '无');
    if (rest !== undefined) row.tm('文本_剩余次数').setVar('num', rest).flushVars();
    if (progress) row.tm('文本_进度').setVar('has', progress[0]).setVar('need', progress[1]).flushVars();
    DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), rewards);
    if (goTitle) row.tm('按钮_充值').title = goTitle;
    row.tm('按钮_充值').setClick(go, row);
    row.tm('按钮_领取').setClick(take, row);
}

export const openStore = (): void => DI.CtrlMgr.CtrlRecharge.openLayerRecharge();
