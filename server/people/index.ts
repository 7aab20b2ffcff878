import { endContest } from '../force/contest';
import type { Room } from '../rooms';
import { chatTimers } from './chatter';
import { wandererTimers } from './wanderers';

/** Timers that compare them with players: by then they are as strong as if somebody had looked. */
export const rivalries = new Set(['contestOver']);

export const people: Room = {
    timers: {
        ...chatTimers,
        ...wandererTimers,
        contestOver: endContest,
    },
    reminders: [],
};
