import { NOBODY } from '#app/game/model/world/cityRules';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { endOfLadder, neutralPower, openPlaces } from '#app/game/model/duplicateArena/ladderRules';
import { rewardOfPlace } from '#app/ref/goodsRules';
import { eventHours, nextTimeAt } from '#app/utils/eventRules';
import type { CmdCompeteReport, CmdCompeteRoleInfo, CmdHero } from '#protobuf/messages';
import { doBattle, type Fought } from '../battle/battles';
import type { Fight, LineUp } from '../battle/fight';
import { npcFighter } from '../battle/npcFighter';
import { roll } from '../chance';
import type { Timers } from '../rooms';
import { playersSide, powerOf, roleOf } from './lineUps';
import { sendRewards } from '../player/mail';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/*
 * The compete ranking: a thousand places, and whoever beats somebody above him takes his. Neutral armies hold every place
 * that nobody has won. They are called by their place below zero.
 */

/** So many want to be the first themselves. */
const CHALLENGERS = 3;

/** What the ladder knows of one player. */
export interface Ladder {
    /** The highest place that he has had; 0 for none. */
    best: number;
    /** Whom he has sent last. */
    lineUp: number[];
    /** Who stood on the places that he was shown and may challenge. */
    rivals: Record<number, number>;
    /** Challenges of today: those that are used up, and those that were bought. */
    fought: number;
    bought: number;
    /** Whom he has swept aside today. */
    swept: number[];
    /** The latest fights, the last one first. */
    reports: CmdCompeteReport[];
}

export const holderOf = ({ state }: Turn, place: number): number => state.world.ladder[place] ?? -place;

export function placeOf(turn: Turn, roleId = turn.roleId): number {
    const found = Object.entries(turn.state.world.ladder).find(([, id]) => id === roleId);
    return found ? Number(found[0]) : endOfLadder(turn.ref);
}

export const isOpen = ({ role, ref }: Turn): boolean =>
    role.pieceId >= ref.RefMgrcompeteConfig.getRef('key', 'start').value;

/** Challenges that the player has left today. */
export const challengesLeft = ({ role: { ladder }, ref }: Turn): number =>
    Math.max(ref.RefMgrcompeteConfig.getRef('key', 'freeTimes').value + ladder.bought - ladder.fought, 0);

export const remindOfLadder = (turn: Turn): void =>
    remind(turn, CmdRemindType.compete, isOpen(turn) ? challengesLeft(turn) : 0);

/** Whom a player sends when he is attacked: those of his last fight, else his strongest. */
export function defenders(turn: Turn, roleId: number): CmdHero[] {
    const { CmdHero, CmdRole, ladder } = roleOf(turn, roleId);
    const last = ladder.lineUp.flatMap((id) => CmdHero[id] ?? []);
    const all = last.length ? last : inLineUpOrder(Object.values(CmdHero), []);
    return all.slice(0, openPlaces(CmdRole.militaryRank, turn.ref));
}

/** Who stands on a place, ready to fight. */
function sideOn(turn: Turn, place: number): LineUp {
    const { ref } = turn;
    const holder = holderOf(turn, place);
    if (holder > 0)
        return playersSide(
            turn,
            holder,
            defenders(turn, holder).map(({ resId }) => resId),
        );
    const armies = ref.RefMgrcompeteNpc.getRef('id', place)!.npcList.map((id) => ref.RefMgrarmy.getRef('id', id)!);
    return { force: NOBODY, heroes: armies.map((army) => npcFighter(ref, army, holder)) };
}

/** The row of a place, as lists show it. */
export function rowOn(turn: Turn, ranking: number): CmdCompeteRoleInfo {
    // Only the player himself is shown below the last place.
    const holder = ranking < endOfLadder(turn.ref) ? holderOf(turn, ranking) : turn.roleId;
    if (holder > 0) {
        const { id, name, avatar, force } = roleOf(turn, holder).CmdRole;
        const heroes = defenders(turn, holder);
        const tlHeroResId = heroes.map(({ resId }) => resId);
        return { roleId: id, name, avatar, ranking, infactPower: powerOf(heroes), force, tlHeroResId };
    }
    const { npcName: name, avatar, npcList } = turn.ref.RefMgrcompeteNpc.getRef('id', ranking)!;
    const infactPower = String(neutralPower(npcList, turn.ref));
    return { roleId: holder, name, avatar, ranking, infactPower, force: NOBODY, tlHeroResId: [...npcList] };
}

