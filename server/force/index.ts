/*
 * Gathers what the force modules offer into one Room: a single table of timers, a list of reminder
 * functions and the tracks.
 */
import type { Room } from '../rooms';
import { castellanTimers } from './castellans';
import { impeachmentTimers, remindOfVote } from './impeachment';
import { rallyTimers, remindOfRallies } from './rallies';
import { helperTimers } from './rallyHelpers';
import { citySalary, planFirstSalary, salaryTimers } from './salary';
import { remindOfScouted } from './scouts';
import { remindOfTreasury, treasuryTimers } from './treasury';

/**
 * Timer names must differ between the modules, since a later spread replaces an earlier handler of
 * the same name.
 */
export const force = {
    timers: {
        ...castellanTimers,
        ...impeachmentTimers,
        ...rallyTimers,
        ...helperTimers,
        ...salaryTimers,
        ...treasuryTimers,
    },
    reminders: [planFirstSalary, remindOfVote, remindOfRallies, remindOfScouted, remindOfTreasury],
    tracks: [citySalary],
} satisfies Room;
