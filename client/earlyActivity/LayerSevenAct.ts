/*
 * Runs the window of the first seven days: a chosen day and page decide which tasks or gifts are
 * listed, and the points fill a bar with boxes. The state of tasks, bought gifts and boxes is read
 * from ModelBounty on each drawing, while day and page are the layer's own. Requests for the task
 * list do not draw; the taskLists event leads to updateView, which redraws everything. Buying a
 * gift or opening a box shows the goods and then asks the server again. The countdown also closes
 * the window once the days are over.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestTaskSevenDaGiftBuy, RequestTaskSevenDayTake } from '#app/generated/requestMsg/RequestTaskMsg';
import { boxPage, shareOfBar } from '#app/game/ctrl/bounty/boxBar';
import { drawTaskRow, goToOpenTask, waitForTask } from '#app/game/ctrl/chapterTask/drawTaskRow';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { isSevenDaysOn, SEVEN_DAYS_END } from '#app/game/model/bounty/sevenDayRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { hourOfServerDay } from '#app/utils/eventRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdTask } from '#protobuf/messages';
import { drawSevenGift, type SevenGift } from './drawSevenGift';

type Task = RefRows['taskSevenDay'];

/**
 * Serves as the data of the day list, and its length is the highest day that can be preselected.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** The page of the gifts; those before it have a list of tasks each. */
const GIFTS = 2;
/** The last box brings it. */
const PRIZE = 1_110_070;

/** The first seven days: each with two lists of tasks and some gifts, and boxes for the points of them all. */
export class LayerSevenAct extends GameLayer.of('ui://七日任务/组件_七日任务') {
    static override readonly __cname = 'LayerSevenAct';
    /** The player has looked at the gifts, which need no badge from then on. */
    static clickGiftSubPanel = false;
    override updateLaterTimeMax = 1000;

    private day = 1;
    /**
     * Counted from 0, while the task rows count their type from 1; hence the page + 1 wherever
     * tasks are looked up.
     */
    private page = 0;
    private gifts: readonly SevenGift[] = [];

    override isAsyncRes(): boolean {
        return false;
    }

    override async initAsync(): Promise<void> {
        // Loaded once and kept, so that the drawing methods can filter the gifts by day without
        // waiting.
        this.gifts = await DI.Ref.getEditiontlRefAll('taskSevenDayGift');
    }

    override init(): void {
        const { com } = this;
        // Opens on today, but never past the last day: on day 9 it would still be 7.
        this.day = Math.min(this.today, DAYS.length);
        com.tm('list_day').initVirtualList(this, this.drawDay, (_index, _item, day: number) => this.turnTo({ day }));
        com.tm('list_mission').initVirtualList(this, this.drawTask);
        com.tm('list_gift').initVirtualList(this, this.drawGift);
        for (const page of [0, 1, GIFTS]) {
            com.tm('togBtns')
                .tm(`按钮${page}`)
                .setClick(() => this.turnTo({ page }), this);
        }
        com.tm('btn_box').setClick(() => DI.CtrlMgr.CtrlEquip.openLayerEquipInfo(PRIZE), this);
        // Draws again whenever the task lists change, also when the change was not asked for by
        // this window.
        DI.DIEvent.addEvent(DIEventType.taskLists, this, this.updateView);
        followPurchases(this);
        followTakeAll(this, com, [RedDotType.RDBountyTaskSeven], () =>
            DI.ModelMgr.ModelBounty.requestTaskTakeAll(TaskList.sevenDays),
        );
        // A first drawing from what the model already holds; info may still be undefined, and the
        // methods below allow for that.
        this.updateView();
        this.updateLaterTime();
    }

    /**
     * Read anew each time, so locks and badges follow when a new server day begins while the
     * window is open.
     */
    private get today(): number {
        return DI.ModelMgr.ModelTime.openServerDay;
    }

