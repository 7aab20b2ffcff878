import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { eventHours } from '#app/utils/eventRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { SEASON } from '#app/utils/dayRules';
import { EngineMain } from '#engine/EngineMain';
import { ToolSet } from '#framework/base/ToolSet';
import { FWEventType } from '#framework/event/FWEventType';
import { FW } from '#framework/FW';
import { capitalBonus, CapitalNotice, daysToWar, isWarOver, nextTarget } from './capitalWarRules';

/** The war for the capital: its days and hours, and what the player hears of it. */
export class ModelCaptialWar extends ModelBehavior {
    static override readonly __cname = 'ModelCaptialWar';

    /** The player has yet to read that there is a war today. */
    get captialWarLocalData(): boolean {
        return !isSeen('captialWarNotice', DI.ModelMgr.ModelTime.today);
    }
    readCaptailWard(): void {
        markSeen('captialWarNotice', DI.ModelMgr.ModelTime.today);
    }
    /** There while notices may still come today. */
    private toolSet: ToolSet | undefined;
    /** The player was in the game before a notice was due: only then he gets it. */
    private _needShowPreNotice = false;
    private _needShowOpenNotice = false;

    /** Whoever comes after a war is told of its end as soon as he enters. */
    override enter(): void {
        DI.Net.addEvent('CmdCenterCityEndBroMsg', this, this.onCenterCityEndBromsg);
    }

    override afterEnterGame(): void {
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.timeFunc);
        this.timeFunc();
    }

    override exit(): void {
        this.stopCheck();
        DI.Net.removeEvent('CmdCenterCityEndBroMsg', this, this.onCenterCityEndBromsg);
        FW.FWEvent.eventProxy.removeListener(FWEventType.theNextDay, this, this.timeFunc);
    }

    // ---- the schedule

    /** From a day of the season on. Days after its last one are those of the next season. */
    private daysTo(serverDay: number): number {
        const { serverSeasons } = DI.ModelMgr.ModelServer;
        if (serverDay > SEASON) return daysToWar(serverDay - SEASON, serverSeasons + 1, DI.Ref);
        const days = daysToWar(serverDay, serverSeasons, DI.Ref);
        const left = SEASON + 1 - serverDay;
        return days < left ? days : left + daysToWar(1, serverSeasons + 1, DI.Ref);
    }
    checkIsOpenDay(serverDay: number): boolean {
        return this.daysTo(serverDay) === 0;
    }
    get isToday(): boolean {
        return this.checkIsOpenDay(DI.ModelMgr.ModelTime.openServerDay);
    }

    /** The gate for which the player's force fights next, or the capital. */
    get target(): number {
        return nextTarget(DI.ModelMgr.ModelRole.CmdRole.force, (city) => DI.CacheMgr.getCmdWorldCity(city)?.force);
    }

    /** When a war begins today. */
    getStartTime(): number {
        const { value: hour } = DI.Ref.RefMgrcenterConfig.getRef('key', 'battleHour');
        return TimeUtil.getDayHourTime(TimeUtil.now(), hour);
    }
    /** When a war of today is announced. */
    getStartNoticeTime(): number {
        return TimeUtil.getDayHourTime(TimeUtil.now(), eventHours.capitalAnnounced);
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

    /** Whether a war is announced, goes on, or has been today. */
    checkIsShowIcon(): boolean {
        return this.isToday && TimeUtil.now() >= this.getStartNoticeTime();
    }
    checkPushCanledarRD(): boolean {
        return this.checkIsShowIcon();
    }

    /** Whether nobody fights for the capital today: not yet, not today at all, or no longer. */
    checkIsEnd(): boolean {
        const now = TimeUtil.now();
        if (!this.isToday || now <= this.getStartTime()) return true;
        const { state = 0 } = DI.CacheMgr.getCmdWorldCity(CAPITAL) ?? {};
        return isWarOver({ hour: TimeUtil.getHour(now), force: this.getCaptialForce(), state }, DI.Ref);
    }

    // ---- the capital

    /** Who holds the capital. */
    getCaptialForce(): number {
        return DI.CacheMgr.getCmdWorldCity(CAPITAL)?.force ?? NOBODY;
    }

    /** By how much the player trains and researches faster while his force holds it. */
    getTrainBuffRate(): number {
        return this.buffRate('soldierProduceAdd');
    }
    getTechBuffRate(): number {
        return this.buffRate('techLevelUpAdd');
    }
    private buffRate(key: Parameters<typeof capitalBonus>[0]): number {
        const isOwn = DI.CacheMgr.getCmdRole()!.force === this.getCaptialForce();
        return isOwn && this.checkIsEnd() ? capitalBonus(key, DI.Ref) : 0;
    }

    // ---- what the player hears of a war

    /** A new day, or a new stay: on days of war the notices are watched for. */
    timeFunc(): void {
        this.stopCheck();
        this._needShowPreNotice = this._needShowOpenNotice = false;
        if (!this.isToday) return;
        this.toolSet = ToolSet.createToolSet();
        this.toolSet.addTimer(1000, this.checkNotice, this);
        this.checkNotice();
    }

    private stopCheck(): void {
        this.toolSet?.destroy();
        this.toolSet = undefined;
    }

    checkNotice(): void {
        if (DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()) return;
        const now = TimeUtil.now();
        if (now < this.getStartTime()) {
            this._needShowOpenNotice = true;
            if (now < this.getStartNoticeTime()) this._needShowPreNotice = true;
            else if (this._needShowPreNotice) {
                this._needShowPreNotice = false;
                this.showDialog(CapitalNotice.announced);
            }
            return;
        }
        if (this._needShowOpenNotice) {
            this.showDialog(CapitalNotice.begun);
            DI.DIEvent.dispatchEvent(DIEventType.capticalWarStart);
        }
        this.stopCheck();
    }

    showDialog(kind: CapitalNotice): void {
        void DI.CtrlMgr.getCtrlCaptialWar((war) => void war.onShowDialog(kind));
    }

    /** Whoever comes into the game on a day of war, for the first time that day, reads of it. */
    showDayNotice(): void {
        const { today } = DI.ModelMgr.ModelTime;
        if (!this.isToday || (TimeUtil.now() > this.getStartTime() && this.checkIsEnd())) return;
        if (!DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', false)) return;
        const key = `captialWarDay_${DI.CacheMgr.getCmdRole()!.id}`;
        if (Number(EngineMain.readLocalStorage(key, '0')) === today) return;
        EngineMain.saveLocalStorage(key, String(today));
        void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarDayNotice());
    }

    /** Whoever has slept on it hears of it the next day at the latest, and then it is no news any more. */
    private onCenterCityEndBromsg(): void {
        if (!this.isToday || DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()) return;
        void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarWinForce(this.getCaptialForce()));
    }
}
