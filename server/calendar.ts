import type { State } from './state';

/** The season of a moment. What tables say about days counts from its first one. */
export interface Calendar {
    startDate: number;
    timeZone: number;
    season: number;
    /** So many seasons came before. */
    past: number;
}

/** A moment that has passed keeps its season. */
export function calendarAt(
    { startDate, timeZone, season, pastSeasons }: Pick<State, 'startDate' | 'timeZone' | 'season' | 'pastSeasons'>,
    at: number,
): Calendar {
    const i = pastSeasons.findIndex(({ endTime }) => at < endTime);
    const past = i < 0 ? pastSeasons.length : i;
    return {
        startDate: pastSeasons[past - 1]?.endTime ?? startDate,
        timeZone,
        season: pastSeasons[past]?.season ?? season,
        past,
    };
}

/** As players read it. */
export function dateOf({ timeZone }: Pick<State, 'timeZone'>, at: number): string {
    const date = new Date(at + 60_000 * timeZone);
    return `${date.getUTCMonth() + 1}月${date.getUTCDate()}日`;
}

const SERIAL = 1000;

/** Runs and editions are numbered anew in each season: what is remembered of one is kept under a number of its own. */
export const serialOf = ({ past }: Calendar, number: number): number => number && SERIAL * past + number;
export const numberIn = (serial: number): number => serial % SERIAL;
