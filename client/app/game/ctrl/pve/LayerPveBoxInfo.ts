/*
 * Lists the contents of a box with their amounts and chances, the likeliest first. The chances are
 * worked out from the sum of all rows, which is taken before the list is filled.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What can lie in a box, and how likely each of it is. Loaded with the box. */
export class LayerPveBoxInfo extends GameLayer.of('ui://战斗PVE/组件_PVE_宝箱_详情')<number> {
    static override readonly __cname = 'LayerPveBoxInfo';
    /** Of all chances together. */
    private whole = 0;

    override init(boxId: number): void {
        // A box without rows gives an empty list.
        const rows = DI.Ref.RefMgritemBoxPro.getTlRef('boxResId', boxId) ?? [];
        // The values are weights and need not add up to 100: 30 and 10 become 75% and 25%.
        this.whole = rows.reduce((sum, { probability }) => sum + probability, 0);
        this.com.tm('com_pub_layer').title = DI.Ref.getRefNameById(boxId);
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        // Sorts a copy, so the shared table keeps its order.
        this.com.tm('list').update(rows.toSorted((a, b) => b.probability - a.probability));
    }

    private renderListItem(
        _: number,
        row: Com<'ui://战斗PVE/组件_PVE_宝箱_详情_行'>,
        { resId, minNumber, maxNumber, probability }: RefRows['itemBoxPro'],
    ): void {
        const number = minNumber === maxNumber ? `${minNumber}` : `${minNumber}~${maxNumber}`;
        const chance = (100 * probability) / this.whole;
        row.tm('com_item').updateByRefId(resId);
        row.tm('text_name').text = DI.Ref.getRefNameById(resId);
        row.tm('text_num').text = StringUtil.format(FW.G_W('{0}个'), number);
        // Two significant digits keep small chances visible: 1 in 300 reads 0.33%. Number turns
        // the 1.0e+2 of a certain item back into 100.
        row.tm('text_chance').text = `${Number(chance.toPrecision(2))}%`;
    }
}

export const PveBoxInfo = GameLayerProxy.of('PveBoxInfo', LayerPveBoxInfo);
