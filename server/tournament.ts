import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { DAY, YEAR } from '#app/utils/dayRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import {
    editionOf,
    goOn,
    GROUP_ROUNDS,
    groupsOf,
    hoursOf,
    inOrder,
    isOpenDay,
    pairsOf,
    placesAt,
    stageAfter,
    WAGER_PAYS,
} from '#app/game/model/tournament/tournamentRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdBattleWrap, CmdHero, CmdTournamentBattleInfo, CmdTournamentRoleInfo } from '#protobuf/messages';
import { fight, type Fight, type LineUp } from './battle/fight';
import type { Fighter } from './battle/Fighter';
import { fighterOf } from './battle/fighterOf';
import { npcFighter } from './battle/npcFighter';
import { writeReport } from './battle/report';
import { roll } from './chance';
import type { Timers } from './families';
import { sendRewards } from './mail';
import { invented } from './population';
import { refuse } from './Refusal';
import { remind } from './reminders';
import type { Role } from './state';
import type { Turn } from './Turn';

/*
 * The tournament: 1,024 seats, of which those that nobody takes belong to neutral ones, called by their row below zero.
 * A fight is decided when its time has come. Where nobody plays, the power decides, and the fight itself is only made up
 * when somebody wants to see it.
 */

/** What the tournament knows of one player. */
export interface Contender {
    /** The last tournament that he has entered. */
    edition: number;
    /** His line-up, by place; 0 where nobody stands. */
    heroes: number[];
    worshipTime: number;
    wager?: { edition: number; roleId: number; number: number };
}

/** The last tournament that has begun. */
export interface Tournament {
    edition: number;
    seed: number;
    /** Everybody with heroes of his own, as he came to the first fight. */
    guests: Record<number, Guest>;
    /** The rounds drawn so far. */
    rounds: Round[];
}

interface Guest {
    info: CmdTournamentRoleInfo;
    heroes: Fighter[];
}

interface Round {
    /** Who fights in it, group after group. */
    players: number[];
    /** Who has won, by step and then by group. */
    winners: number[][];
}

/** Where nobody plays, luck is worth up to this share of the power. */
const LUCK = 0.2;
/** A fight made up later is tried so often until the right one wins: each time the other comes with fewer soldiers. */
const TRIES = 10;

export const hasTournamentRank = ({ ref }: Turn, { CmdRole }: Role): boolean =>
    CmdRole.militaryRank >= ref.RefMgrtournamentConfig.getRef('key', 'militaryRank').value;

/** Today's moments. */
const hours = ({ now, state, ref }: Turn) => hoursOf(now, state.timeZone, ref);
const edition = ({ now, state, ref }: Turn): number => editionOf(now, state, ref);
const isToday = ({ now, state, ref }: Turn): boolean => isOpenDay(now, state, ref);

export const canEnrol = (turn: Turn): boolean => isToday(turn) && turn.now < hours(turn).open;
export const canLineUp = (turn: Turn): boolean => isToday(turn) && turn.now < hours(turn).start;
export const canWager = (turn: Turn): boolean =>
    isToday(turn) && turn.now >= hours(turn).finals && turn.now < hours(turn).wagerEnds;

export const isEnrolled = (turn: Turn): boolean => turn.role.tournament.edition === edition(turn);
/** Whoever enters begins with his last line-up, or with his strongest. */
export function enrol(turn: Turn): void {
    const heroes = lineUpOf(turn).map(({ resId }) => resId);
    Object.assign(turn.role.tournament, { edition: edition(turn), heroes });
}
export const placesNow = (turn: Turn): number => placesAt(edition(turn), turn.ref);

/** Lights the badges of those who could still enter, or have left a place empty. */
export function remindOfTournament(turn: Turn): void {
    const { heroes } = turn.role.tournament;
    const isIn = isEnrolled(turn);
    const full = Math.min(placesNow(turn), Object.keys(turn.role.CmdHero).length);
    const missesSome = isIn && canLineUp(turn) && heroes.filter(Boolean).length < full;
    remind(
        turn,
        CmdRemindType.tournament_sign_up,
        Number(!isIn && canEnrol(turn) && hasTournamentRank(turn, turn.role)),
    );
    remind(turn, CmdRemindType.tournament, Number(missesSome));
}

/** It is too late for what some badges ask for: who sees one is reminded anew, of nothing. */
function lookAgain(turn: Turn, type: CmdRemindType): void {
    for (const { CmdRole, CmdRemind } of Object.values(turn.before.roles)) {
        if (CmdRemind[type]?.number) turn.as(CmdRole.id);
    }
}

