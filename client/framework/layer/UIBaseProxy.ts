import type { Obj } from '#platform/ui/Obj';
import { ScriptObject } from '../base/ScriptObject';
import { LoadingHold } from './LoadingHold';
import type { AppTabProxy } from './tab/AppTabProxy';
import type { UIBase } from './UIBase';

export type TabClass<T> = (new () => T) & { readonly __cname: string };
type Suffix = string | number;

/** The lasting half of a screen or tab: others open it, ask it and find its tabs here. Its view exists only while it is open. */
export abstract class UIBaseProxy<Params = any> extends ScriptObject {
    static override readonly __cname: string = 'UIBaseProxy';

    /** The view, from its `init` until it is released. */
    ui: InstanceType<ReturnType<this['getUIClass']>> | undefined;
    /** What it was opened with. */
    initParams!: Params;
    /** Of a panel or tab: the proxy that it belongs to. */
    parent: UIBaseProxy | undefined;
    /** It ends with its view. */
    isNeedDestroyed = false;

    /** The name of the tab that the view has turned to; it shows once `tabInitFinish` holds. */
    runTabName = '';
    tabInitFinish = false;
    /** Counts the changes that were asked for; the view compares. */
    tabModifyIndex = 0;
    private tabProxy: AppTabProxy | undefined;
    private readonly tmTab = new Map<string, AppTabProxy>();
    private readonly tabLoading = new LoadingHold('tab');
    private closeCallBack: (() => void) | undefined;

    abstract getUIClass(): new () => UIBase<Params>;
    /** The address of its component. */
    getUrl(): string {
        return (this.getUIClass() as unknown as typeof UIBase).layout;
    }

    /** Hooks: each is called right after the view's own. */
    init(_params: Params): void {}
    enter(_params: Params): void {}
    exit(_params: Params): void {}
    release(_params: Params): void {}

    /** Replaces what the screen was opened with; an open one draws itself again. */
    setData(params: Params): void {
        this.initParams = params;
        this.refreshUI(params);
    }

    refreshUI(params?: unknown): void {
        this.ui?.refreshUI(params);
    }

    getGuideCom(params?: unknown): Obj | null {
        return this.ui?.getGuideCom(params) ?? null;
    }

    /** Calls `fn` once, when the view has been released. */
    setCloseCallBack<C extends object>(fn: (this: C) => void, caller: C): void {
        this.closeCallBack = () => {
            if (!(caller as { destroyed?: boolean }).destroyed) fn.call(caller);
        };
    }

    /** Called by the view when it has been released. */
    releaseWrap(): void {
        const { closeCallBack } = this;
        this.ui = this.closeCallBack = undefined;
        this.removeAllTab();
        this.tabLoading.giveBack();
        this.release(this.initParams);
        closeCallBack?.();
    }

    addPanel(..._: unknown[]): unknown {
        throw new Error('不支持直接addPanel, 请适应UIProxy的addPanel方法');
    }

    // ---- tabs, by the names of their classes; a suffix tells several of one class apart

    getTabName(Tab: TabClass<AppTabProxy>, suffix: Suffix = ''): string {
        return suffix === '' ? Tab.__cname : `${Tab.__cname}:${suffix}`;
    }

    addTab<T extends AppTabProxy>(Tab: TabClass<T>, suffix?: Suffix): T {
        const known = this.getTab(Tab, suffix);
        if (known) return known;
        const tab = new Tab();
        tab.tabName = this.getTabName(Tab, suffix);
        tab.parent = this;
        tab.isNeedDestroyed = true;
        this.tmTab.set(tab.tabName, tab);
        return tab;
    }

    getTab<T extends AppTabProxy>(Tab: TabClass<T>, suffix?: Suffix): T | null {
        return this.getTab2(this.getTabName(Tab, suffix)) as T | null;
    }
    getTab2(name: string): AppTabProxy | null {
        return this.tmTab.get(name) ?? null;
    }
    getTabMap(): ReadonlyMap<string, AppTabProxy> {
        return this.tmTab;
    }

    removeTab(Tab: TabClass<AppTabProxy>, suffix?: Suffix): void {
        this.removeTab2(this.getTabName(Tab, suffix));
    }
    removeTab2(name: string): void {
        if (this.tabProxy?.tabName === name) this.tabProxy = undefined;
        if (this.tmTab.delete(name)) this.tabModifyIndex++;
    }
    removeAllTab(): void {
        for (const name of this.tmTab.keys()) this.removeTab2(name);
    }

    /** Asks for a tab; nothing when there is none of that name. */
    switchTab<T extends AppTabProxy>(Tab: TabClass<T>, suffix?: Suffix): T | undefined {
        return this.switchTab2(this.getTabName(Tab, suffix)) as T | undefined;
    }
    switchTab2(name: string): AppTabProxy | undefined {
        const tab = this.tmTab.get(name);
        if (!tab) return undefined;
        if (tab !== this.tabProxy) {
            this.tabProxy = tab;
            this.tabInitFinish = false;
            // A screen that is still on its way holds the mask itself.
            if (this.ui?.enterFinsh) this.tabLoading.take();
        }
        this.tabModifyIndex++;
        return tab;
    }
    switchDefaultTab(): void {
        for (let name = this.getDefaultTabName(); name; name = this.getDefaultTabName()) this.switchTab2(name);
    }
    /** The first tab that is open to the player, unless it is the one that was asked for last. */
    getDefaultTabName(): string | undefined {
        const tab = [...this.tmTab.values()].find((one) => one.isOpen());
        return tab === this.tabProxy ? undefined : tab?.tabName;
    }

    /** The tab that was asked for last. */
    getRunningTab(): AppTabProxy | undefined {
        return this.tabProxy;
    }

    /** Called by the view: it turns to the tab... */
    onSwitchToTab(name: string): void {
        this.runTabName = name;
    }
    /** ...and has entered it. With no tab, it has failed to: it may be asked for again. */
    endSwitch(tab: AppTabProxy | undefined): void {
        this.tabProxy = tab;
        this.tabInitFinish = !!tab;
        this.tabLoading.giveBack();
    }
}
