import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { editionOf, groupsOf, inOrder, pairsOf, placesAt } from '#app/game/model/tournament/tournamentRules';
import type { CmdBattleWrap, CmdHero, CmdTournamentBattleInfo, CmdTournamentRoleInfo } from '#protobuf/messages';
import { fight, type Fight, type LineUp } from '../battle/fight';
import { withRows } from '../battle/Fighter';
import { npcFighter } from '../battle/npcFighter';
import { writeReport } from '../battle/report';
import { numberIn } from '../calendar';
import { roll } from '../chance';
import { powerOf } from './lineUps';
import { refuse } from '../Refusal';
import type { Round, Tournament } from './tournament';
import type { Turn } from '../Turn';

/*
 * The fights of the tournament. Each is decided when its time has come. Where nobody plays, the power decides, and the
 * fight itself is only made up when somebody wants to see it.
 */

/** Where nobody plays, luck is worth up to this share of the power. */
const LUCK = 0.2;
/** A fight made up later is tried so often until the right one wins: each time the other comes with fewer soldiers. */
const TRIES = 10;

// ---- who takes part

export const placesNow = ({ now, calendar, ref }: Turn): number => placesAt(editionOf(now, calendar, ref), ref);

/** Whom a player sends: his line-up, and on places that he left empty his strongest. */
export function lineUpOf(turn: Turn, roleId = turn.roleId): CmdHero[] {
    const { CmdHero, tournament } = roleId === turn.roleId ? turn.roleNow : turn.before.roles[roleId]!;
    return inLineUpOrder(Object.values(CmdHero), tournament.heroes).slice(0, placesNow(turn));
}

/** How others see somebody of the tournament. */
export function infoOf(turn: Turn, roleId: number): CmdTournamentRoleInfo {
    const known = turn.before.world.tournament?.guests[roleId];
    if (known) return known.info;
    if (roleId > 0) {
        const { name, avatar, force } = turn.before.roles[roleId]!.CmdRole;
        return { roleId, name, avatar, fightPower: powerOf(lineUpOf(turn, roleId)), force };
    }
    const { id, name, heroResId } = turn.ref.RefMgrtournamentNpc.getRef('id', -roleId)!;
    const armies = armiesOf(turn, turn.before.world.tournament!, roleId);
    const fightPower = String(armies.reduce((sum, { power }) => sum + power, 0));
    return { roleId, name, avatar: heroResId, fightPower, force: (id % 3) + 1 };
}

/** Those whom somebody without a player sends: the first of his armies, as many as there are places. */
function armiesOf({ ref }: Turn, { edition: number }: Pick<Tournament, 'edition'>, roleId: number) {
    const { npc } = ref.RefMgrtournamentNpc.getRef('id', -roleId)!;
    return npc.slice(0, placesAt(numberIn(number), ref)).map((id) => ref.RefMgrarmy.getRef('id', id)!);
}

function sideOf(turn: Turn, cup: Tournament, roleId: number): LineUp {
    const guest = cup.guests[roleId];
    if (guest) return { force: guest.info.force, heroes: guest.heroes };
    const { name: roleName, force } = infoOf(turn, roleId);
    const armies = armiesOf(turn, cup, roleId);
    return { force, heroes: armies.map((army) => ({ ...npcFighter(turn.ref, army, roleId, force), roleName })) };
}

// ---- fights

interface Match {
    /** From 1. */
    round: number;
    /** From 0. */
    step: number;
    /** Its place among those of the step. */
    index: number;
}

function pairOf({ rounds }: Tournament, { round, step, index }: Match): [number, number] {
    const pairs = pairsOf(round)[step]!;
    const size = 2 * pairs.length;
    const { players } = rounds[round - 1]!;
    const from = size * Math.floor(index / pairs.length);
    return pairs[index % pairs.length]!.map((place) => players[from + place]!) as [number, number];
}

const seedOf = ({ seed }: Tournament, { round, step, index }: Match): number =>
    seed + 10_000 * (10 * round + step) + index;

/** Fights out a match. With a winner who is known already it is a fight that he wins. */
function play(turn: Turn, cup: Tournament, match: Match, winner?: number): Fight {
    const ids = pairOf(cup, match);
    const sides = ids.map((id) => sideOf(turn, cup, id)) as [LineUp, LineUp];
    for (let tries = 0; ; tries++) {
        const come = sides.map((side, i) => (tries && ids[i] !== winner ? weakened(side, 1 - tries / TRIES) : side));
        const done = fight(turn.ref, come as [LineUp, LineUp], seedOf(cup, match));
        if (!winner || tries === TRIES || ids[done.winner - 1] === winner) return done;
    }
}

