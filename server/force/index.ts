import type { Room } from '../rooms';
import { rallyTimers, remindOfRallies } from './rallies';
import { helperTimers } from './rallyHelpers';
import { remindOfTreasury, treasuryTimers } from './treasury';

export const force: Room = {
    timers: { ...rallyTimers, ...helperTimers, ...treasuryTimers },
    reminders: [remindOfRallies, remindOfTreasury],
};
