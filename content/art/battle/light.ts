/*
 * Builds battle effects as SVG strings and wraps them as drawings with a width, a height and a
 * body. Many of them stack two layers of one shape: a blurred, coloured one first, then a white
 * core, which must come later in the string to lie on top. Where a seed is taken, it steers the
 * random numbers or the noise, so callers vary a picture by changing it. The fire and the smoke
 * put a filter definition into their own body and refer to it by its id, so the two parts must
 * stay together.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { around, blur, define, down, ellipse, path, polygon, type Point, rect } from '../svg';

/* Light and smoke of battles. Battles add light to what lies below it, so its pictures are bright on black and fade to nothing. */

const box = (size: number, body: string, height = size): Drawing => ({ width: size, height, body });

/** Hot in the middle. */
export const flash = (color: string, size = 160): Drawing =>
    box(
        size,
        ellipse(size / 2, size / 2, size / 2, size / 2, {
            fill: around(
                0.5,
                0.5,
                0.5,
                '#ffffff',
                [0.22, '#fff6dc'],
                [0.45, faint(color, 0.75)],
                [0.72, faint(color, 0.22)],
                faint(color, 0),
            ),
        }),
    );

/** Rays in all directions, long and short. */
export function star(color: string, count: number, seed: number, size = 200): Drawing {
    // Three numbers are drawn for each ray, in the order turn, length, width. Another draw in
    // between would change the rays of existing seeds.
    const chance = random(seed);
    const middle = size / 2;
    const rays = Array.from({ length: count }, (_, i) => {
        // Each ray stays within the first 70% of its own slot, so rays never swap places or bunch
        // up. With 8 rays a slot is 45 degrees, and ray 2 points somewhere between 90 and 121.5
        // degrees.
        const angle = ((i + chance() * 0.7) / count) * 2 * Math.PI;
        // The length is half to all of the radius, so a tip never leaves the picture: at size 200
        // it is 50 to 100. The width is measured to one side, so a ray's foot is 4 to 12 across.
        const [long, wide] = [middle * (0.5 + chance() * 0.5), 2 + chance() * 4];
        // Turns a place given along the ray and across it into picture coordinates. With middle
        // 100 and a ray at 90 degrees, 50 along and 3 aside becomes x 97, y 150.
        const at = (far: number, aside: number): Point => [
            middle + Math.cos(angle) * far - Math.sin(angle) * aside,
            middle + Math.sin(angle) * far + Math.cos(angle) * aside,
        ];
        // The foot starts 4 from the middle, well under the round glow that is painted afterwards,
        // so the blunt ends of the triangles stay hidden at the usual size.
        return polygon([at(4, -wide), at(long, 0), at(4, wide)], { fill: color, opacity: 0.9 });
    });
    return box(
        size,
        blur(1.4, ...rays) +
            ellipse(middle, middle, middle * 0.3, middle * 0.3, {
                fill: around(0.5, 0.5, 0.5, '#ffffff', [0.5, faint(color, 0.8)], faint(color, 0)),
            }),
    );
}

/** A wave that runs over the ground, seen as flat as the ground is. */
export const ring = (color: string, thick = 10): Drawing =>
    box(
        240,
        blur(3, ellipse(120, 60, 108, 50, { stroke: color, width: thick, opacity: 0.75 })) +
            ellipse(120, 60, 108, 50, { stroke: '#ffffff', width: thick / 4, opacity: 0.9 }),
        120,
    );

/** The blade's way through the air. */
export function crescent(color: string): Drawing {
    // Runs along the outer arc and back along the inner one. The opposite sweep flags make both
    // bulge to the same side, and the smaller radius bulges more, which leaves a sickle between
    // them. The ends are about 201 apart, so a radius below 101 would be scaled up by SVG and the
    // shape would change.
    const arc = (outer: number, inner: number): string =>
        `M14 150A${outer} ${outer} 0 0 1 186 46A${inner} ${inner} 0 0 0 14 150z`;
    // The three sickles share their tips and get thinner from back to front: about 18, 13 and 8 at
    // the thickest place. So the colour shows as a rim around the white.
    return box(
        200,
        blur(6, path(arc(118, 150), { fill: color, opacity: 0.85 })) +
            path(arc(118, 138), { fill: faint('#ffffff', 0.95) }) +
            path(arc(116, 126), { fill: '#ffffff' }),
        170,
    );
}

/** Three claws at once. */
export const claws = (color: string): Drawing =>
    box(
        140,
        [0, 1, 2]
            .map((i) => {
                // Two curves between the same ends, bent by different amounts, enclose the cut.
                // Their control points lie 14, 11 and 8 apart for the three claws, so the cuts get
                // slimmer to the right. For the last one the curve leaves x 86, is pulled towards
                // 110 and ends at 94.
                const cut = `M${26 + i * 30} 16Q${58 + i * 26} 62 ${30 + i * 32} 128Q${44 + i * 29} 60 ${26 + i * 30} 16z`;
                return blur(4, path(cut, { fill: color })) + path(cut, { fill: '#ffffff', opacity: 0.9 });
            })
            .join(''),
    );

