/*
 * Checks the reasons for a defeat on battles that are really fought out. Two sides of heroes go
 * through fight, writeReport turns the outcome into wraps, and reasonsFor reads these into a
 * BattleData and asks defeatReasons. The player's side comes first in each battle. The tables and
 * the DI entries are set once and shared by the tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { Log } from '#framework/log/Log';
import type { CmdBattleWrap } from '#protobuf/messages';
import { fight } from '#server/battle/fight';
import { withRows, type Fighter } from '#server/battle/Fighter';
import { writeReport } from '#server/battle/report';
import { openTables } from '#server/tables';
import { evenly, fightersOf, grownHero } from '#server/testing/grownHeroes';
import { BattleData } from './BattleData';
import { defeatReasons } from './defeatReasons';

const ref = openTables();
const heroes = (roleId: number, ids: readonly number[], stage: number) =>
    fightersOf(
        ref,
        roleId,
        ids.map((id) => grownHero(ref, id, evenly(stage, false))),
    );

const getRefNameById = (id: number): string => `${id}`;
const { RefMgrgameConfig, RefMgrcompeteConfig, RefMgrmilitaryRank } = ref;
DI.Ref = { RefMgrgameConfig, RefMgrcompeteConfig, RefMgrmilitaryRank, getRefNameById } as never;
// The player is role 1 of force 1, which is why the first side carries these numbers.
DI.CacheMgr = { getCmdRole: () => ({ id: 1, force: 1 }) } as never;
beforeEach(() => {
    vi.spyOn(Log.inst, 'log').mockImplementation(() => {});
});

/** The same with arms that nobody else has: levels don't tell. */
const armed = (list: readonly Fighter[]): Fighter[] =>
    list.map((hero) => withRows(hero, ({ attack, defence }) => ({ attack: 5 * attack, defence: 5 * defence })));

/** What somebody reads who has seen all that. */
function reasonsFor(roleId: number, wraps: readonly CmdBattleWrap[], isInBouts = false, rank?: number) {
    const data = new BattleData();
    for (const wrap of wraps) data.read(wrap);
    // The result is taken from the last wrap, so an empty list would throw here.
    data.readResult(wraps.at(-1)!.cmdBattleField);
    data.updateForceDataByWinForce(isInBouts);
    return defeatReasons(data, roleId, isInBouts, rank);
}

test('a defeat names the empty place and the soldiers who were missing, and nothing to those who only watch', () => {
    // Place 0 keeps 100 soldiers and place 1 none: the empty row gives 兵种, the small share of
    // initLife gives 兵力, and one hero against two gives 空位.
    const own = heroes(1, [610_001], 0.2).map((hero) => withRows(hero, (_, place) => ({ life: place ? 0 : 100 })));
    const sides = [
        { force: 1, heroes: own },
        { force: 2, heroes: heroes(2, [610_003, 600_002], 0.2) },
    ] as const;
    const wraps = writeReport(ref, fight(ref, sides, 1), { battleId: '1', startTime: 0 });
    const kinds = (roleId: number): string[] => reasonsFor(roleId, wraps).map(({ kind }) => kind);
    expect([kinds(1), kinds(3)]).toEqual([['空位', '兵种', '兵力'], []]);
});

test('whoever has only seen the end of a siege isn’t told with how many he came', () => {
    const sides = [
        { force: 1, heroes: heroes(1, [610_001, 610_003], 0.1) },
        { force: 2, heroes: heroes(2, [610_003, 600_002, 610_001], 0.2) },
    ] as const;
    const wraps = writeReport(ref, fight(ref, sides, 1), { battleId: '1', startTime: 0 });
    // Without the first wrap the report starts at a batchIndex above 1. Then isWhole is false, the
    // reasons that compare heads, soldiers and strength are skipped, and howClose answers with
    // what the others have left.
    const [all, rest] = [wraps, wraps.slice(1)].map((seen) => reasonsFor(1, seen).map(({ text }) => text));
    expect([all![0], rest]).toEqual(['我方2名英雄，对方有3名', [expect.stringMatching(/^对方打完还剩\d+名士兵$/)]]);
});

