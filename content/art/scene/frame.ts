import type { Drawing } from '#tools/ui/drawing';
import { across, group, rect } from '../svg';

/** The part of a scene that a picture shows. */
export interface Frame {
    width: number;
    height: number;
    /** What it leaves out above. */
    top: number;
    /** So far to the right of its middle the night begins: words lie over it. */
    night?: number;
}

/** Of this, a phone sees at least 750 × 1334 in the middle. */
export const PHONE: Frame = { width: 900, height: 1700, top: 0 };
/** Wider windows see more to both sides, and less above and below. */
export const WINDOW: Frame = { width: 2400, height: 1334, top: 250 };
/** The same for scenes whose words stand beside them there: all that a phone sees is in it. */
export const BESIDE: Frame = { width: 2000, height: 1340, top: 180, night: 540 };

/** `body` is drawn as if there were nothing to leave out. */
export function framed({ width, height, top, night }: Frame, ...body: string[]): Drawing {
    const from = width / 2 + (night ?? width / 2);
    const dusk = rect(from, 0, width - from, height, { fill: across('#0a0c1200', [0.6, '#0a0c12'], '#0a0c12') });
    return { width, height, body: group(`transform="translate(0 ${-top})"`, ...body) + (night ? dusk : '') };
}

/** Draws what belongs together in the middle, in the places that it has on a phone. */
export function inMiddle({ width }: Frame, ...body: string[]): string {
    return group(`transform="translate(${(width - PHONE.width) / 2} 0)"`, ...body);
}
