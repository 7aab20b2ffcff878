import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { FORCES } from '../emblem';
import { iconPath } from '../icon';
import { down, ellipse, group, path } from '../svg';

/** The kinds of cities as signs of small maps, from the most to the least important; the smallest are mere dots. */
const SIGNS = {
    首府: 'crown',
    主城: 'castle',
    钻石城: 'cut-diamond',
    物资站: 'cargo-crate',
    要塞: 'guarded-tower',
    城镇: 'village',
    据点: '',
    城门: 'stone-tower',
};
export const citySigns = Object.keys(SIGNS) as (keyof typeof SIGNS)[];

const SIZE = 64;
const LIGHT = { fill: '#fff8e6', stroke: '#1a1d20', width: 14 };

/** A city on a small map: its kind on the colour of the force that holds it. */
export function citySign(kind: keyof typeof SIGNS, force: keyof typeof FORCES): Drawing {
    const { color } = FORCES[force];
    const sign = SIGNS[kind];
    return {
        width: SIZE,
        height: SIZE,
        body: [
            ellipse(32, 34, 29, 29, { fill: '#0b0d10', opacity: 0.7 }),
            ellipse(32, 31, 27, 27, {
                fill: down(lit(color, 0.3), color, lit(color, -0.4)),
                stroke: '#f2e6c8',
                width: 3,
            }),
            sign && group('transform="translate(13 12) scale(.0742)"', path(iconPath(sign), LIGHT)),
        ].join(''),
    };
}
