/*
 * Supplies the layers that the scenes are stacked from: sky, moon, clouds, houses, mist, beams,
 * rubble and trees. Each function returns SVG text and keeps nothing between calls, so the caller
 * decides the depth by the order in which it joins the results. Scattered shapes come from a
 * seeded stream, and the same arguments give the same picture. Within skyline() one stream is
 * handed on to tower() and ruin(), so a change in how often one house draws alters the houses to
 * its right.
 */
import { faint, lit, mix } from '../color';
import { random } from '../random';
import { around, blur, down, ellipse, group, num, path, rect } from '../svg';

/** A sky with stars that fades towards the horizon. */
export function sky(width: number, horizon: number, colors: readonly string[], seed = 1): string {
    const chance = random(seed);
    const stars = Array.from({ length: 90 }, () =>
        ellipse(chance() * width, chance() * horizon * 0.62, 0.6 + chance() * 1.1, 0.6 + chance() * 1.1, {
            fill: '#dfe9f5',
            opacity: 0.25 + chance() * 0.6,
        }),
    );
    // Runs 40 past the horizon, so no gap opens where the ground or the houses begin.
    return rect(0, 0, width, horizon + 40, { fill: down(...colors) }) + stars.join('');
}

export function moon(x: number, y: number, radius: number, color = '#f3e2bd'): string {
    // The seed is fixed, so the craters sit alike on each moon and merely scale with the radius.
    // The farthest centre is at 0.74 of the radius and the largest crater adds 0.19, which keeps
    // them inside the disc.
    const chance = random(9);
    const craters = Array.from({ length: 9 }, () => {
        const [angle, far] = [chance() * 6.3, chance() * radius * 0.74];
        return ellipse(
            x + Math.cos(angle) * far,
            y + Math.sin(angle) * far,
            radius * (0.06 + chance() * 0.13),
            radius * (0.05 + chance() * 0.1),
            { fill: lit(color, -0.3), opacity: 0.22 },
        );
    });
    // The halo is 3.6 times as wide as the disc, so the disc's rim falls at 1 / 3.6 = 0.28 of it.
    // That is the second stop, from where the visible part of the halo fades out.
    return [
        ellipse(x, y, radius * 3.6, radius * 3.6, {
            fill: around(
                0.5,
                0.5,
                0.5,
                faint(color, 0.6),
                [0.28, faint(color, 0.3)],
                [0.5, faint(color, 0.12)],
                [0.75, faint(color, 0.035)],
                [1, faint(color, 0)],
            ),
        }),
        ellipse(x, y, radius, radius, { fill: around(0.38, 0.36, 0.75, lit(color, 0.6), color, lit(color, -0.28)) }),
        ...craters,
    ].join('');
}

export function clouds(width: number, y: number, height: number, color: string, seed: number): string {
    const chance = random(seed);
    const puffs = Array.from({ length: 16 }, () =>
        ellipse(chance() * width, y + chance() * height, 90 + chance() * 150, 7 + chance() * 16, {
            fill: color,
            opacity: 0.1 + chance() * 0.2,
        }),
    );
    return blur(9, ...puffs);
}

export interface Skyline {
    width: number;
    /** Where the houses stand, and how high they reach. */
    base: number;
    /**
     * The limits for a house's height before it is broken; the upper one is reached just near the
     * middle.
     */
    low: number;
    high: number;
    color: string;
    /** How many windows are lit. */
    lamps: number;
    /** How many houses are broken. */
    ruins: number;
    seed: number;
    /** Houses are about so wide. */
    house?: number;
}

