/*
 * Checks that the showcase battle contains each kind of event a report can tell of, and that
 * checkReport has no complaint about it. The second group of tests turns this round: it spoils one
 * thing in the same battle and expects the matching complaint. Names of events are gathered in a
 * set by seenIn, so how often something happens doesn't matter, only whether it does.
 */
import { expect, test } from 'vitest';
import { BattleAttackTargetType, BattleBuffStatus } from '#app/game/model/battle/battleRules';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import type { CmdBattleWrap } from '#protobuf/messages';
import { openTables } from '../tables';
import { checkReport } from './checkReport';
import { showcase } from './showcase';

const ref = openTables();

/** All kinds of things that happen in a report. */
function seenIn(wraps: readonly CmdBattleWrap[]): Set<string> {
    const seen = new Set<string>();
    // Takes anything and goes by its truth, so that ids, counts and missing fields can be passed
    // as they are.
    const add = (name: string, isSeen: unknown): void => {
        if (isSeen) seen.add(name);
    };
    for (const { cmdBattleBatch } of wraps) {
        // Relies on a batch in each wrap; a battle without pairs would throw here.
        const rounds = cmdBattleBatch!.tlCmdBattleRound;
        add('near', rounds.length > 2);
        const combats = rounds.flatMap((round) => round.tlCmdBattleCombat);
        add(
            'together',
            combats.some(({ heroResId }) => heroResId),
        );
        const actions = combats.flatMap((combat) => combat.tlCmdBattleAction);
        for (const action of actions) {
            add(`by ${BattleAttackTargetType[action.targetType]}`, true);
            const { type, commonId } = ref.RefMgrskill.getRef('resId', action.skillResId)!;
            // A skill whose resId is its own commonId doesn't count for its kind. One of kind 6
            // that differs from it also counts by its commonId: 820103 with commonId 820100 would
            // add both "skill of kind 6" and "skill 820100".
            add(`skill of kind ${type}`, action.skillResId !== commonId);
            add(`skill ${commonId}`, type === 6 && action.skillResId !== commonId);
            add('immune', action.immuneSkillId);
            add('assist', action.tlAssistSkillResId.length);
            for (const contest of action.tlCmdBattleAttributeEffect) add(`contest ${contest.type}`, true);
        }
        const hits = actions.flatMap((action) => action.tlCmdBattleAttack);
        for (const hit of hits) {
            for (const key of ['dodge', 'crit', 'block', 'withstand'] as const) add(key, hit[key]);
            // Numbers below zero are losses, so only a gain counts as healing. A hit without a
            // life is undefined, not 0, and nobody has fallen by it.
            add('heal', (hit.actualNumber ?? 0) > 0);
            add('fallen', hit.life === 0);
        }
        // Marks stand in two places: on rounds when they ran out as the round began, and on hits
        // when an action added or removed them.
        for (const { attributeId, status } of [...rounds, ...hits].flatMap(({ tlCmdBattleBuff }) => tlCmdBattleBuff)) {
            add(`${enumAttribute[attributeId]} ${BattleBuffStatus[status]}`, true);
        }
    }
    return seen;
}

test('one battle shows all that ever happens', () => {
    const wraps = showcase(ref);
    expect(checkReport(wraps, ref)).toEqual([]);
    const states = ['burning', 'poisoned', 'stunned', 'confused', 'shield'];
    // Both lists are sorted and must be equal, so an event that isn't listed fails the test just
    // as a missing one does. A new kind of event has to be added here and shown in the battle.
    expect([...seenIn(wraps)].toSorted()).toEqual(
        [
            'near',
            'together',
            'by front',
            'by back',
            'by hero',
            'immune',
            'assist',
            'heal',
            'fallen',
            'dodge',
            'crit',
            'block',
            'withstand',
            'contest 1',
            'contest 2',
            'contest 3',
            'contest 4',
            ...states.flatMap((state) => [`${state} added`, `${state} removed`]),
            ...[1, 2, 3, 4, 5, 6].map((kind) => `skill of kind ${kind}`),
            ...[820100, 820200, 820300, 820400].map((drill) => `skill ${drill}`),
        ].toSorted(),
    );
    expect(wraps).toHaveLength(4);
});

type Wraps = CmdBattleWrap[];
/**
 * Looks only at the first pair, which is enough to find something to spoil.
 */
const actionsOf = (wraps: Wraps) =>
    wraps[0]!.cmdBattleBatch!.tlCmdBattleRound.flatMap((round) =>
        round.tlCmdBattleCombat.flatMap((combat) => combat.tlCmdBattleAction),
    );
const hitsOf = (wraps: Wraps) => actionsOf(wraps).flatMap((action) => action.tlCmdBattleAttack);

// Each row names what is spoiled, the complaint it must cause and the change itself, made in
// place. Lowering actualNumber by one, for example, makes it disagree with the life written beside
// it. The end sign in the last pattern keeps it from matching a longer number such as 10.
test.each<[string, RegExp, (wraps: Wraps) => void]>([
    ['a life', /has \d+ after/, (wraps) => hitsOf(wraps).find(({ actualNumber }) => actualNumber)!.actualNumber!--],
    ['a round', /round 5 in place 2/, (wraps) => (wraps[0]!.cmdBattleBatch!.tlCmdBattleRound[1]!.roundIndex = 5)],
    ['the time', /time goes back/, (wraps) => (actionsOf(wraps)[3]!.startTime = 0)],
    ['an early result', /an early result/, (wraps) => (wraps[0]!.cmdBattleField.battleWinFightType = 1)],
    ['a result', /no result/, (wraps) => delete wraps.at(-1)!.cmdBattleField.battleWinFightType],
    ['a skill', /no skill 1$/, (wraps) => (actionsOf(wraps)[0]!.skillResId = 1)],
])('%s that is wrong is noticed', (_, fault, spoil) => {
    // The showcase is called again for each row, because the change is written into its wraps.
    const wraps = showcase(ref);
    spoil(wraps);
    // One spoiled value may cause several complaints, so it is enough that the expected one is
    // among them.
    expect(checkReport(wraps, ref).some((one) => fault.test(one))).toBe(true);
});
