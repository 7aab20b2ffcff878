import { EngineMain } from '#engine/EngineMain';
import type { CmdTournamentTopThreeRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestTournamentTopThree } from '#app/generated/requestMsg/RequestTournamentMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { SEASON, YEAR } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { inTurnOf } from '../activity/offerRules';
import { hoursOf, nextOpening, type ServerClock, stageAfter, STEPS, TournamentState } from './tournamentRules';

const MINUTE = 60_000;
/** In one season of the server. */
const EDITIONS = SEASON / YEAR;
/** Screens change that much after the clock: by then results are there. */
export const LATE = 2000;

/** The tournament of the season: what its day has reached, and what the server has told of it last. */
export class ModelTournament extends ModelBehavior {
    static override readonly __cname = 'ModelTournament';

    /** Written once a second by the controller. */
    tournamentState = TournamentState.NoOpen;
    tournamentTopInfo: CmdTournamentTopThreeRspMsg | undefined;
    /** When the player has last looked. */
    private watchedAt = 0;

    override afterEnterGame(): void {
        // With its bundle comes the controller that follows the clock. Whoever opens a screen reads why it can't load.
        DI.CtrlMgr.getCtrlTournament().catch(() => {});
    }

    override async askServer(): Promise<void> {
        if (this.rank > this.openRank) await this.askTopThree('quietly');
    }

    override exit(): void {
        this.tournamentState = TournamentState.NoOpen;
        this.tournamentTopInfo = undefined;
        this.watchedAt = 0;
    }

    /** How the player stands, and who has won last. */
    async askTopThree(how?: 'quietly'): Promise<CmdTournamentTopThreeRspMsg | null> {
        const reply = await this.ask(RequestTournamentTopThree, {}, how);
        if (reply) this.tournamentTopInfo = reply;
        return reply;
    }

    // ---- who may take part

    private readonly config = () => DI.Ref.RefMgrtournamentConfig;

    get openSeason(): number {
        return this.config().getRef('key', 'openSeason').value;
    }
    private get openRank(): number {
        return this.config().getRef('key', 'militaryRank').value;
    }
    private get rank(): number {
        return DI.CacheMgr.getCmdRole()?.militaryRank ?? 0;
    }
    get isMillilyOpen(): boolean {
        return this.rank >= this.openRank;
    }

    // ---- the clock

    get clock(): ServerClock {
        return { startDate: DI.ModelMgr.ModelTime.getServerStartDate(), timeZone: TimeUtil.timeZone };
    }
    get isToday(): boolean {
        return DI.ModelMgr.ModelTime.getSeasonIdx() === this.openSeason;
    }
    /** The moments of today. */
    get hours() {
        return hoursOf(TimeUtil.now(), TimeUtil.timeZone, DI.Ref);
    }

    get tlFighttingTimes(): readonly number[] {
        return this.hours.fights;
    }
    get topThreeMatchEndTime(): number {
        return this.hours.end;
    }
    /** The round, from 1, and the step that the fights have reached. */
    get fightingGroupAndStep(): { group: number; step: number } {
        const now = TimeUtil.now() - LATE;
        return stageAfter(this.isToday ? this.tlFighttingTimes.filter((at) => at <= now).length : 0);
    }

    /** When enrolment ends next. */
    get startEnrollTime(): number {
        return nextOpening(TimeUtil.now(), this.clock, DI.Ref);
    }
    /** When line-ups stand and the fights begin. */
    get endEnrollTime(): number {
        return this.startEnrollTime + this.config().getRef('key', 'openMinute').value * MINUTE;
    }

    get isFighting(): boolean {
        const { start, end } = this.hours;
        const now = TimeUtil.now();
        return this.isToday && now >= start && now < end;
    }

    getRoundFightTime(round = 1, step = 1): number {
        return this.tlFighttingTimes[STEPS * (round - 1) + step - 1]!;
    }
    getTopEightFightTime(): number {
        return this.tlFighttingTimes[18]!;
    }
    getTopFourFightTime(): number {
        return this.tlFighttingTimes[19]!;
    }
    getTopTwoFightTime(): number {
        return this.tlFighttingTimes[20]!;
    }

    /** How many there have been in all, up to the one whose fights can be seen: until the next groups are drawn it is the last one. */
    private get shownOfAll(): number {
        const isNew = this.isToday && TimeUtil.now() >= this.hours.open;
        const edition = (this.tournamentTopInfo?.periodTime ?? 1) - (isNew ? 0 : 1);
        return EDITIONS * (DI.ModelMgr.ModelServer.serverSeasons - 1) + edition;
    }
    /** Its number in its season. */
    get editionShown(): number {
        return this.shownOfAll && inTurnOf(this.shownOfAll, EDITIONS);
    }

    /** The player has won the last one: he hears of it once. */
    celebrate(): void {
        const { tournamentTopInfo, isToday, hours } = this;
        const role = DI.CacheMgr.getCmdRole()!;
        const now = TimeUtil.now();
        // While the next one is fought, the hall shows the winners of the last.
        const isUndecided = isToday && now >= hours.open && now < hours.end;
        if (isUndecided || tournamentTopInfo?.tlCmdTournamentRoleInfo[0]?.roleId !== role.id) return;
        const key = `champion_${role.id}`;
        if (Number(EngineMain.readLocalStorage(key, '0')) >= this.shownOfAll) return;
        EngineMain.saveLocalStorage(key, String(this.shownOfAll));
        DI.CtrlMgr.CtrlTip.showMoment({ key: 'champion', name: role.name });
    }

    // ---- badges

    /** The player looks at the tournament. */
    watch(): void {
        this.watchedAt = TimeUtil.now();
    }
    /** Whether he has, since the fights began. */
    get isWatched(): boolean {
        return this.watchedAt >= this.hours.start;
    }

    /** One worship a day is for all three. */
    get isWorshipped(): boolean {
        const last = this.tournamentTopInfo?.worshipTime;
        return !!last && TimeUtil.getNextDay12(last) === TimeUtil.getNextDay12(TimeUtil.now());
    }
}
