import type { State } from './state';
import type { Turn } from './Turn';

/** How often somebody who plays sees something new of the people whom nobody plays. */
const STEP = 300_000;

export const isBehind = ({ world }: State, now: number): boolean =>
    world.livedUntil > 0 && now - world.livedUntil >= STEP;

/** Whether somebody has played lately. Only then do those whom nobody plays take part in what happens at its own time. */
export const isWatched = ({ state, now }: Turn): boolean => !isBehind(state, now);