// ---- who takes part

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
        const power = lineUpOf(turn, roleId).reduce((sum, { infactPower }) => sum + BigInt(infactPower), 0n);
        return { roleId, name, avatar, fightPower: String(power), force };
    }
    const { id, name, heroResId, npcInfactPower } = turn.ref.RefMgrtournamentNpc.getRef('id', -roleId)!;
    const places = placesAt(turn.before.world.tournament!.edition, turn.ref);
    const fightPower = String(npcInfactPower * places);
    return { roleId, name, avatar: heroResId, fightPower, force: (id % 3) + 1 };
}

function sideOf(turn: Turn, { guests, edition: number }: Tournament, roleId: number): LineUp {
    const guest = guests[roleId];
    if (guest) return { force: guest.info.force, heroes: guest.heroes };
    const { ref } = turn;
    const { name: roleName, npc } = ref.RefMgrtournamentNpc.getRef('id', -roleId)!;
    const { force } = infoOf(turn, roleId);
    const armies = npc.slice(0, placesAt(number, ref)).map((id) => ref.RefMgrarmy.getRef('id', id)!);
    return { force, heroes: armies.map((army) => ({ ...npcFighter(ref, army, roleId, force), roleName })) };
}

/** In an order that follows from the seed. */
function shuffled(ids: readonly number[], seed: number): number[] {
    const luck = { chance: seed };
    const order = new Map(ids.map((id) => [id, roll(luck)]));
    return ids.toSorted((a, b) => order.get(a)! - order.get(b)!);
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
            hero && {
                ...hero,
                rows: hero.rows.map((row) => {
                    const life = Math.max(Math.round(row.life * share), 1);
                    return { ...row, life, initLife: life };
                }) as unknown as Fighter['rows'],
            },
    ),
});

function winnerOf(turn: Turn, cup: Tournament, match: Match): number {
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
    if (!winner) refuse('战报已过期');
    const done = play(turn, cup!, { round, step, index }, winner);
    return writeReport(turn.ref, done, { battleId: reportId, startTime: turn.now });
}

// ---- what players see of it

export interface Group {
    players: CmdTournamentRoleInfo[];
    battles: CmdTournamentBattleInfo[];
}

