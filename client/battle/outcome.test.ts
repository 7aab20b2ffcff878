/*
 * Runs the server's showcase battle through BattleData and checks who is shown at its end and in
 * which words. The id given to endFor decides whose eyes are used: 1 is a player who fought, 99 is
 * in neither army. The wraps are read in order, and the result comes after them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { Log } from '#framework/log/Log';
import { showcase } from '#server/battle/showcase';
import { openTables } from '#server/tables';
import { BattleData } from './BattleData';
import { deedsInWords, heroesOnPicture } from './outcome';

beforeEach(() => {
    vi.spyOn(Log.inst, 'log').mockImplementation(() => {});
});
// This undoes the spy on the log only. DI.CacheMgr is plainly assigned, so it keeps its stub until
// the next endFor replaces it.
afterEach(() => {
    vi.restoreAllMocks();
});

/** The showcase as one of its two players sees its end: the first attacks with three heroes, and the last of them wins. */
function endFor(id: number): BattleData {
    DI.CacheMgr = { getCmdRole: () => ({ id, force: id }) } as never;
    const wraps = showcase(openTables());
    const data = new BattleData();
    for (const wrap of wraps) data.read(wrap);
    data.readResult(wraps.at(-1)!.cmdBattleField);
    data.updateForceDataByWinForce(false);
    return data;
}

test('the player sees his own heroes at the end: first who still stands, then who has beaten most', () => {
    const data = endFor(1);
    expect(heroesOnPicture(data).map(({ heroResId }) => heroResId)).toEqual([600001, 620004, 640001]);
    const left = data.getStateOf(heroesOnPicture(data)[0]!).life;
    expect(left).toBeGreaterThan(0);
    expect(deedsInWords(data, true)).toBe(`击败2位敌将 · 损失${9000 - left}名士兵 · 我方城池+1`);
    // A bout brings no city.
    expect(deedsInWords(data, false)).not.toContain('城池');
});

test('whoever has only watched stands on no picture', () => {
    const data = endFor(99);
    expect([heroesOnPicture(data), deedsInWords(data, true)]).toEqual([[], '']);
});
