import { enablePatches } from 'immer';
import { LINE_PLACES } from '#app/game/model/pve/lineRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { DAY, dayStart } from '#app/utils/dayRules';
import type {
    Cached,
    CmdCityBuild,
    CmdForceBuffCity,
    CmdHeroExploreInfo,
    CmdHeroWorld,
    CmdTask,
    CmdTournamentRoleInfo,
    CmdWorldCity,
} from '#protobuf/messages';
import type { PodState } from '#app/game/model/hero/podRules';
import type { Auction } from './player/auction';
import type { KeptBattle } from './battle/battles';
import type { LiveBattle } from './battle/liveBattles';
import type { Beast } from './world/beasts';
import { type CapitalWar, noCapitalWar } from './world/capitalWar';
import type { Invasion, KeptRun } from './modes/invasion';
import type { Ladder } from './modes/ladder';
import type { LineFight } from './modes/line';
import type { Relic, RelicRecord } from './modes/relic';
import type { Rings } from './modes/rings';
import type { Siege } from './world/sieges';
import type { Contender, Tournament } from './modes/tournament';
import type { ZombieSiege } from './world/zombieSieges';

enablePatches();

/** Records of one type by key. */
export type Table<T> = Record<string, T>;

/** The records that the server keeps current in the client's cache. */
export type Synced = Exclude<keyof Cached, 'CmdForce' | 'CmdTask'>;

type Shared = 'CmdWorldCity' | 'CmdMarch' | 'CmdActivitySimple';

type Records = {
    [T in Exclude<Synced, 'CmdRole'>]: Table<T extends Shared ? Partial<Cached[T]> : Cached[T]>;
};

/** One player. First the records that the client caches, then what only the server knows. */
export interface Role extends Records {
    CmdRole: Cached['CmdRole'];
    registerTime: number;
    /** The seed of somebody whom nobody plays; 0 for players. */
    script: number;
    lots: number[];
    /** The privileges of military ranks that were unlocked. Everyone has the first. */
    privileges: number[];
    /** The chapter that the player is in, and its tasks. */
    pieceId: number;
    tasks: Table<CmdTask>;
    /** What tasks ask for and nothing else keeps, by kind and what it was done with. */
    counts: Record<string, number>;
    /** Tasks that count as done whatever was counted: only the client could see it. */
    doneTasks: number[];
    /** Who has helped with the research that runs. */
    helpers: number[];
    /** Where each hero is, and the soldiers whom he has with him. */
    heroesInWorld: Table<CmdHeroWorld>;
    /** The leaders of the march teams, in their order. */
    teams: number[];
    /** Heroes on the march who will attack where it ends. */
    attackers: number[];
    /** What his heroes build in cities of the world, until he takes his reward for it. */
    cityWorks: (CmdCityBuild & { cityId: number })[];
    /** How often a hero of his was reborn. */
    rebirths: number;
    /** Fragments of heroes that are never to be taken apart. */
    lockedFragments: number[];
    /** Heroes out in the wilderness, and how often that was so today. */
    exploration: CmdHeroExploreInfo;
    /** The gun of the defence line, and what fires it by itself until when. */
    gun: { level: number; itemResId: number; endTime: number };
    /** The defence line: the section reached, who stands there, and when its income was collected. */
    line: { sectionId: number; team: number[]; takenAt: number; lastBatch: number; fight?: LineFight };
    /** Points for boxes that no reward has used up, and the rewards taken for them. */
    boxPoints: number;
    boxRewards: number;
    /** How barracks train without being asked, as `autoTrainRules` write it. */
    autoProduce: number;
    /** What was paid for, in its order. */
    payments: Payment[];
    /** By the way of recruiting: draws of today and in all, and those since the best colour came. */
    draws: Record<number, { today: number; total: number; without: number }>;
    /** What has become of each sleep pod. */
    pods: PodState[];
    /** Days of the auction whose fragments the player has bought. */
    auctionShop: number[];
    /** The compete ranking, as far as it is the player's own. */
    ladder: Ladder;
    invasion: Invasion;
    relic: Relic;
    tournament: Contender;
    /** Rewards taken, by list and id. */
    claimed: Record<string, number>;
    /** How battles have ended while the player was away. He reads it when he is back. */
    news: string[];
    timers: Record<string, Timer>;
    /** Where the player's row of random numbers stands. */
    chance: number;
}

export interface Payment {
    /** The product. */
    key: string;
    rmb: number;
    at: number;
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
    /** The goods were given. */
    isPaid: boolean;
}

export interface Timer {
    at: number;
    name: string;
    id: number;
}

