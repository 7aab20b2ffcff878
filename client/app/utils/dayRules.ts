/* The server's days turn at midnight in one time zone, given in minutes east of Greenwich. */

const MINUTE = 60_000;
export const DAY = 86_400_000;

/** When the day of a moment began. */
export function dayStart(ms: number, zone: number): number {
    const ahead = zone * MINUTE;
    return Math.floor((ms + ahead) / DAY) * DAY - ahead;
}

/** The day's number since the server opened; its opening day is 1, and for a clock that was set back there is none before it. */
export function serverDay(ms: number, openedAt: number, zone: number): number {
    return Math.max((dayStart(ms, zone) - dayStart(openedAt, zone)) / DAY + 1, 1);
}

/** Days of the game's year, each a season: 1 is spring, 2 summer, 3 autumn and 0 winter. */
export const YEAR = 4;

/** So many days a season of the world lasts: whole weeks, and whole years of the game. */
export const SEASON = 56;

/** Tables know two seasons of the world: later ones have what the second has. */
export const seasonOfRows = (season: number): number => Math.min(season, 2);

export const seasonOf = (ms: number, openedAt: number, zone: number): number => serverDay(ms, openedAt, zone) % YEAR;
