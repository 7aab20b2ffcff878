import { sheets } from '#platform/stage/Sheets';
import { Stage } from '#platform/stage/Stage';
import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { List } from '#platform/ui/list/List';
import { Input } from '#platform/ui/text/Input';
import { ScriptObject } from '../base/ScriptObject';
import { UpdateBeat } from '../base/UpdateBeat';
import { FWEventCenter } from '../event/FWEventCenter';
import { FW } from '../FW';
import { TaskQueue } from '../task/TaskQueue';
import { followContent } from './followContent';
import { joinProbe } from './joinProbe';
import { LayerOrder } from './LayerOrder';
import { LostLayout } from './LostLayout';
import { fitToScreen, fitToStage } from './stagePlaces';
import type { AppTabProxy } from './tab/AppTabProxy';
import type { UI } from './UI';
import { UIMgrConfig } from './UIMgrConfig';
import type { UIProxy } from './UIProxy';

/** On the stage. */
export interface Place {
    left: number;
    top: number;
    right: number;
    bottom: number;
}

interface Change {
    state: 'addOrChanged' | 'remove';
    proxy: UIProxy;
}

/**
 * Shows the screens. Loads and unloads are only noted here and applied one at a time, each awaited to its end, in the
 * order in which they were asked for. Screens of the waiting list come when no other one is open.
 */
export class UIMgr extends ScriptObject {
    static override readonly __cname: string = 'UIMgr';
    private static _instance: UIMgr | undefined;

    static get instance(): UIMgr {
        return (UIMgr._instance ??= new UIMgr());
    }

    /** Holds the containers of all screens. */
    readonly gcomponent = new Com();
    readonly taskQueue = new TaskQueue();
    /** The open screens, from the lowest to the highest. */
    private readonly tlUI: UI[] = [];
    /** The first one is being applied, or will be next. */
    private readonly _tlProxyChange: Change[] = [];
    private _tlAwaitListProxyChange: UIProxy[] = [];
    private isChangedUpdating = false;
    private topUI: UI | undefined;

    private constructor() {
        super();
        this.gcomponent.name = this.className;
        Stage.current.root.addChild(this.gcomponent);
        fitToScreen(this.gcomponent);
        UpdateBeat.addListener(this.updateChanged, this);
        FWEventCenter.instance.setViewResizeEvent(this, this.onViewResize);
        joinProbe(this.tlUI);
        followContent(this.tlUI);
    }

    // ---- what is open

    getUI(proxy: UIProxy): UI | undefined {
        return this.tlUI.find((view) => view.proxy === proxy);
    }

    getProxyByName(name: string): UIProxy | null {
        return this.tlUI.find(({ proxy }) => proxy.className === name)?.proxy ?? null;
    }
    checkProxyByName(name: string): boolean {
        return !!this.getProxyByName(name);
    }

    getProxyByClass<T extends UIProxy>(Proxy: abstract new () => T): T | null {
        return (this.tlUI.find(({ proxy }) => proxy instanceof Proxy)?.proxy ?? null) as T | null;
    }
    isUIOpen(Proxy: abstract new () => UIProxy): boolean {
        return !!this.getProxyByClass(Proxy);
    }

    /** Brings something that lies in one of the screens into sight. */
    reveal(obj: Obj): void {
        const screen = this.screenOf(obj);
        this.tlUI.find(({ container }) => container === screen)?.reveal(obj);
    }

    /** The container of the screen on which something is. */
    private screenOf(obj: Obj): Obj {
        let screen = obj;
        while (screen.parent && screen.parent !== this.gcomponent) screen = screen.parent;
        return screen;
    }

    /** An open screen, or one of its tabs. */
    searchUIBaseProxy(name: string, tabName?: string): UIProxy | AppTabProxy | null {
        const proxy = this.getProxyByName(name);
        return proxy && tabName ? proxy.getTab2(tabName) : proxy;
    }

    /** The highest screen that isn't part of the scene. */
    getRunningByNotRedsident(): UIProxy | undefined {
        return this.tlUI.findLast(({ proxy }) => !proxy.getIsRedsident())?.proxy;
    }

