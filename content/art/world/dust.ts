import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { blur, ellipse } from '../svg';

const [WIDTH, HEIGHT] = [84, 40];
const [FRAMES, PUFFS] = [10, 4];

/** Each puff rises at the feet, stays behind, and takes the place of the one before it. */
function frame(phase: number): Drawing {
    const puffs = Array.from({ length: PUFFS }, (_, i) => {
        const age = (i + phase) / PUFFS;
        const fading = Math.min(1, age * 5) * (1 - age);
        return ellipse(WIDTH - 12 - age * 58, HEIGHT - 10 - age * 12, 6 + age * 11, 4 + age * 7, {
            fill: '#b3a48c',
            opacity: 0.65 * fading,
        });
    });
    return { width: WIDTH, height: HEIGHT, body: blur(2.6, ...puffs) };
}

/** What somebody raises who walks to the right. His feet are at the lower right corner. */
export const dust: ClipDrawing = { ms: 110, frames: Array.from({ length: FRAMES }, (_, i) => frame(i / FRAMES)) };
export const DUST_FEET = [(WIDTH - 8) / WIDTH, (HEIGHT - 8) / HEIGHT] as const;
