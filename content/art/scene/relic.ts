/*
 * Layers sky, moon, ruined houses, a glowing sign and rubble into one small picture of fixed size,
 * later layers covering earlier ones.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { embossed, iconPath } from '../icon';
import { around, ellipse, group } from '../svg';
import { moon, rubble, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [300, 200];

/** A place where somebody has lived before the night: his sign among the ruins. */
export function relic(sign: string, color: string, seed: number): Drawing {
    const dark = mix('#0b0d10', color, 0.15);
    // `seed` also moves the moon: 3 puts it at x 216, and from 7 on its centre lies past the right
    // edge at 300. The glow is painted before the sign, so that it shines from behind it.
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, 150, [dark, mix(dark, color, 0.4), mix(dark, color, 0.8)], seed),
            moon(150 + 22 * seed, 36, 14, lit(color, 0.5)),
            skyline({
                width: WIDTH,
                base: 182,
                low: 30,
                high: 100,
                lamps: 0.08,
                ruins: 0.7,
                color: mix(dark, color, 0.22),
                seed,
                house: 44,
            }),
            ellipse(92, 92, 92, 92, { fill: around(0.5, 0.5, 0.5, faint(color, 0.7), faint(color, 0)) }),
            group('transform="translate(26 36) scale(.21)"', embossed(iconPath(sign), lit(color, 0.75), color)),
            rubble(WIDTH, 172, 28, 12, dark, seed),
        ].join(''),
    };
}
