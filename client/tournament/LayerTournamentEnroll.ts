/*
 * Shows the winners of the last tournament and the button for signing up or setting the line-up.
 * Everything is drawn from the model's top info: init draws what is already there, and each answer
 * draws it again. A timer rewrites the countdown every second and compares the present phase with
 * the one last asked for, asking the server anew when it has changed. The buttons go through the
 * controller, which opens the panels and the other screens.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestTournamentSignUp, RequestTournamentWorship } from '#app/generated/requestMsg/RequestTournamentMsg';
import { TournamentState } from '#app/game/model/tournament/tournamentRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { bindRounds, EIGHT, HALL, selectRound } from './roundBar';

/**
 * Picture for a winner whose avatar matches no hero in the tables.
 */
const NOBODY = 'img_icon_hero_half_0.png';
/**
 * Values of isApply. 0 is a player who has not signed up; 1 lets the button lead to the line-up; 2
 * switches the button off.
 */
const [ENROLLED, LINED_UP] = [1, 2];

/** The hall of the tournament: who has won last and can be worshipped, and the way into the next one. */
export class LayerTournamentEnroll extends GameLayer.of('ui://王者争霸/组件_争霸_大厅') {
    static override readonly __cname = 'LayerTournamentEnroll';
    protected override readonly _ruleKey = 'arenaRegistration';
    /** What the day had reached when the server was asked. */
    private seen = '';
    /**
     * Keeps the tick from asking again while an answer is awaited.
     */
    private isAsking = false;

    override init(): void {
        const { com } = this;
        com.tm('list').init(this, this.listItemRenderer);
        com.tm('组件_报名组件.按钮_报名').setClick(this.onClickEnroll, this);
        bindRounds(com.tm('组件_底部'), this, (tab) => this.seeLevel(tab));
        selectRound(com.tm('组件_底部'), HALL);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Set before the first tick, so that the timer asks only when the phase changes after
        // opening.
        this.seen = this.phase;
        this.updateView();
        this.updateDelay();
    }

