/*
 * Shows the knockout tree of the last three rounds, filled from the model's top info and one group
 * answer per pairing. init lays out an empty tree and starts a timer; each second updateDelay
 * compares the stage due by the clock with the stage last drawn and asks again when they differ.
 * askServer refreshes the top info first, because the tree reads from it how many rounds have been
 * reached. A shared asking flag keeps the timer from starting a second request, and the controller
 * does the changing of screens, the replays and the betting panel.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdTournamentBattleInfo, CmdTournamentGroupRspMsg, CmdTournamentRoleInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestTournamentGroup } from '#app/generated/requestMsg/RequestTournamentMsg';
import { LATE } from '#app/game/model/tournament/ModelTournament';
import { groupsOf, takesBets, TournamentState } from '#app/game/model/tournament/tournamentRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { bindRounds, EIGHT, HALL, selectRound } from './roundBar';

type PlayerCom = Com<'ui://王者争霸/组件_争霸_选手'>;

/** The rounds of the finals, with the names of their players in the layout. */
const STAGES = [
    { round: 7, name: '八强', players: 8 },
    { round: 8, name: '四强', players: 4 },
    { round: 9, name: '决赛', players: 2 },
] as const;
/** Fights in all of them. */
const REPLAYS = 7;

/** The finals as a tree: who is still in, the fights to watch, and on whom the player bets. */
export class LayerTournamentEight extends GameLayer.of('ui://王者争霸/组件_争霸_八强') {
    static override readonly __cname = 'LayerTournamentEight';
    /** Players of the stage shown last. */
    private _rank = 0;
    /**
     * Role id of the player bet on, 0 while there is no bet. It marks that player in the tree and
     * decides whether a click opens the betting panel.
     */
    private wagerOn = 0;
    /**
     * Set while a request runs, so that the tick in updateDelay starts no other one.
     */
    private isAsking = false;
    /** Before the end: then the hall follows by itself. */
    private wasOpen = false;

    /**
     * Needs no answer yet: each place starts empty with a click that shows the hint, each line and
     * replay button starts hidden, and the answers fill them later.
     */
    override init(): void {
        const { com } = this;
        bindRounds(com.tm('组件_底部'), this, (tab) => this.seeLevel(tab));
        selectRound(com.tm('组件_底部'), EIGHT);
        for (const { name, players } of STAGES) {
            for (let i = 0; i < players; i++) {
                this.showPlayer(`${name}_${i}`);
                this.showWay(`${name}_${i}`, false);
            }
        }
        this.showPlayer('冠军');
        for (let i = 0; i < REPLAYS; i++) this.showReplay(i);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Taken once, on opening. A player who opens the tree after the end is therefore not sent
        // on to the hall by the timer.
        this.wasOpen = this.model.isToday && TimeUtil.now() < this._rankEightEndTime;
        this.updateDelay();
    }

    private get model() {
        return DI.ModelMgr.ModelTournament;
    }
    private get _rankEightEndTime(): number {
        return this.model.topThreeMatchEndTime;
    }
    private get isWagerTime(): boolean {
        return takesBets(TimeUtil.now(), this.model.clock, DI.Ref);
    }

