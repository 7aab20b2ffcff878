/*
 * Shows two lists of buffs, the current and the next, with a countdown to the change. The lists
 * come from one server reply, while the countdown is taken from the time model each second and
 * needs no request. Both lists share one row renderer, which gets bare buff ids.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { RequestForceBuffInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What favours the force until midnight, and what will then. */
export class LayerForceBuff extends GameLayer.of('ui://阵营/组件_阵营_阵营增益') {
    static override readonly __cname = 'LayerForceBuff';

    override init(): void {
        const { com } = this;
        com.tm('list_cur').initVirtualList(this, this.renderListItem);
        com.tm('list_next').initVirtualList(this, this.renderListItem);
        this.toolSet.addTimer(1000, this.updateTime, this);
        // Called once by hand, so that the countdown is right before the first tick a second
        // later.
        this.updateTime();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceBuffInfo, {}, how);
        // Without a reply the lists stay as they are, and the caller learns of it through false.
        if (!reply) return false;
        const { com } = this;
        com.tm('list_cur').update(reply.tlBuffId);
        com.tm('list_next').update(reply.tlNextBuffId);
        com.tm('文本_开始时间').setVar('time', DI.ModelMgr.ModelTime.getForceBuffStartStr()).flushVars();
        return true;
    }

    private updateTime(): void {
        const left = DI.ModelMgr.ModelTime.getForceBuffEndTime();
        this.com.tm('文本_倒计时').setVar('time', TimeUtil.timeSec2HMSStr2(left)).flushVars();
    }

    private renderListItem(index: number, row: Com<'ui://阵营/组件_阵营_阵营增益_属性项'>, id: number): void {
        row.tm('文本_序号').text = `${index + 1}.`;
        // Each id that the server sends must have a row in the table; there is no fallback text.
        row.tm('文本_属性').text = DI.Ref.RefMgrforceBuff.getRef('id', id)!.detail;
    }
}

export const ForceBuff = GameLayerProxy.of('ForceBuff', LayerForceBuff);