const weakened = (side: LineUp, share: number): LineUp => ({
    ...side,
    heroes: side.heroes.map(
        (hero) =>
            hero &&
            withRows(hero, (row) => {
                const life = Math.max(Math.round(row.life * share), 1);
                return { life, initLife: life };
            }),
    ),
});

/** Who wins, as long as nobody has seen it. */
export function winnerOf(turn: Turn, cup: Tournament, match: Match): number {
    const ids = pairOf(cup, match);
    const isPlayed = ids.some((id) => id > 0 && !turn.before.roles[id]!.script);
    if (isPlayed) return ids[play(turn, cup, match).winner - 1]!;
    const luck = { chance: seedOf(cup, match) };
    const [atk, def] = ids.map((id) => Number(infoOf(turn, id).fightPower) * (1 + LUCK * roll(luck))) as [
        number,
        number,
    ];
    return ids[atk > def ? 0 : 1];
}

const reportIdOf = ({ edition: number }: Tournament, { round, step, index }: Match): string =>
    ['cup', number, round, step, index].join('-');

/** A fight of the tournament as a replay; nothing when the id is none of its. */
export function tournamentReport(turn: Turn, reportId: string): CmdBattleWrap[] | undefined {
    if (!reportId.startsWith('cup-')) return undefined;
    const cup = turn.before.world.tournament;
    const [number, round, step, index] = reportId.split('-').slice(1).map(Number) as [number, number, number, number];
    const winner = cup?.edition === number ? cup.rounds[round - 1]?.winners[step]?.[index] : undefined;
    if (!winner) refuse('reportExpired');
    const done = play(turn, cup!, { round, step, index }, winner);
    // The winner stays, as in a siege, but the head counts pairs won, as in a contest.
    return writeReport(turn.ref, { ...done, format: 'bouts' }, { battleId: reportId, startTime: turn.now });
}

// ---- what players see of it

export interface Group {
    players: CmdTournamentRoleInfo[];
    battles: CmdTournamentBattleInfo[];
}

/** One group with the fights that have begun. Groups count from 1. */
export function groupOf(turn: Turn, round: number, id: number): Group {
    const cup = turn.before.world.tournament;
    const drawn = cup?.rounds[round - 1] ?? refuse('notOpen');
    const size = drawn.players.length / groupsOf(round, turn.ref);
    const players = drawn.players.slice(size * (id - 1), size * id).map((one) => infoOf(turn, one));
    if (id < 1 || !players.length) refuse('notFound');
    const info = new Map(players.map((one) => [one.roleId, one]));
    const battles = drawn.winners.flatMap((winners, step) => {
        const count = pairsOf(round)[step]!.length;
        return Array.from({ length: count }, (_, i) => {
            const match = { round, step, index: count * (id - 1) + i };
            const [atk, def] = pairOf(cup!, match);
            return {
                atkCmdTournamentRoleInfo: info.get(atk)!,
                defCmdTournamentRoleInfo: info.get(def)!,
                reportId: reportIdOf(cup!, match),
                win: winners[match.index] === atk,
            };
        });
    });
    return { players, battles };
}

/** The player's group in each round drawn so far; 0 from where on he is out. */
export function groupsOfPlayer({ before, roleId, ref }: Turn): number[] {
    return (before.world.tournament?.rounds ?? []).map(({ players }, i) => {
        const size = players.length / groupsOf(i + 1, ref);
        return Math.floor(players.indexOf(roleId) / size) + 1;
    });
}

/** The players of each group of a round, the best first. */
export function standingsOf(turn: Turn, round: number, { players, winners }: Round): number[][] {
    const size = players.length / groupsOf(round, turn.ref);
    const pairs = pairsOf(round)[0]!.length;
    return Array.from({ length: players.length / size }, (_, group) => {
        const own = winners.flatMap((step) => step.slice(pairs * group, pairs * (group + 1)));
        const infos = players.slice(size * group, size * (group + 1)).map((id) => infoOf(turn, id));
        return inOrder(infos, own).map(({ roleId }) => roleId);
    });
}
