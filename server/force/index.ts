import type { Room } from '../rooms';
import { castellanTimers } from './castellans';
import { rallyTimers, remindOfRallies } from './rallies';
import { helperTimers } from './rallyHelpers';
import { remindOfTreasury, treasuryTimers } from './treasury';

export const force: Room = {
    timers: { ...castellanTimers, ...rallyTimers, ...helperTimers, ...treasuryTimers },
    reminders: [remindOfRallies, remindOfTreasury],
};
