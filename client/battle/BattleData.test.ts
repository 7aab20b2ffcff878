/*
 * Checks BattleData against the showcase reports of the server, without any screen. Each test
 * starts from a fresh copy of the reports, a player who belongs to neither side, and a log that is
 * caught instead of printed. read feeds the given wraps in their order into a new BattleData.
 * Tests that need another player or changed factions arrange that before they call it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { Log } from '#framework/log/Log';
import type { CmdBattleWrap } from '#protobuf/messages';
import { showcase } from '#server/battle/showcase';
import { openTables } from '#server/tables';
import { BattleData } from './BattleData';

const { atk, def } = BattleFightType;
const WATCHER = 99;

let wraps: CmdBattleWrap[];
let logged: unknown[][];

/** Who plays; the factions of the showcase are 1 and 2, and so are the roles of its two players. */
const playAs = (id: number, force: number): void => {
    // The cache offers getCmdRole and nothing else; if BattleData comes to need more of it, it has
    // to be added here.
    DI.CacheMgr = { getCmdRole: () => ({ id, force }) } as never;
};

beforeEach(() => {
    // Copied deeply, because some tests rewrite factions or cut out a round, and that must not
    // reach the next test.
    wraps = structuredClone(showcase(openTables()));
    logged = [];
    // Each entry is the argument list of one call, so tests can count the errors and search them
    // for a text.
    vi.spyOn(Log.inst, 'error').mockImplementation((...values) => void logged.push(values));
    vi.spyOn(Log.inst, 'log').mockImplementation(() => {});
    playAs(WATCHER, 3);
});
afterEach(() => {
    // Brings back the log methods only. The replaced CacheMgr is no mock and stays until
    // beforeEach sets it again.
    vi.restoreAllMocks();
});

function read(...list: CmdBattleWrap[]): BattleData {
    const data = new BattleData();
    for (const wrap of list) data.read(wrap);
    return data;
}

test('the two who fight are those whom the report names first', () => {
    const data = read(wraps[0]!);
    const [first, second] = wraps[0]!.tlCmdBattleForce.map(({ tlCmdBattleHero }) => tlCmdBattleHero[0]!.heroResId);
    expect(data.playingHeroes.map(({ heroResId, idx }) => [heroResId, idx])).toEqual([
        [first, 1],
        [second, 1],
    ]);
});

test('after a pair everybody has the soldiers with whom he enters the next one', () => {
    // Begins at 1, as each pair is compared with the one before it.
    for (let i = 1; i < wraps.length; i++) {
        const data = read(wraps[i - 1]!);
        data.finishBatch();
        const loser = data.getBatchLoser()!;
        const winner = data.getRival(loser)!;
        const after = [loser, winner].map(({ roleId, heroResId }) => data.getHeroHP(roleId, heroResId));
        const next = read(wraps[i]!);
        expect(next.getBattleHero(loser.roleId, loser.heroResId)).toBeUndefined();
        // The loser is gone from the next pair, so 0 is written in his place; the winner must
        // enter with exactly what finishBatch has left him.
        expect([0, next.getHeroHP(winner.roleId, winner.heroResId)]).toEqual(after);
    }
});

// Role 1 attacks and role 2 defends. In the last two cases both sides have the same faction, so
// only the role id can tell which side is the player's. For a watcher of a third faction the
// attacker's victory counts as won.
test.each<[string, me: [id: number, force: number], forces: [number, number], winner: BattleFightType, wins: boolean]>([
    ['his faction has attacked', [WATCHER, 1], [1, 2], atk, true],
    ['his faction has defended', [WATCHER, 2], [1, 2], atk, false],
    ['others fight: whoever came', [WATCHER, 3], [1, 2], atk, true],
    ['others fight: whoever was there', [WATCHER, 3], [1, 2], def, false],
    ['he has defended against his own faction', [2, 1], [1, 1], def, true],
    ['he has attacked his own faction', [1, 1], [1, 1], def, false],
])('a player has won when his side has: %s', (_, me, forces, winner, wins) => {
    playAs(...me);
    const wrap = wraps.at(-1)!;
    for (const [i, force] of wrap.tlCmdBattleForce.entries()) force.force = forces[i]!;
    const data = read(wrap);
    data.setBattleWinForce(winner);
    expect(data.isShowWin()).toBe(wins);
});

test('a result may name the faction; the defender has won only with his own', () => {
    // The winning side is removed, so it has to be worked out from the faction: 1 gives the
    // attacker, 2 the defender. With no faction either, the winner stays undefined.
    const field = { ...wraps.at(-1)!.cmdBattleField, battleWinFightType: undefined };
    const winnerOf = (battleWinForce?: number): BattleFightType | undefined => {
        const data = read(wraps.at(-1)!);
        data.readResult({ ...field, battleWinForce });
        return data.battleWinFightType;
    };
    expect([winnerOf(1), winnerOf(2), winnerOf()]).toEqual([atk, def, undefined]);
    // Three results are read, and only one of them may log an error.
    expect(logged).toHaveLength(1);
});

test('heroes of the player stay in sight when they have fallen', () => {
    playAs(2, 2);
    const data = read(...wraps);
    // Player 2 is still listed with two heroes after all the pairs have been read, the first of
    // them with no soldiers left.
    expect(data.tlMyBattleHero).toHaveLength(2);
    const [fallen] = data.tlMyBattleHero;
    expect(data.getHeroHP(fallen!.roleId, fallen!.heroResId)).toBe(0);
});

test('a round that is missing ends the fight, and is told of', () => {
    // At least three rounds are needed, so that cutting out the second leaves a gap with another
    // round behind it. The first step then succeeds and the next one meets the gap.
    const wrap = wraps.find(({ cmdBattleBatch }) => cmdBattleBatch!.tlCmdBattleRound.length > 2)!;
    wrap.cmdBattleBatch!.tlCmdBattleRound.splice(1, 1);
    const round = read(wrap).battleDataRound!;
    expect([round.nextRound(), round.nextRound()]).toEqual([true, false]);
    expect(logged[0]).toContain('回合下标异常: ');
});
