/*
 * Joins what the game modes bring, their timers, tracks and reminders, into one room.
 */
import type { Room } from '../rooms';
import { invasionTimers, remindOfInvasion } from './invasion';
import { ladderTimers, remindOfLadder } from './ladder';
import { lineTimers, remindOfGun } from './line';
import { relicTracks } from './relic';
import { ringTimers } from './rings';
import { remindOfTournament, tournamentTimers } from './tournament';

/**
 * Timer names must differ between modes: of two alike, the one spread later silently replaces the
 * other.
 */
export const modes = {
    timers: { ...invasionTimers, ...ladderTimers, ...lineTimers, ...ringTimers, ...tournamentTimers },
    tracks: relicTracks,
    reminders: [remindOfGun, remindOfLadder, remindOfInvasion, remindOfTournament],
} satisfies Room;
