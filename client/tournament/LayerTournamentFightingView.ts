/*
 * Shows one group of one round: its table, its fights step by step and the time to the next fight.
 * seeLevel picks round and group, askServer fetches that group and updateView draws it, while the
 * tabs from EIGHT on lead to another screen. Tabs count from 0, but rounds and groups count from
 * 1, so the code keeps adding or taking away one. A timer compares the model's fight progress with
 * what was last seen, and follow then refreshes the group or moves on to the next round.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdTournamentBattleInfo, CmdTournamentRoleInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestTournamentGroup } from '#app/generated/requestMsg/RequestTournamentMsg';
import { goOn, groupsOf, inOrder, pairsOf, STEPS } from '#app/game/model/tournament/tournamentRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { bindRounds, EIGHT, HALL, selectRound } from './roundBar';

/** What the screen opens with. */
export interface GroupParams {
    /** From 0. */
    round: number;
    /** The number of the group. */
    position: number;
}

/** Rounds whose results are there when a tournament is over. */
const ALL_ROUNDS = 9;

/**
 * One pairing of a step. battle is absent until the fight has a result.
 */
interface Match {
    atk: CmdTournamentRoleInfo;
    def: CmdTournamentRoleInfo;
    battle?: CmdTournamentBattleInfo;
}

/** One group of a round: who leads it, how its fights went, and when the next ones begin. */
export class LayerTournamentFightingView extends GameLayer.of('ui://王者争霸/组件_争霸_分组')<GroupParams | undefined> {
    static override readonly __cname = 'LayerTournamentFightingView';
    protected override readonly _ruleKey = 'arenaRegistration';
    /** The round shown, from 1; 0 before the first. */
    private _page = 0;
    /**
     * Number of the group shown, from 1; 0 until seeLevel has opened a round.
     */
    private teamId = 0;
    /**
     * Kept in the order of the answer, because the pairings point into it by index. The ranking is
     * worked out apart from it for the table.
     */
    private players: readonly CmdTournamentRoleInfo[] = [];
    /**
     * One flat list, step after step, with the fights of each step in the order of its pairings.
     */
    private battles: readonly CmdTournamentBattleInfo[] = [];
    /** What the fights had reached when the server was asked. */
    private seen = { group: 0, step: 0 };
    private isAsking = false;

    override init(params?: GroupParams): void {
        const { com, model } = this;
        com.tm('list1').init(this, this.renderPlayer);
        com.tm('list2').init(this, this.renderStep);
        bindRounds(com.tm('组件_底部'), this, (tab) => {
            // The tab of the round already shown does nothing; tab 2 is round 3.
            if (tab + 1 !== this._page) void this.seeLevel(tab);
        });
        com.tm('选项_布阵').setClick(
            () => void DI.CtrlMgr.getCtrlTournament((ctrl) => ctrl.openPanelTournamentChoose()),
            this,
        );
        com.tm('选项_押注').setClick(() => DI.showTip(FW.G_W('秋季21:00-21:30才可押注')), this);
        com.tm('选项_奖励').setClick(
            () => void DI.CtrlMgr.getCtrlTournament((ctrl) => ctrl.openPanelTournamentReward()),
            this,
        );
        com.tm('btn_pageUp').setClick(() => this.upPage(false), this);
        com.tm('btn_pageDown').setClick(() => this.upPage(true), this);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Must be set before the first updateDelay, which would otherwise take the progress so far
        // for news and ask at once.
        this.seen = model.fightingGroupAndStep;
        const { group, step } = this.seen;
        // With the last step of a round the next groups are drawn.
        const page = step === STEPS - 1 ? group + 1 : group;
        // From round to tab: in round 3 at the last step, page is 4 and tab 3 opens. Before the
        // first round page is 0, and the lower bound keeps the tab at 0.
        void this.seeLevel(params?.round ?? Math.max(page - 1, 0));
        this.updateDelay();
    }

    private get model() {
        return DI.ModelMgr.ModelTournament;
    }
    private get roundLocation(): readonly number[] {
        // The player's own group for each round, with round 1 at index 0. Empty while there is no
        // top info.
        return this.model.tournamentTopInfo?.roundLocation ?? [];
    }

