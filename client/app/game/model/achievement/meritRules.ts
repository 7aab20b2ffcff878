import { DAY, seasonOf, YEAR } from '#app/utils/dayRules';
import { eventHours, nextTimeAt } from '#app/utils/eventRules';

const WINTER = 0;

/** When merit is settled next: on the evening of a winter day. Then everybody begins at 0 again. */
export function meritEnds(now: number, { startDate, timeZone }: { startDate: number; timeZone: number }): number {
    let end = nextTimeAt(now, eventHours.meritSettled, timeZone);
    while (seasonOf(end, startDate, timeZone) !== WINTER) end += DAY;
    return end;
}

/** When it was settled last, whether or not there was somebody then. */
export const meritBegan = (now: number, opening: { startDate: number; timeZone: number }): number =>
    meritEnds(now, opening) - YEAR * DAY;
