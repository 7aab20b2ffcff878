import { throwAside } from '../utils/throwAside';
import { UpdateClass } from './UpdateClass';

class Beat {
    /** Beats since the start. */
    frameCount = 0;
    /** Whoever leaves makes a gap, so that a beat under way doesn't lose its place. */
    private readonly list: (UpdateClass | undefined)[] = [];
    private hasGaps = false;

    /** From the next beat on, `fn` is called on its caller with the frame's milliseconds. */
    addListener<C>(fn: (this: C, ms: number) => void, caller: C): UpdateClass {
        const one = UpdateClass.pool.getFromPool();
        one.fn = fn;
        one.caller = caller;
        one.place = this.list.push(one) - 1;
        return one;
    }

    removeListener(handle: UpdateClass): void {
        if (this.list[handle.place] !== handle) return;
        this.list[handle.place] = undefined;
        this.hasGaps = true;
        handle.fn = handle.caller = undefined;
        UpdateClass.pool.returnToPool(handle);
    }

    removeListenerByCaller(caller: object): void {
        for (const one of this.list) if (one?.caller === caller) this.removeListener(one);
    }

    /** One frame. A listener that fails doesn't keep it from the others. */
    tick(ms: number): void {
        this.frameCount++;
        const count = this.list.length;
        for (let place = 0; place < count; place++) {
            const one = this.list[place];
            try {
                one?.fn?.call(one.caller, ms);
            } catch (error) {
                throwAside(error);
            }
        }
        if (this.hasGaps) this.closeGaps();
    }

    private closeGaps(): void {
        let count = 0;
        for (const one of this.list) {
            if (!one) continue;
            one.place = count;
            this.list[count++] = one;
        }
        this.list.length = count;
        this.hasGaps = false;
    }
}

/** The beat that drives the program: whoever has something to do in each frame listens to it. */
export const UpdateBeat = new Beat();
