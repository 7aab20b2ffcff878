/*
 * Draws a burning fire as a loop of eight frames. Each frame turns its index into a phase, lets
 * sines of that phase stretch and lean the flame tongues over a blurred glow, and lays sparks on
 * top. The sines run through one full turn in the loop, so the last frame leads back to the first
 * without a jump in the flames.
 */
import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { random } from '../random';
import { blur, down, ellipse, path } from '../svg';

const [WIDTH, HEIGHT] = [90, 130];
const FRAMES = 8;

/** One tongue of a flame: its foot, how high it reaches, and where it leans. */
const tongue = (
    x: number,
    width: number,
    height: number,
    lean: number,
    fill: ReturnType<typeof down> | string,
): string => {
    const foot = HEIGHT - 16;
    // The tallest flame reaches at most 90 + 12 = 102 above the foot at 114, so its tip stays at
    // 12, inside the picture.
    const top = foot - height;
    return path(
        `M${x - width} ${foot}C${x - width * 1.2} ${foot - height * 0.45} ${x + lean - width * 0.3} ${foot - height * 0.6} ${x + lean} ${top}` +
            `C${x + lean + width * 0.5} ${foot - height * 0.55} ${x + width * 1.3} ${foot - height * 0.4} ${x + width} ${foot}Q${x} ${foot + width * 0.7} ${x - width} ${foot}z`,
        { fill },
    );
};

function frame(i: number): Drawing {
    const phase = (i / FRAMES) * 2 * Math.PI;
    const chance = random(i + 5);
    const sway = (off: number, size: number): number => Math.sin(phase + off) * size;
    const sparks = Array.from({ length: 5 }, (_, k) => {
        // Each spark climbs once per loop and wraps to the bottom: in frame 7 spark 1 has 0.875 +
        // 0.2 = 1.075, which becomes 0.075, low and almost opaque again.
        const rise = (i / FRAMES + k / 5) % 1;
        return ellipse(45 + sway(k * 2, 16) + chance() * 4, HEIGHT - 30 - rise * 92, 1.6, 1.6, {
            fill: '#ffd98a',
            opacity: 1 - rise,
        });
    });
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            blur(7, ellipse(45, HEIGHT - 20, 32, 13, { fill: '#ff7a2a', opacity: 0.5 })),
            tongue(31, 12, 62 + sway(1, 10), sway(0, 6), down('#ff9a3a00', [0.3, '#ff7a2a'], '#c93a1a')),
            tongue(59, 12, 56 + sway(3, 11), sway(2, 7), down('#ff9a3a00', [0.3, '#ff7a2a'], '#c93a1a')),
            tongue(45, 17, 90 + sway(2, 12), sway(1, 9), down('#ffb04a00', [0.25, '#ff8a2a'], '#d9481c')),
            tongue(45, 10, 52 + sway(4, 9), sway(1, 5), down('#ffe08a', '#ffb84a', '#ff8a2a')),
            tongue(45, 5, 28 + sway(5, 5), sway(1, 2), '#fff1c0'),
            ...sparks,
        ].join(''),
    };
}

/** A fire that goes on burning; it stands on the lower middle of its picture. */
export const fire: ClipDrawing = { ms: 90, frames: Array.from({ length: FRAMES }, (_, i) => frame(i)) };
/**
 * This is [45, 114]; the 16 is the same as in tongue, and both must change together.
 */
export const FIRE_FOOT = [WIDTH / 2, HEIGHT - 16] as const;