/** One group with the fights that have begun. Groups count from 1. */
export function groupOf(turn: Turn, round: number, id: number): Group {
    const cup = turn.before.world.tournament;
    const drawn = cup?.rounds[round - 1] ?? refuse('尚未开启');
    const size = drawn.players.length / groupsOf(round, turn.ref);
    const players = drawn.players.slice(size * (id - 1), size * id).map((one) => infoOf(turn, one));
    if (id < 1 || !players.length) refuse('没有找到该对象');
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

// ---- the day

/** The players of each group of a round, the best first. */
function standingsOf(turn: Turn, round: number, { players, winners }: Round): number[][] {
    const size = players.length / groupsOf(round, turn.ref);
    const pairs = pairsOf(round)[0]!.length;
    return Array.from({ length: players.length / size }, (_, group) => {
        const own = winners.flatMap((step) => step.slice(pairs * group, pairs * (group + 1)));
        const infos = players.slice(size * group, size * (group + 1)).map((id) => infoOf(turn, id));
        return inOrder(infos, own).map(({ roleId }) => roleId);
    });
}

interface Place {
    roleId: number;
    /** The round in which he went out; all finals count as one. */
    level: number;
    /** In the finals among all, before them in his group. */
    ranking: number;
}

/** How far everybody has come, the best first. */
function placesOf(turn: Turn, rounds: readonly Round[]): Place[] {
    const groups = rounds.map((round, i) => standingsOf(turn, i + 1, round));
    const finals = groups.slice(GROUP_ROUNDS).toReversed();
    const losers = finals.map((pairs) =>
        inOrder(
            pairs.map(([, loser]) => infoOf(turn, loser!)),
            [],
        ),
    );
    const best = [finals[0]![0]![0]!, ...losers.flat().map(({ roleId }) => roleId)];
    return [
        ...best.map((roleId, i) => ({ roleId, level: GROUP_ROUNDS + 1, ranking: i + 1 })),
        ...groups.slice(0, GROUP_ROUNDS).flatMap((round, i) => {
            const out = goOn(i + 1);
            return round.flatMap((group) =>
                group.slice(out).map((roleId, place) => ({ roleId, level: i + 1, ranking: out + place + 1 })),
            );
        }),
    ];
}

/** On an open day everything has its time. */
export function planTournament(turn: Turn): void {
    // After a long sleep of the server only the last one is fought: nobody has entered those before.
    if (!isToday(turn) || turn.clock - turn.now > YEAR * DAY) return;
    const { open, fights, end } = hours(turn);
    turn.later('tournamentDraws', open);
    fights.forEach((at, i) => turn.later('tournamentFights', at, i + 1));
    turn.later('tournamentEnds', end);
}

export const tournamentTimers: Timers = {
    /** Enrolment is over, and the first groups are drawn. */
    tournamentDraws(turn) {
        const { state, before, ref } = turn;
        const number = edition(turn);
        const people = new Set(invented(before).filter((id) => hasTournamentRank(turn, before.roles[id]!)));
        for (const { CmdRole, script, tournament } of Object.values(before.roles)) {
            if (!script && tournament.edition === number) people.add(CmdRole.id);
        }
        lookAgain(turn, CmdRemindType.tournament_sign_up);
        const seats = ref.RefMgrtournamentConfig.getRef('key', 'totalNumber').value;
        const seed = Math.floor(roll(state.world) * 2 ** 31);
        const neutral = shuffled(
            ref.RefMgrtournamentNpc.getRefAll().map(({ id }) => -id),
            seed,
        );
        const all = [...people, ...neutral].slice(0, seats);
        state.world.tournament = {
            edition: number,
            seed,
            guests: {},
            rounds: [{ players: shuffled(all, seed + 1), winners: [] }],
        };
    },

    /** One of the day's fight times. The last one of a round brings the next groups. */
    tournamentFights(turn, count) {
        const { before, state, ref } = turn;
        const known = before.world.tournament;
        if (known?.edition !== edition(turn)) return;
        const draft = state.world.tournament!;
        const guests = count > 1 ? known.guests : comeIn(turn, known);
        if (count === 1) {
            draft.guests = guests;
            lookAgain(turn, CmdRemindType.tournament);
        }

        const { group: round, step } = stageAfter(count);
        const { players, winners: earlier } = known.rounds[round - 1]!;
        const size = groupsOf(round, ref) * pairsOf(round)[step]!.length;
        const winners = Array.from({ length: size }, (_, index) =>
            winnerOf(turn, { ...known, guests }, { round, step, index }),
        );
        draft.rounds[round - 1]!.winners.push(winners);
        if (step < pairsOf(round).length - 1 || size === 1) return;
        const groups = standingsOf(turn, round, { players, winners: [...earlier, winners] });
        const next = groups.flatMap((group) => group.slice(0, goOn(round)));
        // The finals are a tree: there nobody is drawn anew.
        draft.rounds.push({
            players: round > GROUP_ROUNDS ? next : shuffled(next, known.seed + 1 + round),
            winners: [],
        });
    },

    /** The last fight is over: the best are known to everybody, and all are paid. */
    tournamentEnds(turn) {
        const { state, before, ref } = turn;
        const cup = before.world.tournament;
        if (cup?.edition !== edition(turn)) return;
        const places = placesOf(turn, cup.rounds);
        state.world.champions = places.slice(0, 3).map(({ roleId }) => infoOf(turn, roleId));
        for (const { roleId, level, ranking } of places) {
            if (roleId < 0 || before.roles[roleId]!.script) continue;
            sendRewards(
                turn.as(roleId),
                ref.RefMgrtournamentAward.getRef(['level', 'ranking'], level, ranking)!.rewards,
            );
        }
        for (const { CmdRole, tournament } of Object.values(before.roles)) {
            const { wager } = tournament;
            if (wager?.edition !== cup.edition || wager.roleId !== places[0]!.roleId) continue;
            sendRewards(turn.as(CmdRole.id), [{ resId: roleProperty.diamond, number: WAGER_PAYS * wager.number }]);
        }
    },
};

/** From the first fight on, everybody stays as he is then. */
function comeIn(turn: Turn, { rounds }: Tournament): Record<number, Guest> {
    const people = rounds[0]!.players.filter((id) => id > 0);
    return Object.fromEntries(
        people.map((id) => {
            const role = turn.before.roles[id]!;
            const heroes = lineUpOf(turn, id).map(({ resId }) => fighterOf(role, resId, turn, true));
            return [id, { info: infoOf(turn, id), heroes }];
        }),
    );
}
