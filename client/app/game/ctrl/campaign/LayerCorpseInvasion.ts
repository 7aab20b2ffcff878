/*
 * Shows the corpse invasion and keeps it current while it is open. askServer loads the player's
 * record and the run together, and afterwards a timer asks for the run once a second. Every answer
 * about the run goes through showRun, which chooses between fighting, finished and ready to fight,
 * and draws the rewards. The flag isRunning links one answer to the next, so that the end of a run
 * is noticed once and the record is loaded again. The buttons rely on that record and do nothing
 * before it is there.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import type { CmdCorpseInvasionChallengeRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import {
    RequestCorpseInvasionChallenge,
    RequestCorpseInvasionPurchase,
    RequestCorpseInvasionWatch,
} from '#app/generated/requestMsg/RequestCorpseInvasionMsg';
import { isRunOver, settlementOf } from '#app/game/model/duplicate/invasionRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { type Goods, rewardOfPlace } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { triesInWords } from './triesInWords';

interface Reward {
    goods: Goods;
    /** It is already won. */
    key?: boolean;
}

/** Waves up to which rewards grow. */
const MOST_KILLS = 100;
/** Milliseconds after the end of a run until its result counts. */
const RESULT = 3000;

/** The corpse invasion: who leads the dead, how many waves the heroes have beaten, and what that brings. */
export class LayerCorpseInvasion extends GameLayer.of('ui://新征战/组件_尸潮入侵') {
    static override readonly __cname = 'LayerCorpseInvasion';
    protected override readonly _ruleKey = 'corpseInvasion';
    /** The player has seen the run going on. */
    private isRunning = false;

    override init(): void {
        const { com } = this;
        com.tm('lb_desc').text = DI.Ref.RefMgrcorpseInvasionConfig.getRef('key', 'desc').value;
        com.tm('list_reward').initVirtualList(this, this.renderReward);
        com.tm('btn_rank').setClick(() => DI.CtrlMgr.CtrlRank.openLayerCorpseInvasion(), this);
        com.tm('btn_add').setClick(this.onClickAdd, this);
        com.tm('btn_combat').setClick(this.onClickCombat, this);
        com.tm('btn_goIn').setClick(this.corpseInvasionWatch, this);
        com.tm('btn_get').setClick(this.onClickGet, this);
        com.tm('btn_get').setSelectedPage('红点', '有');
        com.tm('组件_激战').tmt('t0').play(undefined, -1);
        // Fills the list with the examples until the first answer about the run arrives.
        this.refreshReward(0);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Draws the countdown at once instead of leaving it to the timer.
        this.updateDelay();
    }

    /**
     * Read from the model on each use, so it is always the latest record. It can be missing before
     * the first answer, hence the checks in the button handlers.
     */
    private get home() {
        return DI.ModelMgr.ModelDuplicate.ccVo;
    }

