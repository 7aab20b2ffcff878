import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { around, blur, ellipse } from '../svg';

/** The clips are drawn for things of this size, at so many pixels to a unit: they are soft anyway. */
const SIZE = 10;
const SCALE = 0.6;

export interface MovingClip extends ClipDrawing {
    /** Shares of the picture where the thing itself is. */
    pivot: readonly [x: number, y: number];
}

const PUFFS = 5;
const FRAMES = 14;

/** Smoke that never ends: each puff takes the place of the one before it. */
function smokeFrame(phase: number): Drawing {
    const puffs = Array.from({ length: PUFFS }, (_, i) => {
        const age = i + phase;
        const fading = Math.min(1, age * 1.5) * Math.max(0, 1 - age / PUFFS);
        return ellipse(
            14 + age * age * SIZE * 0.3,
            78 - age * SIZE * 1.2,
            SIZE * (0.5 + age * 0.27),
            SIZE * (0.46 + age * 0.21),
            { fill: '#b6bcc2', opacity: 0.6 * fading },
        );
    });
    return scaled(110, 90, blur(SIZE * 0.24, ...puffs));
}

const scaled = (width: number, height: number, body: string): Drawing => ({
    width: width * SCALE,
    height: height * SCALE,
    body: `<g transform="scale(${SCALE})">${body}</g>`,
});

const dark: Drawing = { width: 36 * SCALE, height: 36 * SCALE, body: '' };
const red: Drawing = scaled(
    36,
    36,
    ellipse(18, 18, 18, 18, {
        fill: around(0.5, 0.5, 0.5, '#ffe0d0', [0.2, '#ff5a44'], [0.45, faint('#ff3a2a', 0.35)], '#ff3a2a00'),
    }),
);

export const movingClips: Record<'smoke' | 'beacon', MovingClip> = {
    smoke: {
        ms: 110,
        frames: Array.from({ length: FRAMES }, (_, i) => smokeFrame(i / FRAMES)),
        pivot: [14 / 110, 78 / 90],
    },
    beacon: { ms: 300, frames: [red, red, dark, dark, dark, dark], pivot: [0.5, 0.5] },
};

/** How large the clip of a thing is shown where a unit has so many pixels. */
export const movingScale = (size: number, unit: number, kind: 'smoke' | 'beacon'): number =>
    ((kind === 'smoke' ? size / SIZE : 1) * unit) / SCALE;
