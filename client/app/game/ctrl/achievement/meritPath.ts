/*
 * Lays out the merit rewards as a path that runs from the top down. `pathOf` orders the rows, has
 * `itemOf` give each a target and a state, and sets them in pairs below an empty row; `rowToShow`
 * reads the finished path to pick an index. Nothing is kept between calls.
 */
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdAchievementInfoRspMsg } from '#protobuf/messages';
import { LOOP, meritTarget, topOfLadder } from '#app/game/model/achievement/meritLadder';

type Row = RefRows['achievementReward'];

/** `receiveState`: 0 not reached, 1 can be taken, 2 was taken. */
export interface PathItem {
    id: number;
    value: number;
    receiveState: 0 | 1 | 2;
}
export interface PathRow {
    end: '空' | '最上' | '中间' | '最下左' | '最下右';
    progress: '无' | '左开始到左' | '左开始到右' | '右开始到右' | '右开始到顶' | '满';
    left?: PathItem;
    right?: PathItem;
}

type Info = Pick<
    CmdAchievementInfoRspMsg,
    'level' | 'achievement' | 'loopRewardCount' | 'tlReward' | 'tlHighReward' | 'rechargeMoney'
>;

function itemOf(row: Row, info: Info, rows: readonly Row[], paidFrom: number): PathItem {
    const { level, achievement, loopRewardCount, tlReward, tlHighReward, rechargeMoney } = info;
    const { id } = row;
    if (id === LOOP) {
        // The loop's target is added to the top of the ladder: a top of 1000 and a target of 200
        // give 1200.
        const value = topOfLadder(rows, level) + meritTarget(row, level);
        return { id, value, receiveState: loopRewardCount > 0 ? 1 : achievement >= value ? 2 : 0 };
    }
    const value = meritTarget(row, level);
    // Once `rechargeMoney` reaches `paidFrom`, both lists must hold the id. With `paidFrom` 100, a
    // row taken at 99 goes back to 1 at 100 until `tlHighReward` has it too.
    const isDone = tlReward.includes(id) && (rechargeMoney < paidFrom || tlHighReward.includes(id));
    return { id, value, receiveState: achievement < value ? 0 : isDone ? 2 : 1 };
}

/** The milestones in pairs from the top, with the loop above them all, and how far the path to each is filled. */
export function pathOf(rows: readonly Row[], info: Info, paidFrom: number): PathRow[] {
    const [loop, ...milestones] = rows;
    const items = [loop!, ...milestones.toReversed()].map((row) => itemOf(row, info, rows, paidFrom));
    const count = items.length;
    const pairs: PathRow[] = [];
    for (let at = 0; at < count; at += 2) {
        const [right, left] = [items[at]!, items[at + 1]];
        // Five items start pairs at 0, 2 and 4, and the last has no left: 最下右. Four end at 2 with
        // both sides: 最下左.
        const end = !at ? '最上' : at < count - 2 ? '中间' : count % 2 ? '最下右' : '最下左';
        const isLast = end === '最下右';
        const isAbove = items.slice(0, at).some(({ receiveState }) => receiveState);
        const progress = isAbove
            ? isLast
                ? '右开始到顶'
                : '满'
            : right.receiveState
              ? isLast
                  ? '右开始到右'
                  : '左开始到右'
              : left?.receiveState
                ? '左开始到左'
                : '无';
        pairs.push({ end, progress, left, right });
    }
    const empty: PathRow = { end: '空', progress: '无' };
    return [empty, ...pairs, ...(count % 2 ? [] : [empty])];
}

/** The row to look at first: that of a reward that waits, or of what comes next. */
export function rowToShow(path: readonly PathRow[], points: number): number {
    // Index 0 is the empty row, so the top pair is at 1. Each full pair wholly above `points`
    // moves the start down by one, until a waiting reward stops the count.
    let at = 2;
    for (const { left, right } of path) {
        if (!left || !right) continue;
        if (left.receiveState === 1 || right.receiveState === 1) break;
        if (left.value > points && right.value > points) at++;
    }
    return Math.min(at, path.length - 1);
}
