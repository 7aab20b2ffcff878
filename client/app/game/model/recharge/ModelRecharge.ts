import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type {
    CmdPayResult,
    CmdPayResultBroMsg,
    CmdRechargeFundInfoRspMsg,
    CmdRechargeFirstInfoRspMsg,
    CmdRechargeTriggerGiftActiveBroMsg,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestRechargeFirstInfo, RequestRechargeFundInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { RequestSystemGm } from '#app/generated/requestMsg/RequestSystemMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { type PayExtra, priceOf } from './payRules';

/** The state in which the first recharge has given all its rewards. */
const ALL_TAKEN = { accumulMoney: 888, id: 0, grade: 6 };

/** The one place where the game takes money, and where it shows what came of it. */
export class ModelRecharge extends ModelBehavior {
    static override readonly __cname = 'ModelRecharge';

    /** Whether the player has ever paid. */
    rechargeMoney = false;
    /** The state of the first recharge; there once the player has entered. */
    rfData: CmdRechargeFirstInfoRspMsg | undefined;
    /** Purchases cost nothing: the server carries them out as commands. */
    private isGMPay = false;

    /** What has come while the player was away is told as soon as he enters. */
    override enter(): void {
        DI.Net.addEvent('CmdPayResultBroMsg', this, this.onPayBack);
        DI.Net.addEvent('CmdRechargeTriggerGiftActiveBroMsg', this, this.showTriggerGift);
    }

    override afterEnterGame(): void {
        this.isGMPay = DI.ModelMgr.ModelPublicData.versionData?.isGMPay() ?? false;
    }

    override async askServer(): Promise<void> {
        const fund = await this.requestFund();
        if (fund) this.rechargeMoney = fund.accumulateNum > 0;
        // Answers come in the order of the questions: by now it is known in which chapter the player is.
        await this.requestFirstRecharge('quietly');
    }

    /** Says as well which purchases the player has seen. */
    async requestFund(): Promise<CmdRechargeFundInfoRspMsg | null> {
        const receipts = this.seen;
        const fund = await this.ask(RequestRechargeFundInfo, { receipts }, 'quietly');
        if (fund && receipts.length) this.seen = this.seen.filter((one) => !receipts.includes(one));
        return fund;
    }

    /**
     * The server has told of all purchases so far before it answers this. A line that is dead is given up soon, and the next
     * one begins with them.
     */
    hearPurchases(): Promise<CmdRechargeFundInfoRspMsg | null> {
        DI.Net.netSocket.wake();
        return this.requestFund();
    }

    /** The receipts of purchases that the player has seen, as long as the server may not know it. A restart shows none again. */
    private get seen(): number[] {
        return EngineMain.readLocalStorage(this.seenKey, '').split(',').filter(Boolean).map(Number);
    }
    private set seen(receipts: number[]) {
        EngineMain.saveLocalStorage(this.seenKey, receipts.join());
    }
    private get seenKey(): string {
        return `seenPurchases_${DI.CacheMgr.getCmdRole()?.id}`;
    }

    /** Brings `rfData` up to date. */
    async requestFirstRecharge(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeFirstInfo, {}, how);
        if (reply) this.rfData = reply;
        return !!reply;
    }

    override exit(): void {
        DI.Net.removeEvent('CmdPayResultBroMsg', this, this.onPayBack);
        DI.Net.removeEvent('CmdRechargeTriggerGiftActiveBroMsg', this, this.showTriggerGift);
        DI.SDKMgr.endOrder();
        // The next role has its own.
        this.rfData = undefined;
        this.rechargeMoney = false;
    }

    /** Starts a purchase. `payKey` names the product; `gmCommand` gets the same where purchases cost nothing. */
    onPay(payKey: string, payExtra: PayExtra, gmCommand = `recharge ${payKey} ${JSON.stringify(payExtra)}`): void {
        if (this.isGMPay) void this.onGMPay(gmCommand);
        else void DI.SDKMgr.pay(payKey, payExtra);
    }

    async onGMPay(gmCommand: string): Promise<void> {
        await this.ask(RequestSystemGm, { cmd: gmCommand });
    }

    /** As buttons show it. */
    priceText(payKey: string): string {
        return StringUtil.format(FW.G_W('￥{0}'), priceOf(payKey));
    }

    /** Something that was paid for has arrived. */
    onPayBack({ tlCmdPayResult: [result] }: CmdPayResultBroMsg): void {
        if (result) {
            this.rechargeMoney = true;
            this.showOnce(result);
        }
        void DI.ModelMgr.ModelActivity.checkSuperFundShow();
    }

    private showOnce(result: CmdPayResult): void {
        const { receipt, orderKey } = result;
        if (orderKey) DI.SDKMgr.endOrder(orderKey);
        if (receipt && this.seen.includes(receipt)) return;
        this.showResult(result);
        if (receipt) this.seen = [...this.seen, receipt];
    }

    private showResult({ tlCmdGoods, payDiamond, goodsId = '', tips }: CmdPayResult): void {
        const { CtrlTip } = DI.CtrlMgr;
        const { diamond } = roleProperty;
        if (tips) CtrlTip.showPanelTip({ tip: tips });
        if (payDiamond && tlCmdGoods.length === 1 && tlCmdGoods[0]!.id === diamond) {
            return CtrlTip.showRewardGet([{ id: diamond, number: String(payDiamond) }]);
        }
        CtrlTip.showRewardGet(tlCmdGoods);
        if (!this.isGMPay) return;
        const tip = StringUtil.format(FW.G_W('充值:{0}\n测试环境，不影响外网'), goodsId);
        CtrlTip.showPanelTip({ title: FW.G_W('充值成功'), isRich: true, tip });
    }

    /** The server offers a gift for a short time. It takes the place of one with the same id. */
    showTriggerGift(message: CmdRechargeTriggerGiftActiveBroMsg): void {
        const { CtrlRechargeTriggerGift } = DI.CtrlMgr;
        const { cmdTriggerGiftInfo: gift } = message;
        const others = (CtrlRechargeTriggerGift.giftIdList ?? []).filter(({ id }) => id !== gift.id);
        CtrlRechargeTriggerGift.giftIdList = [...others, gift];
        CtrlRechargeTriggerGift.needOpenAgain();
        CtrlRechargeTriggerGift.openTriggerGift(message);
    }

    /** Whether the first recharge still has rewards to give. */
    checkGetAllForRF(): boolean {
        if (DI.ModelMgr.ModelPublicData.isFuncHide('firstRecharge')) return false;
        const info = this.rfData?.cmdRechargeFirstInfo;
        const { accumulMoney, id, grade } = ALL_TAKEN;
        return !info || info.accumulMoney < accumulMoney || info.id !== id || info.grade !== grade;
    }
}
