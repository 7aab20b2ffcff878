/*
 * Draws the force's rallies as a list of bosses, the details of the selected one, three reward
 * boxes and a countdown. askServer fills the shared state (level reached, boxes, rallies by
 * level), and the drawing methods only read it. Broadcasts then patch single rallies in the map,
 * while a timer redraws the times each second. Until the first reply has set the selected index,
 * updateView and drawTimes return at once, since without a selection there is no boss to read.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBandit, CmdBanditBroMsg, CmdBanditReward } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestBanditInfo,
    RequestBanditTakeReward,
    RequestBanditTeam,
} from '#app/generated/requestMsg/RequestBanditMsg';
import { RequestBattleBandit } from '#app/generated/requestMsg/RequestBattleMsg';
import { bosses } from '#app/game/model/main/rallyRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ForceConveneArmy } from './PanelForceConveneArmy';
import { ForceJoin } from './PanelForceJoin';
import { ownHeroes } from './ownHeroes';

type Boss = RefRows['bandit'];

const NO_TIME = '--:--:--';

/** Rallies of the force against zombies, by their level, and the boxes that the player has won in them. */
export class PanelForceZombieAttack extends GameLayer.of('ui://阵营/组件_阵营_丧尸来袭') {
    static override readonly __cname = 'PanelForceZombieAttack';
    protected override readonly _ruleKey = 'banditRule';
    /** The force's rallies by level: those that gather, and those that fight. */
    private readonly _banditInfo = new Map<number, CmdBandit>();
    /**
     * Kept in the order of the reply, because the box slots are filled by position. It is replaced
     * as a whole, never changed in place.
     */
    private _tlReward: readonly CmdBanditReward[] = [];
    /** The highest level beaten; the next one is open, too. */
    private _curLv = 0;
    /** -1 until it is known how far the player is. */
    private _selectIndex = -1;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderBoss, this.onClickBoss);
        // At either end the index falls off the list, and select ignores an index without a boss,
        // so the buttons need no check here.
        com.tm('按钮_左').setClick(() => this.select(this._selectIndex - 1), this);
        com.tm('按钮_右').setClick(() => this.select(this._selectIndex + 1), this);
        com.tm('按钮_帮助').setClick(this.onClcikRule, this);
        com.tm('按钮_开启宝箱').setClick(this.openFirstBox, this);
        com.tm('按钮_加入集结').setClick(this.join, this);
        DI.Net.addEvent('CmdBanditBroMsg', this, this.onBanditChanged);
        this.toolSet.addTimer(1000, this.drawTimes, this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestBanditInfo, {}, how);
        if (!reply) return false;
        // Must be read before the index is set below. A later refresh then keeps the level that
        // the player has chosen and doesn't scroll the list.
        const isFirst = this._selectIndex < 0;
        this._curLv = reply.currentLevel;
        this._tlReward = reply.tlCmdBanditReward;
        // Without this, rallies that the new reply no longer lists would stay in the map.
        this._banditInfo.clear();
        for (const one of reply.tlCmdBandit) this._banditInfo.set(one.level, one);
        // An index, not a level: if ids count up from 1, index 3 is level 4, the one after a
        // _curLv of 3. With 10 bosses all beaten, min(10, 9) stays on the last.
        if (isFirst) this._selectIndex = Math.min(this._curLv, this.bosses.length - 1);
        const hasTeam = await this.askTeam(how);
        // Draws even if the team's request failed, as levels and boxes are known by now. Only the
        // result tells of the failure.
        this.updateView();
        if (isFirst) this.com.tm('list').scrollToView(this._selectIndex);
        return hasTeam;
    }

    /** The selected level may have a rally that nobody has come to yet. */
    private async askTeam(how?: 'quietly'): Promise<boolean> {
        // Taken before the request, so that the answer is stored under the level it was asked for
        // even if the player selects another one meanwhile.
        const { id: level } = this.boss;
        // A rally that is known already makes this `true` and saves the request, which is why the
        // next line has to tell `true` from a real reply.
        const reply = this._banditInfo.has(level) || (await this.ask(RequestBanditTeam, { level }, how));
        if (reply && reply !== true) this._banditInfo.set(level, reply.cmdBandit);
        return !!reply;
    }

    private get bosses(): readonly Boss[] {
        return bosses(DI.Ref);
    }
    private get boss(): Boss {
        // Holds only once a level is selected: at -1 this is undefined, and `rally` would fail on
        // its id.
        return this.bosses[this._selectIndex]!;
    }
    private get rally(): CmdBandit | undefined {
        return this._banditInfo.get(this.boss.id);
    }

    /** What a rally has brought is only known to those who ask. */
    private onBanditChanged({ tlCmdBandit }: CmdBanditBroMsg): void {
        let isOver = false;
        for (const one of tlCmdBandit) {
            // Has to be read before the map is overwritten below, as the comparison needs the old
            // rally.
            const last = this._banditInfo.get(one.level);
            // A fight of the player's has ended when its level gets a rally with another id. If
            // level 5 held rally 70, with its state set and own heroes in it, and now 71 arrives,
            // 70 is over. The same id again is a mere update.
            isOver ||= !!last?.state && last.id !== one.id && ownHeroes(last).length > 0;
            this._banditInfo.set(one.level, one);
        }
        if (isOver) void this.askAnew('quietly');
        else this.updateView();
    }

    // ---- drawing

    private updateView(): void {
        if (this._selectIndex < 0) return;
        const { com, boss, rally } = this;
        com.tm('文本_怪物名字').text = boss.name;
        com.tm('文本_怪物弱点').text = boss.weakness;
        com.tm('文本_怪物战力').text = BigNum.shortNum(boss.npcPower);
        com.tm('文本_集结战力').text = String(boss.minPower);
        com.tm('icon_monster').url = boss.icon;
        const { CtrlCommon } = DI.CtrlMgr;
        CtrlCommon.setRewardList(com.tm('list_reward_team'), boss.reward);
        CtrlCommon.setRewardList(com.tm('list_reward_single'), boss.rewardOne);
        com.tm('list').update(this.bosses);

        const own = rally ? ownHeroes(rally).length : 0;
        const isFighting = own > 0 && !!rally?.state;
        // Counts the player's own heroes, not everyone's, against the limit.
        const isFull = own === DI.Ref.RefMgrbanditConfig.getRef('key', 'maxPlayerNum').value;
        com.setSelectedPage('战斗中', isFighting ? '是' : '否');
        // Fighting goes before full. With a limit of 3, three own heroes in a fight give 观战, three
        // in a rally that still gathers give 查看集结, and two there give 加入集结.
        com.tm('按钮_加入集结').title = FW.G_W(isFighting ? '观战' : isFull ? '查看集结' : '加入集结');
        this.drawTimes();
    }

    private renderBoss(index: number, card: Com<'ui://阵营/组件_阵营_丧尸来袭_怪物卡牌'>, boss: Boss): void {
        card.tm('text_name').text = boss.name;
        card.tm('text_lv').text = `LV.${boss.id}`;
        card.tm('icon').url = boss.headIcon;
        card.setSelectedPage('选中', index === this._selectIndex ? '是' : '否');
        const rally = this._banditInfo.get(boss.id);
        // The end time is checked as well, so a rally whose time has run out counts as none even
        // before the server reports a new state.
        const isGathering = !!rally && !rally.state && rally.endTime > TimeUtil.now();
        // The same word serves as the page of the controller and, while the rally gathers, as the
        // text to translate.
        const state = !isGathering ? '无' : ownHeroes(rally).length ? '已加入' : '集结中';
        card.setSelectedPage('状态', state);
        card.tm('text_state').text = isGathering ? FW.G_W(state) : '';
        // Gray is only a look: the click still arrives, and select answers it with a tip.
        card.grayed = !this.isOpen(index);
    }

    private isOpen(index: number): boolean {
        // Compares ids, not indexes: with 3 beaten, ids up to 4 are open. The index must exist, so
        // select tests that first.
        return this.bosses[index]!.id <= this._curLv + 1;
    }

    /** Once a second. */
    private drawTimes(): void {
        if (this._selectIndex < 0) return;
        const { com, rally } = this;
        const now = TimeUtil.now();
        [1, 2, 3].forEach((place, i) => {
            const box = this._tlReward[i];
            const slot: Com<'ui://阵营/组件_阵营_丧尸来袭_宝箱'> = com.tm(`com_box${place}` as 'com_box1');
            // Both times are in milliseconds; a box is ready from the very moment of its end time.
            const isReady = !!box && box.endTime <= now;
            slot.setSelectedPage('空闲', box ? '否' : '是');
            slot.setSelectedPage('类型', box?.one ? '单人' : '组队');
            slot.setSelectedPage('可开启', isReady ? '是' : '否');
            const left = box ? TimeUtil.timeSec2HMSStr((box.endTime - now) / 1000) : '';
            slot.tm('text_time').text = isReady ? FW.G_W('可开启') : left;
            // Set again with each draw because the handler holds on to the box of that draw. A
            // click on an empty slot does nothing.
            slot.setClick(() => box && this.openBox(box), this);
        });
        // A rally without heroes shows no countdown, whatever its end time. With 65,400 ms left,
        // 65 seconds are shown; at zero or below, the placeholder is.
        const left = rally?.tlCmdBanditHero.length ? rally.endTime - now : 0;
        const time = left > 0 ? TimeUtil.timeSec2HMSStr4(Math.floor(left / 1000)) : NO_TIME;
        com.setSelectedPage('倒计时', left > 0 ? '有' : '无');
        com.tm('文本_开战倒计时').setVar('time', time).flushVars();
    }

    // ---- choosing a level

    private onClickBoss(index: number): void {
        this.select(index);
    }

    private select(index: number): void {
        // This test has to come before isOpen, which reads the boss without checking that there is
        // one.
        if (index === this._selectIndex || !this.bosses[index]) return;
        if (!this.isOpen(index)) return DI.showTip(FW.G_W('先挑战前一级'));
        this._selectIndex = index;
        this.com.tm('list').scrollToView(index, true);
        this.updateView();
        // The view above is drawn at once from what is known, and again when the team has come. By
        // then the panel may be gone, hence isValid.
        void this.askTeam().then(() => this.isValid && this.updateView());
    }

    // ---- joining and watching

    private join(): void {
        const { rally } = this;
        if (!rally) return;
        if (rally.state && ownHeroes(rally).length) return void this.requestBattleBanditWatch(rally.id);
        const { value: most } = DI.Ref.RefMgrbanditConfig.getRef('key', 'maxRewardNum');
        const params = {
            cmdBandit: rally,
            rallies: this._banditInfo,
            // A function rather than a value, so the opened panel gets the count of boxes at the
            // time it asks, even after a refresh has replaced the list.
            hasRoom: () => this._tlReward.length < most,
        };
        if (rally.tlCmdBanditHero.length) this.proxy.addPanel(ForceConveneArmy, params);
        else this.proxy.addPanel(ForceJoin, params);
    }

    private async requestBattleBanditWatch(id: number): Promise<void> {
        const reply = await this.ask(RequestBattleBandit, { id });
        if (!reply) return;
        if (!reply.tlCmdBattleWrap.length) return DI.showTip(FW.G_W('无观战信息'));
        const battle = await DI.CtrlMgr.getCtrlBattle();
        // Loading the battle controller takes time, too; whoever has closed the panel meanwhile
        // isn't pulled into a battle.
        if (this.isValid) battle.showBanditBattle(reply);
    }

    // ---- boxes

    /** The first one that is ready, or a word on when the next one is. */
    private openFirstBox(): void {
        // Sorts a copy, as the slots rely on the order of the list itself. The earliest end time
        // comes first, so if that box isn't ready, none is.
        const [next] = this._tlReward.toSorted((a, b) => a.endTime - b.endTime);
        if (next) void this.openBox(next);
        else DI.showTip(FW.G_W('还没有宝箱，打赢集结就能获得'));
    }

    private async openBox({ order, endTime }: CmdBanditReward): Promise<void> {
        const left = endTime - TimeUtil.now();
        if (left > 0) {
            const time = TimeUtil.timeMillisecond2HMSStr(left);
            return DI.showTip(StringUtil.format(FW.G_W('还需{0}才能开启'), time));
        }
        const reply = await this.ask(RequestBanditTakeReward, { order });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Asks again so that the box just taken leaves the list and its slot is drawn anew.
        void this.askAnew('quietly');
    }
}

export const ForceZombieAttack = GameLayerProxy.of('ForceZombieAttack', PanelForceZombieAttack);
