import { ToolSet } from '#framework/base/ToolSet';
import { FWEventType } from '#framework/event/FWEventType';
import { FW } from '#framework/FW';
import type { CmdHeroExplore, CmdHeroExploreInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestHeroExplore,
    RequestHeroExploreComplete,
    RequestHeroExploreInfo,
} from '#app/generated/requestMsg/RequestHeroMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { explorationsADay } from './explorationRules';

/** Each of them brings the state of the exploration. */
export const EXPLORATION_NEWS = [
    'CmdHeroExploreInfoRspMsg',
    'CmdHeroExploreRspMsg',
    'CmdHeroExploreCompleteRspMsg',
] as const;

/** Heroes who explore the surroundings of the city. */
export class ModelCityExploration extends ModelBehavior {
    static override readonly __cname = 'ModelCityExploration';
    private info: CmdHeroExploreInfo | undefined;
    private readonly toolSet = new ToolSet();

    override enter(): void {
        // Before any screen hears of it, the state is up to date.
        for (const news of EXPLORATION_NEWS) DI.Net.addEvent(news, this, this.onInfo);
    }

    override afterEnterGame(): void {
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.onNextDay);
    }

    override async askServer(): Promise<void> {
        await this.requestHeroExploreInfo();
    }

    override exit(): void {
        FW.FWEvent.eventProxy.removeListener(FWEventType.theNextDay, this, this.onNextDay);
        for (const news of EXPLORATION_NEWS) DI.Net.removeEvent(news, this, this.onInfo);
        this.toolSet.removeAll();
        this.info = undefined;
    }

    /** The server's day has turned as well by then. */
    private onNextDay(): void {
        this.toolSet.addDelay(2000, this.requestHeroExploreInfo, this);
    }

    private onInfo({ cmdHeroExploreInfo }: { cmdHeroExploreInfo: CmdHeroExploreInfo }): void {
        this.info = cmdHeroExploreInfo;
    }

    async requestHeroExploreInfo(): Promise<void> {
        await this.ask(RequestHeroExploreInfo, {}, 'quietly');
    }
    /** Tells whether they have set out. */
    async requestHeroExplore(tlResId: number[]): Promise<boolean> {
        return !!(await this.ask(RequestHeroExplore, { tlResId }));
    }
    async requestHeroExploreComplete(): Promise<void> {
        const reply = await this.ask(RequestHeroExploreComplete);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply?.tlCmdGoods ?? []);
    }

    /** Heroes are out. */
    isShowExplorationBtn(): boolean {
        return !!this.info?.tlCmdHeroExplore.length;
    }
    /** How many more can begin today. */
    get timesLeft(): number {
        const most = explorationsADay(DI.CtrlMgr.CtrlMilitaryRank, DI.Ref);
        return Math.max(most - this.getHeroExplorationTimes(), 0);
    }

    getHeroExplorationTimes(): number {
        return this.info?.times ?? 0;
    }
    getHeroExplorationEndTime(): number {
        return this.info?.endTime ?? 0;
    }
    /** The heroes who are out. */
    getHeroExplorationResId(): readonly CmdHeroExplore[] | null {
        return this.info?.tlCmdHeroExplore ?? null;
    }
    /** The heroes who have explored today. */
    getHeroExplorationCompleteResId(): readonly number[] | null {
        return this.info?.tlCompleteResId ?? null;
    }
    /** What the last ones have met with. */
    getHeroExplorationEventId(): number | null {
        return this.info?.eventId ?? null;
    }
}
