import type { CmdCitySalaryInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { RequestCitySalaryInfo } from '#app/generated/requestMsg/RequestCityMsg';
import { ArenaState } from '#app/game/model/arena/arenaRules';
import { inTurnOf } from '#app/game/model/activity/offerRules';
import { nationalWarIn } from '#app/game/model/world/nationalWarRules';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { SEASON, YEAR } from '#app/utils/dayRules';
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

/** The events of each day. Seasons are counted from spring, 0, to winter, 3. */
export class ModelCanlendar extends ModelBehavior {
    static override readonly __cname = 'ModelCanlendar';
    /** The calendar doesn't open by itself. */
    popOnce = false;
    private _cmdCitySalaryInfoRspMsg: CmdCitySalaryInfoRspMsg | undefined;

    override exit(): void {
        this._cmdCitySalaryInfoRspMsg = undefined;
    }

    private get today(): number {
        return DI.ModelMgr.ModelTime.openServerDay;
    }

    /** Once a day, as somebody enters. Days of war for the capital have their own notice. */
    openCanlendarViewOnce(): void {
        const { ModelCaptialWar, ModelChapterTask } = DI.ModelMgr;
        if (this.popOnce || DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()) return;
        if (!ModelChapterTask.isPopCanlendar() || ModelCaptialWar.checkIsOpenDay(this.today)) return;
        if (isSeen('canlendarDay', DI.ModelMgr.ModelTime.today)) return;
        markSeen('canlendarDay', DI.ModelMgr.ModelTime.today);
        DI.CtrlMgr.CtrlCanlendar.canlendar.loadAwaitList(undefined);
    }

    // ---- days; `offset` counts from today

    getSeasonByDay(offset: number): number {
        return (this.today + offset - 1) % YEAR;
    }
    getYearByDay(offset: number): number {
        return Math.ceil(this.dayOf(offset) / YEAR);
    }
    /** Which season of the world a day belongs to, and how much of it follows. */
    seasonInWords(offset: number): string {
        const season = DI.ModelMgr.ModelServer.serverSeasons + Number(this.today + offset > SEASON);
        const left = SEASON - this.dayOf(offset);
        return StringUtil.format(FW.G_W(left ? '赛季{0}还有{1}天' : '赛季{0}最后一天'), season, left);
    }
    /** After the last day of a season comes the first of the next one. */
    private dayOf(offset: number): number {
        return inTurnOf(this.today + offset, SEASON);
    }

    getTlOpenActivity(offset: number): RefRows['activityCalendar'][] {
        const day = this.today + offset;
        const season = this.getSeasonByDay(offset) + 1;
        const featured = this.getTodayShowingFirstId();
        const isThere = ({ id, day: seasons }: RefRows['activityCalendar']): boolean => {
            if (!seasons.includes(season)) return false;
            if (id === Event.sangshiweicheng)
                return this.dayOf(offset) >= DI.Ref.RefMgrzombieConfig.getRef('key', 'zombieOpenDay').value;
            return id !== Event.shoufuzhengduozhan || DI.ModelMgr.ModelCaptialWar.checkIsOpenDay(day);
        };
        const rows = DI.Ref.RefMgractivityCalendar.getRefAll().filter(isThere);
        return [...rows.filter(({ id }) => id === featured), ...rows.filter(({ id }) => id !== featured)];
    }

    /** The great event that goes on now; 0 for none. */
    getTodayShowingFirstId(): Event | 0 {
        const { ModelArena, ModelCaptialWar, ModelTime, ModelTournament } = DI.ModelMgr;
        const isOn = [
            () => ModelArena.getActivityState() === ArenaState.fighting && Event.leitai,
            () => ModelCaptialWar.checkIsShowIcon() && !ModelCaptialWar.checkIsEnd() && Event.shoufuzhengduozhan,
            () => this.checkCountryWarOpen() && Event.guozhanrenwu,
            () => ModelTournament.isFighting && Event.wangzhezhengba,
        ][ModelTime.getSeasonIdx()]!;
        return isOn() || 0;
    }

    private get countryWar(): ReturnType<typeof nationalWarIn> {
        return nationalWarIn(this.today, DI.ModelMgr.ModelTime.getHours(), DI.Ref);
    }
    checkCountryWarOpen(): boolean {
        return this.countryWar.isOn;
    }
    /** Its cities are known an hour before. */
    checkCountryWarShow(): boolean {
        return this.countryWar.isKnown;
    }

    // ---- what the cities pay

    get cmdCitySalaryInfoRspMsg(): CmdCitySalaryInfoRspMsg | undefined {
        return this._cmdCitySalaryInfoRspMsg;
    }
    get isPushReceiveBtn(): boolean {
        return !!DI.ModelMgr.ModelRedDot.getCmdRemind(CmdRemindType.city_salary)?.number;
    }
    async requestCitySalaryInfo(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCitySalaryInfo, {}, how);
        if (!reply) return false;
        const idOf = (info?: CmdCitySalaryInfoRspMsg): number | undefined => info?.tlCmdCityTaxInfo[0]?.id;
        if (idOf(reply) !== idOf(this._cmdCitySalaryInfoRspMsg)) DI.CtrlMgr.CtrlCanlendar.resetHarvestGet();
        this._cmdCitySalaryInfoRspMsg = reply;
        return true;
    }

    // ---- badges for what has opened today, until the player looks

    /** Great events that have opened, and that nobody has seen in the calendar yet. */
    getTlNewEvent(): Event[] {
        const { ModelArena, ModelCaptialWar, ModelTime } = DI.ModelMgr;
        const open = [
            this.checkCountryWarOpen() && Event.guozhanrenwu,
            ModelCaptialWar.checkPushCanledarRD() && Event.shoufuzhengduozhan,
            ModelArena.checkIsShowIcon() && Event.leitai,
        ];
        return open.filter((id) => id !== false).filter((id) => !isSeen(`canlendarEvent${id}`, ModelTime.today));
    }
    /** The tournament of today is announced. */
    get isTournamentNew(): boolean {
        const { isMillilyOpen, isToday } = DI.ModelMgr.ModelTournament;
        return isMillilyOpen && isToday && !isSeen('tournamentNotice', DI.ModelMgr.ModelTime.today);
    }
    readEvents(): void {
        const { today } = DI.ModelMgr.ModelTime;
        for (const id of this.getTlNewEvent()) markSeen(`canlendarEvent${id}`, today);
        if (this.isTournamentNew) markSeen('tournamentNotice', today);
        if (DI.ModelMgr.ModelCaptialWar.checkIsShowIcon()) DI.ModelMgr.ModelCaptialWar.readCaptailWard();
    }

    /** The day on which the player has last looked at his merit while it counted double. */
    get doubleCombatMeritLocalData(): string {
        return EngineMain.readLocalStorage(this.meritKey, '0');
    }
    set doubleCombatMeritLocalData(day: string) {
        EngineMain.saveLocalStorage(this.meritKey, day);
    }
    private get meritKey(): string {
        return `doubleCombatMeritLocalData_${DI.CacheMgr.getCmdRole()?.id}`;
    }
}