    /** How the player stands, and who has won last. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Read before the wait: if the phase changes meanwhile, the older one is stored and the
        // next tick asks again.
        const { phase } = this;
        this.isAsking = true;
        const reply = await this.model.askTopThree(how);
        this.isAsking = false;
        // seen stays as it was here, so a changed phase is asked for again.
        if (!reply || !this.isValid) return false;
        this.seen = phase;
        this.updateView();
        this.model.celebrate();
        return true;
    }

    private get model() {
        return DI.ModelMgr.ModelTournament;
    }
    private get topInfo() {
        return this.model.tournamentTopInfo;
    }

    updateView(): void {
        const { com } = this;
        // The defaults let the hall be drawn before any top info is there: an empty list and a
        // player who has not signed up.
        const { tlCmdTournamentRoleInfo = [], periodTime = 0, isApply = 0 } = this.topInfo ?? {};
        com.setSelectedPage('届数', tlCmdTournamentRoleInfo.length ? '其他' : '首次');
        com.tm('文本_届').setVar('num', periodTime).flushVars();
        com.tm('list').update(tlCmdTournamentRoleInfo);
        const entry = com.tm('组件_报名组件');
        entry.setSelectedPage('报名', isApply ? '已报名' : '未报名');
        entry.tm('按钮_报名').title = isApply ? FW.G_W('布阵') : FW.G_W('报名');
        const isOpen = this.model.tournamentState === TournamentState.SignIn;
        // Two separate rules: a player who has signed up can press until his line-up is set
        // (isApply 1 yes, 2 no), whatever the state; anyone else only while sign-up is open.
        entry.tm('按钮_报名').enabled = isApply ? isApply !== LINED_UP : isOpen;
    }

    listItemRenderer(index: number, item: Com<'ui://王者争霸/组件_争霸_三强'>, player: CmdTournamentRoleInfo): void {
        const hero = DI.Ref.RefMgrhero.getRef('resId', Number(player.avatar));
        item.setSelectedIndex('名次', index);
        item.tm('hero.hero_icon').url = ResourceMgr.handlePath(hero?.image ?? NOBODY);
        item.tm('infactPower_imgfont').text = player.fightPower;
        item.tm('文本_玩家名字').text = player.name;
        item.tm('icon_force').url = DI.Ref.RefMgrforce.getRef('id', player.force)?.icon2 ?? '';
        // Read from the model and not from the row, so all rows change together; the request
        // behind the button names no player either.
        item.setSelectedPage('膜拜', this.model.isWorshipped ? '完成' : '未完成');
        item.tm('按钮_膜拜').setClick(this.onClickWorship, this);
    }

    // ---- once a second

    private get phase(): string {
        // Changes with the state and also when the end of the top three fights passes, so that the
        // new winners are fetched even if the state stays the same.
        const { tournamentState, topThreeMatchEndTime } = this.model;
        return `${tournamentState} ${TimeUtil.now() >= topThreeMatchEndTime}`;
    }

    private updateDelay(): void {
        this.com.tm('组件_报名组件.文本_倒计时').text = this.enrolmentInWords();
        // Without an answer it asks again in a second.
        if (this.phase !== this.seen && !this.isAsking) void this.askAnew('quietly');
    }

    private enrolmentInWords(): string {
        // Go by the use and not by the names: below, startEnrollTime is where the countdown to the
        // close of sign-up ends, and endEnrollTime is where the countdown to the first fights
        // ends.
        const { isFighting, isToday, startEnrollTime, endEnrollTime, tournamentState } = this.model;
        if (isFighting) return FW.G_W('[color=#f5b64a]比赛进行中[/color]');
        const now = TimeUtil.now();
        const opens = TimeUtil.getDayHourTime(startEnrollTime, 0);
        // Three cases in this order: sign-up is still to come, it is over and today's fights are
        // near, or it is running. The first must be tested first, as the last one takes whatever
        // is left.
        const [text, until] =
            now < opens
                ? [FW.G_W('距下届报名：{0}'), opens]
                : isToday && tournamentState === TournamentState.Preparing
                  ? [FW.G_W('距比赛开始：{0}'), endEnrollTime]
                  : [FW.G_W('距报名截止：{0}'), startEnrollTime];
        // Milliseconds to whole seconds, rounded down: 3,725,900 ms count as 3725.
        const time = TimeUtil.timeSec2HMSStr4(Math.floor((until - now) / 1000), true);
        return StringUtil.format(text, `[color=#f5b64a]${time}[/color]`);
    }

    // ---- buttons

    /** Whoever has entered already comes to his line-up. */
    private async onClickEnroll(): Promise<void> {
        const ctrl = await DI.CtrlMgr.getCtrlTournament();
        if (this.topInfo?.isApply === ENROLLED) return ctrl.openPanelTournamentChoose();
        if (this.model.tournamentState !== TournamentState.SignIn) {
            return DI.showTip(FW.G_W('秋季0:00-19:00才可报名'));
        }
        if (!(await this.ask(RequestTournamentSignUp))) return;
        // Has to come before the panel: openPanelTournamentChoose reads isApply from the top info
        // and would still find the player not signed up.
        await this.askAnew('quietly');
        DI.showTip(FW.G_W('报名成功'));
        // The screen may have been closed during the waits; the panel would then belong to another
        // one.
        if (this.isValid) ctrl.openPanelTournamentChoose();
    }

    private async onClickWorship(): Promise<void> {
        const reply = await this.ask(RequestTournamentWorship);
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Written into the model's own top info, so that the redraw below works from the new time
        // without another request.
        if (this.topInfo) this.topInfo.worshipTime = TimeUtil.now();
        this.updateView();
    }

    async seeLevel(tab: number): Promise<void> {
        const ctrl = await DI.CtrlMgr.getCtrlTournament();
        // Set before the checks, so any press on the bar, even one that ends in a hint, stops the
        // clock from changing the screen.
        ctrl.isJumpView = false;
        const { tlCmdTournamentRoleInfo = [], roundLocation = [] } = this.topInfo ?? {};
        // No winners means no earlier tournament, and so no rounds to look back on.
        if (!tlCmdTournamentRoleInfo.length) return DI.showTip(FW.G_W('尚未开启'));
        if (tab === HALL) return;
        if (tab === EIGHT) return ctrl.openLayerTournamentEight();
        // The player's own group in that round, or the first group if he had none.
        ctrl.openLayerTournamentFightingView({ round: tab, position: roundLocation[tab] || 1 });
    }
}

export const TournamentEnroll = GameLayerProxy.of('TournamentEnroll', LayerTournamentEnroll);
