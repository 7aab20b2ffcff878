/*
 * Shows the player's free orders in a list. `askServer` fetches them and fills the list, and
 * `drawRecord` turns each record into a line of text with number, date, time and goods.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdShopFreeRecord } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestShopFreeRecord } from '#app/generated/requestMsg/RequestShopMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** The orders that came free, the latest first. */
export class PanelFreeRecord extends GameLayer.of('ui://活动_限时免单/组件_活动_免单记录') {
    static override readonly __cname = 'PanelFreeRecord';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRecord);
        this.com.toCenter();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestShopFreeRecord, {}, how);
        if (!reply) return false;
        // An empty reply still counts as a success: it switches to the empty page and returns
        // true. The records are not sorted here, so their order is that of the reply.
        this.com.setSelectedPage('空', reply.tlCmdShopFreeRecord.length ? '否' : '是');
        this.com.tm('list').update(reply.tlCmdShopFreeRecord);
        return true;
    }

    private drawRecord(
        index: number,
        item: Com<'ui://活动_限时免单/组件_活动_免单记录_行'>,
        { id, time }: CmdShopFreeRecord,
    ): void {
        // The record names no goods, so they are looked up by id and season together. Without such
        // a row the name stays blank.
        const row = DI.Ref.RefMgrshopFree.getRef(['id', 'season'], id, DI.ModelMgr.ModelServer.seasonOfRows);
        item.tm('text')
            .setVar('index', index + 1)
            .setVar('date', TimeUtil.time2String2Year(time))
            .setVar('time', TimeUtil.time2String2Time(time))
            .setVar('good', row ? DI.Ref.getRefNameById(row.goods.resId) : '')
            .flushVars();
    }
}

export const FreeRecord = GameLayerProxy.of('FreeRecord', PanelFreeRecord);
