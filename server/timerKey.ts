import type { TimerName } from './rooms';

/** Under which a timer waits among those of a player or the world. */
export const timerKey = (name: TimerName, id = 0): string => `${name} ${id}`;
