/*
 * Paints the land beneath the city and the darkness laid over it, both as plain SVG. Places on the
 * land are given in ground units and go through one function that projects, scales and centres
 * them; the helpers receive it as an argument so that all agree on where things are. Layers are
 * joined from the bottom up, so their order decides what hides what. Random details use fixed
 * seeds, one for each helper's scatter.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { noise } from '../noise';
import { random } from '../random';
import { project } from '../solid/space';
import { around, blur, clip, define, ellipse, group, line, path, type Point, polygon, rect } from '../svg';
import { UNIT } from './piece';

/** The land under the city, soft enough to be drawn at half its size; what has edges is put onto it. */
export function terrain(width: number, height: number, edge: number): Drawing {
    // How far the areas run on their open sides. A picture that shows more land than this would
    // show where they end.
    const far = 3000;
    // Uses the same projection and UNIT as the pieces, so land and buildings keep one scale.
    const at = (x: number, y: number): Point => {
        const [right, down] = project([x, y, 0]);
        return [width / 2 + right * UNIT, height / 2 + down * UNIT];
    };
    // The corners go round in order; swapping two would make the outline cross itself.
    const area = (fromX: number, fromY: number, toX: number, toY: number): Point[] => [
        at(fromX, fromY),
        at(toX, fromY),
        at(toX, toY),
        at(fromX, toY),
    ];
    // Wasteland and river both start at the edge, one along y and one along x, so they overlap in
    // a corner. The river is painted last and wins there.
    const waste = area(-far, edge, far, far);
    const farmland = area(-840, -far, far, -760);
    const dead = area(-far, -far, -830, far);
    const river = area(edge, -far, far, far);
    // The noise lies over the fields and spots to roughen them. Craters and water follow it and
    // keep their own surface.
    const body = [
        rect(0, 0, width, height, { fill: '#31342d' }),
        blur(
            60,
            polygon(farmland, { fill: '#333d2a' }),
            polygon(dead, { fill: '#282b2d' }),
            polygon(waste, { fill: '#463a2b' }),
        ),
        spots(width, height, 90, ['#3d4030', '#262a26', '#3a352b'], 5, 70),
        fields(at),
        noise([0, 0, width, height], '#000000', 0.34, { frequency: '0.012 0.018', octaves: 3, seed: 3 }),
        noise([0, 0, width, height], '#cdb48a', 0.13, { frequency: '0.045 0.0675', octaves: 3, seed: 8 }),
        scorched(waste, at, edge),
        water(river, at, edge, width, height),
    ].join('');
    // Everything above is in full map pixels and shrunk here, so a 4000 by 3000 map gives a 2000
    // by 1500 drawing that has to be shown at double size.
    return { width: width / 2, height: height / 2, body: group('transform="scale(.5)"', body) };
}

/** Ground that is nowhere quite the same. */
function spots(width: number, height: number, count: number, colors: string[], seed: number, size: number): string {
    const chance = random(seed);
    return blur(
        24,
        ...Array.from({ length: count }, () => {
            // With a size of 70 the radius lies between 42 and 154; the ellipses are twice as wide
            // as high.
            const radius = size * (0.6 + chance() * 1.6);
            return ellipse(chance() * width, chance() * height, radius * 1.8, radius * 0.9, {
                fill: colors[Math.floor(chance() * colors.length)],
                opacity: 0.5,
            });
        }),
    );
}

/** Ploughed strips beyond the last houses. */
function fields(at: (x: number, y: number) => Point): string {
    const chance = random(17);
    const plots = Array.from({ length: 26 }, (_, i) => {
        // Two rows of 13, spaced 190 apart. With i = 14 the field starts at -570, -960.
        const [x, y] = [-760 + (i % 13) * 190, -1150 + Math.floor(i / 13) * 190];
        // A skipped field has used one random number, a drawn one uses two. Changing the share
        // therefore recolours the fields after it as well.
        if (chance() < 0.25) return '';
        const color = ['#4a4a2c', '#3d4a2c', '#55492f', '#3a4630'][Math.floor(chance() * 4)]!;
        // Fields measure 172 of the 190, which leaves strips of 18 between them.
        const corners = [at(x, y), at(x + 172, y), at(x + 172, y + 172), at(x, y + 172)];
        const furrows = Array.from({ length: 17 }, (_row, row) =>
            line([at(x, y + row * 10 + 6), at(x + 172, y + row * 10 + 6)]),
        );
        return (
            polygon(corners, { fill: color, opacity: 0.85 }) +
            path(furrows.join(''), { stroke: lit(color, -0.4), width: 3.4, opacity: 0.55 })
        );
    });
    return plots.join('');
}