test('where place fights against place, only lost bouts tell what was missing', () => {
    // The armed hero wins his bout although his rival is of a higher level too, so 2 bouts are
    // counted and not 3.
    const own = [...armed(heroes(1, [610_001], 0.1)), ...heroes(1, [610_003, 600_002], 0.1)];
    const sides = [
        { force: 1, heroes: own },
        { force: 2, heroes: heroes(2, [610_003, 600_002, 610_001], 0.2) },
    ] as const;
    const wraps = writeReport(ref, fight(ref, sides, 1, 'bouts'), { battleId: '1', startTime: 0 });
    expect(reasonsFor(1, wraps, true).map(({ text }) => text)).toEqual(['有2场，对方英雄高出5级以上']);
});

test('between equals a defeat was close; on the ladder a place that is still shut names the rank that opens it', () => {
    const kinds = (ids: readonly number[], rank?: number) => {
        const sides = [
            { force: 1, heroes: heroes(1, ids, 0.2) },
            { force: 2, heroes: heroes(2, [610_003, 600_002, 610_001, 620_011], 0.2) },
        ] as const;
        const wraps = writeReport(ref, fight(ref, sides, 1, 'bouts'), { battleId: '1', startTime: 0 });
        return reasonsFor(1, wraps, true, rank).map(({ kind, text }) => [kind, text]);
    };
    const four = [610_003, 600_002, 610_001, 620_011];
    // Both drawn and howClose give 惜败, so the kind holds whether the equal sides end 2:2 or one of
    // them wins.
    expect(kinds(four).map(([kind]) => kind)).toEqual(['惜败']);
    const { name } = ref.RefMgrmilitaryRank.getRef('id', 5)!;
    // At rank 1 three heroes fill the open places, and rank 5 opens the fourth. At rank 5 that
    // place is open but empty, and without a rank none is looked up, so both cases below give 空位.
    expect(kinds(four.slice(1), 1)[0]).toEqual(['军衔', `对方多1名英雄，军衔到${name}能再上一名`]);
    expect(kinds(four.slice(1), 5)[0]![0]).toBe('空位');
    expect(kinds(four.slice(1))[0]![0]).toBe('空位');
});

test('who brings as many soldiers of the same level, but better ones, hasn’t won by luck', () => {
    const ids = [610_003, 600_002, 610_001];
    const better = armed(heroes(2, ids, 0.2));
    const sides = [
        { force: 1, heroes: heroes(1, ids, 0.2) },
        { force: 2, heroes: better },
    ] as const;
    const done = fight(ref, sides, 1);
    const left = better.reduce((sum, hero) => {
        // A hero the last batch has no entry for counts with the soldiers he came with.
        const lives = done.batches.at(-1)!.after.get(hero) ?? hero.rows.map(({ life }) => life);
        return sum + lives[0]! + lives[1]!;
    }, 0);
    const wraps = writeReport(ref, done, { battleId: '1', startTime: 0 });
    // Levels and initLife are equal and strongerSide doesn't look at attack or defence, so it
    // finds nothing. The text comes from howClose, as at least 0.4 of the winners' soldiers are
    // left.
    expect(reasonsFor(1, wraps).map(({ text }) => text)).toEqual([`对方打完还剩${left}名士兵`]);
});

test('as many bouts won as lost: the player reads why that isn’t enough', () => {
    const strong = [610_003, 600_002] as const;
    const weak = [610_001, 620_011] as const;
    const sides = [
        { force: 1, heroes: [...heroes(1, strong, 0.9), ...heroes(1, weak, 0.1)] },
        { force: 2, heroes: heroes(2, [...strong, ...weak], 0.4) },
    ] as const;
    const wraps = writeReport(ref, fight(ref, sides, 1, 'bouts'), { battleId: '1', startTime: 0 });
    // The strong pair wins its two places and the weak pair loses its two. The draw is listed
    // first; reasons from the lost bouts may follow it.
    expect(reasonsFor(1, wraps, true)[0]!.text).toBe('打成2:2，平局算挑战者输');
});
