import type { Clip } from './Clip';
import type { Com } from './Com';
import { eases } from './eases';
import { call, type Owner } from './events';
import { type Moving, startMoving, stopMoving } from './moving';
import type { Obj } from './Obj';
import type { Step } from './packed';

/** What motions have made of an object, so that it can be put back. */
interface Moved {
    x: number;
    y: number;
    scale: number;
    alpha: number;
    rotation: number;
}

const moved = new WeakMap<Obj, Moved>();

function movedOf(obj: Obj): Moved {
    let state = moved.get(obj);
    if (!state) {
        state = { x: 0, y: 0, scale: obj.scaleX, alpha: obj.alpha, rotation: obj.rotation };
        moved.set(obj, state);
    }
    return state;
}

const between = (way: [number, number], share: number): number => way[0] + (way[1] - way[0]) * share;

/** A motion of a component's children, as its layout describes it. */
export class Transition implements Moving {
    timeScale = 1;
    /** When the last step ends that isn't the motion of a child. */
    private readonly end: number;
    private time = -1;
    /** The time that was shown last in this round. */
    private shown = -1;
    private times = 1;
    private ending: { fn: () => void; caller?: Owner } | undefined;
    /** Steps that happen at once have happened in this round. */
    private readonly done = new Set<Step>();

    constructor(
        private readonly owner: Com,
        readonly name: string,
        private readonly steps: readonly Step[],
    ) {
        this.end = steps.reduce((end, { at, ms }) => Math.max(end, at + ms), 0);
    }

    /** In milliseconds; undefined when a part of it never ends. */
    get length(): number | undefined {
        let length = this.end;
        for (const step of this.steps) {
            if (!step.play) continue;
            length = Math.max(
                length,
                step.at + (step.play < 0 ? Infinity : (this.motionOf(step)?.length ?? 0) * step.play),
            );
        }
        return Number.isFinite(length) ? length : undefined;
    }

    get playing(): boolean {
        return this.time >= 0;
    }

    /** `times` -1: until stopped. */
    play(onEnd?: () => void, times = 1, caller?: Owner): void {
        this.time = 0;
        this.times = times;
        this.ending = onEnd && { fn: onEnd, caller };
        this.beginRound();
        this.show();
        startMoving(this);
    }

    /** Each child waits where the first of its steps begins. */
    private beginRound(): void {
        this.done.clear();
        this.shown = -1;
        for (let i = this.steps.length - 1; i >= 0; i--) this.showStep(this.steps[i]!, 0);
    }

    advance(ms: number): boolean {
        if (!this.playing) return false;
        // What plays for ever needn't while nobody sees it.
        if (this.times < 0 && !this.owner.seen) return true;
        this.time += ms * this.timeScale;
        this.show();
        if (this.time < this.end || this.steps.some((step) => this.isPlaying(step))) return true;
        if (this.times !== 1) {
            if (this.times > 0) this.times--;
            this.time = this.end ? this.time % this.end : 0;
            this.beginRound();
            this.show();
            return true;
        }
        const { ending } = this;
        this.time = -1;
        this.ending = undefined;
        if (ending) call(ending, undefined);
        return this.playing; // the callback may have started it again
    }

    /** Neither `stop` nor `finish` calls `onEnd`. */
    stop(): void {
        this.time = -1;
        this.ending = undefined;
        stopMoving(this);
    }

    /** The end state at once. */
    finish(): void {
        this.time = Infinity;
        this.show();
        this.stop();
    }

    /** Stops, and puts back what it has moved. */
    reset(): void {
        this.stop();
        for (const step of this.steps) {
            const obj = this.objOf(step);
            const state = obj && moved.get(obj);
            if (!state) continue;
            obj.setPosition(obj.x - state.x, obj.y - state.y).setScale(state.scale);
            obj.alpha = state.alpha;
            obj.rotation = state.rotation;
            moved.delete(obj);
        }
    }

    private objOf(step: Step): Obj | undefined {
        return step.of === undefined ? this.owner : this.owner.tmone(step.of);
    }

    private motionOf(step: Step): Clip | Transition | undefined {
        const obj = this.objOf(step) as (Obj & { transitions?: readonly Transition[] }) | undefined;
        if (!obj?.transitions) return obj as Clip | undefined;
        return step.motion ? obj.transitions.find(({ name }) => name === step.motion) : obj.transitions[0];
    }

    private isPlaying(step: Step): boolean {
        return step.play !== undefined && step.play !== 0 && !!this.motionOf(step)?.playing;
    }

    private show(): void {
        for (const step of this.steps) {
            // What has come to its end stays there.
            if (this.time < step.at || this.shown >= step.at + step.ms) continue;
            if (step.pages || step.play !== undefined) this.once(step);
            this.showStep(step, step.ms ? Math.min((this.time - step.at) / step.ms, 1) : 1);
        }
        this.shown = this.time;
    }

    private showStep(step: Step, t: number): void {
        const obj = this.objOf(step);
        if (!obj) return;
        const state = movedOf(obj);
        const share = eases[step.ease ?? 'linear'](t);
        const x = step.x ? between(step.x, share) : state.x;
        const y = step.y ? between(step.y, share) : state.y;
        obj.setPosition(obj.x + x - state.x, obj.y + y - state.y);
        state.x = x;
        state.y = y;
        if (step.scale) obj.setScale(between(step.scale, share));
        if (step.alpha) obj.alpha = between(step.alpha, share);
        if (step.rotation) obj.rotation = between(step.rotation, share);
    }

    private once(step: Step): void {
        if (this.done.has(step)) return;
        this.done.add(step);
        for (const [controller, page] of Object.entries(step.pages ?? {})) {
            (this.objOf(step) as Com | undefined)?.setSelectedPage(controller, page);
        }
        const motion = step.play === undefined ? undefined : this.motionOf(step);
        if (!motion) return;
        if (step.play === 0) motion.stop();
        else if (motion instanceof Transition) motion.play(undefined, step.play);
        else motion.play(step.play);
    }
}
