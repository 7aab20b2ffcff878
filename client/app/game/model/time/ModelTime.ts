import { UpdateBeat } from '#framework/base/UpdateBeat';
import type { UpdateClass } from '#framework/base/UpdateClass';
import { FW } from '#framework/FW';
import type { CmdSystemSyncTimeRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestSystemSyncTime } from '#app/generated/requestMsg/RequestSystemMsg';
import { seasonOf, serverDay, YEAR } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** Milliseconds of frame time between two looks at the server's clock. */
const SYNC = 3000;
/** Milliseconds without a frame after which the page, or the whole device, has slept. */
const SLEEP = 5000;

/** The server's clock and calendar. In between its messages the clock runs on frame time, never on the device's clock. */
export class ModelTime extends ModelBehavior {
    static override readonly __cname = 'ModelTime';

    /** The server's time; 0 before the first game was entered. */
    millisecondServerTime = 0;
    private _startDate = 0;
    private _requestSyncTime = 0;
    /** The device's time at the last frame. */
    private lastFrame = 0;
    /** When the day will turn. */
    private dayEnd = 0;
    /** There while the clock runs. */
    private _updateTime: UpdateClass | undefined;

    override exit(): void {
        this.clearTime();
    }

    /** The game has been entered: sets the clock and starts it. */
    setServerTimeByPlayerEnter(serverTime: number): void {
        this.millisecondServerTime = serverTime;
        // A day that has turned while the connection was lost is noticed with the next frame.
        if (this._updateTime) return;
        this.dayEnd = TimeUtil.getNextDay12(serverTime);
        this.lastFrame = TimeUtil.LocalNow();
        this._updateTime = UpdateBeat.addListener(this.updateTime, this);
    }

    clearTime(): void {
        if (this._updateTime) UpdateBeat.removeListener(this._updateTime);
        this._updateTime = undefined;
        this._requestSyncTime = 0;
    }

    private updateTime(ms: number): void {
        this._requestSyncTime += ms;
        const now = TimeUtil.LocalNow();
        const hasSlept = now - this.lastFrame >= SLEEP;
        this.lastFrame = now;
        if (hasSlept) DI.Net.netSocket.wake();
        if (hasSlept || this._requestSyncTime >= SYNC) {
            this._requestSyncTime = 0;
            this.syncTimeByServer();
        }
        this.millisecondServerTime += ms;
        // A correction may take the clock back over midnight; the day turns once all the same.
        if (this.millisecondServerTime < this.dayEnd) return;
        this.dayEnd = TimeUtil.getNextDay12(this.millisecondServerTime);
        FW.FWEvent.dispatchNextDayEvent();
    }

    syncTimeByServer(): void {
        // Coming back brings the time as well.
        if (DI.Net.netSocket.isLost) return;
        void DI.Net.send(new RequestSystemSyncTime(null, this, this.msgSyncTime, () => {}));
    }

    msgSyncTime({ serverTime }: CmdSystemSyncTimeRspMsg): void {
        this.millisecondServerTime = serverTime;
    }

    /** In whole seconds. */
    get serverTime(): number {
        return Math.floor(this.millisecondServerTime / 1000);
    }

    // ---- the calendar

    /** When the server's season began. */
    setServerStartData(ms: number): void {
        this._startDate = ms;
    }
    getServerStartDate(): number {
        return this._startDate;
    }

    /** Today under a number that no other day has: whatever is remembered until the next one keeps it. */
    get today(): number {
        return serverDay(this.millisecondServerTime, 0, TimeUtil.timeZone);
    }

    /** The number of the season's day; its first is 1. Tables count these. */
    get openServerDay(): number {
        return serverDay(this.millisecondServerTime, this._startDate, TimeUtil.timeZone);
    }

    getHours(): number {
        return TimeUtil.time2Date(this.millisecondServerTime).getHours();
    }
    getSeconds(): number {
        return TimeUtil.time2Date(this.millisecondServerTime).getSeconds();
    }

    /** 1 is spring, 2 summer, 3 autumn and 0 winter. */
    getSeasonIdx(): number {
        return seasonOf(this.millisecondServerTime, this._startDate, TimeUtil.timeZone);
    }
    getIsSpring(): boolean {
        return this.getSeasonIdx() === 1;
    }
    getIsSummer(): boolean {
        return this.getSeasonIdx() === 2;
    }

    /** The end of this winter day or the next one, in seconds. */
    getNextWinter24Time(): number {
        const days = (YEAR - this.getSeasonIdx()) % YEAR;
        return TimeUtil.getNextDay12(this.millisecondServerTime) / 1000 + days * TimeUtil.S_DayTime;
    }
    getNextWinter22Time(): number {
        return this.getNextWinter24Time() - 7200;
    }

    // ---- the buffs of the forces, new ones each day

    /** Seconds until they change. */
    getForceBuffEndTime(): number {
        return (TimeUtil.getNextDay12(this.millisecondServerTime) - this.millisecondServerTime) / 1000;
    }

    /** When the next ones begin. */
    getForceBuffStartStr(): string {
        return FW.G_W('明日00:00');
    }
}
