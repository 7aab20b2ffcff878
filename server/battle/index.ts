/*
 * Puts the battle timers into a room without any reminders.
 */
import type { Room } from '../rooms';
import { battleTimers } from './liveBattles';

export const battle = { timers: battleTimers, reminders: [] } satisfies Room;
