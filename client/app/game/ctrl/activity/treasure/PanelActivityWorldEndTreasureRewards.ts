/*
 * Fills its list once, in `init`, from the local tables for the round it is opened with; it asks
 * the server for nothing. Prizes and awards come from different tables but are brought into one
 * shape, `Reward`, so that `drawReward` can draw both.
 */
import type { Com } from '#platform/ui/Com';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface Reward {
    goods: readonly Goods[];
    need: string;
}

/** What a round can bring: the prizes with their chances, then what so many draws are rewarded with. */
export class PanelActivityWorldEndTreasureRewards extends GamePanel.of('ui://活动_末世珍宝/组件_查看奖励')<{
    round: number;
}> {
    static override readonly __cname = 'PanelActivityWorldEndTreasureRewards';

    override init({ round }: { round: number }): void {
        const ofRound = (row: { round: number }): boolean => row.round === round;
        const prizes = DI.Ref.RefMgrworldEndTreasureLottery.getRefAll().filter(ofRound);
        // Only weights of this round are summed, since the chances are shares of this sum: weights
        // 10, 30 and 60 give 10.00%, 30.00% and 60.00%.
        const all = prizes.reduce((sum, { weight }) => sum + weight, 0);
        const awards = DI.Ref.RefMgrworldEndTreasureAward.getRefAll().filter(ofRound);
        this.com.tm('list').initVirtualList(this, this.drawReward);
        // The smallest weight, and so the rarest prize, comes first. `toSorted` sorts a copy. The
        // awards follow in the order of their table.
        this.com.tm('list').update([
            ...prizes
                .toSorted((a, b) => a.weight - b.weight)
                .map(({ goods, weight }) => ({ goods, need: `${((100 * weight) / all).toFixed(2)}%` })),
            ...awards.map(({ reward, times }) => ({
                goods: reward,
                need: StringUtil.format(FW.G_W('累计抽{0}次'), times),
            })),
        ] satisfies Reward[]);
    }

    private drawReward(_: number, row: Com<'ui://活动_末世珍宝/组件_查看奖励_行'>, { goods, need }: Reward): void {
        // Only the first goods are drawn. The default keeps an empty list from throwing and gives
        // id 0 and number 0.
        const [{ resId, number } = { resId: 0, number: 0 }] = goods;
        row.tm('com_item').showTips = true;
        row.tm('com_item').updateByRefId(resId, number);
        row.tm('text_name').text = DI.Ref.getRefNameById(resId);
        row.tm('text_need').text = need;
    }
}

export const ProxyPanelActivityWorldEndTreasureRewards = GamePanelProxy.of(
    'ProxyPanelActivityWorldEndTreasureRewards',
    PanelActivityWorldEndTreasureRewards,
);
