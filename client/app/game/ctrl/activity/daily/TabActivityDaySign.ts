/*
 * Shows the sign-in days with their rewards and lets the player take the one that waits.
 * `askServer` loads the rows first and then the state, which lives in `ModelSignAct`, not here;
 * `drawDay` and `take` both read it from there. After a reward is taken the tab asks anew instead
 * of changing its own data.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RequestActivitySign } from '#app/generated/requestMsg/RequestActivityMsg';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

type Day = RefRows['signAct_1'];

const HEIGHT = 178;

/** A reward for each day on which the player comes. A missed day loses nothing. */
export class TabActivityDaySign extends GameTab.of('ui://活动_每日签到/组件_活动_每日签到') {
    static override readonly __cname = 'TabActivityDaySign';
    private days: readonly Day[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawDay, (_index, _item, { id }: Day) => void this.take(id));
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { ModelServer, ModelSignAct } = DI.ModelMgr;
        this.days = await ModelSignAct.getTlRef();
        // The tab may be gone by the time the reply comes, so `destroyed` is checked before `com`
        // is touched.
        if (!(await ModelSignAct.requestInfo(how)) || this.destroyed) return false;
        const isOld = ModelServer.getIsSeverActivityOpen(enumActivityOpen.daily_sign_1);
        const signed = this.days.filter(({ id }) => ModelSignAct.isSigned(id)).length;
        this.com.setSelectedPage('签到', isOld ? '旧' : '新');
        this.com.tm('文本_累计').setVar('day', signed).flushVars();
        this.com.tm('list').update(this.days);
        // List places count from 0, so id 5 scrolls to place 4; an id of 0 stays at 0 instead of
        // -1.
        this.com.tm('list').scrollToView(Math.max(ModelSignAct.id - 1, 0));
        return true;
    }

    private drawDay(_: number, item: Com<'ui://活动_每日签到/组件_活动_每日签到_天'>, { id, rewards }: Day): void {
        const { ModelSignAct } = DI.ModelMgr;
        // One reward is drawn for a day; further entries in `rewards` would not show.
        const [{ resId, number }] = rewards as [Day['rewards'][number]];
        const isWaiting = ModelSignAct.isWaiting(id);
        stretchRow(this.com.tm('list'), item, HEIGHT);
        item.tm('文本_天数').setVar('day', id).flushVars();
        item.setSelectedPage('状态', ModelSignAct.isSigned(id) ? '已签' : '未签');
        item.setSelectedPage('领取特效', isWaiting ? '有' : '无');
        const goods = item.tm('com_item');
        // A tap on the one that waits takes it.
        goods.showTips = goods.touchable = !isWaiting;
        goods.updateByRefId(resId, number);
    }

    private async take(id: number): Promise<void> {
        // The check comes before the request, so a tap on a day that does not wait sends nothing
        // and ends at the next line.
        const reply = DI.ModelMgr.ModelSignAct.isWaiting(id) && (await this.ask(RequestActivitySign));
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.askAnew('quietly');
    }
}

export const ActivityDaySign = GameTabProxy.of('ActivityDaySign', TabActivityDaySign);
