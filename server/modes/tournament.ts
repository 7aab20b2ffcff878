import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    editionOf,
    goOn,
    GROUP_ROUNDS,
    groupsOf,
    hoursOf,
    inOrder,
    isOpenDay,
    pairsOf,
    stageAfter,
    WAGER_PAYS,
} from '#app/game/model/tournament/tournamentRules';
import { DAY, YEAR } from '#app/utils/dayRules';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';
import type { Fighter } from '../battle/Fighter';
import { fighterOf } from '../battle/fighterOf';
import { serialOf } from '../calendar';
import { roll } from '../chance';
import type { Timers } from '../rooms';
import { happen } from '../people/happen';
import { proclaim } from '../player/chat';
import { sendRewards } from '../player/mail';
import { remind } from '../reminders';
import type { Role } from '../state';
import { infoOf, lineUpOf, placesNow, standingsOf, winnerOf } from './tournamentFights';
import type { Turn } from '../Turn';

/*
 * The tournament's day: 1,024 seats, of which those that nobody takes belong to neutral ones, called by their row below
 * zero; enrolment, rounds and what they bring.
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

export interface Round {
    /** Who fights in it, group after group. */
    players: number[];
    /** Who has won, by step and then by group. */
    winners: number[][];
}

export const hasTournamentRank = ({ ref }: Turn, { CmdRole }: Role): boolean =>
    CmdRole.militaryRank >= ref.RefMgrtournamentConfig.getRef('key', 'militaryRank').value;

/** Today's moments. */
const hours = ({ now, state, ref }: Turn) => hoursOf(now, state.timeZone, ref);
const edition = ({ now, calendar, ref }: Turn): number => serialOf(calendar, editionOf(now, calendar, ref));
const isToday = ({ now, calendar, ref }: Turn): boolean => isOpenDay(now, calendar, ref);

export const canEnrol = (turn: Turn): boolean => isToday(turn) && turn.now < hours(turn).open;
export const canLineUp = (turn: Turn): boolean => isToday(turn) && turn.now < hours(turn).start;

/** For today's tournament or the next one; after the final nobody is yet. */
export const isEnrolled = (turn: Turn): boolean =>
    turn.role.tournament.edition === edition(turn) && !(isToday(turn) && turn.now >= hours(turn).end);

/** Whoever enters begins with his last line-up, or with his strongest. */
export function enrol(turn: Turn): void {
    const heroes = lineUpOf(turn).map(({ resId }) => resId);
    Object.assign(turn.role.tournament, { edition: edition(turn), heroes });
}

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

// ---- the day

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

/** In an order that follows from the seed. */
function shuffled(ids: readonly number[], seed: number): number[] {
    const luck = { chance: seed };
    const order = new Map(ids.map((id) => [id, roll(luck)]));
    return ids.toSorted((a, b) => order.get(a)! - order.get(b)!);
}

/** On an open day everything has its time. */
export function planTournament(turn: Turn): void {
    // After a long sleep of the server only the last one is fought: nobody has entered those before.
    if (!isToday(turn) || turn.clock - turn.now > (YEAR + 1) * DAY) return;
    const { open, fights, end } = hours(turn);
    turn.later('tournamentDraws', open);
    fights.forEach((at, i) => turn.later('tournamentFights', at, i + 1));
    turn.later('tournamentEnds', end);
}

export const tournamentTimers = {
    /** Enrolment is over, and the first groups are drawn. */
    tournamentDraws(turn) {
        const { state, before, ref } = turn;
        const number = edition(turn);
        const people = Object.values(before.roles)
            .filter((role) => (role.script ? hasTournamentRank(turn, role) : role.tournament.edition === number))
            .toSorted((a, b) => Number(a.script > 0) - Number(b.script > 0));
        lookAgain(turn, CmdRemindType.tournament_sign_up);
        const seats = ref.RefMgrtournamentConfig.getRef('key', 'totalNumber').value;
        const seed = Math.floor(roll(state.world) * 2 ** 31);
        const neutral = shuffled(
            ref.RefMgrtournamentNpc.getRefAll().map(({ id }) => -id),
            seed,
        );
        const all = [...people.map(({ CmdRole }) => CmdRole.id), ...neutral].slice(0, seats);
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
        const [{ name, force }] = state.world.champions as [CmdTournamentRoleInfo];
        proclaim(turn, `王者争霸结束，${name}夺得第一`);
        happen(turn, 'champion', force, { name });
        for (const { roleId, level, ranking } of places) {
            if (roleId < 0 || before.roles[roleId]!.script) continue;
            sendRewards(
                turn.as(roleId),
                ref.RefMgrtournamentAward.getRef(['level', 'ranking'], level, ranking)!.rewards,
                '王者争霸奖励',
                '这一届王者争霸打完了。\n灯关了，名次留在墙上，奖励在这里。',
            );
        }
        for (const { CmdRole, tournament } of Object.values(before.roles)) {
            const { wager } = tournament;
            if (wager?.edition !== cup.edition || wager.roleId !== places[0]!.roleId) continue;
            sendRewards(
                turn.as(CmdRole.id),
                [{ resId: roleProperty.diamond, number: WAGER_PAYS * wager.number }],
                '王者争霸竞猜',
                `你押了${before.roles[wager.roleId]?.CmdRole.name ?? '冠军'}，他拿了第一。\n连本带利，都在这里。`,
            );
        }
    },
} satisfies Timers;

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
