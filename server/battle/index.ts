import type { Room } from '../rooms';
import { battleTimers } from './liveBattles';

export const battle: Room = { timers: battleTimers, reminders: [] };
