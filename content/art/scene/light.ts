/*
 * Makes the lights that are laid over a scene: a soft disc, a wheel of rays and scattered sparks.
 * Each returns SVG text and leaves the place in the stack to the caller.
 */
import { faint } from '../color';
import { random } from '../random';
import { around, ellipse, num, polygon, type Point } from '../svg';

/** A light that fades into the air. */
export const shine = (x: number, y: number, radius: number, color: string, strength = 0.85): string =>
    ellipse(x, y, radius, radius, {
        fill: around(0.5, 0.5, 0.5, faint(color, strength), [0.4, faint(color, strength * 0.42)], faint(color, 0)),
    });

/** Light from one point to all sides. */
export function rays(x: number, y: number, count: number, length: number, color: string, strength: number): string {
    const chance = random(5);
    const end = (angle: number): Point => [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
    return Array.from({ length: count }, (_, i) => {
        // Each ray may slip by 0.6 of its share of the circle, so the wheel looks uneven but
        // leaves no side empty. It is 0.06 to 0.18 radians wide in total.
        const [angle, wide] = [((i + chance() * 0.6) / count) * 2 * Math.PI, 0.03 + chance() * 0.06];
        return polygon([[x, y], end(angle - wide), end(angle + wide)], {
            fill: around(0.5, 0.5, 0.7, faint(color, strength * (0.5 + chance())), faint(color, 0)),
        });
    }).join('');
}

/** Sparks in the air between two heights. */
export function embers(width: number, [top, bottom]: [number, number], count: number, seed: number): string {
    const chance = random(seed);
    // The count is meant for a width of 900 and grows with the frame: 34 become 68 at 1800, so the
    // air stays equally dense.
    return Array.from({ length: Math.round((count * width) / 900) }, () => {
        const [x, y, size] = [chance() * width, top + chance() * (bottom - top), 2 + chance() * 3.4];
        return (
            ellipse(x, y, size * 3, size * 3, {
                fill: around(0.5, 0.5, 0.5, faint('#ff9a3a', 0.55), faint('#ff9a3a', 0)),
            }) + ellipse(x, y, size, size, { fill: '#ffd08a', opacity: Number(num(0.5 + chance() * 0.5)) })
        );
    }).join('');
}