    // ---- which group

    private isOpen(tab: number): boolean {
        const { model } = this;
        // A full list belongs to a tournament that is over, so each round can be looked at on any
        // day.
        if (this.roundLocation.length === ALL_ROUNDS) return true;
        if (!model.isToday) return false;
        if (tab + 1 <= model.fightingGroupAndStep.group) return true;
        const now = TimeUtil.now();
        if (tab === 0) return now >= model.hours.open;
        // tab, read as a round from 1, is the round before the one wanted: tab 3 shows round 4 and
        // opens once the time of the last step of round 3 is past. Tabs beyond EIGHT wait for the
        // time of the final.
        return now > (tab > EIGHT ? model.getTopTwoFightTime() : model.getRoundFightTime(tab, STEPS));
    }

    async seeLevel(tab: number): Promise<void> {
        // A closed tab changes neither round nor group. The second call below is for tab 0 and so
        // cannot call itself again.
        if (!this.isOpen(tab)) {
            DI.showTip(FW.G_W('尚未开启'));
            // Opened from the hall for a round of the last tournament, when the next one has just begun.
            if (!this._page && tab) await this.seeLevel(0);
            return;
        }
        selectRound(this.com.tm('组件_底部'), tab);
        if (tab >= EIGHT) return this.leaveTo(tab);
        this._page = tab + 1;
        // A player without a group in this round sees the first one.
        this.teamId = this.roundLocation[tab] || 1;
        // A screen that has yet to open asks by itself.
        if (this.isEnter) await this.askAnew();
    }

    private async leaveTo(tab: number): Promise<void> {
        // Without an answer the player stays on this screen.
        if (!(await this.model.askTopThree()) || !this.isValid) return;
        const ctrl = await DI.CtrlMgr.getCtrlTournament();
        if (tab === HALL) ctrl.openLayerTournamentEnroll();
        else ctrl.openLayerTournamentEight();
    }

    /** To the group before or after, round and round. */
    private upPage(isDown: boolean): void {
        const total = groupsOf(this._page, DI.Ref);
        // Works from 0 and wraps round: with 8 groups, back from 1 gives (0 + 7) % 8 + 1 = 8, and
        // on from 8 gives (7 + 1) % 8 + 1 = 1. Going back adds total - 1, since the remainder of a
        // negative number would be negative.
        this.teamId = ((this.teamId - 1 + (isDown ? 1 : total - 1)) % total) + 1;
        void this.askAnew();
    }

    /** The players of the group, and their fights so far. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Both are still 0 if no tab was open on entering; the first group of the first round is
        // then asked for.
        const reply = await this.ask(RequestTournamentGroup, { round: this._page || 1, id: this.teamId || 1 }, how);
        if (!reply) return false;
        this.players = reply.tlCmdTournamentRoleInfo;
        this.battles = reply.tlCmdTournamentBattleInfo;
        this.updateView();
        return true;
    }

    // ---- what it shows

    updateView(): void {
        const { com, _page: page, players, battles } = this;
        com.tm('文本_届数轮数').setVar('n', this.model.editionShown).setVar('x', page).flushVars();
        com.tm('text_page').setVar('page', this.teamId).setVar('total', groupsOf(page, DI.Ref)).flushVars();
        com.tm('list1').update(inOrder(players, this.winners));
        const matches = pairsOf(page).map((pairs, step) =>
            pairs.map(([atk, def], i): Match => {
                // Position in the flat list: with two pairs a step, the second pair of the third
                // step is 2 * 2 + 1 = 5. Past the end it is undefined, which means not fought yet.
                const battle = battles[pairs.length * step + i];
                return { atk: players[atk]!, def: players[def]!, ...(battle && { battle }) };
            }),
        );
        com.tm('list2').update(matches);
    }

    /**
     * One role id for each finished fight, so a player's wins are the number of times his id
     * appears, and the length is the number of fights done.
     */
    private get winners(): number[] {
        return this.battles.map(
            ({ win, atkCmdTournamentRoleInfo: atk, defCmdTournamentRoleInfo: def }) => (win ? atk : def).roleId,
        );
    }

