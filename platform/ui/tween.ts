import { type Ease, eases } from './eases';
import type { Owner } from './events';
import { type Moving, startMoving, stopMoving } from './moving';

export interface TweenOptions {
    ease?: Ease;
    delay?: number;
    /** Once it is destroyed, the tween ends without a word. */
    owner?: Owner;
    onUpdate?: () => void;
    onEnd?: () => void;
}

type Numbers = Record<string, number>;

const running = new Set<Tween>();

/** Numbers of a target on their way to others. */
export class Tween implements Moving {
    timeScale = 1;
    private time = 0;
    private from: Numbers | undefined;

    constructor(
        private readonly target: Numbers,
        private readonly to: Numbers,
        private readonly ms: number,
        private readonly options: TweenOptions,
    ) {
        this.time = -(options.delay ?? 0);
        running.add(this);
        startMoving(this);
    }

    get playing(): boolean {
        return running.has(this);
    }

    advance(ms: number): boolean {
        const { target, to, options } = this;
        if (isDestroyed(target) || (options.owner && isDestroyed(options.owner))) {
            running.delete(this);
            return false;
        }
        this.time += ms * this.timeScale;
        if (this.time < 0) return true;
        this.from ??= this.begin();
        const done = this.time >= this.ms;
        const share = done ? 1 : eases[options.ease ?? 'quadOut'](this.time / this.ms);
        for (const key in this.from) {
            const from = this.from[key]!;
            target[key] = done ? to[key]! : from + (to[key]! - from) * share;
        }
        options.onUpdate?.();
        if (done && running.delete(this)) options.onEnd?.();
        return !done;
    }

    /** Takes its properties over from earlier tweens of the same target: the later one wins. */
    private begin(): Numbers {
        const from: Numbers = {};
        for (const key in this.to) from[key] = this.target[key] ?? 0;
        for (const other of running) {
            if (other !== this && other.target === this.target && other.from) {
                for (const key in from) delete other.from[key];
            }
        }
        return from;
    }

    /** Ends it without calling `onEnd`; `toEnd` sets the end values. */
    stop(toEnd = false): void {
        if (!running.delete(this)) return;
        stopMoving(this);
        if (toEnd) Object.assign(this.target, this.to);
    }

    static stopAll(owner: Owner): void {
        for (const one of running) if (one.options.owner === owner || one.target === owner) one.stop();
    }
}

const isDestroyed = (thing: object): boolean => !!(thing as { destroyed?: boolean }).destroyed;

export function tween<T extends object>(
    target: T,
    to: { [K in keyof T]?: number },
    ms: number,
    options: TweenOptions = {},
): Tween {
    return new Tween(target as Numbers, to as Numbers, ms, options);
}
