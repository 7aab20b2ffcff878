import type { Room } from '../rooms';

export const force: Room = { timers: {}, reminders: [] };