/** What the members of a force share. */
export interface Force {
    /** Its orders and marks, by city. They cover the shared record, and nobody else sees them. */
    CmdWorldCity: Table<Pick<CmdWorldCity, 'tlCmdWorldCityOrder'>>;
    /** Cities that it strove for and has held. */
    goals: number[];
    /** How often it was ordered to train faster, on which day, and until when it does. */
    training: { day: number; times: number; endTime: number };
}

/** What all players share. A player's own part of a shared record lies in his `Role` and covers it. */
export type World = { [T in Shared]: Table<Cached[T]> } & {
    forces: Record<number, Force>;
    timers: Record<string, Timer>;
    chance: number;
    /** Battles that were fought, by number, and the last one's. */
    battles: Record<number, KeptBattle>;
    lastBattle: number;
    /** Battles that go on for a while, by the place where they do. */
    liveBattles: Record<number, LiveBattle>;
    /** Cities that are fought for, or were lately. */
    sieges: Record<number, Siege>;
    capitalWar: CapitalWar;
    /** On evenings of the war between the forces, the city that each of them fights for. */
    warCities: CmdForceBuffCity[];
    /** Zombies before the cities, or on their way there. */
    zombies?: ZombieSiege;
    /** Beasts that invade cities, by city. */
    beasts: Record<number, Beast>;
    /** Until when those have lived whom nobody plays; 0 while there are none. */
    livedUntil: number;
    /** Who stands in the compete ranking, by place; neutral ones hold the others. */
    ladder: Record<number, number>;
    /** The last run of each player in the corpse invasion. */
    invasions: Record<number, KeptRun>;
    /** Each player's best fight in the hero relics, by stage; the best ones first. */
    relicRecords: Record<number, RelicRecord[]>;
    tournament?: Tournament;
    /** The first three of the last one that was fought to its end. */
    champions: CmdTournamentRoleInfo[];
    /** The last evening of the ring challenge. */
    rings?: Rings;
    /** The highest bid for the hero of the day. */
    auction?: Auction;
};

/** Everything that is stored. */
export interface State {
    startDate: number;
    /** Where the world's days turn at midnight, in minutes east of Greenwich. */
    timeZone: number;
    /** Counts from 1. Later ones have features and prices of their own. */
    season: number;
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
    const timers = { 'newDay 0': { at: dayStart(now, timeZone) + DAY, name: 'newDay', id: 0 } };
    const forces = Object.fromEntries(FORCES.map((id) => [id, newForce()]));
    return {
        startDate: now,
        timeZone,
        season: 1,
        skipped: 0,
        nextId: 1001,
        accounts: {},
        orders: {},
        roles: {},
        world: {
            ...{ CmdWorldCity: {}, CmdMarch: {}, CmdActivitySimple: {}, forces, timers, chance: 1 },
            ...{ battles: {}, lastBattle: 0, liveBattles: {}, sieges: {}, ladder: {}, invasions: {} },
            ...{ relicRecords: {}, beasts: {}, warCities: [], capitalWar: noCapitalWar, champions: [], livedUntil: 0 },
        },
    };
}

const newForce = (): Force => ({ CmdWorldCity: {}, goals: [], training: { day: 0, times: 0, endTime: 0 } });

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
        lots: [],
        privileges: [1],
        pieceId: 1,
        tasks: {},
        counts: {},
        doneTasks: [],
        helpers: [],
        heroesInWorld: {},
        teams: [],
        attackers: [],
        cityWorks: [],
        rebirths: 0,
        lockedFragments: [],
        exploration: { tlCompleteResId: [], times: 0, tlCmdHeroExplore: [], endTime: 0, eventId: 0 },
        gun: { level: 1, itemResId: 0, endTime: 0 },
        line: { sectionId: 1, team: Array.from({ length: LINE_PLACES }, () => 0), takenAt: now, lastBatch: 0 },
        boxPoints: 0,
        boxRewards: 0,
        autoProduce: 0,
        draws: {},
        pods: [],
        auctionShop: [],
        ladder: { best: 0, lineUp: [], rivals: {}, fought: 0, bought: 0, swept: [], reports: [] },
        invasion: { used: 0, bought: 0, maxKill: 0, totalKill: 0 },
        relic: { stars: {}, lineUp: [] },
        tournament: { edition: 0, heroes: [], worshipTime: 0 },
        payments: [],
        claimed: {},
        news: [],
        timers: {},
        chance: id,
    };
}

/**
 * Raise it when the meaning of a stored field changes, and add the step from the version before to `UPGRADES`.
 * New fields need neither: `complete` fills them in.
 */
export const VERSION = 1;
export const UPGRADES: Record<number, (state: State) => void> = {};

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