    /** It goes when the days are over, whatever the player is doing there. */
    override updateLaterTime(): void {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        if (!isSevenDaysOn(ModelServer.serverSeasons, this.today)) {
            DI.showTip(FW.G_W('活动已结束'));
            this.unload();
            return;
        }
        // The end is hour 0 of the server day SEVEN_DAYS_END, reckoned from the server's start
        // date in its time zone. The remaining milliseconds are held at 0 or above and divided
        // into seconds for the text.
        const end = hourOfServerDay(SEVEN_DAYS_END, 0, ModelTime.getServerStartDate(), TimeUtil.timeZone);
        const left = TimeUtil.timeSec2HMSStr2(Math.max(end - TimeUtil.now(), 0) / 1000);
        this.com.tm('text_time').setVar('time', left).flushVars();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        return !!(await DI.ModelMgr.ModelBounty.requestTaskInfo(TaskList.sevenDays, how));
    }

    private get info() {
        return DI.ModelMgr.ModelBounty.getTaskInfo(TaskList.sevenDays);
    }

    private taskOf(id: number): CmdTask | undefined {
        return this.info?.tlCmdTask.find((task) => task.id === id);
    }

    // ---- days and pages

    private turnTo({ day = this.day, page = this.page }: { day?: number; page?: number }): void {
        // What the caller leaves out keeps its value, so choosing another day stays on the same
        // page and the reverse.
        Object.assign(this, { day, page });
        // Set before the drawing, so the badge of the gifts vanishes in the same step. Being
        // static, the mark outlasts this window.
        if (page === GIFTS) LayerSevenAct.clickGiftSubPanel = true;
        this.updateView();
    }

    private updateView(): void {
        const { com, day, page } = this;
        com.setSelectedPage('选中礼包', page === GIFTS ? '是' : '否');
        com.tm('list_day').update(DAYS);
        this.updatePages();
        // The weight follows the server's state of the task, which may be missing. The sort is
        // stable, so tasks of equal weight stay in the order of the table.
        const weight = ({ id }: Task): number => DI.ModelMgr.ModelBounty.getSortWeight(this.taskOf(id));
        com.tm('list_mission').update(this.tasks(day, page + 1).toSorted((a, b) => weight(a) - weight(b)));
        com.tm('list_gift').update(this.giftsOf(day));
        this.refreshBoxBar();
    }

    private tasks(day: number, type: number): Task[] {
        return (DI.Ref.RefMgrtaskSevenDay.getTlRef('day', day) ?? []).filter((row) => row.type === type);
    }
    private giftsOf(day: number): SevenGift[] {
        return this.gifts.filter((gift) => gift.day === day);
    }

    private updatePages(): void {
        const { day } = this;
        const pages = this.com.tm('togBtns');
        pages.setSelectedIndex('c_page', this.page);
        for (const page of [0, 1] as const) {
            const rows = this.tasks(day, page + 1);
            // A task is counted as soon as its status is anything but 0; one the server has not
            // sent does not count.
            const now = rows.filter(({ id }) => this.taskOf(id)?.cmdTaskStatusEnum).length;
            const label = pages.tm(`lb_index${page}`);
            label
                .setVar('now', now)
                .setVar('total', rows.length)
                .setVar('name', rows[0]?.typeNanme ?? '')
                .flushVars();
            pages.setSelectedPage(`红点${page}`, this.hasReward(day, page + 1) ? '有' : '无');
        }
        pages.tm('lb_index2').text = FW.G_W('每日礼包');
        // The badge needs both: the gifts have not been looked at yet, and the chosen day has one
        // to buy.
        const isNew = !LayerSevenAct.clickGiftSubPanel && this.checkGiftCanBuyByDay(day);
        pages.setSelectedPage('红点2', isNew ? '有' : '无');
    }

    private hasReward(day: number, type: number): boolean {
        const { TaskStatus_complete } = CmdTaskStatusEnum;
        return (
            day <= this.today &&
            this.tasks(day, type).some(({ id }) => this.taskOf(id)?.cmdTaskStatusEnum === TaskStatus_complete)
        );
    }

