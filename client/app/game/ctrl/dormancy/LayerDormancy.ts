/*
 * Shows the sleep pods and opens one of them in two requests. `askServer` fetches the pods, their
 * end time and the section reached, and `draw` lists them. A tap runs `open`, which asks for the
 * opening and starts the wall of portraits; when that has run its time, `takeGoods` asks for the
 * goods, presents them and marks the pod as taken. `isOpening` lets one opening run at a time, and
 * two flags on the proxy tell the tutorial how far things are.
 */
import { FW } from '#framework/FW';
import { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';
import type { CmdDrawcardGuide } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { podSection, PodState } from '#app/game/model/hero/podRules';
import { showPosters } from '#app/game/ctrl/heroZhaomu/showPosters';
import { heroesAmong } from '#app/game/ctrl/tip/LayerRewardGet';
import {
    RequestDrawcardGuideAction,
    RequestDrawcardGuideInfo,
    RequestDrawcardGuideReward,
} from '#app/generated/requestMsg/RequestDrawcardMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { TimeUtil } from '#app/utils/TimeUtil';
import { HeadWall } from './HeadWall';

type Row = Com<'ui://休眠仓抽卡/组件_休眠仓_仓'>;

/**
 * How long the wall stays up behind the reward when heroes are among the goods.
 */
const AFTER_HEROES = 500;
/** The height of a pod, and what lies between two. */
const POD = 214;

/** Opens the sleep pods, and tells the tutorial how far that is. */
export class Dormancy extends GameLayerProxy {
    static override readonly __cname = 'Dormancy';
    /** The pods are there and drawn. */
    guideRequestFinish = false;
    /** The last pod's show is over. */
    guideOpenFinish = false;

    getUIClass() {
        return LayerDormancy;
    }
    guide_checkIsOpen(index: number): boolean {
        return this.ui?.guide_checkIsOpen(index) ?? false;
    }
}

/** The sleep pods, each with somebody in it, for as long as their power lasts. */
export class LayerDormancy extends GameLayer.of('ui://休眠仓抽卡/组件_休眠仓_打开') {
    static override readonly __cname = 'LayerDormancy';
    declare proxy: Dormancy;
    /**
     * The wall has a set of its own, because `HeadWall` removes all timers of the set it is given.
     * In the layer's `toolSet` that would stop the countdown too.
     */
    private readonly timers = new ToolSet();
    private wall!: HeadWall;
    private _tlInfos: readonly CmdDrawcardGuide[] = [];
    private endTime = 0;
    private section = 0;
    /**
     * True from the tap on a pod until the request for its goods has come back.
     */
    private isOpening = false;

    override init(): void {
        // The flags live on the proxy, which stays when the layer closes, so those of the last
        // visit have to be cleared.
        this.proxy.guideRequestFinish = this.proxy.guideOpenFinish = false;
        this.wall = new HeadWall(this.com.tm('eff'), this.timers);
        this.com.tm('list').init(this, this.drawPod);
        this.toolSet.addTimer(1000, this.updateDelay, this);
    }

    /**
     * This set was made here and has to be destroyed here, or a wall still running would call
     * `takeGoods` for a closed layer.
     */
    override release(): void {
        this.timers.destroy();
        DI.DIEvent.dispatchEvent(DIEventType.dormancyUpdate);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestDrawcardGuideInfo, {}, how);
        // Nobody waits for what won't come.
        this.proxy.guideRequestFinish = true;
        if (!reply) return false;
        this.endTime = reply.endTime ?? 0;
        this.section = reply.pveSectionId;
        this.draw(reply.tlCmdDrawcardGuide);
        this.updateDelay();
        // A line was lost before its goods were handed over.
        const left = this._tlInfos.findIndex(({ rate }) => rate === PodState.open);
        // A pod whose wall is still running is open on the server as well. `isOpening` leaves it
        // alone, as its goods are asked for when the wall is done.
        if (left >= 0 && !this.isOpening) void this.takeGoods(left);
        return true;
    }

    private draw(pods: readonly CmdDrawcardGuide[]): void {
        this._tlInfos = pods;
        this.com.tm('list').update(pods);
    }

    /**
     * The height of a pod depends on the window, so the rows are drawn again to pass through
     * `fitPod`.
     */
    override onViewResize(): void {
        super.onViewResize();
        this.draw(this._tlInfos);
    }

    /**
     * Rounds up to whole seconds: 1500 milliseconds show as 2. Once the time is over, or if the
     * server named no end, the text is left as it is.
     */
    private updateDelay(): void {
        const left = Math.ceil((this.endTime - TimeUtil.now()) / 1000);
        if (left > 0) this.com.tm('lb_time').text = TimeUtil.timeSec2HMSStr2(left);
    }

    private drawPod(order: number, row: Row, pod: CmdDrawcardGuide): void {
        const isTaken = pod.rate === PodState.taken;
        const needed = podSection(order, DI.Ref);
        // The section reached has to lie beyond the one needed: if 10 is needed, 10 is still
        // locked and 11 isn't.
        const isLocked = this.section <= needed;
        row.tm('text_name')
            .setVar('order', order + 1)
            .flushVars();
        this.fitPod(row);
        row.setSelectedPage('状态', isTaken ? '已开启' : isLocked ? '未解锁' : '可开启');
        row.tm('text_desc').text = isTaken
            ? '里面的人已经醒了。'
            : isLocked
              ? `防线推进到第${needed}关后可以唤醒。`
              : '里面的人还在睡。';
        showPosters(this, row.tm('list_hero'), isTaken ? heroesAmong(pod.tlCmdGoods) : []);
        row.tm('btn_open').setClick(() => void this.open(order), this);
        row.tm('btn_locked').setClick(() => DI.CtrlMgr.CtrlDormancy.openLayerWakeTips(this.section, needed), this);
        row.setClick(() => {
            if (isTaken) DI.CtrlMgr.CtrlDormancy.openLayerCheckDrawResult({ tlCmdGoods: pod.tlCmdGoods });
        }, this);
    }

    /** The pods share the height of an upright phone; in a wide window each has all of it. */
    private fitPod(row: Row): void {
        const list = this.com.tm('list');
        row.setSelectedPage('手机', this.isSideways ? '横' : '竖');
        if (!this.isSideways) return stretchRow(list, row, POD);
        list.sharesHeight = true;
        row.height = list.height;
    }

    /** Whoever opens a pod sees the wall, and then what was in it. */
    private async open(order: number): Promise<void> {
        if (this.isOpening) return;
        this.isOpening = true;
        this.proxy.guideOpenFinish = false;
        const reply = await this.ask(RequestDrawcardGuideAction, { order });
        // Nothing was opened, so both flags go back. Otherwise no pod could be tapped any more,
        // and the tutorial would wait for a show that never starts.
        if (!reply) {
            this.isOpening = false;
            this.proxy.guideOpenFinish = true;
            return;
        }
        this.com.setSelectedPage('动画显示', '是');
        // The goods are asked for only when the wall calls back after 1500 milliseconds. Whoever
        // leaves before that has an open pod without its goods, which `askServer` picks up next
        // time.
        this.wall.play(() => void this.takeGoods(order));
    }

    /**
     * Runs after the wall, or straight from `askServer` for a pod left open. The layer can close
     * during either wait, so `isValid` is asked after both before the screen is touched.
     */
    private async takeGoods(order: number): Promise<void> {
        const reply = await this.ask(RequestDrawcardGuideReward, { order });
        if (!this.isValid) return;
        this.isOpening = false;
        this.wall.stop();
        // A failed request counts as no goods, so that the wall still stops and the pods come
        // back.
        const goods = reply?.tlCmdGoods ?? [];
        // Once it is closed it presents whoever was in there.
        DI.CtrlMgr.CtrlTip.showRewardGet(goods);
        if (heroesAmong(goods).length) await FW.Task.delay(AFTER_HEROES);
        if (!this.isValid) return;
        this.com.setSelectedPage('动画显示', '否');
        // Marks the pod in a copy of the list, without asking the server again; its posters come
        // from the `tlCmdGoods` it already had. Without a reply it isn't marked.
        this.draw(this._tlInfos.map((pod, i) => (i === order && reply ? { ...pod, rate: PodState.taken } : pod)));
        this.proxy.guideOpenFinish = true;
    }

    /**
     * Any rate but 0 counts as open, so a taken pod does too. An index without a pod gives false.
     */
    guide_checkIsOpen(index: number): boolean {
        return !!this._tlInfos[index]?.rate;
    }
}
