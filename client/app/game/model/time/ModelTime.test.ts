/*
 * Moves the clock by hand: UpdateBeat.tick supplies the frames, and msgSyncTime is called directly
 * in place of a server's answer, since the stubbed send never calls back. Each test gets a new
 * ModelTime that starts at noon, UTC.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelTime } from './ModelTime';

const DAY = 86_400_000;
const NOON = Date.UTC(2026, 0, 5, 12);

let clock: ModelTime;
let send: ReturnType<typeof vi.fn>;

beforeEach(() => {
    // UpdateBeat is shared, so the last test's clock would go on ticking and add its own calls to
    // send.
    clock?.clearTime();
    TimeUtil.timeZone = 0;
    clock = new ModelTime();
    DI.Net = { netSocket: { isLost: false }, send: (send = vi.fn(async () => true)) } as never;
    clock.setServerTimeByPlayerEnter(NOON);
});

function run(frames: number, ms: number): void {
    for (let frame = 0; frame < frames; frame++) UpdateBeat.tick(ms);
}

test('the clock runs on frame time and asks the server every three seconds', () => {
    // 187 frames make 2992 ms, just short of 3000; the next one brings 3008 and sets the count
    // back to 0.
    run(187, 16);
    expect(send).not.toHaveBeenCalled();
    run(1, 16);
    expect(send).toHaveBeenCalledOnce();
    run(187, 16);
    expect(send).toHaveBeenCalledOnce();
    // One long frame asks once, however far it passes the limit. Sleep is measured on LocalNow and
    // not on these ms, so wake, which the stub lacks, isn't called.
    run(1, 5000);
    expect(send).toHaveBeenCalledTimes(2);
    expect(clock.millisecondServerTime).toBe(NOON + 375 * 16 + 5000);

    clock.exit();
    run(1, 5000);
    expect(send).toHaveBeenCalledTimes(2);
    expect(clock.millisecondServerTime).toBe(NOON + 375 * 16 + 5000);
});

test('the day turns once, though a correction takes the clock back', () => {
    const nextDay = vi.spyOn(FW.FWEvent, 'dispatchNextDayEvent');
    const midnight = NOON + DAY / 2;
    clock.msgSyncTime({ serverTime: midnight - 10 });
    // Ends 6 ms after midnight, which moves dayEnd on by a day. The ten frames below cross the
    // same midnight again, from -100 to +60 ms, without reaching the new dayEnd.
    run(1, 16);
    expect(nextDay).toHaveBeenCalledOnce();
    clock.msgSyncTime({ serverTime: midnight - 100 });
    run(10, 16);
    expect(nextDay).toHaveBeenCalledOnce();
    // Midnight on a lost connection: the role enters anew.
    clock.setServerTimeByPlayerEnter(midnight + 3 * DAY);
    // The running clock kept its old dayEnd, so the first frame reports the three days as one turn
    // and the second reports nothing.
    run(2, 16);
    expect(nextDay).toHaveBeenCalledTimes(2);
});

test('the server counts calendar days, and four of them are a year', () => {
    // The season starts 1 ms before midnight, so the second day begins 1 ms later.
    clock.setServerStartData(NOON + DAY / 2 - 1);
    const seasons = [0, 1, 2, 3, 4].map((days) => {
        clock.msgSyncTime({ serverTime: NOON + days * DAY });
        return [clock.openServerDay, clock.getSeasonIdx(), clock.getNextWinter24Time() * 1000];
    });
    // Midnight at the end of day 4. On day 1 that is the next midnight plus (4 - 1) % 4 = 3 days;
    // on day 4 nothing is added.
    const winter = NOON + 3.5 * DAY;
    expect(seasons).toEqual([
        [1, 1, winter],
        [2, 2, winter],
        [3, 3, winter],
        [4, 0, winter],
        [5, 1, winter + 4 * DAY],
    ]);
});

test('the buffs of the forces change at midnight', () => {
    clock.msgSyncTime({ serverTime: TimeUtil.getDayHourTime(NOON, 21) });
    expect(clock.getForceBuffEndTime()).toBe(3 * 3600);
});
