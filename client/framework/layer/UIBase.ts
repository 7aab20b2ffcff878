import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { ScriptObject } from '../base/ScriptObject';
import { ToolSet } from '../base/ToolSet';
import { FairyMgr } from '../fgui/FairyMgr';
import { FW } from '../FW';
import { LostLayout } from './LostLayout';
import { ServerData } from './ServerData';
import type { AppTabProxy } from './tab/AppTabProxy';
import { type TabStrip, TabViews } from './tab/TabViews';
import type { TabClass, UIBaseProxy } from './UIBaseProxy';

/**
 * The view of a screen or tab, made anew for each opening. Subclasses override the hooks; all of them run after the
 * view is constructed, so that its own fields can't wipe what they set.
 */
export abstract class UIBase<Params = any, Layout = any> extends ScriptObject {
    static override readonly __cname: string = 'UIBase';
    /** The address of its component: "ui://package/component". */
    static readonly layout: string = '';

    proxy!: UIBaseProxy<Params>;
    /** Of a tab: the view around it. */
    parent: UIBase | undefined;
    /** Where the component is laid out. Its owner shows it when all in it is ready. */
    readonly container = new Com();
    com!: Com<Layout>;
    /** What is started here stops with the view. */
    readonly toolSet = new ToolSet();
    /** How often `updateLaterTime` is called, in milliseconds; 0: never. */
    updateLaterTimeMax = 0;

    isInit = false;
    isEnter = false;
    enterFinsh = false;

    private readonly tabs = new TabViews(this);
    private readonly serverData = new ServerData(this);

    constructor() {
        super();
        this.container.visible = false;
    }

    // ---- hooks, in their order

    /** The component exists: load what else the screen needs. */
    async initAsync(_params: Params): Promise<void> {}
    init(_params: Params): void {}
    /** Tabs enter again each time they are turned to. */
    async enterAsync(_params: Params): Promise<void> {}
    enter(_params: Params): void {}
    /**
     * Asks the server for what the view shows and records don't tell. Follows `enter`, and comes again, 'quietly', after
     * every lost connection and with every day. True when the answer was there; otherwise the view offers to try again.
     */
    askServer?(how?: 'quietly'): Promise<boolean>;
    /** For what others change while it is open: milliseconds until it asks again. 0: only when there is a reason. */
    askServerEvery = 0;
    async exitAsync(_params: Params): Promise<void> {}
    exit(_params: Params): void {}
    /** For closing animations. */
    async releaseAsync(_params: Params): Promise<void> {}
    release(_params: Params): void {}

    /** In each frame in which the view can be seen. */
    update(): void {}
    updateLaterTime(): void {}
    /** What lay above it has closed. */
    becomeTop(): void {}
    /** The view has turned to one of its tabs. */
    onSwitchToTab(_name: string): void {}
    refreshUI(_params?: unknown): void {}
    /** What the tutorial points at when it names only the screen; null as long as that isn't there. */
    getGuideCom(_params?: unknown): Obj | null {
        return null;
    }

    /** True: the view opens with all its pictures; false: it opens sooner, and they fill in. */
    isAsyncRes(): boolean {
        return true;
    }
    /** False: its package stays loaded for the next time. */
    isRemoveRes(): boolean {
        return true;
    }

    /** Adds tabs, each by the title of its button in the strip. The first one opens, unless the view turns to another. */
    protected setTabs(strip: TabStrip, tabs: Readonly<Record<string, TabClass<AppTabProxy>>>): void {
        this.setTabRows(
            strip,
            Object.entries(tabs).map(([title, Tab]) => ({ title: FW.G_W(title), Tab })),
        );
    }

    /** The same for strips that show more than titles, and with the name of the tab that opens. */
    protected setTabRows(
        strip: TabStrip,
        tabs: readonly { title: string; Tab: TabClass<AppTabProxy> }[],
        first?: string,
    ): void {
        const { proxy } = this;
        const rows = tabs.map((one) => ({ ...one, tabName: proxy.addTab(one.Tab).tabName }));
        strip.init(rows, undefined, (_index, _button, { tabName }) => void proxy.switchTab2(tabName), this);
        this.tabs.strip = strip;
        if (!first || !proxy.switchTab2(first)) proxy.switchDefaultTab();
    }

    // ---- the steps, each taken once

