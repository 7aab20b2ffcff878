import type { RefBase } from '#app/generated/refGen/RefBase';
import { SEASON, seasonOfRows, serverDay } from '#app/utils/dayRules';
import { hourOfServerDay } from '#app/utils/eventRules';

/* Which offer runs on which day. Server, tabs and buttons ask here. Each run ends at midnight, and the last ones with the season. */

/** One run of an offer: its number, counted from 1, and the first and the last day of the season on which it is on. */
export interface Run {
    run: number;
    first: number;
    last: number;
    /** No other follows in this season. */
    isLast?: boolean;
}

interface Today {
    day: number;
    season: number;
    postponed: readonly number[];
    legendsLater: number;
    ref: RefBase;
}
type Rule = (today: Today) => Run | undefined;

const WEEK = 7;

/** One after another, of so many days each. The first one may begin late. */
const inTurn =
    (days: number, from = 1): Rule =>
    ({ day }) => {
        const run = Math.ceil(day / days);
        return day < from ? undefined : { run, first: Math.max(days * (run - 1) + 1, from), last: days * run };
    };

const between = (first: number, last: number, run = 1): Rule => {
    return ({ day }) => (day >= first && day <= last ? { run, first, last } : undefined);
};

/** On some days of each week. */
const weekly =
    (first: number, last: number): Rule =>
    (today) => {
        const weeks = Math.floor((today.day - 1) / WEEK);
        return between(WEEK * weeks + first, WEEK * weeks + last, weeks + 1)(today);
    };

/** The run that a day lies in, of those with these first and last days. */
const within =
    (spans: readonly (readonly [first: number, last: number])[]) =>
    (day: number): Run | undefined => {
        const i = spans.findIndex(([first, last]) => first <= day && day <= last);
        if (i < 0) return undefined;
        const [first, last] = spans[i]!;
        return { run: i + 1, first, last, isLast: i === spans.length - 1 };
    };

const rules = {
    singleRecharge: inTurn(2),
    sumRecharge: inTurn(WEEK),
    continuityGift: inTurn(WEEK),
    selfSelectGift: inTurn(WEEK, 9),
    sumDiamondsConsume: inTurn(WEEK),
    freeShop: inTurn(1),
    discountShop: weekly(2, 4),
    kingSuit: (today) => (today.season > 1 ? undefined : between(1, 14)(today)),
    /** Its run is the row of the table. */
    heroComing({ day, season, legendsLater: late, ref }) {
        const isOn = (row: { season: number; startTime: number; endTime: number }): boolean =>
            row.season === season && row.startTime + late <= day && day <= row.endTime + late;
        const row = ref.RefMgrheroComingActivity.getRefAll().find(isOn);
        return row && { run: row.id, first: row.startTime + late, last: row.endTime + late };
    },
    /** Its run is the round of the table. */
    diamondSupply({ day, ref }) {
        const row = ref.RefMgrdiamondSupply.getRefAll().find(
            ({ openDay, continueDay }) => openDay <= day && day < openDay + continueDay,
        );
        return row && { run: row.round, first: row.openDay, last: row.openDay + row.continueDay - 1 };
    },
    /** On the days that the settings name for the season: those that follow each other are one run. */
    endTreasure({ day, season, ref }) {
        const days = ref.RefMgrshopConfig.getRef('key', season > 1 ? 'startTime_season_2' : 'startTime_season_1').value;
        const starts = days.filter((one) => !days.includes(one - 1));
        const ends = days.filter((one) => !days.includes(one + 1));
        return within(starts.map((first, i) => [first, ends[i]!]))(day);
    },
    worldEndsTreasure({ day, season, ref }) {
        const { value: length } = ref.RefMgrshopConfig.getRef('key', 'worldEndDurationTime');
        const isSeason = season === ref.RefMgrshopConfig.getRef('key', 'worldEndOpenSeason').value;
        const starts = isSeason ? ref.RefMgrshopConfig.getRef('key', 'worldEndOpenTim').value : [];
        return within(starts.map((first) => [first, first + length - 1]))(day);
    },
    /** Some servers have each of its runs later. */
    castTreasure({ day, postponed, ref }) {
        const { value: length } = ref.RefMgrshopConfig.getRef('key', 'castTreasureDurationTime');
        const starts = ref.RefMgrshopConfig.getRef('key', 'castTreasureOpenTime').value;
        const later = starts.map((start, i) => start + (postponed[i] ?? 0));
        return within(later.map((first) => [first, first + length - 1]))(day);
    },
    /** Its run is the row of the table. */
    fabulouslyRich({ day, season, ref }) {
        const row = ref.RefMgrfabulouslyRich.getRefAll().find(
            (one) => one.season === season && one.startTime <= day && day < one.startTime + one.continueTime,
        );
        return row && { run: row.id, first: row.startTime, last: row.startTime + row.continueTime - 1 };
    },
} satisfies Record<string, Rule>;

export type Offer = keyof typeof rules;

/** The season of a server. */
export interface ServerCalendar {
    startDate: number;
    timeZone: number;
    season: number;
    /** By how many days the runs of `castTreasure` come later here. */
    postponed?: readonly number[];
    /** The same for those of `heroComing`. */
    legendsLater?: number;
}

/** The run of an offer at a moment, and the moments at which it begins and ends; nothing while it is off. */
export function runAt(offer: Offer, now: number, calendar: ServerCalendar, ref: RefBase) {
    const { startDate, timeZone, season, postponed = [], legendsLater = 0 } = calendar;
    const rule: Rule = rules[offer];
    const day = serverDay(now, startDate, timeZone);
    const run = rule({ day, season: seasonOfRows(season), postponed, legendsLater, ref });
    if (!run) return undefined;
    const begins = (one: number): number => hourOfServerDay(one, 0, startDate, timeZone);
    const last = Math.min(run.last, Math.max(day, SEASON));
    return { ...run, last, startTime: begins(run.first), endTime: begins(last + 1) };
}

/** Which of several editions a run has, when they take turns. */
export const inTurnOf = (run: number, editions: number): number => ((run - 1) % editions) + 1;

/** The pool of a shop in this run. */
export function poolOf<Row extends { poolId: number; season: number }>(
    rows: readonly Row[],
    run: number,
    season: number,
): Row[] {
    const ours = rows.filter((row) => row.season === seasonOfRows(season));
    const poolId = inTurnOf(run, Math.max(...ours.map((row) => row.poolId)));
    return ours.filter((row) => row.poolId === poolId);
}

interface Theme {
    startTime: number;
    endTime: number;
}

/** Yuan that bring the rewards of a legend on stage once. */
export const YUAN_PER_LEGEND = 100;

/** What the day's run is about; only the first season has themes, and they end some day. */
export const themeOf = <Row extends Theme>(rows: readonly Row[], day: number, season: number): Row | undefined =>
    season > 1 ? undefined : rows.find(({ startTime, endTime }) => startTime <= day && day <= endTime);

/** The opening of the free orders that is on at an hour of the day, or comes next; nothing after the last one. */
export const openingAt = (hours: readonly (readonly number[])[], hour: number): readonly number[] | undefined =>
    hours.find(([, end]) => hour < end!);