/** A row of houses, some broken, some alive. */
export function skyline({ width, base, low, high, color, lamps, ruins, seed, house = 70 }: Skyline): string {
    const chance = random(seed);
    const out: string[] = [];
    // Starts left of the edge so that the first house is cut off. The loop ends because x grows by
    // a share of each size, so house has to be above 0.
    for (let x = -20; x < width;) {
        const size = house * (0.55 + chance() * 0.9);
        // Towards the middle the city is higher.
        const middle = 1 - Math.abs((x + size / 2) / width - 0.5) * 1.3;
        // Middle is 1 at the centre and 0.35 at the edges. With low 60 and high 210 a house is 97
        // to 210 high in the centre and 73 to 112 at the edge.
        const height = low + (high - low) * (0.25 + 0.75 * chance()) * Math.max(0.25, middle);
        out.push(
            chance() < ruins
                ? ruin(x, base, size, height, color, chance)
                : tower(x, base, size, height, color, lamps, chance),
        );
        // A step of 0.86 to 1.06 of the size lets most houses overlap the one before and leaves a
        // narrow gap now and then.
        x += size * (0.86 + chance() * 0.2);
    }
    return out.join('');
}

function tower(
    x: number,
    base: number,
    width: number,
    height: number,
    color: string,
    lamps: number,
    chance: () => number,
): string {
    const top = base - height;
    const face = rect(x, top, width, height + 30, { fill: down(lit(color, 0.1), mix(color, '#c98a4a', 0.12)) });
    const side = rect(x + width * 0.72, top, width * 0.28, height + 30, { fill: lit(color, -0.35), opacity: 0.7 });
    // Painted before the face, which hides the lower end of the mast. The mast is 50 long and
    // starts 34 to 60 above the roof, so its foot is never higher than 10 above it and meets the
    // box, which is 12 high.
    const roof =
        chance() > 0.5
            ? rect(x + width * 0.2, top - 12, width * 0.34, 12, { fill: color }) +
              rect(x + width * 0.3, top - 34 - chance() * 26, 2, 50, { fill: color })
            : rect(x - 2, top, width + 4, 4, { fill: lit(color, 0.18) });
    const [columns, rows] = [Math.max(2, Math.floor(width / 11)), Math.floor(height / 13)];
    const [stepX, stepY] = [(width - 6) / columns, 13];
    let warm = '';
    let dark = '';
    // Counts through the windows row by row and collects them in two paths instead of one element
    // each. Rows 1, 5, 9 and so on are mostly dark: with lamps at 0.2 a window there is lit with a
    // chance of 0.06, elsewhere with 0.23.
    for (let i = 0; i < columns * rows; i++) {
        const window = `M${num(x + 5 + (i % columns) * stepX)} ${num(top + 9 + Math.floor(i / columns) * stepY)}h${num(stepX * 0.5)}v5.5h${num(-stepX * 0.5)}z`;
        if (chance() < lamps * (Math.floor(i / columns) % 4 === 1 ? 0.3 : 1.15)) warm += window;
        else dark += window;
    }
    // Drawn by lot in the dark as well, or the houses after this one would be others.
    const lamp = ['#ffcf7a', '#ffb04a', '#ffe0a0'][Math.floor(chance() * 3)]!;
    return (
        roof + face + side + path(dark, { fill: '#060a10', opacity: 0.3 }) + (warm ? path(warm, { fill: lamp }) : '')
    );
}

/** A house that burnt out: its upper floors broken off in steps, the sky behind its windows. */
function ruin(x: number, base: number, width: number, height: number, color: string, chance: () => number): string {
    const floor = 13;
    // At least three, since the share below divides by columns - 1.
    const columns = Math.max(3, Math.floor(width / 12));
    const lean = chance() - 0.5;
    let outline = `M${num(x)} ${base + 30}`;
    let holes = '';
    for (let i = 0; i < columns; i++) {
        const share = i / (columns - 1) - 0.5;
        // The lean lets one side stand higher. At height 150, lean 0.4 and a middling draw, the
        // first column keeps 0.56 of the height, or 6 floors, and the last 0.92, or 11. Two floors
        // remain in any case.
        const floors = Math.max(
            2,
            Math.round((height * (0.74 + lean * share * 0.9 + (chance() - 0.5) * 0.16)) / floor),
        );
        const [left, top] = [x + (width * i) / columns, base - floors * floor];
        outline += `V${num(top)}h${num((width / columns) * 0.5)}v${num(chance() * 7 - 2)}H${num(left + width / columns)}`;
        for (let row = 1; row < floors; row++)
            if (chance() > 0.25)
                holes += `M${num(left + 3)} ${num(base - row * floor)}h${num(width / columns - 6)}v6h${num(6 - width / columns)}z`;
    }
    const beams = [0.2, 0.7]
        .map(
            (share) =>
                `M${num(x + width * share)} ${num(base - height * 0.7)}l${num(chance() * 14 - 7)} ${num(-14 - chance() * 16)}`,
        )
        .join('');
    return (
        path(`${outline}V${base + 30}z`, { fill: down(lit(color, 0.08), color) }) +
        path(holes, { fill: '#060a10', opacity: 0.34 }) +
        path(beams, { stroke: color, width: 2 })
    );
}