    // ---- the tree

    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Read before the wait. If the next stage comes due while the answers are on their way,
        // _rank gets the older number and the next tick asks once more.
        const { playersLeft } = this;
        this.isAsking = true;
        // The order matters: require reads the top info, so that has to be asked for first.
        const isThere = !!(await this.model.askTopThree(how)) && (await this.require());
        this.isAsking = false;
        // Set on success only. After a failure it still differs from playersLeft, which is what
        // makes the timer try again.
        if (isThere) this._rank = playersLeft;
        return isThere;
    }

    /** Fills the stages that are reached; false when an answer is missing. */
    private async require(): Promise<boolean> {
        const reached = this.model.tournamentTopInfo?.roundLocation.length ?? 0;
        // With 8 rounds reached, rounds 7 and 8 are asked for and the final is not. The filter
        // keeps the front of the list, so the index of an answer is also its index in STAGES.
        const stages = STAGES.filter(({ round }) => round <= reached);
        const replies = await Promise.all(stages.map(({ round }) => this.groupsOfRound(round)));
        // groupsOfRound drops failed answers, so a short list means that a group is missing.
        // Stopping here leaves the tree as it was instead of half drawn, with places shifted.
        if (!this.isValid || replies.some((groups, i) => groups.length < groupsOf(stages[i]!.round, DI.Ref)))
            return false;
        // Counts on through the stages: four fights of the first stage take buttons 0 to 3, the
        // next two 4 and 5, the final 6.
        let replay = 0;
        for (const [i, groups] of replies.entries()) {
            const { name } = STAGES[i]!;
            for (const [group, { tlCmdTournamentRoleInfo: players, tlCmdTournamentBattleInfo }] of groups.entries()) {
                const [battle] = tlCmdTournamentBattleInfo;
                players.forEach((player, side) => {
                    // Two places for each group: side 1 of the third group (group 2) is place 2 *
                    // 2 + 1 = 5.
                    const place = `${name}_${2 * group + side}`;
                    // Without a battle loserOf gives 0, so no player with a positive id counts as
                    // out before the fight.
                    const isOut = loserOf(battle) === player.roleId;
                    this.showPlayer(place, player, isOut);
                    this.showWay(place, !!battle && !isOut);
                });
                // The number moves on for a fight that has no result too, which keeps later
                // buttons on their own fights.
                this.showReplay(replay++, battle);
            }
        }
        // Index 2 is the final. Before it is reached, or before it has a result, the champion
        // stays undefined and his place is shown empty.
        const [final] = replies[2]?.[0]?.tlCmdTournamentBattleInfo ?? [];
        const champion = final && (final.win ? final.atkCmdTournamentRoleInfo : final.defCmdTournamentRoleInfo);
        this.com.setSelectedPage('冠军', champion ? '有' : '无');
        this.showPlayer('冠军', champion);
        return true;
    }

    private async groupsOfRound(round: number): Promise<CmdTournamentGroupRspMsg[]> {
        // Group ids count from 1. Promise.all keeps their order, and the tree places depend on it.
        const ids = Array.from({ length: groupsOf(round, DI.Ref) }, (_, i) => i + 1);
        const replies = await Promise.all(ids.map((id) => this.ask(RequestTournamentGroup, { round, id }, 'quietly')));
        // An answer with 0, or none at all, does not wipe a bet that is already known.
        this.wagerOn = replies[0]?.roleId || this.wagerOn;
        return replies.filter((reply) => reply !== null);
    }

    private showPlayer(name: string, player?: CmdTournamentRoleInfo, isOut = false): void {
        const item = this.com.tmone<PlayerCom>(name);
        item.setSelectedPage('选手', player ? '有' : '无');
        item.setSelectedPage('出局', isOut ? '是' : '否');
        item.setSelectedPage('押注', player && player.roleId === this.wagerOn ? '是' : '否');
        item.setSelectedPage('自己', player?.roleId === DI.CacheMgr.getCmdRole()?.id ? '是' : '否');
        // Set before the early return below, so that an empty place answers a click with the hint.
        item.setClick(() => (player ? this.onClickPlayer(player) : this.seeNotStartTip()), this);
        if (!player) return;
        item.tm('com_item_player').updateByCmdX(player);
        item.tm('文本_名字').text = player.name;
        item.tm('文本_战力').text = BigNum.shortNum(player.fightPower);
    }

    /** The line from a player to the next round, once he has won his way there. */
    private showWay(name: string, isWon: boolean): void {
        this.com.tmone<Com>(`线_${name}`).visible = isWon;
    }

    private showReplay(index: number, battle?: CmdTournamentBattleInfo): void {
        const button = this.com.tm(`按钮_回放_${index}`);
        button.visible = !!battle;
        if (!battle) return;
        button.setClick(() => void DI.CtrlMgr.getCtrlTournament((ctrl) => void ctrl.watchMatch(battle.reportId)), this);
    }

    seeNotStartTip(): void {
        DI.showTip(FW.G_W('比赛暂未开始'));
    }

    private onClickPlayer(player: CmdTournamentRoleInfo): void {
        // Once a bet is known, or outside the betting time, the same click shows the player's
        // details instead.
        if (this.isWagerTime && !this.wagerOn) {
            void DI.CtrlMgr.getCtrlTournament((ctrl) => ctrl.openPanelTournamentWager(player));
        } else if (player.roleId > 0) DI.CtrlMgr.CtrlTip.showPlayerInfo(player.roleId);
    }

    // ---- once a second

    private get stages() {
        const { model } = this;
        // Must stay in order of time: playersLeft and updateDelay both take the first entry that
        // is still ahead.
        return [
            { label: FW.G_W('八强开战'), at: model.getTopEightFightTime(), players: 8 },
            { label: FW.G_W('半决赛'), at: model.getTopFourFightTime(), players: 4 },
            { label: FW.G_W('决赛'), at: model.getTopTwoFightTime(), players: 2 },
        ];
    }

    /** Players of the stage that is fought; afterwards one. */
    private get playersLeft(): number {
        // A clock that runs LATE behind: a stage counts as current until LATE has passed since its
        // start, and only then is the tree asked for again. The countdown in updateDelay uses the
        // real time.
        const since = TimeUtil.now() - LATE;
        return (this.model.isToday && this.stages.find(({ at }) => at > since)?.players) || 1;
    }

    updateDelay(): void {
        const { com, model } = this;
        com.tm('文本_押注').visible = this.isWagerTime && !this.wagerOn;
        const now = TimeUtil.now();
        const next = model.isToday ? this.stages.find(({ at }) => at > now) : undefined;
        // Whole seconds, rounded down: 90,500 ms left are shown as 90 seconds.
        const time = next ? TimeUtil.timeSec2HMSStr4(Math.floor((next.at - now) / 1000)) : '';
        com.tm('start_time')
            .setVar('label', next?.label ?? FW.G_W('已结束'))
            .setVar('time', time)
            .flushVars();
        if (this.isAsking || !this.enterFinsh) return;
        // Nobody is called away from a replay.
        if (this.wasOpen && this.isVisible && now > this._rankEightEndTime + 3000) void this.openHall();
        // Without an answer it asks again in a second.
        else if (this.playersLeft !== this._rank) void this.askAnew('quietly');
    }

    /**
     * The hall opens only after an answer. When the timer called and none came, the screen stays
     * and the next tick tries again.
     */
    private async openHall(): Promise<void> {
        this.isAsking = true;
        const reply = await this.model.askTopThree();
        this.isAsking = false;
        if (!reply || !this.isValid) return;
        (await DI.CtrlMgr.getCtrlTournament()).openLayerTournamentEnroll();
    }

    async seeLevel(tab: number): Promise<void> {
        if (tab === EIGHT) return;
        const ctrl = await DI.CtrlMgr.getCtrlTournament();
        const { tournamentState } = this.model;
        if (tab === HALL) {
            // While fights or finals are on, the hall stays closed to the player.
            if ([TournamentState.fighting, TournamentState.finals].includes(tournamentState)) {
                return DI.showTip(FW.G_W('尚未开启'));
            }
            ctrl.isJumpView = false;
            return this.openHall();
        }
        // The player has chosen for himself, so the controller's clock must no longer change the
        // screen.
        ctrl.isJumpView = false;
        ctrl.openLayerTournamentFightingView({ round: tab, position: 1 });
    }
}

/**
 * The result is told from the attacker's side: win means that the defender lost. 0 stands for no
 * battle.
 */
function loserOf(battle: CmdTournamentBattleInfo | undefined): number {
    if (!battle) return 0;
    return (battle.win ? battle.defCmdTournamentRoleInfo : battle.atkCmdTournamentRoleInfo).roleId;
}

export const TournamentEight = GameLayerProxy.of('TournamentEight', LayerTournamentEight);
