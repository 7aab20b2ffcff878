import type { Room } from '../rooms';
import { remindOfTreasury, treasuryTimers } from './treasury';

export const force: Room = { timers: treasuryTimers, reminders: [remindOfTreasury] };