/** Mist between the layers. */
export function haze(width: number, y: number, height: number, color: string, strength: number): string {
    // Full strength is reached at 60% and held to the bottom, which leaves a hard lower edge.
    // Something drawn later has to cover it, as the ground does in the scenes of homes.ts.
    return rect(0, y, width, height, {
        fill: down(faint(color, 0), [0.6, faint(color, strength)], faint(color, strength)),
    });
}

/** A searchlight from the ground; `lean` in degrees. */
export function searchlight(x: number, y: number, lean: number, length: number, color = '#ffe6b0'): string {
    // Drawn upright and then turned as a whole around its foot, so the fade runs along the beam
    // whatever the lean. Positive degrees tilt it to the right.
    const beam = path(`M${x - 3} ${y}L${x - length * 0.075} ${y - length}H${x + length * 0.075}L${x + 3} ${y}z`, {
        fill: down(faint(color, 0), faint(color, 0.42)),
    });
    return (
        group(`transform="rotate(${lean} ${x} ${y})"`, blur(2, beam)) +
        ellipse(x, y, 13, 13, { fill: around(0.5, 0.5, 0.5, '#ffffff', faint(color, 0.8), faint(color, 0)) })
    );
}

/** Low ruined ground in one tone. */
export function rubble(width: number, y: number, height: number, rough: number, color: string, seed: number): string {
    const chance = random(seed);
    // Dividing by 58 takes the last of the 60 points past the right edge. A point moves by at most
    // 0.7 of a step, so they stay in order from left to right.
    const points = Array.from(
        { length: 60 },
        (_, i) => `L${num((width * (i + chance() * 0.7)) / 58)} ${num(y + (chance() - 0.5) * rough)}`,
    );
    return path(`M-10 ${y + height}V${y}${points.join('')}V${y + height}z`, {
        fill: down(lit(color, 0.08), color, lit(color, -0.4)),
    });
}

export function deadTree(x: number, y: number, size: number, color: string, seed: number): string {
    const chance = random(seed);
    const lines: string[] = [];
    // Angle 0 points straight up. Each limb is drawn before the width is tested, so the thinnest
    // twigs still appear, and the shrinking width ends the recursion: size 200 starts at 12 and
    // falls below 1.2 in the sixth generation, after 63 limbs. One whole side is grown before the
    // other, in the order of the stream.
    const grow = (fromX: number, fromY: number, angle: number, length: number, width: number): void => {
        const [toX, toY] = [fromX + Math.sin(angle) * length, fromY - Math.cos(angle) * length];
        lines.push(
            path(`M${num(fromX)} ${num(fromY)}L${num(toX)} ${num(toY)}`, {
                stroke: color,
                width,
                more: 'stroke-linecap="round"',
            }),
        );
        if (width < 1.2) return;
        for (const side of [-1, 1])
            grow(toX, toY, angle + side * (0.25 + chance() * 0.5), length * (0.62 + chance() * 0.2), width * 0.62);
    };
    grow(x, y, (chance() - 0.5) * 0.3, size * 0.34, size * 0.06);
    return lines.join('');
}
