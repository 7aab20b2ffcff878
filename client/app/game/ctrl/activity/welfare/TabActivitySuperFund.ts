/*
 * Sells the fund for diamonds and pays out its stages as the player advances. The last known state
 * is kept in `fund`; `show` merges news into it and redraws everything, so the info, purchase and
 * reward replies can take the same way. Whether a stage can be taken is worked out by `canTake`,
 * which both the drawing and the tap use. Buying needs enough money paid before, and then enough
 * diamonds.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdRechargeFundInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestRechargeFundBuy,
    RequestRechargeFundInfo,
    RequestRechargeFundReward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

type Stage = RefRows['superFundReward'];

/** What was taken stands behind the rest. */
const TAKEN = 100;

/** Bought once with diamonds, it pays for the sections of the defence line that the player reaches. */
export class TabActivitySuperFund extends GameTab.of('ui://活动_超级基金/组件_活动_超级基金') {
    static override readonly __cname = 'TabActivitySuperFund';
    /**
     * What holds until the first reply: not bought, nothing paid, nothing taken. It lets the
     * getters and `canTake` work from the start.
     */
    private fund: CmdRechargeFundInfoRspMsg = { buy: false, accumulateNum: 0, receiveRecord: [], pveSectionId: 1 };

    override init(): void {
        const { com } = this;
        const { RefMgrsuperFundConfig, RefMgrroleProperty } = DI.Ref;
        // The click handler gets the stage of the tapped card, and `take` itself sorts out those
        // that can't be taken.
        com.tm('list').initVirtualList(this, this.drawStage, (_index, _card, stage: Stage) => void this.take(stage));
        com.tm('文本_总值').setVar('total', RefMgrsuperFundConfig.getRef('key', 'totalValue').value).flushVars();
        com.tm('文本_金额').setVar('num', this.threshold).flushVars();
        const button = com.tm('按钮_购买');
        button.tm('文本_价格').text = String(this.price);
        button.icon = `ui://公用0/${RefMgrroleProperty.getRef('id', roleProperty.diamond)!.littleIcon}`;
        button.setClick(this.buy, this);
        com.tm('按钮_充值').setClick(() => DI.CtrlMgr.CtrlRecharge.openLayerRecharge(), this);
        followPurchases(this);
    }

    private get threshold(): number {
        return DI.Ref.RefMgrsuperFundConfig.getRef('key', 'buyNeedPayAmount').value;
    }
    private get price(): number {
        return DI.Ref.RefMgrsuperFundConfig.getRef('key', 'buyConsume').value;
    }
    private get canBuy(): boolean {
        // The threshold is money paid, not diamonds; the diamonds are checked later, in `buy`.
        return !this.fund.buy && this.fund.accumulateNum >= this.threshold;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeFundInfo, { receipts: [] }, how);
        if (reply) this.show(reply);
        return !!reply;
    }

    private show(news: Partial<CmdRechargeFundInfoRspMsg>): void {
        const { com } = this;
        // Fields that the news lacks keep their value. The reward reply brings just
        // `receiveRecord`, so the purchase and the section reached survive it.
        this.fund = { ...this.fund, ...news };
        const { accumulateNum, buy, pveSectionId, receiveRecord } = this.fund;
        com.tm('文本_累充').text = String(accumulateNum);
        // A section of 0 counts as the first, here as well as in `canTake`.
        com.tm('文本_关卡')
            .setVar('stage', pveSectionId || 1)
            .flushVars();
        com.setSelectedPage('可购买', accumulateNum >= this.threshold ? '是' : '否');
        com.setSelectedPage('已购买', buy ? '是' : '否');
        // The key for sorting: stage 1, once taken, gets 101 and falls behind an untaken stage 20.
        // Within both groups the ids decide. This holds as long as the ids lie less than `TAKEN`
        // apart.
        const placeOf = ({ id }: Stage): number => id + (receiveRecord.includes(id) ? TAKEN : 0);
        const stages = DI.Ref.RefMgrsuperFundReward.getRefAll();
        // Sorts a copy, so the order of the shared reference rows stays.
        com.tm('list').update(stages.toSorted((a, b) => placeOf(a) - placeOf(b)));
    }

    private canTake({ id, pveSectionId }: Stage): boolean {
        const { buy, receiveRecord, pveSectionId: reached } = this.fund;
        // Three conditions: the fund is bought, the section is reached, and the stage isn't in the
        // record. With section 5 reached, a stage for section 5 already counts.
        return buy && (reached || 1) >= pveSectionId && !receiveRecord.includes(id);
    }

    private drawStage(_: number, card: Com<'ui://活动_超级基金/组件_活动_超级基金_关'>, stage: Stage): void {
        const [{ resId, number }] = stage.reward as [Stage['reward'][number]];
        const canTake = this.canTake(stage);
        card.tm('文本_天数').setVar('stage', stage.pveSectionId).flushVars();
        card.setSelectedPage('已领取', this.fund.receiveRecord.includes(stage.id) ? '是' : '否');
        card.setSelectedPage('红点', canTake ? '有' : '无');
        const item = card.tm('com_item');
        // A tap on one that waits takes it.
        item.showTips = !canTake;
        item.updateByRefId(resId, number);
        // Without touch of its own the item leaves the tap to the card, whose handler takes the
        // stage. Otherwise the item keeps the tap and shows its tips.
        item.touchable = !canTake;
    }

    private async take(stage: Stage): Promise<void> {
        // A stage that can't be taken sends no request and ends like a failed one, without a
        // change.
        const reply = this.canTake(stage) && (await this.ask(RequestRechargeFundReward, { refId: stage.id }));
        if (!reply) return;
        this.show({ receiveRecord: reply.receiveRecord });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    /** Whoever has looked at the price has seen what the badge tells of. */
    private buy(): void {
        const { ModelActivity, ModelRole } = DI.ModelMgr;
        if (!this.canBuy) return;
        // Stands before the check of the diamonds, so the badge goes out even for a player who
        // can't afford the fund yet.
        ModelActivity.isFundOffered = false;
        if (!ModelRole.isPropertyOKById(this.price, roleProperty.diamond, true)) return;
        // The request sits in the callback, so the fund is not bought until `spendDiamonds` calls
        // back.
        ModelRole.spendDiamonds(FW.G_W('购买超级基金'), this.price, async () => {
            const reply = await this.ask(RequestRechargeFundBuy);
            if (reply) this.show(reply);
        });
    }
}

export const ProxyTabActivitySuperFund = GameTabProxy.of('ProxyTabActivitySuperFund', TabActivitySuperFund);
