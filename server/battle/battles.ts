import type { CmdBattleWrap } from '#protobuf/messages';
import { roll } from '../chance';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import { fight, type Fight, type Format, type Sides } from './fight';
import { writeReport, type ReportFacts } from './report';

/** What it takes to see a battle once more. */
export interface KeptBattle {
    readonly sides: Sides;
    readonly seed: number;
    readonly format: Format;
    readonly at: number;
    /** Where its luck stood at the end. Under other rules or tables it ends elsewhere, and then it was another battle. */
    readonly end: number;
}

/** So many battles can still be seen; older ones make room. */
const KEPT = 500;

export interface Fought extends Fight {
    readonly battleId: string;
    /** How players see it. */
    report(more?: Pick<ReportFacts, 'goods' | 'byForce'>): CmdBattleWrap[];
}

/** Fights out a battle at once, and keeps it for whoever wants to see it later. */
export function doBattle(turn: Turn, sides: Sides, format: Format = 'queue'): Fought {
    const { world } = turn.state;
    const seed = Math.floor(roll(turn.roleId ? turn.role : world) * 2 ** 31);
    const done = fight(turn.ref, sides, seed, format);
    const id = ++world.lastBattle;
    world.battles[id] = { sides, seed, format, at: turn.now, end: done.end };
    // Numbers in between belong to battles that players watch as they go on.
    for (const old of Object.keys(turn.before.world.battles).slice(0, 1 - KEPT)) delete world.battles[Number(old)];
    const battleId = String(id);
    return {
        ...done,
        battleId,
        report: (more) => writeReport(turn.ref, done, { ...more, battleId, startTime: turn.now }),
    };
}

/** A battle as it was. */
export function battleAgain(
    turn: Turn,
    battleId: string,
    kept: KeptBattle | undefined = turn.before.world.battles[Number(battleId)],
): CmdBattleWrap[] {
    const done = kept && fight(turn.ref, kept.sides, kept.seed, kept.format);
    if (!done || done.end !== kept.end) refuse('reportExpired');
    return writeReport(turn.ref, done, { battleId, startTime: kept.at });
}
