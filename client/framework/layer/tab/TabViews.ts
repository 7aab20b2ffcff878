import { FW } from '#framework/FW';
import { TaskQueue } from '#framework/task/TaskQueue';
import { LostLayout } from '../LostLayout';
import type { UIBase } from '../UIBase';
import type { AppTabProxy } from './AppTabProxy';

interface TabRow {
    title: string;
    tabName: string;
}

/** Buttons that stand for tabs; one of them is selected. */
export interface TabStrip {
    init(
        rows: readonly TabRow[],
        selectedTabName: string | undefined,
        onClick: (index: number, button: unknown, row: TabRow) => void,
        caller: object,
    ): void;
    swithToTab(tabName: string): void;
}

/** The tabs inside a view. They turn one after another, whatever is asked for meanwhile, and keep their views until they are removed. */
export class TabViews {
    /** Shows which tab is open, whoever has turned to it. */
    strip: TabStrip | undefined;
    private readonly tabMap = new Map<AppTabProxy, UIBase>();
    private runingTab: AppTabProxy | undefined;
    /** Up to which request the view has followed its proxy. */
    private tabIndex = 0;
    private readonly taskQueue = new TaskQueue();

    constructor(private readonly host: UIBase) {}

    get runingView(): UIBase | undefined {
        return this.tabMap.get(this.runingTab!);
    }

    get isBehind(): boolean {
        return this.tabIndex !== this.host.proxy.tabModifyIndex;
    }

    /** Does what the proxy was asked for. */
    async follow(): Promise<void> {
        this.tabIndex = this.host.proxy.tabModifyIndex;
        await this.taskQueue.queue(this.host, () => this.syncTabTaskAsync());
    }

    /** Ends all of them. */
    async release(): Promise<void> {
        await this.taskQueue.queue(null, () => this.remove(() => true));
    }

    private async syncTabTaskAsync(): Promise<void> {
        const { proxy } = this.host;
        await this.remove((tab) => proxy.getTab2(tab.tabName) !== tab);
        const next = proxy.getRunningTab();
        if (next !== this.runingTab) await this.turnTo(next);
        // If another one was asked for meanwhile, the loading mask stays until that one is there.
        if (next === proxy.getRunningTab()) proxy.endSwitch(this.runingTab);
    }

    /** The old tab stays in sight until the new one is ready. */
    private async turnTo(next: AppTabProxy | undefined): Promise<void> {
        const old = this.runingView;
        this.runingTab = undefined;
        this.host.proxy.onSwitchToTab(next?.tabName ?? '');
        await old?.attempt(old.exitWrap);
        if (next) await this.enter(next);
        if (old) old.container.visible = false;
    }

    private async enter(tab: AppTabProxy): Promise<void> {
        const view = this.tabMap.get(tab) ?? this.create(tab);
        try {
            await view.initWrap();
            await view.enterWrap();
        } catch (error) {
            this.host.error(`tab ${tab.tabName}:`, error);
            if (error instanceof LostLayout) {
                FW.showLost(tab.className, () => void this.host.proxy.switchTab2(tab.tabName));
            }
            return this.remove((one) => one === tab);
        }
        view.container.visible = true;
        this.runingTab = tab;
        // The player may have tapped another one meanwhile.
        this.strip?.swithToTab((this.host.proxy.getRunningTab() ?? tab).tabName);
        this.host.onSwitchToTab(tab.tabName);
    }

    private create(tab: AppTabProxy): UIBase {
        const view = new (tab.getUIClass())();
        view.proxy = tab;
        view.parent = this.host;
        tab.initParams ??= this.host.proxy.initParams;
        this.tabMap.set(tab, view);
        return view;
    }

    private async remove(isMeant: (tab: AppTabProxy) => boolean): Promise<void> {
        for (const [tab, view] of this.tabMap) {
            if (!isMeant(tab)) continue;
            this.tabMap.delete(tab);
            if (tab === this.runingTab) this.runingTab = undefined;
            await view.leave();
            await view.attempt(view.destroy);
        }
    }
}