/** Something small and fast; it flies to the right. */
export const streak = (color: string, length: number, thick: number): Drawing => ({
    width: length,
    height: thick * 3,
    body:
        ellipse(length * 0.55, thick * 1.5, length * 0.45, thick * 1.5, {
            fill: around(0.8, 0.5, 0.8, faint(color, 0.8), faint(color, 0.25), faint(color, 0)),
        }) +
        polygon(
            [
                [0, thick * 1.5],
                [length * 0.85, thick],
                [length, thick * 1.5],
                [length * 0.85, thick * 2],
            ],
            { fill: '#ffffff' },
        ),
});

/** Fire as it rolls: noise, hotter towards its middle. */
export function fireball(seed: number, size = 190): Drawing {
    // A table spreads its values evenly over the input 0 to 1 and blends between them. With the
    // tables below, heat 0.5 gives red 1, green 0.5 and blue 0.08, an orange; red rises first and
    // blue last, so more heat turns towards white.
    const ramp = (channel: string, values: string): string =>
        `<feFunc${channel} type="table" tableValues="${values}"/>`;
    // The red channel of the noise becomes an opaque gray, 1.5 times the noise less 0.25. The heat
    // is then 1.9 × shape × gray + 0.25 × shape − 0.12: with gray 0.5, a white middle gives 1.08,
    // cut to 1, and a shape of 0.5 gives 0.48. Black edges fall below 0 and stay cold. The last
    // matrix makes opacity from red and green, so cold places vanish. Without the sRGB setting,
    // SVG would calculate in linear light and the tables would give other colours.
    const [id, filter] = define(
        'filter',
        'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
        [
            `<feTurbulence type="fractalNoise" baseFrequency="0.024" numOctaves="4" seed="${seed}" result="noise"/>`,
            '<feColorMatrix in="noise" values="1.5 0 0 0 -.25 1.5 0 0 0 -.25 1.5 0 0 0 -.25 0 0 0 0 1" result="gray"/>',
            '<feComposite in="SourceGraphic" in2="gray" operator="arithmetic" k1="1.9" k2=".25" k3="0" k4="-.12" result="heat"/>',
            `<feComponentTransfer in="heat" result="fire">${ramp('R', '0 .75 1 1 1')}${ramp('G', '0 .16 .5 .85 1')}${ramp('B', '0 .02 .08 .35 .9')}</feComponentTransfer>`,
            // Dark places of the fire are none.
            '<feColorMatrix in="fire" values="1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 1.6 .4 0 0 0"/>',
        ].join(''),
    );
    // The grays of this ellipse are never seen as such: they are the heat that the filter reads,
    // so changing a stop changes how far the fire reaches outwards.
    return box(
        size,
        filter +
            ellipse(size / 2, size / 2, size / 2, size / 2, {
                fill: around(0.5, 0.5, 0.5, '#ffffff', [0.35, '#c8c8c8'], [0.7, '#5a5a5a'], '#000000'),
                more: `filter="url(#${id})"`,
            }),
    );
}

/** A cloud of smoke, dust or gas. */
export function cloud(color: string, seed: number, size = 150): Drawing {
    // The colour must be written as # and six digits, since pairs are cut at fixed places;
    // '#804020' gives about 0.50, 0.25 and 0.13. A short form such as '#fff' leaves the last pair
    // empty and puts NaN into the matrix.
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16) / 255) as [number, number, number];
    // Shade and density come from different noise channels, so they vary apart from each other.
    // Red noise of 0.5 gives 0.9 of the colour. Density is 2.4 × green − 0.55: 0.5 gives 0.65, and
    // below about 0.23 there is a hole. The closing composite multiplies the smoke by the opacity
    // of the ellipse.
    const [id, filter] = define(
        'filter',
        'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
        [
            `<feTurbulence type="fractalNoise" baseFrequency="0.022" numOctaves="4" seed="${seed}" result="noise"/>`,
            `<feColorMatrix in="noise" values="${r * 0.7} 0 0 0 ${r * 0.55} ${g * 0.7} 0 0 0 ${g * 0.55} ${b * 0.7} 0 0 0 ${b * 0.55} 0 2.4 0 0 -.55" result="smoke"/>`,
            '<feComposite in="smoke" in2="SourceGraphic" operator="in"/>',
        ].join(''),
    );
    // Just the opacity of these stops counts, because the composite keeps the colour of the smoke.
    // They thin the cloud towards its rim, so it has no hard edge.
    return box(
        size,
        filter +
            ellipse(size / 2, size / 2, size / 2, size / 2, {
                fill: around(0.5, 0.5, 0.5, '#ffffff', [0.45, '#ffffffd0'], [0.75, '#ffffff50'], '#ffffff00'),
                more: `filter="url(#${id})"`,
            }),
    );
}