    private checkGiftCanBuyByDay(day: number): boolean {
        // As long as no info is there, no gift counts as bought, so a day that is open and has
        // gifts answers true.
        return day <= this.today && this.giftsOf(day).some(({ id }) => !this.info?.tlGiftId.includes(id));
    }

    private drawDay(index: number, item: Com<'ui://七日任务/组件_七日_天'>, day: number): void {
        item.setSelectedIndex('天数', index);
        item.setSelectedPage('选中', day === this.day ? '是' : '否');
        item.setSelectedPage('开启', day <= this.today ? '是' : '否');
        // Only the two lists of tasks light a day's badge; gifts have theirs on the page button
        // alone.
        item.setSelectedPage('红点', this.hasReward(day, 1) || this.hasReward(day, 2) ? '有' : '无');
        item.tm('lb_day').text = String(day);
    }

    // ---- tasks and gifts

    private drawTask(_: number, item: Com<'ui://新手引导/组件_章节任务_行'>, row: Task): void {
        const task = this.taskOf(row.id);
        const isLater = row.day > this.today;
        // The lock of the day goes before any other reason to wait: on day 3 a task of day 5 names
        // day 5, whatever its own state.
        const wait = isLater ? StringUtil.format(FW.G_W('第{0}天解锁'), row.day) : waitForTask(row, task);
        const receive = (id: number): unknown => DI.ModelMgr.ModelBounty.requestTaskTakeReward(id);
        drawTaskRow(this, item, row, task, { go: goToOpenTask, receive }, wait);
    }

    private drawGift(_: number, item: Com<'ui://七日任务/组件_七日_礼包'>, gift: SevenGift): void {
        const isBought = this.info?.tlGiftId.includes(gift.id);
        // The order matters: a bought gift is shown as bought first, and only then does the day
        // decide between locked and for sale.
        const page = isBought ? '已购买' : gift.day > this.today ? '未解锁' : '可购买';
        drawSevenGift(this, item, gift, page, ({ id }) => this.buy(id));
    }

    private async buy(id: number): Promise<void> {
        const reply = await this.ask(RequestTaskSevenDaGiftBuy, { id });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // The reply holds the goods but the list of bought gifts lives in the model, so the quiet
        // question afterwards is what turns the row to bought.
        await this.askAnew('quietly');
    }

    // ---- boxes

    private refreshBoxBar(): void {
        const { com } = this;
        // Without info the bar starts at 0 points and no box is taken.
        const { takeValue = 0, tlCmdTaskRoleDaily = [] } = this.info ?? {};
        const boxes = DI.Ref.RefMgrtaskSevenDayReward.getRefAll();
        com.tm('text_points').text = String(takeValue);
        const needed = boxes.map(({ completeNumber }) => completeNumber);
        // The bar always runs to 1000, whatever the points of the last box; shareOfBar works out
        // the value from the points and the needs of all boxes.
        Object.assign(com.tm('bar'), { max: 1000, value: shareOfBar(takeValue, needed) });
        for (const { id, completeNumber, rewards } of boxes) {
            // A box without an entry in the answer counts as not taken.
            const isTaken = !!tlCmdTaskRoleDaily.find((one) => one.id === id)?.state;
            const page = boxPage(takeValue, completeNumber, isTaken);
            // Each table row needs a box in the window whose name ends in its id, so a new row
            // calls for a new component too.
            const box = com.tm(`box_${id}`);
            const { resId, number } = rewards[0]!;
            box.title = String(completeNumber);
            box.setSelectedPage('状态', page);
            // The handler keeps the page of this drawing; the next refresh binds it anew. A box
            // that cannot be opened now shows what is in it instead.
            box.setClick(() => {
                if (page === '可领取') void this.clickNewBox(id);
                else DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(number) });
            }, this);
        }
    }

    private async clickNewBox(id: number): Promise<void> {
        const reply = await this.ask(RequestTaskSevenDayTake, { id });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.askAnew('quietly');
    }
}

export const SevenAct = GameLayerProxy.of('SevenAct', LayerSevenAct);
