import { Clock } from '#framework/base/Clock';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '../controller/DI';
import { DAY, dayStart, serverDay } from './dayRules';

const HOUR = 3_600_000;
const MINUTE = 60_000;

const two = (value: number): string => String(value).padStart(2, '0');
const words = (pattern: string, ...values: number[]): string => StringUtil.format(FW.G_W(pattern), ...values);

/** Game time, its calendar, and the texts for both. Moments are milliseconds; countdowns are seconds, of which parts don't count. */
export const TimeUtil = {
    S_DayTime: 86_400,
    S_WeekTime: 604_800,
    /** The time zone in which the server's days turn, in minutes east of Greenwich; the device's own until the server has told. */
    timeZone: -new Date().getTimezoneOffset(),

    /** The server's clock; the device's before the first game was entered. */
    now(): number {
        return DI.ModelMgr.ModelTime.millisecondServerTime || TimeUtil.LocalNow();
    },

    /** The device's clock, for waits and throttles that concern nobody else. */
    LocalNow(): number {
        return Clock.now();
    },

    // ---- the calendar

    /** A date whose own fields (`getHours()`...) show the server's day and hour, wherever the device is. */
    time2Date(ms: number): Date {
        const date = new Date(Math.max(0, ms) + TimeUtil.timeZone * MINUTE);
        return new Date(
            date.getUTCFullYear(),
            date.getUTCMonth(),
            date.getUTCDate(),
            date.getUTCHours(),
            date.getUTCMinutes(),
            date.getUTCSeconds(),
            date.getUTCMilliseconds(),
        );
    },

    getHour(ms: number): number {
        return TimeUtil.time2Date(ms).getHours();
    },

    getMinutes(ms: number): number {
        return TimeUtil.time2Date(ms).getMinutes();
    },

    /** Seconds since the hour began. */
    getSecOfHour(ms: number): number {
        return Math.floor(((ms - dayStart(ms, TimeUtil.timeZone)) % HOUR) / 1000);
    },

    /** That hour of the moment's day. */
    getDayHourTime(ms: number, hour: number): number {
        return dayStart(ms, TimeUtil.timeZone) + hour * HOUR;
    },

    /** The end of the moment's day. */
    getNextDay12(ms: number): number {
        return dayStart(ms, TimeUtil.timeZone) + DAY;
    },

    // ---- countdowns

    /** Hours go on beyond 23. What is over counts as 0. */
    timeSec2HMS(seconds: number): { h: number; m: number; s: number } {
        const left = Math.max(0, Math.floor(seconds));
        return { h: Math.floor(left / 3600), m: Math.floor(left / 60) % 60, s: left % 60 };
    },

    /** "49:05:09" */
    timeSec2HMSStr(seconds: number): string {
        const { h, m, s } = TimeUtil.timeSec2HMS(seconds);
        return [h, m, s].map(two).join(':');
    },

    timeMillisecond2HMSStr(ms: number): string {
        return TimeUtil.timeSec2HMSStr(ms / 1000);
    },

    /** "2天 01:05:09" */
    timeSec2HMSStr2(seconds: number): string {
        const days = Math.floor(seconds / TimeUtil.S_DayTime);
        if (days < 1) return TimeUtil.timeSec2HMSStr(seconds);
        return `${words('{0}天', days)} ${TimeUtil.timeSec2HMSStr(seconds % TimeUtil.S_DayTime)}`;
    },

    timeSec2HMSStr4(seconds: number, withDays = false): string {
        return withDays ? TimeUtil.timeSec2HMSStr2(seconds) : TimeUtil.timeSec2HMSStr(seconds);
    },

    /** "2天1小时", "1小时5分" or "5分9秒" */
    timeSec2HMSStr7(seconds: number): string {
        const { h, m, s } = TimeUtil.timeSec2HMS(seconds);
        if (h >= 24) return words('{0}天{1}小时', Math.floor(h / 24), h % 24);
        return h ? words('{0}小时{1}分', h, m) : words('{0}分{1}秒', m, s);
    },

    /** How long something still takes, for those who wait for it: "16分钟" or "1小时5分". */
    roughly(seconds: number): string {
        const minutes = Math.ceil(seconds / 60);
        return minutes < 60 ? words('{0}分钟', minutes) : TimeUtil.timeSec2HMSStr7(60 * minutes);
    },

    timeSec2HMSStr8(seconds: number): string {
        return TimeUtil.timeSec2HMSStr7(seconds);
    },

    // ---- dates

    /** "2026-01-05", and with the time "2026-01-05 12:30" */
    time2String2(ms: number, withTime = false): string {
        return withTime ? TimeUtil.time2String2_(ms).slice(0, -3) : TimeUtil.time2String2Year(ms);
    },

    /** "2026-01-05 12:30:09" */
    time2String2_(ms: number): string {
        return `${TimeUtil.time2String2Year(ms)} ${TimeUtil.time2String2Time(ms)}`;
    },

    /** "2026-01-05" */
    time2String2Year(ms: number): string {
        const date = TimeUtil.time2Date(ms);
        return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(two).join('-');
    },

    /** "12:30:09" */
    time2String2Time(ms: number): string {
        const date = TimeUtil.time2Date(ms);
        return [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
    },

    /** "1月5日" */
    time2String5(ms: number): string {
        const date = TimeUtil.time2Date(ms);
        return words('{0}月{1}日', date.getMonth() + 1, date.getDate());
    },

    /** The same, or with the year "2026年1月5日" */
    time3String(ms: number, withYear: boolean): string {
        const year = withYear ? words('{0}年', TimeUtil.time2Date(ms).getFullYear()) : '';
        return year + TimeUtil.time2String5(ms);
    },

    /** "今天", "明天"; further away "周一" */
    nearDay(ms: number): string {
        const days = serverDay(ms, TimeUtil.now(), TimeUtil.timeZone) - 1;
        return ['今天', '明天', '后天', '大后天'][days] ?? TimeUtil.time4String(ms);
    },

    /** "周一" */
    time4String(ms: number): string {
        return FW.G_W(`周${'日一二三四五六'[TimeUtil.time2Date(ms).getDay()]}`);
    },
};
