import type { Timer } from '#framework/base/Timer';
import { FW } from '#framework/FW';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { fitToStage } from '#framework/layer/stagePlaces';
import { Stage } from '#platform/stage/Stage';
import { frameBudget } from '#platform/stage/frameBudget';
import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { BattleECSBase } from './BattleECSBase';

/** A battlefield that isn't there after so many milliseconds won't come. */
const LOADING_LIMIT = 30_000;

/** Opens a battlefield, behind a loading view until everybody stands on it. */
export abstract class GameBattleProxy<Params, Battle extends BattleECSBase<Params>> extends GameLayerProxy<Params> {
    static override readonly __cname: string = 'GameBattleProxy';

    /** As long as it is open. */
    battleECS: Battle | undefined;
    private limit: Timer | undefined;

    protected abstract createBattle(): Battle;

    /** Takes the place of a battle that is still shown. */
    override load(params: Params): boolean {
        if (this.isLoad) this.unload();
        const { CtrlLoading } = DI.CtrlMgr;
        CtrlLoading.showLoadingView();
        CtrlLoading.autoUpdateLoadingView(30, 1, 96);
        DI.toolSet.removeDelay(this.limit);
        this.limit = DI.toolSet.addDelay(LOADING_LIMIT, this.giveUp, this);
        return super.load(params);
    }

    private giveUp(): void {
        DI.showTip(FW.G_W('战场加载失败，请稍后再试'));
        this.endLoading();
        this.unload();
    }

    private endLoading(): void {
        DI.toolSet.removeDelay(this.limit);
        this.limit = undefined;
        DI.CtrlMgr.CtrlLoading.closeLoadingView();
    }

    override init(): void {
        this.battleECS = this.createBattle();
        this.battleECS.onReady = () => this.endLoading();
    }

    override release(): void {
        if (this.limit) this.endLoading();
        this.battleECS?.destroy();
        this.battleECS = undefined;
        DI.CtrlMgr.CtrlAudio.playSceneBgm();
        void this.clearAnis();
    }

    /** A battle needs many pictures that nothing else does. */
    private async clearAnis(): Promise<void> {
        await frameBudget.next();
        SoldierAni.removeBattleSoldierRes();
        for (const address of DI.Ref.getSetAllSkillEffectAni()) {
            await frameBudget.next();
            FairyMgr.instance.clearCacheByUrl(address);
            FairyMgr.instance.removeUnUsedByUrl(address);
        }
    }
}

/** The screen of a battlefield: as large as the stage, whatever lies below it. */
export abstract class SceneBattleBase<Params> extends GameLayer.of('ui://战场/组件_战斗场景')<Params> {
    static override readonly __cname: string = 'SceneBattleBase';

    declare proxy: GameBattleProxy<Params, BattleECSBase<Params>>;

    override getIsFull(): boolean {
        return true;
    }
    override whenFullEffectEverything(): boolean {
        return true;
    }
    override getHasBackground(): boolean {
        return false;
    }
    /** On a wide window the field shows beside a full screen. */
    override isFullEffectShow(): boolean {
        return Stage.current.width <= Stage.current.designWidth;
    }

    protected override fitContainer(): void {
        fitToStage(this.container);
    }

    override onViewResize(): void {
        super.onViewResize();
        this.proxy.battleECS?.fit();
    }

    /** Under a full screen the fight goes on, unseen and unheard. */
    override onVisibleChanged(): void {
        this.proxy.battleECS?.setVisible(this.isVisible);
    }

    override async enterAsync(params: Params): Promise<void> {
        await this.proxy.battleECS!.initWrap(this.com, params);
    }

    override async releaseAsync(): Promise<void> {
        await this.proxy.battleECS?.takeDown();
    }
}