    /** Tries, kills and place, and how the run stands. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Both are asked side by side. The run is always asked quietly, and only the record
        // follows the caller's wish.
        const [home, run] = await Promise.all([
            DI.ModelMgr.ModelDuplicate.cmdCorpseInvasionHomeReqMsg(how),
            this.ask(RequestCorpseInvasionChallenge, {}, 'quietly'),
        ]);
        // Draws nothing from half an answer: either one missing counts as a failure.
        if (!home || !run) return false;
        this.refreshInfo();
        this.showRun(run);
        return true;
    }

    private refreshInfo(): void {
        const { com, home } = this;
        const { enemy } = DI.ModelMgr.ModelDuplicate;
        com.tm('img_enemy').url = ResourceMgr.handlePath(enemy.headIcon);
        com.tm('lb_name').text = enemy.name;
        com.tm('文本_次数').text = triesInWords(home);
        const place = home?.ranking ?? 0;
        com.tm('文本_排名').text = place ? String(place) : FW.G_W('未上榜');
        com.tm('文本_最高').text = String(home?.maxKill ?? 0);
        com.tm('文本_累计').text = String(home?.totalKill ?? 0);
        // Place 0 means unranked. The title and the rewards then show those of the first place,
        // while the rank text above says that there is no place yet.
        com.tm('title_rank').title = StringUtil.format(FW.G_W('第{0}名结算奖励'), place || 1);
        DI.CtrlMgr.CtrlCommon.setRewardList(
            com.tm('list_rank'),
            rewardOfPlace(place || 1, DI.Ref.RefMgrcorpseInvasionRanking.getRefAll()),
        );
    }

    // ---- once a second

    private updateDelay(): void {
        const now = TimeUtil.now();
        const left = settlementOf(now, DI.ModelMgr.ModelDuplicate.opening, DI.Ref) - now;
        // Rounded up, so 1500 milliseconds still read as 2 seconds. The settled text appears only
        // once the moment has passed.
        const date = left < 0 ? FW.G_W('已结算') : TimeUtil.timeSec2HMSStr2(Math.ceil(left / 1000));
        this.com.tm('lb_time').setVar('date', date).flushVars();
        void this.callBattleInfo();
    }

    private async callBattleInfo(): Promise<void> {
        // A failed question leaves the last drawing in place, and the next second asks again.
        const run = await this.ask(RequestCorpseInvasionChallenge, {}, 'quietly');
        if (run) this.showRun(run);
    }

    private showRun({ endTime, defectNumber }: CmdCorpseInvasionChallengeRspMsg): void {
        const { com } = this;
        com.tm('lb_killNow').setVar('num', defectNumber).flushVars();
        this.refreshReward(defectNumber);
        if (!isRunOver(endTime, TimeUtil.now())) {
            com.setSelectedPage('状态', '正在战斗');
            // endTime is in milliseconds: 61200 left are shown as 62 seconds.
            const left = Math.ceil((endTime - TimeUtil.now()) / 1000);
            com.tm('text_left').setVar('time', TimeUtil.timeSec2HMSStr(left)).flushVars();
            this.isRunning = true;
            return;
        }
        // A finished run that has beaten waves still has its result to show. With none, the player
        // can start to fight.
        com.setSelectedPage('状态', defectNumber ? '战斗结束' : '可战斗');
        // Only a run that was seen going on gets past here, and the flag is cleared at once.
        // Otherwise each later second would plan another reload.
        if (!this.isRunning) return;
        this.isRunning = false;
        // The record is asked for only after RESULT, because kills and place don't count the run
        // before that.
        this.toolSet.addDelay(RESULT, () => void this.askAnew('quietly'));
    }

    /** What the run has brought; before the first wave, examples of what the invasion gives. */
    private refreshReward(kills: number): void {
        const { RefMgrcorpseInvasion, RefMgractivityCalendar } = DI.Ref;
        // Kills beyond 100 use row 100, so 130 waves bring the same as 100. The first goods of the
        // row are marked as won. With 0 kills there is no row to look up, and the calendar's
        // examples are shown unmarked.
        const rewards: Reward[] = kills
            ? RefMgrcorpseInvasion.getRef('id', Math.min(kills, MOST_KILLS))!.reward.map((goods, i) => ({
                  goods,
                  key: i === 0,
              }))
            : RefMgractivityCalendar.getRef('key', 'shichaoruqin').reward.map((goods) => ({ goods }));
        this.com.tm('list_reward').update(rewards);
    }

    private renderReward(_: number, item: Com<'ui://新征战/组件_尸潮入侵_奖励'>, { goods, key }: Reward): void {
        item.tm('com_item').showTips = true;
        item.tm('com_item').updateByRefId(goods.resId, goods.number);
        item.setSelectedPage('已获得', key ? '是' : '否');
    }

    // ---- buttons

    private onClickCombat(): void {
        if (!this.home) return;
        if (this.home.times) DI.CtrlMgr.CtrlCampaign.selectHeros.load();
        else DI.showTip(FW.G_W('挑战次数不足'));
    }

    private onClickAdd(): void {
        const { RefMgrcorpseInvasionConfig: config } = DI.Ref;
        if (!this.home) return;
        // The limit itself is refused: with a limit of 3, the third purchase goes through and the
        // fourth gets the tip.
        if (this.home.purchaseTimes >= config.getRef('key', 'purchaseTimes').value) {
            return DI.showTip(FW.G_W('今日购买次数已用完，明天再来'));
        }
        const price = config.getRef('key', 'consumeDiamonds').value;
        // The purchase is handed over as a callback, so the request is not sent from here
        // directly.
        DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('购买1次挑战'), price, () => void this.buy());
    }

    private async buy(): Promise<void> {
        // Tries are read from the record, so it is loaded again after a purchase that succeeded,
        // and left alone otherwise.
        if (await this.ask(RequestCorpseInvasionPurchase)) await this.askAnew();
    }

    private async onClickGet(): Promise<void> {
        const reply = await DI.ModelMgr.ModelDuplicate.cmdCorpseInvasionRewardReqMsg();
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // The goods are shown even if the layer was closed during the wait, but its own parts are
        // redrawn only while it is valid.
        if (this.isValid) await this.callBattleInfo();
    }

    private async corpseInvasionWatch(): Promise<void> {
        const reply = await this.ask(RequestCorpseInvasionWatch);
        if (!reply) return;
        const battle = await DI.CtrlMgr.getCtrlBattle();
        // The fight is played as a record from the reply, so watching needs no state of this
        // layer.
        battle.showRecord(enumBattleType.corpseInvasion, reply.tlCmdBattleWrap);
    }
}

export const CorpseInvasion = GameLayerProxy.of('CorpseInvasion', LayerCorpseInvasion);
