/*
 * Shows the rings and carries out what the player does with them: guess, fight, buy tries, open
 * the record. Data arrives in two ways: askServer replaces the whole picture, while a pushed
 * change replaces one ring and may first play a short meeting. A timer compares the activity state
 * and the paid minute with the stored ones each second, and asks the server anew when either has
 * changed. List rows are reused, so code that has waited finds its row again by arenaId.
 */
import { FW } from '#framework/FW';
import { NetSocket } from '#framework/net/NetSocket';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdArenaChallengeInfo, CmdArenaChangeBroMsg, CmdArenaSelfInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestArenaActivity,
    RequestBuyNumber,
    RequestGuessUnexpectedArena,
} from '#app/generated/requestMsg/RequestArenaMsg';
import { ArenaState, MAX_TIMES, nextRecovery, priceOfTry } from '#app/game/model/arena/arenaRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { bonusOf } from './bonusOf';
import { ShowArenaBoxTip } from './PanelArenaBoxTip';

const [SECOND, MINUTE] = [1000, 60_000];
/** A challenger stands before the owner for so long; then he takes his place, or goes. */
const MEETING = 1000;
/**
 * Stands in the recovery text when nextRecovery gives no time.
 */
const NEVER = '--:--:--';

type RingRow = Com<'ui://擂台/组件_擂台_行'>;

/** The rings of the evening as they change hands: whom to challenge, or which one to take for the dark horse. */
export class LayerArenaMain extends GameLayer.of('ui://擂台/组件_擂台') {
    static override readonly __cname = 'LayerArenaMain';
    protected override readonly _ruleKey = 'leitai';
    rings: readonly CmdArenaSelfInfo[] = [];
    /**
     * Id of the ring the player has guessed, 0 for none. It is tested for truth below, so 0 can't
     * serve as the id of a ring.
     */
    private guessed = 0;
    /**
     * Id of the ring that the server names as the dark horse, 0 while it names none. The row with
     * this id gets the extra label and the +50% mark.
     */
    private darkHorse = 0;
    private tries = 0;
    private bought = 0;
    private state = ArenaState.none;
    /** The last minute that was paid for. */
    private minute = 0;
    /** Who stands before an owner just now, by ring. */
    private readonly challengers = new Map<number, CmdArenaChallengeInfo>();
    /** The chest under the player's finger. */
    private chest: Com | undefined;
    /**
     * Set and cleared together with chest.
     */
    private boxTip: InstanceType<typeof ShowArenaBoxTip> | undefined;

