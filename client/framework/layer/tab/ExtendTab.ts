import type { Button } from '#platform/ui/Button';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import type { AppTab } from './AppTab';
import type { AppTabProxy } from './AppTabProxy';

/** What a button does for the tab that it stands for. */
export interface TabBtnBehavior {
    btn?: Button;
    /** The tab has been turned to. */
    onCallBack(btn: Button | undefined): void;
    /** The tab isn't open to the player; without this the reason is shown as a tip. */
    onEnterFailed?(reason: string | undefined): void;
    onVisibleChanged?(btn: Button | undefined, isVisible: boolean, isEnabled: boolean): void;
}

/** Binds buttons to the tabs of a tab, as far as these are open to the player. */
export class ExtendTab extends ScriptObject {
    static override readonly __cname: string = 'ExtendTab';

    private ui!: AppTab;
    private tmTabBtnBehavior: ReadonlyMap<AppTabProxy, TabBtnBehavior> = new Map();

    startup(ui: AppTab, behaviors: ReadonlyMap<AppTabProxy, TabBtnBehavior>): void {
        this.ui = ui;
        this.tmTabBtnBehavior = behaviors;
        for (const [tab, behavior] of behaviors) {
            behavior.btn?.setClick(() => this.onClick(tab, behavior), ui);
            this.attempt(() => this.updateVisible(tab, behavior));
        }
    }

    onSwitchToTab(name: string): void {
        for (const [tab, behavior] of this.tmTabBtnBehavior) {
            if (tab.tabName === name) return behavior.onCallBack(behavior.btn);
        }
    }

    private updateVisible(tab: AppTabProxy, { btn, onVisibleChanged }: TabBtnBehavior): void {
        if (!onVisibleChanged) return;
        onVisibleChanged(btn, tab.getVisibleConditionSet().GetBool(), tab.getConditionSet().GetBool());
        if (!tab.isOpen() && tab === this.ui.proxy.getRunningTab()) this.ui.proxy.switchDefaultTab();
    }

    private onClick(tab: AppTabProxy, { onEnterFailed }: TabBtnBehavior): void {
        const { proxy } = this.ui;
        if (tab === proxy.getRunningTab()) return;
        const condition = tab.getConditionSet();
        if (condition.GetBool()) {
            if (!proxy.switchTab2(tab.tabName)?.getRunningTab()) tab.switchDefaultTab();
            return;
        }
        const reason = condition.GetReason();
        if (onEnterFailed) this.attempt(() => onEnterFailed(reason));
        else if (reason) FW.showTip(reason);
    }

    /** One button that fails doesn't keep the others from working. */
    private attempt(step: () => void): void {
        try {
            step();
        } catch (error) {
            this.error(error);
        }
    }
}
