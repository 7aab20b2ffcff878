import { ScriptObject } from '#framework/base/ScriptObject';
import { TaskQueue } from '#framework/task/TaskQueue';
import type { AsyncFSMState } from './AsyncFSMState';

/** Is in one state at a time. It changes over once the old state has ended, and one change never overtakes another. */
export class AsyncFSM<State extends AsyncFSMState = AsyncFSMState> extends ScriptObject {
    static override readonly __cname: string = 'AsyncFSM';

    current: State | undefined;
    isSwitching = false;
    /** The state that was asked for last, until the change to it begins. */
    private next: State | undefined;
    private readonly tmState = new Map<new () => State, State>();
    private readonly taskQueue = new TaskQueue();

    addState(StateClass: new () => State): void {
        this.tmState.set(StateClass, new StateClass());
    }

    switchTo(StateClass: new () => State): void {
        if (this.destroyed) return;
        const state = this.tmState.get(StateClass);
        this.assert(state, '无法切换');
        if (!state) return;
        this.next = state;
        this.log('switchTo', state.className);
        void this.taskQueue.queue(this, this.runSwitch);
    }

    /** The current state, unless it is about to change. */
    getRunning(): State | undefined {
        return this.isSwitching ? undefined : this.current;
    }

    /** Carries out what was asked for, also while it is at it. */
    protected async runSwitch(): Promise<void> {
        this.isSwitching = true;
        while (this.next) {
            const { current, next } = this;
            this.next = undefined;
            if (current) await this.runStep(current, 'exit');
            this.current = next;
            await this.runStep(next, 'enter');
        }
        this.isSwitching = false;
    }

    /** False when the step has failed. The machine goes on all the same. */
    protected async runStep(state: State, step: 'enter' | 'exit'): Promise<boolean> {
        this.log(state.className, `${step} start`);
        try {
            await state[step]();
        } catch (error) {
            this.error(state.className, step, error);
            return false;
        }
        this.log(state.className, `${step} end`);
        return true;
    }
}
