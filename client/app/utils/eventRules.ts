import { DAY, dayStart } from './dayRules';

/* The hours at which things happen, by the server's clock. Parts of an hour are fractions: 19.5 is half past seven. */

const HOUR = 3_600_000;

export const eventHours = {
    /** Whoever bids most by then gets the hero of the day. */
    auctionEnds: 19.5,
    /** Until then, the next day, his fragments are for sale. */
    auctionShopEnds: 12,
    /** On a day of war for the capital it is announced. */
    capitalAnnounced: 19,
    /** Every place of the ladder is paid for. */
    ladderPays: 21,
    /** On winter days the merit of the year is settled. */
    meritSettled: 22,
} as const;

/** An hour of the day of a moment. */
export const hourOfDay = (ms: number, hour: number, zone: number): number => dayStart(ms, zone) + hour * HOUR;

/** In which hour of its day a moment lies. */
export const hourAt = (ms: number, zone: number): number => Math.floor((ms - dayStart(ms, zone)) / HOUR);

/** An hour of one of the server's days; its opening day is 1. */
export const hourOfServerDay = (day: number, hour: number, openedAt: number, zone: number): number =>
    dayStart(openedAt, zone) + (day - 1) * DAY + hour * HOUR;

/** The next time that it is so late. */
export function nextTimeAt(ms: number, hour: number, zone: number): number {
    const today = hourOfDay(ms, hour, zone);
    return today > ms ? today : today + DAY;
}
