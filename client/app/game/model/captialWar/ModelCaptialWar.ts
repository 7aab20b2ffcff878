import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { daysToNextWar } from './capitalWarRules';

/** Hours of the day that the table `centerConfig` sets. */
type Hour = 'battleHour' | 'npcWinTime' | 'battleEndTime';

/** The war for the capital. */
export class ModelCaptialWar extends ModelBehavior {
    static override readonly __cname = 'ModelCaptialWar';

    private config(key: Hour | 'dayInterval' | `openDay_season_${number}`): number {
        return Number(DI.Ref.RefMgrcenterConfig.getRef('key', key as 'dayInterval')!.value);
    }

    private daysTo(serverDay: number): number {
        const { serverSeasons } = DI.ModelMgr.ModelServer;
        return daysToNextWar(serverDay, this.config(`openDay_season_${serverSeasons}`), this.config('dayInterval'));
    }
    checkIsOpenDay(serverDay: number): boolean {
        return this.daysTo(serverDay) === 0;
    }

    /** When a war begins today. */
    getStartTime(): number {
        return TimeUtil.getDayHourTime(TimeUtil.now(), this.config('battleHour'));
    }

    /** Milliseconds until the next war begins. */
    getNextCaptialWarTime(): number {
        const now = TimeUtil.now();
        const start = this.getStartTime();
        // Today's has begun: the next one counts.
        const skipped = start <= now ? 1 : 0;
        const days = skipped + this.daysTo(DI.ModelMgr.ModelTime.openServerDay + skipped);
        return start + days * TimeUtil.S_DayTime * 1000 - now;
    }

    /** Whether nobody fights for the capital today: not yet, not today at all, or no longer. */
    checkIsEnd(): boolean {
        const now = TimeUtil.now();
        if (!this.checkIsOpenDay(DI.ModelMgr.ModelTime.openServerDay) || now <= this.getStartTime()) return true;
        const hour = TimeUtil.getHour(now);
        const isQuiet = !DI.CacheMgr.getCmdWorldCity(CAPITAL)?.state;
        if (hour >= this.config('battleEndTime')) return true;
        if (hour >= this.config('npcWinTime')) return isQuiet;
        return hour >= this.config('battleHour') + 1 && this.getCaptialForce() !== NOBODY && isQuiet;
    }

    /** Who holds the capital. */
    getCaptialForce(): number {
        return DI.CacheMgr.getCmdWorldCity(CAPITAL)?.force ?? NOBODY;
    }
}
