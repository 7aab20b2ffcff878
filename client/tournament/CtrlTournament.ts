import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestBattleReportInfo } from '#app/generated/requestMsg/RequestBattleMsg';
import { LATE } from '#app/game/model/tournament/ModelTournament';
import { GROUP_ROUNDS, groupsOf, stateAt, TournamentState } from '#app/game/model/tournament/tournamentRules';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';
import { TournamentEight } from './LayerTournamentEight';
import { TournamentEnroll } from './LayerTournamentEnroll';
import { type GroupParams, TournamentFightingView } from './LayerTournamentFightingView';
import { TournamentChooseHero } from './PanelTournamentChooseHero';
import { type SelectParams, TournamentSelectHero } from './PanelTournamentSelectHero';
import { TournamentWager } from './PanelTournamentWager';

const BEFORE_SWITCH = 1500;

/** The tournament: follows the clock, and keeps the one of its three screens open that fits. */
export class CtrlTournament extends CtrlBehavior {
    static override readonly __cname = 'CtrlTournament';
    private readonly tournamentEnroll = this.createUI(TournamentEnroll);
    private readonly tournamentFightingView = this.createUI(TournamentFightingView);
    private readonly tournamentEight = this.createUI(TournamentEight);
    /** Whether the open screen may change by itself: until the player chooses what he sees. */
    isJumpView = true;
    private toolSet: ToolSet | undefined;
    private isSwitching = false;

    override afterEnterGame(): void {
        this.setupTimer();
    }

    override exit(): void {
        this.toolSet?.destroy();
        this.toolSet = undefined;
        this.isSwitching = false;
    }

    private setupTimer(): void {
        this.toolSet ??= ToolSet.createToolSet();
        this.toolSet.removeAllTimer();
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateTime();
    }

    private get model() {
        return DI.ModelMgr.ModelTournament;
    }

    // ---- the phases of the day

    updateTime(): void {
        const { model } = this;
        model.tournamentState = model.isToday
            ? stateAt(TimeUtil.now() - LATE, model.hours, model.tournamentState)
            : TournamentState.NoOpen;
        if (this.isOutdated) this.updateShowingLayer();
    }

    /** The open one of the three screens. */
    private get layer() {
        return [this.tournamentEnroll, this.tournamentFightingView, this.tournamentEight].find(({ isLoad }) => isLoad);
    }

    /** The screen that the present state calls for. */
    private get layerNow() {
        switch (this.model.tournamentState) {
            case TournamentState.Preparing:
            case TournamentState.fighting:
                return this.tournamentFightingView;
            case TournamentState.finals:
                return this.tournamentEight;
            default:
                return this.tournamentEnroll;
        }
    }

    /** Another screen is wanted. Nobody is called away from a replay. */
    private get isOutdated(): boolean {
        const { layer } = this;
        return this.isJumpView && !!layer?.isVisible && layer !== this.layerNow;
    }

    /** Turns to the right screen in a moment, unless the player has left meanwhile. */
    updateShowingLayer(): void {
        if (this.isSwitching) return;
        this.isSwitching = true;
        this.toolSet!.addDelay(BEFORE_SWITCH, () => {
            this.isSwitching = false;
            if (this.isOutdated) void this.openLayer();
        });
    }

    // ---- screens

    async openLayer(): Promise<void> {
        const { model } = this;
        if (!model.isMillilyOpen) return DI.showTip(FW.G_W('军衔达到上尉后开启'));
        model.watch();
        if (!(await model.askTopThree())) return;
        if (this.layerNow === this.tournamentFightingView) this.openLayerTournamentFightingView();
        else if (this.layerNow === this.tournamentEight) this.openLayerTournamentEight();
        else this.openLayerTournamentEnroll();
    }

    openLayerTournamentEnroll(): void {
        this.closeLayer();
        this.tournamentEnroll.load();
    }

    /** Without a group it is the player's own, in the round that is fought. */
    openLayerTournamentFightingView(params?: GroupParams): void {
        this.closeLayer();
        this.tournamentFightingView.load(params);
    }

    openLayerTournamentEight(): void {
        this.closeLayer();
        this.isJumpView = false;
        this.tournamentEight.load();
    }

    closeLayer(): void {
        this.layer?.unload();
    }

    /** Plays a fight over the open screen. */
    async watchMatch(battleId: string): Promise<void> {
        const reply = await this.ask(RequestBattleReportInfo, { battleId });
        if (!reply) return;
        const battle = await DI.CtrlMgr.getCtrlBattle();
        battle.showRecord(enumBattleType.tournament, reply.tlCmdBattleWrap);
    }

    // ---- panels of the open screen

    openPanelTournamentChoose(): void {
        const { isApply = 0, heroIds = [] } = this.model.tournamentTopInfo ?? {};
        if (isApply || heroIds.length) this.layer?.addPanel(TournamentChooseHero);
        else DI.showTip(FW.G_W('未报名'));
    }

    openPanelTournamentSelectHero(params: SelectParams): void {
        this.layer?.addPanel(TournamentSelectHero, params);
    }

    /** What each place brings: those who go out in the same round, and on the same place of their groups, share one. */
    openPanelTournamentReward(): void {
        if (!this.layer) return;
        let last = 0;
        const rows = DI.Ref.RefMgrtournamentAward.getRefAll().map(({ level, rewards }) => {
            const first = last + 1;
            last += level > GROUP_ROUNDS ? 1 : groupsOf(level, DI.Ref);
            return { index: [first, last], reward: rewards };
        });
        const { desc } = DI.Ref.RefMgrgameRule.getRef('key', 'tournamentAward');
        DI.CtrlMgr.CtrlCampaign.rankReward.load({ hint: desc, rows, place: 0 });
    }

    openPanelTournamentWager(player: CmdTournamentRoleInfo): void {
        this.layer?.addPanel(TournamentWager, player);
    }

    /** The player has made his bet. */
    showWager(): void {
        void this.tournamentEight.ui?.askAnew('quietly');
    }
}
