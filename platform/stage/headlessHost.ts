import './navigator';
import type { Insets, StageHost } from './StageHost';

/** A stage without a screen: everything runs, nothing is drawn, and frames come only when `step` is called. */
export function headlessHost(width = 750, height = 1334, insets?: Partial<Insets>): StageHost {
    return {
        size: () => ({ width, height, insets, ratio: 1 }),
        nextFrame: () => {},
        connect: () => {},
        load: async () => undefined,
        held: () => undefined,
    };
}
