import type { CmdCityBuild, CmdForceBuffCity, CmdForceMailBattle, CmdHeroWorld } from '#protobuf/messages';
import type { Table } from '../state';
import type { Beast } from './beasts';
import { type CapitalWar, noCapitalWar } from './capitalWar';
import type { Siege } from './sieges';
import type { ZombieSiege } from './zombieSieges';

/** What is kept of a player in the world. */
export interface TravellerState {
    /** Where each hero is, and the soldiers whom he has with him. */
    heroesInWorld: Table<CmdHeroWorld>;
    /** The leaders of the march teams, in their order. */
    teams: number[];
    /** Heroes on the march who will attack where it ends. */
    attackers: number[];
    /** What his heroes build in cities of the world, until he takes his reward for it. */
    cityWorks: (CmdCityBuild & { cityId: number })[];
    /** Of his battles, the oldest first, and how many he hasn't seen. */
    reports: CmdForceMailBattle[];
    newReports: number;
}

export const newTraveller = (): TravellerState => ({
    heroesInWorld: {},
    teams: [],
    attackers: [],
    cityWorks: [],
    reports: [],
    newReports: 0,
});

/** What goes on in the country that the forces fight for. */
export interface CountryState {
    /** Cities that are fought for, or were lately. */
    sieges: Record<number, Siege>;
    capitalWar: CapitalWar;
    /** On evenings of the war between the forces, the city that each of them fights for. */
    warCities: CmdForceBuffCity[];
    /** Those of them for which a battle still went on when the war ended. */
    undecided: number[];
    /** Zombies before the cities, or on their way there. */
    zombies?: ZombieSiege;
    /** Beasts that invade cities, by city. */
    beasts: Record<number, Beast>;
}

export const newCountry = (): CountryState => ({
    sieges: {},
    capitalWar: noCapitalWar,
    warCities: [],
    undecided: [],
    beasts: {},
});
