import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { NetSocket } from '#framework/net/NetSocket';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import { host } from '#platform/host/host';
import { Stage, type Key } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';
import type { CmdGoods, CmdRoleOfflineBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import type { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { Moment } from '#app/game/uiBase/showMoment';
import type { CmdDrawcardTypeEnum } from '#app/generated/netProto/CmdInterface';
import { ProxyLayerHeroDrawCardGet } from '#app/game/ctrl/heroZhaomu/LayerHeroDrawCardGet';
import { FloatingTips, TIP_TIME } from './FloatingTips';
import { GainEffects } from './GainEffects';
import { LayerBuildGetTip, ProxyBuildGetTip } from './LayerBuildGetTip';
import { ConnectFail } from './LayerConnectFail';
import { type RewardParams, heroesAmong, ProxyRewardGet } from './LayerRewardGet';
import { RewardSee, type RewardSeeParams } from './LayerRewardSee';
import { ProxyTip, type TipParams } from './LayerTip';
import { ProxyGameRule } from './PanelGameRule';
import { ProxyGM } from './test/LayerGM';
import { ProxyTestPool } from './test/LayerTestPool';
import { ViewScrollNotice } from './ViewScrollNotice';

/** Tells the player something: tips that float by, questions, rewards, announcements. */
export class CtrlTip extends CtrlBehavior {
    static override readonly __cname = 'CtrlTip';

    /** Parts that were asked for again, though the line was there. */
    private readonly retried = new Set<string>();
    private readonly gm = this.createUI(ProxyGM);
    private readonly testPool = this.createUI(ProxyTestPool);
    readonly rewardGet = this.createUI(ProxyRewardGet);
    private readonly rewardSee = this.createUI(RewardSee);
    readonly LayerTip = this.createUI(ProxyTip);
    private readonly buildGetTip = this.createUI(ProxyBuildGetTip);
    private readonly connectFail = this.createUI(ConnectFail);
    private readonly heroDrawCardGet = this.createUI(ProxyLayerHeroDrawCardGet);

    private readonly floating = new FloatingTips();
    private readonly gains = new GainEffects();
    private _scrollNotice: ViewScrollNotice | undefined;

    constructor() {
        super();
        GameLayer.ruleProxy = ProxyGameRule;
        NetSocket.msgEventProxy.addListener('errorTips', this, this.showTipsNetError);
        NetSocket.msgEventProxy.addListener('CmdNoticeBroMsg', this, this.onNoticeBroMsg);
        NetSocket.msgEventProxy.addListener('CmdRoleOfflineBroMsg', this, this.onRoleOffline);
        Stage.current.onKey(this.onKey, this);
    }

    override exit(): void {
        this._scrollNotice?.destroy();
        this._scrollNotice = undefined;
    }

    // ---- tips that float by

    showTip(text: string): void {
        void this.floating.showTip(text);
        // Whoever reads something as soon as he has tapped reads why it can't be.
        if (Stage.current.touches.isClicking) DI.CtrlMgr.CtrlAudio.tell('refuse');
    }
    /** Something is done; or, with `done` false, could be done now. */
    showTaskFinishTip(text: string, done = true): void {
        void this.floating.showTaskFinishTip(text, done);
    }
    showTipsUseSucess(): void {
        this.showTip(FW.G_W('使用成功'));
    }
    showNotOpen(): void {
        this.showTip(FW.G_W('功能未开启，敬请期待！！！'));
    }
    showTipsNetError({ content }: { content: string }): void {
        this.showTip(content);
        DI.CtrlMgr.CtrlAudio.tell('refuse');
    }

    /** What a won fight has brought. */
    showPopReward(rewards: readonly CmdGoods[]): void {
        void this.floating.popReward(rewards);
    }

    /** A hero's power has changed by so much. */
    showHeroPowerAddTips(delta: string): void {
        if (BigNum.isEqualTo(delta, 0)) return;
        const isMore = BigNum.isGreaterThan(delta, 0);
        void this.floating.rise('ui://提示/组件_提示_英雄战力提升', (tip) => {
            tip.setSelectedPage('类型', isMore ? '增加' : '减少');
            tip.tm('text_add').text = isMore ? `+${delta}` : delta;
        });
    }

    /** The income of the city, and how much of it is new since a building grew. */
    showBuildingLevelUpTip(buildingId: number): void {
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const total = subBuildingProduce.getAllBuildProduce();
        const gain = BigNum.minus(total, subBuildingProduce.getAllBuildProduce(buildingId));
        void this.floating.rise('ui://建筑系统/组件_建筑升级提示', (tip) => {
            tip.tm('text_totalProduce').setVar('income', BigNum.shortNum(total)).flushVars();
            tip.tm('text_add').text = `+${BigNum.shortNum(gain)}`;
        });
    }

    // ---- dialogs

    showPanelTip(params: TipParams): void {
        this.open(this.LayerTip, params);
    }

    /**
     * One part of the game can't be had: the player may do without it, or try again. If that has failed though the line was
     * there, only a new beginning helps: some browsers remember what has failed once.
     */
    async showLost(part: string, retry: () => void): Promise<void> {
        const why = await DI.mainccCom.moduleMgr.whyLost();
        const hasLine = why !== '网络连接不上';
        const isAnew = why === '游戏有了新版本' || (hasLine && this.retried.has(part));
        this.showPanelTip({
            tip: StringUtil.format(FW.G_W(isAnew ? '{0}，这里要重新进入游戏才能打开。' : '{0}，这里暂时打不开。'), why),
            isDouble: true,
            btn1Text: FW.G_W('先玩别的'),
            btn2Text: FW.G_W(isAnew ? '重新进入' : '重试'),
            rightCallback: () => {
                if (isAnew) return host.restart();
                if (hasLine) this.retried.add(part);
                retry();
            },
        });
    }

    /** `callback` is called when the player has closed the dialog. */
    showConnectFail<C extends object>(callback: (this: C) => void, caller: C): void {
        this.connectFail.load();
        this.connectFail.setCloseCallBack(callback, caller);
    }

    /** Who another player is. */
    showPlayerInfo(roleId: number): void {
        void DI.CtrlMgr.getCtrlMainWorld((world) => world.mainCityPlayerInfo.load(roleId));
    }

    showRewardGet(tlCmdGoods: readonly CmdGoods[], head?: effectHeadType, isNoEffect = false): void {
        if (tlCmdGoods.length) this.reward({ tlCmdGoods, effectHeadType: head, isNoEffect });
    }
    /** One of the moments that the game makes much of, with what it brings. */
    showMoment(moment: Moment, tlCmdGoods: readonly CmdGoods[] = []): void {
        this.reward({ tlCmdGoods, moment });
    }
    /** What a draw has given. */
    showRewardGet10Card(list: readonly CmdGoods[], _percen?: unknown, isNoEffect = false): void {
        if (list.length) this.reward({ tlCmdGoods: list, isNoEffect, isCard: true });
    }
    /** Plays the results of a recruitment; a repeated one in the screen that is open. */
    showHeroDrawCardGet(type: CmdDrawcardTypeEnum, rewards: readonly CmdGoods[]): void {
        if (this.heroDrawCardGet.isLoad) this.heroDrawCardGet.setData({ type, rewards });
        else this.heroDrawCardGet.load({ type, rewards });
    }
    /** What there is more than usual is marked. */
    showRewardGetMayCrit(reward: readonly CmdGoods[], normal: readonly CmdGoods[]): void {
        this.reward({ tlCmdGoods: reward, normal });
    }
    showGoodGetFree(cmdGood?: CmdGoods): void {
        if (cmdGood) this.showRewardGet([cmdGood], effectHeadType.miandan);
    }
    /** Whether new heroes are presented once these rewards have been shown. */
    checkShowHeroEff(rewards: readonly CmdGoods[]): boolean {
        return heroesAmong(rewards).length > 0;
    }
    /** What there is to win. */
    showRewardSee(params: RewardSeeParams): void {
        this.open(this.rewardSee, params);
    }
    /** Shows a new building, after those that are being shown. */
    showGetBuliding(buildingId: number): void {
        LayerBuildGetTip.OPEN_LIST.push(buildingId);
        this.showBuildGet();
    }
    /** Shows the buildings whose ids are in `LayerBuildGetTip.OPEN_LIST`. */
    showBuildGet(): void {
        this.buildGetTip.load();
    }

    private reward(params: RewardParams): void {
        this.open(this.rewardGet, { ...params, asked: TimeUtil.LocalNow() });
    }

    /** While one is open, the next lies above it: neither loses its answer. */
    private open<Params>(proxy: GameLayerProxy<Params>, params: Params): void {
        let free = proxy;
        if (proxy.isLoad) {
            free = new (proxy.constructor as new () => GameLayerProxy<Params>)();
            free.isNeedDestroyed = true;
        }
        free.load(params);
    }

    // ---- what the player gains

    showShouJiAni(...args: Parameters<GainEffects['showShouJiAni']>): Promise<boolean> {
        return this.gains.showShouJiAni(...args);
    }
    showFlyResToPos(...args: Parameters<GainEffects['showFlyResToPos']>): Promise<boolean> {
        return this.gains.showFlyResToPos(...args);
    }
    playFlyShopGoodItem(...args: Parameters<GainEffects['playFlyShopGoodItem']>): void {
        void this.gains.playFlyShopGoodItem(...args);
    }
    showGrowth(lot: Obj): void {
        void this.gains.showGrowth(lot);
    }
    showResNumAni(...args: Parameters<GainEffects['showResNumAni']>): void {
        void this.gains.showResNumAni(...args);
    }

    // ---- announcements

    /** Lets those that the backstage has sent run across the screen. */
    updateAndStartScrollNotice(): void {
        this._scrollNotice ??= new ViewScrollNotice(FW.FairyMgr.createCom('ui://提示/组件_滚动公告')!);
        this._scrollNotice.setNotices(DI.ModelMgr.ModelPublicData.getScrollNotice().map(({ content }) => content));
    }
    get isNoticeRunning(): boolean {
        return !!this._scrollNotice?.isSeen;
    }
    clearAllNotice(): void {
        this._scrollNotice?.clearAllNotice();
    }
    clearTimeNotice(): void {
        this._scrollNotice?.clearTimeNotice();
    }
    justClearTimeNotice(): void {
        this._scrollNotice?.justClearTimeNotice();
    }
    checkNotice(): void {
        this._scrollNotice?.checkNotice();
    }

    private async onNoticeBroMsg(): Promise<void> {
        const stay = DI.GameStateMgr.enterGameStateTimes;
        await DI.ModelMgr.ModelPublicData.getNoticeInfo();
        if (stay === DI.GameStateMgr.enterGameStateTimes) this.updateAndStartScrollNotice();
    }

    // ---- what else it hears

    private onRoleOffline({ type }: CmdRoleOfflineBroMsg): void {
        if (type === 1) {
            void this.tellOfOtherLogin();
            // The other login has ended this one's.
            DI.CtrlMgr.CtrlLogin.logInAnew();
        } else DI.GameStateMgr.switchToLogin();
        DI.SDKMgr.loginOut();
        DI.CtrlMgr.CtrlLoading.closeLoadingView();
    }

    /** At once, and at the login once more: there it waits for players who have put their phone away. */
    private async tellOfOtherLogin(): Promise<void> {
        const tip = FW.G_W('该账号在其它地方登录');
        this.showTip(tip);
        await FW.Task.delay(TIP_TIME);
        await FW.Task.waitUntil(() => UIMgr.instance.checkProxyByName('Login'));
        this.showPanelTip({ tip });
    }

    /** Alt and G open the developers' panel. */
    private onKey({ code, down, alt, ctrl, shift }: Key): void {
        if (down && code === 'KeyG' && alt && !ctrl && !shift) this.showGM();
    }
    showGM(): void {
        this.gm.load();
    }
    showTestPool(): void {
        this.testPool.load();
    }
}
