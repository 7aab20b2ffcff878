/*
 * Lists the reward tiers of the current period against the diamonds spent in it. `askServer` and
 * `onClickGet` both pass what they receive to `updateView`, which merges it into `info` and
 * redraws the list; `drawTier` works out each state from there. Apart from that, `onRole` watches
 * the player's balance and asks the server anew when it drops.
 */
import { FW } from '#framework/FW';
import type { CmdActivitySumDiamondConsumeInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestActivitySumDiamondConsumeInfo,
    RequestActivitySumDiamondConsumeReward,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { drawReward, type EarnedReward, type RewardCom } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followRecords } from '#app/game/uiBase/followRecords';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ALL } from '#app/ref/goodsRules';

type Tier = RefRows['sumDiamondsConsume'];

/** Diamonds that are spent within a week bring rewards, whatever they buy. */
export class TabActivityDiamondsConsume extends GameTab.of('ui://活动_累计消费/组件_活动_累计消费') {
    static override readonly __cname = 'TabActivityDiamondsConsume';
    /** The player's diamonds, as they were last. */
    private own = DI.CacheMgr.getCmdRole()!.diamond;
    /**
     * Stands in until the first reply, so that the getters and the merge in `updateView` have a
     * full record to work on.
     */
    private info: CmdActivitySumDiamondConsumeInfoRspMsg = { period: 1, diamond: 0, recordReceive: [], endTime: 0 };

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawTier);
        followTakeAll(this, this.com, [RedDotType.RDActivityDiamondConsume], () => this.onClickGet(ALL));
        followRun(this, 'sumDiamondsConsume', this.com.tm('文本_时间'));
        // Diamonds are spent in the tabs beside this one, too.
        followRecords(this, ['CmdRole'], this.onRole);
    }

    private onRole(): void {
        const { diamond } = DI.CacheMgr.getCmdRole()!;
        // A smaller balance means diamonds were spent, so the sum on the server has changed. From
        // 500 to 300 asks anew; from 300 to 800 only moves `own`, from which the next drop is then
        // measured.
        if (diamond < this.own) void this.askAnew('quietly');
        this.own = diamond;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestActivitySumDiamondConsumeInfo, {}, how);
        if (info) this.updateView(info);
        return !!info;
    }

    private updateView(news: Partial<CmdActivitySumDiamondConsumeInfoRspMsg>): void {
        // News may be partial: the reply to a claim brings `recordReceive` alone, and period and
        // sum must stay as they were.
        this.info = { ...this.info, ...news };
        this.com.tm('文本_累充').text = String(this.info.diamond);
        this.com.tm('list').update(this.tiers);
    }

    private get tiers(): readonly Tier[] {
        return DI.Ref.RefMgrsumDiamondsConsume.getTlRef('period', this.info.period)!;
    }

    private drawTier(_: number, item: RewardCom, { id, desc: name, number, rewards }: Tier): void {
        const { diamond, recordReceive } = this.info;
        // Taken is tested first, since a taken tier still has its sum reached. With 1200 spent, a
        // tier of 1000 can be taken and one of 1500 cannot.
        const status = recordReceive.includes(id) ? '已领取' : diamond >= number ? '可领取' : '不可领取';
        const reward: EarnedReward = {
            name,
            rewards,
            status,
            progress: [diamond, number],
            goTitle: FW.G_W('去消费'),
            take: () => this.onClickGet(id),
            go: () => DI.CtrlMgr.CtrlShop.openLayerShopMain(),
        };
        drawReward(this.com.tm('list'), item, reward);
    }

    private async onClickGet(id: number): Promise<void> {
        // The id is that of one tier, or `ALL` when the call comes from the button that takes
        // everything.
        const reply = await this.ask(RequestActivitySumDiamondConsumeReward, { id });
        if (!reply) return;
        this.updateView({ recordReceive: reply.recordReceive });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityDiamondsConsume = GameTabProxy.of(
    'ProxyTabActivityDiamondsConsume',
    TabActivityDiamondsConsume,
);
