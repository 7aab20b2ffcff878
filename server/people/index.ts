import { endContest } from '../force/contest';
import type { Room } from '../rooms';
import { chatTimers } from './chatter';
import { wandererTimers } from './wanderers';

/** Timers that compare them with players, or end what they do: by then they have lived as if somebody had looked. */
export const rivalries = new Set(['contestOver', 'newSeason']);

export const people = {
    timers: {
        ...chatTimers,
        ...wandererTimers,
        contestOver: endContest,
    },
    reminders: [],
} satisfies Room;
