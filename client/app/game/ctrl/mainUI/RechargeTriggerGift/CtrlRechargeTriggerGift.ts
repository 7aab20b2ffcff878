import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdRechargeTriggerGiftActiveBroMsg, CmdTriggerGiftInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RequestRechargeTriggerGiftInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { sortTriggerGifts } from '#app/game/model/recharge/triggerGiftRules';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ProxyRechargeTriggerGift } from './LayerRechargeTriggerGift';

type Gift = RefRows['rechargeTriggerGift_1'];

/** Gifts that the server offers for a short time. Their window opens by itself, but never in the middle of a fight. */
export class CtrlRechargeTriggerGift extends CtrlBehavior {
    static override readonly __cname = 'CtrlRechargeTriggerGift';
    /** Those on offer, in the order in which they are shown; nothing before they were first asked for. */
    giftIdList: CmdTriggerGiftInfo[] | undefined;
    private readonly _rechargeTriggerGift = this.createUI(ProxyRechargeTriggerGift);

    /** Some are earned by other purchases. */
    override enter(): void {
        DI.Net.addEvent('CmdPayResultBroMsg', this, this.askServer);
    }
    override exit(): void {
        DI.Net.removeEvent('CmdPayResultBroMsg', this, this.askServer);
        this.giftIdList = undefined;
    }

    /** The window may still open by itself today: whoever comes back within the day isn't greeted with it again. */
    private get _openOnce(): boolean {
        return !isSeen('triggerGift', DI.ModelMgr.ModelTime.today);
    }
    private set _openOnce(may: boolean) {
        markSeen('triggerGift', may ? 0 : DI.ModelMgr.ModelTime.today);
    }

    override async askServer(): Promise<void> {
        const reply = await this.ask(RequestRechargeTriggerGiftInfo, {}, 'quietly');
        if (reply) this.show(reply.tlCmdTriggerGiftInfo);
    }

    /** The gifts are bought, not earned by other purchases. */
    get isOld(): boolean {
        return DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.rechargeTriggerGift_1);
    }
    rowOf(id: number): Gift {
        const { RefMgrrechargeTriggerGift_1, RefMgrrechargeTriggerGift_2 } = DI.Ref;
        return (this.isOld ? RefMgrrechargeTriggerGift_1 : RefMgrrechargeTriggerGift_2).getRef('id', id)!;
    }

    /** What the server has on offer. */
    show(gifts: readonly CmdTriggerGiftInfo[]): void {
        this.giftIdList = sortTriggerGifts(gifts, (id) => this.rowOf(id));
    }

    /** Those that are news, and those that only have to be taken. */
    getNumber(): number {
        const waiting = this.giftIdList?.filter(({ id, endTime, activityDiamond = 0 }) => {
            const { recharegeDiamond } = this.rowOf(id);
            const isEarned = recharegeDiamond > 0 && activityDiamond >= recharegeDiamond;
            return endTime > TimeUtil.now() && (isEarned || !isSeen(`triggerGift${id}`, endTime));
        });
        return waiting?.length ?? 0;
    }
    /** The player has looked at them. */
    see(): void {
        for (const { id, endTime } of this.giftIdList ?? []) markSeen(`triggerGift${id}`, endTime);
    }

    /** When the first of them ends; 0 when there is none. */
    get endTime(): number {
        if (DI.ModelMgr.ModelPublicData.isFuncHide('pay')) return 0;
        const ends = this.giftIdList?.flatMap(({ endTime }) => (endTime > TimeUtil.now() ? endTime : [])) ?? [];
        return ends.length ? Math.min(...ends) : 0;
    }

    /** The window may open by itself once more. */
    needOpenAgain(): void {
        this._openOnce = true;
    }

    private get mayOpen(): boolean {
        const isFighting = ['BattlePVE', 'Battle'].some((name) => UIMgr.instance.checkProxyByName(name));
        const isHidden = DI.ModelMgr.ModelPublicData.isFuncHide('pay');
        return !isHidden && !isFighting && !DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
    }

    /** Opens the window, at the gift of the message if one is given. */
    openTriggerGift(firstPageInfo?: CmdRechargeTriggerGiftActiveBroMsg): void {
        if (!this.mayOpen) return;
        this._openOnce = false;
        if (!this._rechargeTriggerGift.load({ firstPageInfo })) this._rechargeTriggerGift.refreshUI();
    }

    /** The city is in front: whatever has come since may be shown, after what else greets the player. */
    checkIsFirst(): void {
        if (!this._openOnce || !this.endTime || !this.mayOpen) return;
        this._openOnce = false;
        this._rechargeTriggerGift.loadAwaitList({});
    }
}
