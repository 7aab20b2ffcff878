import { EngineMain } from '#engine/EngineMain';
import type { CmdActivitySimple } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdRemindType, type CmdActivityTypeEnum } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestActivityJson } from '#app/generated/requestMsg/RequestActivityMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { GoodsType, goodsType } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { type Offer, openingAt, runAt, themeOf } from './offerRules';

type Hours = readonly (readonly number[])[];

/** Where a channel hides one of these, the self-select gift is gone, and all that tells of it. */
export const CHOICES = ['pay', 'selfSelectGift'];

/** The activities that are on, and what they offer. */
export class ModelActivity extends ModelBehavior {
    static override readonly __cname = 'ModelActivity';

    /** The player could buy the super fund, and hasn't looked at its price yet. */
    isFundOffered = false;
    /** The opening of the free orders, and the run of the discount shop, that the player has looked at last: when it began. */
    freeShopWatched = 0;
    discountShopWatched = 0;

    override exit(): void {
        this.isFundOffered = false;
        this.freeShopWatched = this.discountShopWatched = 0;
    }

    // ---- what is on

    /** The run of an offer that is on now, with the moments at which it begins and ends. */
    runOf(offer: Offer): ReturnType<typeof runAt> {
        const { ModelActCastTreasure, ModelLogin, ModelServer, ModelTime } = DI.ModelMgr;
        const calendar = {
            startDate: ModelTime.getServerStartDate(),
            timeZone: TimeUtil.timeZone,
            season: ModelServer.serverSeasons,
            postponed: ModelActCastTreasure.postponed,
            legendsLater: ModelLogin.blackHeroValTime,
        };
        return runAt(offer, TimeUtil.now(), calendar, DI.Ref);
    }

    /** A run has begun that the player hasn't looked at yet. */
    isNewRun(offer: Offer): boolean {
        const run = this.runOf(offer);
        return !!run && !isSeen(offer, run.startTime);
    }
    watchRun(offer: Offer): void {
        const run = this.runOf(offer);
        if (run) markSeen(offer, run.startTime);
    }

    /** What places among the rich are worth in this run. */
    getRoundReward(): readonly RefRows['fabulouslyRichRank'][] {
        return DI.Ref.RefMgrfabulouslyRichRank.getTlRef('round', this.runOf('fabulouslyRich')?.run ?? 0) ?? [];
    }

    /** Some activities come in a list from the server, by kinds. Of several of a kind the last open one counts. */
    getCmdActivityByType(type: CmdActivityTypeEnum): CmdActivitySimple | undefined {
        const all = DI.CacheMgr.getTlCmdActivitySimple().filter((one) => one.type === type);
        return all.findLast((one) => this.checkOpen(one)) ?? all[0];
    }
    checkOpen({ exist, cmdActivityTime: { startTime = 0, endTime = 0 } }: CmdActivitySimple): boolean {
        const seconds = TimeUtil.now() / 1000;
        return exist && startTime <= seconds && seconds <= endTime;
    }
    checkActivityOpen(type: CmdActivityTypeEnum): boolean {
        const one = this.getCmdActivityByType(type);
        return !!one && this.checkOpen(one);
    }

    /** The rows of an activity of a kind, which the server sends as text. */
    async requestGetActivityJsons<Row>(
        type: CmdActivityTypeEnum,
        name: string,
        how?: 'quietly',
    ): Promise<Row[] | null> {
        const activityId = this.getCmdActivityByType(type)?.id ?? 0;
        const reply = await this.ask(RequestActivityJson, { activityId, tlJsonName: [name] }, how);
        return reply && ((JSON.parse(reply.content) as Record<string, Row[] | undefined>)[name] ?? null);
    }

    /** What the day's recharge activities are about; null after the last theme. */
    getActSumRechargeTypeOfReward(): RefRows['sumRechargeAct'] | null {
        return this.themeOf(DI.Ref.RefMgrsumRechargeAct.getRefAll());
    }
    getActSignalRechargeTypeOfReward(): RefRows['signalRechargeAct'] | null {
        return this.themeOf(DI.Ref.RefMgrsignalRechargeAct.getRefAll());
    }
    private themeOf<Row extends { startTime: number; endTime: number }>(rows: readonly Row[]): Row | null {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        return themeOf(rows, ModelTime.openServerDay, ModelServer.serverSeasons) ?? null;
    }

    // ---- orders that may come free

    get FreeShopOpeningHours(): Hours {
        return DI.Ref.RefMgrshopConfig.getRef('key', 'shopFreeHour').value;
    }
    /** Until the last opening of the day has ended. */
    checkShopFreeIsOpen(): boolean {
        return !!openingAt(this.FreeShopOpeningHours, DI.ModelMgr.ModelTime.getHours());
    }
    /** When the opening began that is on, or comes next. */
    get freeShopOpening(): number {
        const now = TimeUtil.now();
        const [start = 0] = openingAt(this.FreeShopOpeningHours, DI.ModelMgr.ModelTime.getHours()) ?? [];
        return TimeUtil.getDayHourTime(now, start);
    }

    // ---- legends

    checkBlackHero(): boolean {
        return !!this.runOf('heroComing');
    }
    /** Those who have been on stage by now. */
    getTlBlackGoldHeroId(): number[] {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        const hasBegun = ({ season, startTime }: RefRows['heroComingActivity']): boolean =>
            season < ModelServer.serverSeasons ||
            (season === ModelServer.serverSeasons && ModelTime.openServerDay >= startTime);
        const ids = DI.Ref.RefMgrheroComingActivity.getRefAll()
            .filter(hasBegun)
            .map(({ heroid }) => heroid);
        return [...new Set(ids)].filter((id) => goodsType(id) === GoodsType.hero);
    }

    // ---- the super fund

    /** Whether the super fund still has something to sell or to give. */
    async checkSuperFundShow(): Promise<boolean> {
        const fund = await DI.ModelMgr.ModelRecharge.requestFund();
        if (!fund) return true;
        const stages = DI.Ref.RefMgrsuperFundReward.getRefAll().length;
        if (fund.buy && fund.receiveRecord.length >= stages) return false;
        DI.ModelMgr.ModelRecharge.rechargeMoney = fund.accumulateNum > 0;
        const { value: threshold } = DI.Ref.RefMgrsuperFundConfig.getRef('key', 'buyNeedPayAmount');
        if (fund.accumulateNum > threshold && !fund.buy) this.isFundOffered = true;
        return true;
    }

    // ---- the self-select gift

    /** Once a day, as somebody enters: there is still something to choose. */
    popSelfSelectGiftLoginTip(): void {
        const count = DI.ModelMgr.ModelRedDot.getCmdRemind(CmdRemindType.shop_choose)?.number ?? 0;
        const day = String(DI.ModelMgr.ModelTime.today);
        const key = `selfSelectGiftDay_${DI.CacheMgr.getCmdRole()!.id}`;
        if (CHOICES.some((hidden) => DI.ModelMgr.ModelPublicData.isFuncHide(hidden))) return;
        if (!count || !this.runOf('selfSelectGift') || EngineMain.readLocalStorage(key, '') === day) return;
        EngineMain.saveLocalStorage(key, day);
        DI.CtrlMgr.CtrlActivity.popSelfSelectGiftLoginTip.loadAwaitList(count);
    }
}
