import { FW } from '#framework/FW';
import { fitToScreen } from '#framework/layer/stagePlaces';
import { UIOrder } from '#framework/layer/UIOrder';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import type { Transition } from '#platform/ui/Transition';
import { type Tween, tween } from '#platform/ui/tween';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';

/** Milliseconds between two calls for a tip, and how long one stays at most. */
const TIP_SPACING = 100;
export const TIP_TIME = 1300;
const TASK_TIP_TIME = 3000;
const RISE = { pixels: 50, ms: 1000 };
/** From a finger to the edge of what it points at, and of its hand. */
const FINGER = 100;
/** Whatever is in the way of something new hurries out. */
const HURRY = 3;

/** Messages that come and go by themselves, above everything. */
export class FloatingTips {
    private _lastTipTime = -Infinity;
    private _lastTipTransition: Transition | undefined;
    /** The one line that rises at this moment, whatever it tells. */
    private rising: Tween | undefined;

    /** One line. The next one keeps its distance from this call. */
    async showTip(text: string): Promise<void> {
        if (!text) return;
        const now = TimeUtil.LocalNow();
        const gap = Math.max(0, now - this._lastTipTime);
        this._lastTipTime = now;
        if (gap < TIP_SPACING) await FW.Task.delay(TIP_SPACING - gap);
        if (this._lastTipTransition) this._lastTipTransition.timeScale = HURRY;
        const tip = open('ui://提示/组件_提示_飘字');
        tip.tm('text_msg').text = text;
        tip.toCenter();
        const motion = (this._lastTipTransition = tip.tmt('t0'));
        motion.timeScale = 1;
        await Promise.race([new Promise<void>((resolve) => motion.play(resolve)), FW.Task.delay(TIP_TIME)]);
        if (this._lastTipTransition === motion) this._lastTipTransition = undefined;
        FW.FairyMgr.deleteObject(tip);
    }

    /** Something is done; or, with `done` false, could be done now. */
    async showTaskFinishTip(text: string, done: boolean): Promise<void> {
        if (!text) return;
        const tip = open('ui://提示/组件_篇章完成_飘字');
        const banner = tip.tm('banner');
        let home = fitBanner(tip);
        tip.setSelectedPage('显示完成', done ? '是' : '否');
        if (done) tip.tm('text_tip').setVar('content', text).flushVars();
        else tip.tm('text_tip1').text = text;
        tip.tmt('t0').play();
        const end = TimeUtil.LocalNow() + TASK_TIP_TIME;
        await FW.Task.waitUntil(() => {
            if (tip.height !== Stage.current.height) {
                // The phone has been turned.
                banner.y = home;
                home = fitBanner(tip);
            }
            banner.y = home + roomFor(home + banner.height);
            return TimeUtil.LocalNow() >= end;
        });
        banner.y = home;
        FW.FairyMgr.deleteObject(tip);
    }

    /** Goods in a row, as many as fit. */
    async popReward(goods: readonly CmdGoods[]): Promise<void> {
        if (!goods.length) return;
        const tip = open('ui://提示/组件_提示_获得物品');
        const list = tip.tm('list');
        DI.CtrlMgr.CtrlCommon.setRewardList(list, goods);
        list.x = (tip.width - Math.min(list.width, list.contentWidth)) / 2;
        await new Promise<void>((resolve) => tip.tmt('t0').play(resolve));
        FW.FairyMgr.deleteObject(tip);
    }

    /** A line that rises from the middle of the screen. `fill` writes it. */
    async rise(address: string, fill: (tip: Com) => void): Promise<void> {
        const tip = await FW.FairyMgr.createComAsync(address, 'pool');
        if (!tip) return;
        fill(tip);
        if (this.rising) this.rising.timeScale = HURRY;
        const { y } = place(tip, UIOrder.TipBuildUpgrade);
        const motion = tween(tip, { y: y - RISE.pixels }, RISE.ms, {
            ease: 'cubicOut',
            onEnd: () => {
                FW.FairyMgr.deleteObject(tip);
                if (this.rising === motion) this.rising = undefined;
            },
        });
        this.rising = motion;
    }
}

/** How far a banner at the top has to move down: the player sees what a finger points at there. */
function roomFor(height: number): number {
    const y = DI.CtrlMgr.CtrlGuide.fingerY;
    return y !== undefined && y - FINGER < height ? y + FINGER : 0;
}

/** Gives the height at which its banner hangs. */
function fitBanner(tip: Com): number {
    fitToScreen(tip);
    FW.adjustViewFullPhone(tip);
    return tip.tm('banner').y;
}

const open = (address: string): Com => place(FW.FairyMgr.createCom(address, 'pool')!, UIOrder.Tips);

function place(tip: Com, order: UIOrder): Com {
    tip.name = 'tip';
    tip.sortingOrder = order;
    return tip.toCenterParent(Stage.current.root);
}