/** Finds others to challenge, one in each stretch that the table names for the player's place. */
export function findRivals(turn: Turn): void {
    const own = placeOf(turn);
    const last = endOfLadder(turn.ref) - 1;
    const { searchSection } = turn.ref.RefMgrcompeteRefresh.getRefAll().find(
        ({ min, max }) => own >= min && own <= max,
    )!;
    const places = searchSection.slice(1).flatMap((near, i) => {
        const first = Math.max(own - searchSection[i]!, 1);
        const end = Math.min(own - near, last + 1);
        const place = first + Math.floor(roll(turn.role) * (end - first));
        return end > first && place !== own ? place : [];
    });
    turn.role.ladder.rivals = Object.fromEntries(places.map((place) => [place, holderOf(turn, place)]));
}

/** The player's own row among those whom he may challenge. They are as they stand now. */
export function rivalRows(turn: Turn): CmdCompeteRoleInfo[] {
    const { ladder } = turn.role;
    const own = placeOf(turn);
    if (!Object.keys(ladder.rivals).some((place) => Number(place) !== own)) findRivals(turn);
    const places = Object.keys(ladder.rivals).map(Number);
    for (const place of places) ladder.rivals[place] = holderOf(turn, place);
    return [...new Set([...places, own])].toSorted((a, b) => a - b).map((place) => rowOn(turn, place));
}

/** The winner takes the place of whoever stood above him, who gets his. */
export function changePlaces(turn: Turn, from: number, to: number): void {
    const { ladder } = turn.state.world;
    const loser = holderOf(turn, to);
    ladder[to] = turn.roleId;
    if (from < endOfLadder(turn.ref) && loser > 0) ladder[from] = loser;
    else delete ladder[from];
    // Both have others to challenge there.
    for (const id of [turn.roleId, loser]) if (id > 0) turn.as(id).role.ladder.rivals = {};
    const { state, now } = turn;
    turn.as(0).later('ladderPays', nextTimeAt(now, eventHours.ladderPays, state.timeZone));
}

/** The player fights for a place. One above his own is his if he wins, and whoever stood there gets the player's. */
export function fightFor(turn: Turn, place: number, heroIds: readonly number[]): { fight: Fought; up: number } {
    const own = placeOf(turn);
    const rival = holderOf(turn, place);
    const fight = doBattle(turn, [playersSide(turn, turn.roleId, heroIds), sideOn(turn, place)], 'bouts');
    const up = fight.winner === BattleFightType.atk ? Math.max(own - place, 0) : 0;
    if (up) changePlaces(turn, own, place);
    tellBoth(turn, rival, fight, up);
    return { fight, up };
}

/** Writes the fight down for the player and, if somebody plays him, for the rival. */
function tellBoth(turn: Turn, rival: number, { sides, wins }: Fight, up: number): void {
    const other = rival > 0 ? turn.as(rival) : undefined;
    const rivalName = other?.role.CmdRole.name ?? turn.ref.RefMgrcompeteNpc.getRef('id', -rival)!.npcName;
    const isWon = wins[0] > wins[1];
    const reportOf = (own: 0 | 1, enemyName: string): CmdCompeteReport => {
        const enemy = own ? 0 : 1;
        const idsOf = (side: 0 | 1): number[] => sides[side].heroes.map((hero) => hero!.heroResId);
        return {
            change: own ? -up : up,
            isWin: Number(isWon !== Boolean(own)),
            time: turn.now,
            tlHeroResId: idsOf(own),
            tlEnemyResId: idsOf(enemy),
            force: sides[own].force,
            enemyForce: sides[enemy].force,
            enemyName,
            winTimes: wins[own],
            enemyWinTimes: wins[enemy],
        };
    };
    keepReport(turn, reportOf(0, rivalName));
    if (other && !other.role.script) keepReport(other, reportOf(1, turn.role.CmdRole.name));
}

