import type { RefBase } from '#app/generated/refGen/RefBase';
import { eventHours, hourOfServerDay } from '#app/utils/eventRules';

/* The auction has one hero a server day. Its rows are counted from 1, the first belongs to the start day. */

export interface AuctionCalendar {
    /** The server day of the first row. */
    startDay: number;
    /** When the server opened, and where its days turn. */
    openedAt: number;
    timeZone: number;
}

/** The server day of the first row; some servers keep an old one. */
export function startDay(isOld: boolean, { RefMgrgameConfig }: RefBase): number {
    const [old, usual] = RefMgrgameConfig.getRef('key', 'heroAuctionServerOpenDay').value as [number, number];
    return isOld ? old : usual;
}

export interface AuctionTimes {
    /** The day begins, and with it the bidding. */
    start: number;
    end: number;
    /** Until then the hero's fragments are for sale. */
    shopEnd: number;
}

export function auctionTimes(id: number, { startDay, openedAt, timeZone }: AuctionCalendar): AuctionTimes {
    const at = (day: number, hour: number): number =>
        hourOfServerDay(startDay + id - 1 + day, hour, openedAt, timeZone);
    return { start: at(0, 0), end: at(0, eventHours.auctionEnds), shopEnd: at(1, eventHours.auctionShopEnds) };
}

/** The row whose day it is; before the first and after the last there is none. */
export function auctionOfDay<Row extends { id: number }>(
    rows: readonly Row[],
    calendar: AuctionCalendar,
    now: number,
): Row | undefined {
    return rows.find(({ id }) => {
        const { start } = auctionTimes(id, calendar);
        return start <= now && now < auctionTimes(id + 1, calendar).start;
    });
}

/** The lowest bid that is more than a price. */
export const STEP = 100;

/** A price as a bid: whole hundreds, and never below the lowest. */
export function roundBid(typed: string, currentPrice: number): number {
    const lowest = currentPrice + STEP;
    const value = Math.max(/^[1-9]\d*$/.test(typed.trim()) ? Number(typed) : 0, lowest);
    const rounded = Math.round(value / STEP) * STEP;
    return rounded < lowest ? Math.ceil(lowest / STEP) * STEP : rounded;
}
