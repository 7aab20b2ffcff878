import { battle } from './battle';
import { force } from './force';
import { modes } from './modes';
import { people } from './people';
import { player } from './player';
import type { Turn } from './Turn';
import { world } from './world';

/** What runs later, by the name that `turn.later` gives. */
export type Timers = Record<string, (turn: Turn, id: number) => void>;

/** What a room of the server does unasked. */
export interface Room {
    timers: Timers;
    /** Run after every turn of a player: each shows him what waits for him. */
    reminders: readonly ((turn: Turn) => void)[];
}

const rooms: readonly Room[] = [battle, force, modes, people, player, world];

export const timers: Timers = Object.assign({}, ...rooms.map((room) => room.timers));
export const reminders = rooms.flatMap((room) => room.reminders);
