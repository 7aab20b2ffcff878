/*
 * Lists the player's boxes, opens one or several of the selected kind and keeps the points that
 * lead to a further reward. An opening asks the server, shows the new points, plays its motion and
 * then moves on to a kind the player still has. One flag, set before the request and cleared after
 * the closing motion, holds back other openings and selections meanwhile. The proxy keeps the
 * tutorial's box, and the layer reads it whenever it draws.
 */
import { EngineMain } from '#engine/EngineMain';
import type { Timer } from '#framework/base/Timer';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { RequestGuideOpenBox } from '#app/generated/requestMsg/RequestGuideMsg';
import {
    RequestItemBoxInfo,
    RequestItemOpenBox,
    RequestItemTakePointReward,
} from '#app/generated/requestMsg/RequestItemMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Milliseconds until an opened box shows what was in it. */
const OPENING = 3500;
/** The section of the tutorial after which opened boxes count for the tasks that ask for one. */
const COUNTS = 1200;

/**
 * Holds the tutorial's state outside the layer, so it can be set and asked for while no layer is
 * there.
 */
export class PveBox extends GameLayerProxy {
    static override readonly __cname = 'PveBox';
    getUIClass() {
        return LayerPveBox;
    }

    /** The tutorial lets the player open this box for nothing. */
    spGuide = false;
    /**
     * Zero stands for no box.
     */
    guideResId = 0;

    /**
     * Both fields are set before the selection, because selecting draws the view from them.
     * Selecting does nothing for a box already selected, so a refresh follows in any case. Called
     * with two nulls, this ends the free opening.
     */
    guide(scripted: boolean | null, boxId: number | null): void {
        this.spGuide = !!scripted;
        this.guideResId = boxId ?? 0;
        if (boxId) this.ui?.select(boxId);
        this.refreshUI();
    }
    /** A reward of the row waits to be taken. */
    guidePoint(): boolean {
        return !!this.ui?.canTake;
    }
    playingEffect(): boolean {
        return !!this.ui?.playingEffect;
    }
}

/** The player's boxes: he opens one or many, and opening them is worth something, too. */
export class LayerPveBox extends GameLayer.of('ui://战斗PVE/组件_PVE_宝箱') {
    static override readonly __cname = 'LayerPveBox';
    protected override readonly _ruleKey = 'pveRewardChest';
    declare proxy: PveBox;
    /** A box is being opened. */
    playingEffect = false;
    /** The server has told how many points there are. */
    requestFinish = false;
    private point = 0;
    private nextPoint = 0;
    private selected = 0;
    private waiting: Timer | undefined;

