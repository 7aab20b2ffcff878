/*
 * Paints a group of four round hills over a soft shadow, for use as scenery. hills picks a place
 * and a size for each and hands them to mound, which fills a bell shape with light from the left,
 * clips shade and flecks to it, and fades out its foot. Both draw on one chance, so each hill's
 * numbers depend on those taken before it.
 */
import { lit } from '../color';
import { random } from '../random';
import { across, blur, clip, define, down, ellipse, group, path, rect } from '../svg';
import type { Scenery } from './standing';
import { growing, type Season } from './season';

const [WIDTH, HEIGHT] = [460, 210];
const MOUNDS = 4;

/** Round hills, one before the other; below they become the ground on which they stand. */
export function hills(seed: number, color: string, season: Season): Scenery {
    const chance = random(seed * 17);
    const own = growing(color, season);
    const mounds = Array.from({ length: MOUNDS }, (_, i) => {
        const half = 90 + chance() * 40;
        const high = (35 + chance() * 34) * (i % 2 ? 1.35 : 1);
        // The steps of 0.62 wrap at 1, so hills that follow each other land far apart: at 0, 0.62,
        // 0.24 and 0.86 before chance is added. The last factor keeps 20 free on either side of
        // the picture.
        const x = WIDTH / 2 + (((i * 0.62 + chance() * 0.2) % 1) - 0.5) * (WIDTH - 2 * half - 40);
        // From 128 to 179: later hills stand lower, nearer to the viewer, and cover the earlier
        // ones.
        const y = HEIGHT - 82 + i * 17;
        return mound(x, y, half, high, own, chance);
    });
    return {
        width: WIDTH,
        height: HEIGHT,
        foot: [WIDTH / 2, HEIGHT - 56],
        body: [
            blur(12, ellipse(WIDTH / 2 + 8, HEIGHT - 52, 190, 36, { fill: '#060b14', opacity: 0.42 })),
            ...mounds,
        ].join(''),
    };
}

function mound(x: number, y: number, half: number, high: number, color: string, chance: () => number): string {
    const bell = `M${x - half} ${y}C${x - half * 0.5} ${y - 2} ${x - half * 0.42} ${y - high} ${x} ${y - high}S${x + half * 0.5} ${y - 2} ${x + half} ${y}Q${x} ${y + half * 0.34} ${x - half} ${y}z`;
    const light = across(
        lit(color, 0.1),
        [0.34, lit(color, 0.22)],
        [0.52, lit(color, 0.02)],
        [0.78, lit(color, -0.4)],
        lit(color, -0.55),
    );
    const flecks = Array.from({ length: 16 }, () =>
        ellipse(x + (chance() - 0.5) * half * 1.4, y - chance() * high * 0.8, 3 + chance() * 9, 1.5 + chance() * 3, {
            fill: lit(color, chance() > 0.5 ? 0.3 : -0.4),
            opacity: 0.16,
        }),
    );
    const shade = `M${x} ${y - high}Q${x + half * 0.3} ${y - high * 0.4} ${x + half * 0.16} ${y + 20}H${x + half * 1.2}V${y - high}z`;
    // White shows and black hides: the hill is whole down to 0.4 of the box and gone at 0.92, so
    // that it melts into the ground.
    const [id, mask] = define(
        'mask',
        `maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}"`,
        rect(x - half, y - high, 2 * half, high + half * 0.2, { fill: down([0.4, '#ffffff'], [0.92, '#000000']) }),
    );
    return (
        mask +
        group(
            `mask="url(#${id})"`,
            clip(
                bell,
                path(bell, { fill: light }),
                blur(7, path(shade, { fill: lit(color, -0.7), opacity: 0.45 })),
                ...flecks,
            ),
        )
    );
}