    /** Another screen lies above the one on which something is. */
    isCovered(target: Obj): boolean {
        const top = this.getRunningByNotRedsident()?.ui?.container;
        if (!top) return false;
        const screen = this.screenOf(target);
        return screen !== top && this.gcomponent.getChildIndex(top) > this.gcomponent.getChildIndex(screen);
    }

    /** Whether one of the bars around the scene takes taps at a point of the stage. */
    hasBarAt(x: number, y: number): boolean {
        return this.tlUI.some(({ proxy, container }) => {
            if (proxy.getSortOrder() !== LayerOrder.MainUI || !container.visible) return false;
            const at = container.globalToLocal(x, y);
            return !!container.hit(at.x, at.y);
        });
    }

    /** Where on the stage the buttons lie that stand around the scene. */
    placesOfButtons(): Place[] {
        const found: Place[] = [];
        const placeOf = (obj: Obj): Place => {
            const { x: left, y: top } = obj.localToGlobal();
            const { x: right, y: bottom } = obj.localToGlobal(obj.width, obj.height);
            return { left, top, right, bottom };
        };
        const look = (obj: Obj): void => {
            if (!obj.shown || !obj.touchable) return;
            if (obj.clickHandler) found.push(placeOf(obj));
            else if (obj.parent instanceof List) {
                // It cuts off what stands outside.
                const [row, list] = [placeOf(obj), placeOf(obj.parent)];
                found.push({ ...row, top: Math.max(row.top, list.top), bottom: Math.min(row.bottom, list.bottom) });
            } else if (obj instanceof Com) for (let i = 0; i < obj.numChildren; i++) look(obj.getChildAt(i)!);
        };
        for (const { proxy, container } of this.tlUI) if (proxy.getSortOrder() === LayerOrder.MainUI) look(container);
        return found;
    }

    /** How many screens are open or on their way: 0 when all are gone. */
    getUILen(): number {
        return this.tlUI.length + this._tlProxyChange.filter(({ state }) => state === 'addOrChanged').length;
    }

    /** Whether screens open or close, or are about to. One that waits for others to close isn't. */
    isWorking(): boolean {
        return this.isChangedUpdating || this._tlProxyChange.length > 0;
    }

    // ---- changes

    /** Called by proxies. */
    load(proxy: UIProxy, awaitList = false): void {
        if (awaitList) this._tlAwaitListProxyChange.push(proxy);
        else this._tlProxyChange.push({ state: 'addOrChanged', proxy });
    }
    unload(proxy: UIProxy): void {
        this._tlAwaitListProxyChange = this._tlAwaitListProxyChange.filter((one) => one !== proxy);
        this._tlProxyChange.push({ state: 'remove', proxy });
    }

    /** Closes every screen that isn't part of the scene; with `all` the scene, too. */
    unLoadAll(all = false): void {
        const changed = this._tlProxyChange.map(({ proxy }) => proxy);
        const proxies = [...this.tlUI.map(({ proxy }) => proxy), ...changed, ...this._tlAwaitListProxyChange];
        // Not with `unload`: a scene would bring back the one before it.
        for (const proxy of proxies) if (all || !proxy.getIsRedsident()) proxy.setIsLoad(false);
    }

    /** On each beat. */
    updateChanged(): void {
        if (this.isChangedUpdating || !this.hasChange()) return;
        this.isChangedUpdating = true;
        void this.taskQueue.queue(this, this.updateChangedAsync);
    }

    private hasChange(): boolean {
        if (this._tlProxyChange.length) return true;
        return this._tlAwaitListProxyChange.length > 0 && !this.getRunningByNotRedsident();
    }

    private async updateChangedAsync(): Promise<void> {
        while (this.hasChange()) {
            if (!this._tlProxyChange.length) this.load(this._tlAwaitListProxyChange.shift()!);
            const { state, proxy } = this._tlProxyChange[0]!;
            await frameBudget.next();
            try {
                await (state === 'remove' ? this.removeUI(proxy) : this.addUI(proxy));
            } catch (error) {
                this.error(`${state} ${proxy.className}:`, error);
                if (state !== 'remove' && !this.getUI(proxy)) this.giveUp(proxy, error);
            }
            proxy.loading.giveBack();
            this._tlProxyChange.shift();
        }
        this.isChangedUpdating = false;
    }

