/*
 * Checks the calendar and the countdown texts of `TimeUtil` against fixed values. The first table
 * reads one moment in three time zones, setting the shared zone anew for each row; the second
 * turns seconds into three kinds of text and needs no zone.
 */
import { expect, test } from 'vitest';
import { TimeUtil } from './TimeUtil';

const HOUR = 3_600_000;
/** 23:30:09 on a Sunday in London, 5:00:09 on Monday in Delhi. */
const NIGHT = Date.UTC(2026, 0, 4, 23, 30, 9);

test.each([
    ['Delhi', 330, '2026-01-05 05:00:09', Date.UTC(2026, 0, 4, 18, 30), '周一', 9],
    ['London', 0, '2026-01-04 23:30:09', Date.UTC(2026, 0, 4), '周日', 1809],
    ['New York', -300, '2026-01-04 18:30:09', Date.UTC(2026, 0, 4, 5), '周日', 1809],
])('days turn with a server in %s, wherever the player is', (_, zone, text, midnight, day, secOfHour) => {
    TimeUtil.timeZone = zone;
    expect(TimeUtil.time2String2_(NIGHT)).toBe(text);
    expect(TimeUtil.getHour(NIGHT)).toBe(Number(text.slice(11, 13)));
    expect(TimeUtil.getDayHourTime(NIGHT, 0)).toBe(midnight);
    expect(TimeUtil.getNextDay12(NIGHT)).toBe(midnight + 24 * HOUR);
    // Midnight already belongs to the day it begins, so the next one is a full day later.
    expect(TimeUtil.getNextDay12(midnight)).toBe(midnight + 24 * HOUR);
    expect(TimeUtil.time4String(NIGHT)).toBe(day);
    expect(TimeUtil.getSecOfHour(NIGHT)).toBe(secOfHour);
});

// 176,709.9 seconds are 2 days (172,800) and 3,909 whole seconds, which is 1:05:09 more, or 49
// hours in all.
test.each([
    [176_709.9, '49:05:09', '2天 01:05:09', '2天1小时'],
    [86_400, '24:00:00', '1天 00:00:00', '1天0小时'],
    [3909, '01:05:09', '01:05:09', '1小时5分'],
    [9, '00:00:09', '00:00:09', '0分9秒'],
    [-3, '00:00:00', '00:00:00', '0分0秒'],
])('%d seconds are left', (seconds, clock, withDays, inWords) => {
    expect(TimeUtil.timeSec2HMSStr(seconds)).toBe(clock);
    expect(TimeUtil.timeSec2HMSStr4(seconds, true)).toBe(withDays);
    expect(TimeUtil.timeSec2HMSStr7(seconds)).toBe(inWords);
});