/** The land before the wall: craters, burnt ground, and the road that the van takes. */
function scorched(area: Point[], at: (x: number, y: number) => Point, edge: number): string {
    const chance = random(23);
    const marks = Array.from({ length: 46 }, () => {
        // Spread in ground units and then projected, from 40 to 940 beyond the edge.
        const [x, y] = at(-900 + chance() * 1700, edge + 40 + chance() * 900);
        const size = 14 + chance() * 46;
        return (
            ellipse(x, y, size * 1.7, size * 0.85, {
                fill: around(0.5, 0.5, 0.5, '#15120fd0', [0.6, '#1d1813a0'], '#1d181300'),
            }) +
            (chance() > 0.6
                ? ellipse(x, y + size * 0.1, size * 0.8, size * 0.36, { stroke: '#6b573f', width: 3, opacity: 0.5 })
                : '')
        );
    });
    // Clipping keeps large craters near the border from spilling over the edge towards the city.
    return clip(`${line(area)}z`, ...marks);
}

/** The river at night, with the lamps of the bank in it. */
function water(
    area: Point[],
    at: (x: number, y: number) => Point,
    edge: number,
    width: number,
    height: number,
): string {
    const chance = random(29);
    const shore = line([at(edge, -2000), at(edge, 2000)]);
    const lamps = Array.from({ length: 26 }, (_, i) => {
        // The lamps stand 14 units into the river, from -960 to 890 along the bank.
        const [x, y] = at(edge + 14, -960 + i * 74);
        const long = 70 + chance() * 60;
        // The centre is moved down by 0.55 of the length, so most of the reflection hangs below
        // its lamp.
        return ellipse(x, y + long * 0.55, 9 + chance() * 7, long, {
            fill: around(0.5, 0.3, 0.6, '#ffc46bb0', [0.4, '#ffb04a50'], '#ffb04a00'),
        });
    });
    const ripples = Array.from({ length: 420 }, () => {
        // Ripples are strewn over the picture itself, its right half and lowest two fifths,
        // without projection. The clip drops those that miss the water.
        const [x, y] = [width * 0.5 + chance() * width * 0.5, height * 0.6 + chance() * height * 0.4];
        const long = 14 + chance() * 46;
        return path(`M${x} ${y}q${long / 2} ${4 * chance()} ${long} 0`, {
            stroke: ['#5f8a96', '#8fb4b8', '#0b161c'][Math.floor(chance() * 3)],
            width: 1.6 + chance() * 2,
            opacity: 0.12 + chance() * 0.22,
        });
    });
    // The shore strokes are centred on the bank, so the clip leaves only their river half: 75 of
    // the 150.
    return clip(
        `${line(area)}z`,
        polygon(area, { fill: '#172c35' }),
        blur(40, path(shore, { stroke: '#2b4a50', width: 150, opacity: 0.8 })),
        blur(5, ...lamps),
        ...ripples,
        path(shore, { stroke: '#0a1216', width: 16, opacity: 0.6 }),
    );
}

/** Darkness where nobody lives yet, drawn over everything at an eighth of its size. */
export function night(width: number, height: number, edge: number): Drawing {
    const scale = 1 / 8;
    const [x, y] = [width / 2, height / 2];
    // A diamond around the middle that stays lit, twice as wide as high. An edge of 500 reaches
    // 1400 sideways and 700 up and down. The proportion is written out here and doesn't follow
    // project.
    const lights = `M${x - edge * 2 * UNIT} ${y}L${x} ${y - edge * UNIT}L${x + edge * 2 * UNIT} ${y}L${x} ${y + edge * UNIT}z`;
    // White parts of a mask show and black ones hide, so the dark sheet vanishes over the diamond
    // and returns gradually through the blur.
    const [id, mask] = define(
        'mask',
        `maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"`,
        rect(0, 0, width, height, { fill: '#ffffff' }) + blur(130, path(lights, { fill: '#000000' })),
    );
    return {
        width: width * scale,
        height: height * scale,
        body: group(
            `transform="scale(${scale})"`,
            mask,
            rect(0, 0, width, height, { fill: '#070c14', opacity: 0.62, more: `mask="url(#${id})"` }),
        ),
    };
}