    private renderPlayer(
        index: number,
        item: Com<'ui://王者争霸/组件_争霸_积分'>,
        player: CmdTournamentRoleInfo,
    ): void {
        const { roleId, name, fightPower } = player;
        // Two fights in each step. Until all are done nobody is marked as going on, because the
        // order can still change.
        const isOver = this.winners.length === 2 * STEPS;
        const wins = this.winners.filter((id) => id === roleId).length;
        item.tm('文本_名次').text = String(index + 1);
        item.tm('com_item_player').updateByCmdX(player);
        item.tm('文本_名字').text = name;
        item.tm('文本_战力').text = BigNum.shortNum(fightPower);
        item.tm('文本_胜场').text = StringUtil.format(FW.G_W('{0}胜'), wins);
        item.setSelectedPage('自己', roleId === DI.CacheMgr.getCmdRole()?.id ? '是' : '否');
        item.setSelectedPage('晋级', isOver && index < goOn(this._page) ? '是' : '否');
        item.setClick(() => {
            if (roleId > 0) DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId);
        }, this);
    }

    private renderStep(step: number, item: Com<'ui://王者争霸/组件_争霸_场次'>, matches: readonly Match[]): void {
        item.tm('文本_场次').text = StringUtil.format(FW.G_W('第{0}场'), step + 1);
        // Steps count from 0 in the list and from 1 in the model's times.
        const time = TimeUtil.time2String2Time(this.model.getRoundFightTime(this._page, step + 1));
        // Cuts the seconds off the end: 20:05:00 becomes 20:05.
        item.tm('文本_时间').text = time.slice(0, -':00'.length);
        matches.forEach(({ atk, def, battle }, i) => {
            const match = item.tmone<Com<'ui://王者争霸/组件_争霸_对阵'>>(`对阵_${i}`);
            match.tm('文本_攻').text = atk.name;
            match.tm('文本_守').text = def.name;
            // win is told from the attacker's side, and no battle means not started.
            match.setSelectedPage('状态', battle ? (battle.win ? '攻胜' : '守胜') : '未开始');
            match.setClick(() => {
                if (battle) void DI.CtrlMgr.getCtrlTournament((ctrl) => void ctrl.watchMatch(battle.reportId));
                else DI.showTip(FW.G_W('比赛暂未开始'));
            }, this);
        });
    }

    // ---- once a second

    private updateDelay(): void {
        const { com, model, seen } = this;
        const now = TimeUtil.now();
        // The first time still ahead, so the list has to be in ascending order. On another day, or
        // after the last fight, the result is falsy and the text says that the fights are over.
        const next = model.isToday && model.tlFighttingTimes.find((at) => at > now);
        const time = next && `[color=#f5b64a]${TimeUtil.timeMillisecond2HMSStr(next - now)}[/color]`;
        com.tm('文本_倒计时').text = time ? StringUtil.format(FW.G_W('距下一场：{0}'), time) : FW.G_W('比赛已结束');
        const { group, step } = model.fightingGroupAndStep;
        if (group !== seen.group || step !== seen.step) void this.follow(group, step);
    }

    /** There are new fights. Whoever watches his own group goes with it into the next round. */
    private async follow(group: number, step: number): Promise<void> {
        // The tick keeps calling while the difference lasts, so a running request must turn the
        // later calls away.
        if (this.isAsking) return;
        this.isAsking = true;
        const reply = await this.model.askTopThree('quietly');
        this.isAsking = false;
        // Without an answer it asks again in a second.
        if (!reply || !this.isValid) return;
        // The old round is needed below and must be read before seen is overwritten. seen changes
        // only after an answer, which leaves the difference in place for the next try.
        const { group: before } = this.seen;
        this.seen = { group, step };
        // His own group in the round that was being fought. Whoever has paged to another group or
        // round stays there and only gets fresh results.
        const isOwn = this._page === before && this.teamId === this.roundLocation[before - 1];
        // Moves on only if the top info names a group for him in the new round. From round 3 to 4
        // this opens tab 3; a player who is out stays with his old group.
        if (isOwn && group > before && this.roundLocation[group - 1]) await this.seeLevel(group - 1);
        else await this.askAnew('quietly');
    }
}

export const TournamentFightingView = GameLayerProxy.of('TournamentFightingView', LayerTournamentFightingView);
