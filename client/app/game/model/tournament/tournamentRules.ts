import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { DAY, seasonOf, serverDay, YEAR } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';

/* The tournament's calendar and counting, as the server and the screens need it. */

const MINUTE = 60_000;
/** Rounds that are fought in groups, each in so many steps; then come the finals. */
export const GROUP_ROUNDS = 6;
export const STEPS = 3;
/** A bet on the winner comes back so many times. */
export const WAGER_PAYS = 2;

/** The server's clock. */
export interface ServerClock {
    startDate: number;
    timeZone: number;
}

type Settings = RefRows['tournamentConfig'];
const setting = <Key extends Settings['key']>({ RefMgrtournamentConfig }: RefBase, key: Key) =>
    RefMgrtournamentConfig.getRef('key', key)!.value as Extract<Settings, { key: Key }>['value'];

export const isOpenDay = (now: number, { startDate, timeZone }: ServerClock, ref: RefBase): boolean =>
    seasonOf(now, startDate, timeZone) === setting(ref, 'openSeason');

/** The number of the tournament that runs on this day or comes next. */
export function editionOf(now: number, { startDate, timeZone }: ServerClock, ref: RefBase): number {
    const first = setting(ref, 'openSeason') || YEAR;
    return Math.floor((serverDay(now, startDate, timeZone) - 1 - first + YEAR) / YEAR) + 1;
}

/** Moments of the day: enrolment ends and the first groups are drawn, fights begin, bets end, and all is over. */
export function hoursOf(now: number, timeZone: number, ref: RefBase) {
    const open = hourOfDay(now, setting(ref, 'openHour'), timeZone);
    const finals = hourOfDay(now, setting(ref, 'finalsHour'), timeZone);
    const groupStep = setting(ref, 'groupIntervalTime') * MINUTE;
    const finalsStep = setting(ref, 'finalsIntervalTime') * MINUTE;
    const start = open + setting(ref, 'openMinute') * MINUTE;
    const wagerEnds = finals + setting(ref, 'finalsMinute') * MINUTE;
    /** Three steps of each round, then the last eight, four and two. */
    const fights = [
        ...Array.from({ length: GROUP_ROUNDS * STEPS }, (_, i) => start + i * groupStep),
        ...[0, 1, 2].map((i) => wagerEnds + i * finalsStep),
    ];
    return { open, start, finals, wagerEnds, fights, end: fights.at(-1)! + groupStep };
}

/** Whether players can bet on the winner: from the end of the groups until the last eight fight. */
export function takesBets(now: number, clock: ServerClock, ref: RefBase): boolean {
    const { finals, wagerEnds } = hoursOf(now, clock.timeZone, ref);
    return isOpenDay(now, clock, ref) && now >= finals && now < wagerEnds;
}

/** What the screens show at a time of the day, in its order. */
export enum TournamentState {
    /** Today there is none. */
    NoOpen,
    SignIn,
    /** The groups are drawn; line-ups can still change. */
    Preparing,
    fighting,
    finals,
    end,
}

/** The state on an open day. */
export function stateAt(
    now: number,
    { open, start, finals, fights }: ReturnType<typeof hoursOf>,
    before: TournamentState,
): TournamentState {
    if (now < open) return TournamentState.SignIn;
    if (now < start) return TournamentState.Preparing;
    if (now > fights.at(-1)!) return TournamentState.end;
    if (now >= finals) return TournamentState.finals;
    return now > start ? TournamentState.fighting : before;
}

/** The round, from 1, and the step of it that have begun after so many fight times. Round 0: none has. */
export function stageAfter(fights: number): { group: number; step: number } {
    if (!fights) return { group: 0, step: 0 };
    const groupFights = GROUP_ROUNDS * STEPS;
    if (fights > groupFights) return { group: GROUP_ROUNDS + fights - groupFights, step: 0 };
    return { group: Math.ceil(fights / STEPS), step: (fights - 1) % STEPS };
}

/** Who meets whom in each step, by their places in the group. */
export const pairsOf = (round: number): readonly (readonly [number, number])[][] =>
    round > GROUP_ROUNDS
        ? [[[0, 1]]]
        : [
              [
                  [0, 1],
                  [2, 3],
              ],
              [
                  [0, 2],
                  [1, 3],
              ],
              [
                  [0, 3],
                  [1, 2],
              ],
          ];

/** Players of a group who go on to the next round. */
export const goOn = (round: number): number => (round > 1 && round <= GROUP_ROUNDS ? 2 : 1);

export function groupsOf(round: number, ref: RefBase): number {
    let players = setting(ref, 'totalNumber');
    const sizes = setting(ref, 'groupNumber');
    for (let i = 1; i < round; i++) players = (players / sizes[i - 1]!) * goOn(i);
    return players / sizes[round - 1]!;
}

/** Places of the line-up: more with each tournament, and none before the first. */
export function placesAt(edition: number, ref: RefBase): number {
    const places = setting(ref, 'heroNumber');
    return edition > 0 ? places[Math.min(edition, places.length) - 1]! : 0;
}

type Standing = Pick<CmdTournamentRoleInfo, 'roleId' | 'fightPower'>;

/** The best first: by wins, then by power. */
export function inOrder<One extends Standing>(roles: readonly One[], winners: readonly number[]): One[] {
    const wins = ({ roleId }: One): number => winners.filter((id) => id === roleId).length;
    return roles.toSorted(
        (a, b) => wins(b) - wins(a) || Number(b.fightPower) - Number(a.fightPower) || a.roleId - b.roleId,
    );
}

/** When enrolment for the next tournament ends; after the fights of an open day that is the one of the next year. */
export function nextOpening(now: number, clock: ServerClock, ref: RefBase): number {
    let at = now;
    if (isOpenDay(now, clock, ref) && now >= hoursOf(now, clock.timeZone, ref).fights.at(-1)!) at += DAY;
    while (!isOpenDay(at, clock, ref)) at += DAY;
    return hoursOf(at, clock.timeZone, ref).open;
}