    override init(): void {
        const { com } = this;
        this.selected = this.boxes[0]!.resId;
        // Needs a selection to start from: if the first kind is used up and the third is not, the
        // third is selected.
        this.goOn();
        com.tm('list').init(this, this.renderListItem, (_index, _item, box: Box) => this.select(box.resId));
        com.tm('按钮_打开').setClick(() => this.open(1), this);
        com.tm('按钮_打开多个').setClick(() => this.open(this.many), this);
        com.tm('btn_line').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('pve'), this);
        com.tm('btn_rally').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('sangShiLaiXi'), this);
        com.tm('按钮_领取').setClick(this.takeReward, this);
        com.tm('按钮_详情').setClick(() => DI.CtrlMgr.CtrlPve.pveBoxInfo.load(this.selected), this);
        // Storage gives back text, hence the comparison with the word.
        com.tm('按钮_跳过动画').selected = EngineMain.readLocalStorage(skipKey()) === 'true';
        com.tm('按钮_跳过动画').setOn('change', this.saveSkip, this);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        this.updateView();
    }

    /** The points that opened boxes have brought. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestItemBoxInfo, {}, how);
        // Set after a failed answer, too; the points then stay as they were.
        this.requestFinish = true;
        if (reply) this.showPoints(reply);
        return !!reply;
    }

    override refreshUI(): void {
        this.updateView();
    }

    private saveSkip(): void {
        EngineMain.saveLocalStorage(skipKey(), this.com.tm('按钮_跳过动画').selected);
    }

    // ---- which box

    private get boxes(): readonly Box[] {
        return DI.Ref.RefMgrspecialBox.getRefAll();
    }
    /** So many can be opened at once. */
    private get many(): number {
        // With a limit of 10, 7 boxes give 7 and 25 give 10. None give 0, which open refuses.
        return Math.min(numberOf(this.selected), DI.Ref.RefMgrgameConfig.getRef('key', 'openBoxNum').value);
    }

    select(boxId: number): void {
        // While a box is being opened the selection must stay, since the picture in the motion
        // belongs to it.
        if (this.playingEffect || boxId === this.selected) return;
        this.selected = boxId;
        this.updateView();
    }

    /** Whoever has opened all of a kind has the next one before him. */
    private goOn(): void {
        if (numberOf(this.selected)) return;
        // If every kind is used up, the selection stays where it is.
        this.selected = this.boxes.find(({ resId }) => numberOf(resId))?.resId ?? this.selected;
    }

    private updateView(): void {
        const { com, many, proxy } = this;
        // As long as the tutorial offers its box, each drawing brings the selection back to it,
        // whatever was tapped.
        if (proxy.spGuide && proxy.guideResId) this.selected = proxy.guideResId;
        com.tm('list').update(this.boxes);
        // The view is also drawn during an opening, when the bag changes; the picture of the box
        // must not switch in the middle of its motion.
        if (!this.playingEffect) com.tm('特效_开宝箱.组件_宝箱').setSelectedPage('类型', this.kind as '1');
        com.setSelectedPage('多个', many > 1 && !proxy.spGuide ? '是' : '否');
        com.tm('按钮_打开多个').title = StringUtil.format(FW.G_W('打开{0}个'), many);
        // The tutorial's box counts as owned even if the bag holds none.
        com.setSelectedPage('拥有', many > 0 || proxy.spGuide ? '有' : '无');
    }

    /** The place of the selected box in its table, from 1. */
    private get kind(): string {
        const index = this.boxes.findIndex(({ resId }) => resId === this.selected);
        // The third row gives 3; a box that is not in the table takes the number of the last row.
        return String(index < 0 ? this.boxes.length : index + 1);
    }

    private renderListItem(_: number, item: Com<'ui://战斗PVE/组件_PVE_宝箱_项'>, { resId, icon }: Box): void {
        item.tm('icon').url = icon;
        item.tm('文本_名字').text = DI.Ref.getRefNameById(resId);
        const { spGuide, guideResId } = this.proxy;
        // The free box adds one to its own kind, so with none in the bag it reads X1.
        const number = numberOf(resId) + Number(spGuide && resId === guideResId);
        item.tm('文本_数量').text = `X${number}`;
        item.setSelectedPage('数量', number ? '有' : '无');
        item.setSelectedPage('选中', resId === this.selected ? '是' : '否');
    }

    /** For the tutorial: a kind of box, from 0. */
    guide_boxCom(index: number): Com | undefined {
        return this.com.tm('list').itemOf(index);
    }

    // ---- opening it

    private async open(number: number): Promise<void> {
        // Refuses an empty choice, and a second tap while the first is still under way.
        if (number < 1 || this.playingEffect) return;
        // Set before the waiting starts, or a quick second tap would send another request.
        this.playingEffect = true;
        // Kept from before the request, so that the steps after the answer fit the request that
        // was sent.
        const isScripted = this.proxy.spGuide;
        const reply = isScripted
            ? await this.ask(RequestGuideOpenBox)
            : await this.ask(RequestItemOpenBox, { resId: this.selected, number });
        if (!reply) {
            // Without this a failed request would block the boxes for good.
            this.playingEffect = false;
            return;
        }
        // The next goal is not taken from this answer, so the known one stays; a missing point
        // leaves the old count.
        this.showPoints({ point: reply.point ?? this.point, nextPoint: this.nextPoint });
        this.playOpening(reply.tlCmdGoods);
        // Ending the tutorial's box refreshes the view by itself; a usual opening has to draw the
        // new numbers here.
        if (isScripted) this.proxy.guide(null, null);
        else this.updateView();
    }

    private playOpening(goods: readonly CmdGoods[]): void {
        completeTasks();
        const { com } = this;
        const effect = com.tm('特效_开宝箱');
        // Reached in three ways: at once if the motion is to be skipped, after the delay, or by a
        // tap on btn_pass. It cancels the delay and the tap, so that the goods are not shown
        // twice.
        const end = (): void => {
            this.toolSet.removeDelay(this.waiting);
            com.tm('btn_pass').removeClick();
            for (const motion of [effect.tmt('t0'), effect.tm('组件_宝箱').tmt('t0')]) motion.stop();
            effect.tmt('t1').play();
            com.setSelectedPage('开箱中', '否');
            com.tmt('t1').play(() => {
                // Boxes can be opened again only now that the closing motion is over; the flag is
                // cleared first, since updateView leaves the picture alone while it is set.
                this.playingEffect = false;
                this.goOn();
                this.updateView();
            });
            // Does not wait for the closing motion, which has only just begun.
            DI.CtrlMgr.CtrlTip.showRewardGet(goods);
        };
        if (com.tm('按钮_跳过动画').selected) return end();
        com.setSelectedPage('开箱中', '是');
        effect.tmt('t0').play();
        DI.CtrlMgr.CtrlAudio.playSound('equip');
        this.waiting = this.toolSet.addDelay(OPENING, end);
        com.tm('btn_pass').setClick(end, this);
    }

    // ---- the row of rewards

    get canTake(): boolean {
        // A goal of 0 means there is nothing to take; without the first test, 0 points would
        // already reach it.
        return this.nextPoint > 0 && this.point >= this.nextPoint;
    }

    /**
     * Takes over both numbers before anything is drawn, as canTake is worked out from them.
     */
    private showPoints({ point, nextPoint }: { point: number; nextPoint: number }): void {
        const { com } = this;
        this.point = point;
        this.nextPoint = nextPoint;
        // The goal itself finds the row of the reward. If there is no such row, the item shown
        // before stays.
        const [reward] = DI.Ref.RefMgrspecialBoxReward.getRef('point', nextPoint)?.rewards ?? [];
        if (reward) com.tm('com_reward').updateByRefId(reward.resId, reward.number);
        com.tm('文本_积分').setVar('cur', point).setVar('max', nextPoint).flushVars();
        const bar = com.tm('组件_进度条');
        bar.max = nextPoint;
        // The bar stops at its end while the text shows the true count: 130 of 100 fills it, but
        // reads 130.
        bar.value = Math.min(point, nextPoint);
        com.setSelectedPage('积分', this.canTake ? '可领' : '不足');
        com.tm('按钮_领取').enabled = this.canTake;
    }

    private async takeReward(): Promise<void> {
        const reply = await this.ask(RequestItemTakePointReward);
        if (!reply) return;
        // The answer brings the points and the next goal, which may be reached already and leave
        // the button enabled.
        this.showPoints(reply);
        this.goOn();
        this.updateView();
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

type Box = RefRows['specialBox'];

const numberOf = (boxId: number): number => DI.ModelMgr.ModelBag.getBagItemNum(boxId);
/**
 * The role's id is part of the key, so each role on a device keeps its own choice.
 */
const skipKey = (): string => `isSkipOpenBox_${DI.CacheMgr.getCmdRole()!.id}`;

/** Only the client sees that a box was opened for a task. */
function completeTasks(): void {
    const { ModelChapterTask, ModelGuide } = DI.ModelMgr;
    // Until that section is finished, an opening reports nothing.
    if (!ModelGuide.getIsFinish(COUNTS)) return;
    for (const id of ModelChapterTask.getChapterTaskInfo()) {
        const conditions = DI.Ref.RefMgrpieceTask.getRef('id', id)!.completeCondition;
        const isAsked = conditions.some(({ type }) => type === enumCondition.openBox);
        const isOpen = ModelChapterTask.getCmdTask(id)?.cmdTaskStatusEnum === CmdTaskStatusEnum.TaskStatus_uncomplete;
        // Only uncompleted tasks get here, so a finished one is not reported again; the opening
        // does not wait for the answer.
        if (isAsked && isOpen) void ModelChapterTask.requestTaskPieceComplete(id);
    }
}
