import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { embossed, iconPath } from '../icon';
import { across, around, down, ellipse, group, rect } from '../svg';
import { moon, rubble, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [702, 196];

/** The way into a mode: its sign before the night that awaits its players. */
export function banner(sign: string, color: string, seed: number): Drawing {
    const dark = mix('#0b0d10', color, 0.12);
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, 150, [dark, mix(dark, color, 0.35), mix(dark, color, 0.75)], seed),
            moon(330 + 40 * seed, 62, 24, lit(color, 0.5)),
            skyline({
                width: WIDTH,
                base: 176,
                low: 30,
                high: 120,
                lamps: 0.1,
                ruins: 0.45,
                color: mix(dark, color, 0.22),
                seed,
                house: 52,
            }),
            rubble(WIDTH, 168, 34, 12, dark, seed),
            ellipse(590, 98, 170, 130, { fill: around(0.5, 0.5, 0.5, faint(color, 0.75), faint(color, 0)) }),
            group('transform="translate(512 18) scale(.31)"', embossed(iconPath(sign), lit(color, 0.75), color)),
            rect(0, 0, 420, HEIGHT, { fill: across(faint(dark, 0.85), faint(dark, 0)) }),
            rect(0, 120, WIDTH, HEIGHT - 120, { fill: down(faint('#0b0d10', 0), faint('#0b0d10', 0.7)) }),
        ].join(''),
    };
}
