import { ResourceMgr } from '#engine/ResourceMgr';
import type { Timer } from '#framework/base/Timer';
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { UIOrder } from '#framework/layer/UIOrder';
import { Stage } from '#platform/stage/Stage';
import { isShown, type Touch } from '#platform/stage/Touches';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Short waits show nothing but keep the player from tapping; longer ones a spinner. */
const SPINNER_DELAY = 1000;
/** Milliseconds after which a player reads that his connection is lost. Most come back sooner. */
const LOSS_DELAY = 5000;
/** The width of a full bar. */
const BAR = 690;

/** Lets the player wait: behind a mask that swallows taps, or before a full picture with a bar. */
export class CtrlLoading extends CtrlBehavior {
    static override readonly __cname = 'CtrlLoading';

    private readonly toolSet = new ToolSet();
    /** How many wait at this moment. */
    private _loadCounter = 0;
    private _loadingCom: Com<'ui://提示/组件_通用_加载中'> | undefined;
    private loadingTimer: Timer | undefined;
    /** The waits that end by themselves. */
    private readonly timeouts = new Set<Timer>();
    private lossTimer: Timer | undefined;

    /** A button that works through the mask: whoever only watches can leave, whatever the line does. */
    wayOut: Obj | undefined;

    private _loadingViewCom: Com | undefined;
    private _loadingViewTimer: Timer | undefined;
    private percent = 0;

    constructor() {
        super();
        FW.FWEvent.setViewResizeEvent(this, this.fit);
    }

    /** The view must be there at once when it is wanted. */
    override async enter(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('登录');
    }

    // ---- the mask

    /** Somebody waits behind it. */
    get isWaiting(): boolean {
        return this._loadCounter > 0;
    }

    /** To be paired with one `removeLoading`. With a time-out the wait may also end by itself. */
    showLoading(timeoutMs = 0): void {
        this._loadCounter++;
        if (timeoutMs) {
            const timeout = this.toolSet.addDelay(timeoutMs, (timer) => {
                this.timeouts.delete(timer);
                this.log('removeLoading:timeOut');
                this.removeLoading();
            });
            this.timeouts.add(timeout!);
        }
        const mask = (this._loadingCom ??= this.createMask());
        const spinner = mask.tm('com_loading_ani');
        if (mask.visible && spinner.visible) return;
        mask.visible = true;
        spinner.visible = false;
        this.toolSet.removeDelay(this.loadingTimer);
        this.loadingTimer = this.toolSet.addDelay(SPINNER_DELAY, () => {
            spinner.visible = true;
            spinner.tmt('t0').play(undefined, -1);
        });
    }

    removeLoading(all = false): void {
        if (!this._loadCounter) return;
        this._loadCounter = all ? 0 : this._loadCounter - 1;
        // Each wait ends once: a time-out must not end somebody else's.
        for (const timeout of this.timeouts) {
            if (this.timeouts.size <= this._loadCounter) break;
            this.toolSet.removeDelay(timeout);
            this.timeouts.delete(timeout);
        }
        this.log('_loadCounter:', this._loadCounter);
        if (this._loadCounter) return;
        this.toolSet.removeDelay(this.loadingTimer);
        this._loadingCom!.visible = false;
        this._loadingCom!.tm('com_loading_ani').tmt('t0').stop();
    }

    /** The connection is being looked for, behind the mask. The player needn't wait for it. */
    showLoss(leave: () => void): void {
        const mask = this._loadingCom!;
        mask.tm('btn_leave').setClick(leave, this);
        this.lossTimer = this.toolSet.addDelay(LOSS_DELAY, () => mask.setSelectedPage('线路', '断开'));
    }
    endLoss(): void {
        this.toolSet.removeDelay(this.lossTimer);
        this._loadingCom?.setSelectedPage('线路', '正常');
    }

    private createMask(): Com<'ui://提示/组件_通用_加载中'> {
        const mask = FW.FairyMgr.createCom('ui://提示/组件_通用_加载中')!;
        mask.sortingOrder = UIOrder.Loading;
        mask.visible = false;
        mask.setOn('click', this.onMaskClick, this);
        return mask.toFullCenterParent(Stage.current.root);
    }

    private onMaskClick({ x, y }: Touch): void {
        const { wayOut } = this;
        const at = wayOut?.globalToLocal(x, y);
        if (at && isShown(wayOut!) && wayOut!.contains(at.x, at.y)) Stage.current.touches.simulateClick(wayOut!);
    }

    // ---- the view

    get loadingViewCom(): Com | undefined {
        return this._loadingViewCom;
    }

    showLoadingView(): void {
        DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey('');
        if (this._loadingViewCom) return;
        const view = FW.FairyMgr.createCom('ui://登录/组件_加载', 'pool')!;
        const { versionData } = DI.ModelMgr.ModelPublicData;
        view.setSelectedPage('背景类型', versionData?.loginBg === '1' ? 'other' : 'def');
        view.tm('bg').url = versionData?.getBgPath() ?? ResourceMgr.handlePath('登录_背景.jpg');
        view.sortingOrder = UIOrder.LoadingView;
        this._loadingViewCom = view.toFullCenterParent(Stage.current.root);
        this.updateLoadingViewProgress(0);
    }

    updateLoadingViewProgress(percent: number): void {
        const view = this._loadingViewCom;
        if (!view) return;
        this.percent = Math.min(100, Math.max(0, percent));
        view.tm('bar').width = Math.ceil((BAR * this.percent) / 100);
        view.tm('title').text = `${this.percent}%`;
    }

    /** Lets the bar grow up to `max`, where it waits for the view to be closed. */
    autoUpdateLoadingView(intervalMs = 10, step = 1, max = 100): void {
        if (!this._loadingViewCom) return;
        this.toolSet.removeTimer(this._loadingViewTimer);
        this._loadingViewTimer = this.toolSet.addTimer(intervalMs, (timer) => {
            const next = this.percent + step;
            if (next > max) this.toolSet.removeTimer(timer);
            this.updateLoadingViewProgress(Math.min(next, max));
        });
    }

    closeLoadingView(): void {
        this.toolSet.removeTimer(this._loadingViewTimer);
        FW.FairyMgr.deleteObject(this._loadingViewCom);
        this._loadingViewCom = undefined;
        DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey('');
    }

    private fit(): void {
        this._loadingCom?.toFullCenter();
        this._loadingViewCom?.toFullCenter();
    }
}
