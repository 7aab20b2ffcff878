/*
 * Creates the windows of activities and welfare once per controller and opens them on request. The
 * two tabbed windows are unloaded and loaded again with the name of the wanted tab, which travels
 * on as their load argument. Conditions that concern the way in are checked here; whether a tab is
 * on is left to the tab data.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { FreeRecord } from '#app/game/ctrl/activity/offerShops/PanelFreeRecord';
import { PopSelfSelectGiftLoginTip } from '#app/game/ctrl/activity/offerShops/LayerPopSelfSelectGiftLoginTip';
import { ProxyLayerActivityFabulously } from '#app/game/ctrl/activity/treasure/LayerFabulouslyRichRank';
import { FabulouslyRichRankReward } from '#app/game/ctrl/activity/treasure/TabActivityFabulouslyRichRankReward';
import { ProxyActivityMain } from '#app/game/ctrl/activity/recharge/LayerActivityMain';
import { WelfareMain } from '#app/game/ctrl/activity/welfare/LayerWelfareMain';
import { continuityRound } from './activityTabs';

/** Activities and welfare, each in its window. */
export class CtrlActivity extends CtrlBehavior {
    static override readonly __cname = 'CtrlActivity';
    readonly activityMain = this.createUI(ProxyActivityMain);
    readonly welfareMain = this.createUI(WelfareMain);
    readonly popSelfSelectGiftLoginTip = this.createUI(PopSelfSelectGiftLoginTip);
    private readonly fabulouslyRichRank = this.createUI(ProxyLayerActivityFabulously);
    private readonly fabulouslyRichRankReward = this.createUI(FabulouslyRichRankReward);
    private readonly freeRecord = this.createUI(FreeRecord);

    /** `tabName`: the class of the tab's proxy. An open window opens anew there. */
    openACtivityMain(tabName?: string): void {
        // The name is compared first because continuityRound takes a run of 'continuityGift' for
        // granted. In round 2 the same request leads to another tab: 'ActivityContinuityGiftNew'.
        const isSecond = tabName === 'ProxyTabActivityContinuityGift' && continuityRound() === 2;
        this.activityMain.unload();
        this.activityMain.load(isSecond ? 'ActivityContinuityGiftNew' : tabName);
    }

    openWelfareMain(tabName?: string): void {
        const { ModelServer } = DI.ModelMgr;
        const isPack = tabName === 'ProxyTabActivitySuper';
        // Returns before the unload and without a tip, so a welfare window that is already open
        // stays as it is.
        if (isPack && !ModelServer.getIsSeverActivityOpen(enumActivityOpen.daily_sign_1)) return;
        this.welfareMain.unload();
        this.welfareMain.load(tabName);
    }

    openFabulouslyRichRank(): void {
        // runOf gives nothing outside a run; then the player reads a tip and no window is loaded.
        if (DI.ModelMgr.ModelActivity.runOf('fabulouslyRich')) this.fabulouslyRichRank.load();
        else DI.showTip(FW.G_W('活动未开启'));
    }
    openFabulouslyRichRankReward(): void {
        this.fabulouslyRichRankReward.load();
    }

    openFreeRecord(): void {
        this.freeRecord.load();
    }
}
