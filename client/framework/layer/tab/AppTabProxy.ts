import { UIBaseProxy } from '../UIBaseProxy';
import type { AppTab } from './AppTab';

/** Whether something is open to the player, and why not. */
export interface ConditionSet {
    GetBool(): boolean;
    GetReason(): string | undefined;
}

const ALWAYS: ConditionSet = { GetBool: () => true, GetReason: () => undefined };

/** The lasting half of a tab, as long as its screen keeps it. It may have tabs of its own. */
export abstract class AppTabProxy<Params = any> extends UIBaseProxy<Params> {
    static override readonly __cname: string = 'AppTabProxy';

    tabName = '';

    abstract override getUIClass(): new () => AppTab<Params>;

    getTabUI(): this['ui'] {
        return this.ui;
    }

    getConditionSet(): ConditionSet {
        return ALWAYS;
    }
    getVisibleConditionSet(): ConditionSet {
        return ALWAYS;
    }
    isOpen(): boolean {
        return this.getVisibleConditionSet().GetBool() && this.getConditionSet().GetBool();
    }
}
