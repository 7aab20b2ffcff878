import type { Room } from '../rooms';
import { wandererTimers } from './wanderers';

export const people: Room = { timers: wandererTimers, reminders: [] };
