/*
 * Shows the rewards of a ranking from params that the opener hands over; nothing is asked from the
 * server here. init sets the hint and fills the list. Each row then puts its range of places into
 * words, marks itself if the player's place lies in it, and fills an inner list with its goods.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { Goods } from '#app/ref/goodsRules';

interface RankReward {
    /** One place, or the first and the last of several. */
    readonly index: readonly number[];
    readonly reward: readonly Goods[];
}

interface Params {
    /** When and how they come. */
    hint: string;
    rows: readonly RankReward[];
    /** The player's own place. */
    place: number;
}

/** What the places of a ranking bring; the player's own stand out. */
export class LayerRankReward extends GameLayer.of('ui://征战/组件_排名奖励')<Params> {
    static override readonly __cname = 'LayerRankReward';

    override init({ hint, rows }: Params): void {
        this.com.tm('com_pub.btn_close').setClick(this.unload, this);
        this.com.tm('文本_说明').text = hint;
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        this.com.tm('list').update(rows);
    }

    private renderListItem(_: number, item: Com<'ui://征战/组件_排名奖励_行'>, { index, reward }: RankReward): void {
        // Rows are drawn outside init and don't get its argument, so the place is read from the
        // params that the proxy holds.
        const { place } = this.proxy.initParams;
        // A single entry is both ends: [3] gives 3 and 3, while [4, 10] gives 4 and 10. Each
        // `index` needs at least one entry, since an empty one would make both undefined.
        const [first, last] = [index[0]!, index.at(-1)!];
        const text = first === last ? FW.G_W('第{0}名') : FW.G_W('第{0}至{1}名');
        item.tm('文本_排名').text = StringUtil.format(text, first, last);
        // Both ends belong to the range: for 4 to 10, place 10 is marked and place 11 is not.
        item.setSelectedPage('自己', place >= first && place <= last ? '是' : '否');
        item.tm('list').init(this, this.renderGoods);
        item.tm('list').update(reward);
    }

    private renderGoods(_: number, item: ViewGoods, { resId, number }: Goods): void {
        item.updateByRefId(resId, number);
    }
}

export const RankReward = GameLayerProxy.of('RankReward', LayerRankReward);
