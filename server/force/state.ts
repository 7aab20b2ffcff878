import { FORCES } from '#app/game/model/world/cityRules';
import type { CmdWorldCity } from '#protobuf/messages';
import type { Table } from '../state';

/** What the members of a force share. */
export interface Force {
    /** Its orders and marks, by city. They cover the shared record, and nobody else sees them. */
    CmdWorldCity: Table<Pick<CmdWorldCity, 'tlCmdWorldCityOrder'>>;
    /** Cities that it strove for and has held. */
    goals: number[];
    /** How often it was ordered to train faster, on which day, and until when it does. */
    training: { day: number; times: number; endTime: number };
}

export interface ForcesState {
    forces: Record<number, Force>;
}

const newForce = (): Force => ({ CmdWorldCity: {}, goals: [], training: { day: 0, times: 0, endTime: 0 } });

export const newForces = (): ForcesState => ({
    forces: Object.fromEntries(FORCES.map((id) => [id, newForce()])),
});
