/*
 * Checks how the ladder is folded into rows and which row is shown first. `ladder` builds a small
 * reward table with the loop at id 0, `info` is a player with nothing earned, and `shape` keeps
 * only the parts of a row that are compared.
 */
import { expect, test } from 'vitest';
import { type PathRow, pathOf, rowToShow } from './meritPath';

/** Milestones at 100, 200 …, and a loop of 50. */
const ladder = (milestones: number) =>
    Array.from({ length: milestones + 1 }, (_, id) => ({
        id,
        achievement: id ? 100 * id : 50,
        interval: [1, 3],
        reward: 1,
        rewardInterval: [1],
        highReward: id ? 6 : 0,
        highRewardInterval: id ? [100] : [],
    }));
const info = { level: 1, achievement: 0, loopRewardCount: 0, tlReward: [], tlHighReward: [], rechargeMoney: 0 };
const shape = (path: PathRow[]) => path.map(({ end, progress, left, right }) => [end, progress, left?.id, right?.id]);

test('the path winds from the first milestone up to the loop, filled as far as the points go', () => {
    // To be read from the bottom up: 1 stands alone on the right, then come 2 and 3, then 4 beside
    // the loop.
    expect(shape(pathOf(ladder(4), { ...info, achievement: 250 }, 98))).toEqual([
        ['空', '无', undefined, undefined],
        ['最上', '无', 4, 0],
        ['中间', '左开始到左', 2, 3],
        ['最下右', '右开始到顶', undefined, 1],
    ]);
    // With an odd number of milestones 1 moves to the left, and an empty row closes the list below
    // it.
    expect(shape(pathOf(ladder(3), { ...info, achievement: 250 }, 98))).toEqual([
        ['空', '无', undefined, undefined],
        ['最上', '无', 3, 0],
        ['最下左', '左开始到右', 1, 2],
        ['空', '无', undefined, undefined],
    ]);
});

test('a reward that was taken waits again once the second one is paid for', () => {
    const stateOf = (rechargeMoney: number) =>
        pathOf(ladder(2), { ...info, achievement: 100, tlReward: [1], rechargeMoney }, 98).at(-1)!.right!.receiveState;
    // The price is 98: at 97 the taken reward stays at 2, at 98 the unpaid half makes it claimable
    // again.
    expect([stateOf(97), stateOf(98)]).toEqual([2, 1]);
});

test('it opens where something waits, or comes next', () => {
    const at = (achievement: number) => rowToShow(pathOf(ladder(8), { ...info, achievement }, 98), achievement);
    // Rows count from the top of the path, so more points give a smaller index.
    expect([at(0), at(850)]).toEqual([5, 2]);
});
