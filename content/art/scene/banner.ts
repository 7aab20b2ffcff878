import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { embossed, iconPath } from '../icon';
import { resized } from '../resized';
import { across, around, down, ellipse, group, rect } from '../svg';
import { moon, rubble, sky, skyline } from './layers';

const HEIGHT = 196;
/** Of two ways in that stand in one line, and of one that has it for itself. */
export const LINE = 1420;
const HALF = 702;

/** Large screens show it larger than laid out. */
const SHARPNESS = 1.5;

/** The way into a mode: its sign before the night that awaits its players. */
export function banner(sign: string, color: string, seed: number, width = HALF): Drawing {
    const dark = mix('#0b0d10', color, 0.12);
    const drawing = {
        width,
        height: HEIGHT,
        body: [
            sky(width, 150, [dark, mix(dark, color, 0.35), mix(dark, color, 0.75)], seed),
            moon(width - 372 + 40 * seed, 62, 24, lit(color, 0.5)),
            skyline({
                width,
                base: 176,
                low: 30,
                high: 120,
                lamps: 0.1,
                ruins: 0.45,
                color: mix(dark, color, 0.22),
                seed,
                house: 52,
            }),
            rubble(width, 168, 34, 12, dark, seed),
            ellipse(width - 112, 98, 170, 130, { fill: around(0.5, 0.5, 0.5, faint(color, 0.75), faint(color, 0)) }),
            group(
                `transform="translate(${width - 190} 18) scale(.31)"`,
                embossed(iconPath(sign), lit(color, 0.75), color),
            ),
            rect(0, 0, 420, HEIGHT, { fill: across(faint(dark, 0.85), faint(dark, 0)) }),
            rect(0, 120, width, HEIGHT - 120, { fill: down(faint('#0b0d10', 0), faint('#0b0d10', 0.7)) }),
        ].join(''),
    };
    return resized(drawing, SHARPNESS * width);
}