    async initWrap(): Promise<void> {
        this.collectTimeConsuming('load');
        if (this.isInit) return;
        this.isInit = true;
        const { proxy } = this;
        const address = proxy.getUrl();
        if (this.isVital) await FairyMgr.instance.needFor(address);
        const com = await FairyMgr.instance.createComAsync(address, 'destroy', !this.isAsyncRes());
        if (!com) throw new LostLayout(`no component at ${address}`);
        this.com = com as Com<Layout>;
        await frameBudget.next();
        await this.initAsync(proxy.initParams);
        if (this.destroyed) return com.destroy();
        this.fitContainer();
        if (!com.parent) this.placeCom();
        proxy.ui = this;
        this.init(proxy.initParams);
        proxy.init(proxy.initParams);
        this.toolSet.addUpdateFrame(this.onFrame, this);
        if (this.updateLaterTimeMax) this.toolSet.addTimer(this.updateLaterTimeMax, this.updateLaterTime, this);
    }

    async enterWrap(): Promise<void> {
        if (this.isEnter) return;
        this.isEnter = true;
        const { proxy } = this;
        await this.enterAsync(proxy.initParams);
        this.enter(proxy.initParams);
        proxy.enter(proxy.initParams);
        await Promise.all([this.serverData.begin(), this.tabs.follow()]);
        this.collectTimeConsuming('load');
        this.enterFinsh = true;
    }

    async exitWrap(): Promise<void> {
        if (!this.isEnter) return;
        this.isEnter = this.enterFinsh = false;
        const { proxy } = this;
        await this.exitAsync(proxy.initParams);
        this.exit(proxy.initParams);
        proxy.exit(proxy.initParams);
    }

    async releaseWrap(): Promise<void> {
        if (!this.isInit) return;
        this.isInit = false;
        const { proxy } = this;
        const isBuilt = !!proxy.ui;
        if (isBuilt) await this.attempt(() => this.releaseAsync(proxy.initParams));
        // Not before the closing animation is over: those that belong to a destroyed owner never end.
        this.destroyed = true;
        await this.tabs.release();
        if (isBuilt) await this.attempt(() => this.release(proxy.initParams));
        await this.attempt(() => proxy.releaseWrap());
    }

    becomeTopWrap(): void {
        if (!this.isEnter || this.destroyed) return;
        this.becomeTop();
        this.tabs.runingView?.becomeTopWrap();
    }

    private onFrame(): void {
        if (!this.enterFinsh) return;
        if (this.tabs.isBehind) void this.tabs.follow();
        if (this.isVisible) this.update();
    }

    /** Takes the steps that are left before `destroy`. */
    async leave(): Promise<void> {
        await this.attempt(this.exitWrap);
        await this.releaseWrap();
    }

    /** A step that fails is reported, and keeps nothing on the screen: the next ones follow all the same. */
    async attempt(step: () => unknown): Promise<void> {
        try {
            await step.call(this);
        } catch (error) {
            this.error(error);
        }
    }

    override destroy(): void {
        if (this.container.destroyed) return;
        // First of all: a widget that fails to end mustn't leave a dead screen before the player.
        this.container.removeFromParent();
        super.destroy();
        this.toolSet.destroy();
        if (!this.isRemoveRes()) FairyMgr.instance.keepPackageOf(this.proxy.getUrl());
        FairyMgr.instance.deleteObject(this.com);
        this.container.destroy();
        if (this.proxy.isNeedDestroyed) this.proxy.destroy();
    }

    /** Asks the server anew: something has changed of which records don't tell. */
    askAnew(how?: 'quietly'): Promise<void> {
        return this.serverData.ask(how);
    }

    /** From the moment on in which it shall close: no answer reaches it any more. */
    get disabled(): boolean {
        return this.parent?.disabled ?? false;
    }

    /** Without it the player could do nothing more. */
    protected get isVital(): boolean {
        return false;
    }

    /** It shows all that it is to show: on a slow line it may be open before. */
    get isComplete(): boolean {
        return this.enterFinsh && (!this.askServer || this.serverData.isThere);
    }

    // ---- place

    /** Where the offer to try again lies, if the view has room for it. */
    getOfferPlace(): Com | undefined {
        return this.container;
    }

    /** Whether the player can see it; a tab is covered with the view around it. */
    get isVisible(): boolean {
        return this.parent?.isVisible ?? true;
    }

    /** Its component has a layout for phones held sideways, and shows it. */
    get isSideways(): boolean {
        return (this.com as Com).getSelectedPage('手机') === '横';
    }

    /** Brings the container to the place that the view has on the stage. */
    protected abstract fitContainer(): void;

    /** Lays the component out, unless the screen has done so itself. */
    protected placeCom(): void {
        this.com.toFullCenterParent(this.container);
    }

    /** The stage has another size, or the notch; or what this lies in has. */
    onViewResize(): void {
        this.fitContainer();
        if (this.com.getUserData('isToFull')) this.com.toFullCenter();
        else if (this.com.getUserData('isToCenter')) this.com.toCenter();
        this.fitTabs();
    }
    protected fitTabs(): void {
        for (const { ui } of this.proxy.getTabMap().values()) ui?.onViewResize();
    }
}