    override isAsyncRes(): boolean {
        return false;
    }

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('按钮_战报').setClick(this.onClickRecord, this);
        com.tm('按钮_加').setClick(this.onClickBuyTimes, this);
        NetSocket.msgEventProxy.addListener('CmdArenaChangeBroMsg', this, this.onArenaInfoChange);
        // State and minute are stored before the first updateTime, which could otherwise take the
        // initial none or 0 for a change and ask the server at once.
        this.state = DI.ModelMgr.ModelArena.getActivityState();
        this.minute = this.paidMinute;
        this.toolSet.addTimer(SECOND, this.updateTime, this);
        this.updateTime();
        com.setSelectedIndex('状态', this.state);
    }

    /** Who holds which ring, and what is left to the player. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Without a reply the fields keep what they had. Numbers missing from a reply become 0,
        // which reads as no guess, no dark horse, no tries left and nothing bought.
        const reply = await this.ask(RequestArenaActivity, {}, how);
        if (!reply) return false;
        this.rings = reply.tlCmdArenaSelfInfo;
        this.guessed = reply.guessArenaId ?? 0;
        this.darkHorse = reply.arenaId ?? 0;
        this.tries = reply.challengeNumber ?? 0;
        this.bought = reply.buyNumber ?? 0;
        this.updateView();
        // Drawing a row reads darkHorse and guessed, so the list is updated only after they are
        // set.
        this.com.tm('list').update(this.rings);
        return true;
    }

    /**
     * Touches the header only. Whoever changes a field that the rows show has to update the list
     * too.
     */
    private updateView(): void {
        const { com, tries } = this;
        com.setSelectedIndex('状态', this.state);
        com.setSelectedPage('剩余次数', tries > 0 ? '有' : '无');
        com.tm('文本_次数').setVar('cur', tries).setVar('max', MAX_TIMES).flushVars();
    }

    // ---- the clock

    private updateTime(): void {
        const { ModelArena } = DI.ModelMgr;
        const state = ModelArena.getActivityState();
        // The end is tested before the state: once the icon is gone nothing more is asked, and
        // closeAll unloads this very screen.
        if (!ModelArena.checkIsShowIcon()) {
            DI.showTip(FW.G_W('活动已结束'));
            void DI.CtrlMgr.getCtrlArena((arena) => arena.closeAll());
        } else if (state === this.state) this.updateActivityTime();
        else {
            // Stored before the request goes out, so the next tick finds the states equal and
            // doesn't ask again, even if no reply has come. The header changes at once, the rows
            // when the reply updates the list.
            this.state = state;
            this.updateView();
            void this.askAnew('quietly');
        }
    }

    /**
     * Refreshes the countdowns. What follows the early return belongs to the fighting state alone,
     * the check of the paid minute included.
     */
    private updateActivityTime(): void {
        const { com } = this;
        const until = (time: number): string => TimeUtil.timeMillisecond2HMSStr(time - TimeUtil.now());
        const { ModelArena } = DI.ModelMgr;
        if (this.state === ArenaState.preview) {
            com.tm('文本_开始倒计时')
                .setVar('time', until(ModelArena.getStateTime(2)))
                .flushVars();
        }
        if (this.state !== ArenaState.fighting) return;
        com.tm('文本_倒计时')
            .setVar('time', until(ModelArena.getStateTime(3)))
            .flushVars();
        const next = nextRecovery(TimeUtil.now(), TimeUtil.timeZone, DI.Ref);
        com.tm('文本_恢复倒计时').text =
            this.tries >= MAX_TIMES
                ? FW.G_W('次数已满')
                : StringUtil.format(FW.G_W('{0}后恢复1次'), next ? until(next) : NEVER);
        // Rings without a drawn row yield undefined here, which updateChest passes over.
        for (const { arenaId } of this.rings) this.updateChest(this.rowOf(arenaId));
        if (this.paidMinute === this.minute) return;
        // Remembered first, so that a paid minute plays the effect and asks the server once. If
        // several minutes have gone by since the last tick, that still happens only once.
        this.minute = this.paidMinute;
        this.updateRewardEffect();
        void this.askAnew('quietly');
    }

    /** Minutes that the server has counted for sure: its clock may be a little behind. */
    private get paidMinute(): number {
        // The count goes up one second after the full minute. At 120,500 ms it is floor(119,500 /
        // 60,000) = 1, and from 121,000 ms on it is 2.
        return Math.floor((TimeUtil.now() - SECOND) / MINUTE);
    }

    private updateChest(row: RingRow | undefined): void {
        // At 125,000 ms, 5,000 of the current minute are gone and 55,000 are left; at an exact
        // minute the whole 60,000 are left, not 0. Unlike paidMinute this has no second of delay,
        // so the countdown starts over a second before the reward effect plays. The slice drops
        // the hours and their colon.
        const left = MINUTE - (TimeUtil.now() % MINUTE);
        if (row) row.tm('组件_倒计时').title = TimeUtil.timeMillisecond2HMSStr(left).slice(3);
    }

    /** Every owner has been paid for another minute. */
    private updateRewardEffect(): void {
        for (const { arenaId, cmdArenaOwnerInfo } of this.rings) {
            if (cmdArenaOwnerInfo) this.rowOf(arenaId)?.tm('组件_倒计时').tmt('t0').play();
        }
    }

    // ---- the rings

    /** The drawn row of a ring. Rows are reused: ask again after each wait. */
    private rowOf(arenaId: number): RingRow | undefined {
        // The place of the ring in rings is taken for its place in the list, so both must keep the
        // same order.
        const index = this.rings.findIndex((ring) => ring.arenaId === arenaId);
        return this.com.tm('list').itemOf(index) as RingRow | undefined;
    }

    private renderListItem(_: number, item: RingRow, ring: CmdArenaSelfInfo): void {
        const { arenaId, arenaName, electricity, cmdArenaOwnerInfo: owner } = ring;
        const isFighting = this.state === ArenaState.fighting;
        const isDarkHorse = arenaId === this.darkHorse;
        // A reused row may still be in the middle of another ring's motion, or hold its last pose;
        // without the reset this ring would inherit it.
        item.tmt('t0').reset();
        item.tm('文本_擂台名字').text = isDarkHorse
            ? StringUtil.format(FW.G_W('{0}[color=#FFEF3A]【黑马】[/color]'), arenaName)
            : arenaName;
        item.tm('文本_奖池数量').text = isDarkHorse
            ? StringUtil.format('{0}[color=#FFEF3A](+50%)[/color]', electricity)
            : electricity;
        item.setSelectedPage('竞猜', arenaId === this.guessed ? '是' : '否');
        item.setSelectedPage('可竞猜', this.state === ArenaState.preview ? '是' : '否');
        const swords = item.tm('组件_特效_剑').tmt('t0');
        // Started only when it isn't running yet, since a redraw in the middle would otherwise
        // begin it again from the start.
        if (!isFighting) swords.reset();
        else if (!swords.playing) swords.play(undefined, -1);
        item.tm('文本_加成').setVar('num', bonusOf(ring)).flushVars();
        this.showFighter(item, 2, owner);
        this.showFighter(item, 1, this.challengers.get(arenaId));
        // Needs both a running fight and an owner: an empty ring shows no chest, nor does any ring
        // during the preview.
        this.setChest(item.tm('组件_倒计时'), isFighting && !!owner);
        this.updateChest(item);
        // The handlers are set on grayed buttons too; onClickGuess and onClickFight test the same
        // conditions themselves and answer with a tip.
        item.tm('按钮_竞猜').grayed = !!this.guessed;
        item.tm('按钮_竞猜').setClick(() => this.onClickGuess(ring), this);
        item.tm('按钮_挑战').grayed = this.isOwn(ring);
        item.tm('按钮_挑战').setClick(() => this.onClickFight(ring), this);
    }

    /** The challenger stands on side 1, the owner on side 2. */
    private showFighter(item: RingRow, side: 1 | 2, who: CmdArenaChallengeInfo | undefined): void {
        // Without a fighter only the page changes; head, click handler and name keep what they
        // had.
        item.setSelectedPage(side === 1 ? '挑战者' : '擂主', who ? '有' : '无');
        if (!who) return;
        const head = item.tm(`com_item_player${side}`);
        head.updateByCmdX(who);
        head.setClick(() => DI.CtrlMgr.CtrlTip.showPlayerInfo(who.roleId), this);
        item.tm(side === 1 ? '文本_名字左' : '文本_名字右').text = who.name;
    }

    /** Tells what is in a chest as long as a finger lies on it. */
    private setChest(chest: Com, isThere: boolean): void {
        chest.visible = isThere;
        // Handlers from an earlier draw are taken off before the early return, so a chest that is
        // hidden now keeps none from the ring that had the row before.
        chest.removeOn('touchBegin');
        chest.removeOn('touchEnd');
        if (!isThere) return;
        chest.setOn('touchBegin', () => {
            // One chest is held at a time. A second finger on another chest opens nothing while
            // the first is still down.
            if (this.chest) return;
            this.chest = chest;
            this.boxTip = this.proxy.addPanel(ShowArenaBoxTip);
        });
        chest.setOn('touchEnd', () => {
            // Lifting a finger from another chest must not close the tip of the one that is held.
            if (this.chest !== chest) return;
            this.boxTip?.unload();
            this.chest = this.boxTip = undefined;
        });
    }

    /** Somebody has gone for a ring. The player sees them meet if the ring is in sight. */
    private async onArenaInfoChange(message: CmdArenaChangeBroMsg): Promise<void> {
        const { cmdArenaSelfInfo: ring, cmdArenaChallengeInfo: challenger, result } = message;
        const { arenaId } = ring;
        // A ring out of sight skips the meeting and goes straight to its new data at the end.
        if (this.rowOf(arenaId)) {
            this.challengers.set(arenaId, challenger);
            // The rows in sight are redrawn with the old ring data, so the challenger faces the
            // former owner, or an empty side. The outcome enters rings only after the waits.
            this.com.tm('list').updateShowItem();
            await FW.Task.delay(MEETING);
            // The screen may have been unloaded during the wait; its controls are not touched
            // after that.
            if (!this.isValid) return;
            // The row is looked up again, because the player may have scrolled and the former row
            // may now show another ring. The motion plays only for result 1 and only if the ring
            // still has a row.
            const motion = result === 1 && this.rowOf(arenaId)?.tmt('t0');
            if (motion) {
                motion.play();
                await FW.Task.delay(motion.length!);
                if (!this.isValid) return;
            }
            // Removed before the list is updated below, or the row would be drawn with the
            // challenger still standing there.
            this.challengers.delete(arenaId);
            void this.askAnew('quietly');
        }
        // Puts the pushed ring in the place of the old one with the same id and keeps the order.
        // The request sent above isn't awaited, so this shows the outcome until the reply comes.
        this.rings = this.rings.map((old) => (old.arenaId === arenaId ? ring : old));
        this.com.tm('list').update(this.rings);
    }

    // ---- what the player does

    private onClickGuess({ arenaId, arenaName }: CmdArenaSelfInfo): void {
        if (this.guessed) return DI.showTip(FW.G_W('已成功参与竞猜'));
        const question = {
            isRich: true,
            isDouble: true,
            rightCallbackCaller: this,
            rightcallbackParam: [arenaId],
            tip: StringUtil.format(FW.G_W('是否竞猜[color=#FFEF3A]{0}[/color]为黑马擂台？'), arenaName),
            rightCallback: this.requestGuess,
        };
        void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerGuessTip(question));
    }

    /**
     * An empty ring is nobody's own, as undefined doesn't equal the role id. The role must be
     * loaded by the time a row is drawn.
     */
    private readonly isOwn = ({ cmdArenaOwnerInfo: owner }: CmdArenaSelfInfo): boolean =>
        owner?.roleId === DI.CacheMgr.getCmdRole()!.id;

    private async requestGuess(arenaId: number): Promise<void> {
        const reply = await this.ask(RequestGuessUnexpectedArena, { arenaId });
        if (!reply) return;
        if (reply.flag !== 1) return DI.showTip(FW.G_W('竞猜失败'));
        this.guessed = reply.arenaId;
        // The rows in sight are drawn again to mark the guess and gray their guess buttons. Rows
        // that scroll in later read the field when they are drawn.
        this.com.tm('list').updateShowItem();
        DI.showTip(FW.G_W('竞猜成功'));
    }

    private onClickFight(ring: CmdArenaSelfInfo): void {
        if (this.state > ArenaState.fighting) return DI.showTip(FW.G_W('活动已结束'));
        if (this.isOwn(ring)) return DI.showTip(FW.G_W('不能挑战自己的擂台'));
        if (this.tries < 1) {
            DI.showTip(FW.G_W('挑战次数不足'));
            // Asks silently, since the player has just been told that his tries are used up. The
            // purchase is offered only if it could go through.
            if (this.checkCanBuy(false)) this.onClickBuyTimes();
            return;
        }
        void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerSelectHero(ring));
    }

    /**
     * Buying is refused at full tries and also when the purchases are used up. If both hold, the
     * tip names the full tries.
     */
    private checkCanBuy(showTip = true): boolean {
        const isFull = this.tries >= MAX_TIMES;
        const isSoldOut = this.bought >= DI.Ref.RefMgrarenaConfig.getRef('key', 'buyMax').value;
        if (showTip && isFull) DI.showTip(FW.G_W('次数已达上限'));
        else if (showTip && isSoldOut) DI.showTip(FW.G_W('购买次数已达上限'));
        return !isFull && !isSoldOut;
    }

    private onClickBuyTimes(): void {
        if (!this.checkCanBuy()) return;
        const text = FW.G_W('是否花费[color=#FFEF3A]{0}[/color]钻石购买1次挑战次数');
        // The price is worked out from the number already bought, so it is reckoned anew each time
        // the question is asked.
        DI.CtrlMgr.CtrlTip.showPanelTip({
            isRich: true,
            isDouble: true,
            rightCallbackCaller: this,
            rightCallback: this.requestBuyTimes,
            tip: StringUtil.format(text, priceOfTry(this.bought, DI.Ref)),
        });
    }

    private async requestBuyTimes(): Promise<void> {
        const reply = await this.ask(RequestBuyNumber);
        if (!reply) return;
        if (reply.flag !== 1) return DI.showTip(FW.G_W('购买失败'));
        // Both counts are taken from the reply rather than reckoned here. No row shows them, so
        // updating the header is enough.
        this.bought = reply.buyNumber;
        this.tries = reply.challengeNumber;
        this.updateView();
        DI.showTip(FW.G_W('购买成功'));
    }

    private onClickRecord(): void {
        if (this.state < ArenaState.fighting) return DI.showTip(FW.G_W('活动未开启'));
        void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerRecord());
    }
}

export const ArenaMain = GameLayerProxy.of('ArenaMain', LayerArenaMain);