function keepReport(turn: Turn, report: CmdCompeteReport): void {
    const { ladder } = turn.role;
    const limit = turn.ref.RefMgrcompeteConfig.getRef('key', 'reportLimit').value;
    ladder.reports = [report, ...ladder.reports].slice(0, limit);
}

/**
 * As they grow, people whom nobody plays move up past the neutral armies and past each other, so that strength falls with
 * the place; but never past a player. Whoever was driven out begins again below the last one.
 */
export function enlist(turn: Turn): void {
    const { before, state, ref } = turn;
    const places = Object.entries(state.world.ladder).map(([place, id]) => ({ place: Number(place), id }));
    const isPlayed = ({ id }: { id: number }): boolean => !before.roles[id]?.script;
    const players = places.filter(isPlayed).toSorted((a, b) => a.place - b.place);
    const standing = new Map(places.map(({ place, id }) => [id, place]));
    /** The first place that somebody can reach: the one below the next player above him. */
    const reach = (id: number): number =>
        1 + (players.findLast(({ place }) => place < (standing.get(id) ?? Infinity))?.place ?? 0);

    const people = Object.values(state.roles)
        .flatMap(({ script, CmdRole: { id } }) => (script ? id : []))
        .map((id) => ({ id, first: reach(id), power: Number(powerOf(defenders(turn, id))) }))
        .toSorted((a, b) => b.power - a.power || a.id - b.id);
    const ladder: Record<number, number> = Object.fromEntries(players.map(({ place, id }) => [place, id]));
    for (const first of new Set(people.map((one) => one.first))) {
        const group = people.filter((one) => one.first === first);
        const end = players.find(({ place }) => place >= first)?.place ?? endOfLadder(ref);
        for (let place = first; place < end && group.length; place++) {
            const { npcList } = ref.RefMgrcompeteNpc.getRef('id', place)!;
            const isFull = end - place <= group.length;
            if (isFull || group[0]!.power >= neutralPower(npcList, ref)) ladder[place] = group.shift()!.id;
        }
    }
    // A player who stands among the last shuts nobody out: who finds no room takes the lowest neutral place above him.
    const placed = new Set(Object.values(ladder));
    for (const { id } of people.filter((one) => !placed.has(one.id))) {
        let place = endOfLadder(ref) - 1;
        while (ladder[place]) place--;
        if (place) ladder[place] = id;
    }
    const isSame =
        places.length === Object.keys(ladder).length && places.every(({ place, id }) => ladder[place] === id);
    if (!isSame) state.world.ladder = ladder;
}

/** The strongest below a player who is the first fight for his place, until one of them wins it. */
function challengeFirst(turn: Turn): void {
    const { before, state } = turn;
    const [first, ...others] = Object.entries(state.world.ladder);
    const isPlayed = (roleId: number): boolean => !before.roles[roleId]!.script;
    if (Number(first?.[0]) !== 1 || !isPlayed(first![1])) return;
    const challengers = others.flatMap(([, id]) => (isPlayed(id) ? [] : id)).slice(0, CHALLENGERS);
    for (const id of challengers) {
        const heroIds = defenders(turn, id).map(({ resId }) => resId);
        if (fightFor(turn.as(id), 1, heroIds).up) return;
    }
}

export const ladderTimers = {
    /** Every evening each player is paid for his place. */
    ladderPays(turn) {
        challengeFirst(turn);
        const { state, before, ref, now } = turn;
        const rows = ref.RefMgrcompeteRanking.getRefAll();
        for (const [place, roleId] of Object.entries(state.world.ladder)) {
            if (before.roles[roleId]!.script) continue;
            sendRewards(
                turn.as(roleId),
                rewardOfPlace(Number(place), rows),
                '竞技场每日奖励',
                `今晚结算时，你排在竞技场第${place}名。\n名次还在，明晚照发。`,
            );
        }
        turn.later('ladderPays', nextTimeAt(now, eventHours.ladderPays, state.timeZone));
    },
} satisfies Timers;
