import { battle } from './battle';
import { force } from './force';
import { modes } from './modes';
import { people } from './people';
import { player } from './player';
import { trade } from './trade';
import { earningOf, forgetRuns, remindOfTracks, type Track } from './trade/tracks';
import { announceSeason, turnSeason } from './seasons';
import { type Earning, settle } from './settling';
import type { Turn } from './Turn';
import { world } from './world';

/** What runs later, by the name that `turn.later` gives. */
export type Timers = Record<string, (turn: Turn, id: number) => void>;

/** What a room of the server does unasked. */
export interface Room {
    timers: Timers;
    /** Run after every turn of a player: each shows him what waits for him. */
    reminders: readonly ((turn: Turn) => void)[];
    /** Run for each player at midnight. */
    newDay?: (turn: Turn) => void;
    /** Rewards that a player earns one by one. */
    tracks?: readonly Track[];
    /** What else he earns and takes at will. */
    earnings?: readonly Earning[];
}

const all = [battle, force, modes, people, player, trade, world] as const;
const rooms: readonly Room[] = all;
/** Of all rooms. */
export const tracks: readonly Track[] = rooms.flatMap((room) => room.tracks ?? []);

/** Tasks first: their points open boxes, and raise the season's pass. */
const earnings: readonly Earning[] = [...rooms.flatMap((room) => room.earnings ?? []), ...tracks.map(earningOf)];

const own = {
    newSeason: (turn, season) => turnSeason(turn, season, (player) => settle(player, earnings, true)),
    newDayOfRole(turn) {
        settle(turn, earnings);
        forgetRuns(turn, tracks);
        for (const room of rooms) room.newDay?.(turn);
        announceSeason(turn);
    },
} satisfies Timers;
type NamesIn<Some> = Some extends Timers ? keyof Some : never;
export type TimerName = NamesIn<(typeof all)[number]['timers'] | typeof own>;
export const timers: Timers = Object.assign({}, ...rooms.map((room) => room.timers), own);

export const reminders: Room['reminders'] = [
    (turn) => remindOfTracks(turn, tracks),
    ...rooms.flatMap((room) => room.reminders),
];
