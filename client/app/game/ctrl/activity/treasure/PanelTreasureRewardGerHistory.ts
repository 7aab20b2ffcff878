/*
 * Shows the records of draws in the order in which the server sends them. `askServer` fetches
 * them, switches the page for an empty list and updates the rows. A record holds only a time and
 * the id of a prize, so `drawRecord` looks up the goods in the local table.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdDrawState } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestEndTreasureRecord } from '#app/generated/requestMsg/RequestActivityMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What the wheel has brought, the latest first. */
export class PanelTreasureRewardGerHistory extends GamePanel.of('ui://活动_末日宝藏/组件_抽奖记录') {
    static override readonly __cname = 'PanelTreasureRewardGerHistory';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRecord);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestEndTreasureRecord, {}, how);
        if (!reply) return false;
        // Set at each reply, so the empty page goes away once there are records.
        this.com.setSelectedPage('空', reply.tlCmdDrawState.length ? '否' : '是');
        this.com.tm('list').update(reply.tlCmdDrawState);
        return true;
    }

    private drawRecord(
        _: number,
        row: Com<'ui://活动_末日宝藏/组件_抽奖记录_行'>,
        { time, resId }: CmdDrawState,
    ): void {
        // An id that isn't in the table, or a prize without goods, leaves `one` undefined. The row
        // then shows its date with an empty name and number.
        const [one] = DI.Ref.RefMgrendTreasure.getRef('id', resId)?.goods ?? [];
        row.tm('text')
            .setVar('date', TimeUtil.time2String2(time, true))
            .setVar('good', one ? DI.Ref.getRefNameById(one.resId) : '')
            .setVar('num', String(one?.number ?? ''))
            .flushVars();
    }
}

export const TreasureRewardGerHistory = GamePanelProxy.of('TreasureRewardGerHistory', PanelTreasureRewardGerHistory);
