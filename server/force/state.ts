import { FORCES } from '#app/game/model/world/cityRules';
import type { CmdBanditReward, CmdWorldCity } from '#protobuf/messages';
import type { Table } from '../state';
import { type Impeachment, noImpeachment } from './impeachment';
import type { Rally } from './rallies';
import { noSalary, type Salary } from './salary';
import type { Scouted } from './scouts';
import { newTreasury, type Treasury } from './treasury';

/** What the others of his force know of a player. */
export interface MemberState {
    /** When he was seen in the game last; 0: he has never entered it. Of people whom nobody plays it may lie ahead. */
    lastSeen: number;
    /** When he got his post, or used its rights last: what he leaves undone, others do. */
    ruledAt: number;
    /** Soldiers whom he has beaten and lost in all battles of the world. */
    kills: number;
    losses: number;
    /** Merit gained since it was settled last, whatever was spent of it. */
    merit: number;
    /** It scales the milestones of merit and their rewards. */
    meritLevel: number;
    /** Works that he has finished in cities. */
    built: number;
    /** The last red packet that he has taken from the treasury, and diamonds that wait for him there. */
    lastPacket: number;
    dividend: number;
    /** The last report of scouts that he has read. */
    lastScouted: number;
    /** The highest level of zombies that he has beaten in a rally, and the boxes that he has won there. */
    rallyLevel: number;
    rallyBoxes: CmdBanditReward[];
}

export const newMember = (): MemberState => ({
    lastSeen: 0,
    ruledAt: 0,
    kills: 0,
    losses: 0,
    merit: 0,
    meritLevel: 1,
    built: 0,
    lastPacket: 0,
    dividend: 0,
    lastScouted: 0,
    rallyLevel: 0,
    rallyBoxes: [],
});

/** What the members of a force share. */
export interface Force {
    /** Its orders and marks, by city. They cover the shared record, and nobody else sees them. */
    CmdWorldCity: Table<Pick<CmdWorldCity, 'tlCmdWorldCityOrder'>>;
    /** Cities that it strove for and has held. */
    goals: number[];
    /** How often it was ordered to train faster, on which day, and until when it does. */
    training: { day: number; times: number; endTime: number };
    treasury: Treasury;
    salary: Salary;
    /** What an officer has written for all; '' until somebody does. */
    notice: string;
    impeachment: Impeachment;
    /** How often developers have drawn other buildings to be favoured. */
    buffDraws: number;
    /** The day on which each city was given a castellan last. */
    castellansGiven: Record<number, number>;
    /** By the level of the zombies. */
    rallies: Record<number, Rally>;
    /** The oldest first, and the id of the last one. */
    scouted: Scouted[];
    lastScouted: number;
}

export interface ForcesState {
    forces: Record<number, Force>;
    /** Each force will have its first president, or has had him. */
    isContestPlanned: boolean;
}

const newForce = (): Force => ({
    CmdWorldCity: {},
    goals: [],
    training: { day: 0, times: 0, endTime: 0 },
    treasury: newTreasury(),
    salary: noSalary(),
    notice: '',
    impeachment: noImpeachment(),
    buffDraws: 0,
    castellansGiven: {},
    rallies: {},
    scouted: [],
    lastScouted: 0,
});

export const newForces = (): ForcesState => ({
    forces: Object.fromEntries(FORCES.map((id) => [id, newForce()])),
    isContestPlanned: false,
});
