import { enablePatches } from 'immer';
import { DAY, dayStart } from '#app/utils/dayRules';
import type { Cached } from '#protobuf/messages';
import type { Answer } from './answers';
import { type BattlesState, newBattles } from './battle/state';
import { type ForcesState, type MemberState, newForces, newMember } from './force/state';
import { type CompetitorState, type ContestsState, newCompetitor, newContests } from './modes/state';
import { newPeople, type PeopleState } from './people/state';
import { newPlayer, newPlayersWorld, type PlayerState, type PlayersWorld } from './player/state';
import { timerKey } from './timerKey';
import { type CustomerState, newCustomer } from './trade/state';
import { type CountryState, newCountry, newTraveller, type TravellerState } from './world/state';

enablePatches();

/** Records of one type by key. */
export type Table<T> = Record<string, T>;

/** The records that the server keeps current in the client's cache. */
export type Synced = Exclude<keyof Cached, 'CmdForce' | 'CmdTask'>;

type Shared = 'CmdWorldCity' | 'CmdMarch' | 'CmdActivitySimple';

type SharedRecords = { [T in Shared]: Table<Cached[T]> };

type Records = {
    [T in Exclude<Synced, 'CmdRole'>]: Table<T extends Shared ? Partial<Cached[T]> : Cached[T]>;
};

/** One player: the records that his client caches, then what only the server knows. Each room declares what it keeps there. */
export interface Role extends Records, PlayerState, TravellerState, CompetitorState, CustomerState, MemberState {
    CmdRole: Cached['CmdRole'];
    registerTime: number;
    /** The seed of somebody whom nobody plays; 0 for players. */
    script: number;
    timers: Record<string, Timer>;
    /** To the last changes, by the index of the request: the client may not have heard them. */
    answers: Record<number, Answer>;
    /** Where the player's row of random numbers stands. */
    chance: number;
}

export interface Account {
    id: number;
    name: string;
    salt: string;
    hash: string;
    /** Hash of the current login's token. */
    token: string;
    lastTime: number;
    roleId: number;
}

/** A publisher collects the money for it. */
export interface Order {
    platform: number;
    roleId: number;
    /** The product, and its price when it was ordered. */
    key: string;
    rmb: number;
    payExtra: string;
    /** By which the client calls it. */
    orderKey?: string;
    /** When it was begun; of old ones nobody knows. */
    at?: number;
    /** The goods were given. */
    isPaid: boolean;
}

export interface Timer {
    at: number;
    name: string;
    id: number;
}

/** What all players share. A player's own part of a shared record lies in his `Role` and covers it. */
export interface World
    extends SharedRecords, PlayersWorld, ForcesState, CountryState, ContestsState, BattlesState, PeopleState {
    timers: Record<string, Timer>;
    chance: number;
}

/** Everything that is stored. */
export interface State {
    /** When the server opened. What is remembered by the day counts from there. */
    startDate: number;
    /** Where the world's days turn at midnight, in minutes east of Greenwich. */
    timeZone: number;
    /** Counts from 1. Later ones have features and prices of their own. */
    season: number;
    /** The seasons that are over, in their order, and when: the next one began then, and the first with the server. */
    pastSeasons: { season: number; endTime: number }[];
    /** Milliseconds that the clock was moved forward. */
    skipped: number;
    nextId: number;
    /** Our own by id, those of publishers by platform and id there. */
    accounts: Table<Account>;
    /** What was ordered from publishers, by number. */
    orders: Table<Order>;
    roles: Record<number, Role>;
    world: World;
}

export function newState(now: number): State {
    // Not merely negated: stored, a -0 would come back as 0.
    const timeZone = 0 - new Date(now).getTimezoneOffset();
    // Each day then sees to the next one.
    const timers = { [timerKey('newDay')]: { at: dayStart(now, timeZone) + DAY, name: 'newDay', id: 0 } };
    return {
        startDate: now,
        timeZone,
        season: 1,
        pastSeasons: [],
        skipped: 0,
        nextId: 1001,
        accounts: {},
        orders: {},
        roles: {},
        world: {
            CmdWorldCity: {},
            CmdMarch: {},
            CmdActivitySimple: {},
            timers,
            chance: 1,
            ...newPlayersWorld(),
            ...newForces(),
            ...newCountry(),
            ...newContests(),
            ...newBattles(),
            ...newPeople(),
        },
    };
}

export function newRole(id: number, name: string, force: number, now: number): Role {
    return {
        CmdRole: {
            id,
            name,
            avatar: '',
            sex: 1,
            diamond: 0,
            gold: '0',
            vipLevel: 0,
            vipExp: 0,
            supplies: '0',
            power: '0',
            nobility: 0,
            militaryRank: 1,
            force,
            soulGold: 0,
            achievement: 0,
            gest: 0,
            bounty: 0,
            infactPower: '0',
            competeCoin: 0,
        },
        CmdBuilding: {},
        CmdItem: {},
        CmdHero: {},
        CmdSoldier: {},
        CmdFragment: {},
        CmdTech: {},
        CmdEquip: {},
        CmdWorldCity: {},
        CmdMarch: {},
        CmdWorldResource: {},
        CmdRemind: {},
        CmdActivitySimple: {},
        CmdGuide: {},
        CmdAwake: {},
        CmdTitle: {},
        CmdTaskType: {},
        CmdSoldierTech: {},
        CmdChip: {},
        registerTime: now,
        script: 0,
        timers: {},
        answers: {},
        chance: id,
        ...newPlayer(),
        ...newTraveller(),
        ...newCompetitor(now),
        ...newCustomer(),
        ...newMember(),
    };
}

/** A world from before some fields existed, with their start values. */
export function complete(state: State): State {
    const roles = Object.entries(state.roles).map(([id, role]) => [id, filled(newRole(Number(id), '', 1, 0), role)]);
    return filled(newState(state.startDate), { ...state, roles: Object.fromEntries(roles) as State['roles'] });
}

/** Whatever is stored, and from the start whatever is missing there, at any depth. */
function filled<T extends object>(start: T, stored: T): T {
    const isRecord = (value: unknown): value is object =>
        typeof value === 'object' && value !== null && !Array.isArray(value);
    const all = { ...start, ...stored };
    for (const key in start) {
        const [first, own] = [start[key], stored[key]];
        if (isRecord(first) && isRecord(own)) all[key] = filled(first, own);
    }
    return all;
}