/** A bolt from above to the lower middle. */
export function lightning(color: string, seed: number): Drawing {
    const chance = random(seed);
    const [width, height] = [120, 420];
    // Twelve points run down in equal steps of about 37.6, each up to 27 to the side of x 60. The
    // last one draws no random number and stays at 60, 414, so a bolt ends in the same place for
    // every seed. The 11 here belongs to the length 12; change them together.
    const points: Point[] = Array.from({ length: 12 }, (_, i) => [
        width / 2 + (i === 11 ? 0 : (chance() - 0.5) * 54),
        (i / 11) * (height - 6),
    ]);
    // The side branch leaves the bolt at point 6 and takes its heights from points 7 and 8, so it
    // follows the bolt's own steps. It needs at least nine points.
    const fork: Point[] = [points[6]!, [points[6]![0] + 24, points[7]![1]], [points[6]![0] + 16, points[8]![1] + 8]];
    // Joining with L behind a single M makes one open line, such as M60 0L52 37. Round joins keep
    // the sharp bends from growing spikes.
    const draw = (list: readonly Point[], thick: number, ink: string): string =>
        path(`M${list.map(([x, y]) => `${x} ${y}`).join('L')}`, {
            stroke: ink,
            width: thick,
            more: 'stroke-linejoin="round" stroke-linecap="round"',
        });
    return {
        width,
        height,
        body:
            blur(7, draw(points, 14, color), draw(fork, 8, color)) +
            draw(points, 5, '#ffffff') +
            draw(fork, 2.5, '#ffffff'),
    };
}

/** Light that stands on the ground and fades upwards. */
export const column = (color: string): Drawing => ({
    width: 120,
    height: 240,
    body:
        blur(
            8,
            polygon(
                [
                    [24, 214],
                    [96, 214],
                    [84, 20],
                    [36, 20],
                ],
                { fill: down(faint(color, 0), faint(color, 0.7)) },
            ),
        ) + ellipse(60, 214, 54, 20, { fill: around(0.5, 0.5, 0.5, '#ffffffc0', faint(color, 0.7), faint(color, 0)) }),
});

/** A sign of light: a cross, an arrow up or down. */
export const sign = (color: string, kind: 'cross' | 'up' | 'down'): Drawing => {
    // Each path fits a square of 40, which the size below relies on. The down arrow is the up
    // arrow mirrored at height 20: its tips lie at 36 and 22 instead of 4 and 18.
    const shape = {
        cross: 'M15 4h10v11h11v10h-11v11h-10v-11h-11v-10h11z',
        up: 'M20 4l15 15h-8l-7 -7l-7 7h-8zM20 18l15 15h-8l-7 -7l-7 7h-8z',
        down: 'M20 36l15 -15h-8l-7 7l-7 -7h-8zM20 22l15 -15h-8l-7 7l-7 -7h-8z',
    }[kind];
    return box(40, blur(3, path(shape, { fill: color })) + path(shape, { fill: '#ffffff', opacity: 0.85 }));
};

/** A dome of light over a group. */
export const dome = (color: string): Drawing => ({
    width: 260,
    height: 190,
    body:
        path('M10 140A120 118 0 0 1 250 140A120 44 0 0 1 10 140z', {
            fill: around(0.4, 0.3, 0.75, faint(color, 0), [0.6, faint(color, 0.14)], faint(color, 0.6)),
        }) +
        blur(3, path('M10 140A120 118 0 0 1 250 140', { stroke: color, width: 5 })) +
        path('M10 140A120 118 0 0 1 250 140', { stroke: '#ffffff', width: 1.6, opacity: 0.9 }) +
        ellipse(130, 140, 120, 44, { stroke: faint(color, 0.6), width: 2.5 }),
});

/** What is left of a fire. */
export const scorch: Drawing = {
    width: 150,
    height: 76,
    body: ellipse(75, 38, 74, 37, { fill: around(0.5, 0.5, 0.5, '#0a0806d0', [0.5, '#120d0aa0'], '#120d0a00') }),
};

/**
 * The square is turned about its own centre. Its corners lie about 5.7 from there, so they stay
 * inside the picture of 12 at any angle.
 */
export const stone = (color: string): Drawing => ({
    width: 12,
    height: 12,
    body: rect(2, 2, 8, 8, { fill: color, more: 'transform="rotate(20 6 6)"' }),
});
