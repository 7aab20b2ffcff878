import type { Frame } from '../ui/Frame';
import type { Stage } from './Stage';

/** What a notch, round corners and the home bar take at the edges. */
export interface Insets {
    top: number;
    right: number;
    bottom: number;
    left: number;
}

/** Where a stage stands: a page, a mini-game, or nowhere. */
export interface StageHost {
    /** Absent: nothing is drawn. */
    canvas?: HTMLCanvasElement;
    /** In the page's own pixels; `ratio` of the device's to these. */
    size(): { width: number; height: number; insets?: Partial<Insets>; ratio: number };
    nextFrame(fn: (now: number) => void): void;
    /** Hands the stage its fingers, keys and changes of size from now on. */
    connect(stage: Stage): void;
    load(path: string): Promise<Frame | undefined>;
    held(path: string): Frame | undefined;
}
