import { DI } from '#app/controller/DI';
import { RequestRechargeFundInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The activities that are on, and what they offer. */
export class ModelActivity extends ModelBehavior {
    static override readonly __cname = 'ModelActivity';

    /** The player could buy the super fund, and hasn't looked at its price yet. */
    isFundOffered = false;

    override exit(): void {
        this.isFundOffered = false;
    }

    /** Whether the super fund still has something to sell or to give. */
    async checkSuperFundShow(): Promise<boolean> {
        const fund = await this.ask(RequestRechargeFundInfo, {}, 'quietly');
        if (!fund) return true;
        const stages = DI.Ref.RefMgrsuperFundReward.getRefAll().length;
        if (fund.buy && fund.receiveRecord.length >= stages) return false;
        DI.ModelMgr.ModelRecharge.rechargeMoney = fund.accumulateNum > 0;
        const { value: threshold } = DI.Ref.RefMgrsuperFundConfig.getRef('key', 'buyNeedPayAmount');
        if (fund.accumulateNum > threshold && !fund.buy) this.isFundOffered = true;
        return true;
    }

    /** Reminds the player of the gift that he can put together himself. None is on offer yet. */
    async popSelfSelectGiftLoginTip(): Promise<void> {}
}
