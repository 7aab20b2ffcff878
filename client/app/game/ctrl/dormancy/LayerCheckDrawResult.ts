/*
 * Lists the goods of a draw that is already over. It asks the server for nothing and shows what it
 * was loaded with, taking the id and number of each.
 */
import type { CmdGoods } from '#protobuf/messages';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Result {
    tlCmdGoods: readonly CmdGoods[];
}

/** What a draw has brought, to read once more. */
export class LayerCheckDrawResult extends GameLayer.of('ui://休眠仓抽卡/组件_抽卡_结果')<Result> {
    static override readonly __cname = 'LayerCheckDrawResult';

    override init({ tlCmdGoods }: Result): void {
        // The list has to know how to draw a row before `fillList` hands it the goods.
        this.com.tm('list').initVirtualList(this, this.drawGoods);
        fillList(this, tlCmdGoods);
    }

    private drawGoods(_: number, item: ViewGoods, { id, number }: CmdGoods): void {
        item.showTips = true;
        item.updateByRefId(id, number);
    }
}

export const CheckDrawResult = GameLayerProxy.of('CheckDrawResult', LayerCheckDrawResult);
