/*
 * Fills a centred panel with the closing hour and the goods for holding a ring, both read from the
 * arena table when it opens; it takes no ring as a parameter, so the content is the same for each
 * chest, and the main screen adds it on touch and unloads it on release.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import type { Goods } from '#app/ref/goodsRules';

/** What the owner of a ring gets. */
export class PanelArenaBoxTip extends GamePanel.of('ui://擂台/组件_宝箱提示') {
    static override readonly __cname = 'PanelArenaBoxTip';

    override init(): void {
        const config = DI.Ref.RefMgrarenaConfig;
        const text = FW.G_W('{0}点还站在台上的人带走整个奖池');
        this.com.tm('文本_说明').text = StringUtil.format(text, config.getRef('key', 'endTime').value);
        this.com.tm('list').init(this, this.renderGoods);
        this.com.tm('list').update(config.getRef('key', 'occupyAward').value);
        this.com.toCenter();
    }

    private renderGoods(_: number, item: ViewGoods, { resId, number }: Goods): void {
        item.updateByRefId(resId, number);
    }
}

export const ShowArenaBoxTip = GamePanelProxy.of('ShowArenaBoxTip', PanelArenaBoxTip);