    /** A screen that can't be opened counts as closed, so that it can be asked for again. */
    private giveUp(proxy: UIProxy, error: unknown): void {
        const { initParams } = proxy;
        if (error instanceof LostLayout) FW.showLost(proxy.className, () => void proxy.load(initParams));
        else FW.showTip(FW.G_W('界面打开失败，请重试'));
        proxy.unload();
    }

    async addUI(proxy: UIProxy): Promise<UI> {
        const open = this.getUI(proxy);
        if (open) return open;
        // What is being typed lies over everything that is drawn.
        if (!proxy.getIsRedsident()) Input.editing?.blur();
        const view = new (proxy.getUIClass())();
        this.log('addUI', view.className);
        view.proxy = proxy;
        view.container.name = view.className;
        view.container.layer = true;
        this.gcomponent.addChild(view.container);
        try {
            await view.initWrap();
            await view.enterWrap();
        } catch (error) {
            await view.leave();
            await view.attempt(view.destroy);
            throw error;
        }
        this.tlUI.push(view);
        this.arrange();
        this.topUI = this.findTop();
        proxy.loadAllPanel();
        return view;
    }

    private async removeUI(proxy: UIProxy): Promise<void> {
        const view = this.getUI(proxy);
        if (!view) return;
        // What lies below is in sight while the screen leaves.
        this.arrange();
        await view.leave();
        await frameBudget.next();
        this.tlUI.splice(this.tlUI.indexOf(view), 1);
        await view.attempt(view.destroy);
        sheets.tidy();
        this.arrange();
        const top = this.findTop();
        if (top === this.topUI) return;
        this.topUI = top;
        // One that is about to close as well needs nothing new.
        if (top?.proxy.isLoad) top.becomeTopWrap();
    }

    // ---- order

    /** The highest screen in sight. Bars and badges lie beside screens, not on top of them. */
    private findTop(): UI | undefined {
        return this.tlUI.findLast(
            ({ proxy, isVisible }) =>
                isVisible && (!proxy.getIsRedsident() || proxy.getSortOrder() === LayerOrder.Scene),
        );
    }

    /** Stacks the screens, hides those that others cover, and puts the dim background behind the highest that wants it. */
    arrange(): void {
        const { instance: config } = UIMgrConfig;
        this.tlUI.sort((a, b) => config.sortUI(a, b));
        this.cover();
        const dimming = this.tlUI.findLast((view) => view.isVisible && view.getHasBackground());
        const background = config.getBackground();
        if (dimming) fitToStage(background);
        else background.removeFromParent();
        const layers = this.tlUI.flatMap((view) =>
            view === dimming ? [background, view.container] : [view.container],
        );
        layers.forEach((layer, index) => {
            if (this.gcomponent.getChildAt(index) !== layer) this.gcomponent.addChildAt(layer, index);
        });
    }

    /**
     * A full screen covers what lies below it, except for those that refuse (a battle goes on, and a map fills the sides
     * of a wide window). One that asks for everything covers them, too. A screen that its own code has hidden covers
     * nothing, and neither does one that is closing.
     */
    private cover(): void {
        let coversMost = false;
        let coversAll = false;
        for (let at = this.tlUI.length - 1; at >= 0; at--) {
            const view = this.tlUI[at]!;
            const isCovered = coversAll || (coversMost && view.isFullEffectShow());
            view.setVisible(view.proxy.isVisibleExcludeFull && !isCovered);
            if (!view.isVisible || !view.proxy.isLoad || !view.getIsFull()) continue;
            coversMost = true;
            coversAll ||= view.whenFullEffectEverything();
        }
    }

    private onViewResize(): void {
        fitToScreen(this.gcomponent);
        this.arrange();
    }

    /** Ends the manager with all its screens; the next who asks gets a new one. */
    override destroy(): void {
        UIMgr._instance = undefined;
        super.destroy();
        UpdateBeat.removeListenerByCaller(this);
        for (const view of this.tlUI) view.destroy();
        this._tlProxyChange.length = this._tlAwaitListProxyChange.length = this.tlUI.length = 0;
        this.gcomponent.destroy();
    }
}
