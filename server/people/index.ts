import { endContest } from '../force/contest';
import type { Room } from '../rooms';
import { liveOn } from './population';
import { chatTimers } from './chatter';
import { wandererTimers } from './wanderers';

export const people: Room = {
    timers: {
        ...chatTimers,
        ...wandererTimers,
        /** Those whom nobody plays are as strong by then as if somebody had looked. */
        contestOver(turn) {
            liveOn(turn);
            endContest(turn);
        },
    },
    reminders: [],
};
