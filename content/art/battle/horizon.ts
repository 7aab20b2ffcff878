/*
 * Composes three backdrops of one size: a besieged city gate, burning woods with a waiting crowd,
 * and a full arena. Each is a list of SVG strings from the sky forward, where a later string
 * covers an earlier one, so moving an entry changes what stands in front. The function drawn
 * closes every backdrop in the same way, cutting it at the common foot line and letting the ground
 * below fade out. Seeds are written into the calls, and the order in which a function draws its
 * chances is part of the picture: one extra draw shifts those after it.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { random } from '../random';
import { flame, smokeColumn } from '../scene/fire';
import { clouds, deadTree, haze, moon, searchlight, sky, skyline } from '../scene/layers';
import { dead, standing } from '../scene/people';
import { across, around, blur, clip, down, ellipse, line, num, path, type Point, polygon, rect } from '../svg';

/* What lies behind the enemy: what is fought for. Laid over the far end of a field, it ends in the night on both sides. */

export const HORIZON = { width: 1900, height: 560, foot: 470 };
const { width: WIDTH, height: HEIGHT, foot: FOOT } = HORIZON;
const MIDDLE = WIDTH / 2;
const NIGHT = '#04070d';

/**
 * Whatever is passed in is cut off at FOOT, y 470. The remaining 90 hold only a dark veil that
 * thins out to nothing, so the picture has no hard lower edge on the field. Light that should
 * spill below the foot has to be added to the result, as cityGate does.
 */
const drawn = (...body: string[]): Drawing => ({
    width: WIDTH,
    height: HEIGHT,
    body: [
        clip(`M0 0H${WIDTH}V${FOOT}H0z`, ...body),
        rect(0, FOOT, WIDTH, HEIGHT - FOOT, {
            fill: down(faint(NIGHT, 0.72), [0.3, faint(NIGHT, 0.4)], faint(NIGHT, 0)),
        }),
    ].join(''),
});
/** Wide windows see its ends. */
const ends = (): string =>
    rect(0, 0, 120, FOOT, { fill: across(NIGHT, faint(NIGHT, 0)) }) +
    rect(WIDTH - 120, 0, 120, FOOT, { fill: across(faint(NIGHT, 0), NIGHT) });

/**
 * The strength holds at the centre, has dropped to 40 percent at 0.45 of the radius and is nothing
 * at the rim: 0.7 becomes 0.28, then 0. It ends in the same colour without opacity, so no edge
 * shows.
 */
const glow = (x: number, y: number, wide: number, high: number, color: string, strength: number): string =>
    ellipse(x, y, wide, high, {
        fill: around(0.5, 0.5, 0.5, faint(color, strength), [0.45, faint(color, strength * 0.4)], faint(color, 0)),
    });

// ---- the gate of a city

/** Free of the armies, which stand to its right. */
const GATE = MIDDLE - 66;
/**
 * Height above FOOT, which puts the top of the wall at y 348. Towers, defenders and fires are
 * placed against that edge.
 */
const WALL = 122;
const STONE = '#3a3f48';
const WARM = '#c98a52';

/** Bricks of uneven grey, and where water has run down. */
function masonry(x: number, y: number, width: number, height: number, seed: number): string {
    const chance = random(seed);
    // Light bricks gather in the first string, dark ones in the second, so that a whole surface
    // needs just two paths.
    const bricks: [string, string] = ['', ''];
    // Rows are 11 apart with bricks 9 high, and odd rows start 12 further in, half of the step of
    // 24. A bit more than half of the places get a brick; the rest stay plain stone. The last
    // brick of a row is cut to fit: on a panel 65 wide the one at 48 is 17 wide instead of 21.
    for (let row = 0; row * 11 < height - 6; row++)
        for (let at = (row % 2) * 12; at < width - 8; at += 24)
            if (chance() > 0.45)
                bricks[chance() > 0.5 ? 0 : 1] +=
                    `M${num(x + at)} ${num(y + row * 11)}h${num(Math.min(21, width - at))}v9h${num(-Math.min(21, width - at))}z`;
    // One stain for every 60 of width, rounded up, so a panel of 65 gets two. They start at the
    // top and fade out after 30 to 80 percent of the height.
    const stains = Array.from({ length: Math.ceil(width / 60) }, () =>
        rect(x + chance() * width, y, 4 + chance() * 7, height * (0.3 + chance() * 0.5), {
            fill: down('#0a0c10a0', '#0a0c1000'),
        }),
    );
    return (
        path(bricks[0], { fill: '#6a6e76', opacity: 0.22 }) +
        path(bricks[1], { fill: '#14171c', opacity: 0.3 }) +
        stains.join('')
    );
}

/** Battlements along an edge, lit by the fires behind them. */
const battlements = (x: number, y: number, width: number, count: number, high = 15): string => {
    // A merlon takes 62 percent of a step after a lead of 16 percent, and the rest is gap. Each
    // reaches 1 below the edge, so that no line of sky opens between it and the wall.
    const step = width / count;
    return Array.from(
        { length: count },
        (_, i) =>
            rect(x + i * step + step * 0.16, y - high, step * 0.62, high + 1, { fill: down(lit(STONE, 0.16), STONE) }) +
            rect(x + i * step + step * 0.16, y - high, step * 0.62, 2.4, { fill: WARM, opacity: 0.8 }),
    ).join('');
};

function wall(): string {
    // Rounding up gives 29 panels, 1914 in all, enough to pass the right edge. Stone is 65 wide on
    // a step of 66, which leaves a thin joint, while the battlements use the full 66 and keep an
    // even rhythm of 33 across the joints. The seed differs from panel to panel, so the bricks do
    // not repeat.
    const panels = Array.from({ length: Math.ceil(WIDTH / 66) }, (_, i) => {
        const x = i * 66;
        return [
            rect(x, FOOT - WALL, 65, WALL, { fill: down(lit(STONE, 0.1), STONE, lit(STONE, -0.6)) }),
            masonry(x, FOOT - WALL + 12, 65, WALL - 12, i + 3),
            battlements(x, FOOT - WALL, 66, 2),
        ].join('');
    });
    return [
        ...panels,
        rect(0, FOOT - WALL, WIDTH, 3, { fill: WARM, opacity: 0.75 }),
        rect(0, FOOT - WALL + 9, WIDTH, 2.5, { fill: '#0c0e12', opacity: 0.6 }),
    ].join('');
}

function tower(x: number, width: number, height: number, seed: number): string {
    // The x given is the middle and the height counts up from FOOT: a tower 222 high has its top
    // at y 248.
    const [left, top] = [x - width / 2, FOOT - height];
    return [
        rect(left, top, width, height, { fill: across(lit(STONE, 0.16), [0.55, STONE], lit(STONE, -0.5)) }),
        rect(left, top, width, height, { fill: down('#00000000', [0.55, '#00000000'], '#05070bc0') }),
        masonry(left, top + 8, width, height - 8, seed),
        rect(left - 5, top - 4, width + 10, 9, { fill: lit(STONE, 0.2) }),
        battlements(left - 5, top - 4, width + 10, 4),
        glow(x, top + 36, 46, 40, '#ffb45a', 0.6),
        rect(x - 12, top + 28, 24, 14, { fill: down('#fff0b8', '#ffb04a') }),
    ].join('');
}

function gatehouse(): string {
    // Used twice, as the lit opening and as the clip for the bars, so both keep the same outline.
    const arch = `M${GATE - 46} ${FOOT}V${FOOT - 84}Q${GATE - 42} ${FOOT - 122} ${GATE} ${FOOT - 122}Q${GATE + 42} ${FOOT - 122} ${GATE + 46} ${FOOT - 84}V${FOOT}z`;
    // The bars start 8 above the crown of the arch and the crossbars are 100 wide in an opening of
    // 92. The clip trims them, so they meet the stone everywhere.
    const bars = [-31, -10, 11, 32].map((dx) => `M${GATE + dx} ${FOOT - 130}V${FOOT}`).join('');
    // Nine slanted stripes 15.5 apart span exactly the 124 of the beam. The first and the last
    // stick out at the sides, which is why they are drawn inside a clip.
    const stripes = Array.from({ length: 9 }, (_, i): Point[] => {
        const x = GATE - 62 + i * 15.5;
        return [
            [x, FOOT - 146],
            [x + 8, FOOT - 146],
            [x + 1, FOOT - 134],
            [x - 7, FOOT - 134],
        ];
    });
    // The towers come first: their inner edges lie 55 from the middle, and the centre block, 62 to
    // each side, covers the seam. The glow goes beneath the arch so that it lights the stone and
    // leaves the opening crisp.
    return [
        tower(GATE - 92, 74, 222, 61),
        tower(GATE + 92, 74, 222, 67),
        rect(GATE - 62, FOOT - 172, 124, 172, { fill: down(lit(STONE, 0.14), STONE, lit(STONE, -0.3)) }),
        masonry(GATE - 62, FOOT - 172, 124, 172, 71),
        battlements(GATE - 62, FOOT - 172, 124, 4, 12),
        rect(GATE - 62, FOOT - 146, 124, 12, { fill: '#14120e' }),
        clip(
            `M${GATE - 62} ${FOOT - 146}h124v12h-124z`,
            ...stripes.map((points) => polygon(points, { fill: '#e8a82e' })),
        ),
        glow(GATE, FOOT - 56, 120, 120, '#ffb45a', 0.7),
        path(arch, { fill: down('#fff2c8', '#ffb45a', '#ff8a34'), stroke: '#17130f', width: 4 }),
        clip(
            arch,
            path(`${bars}M${GATE - 50} ${FOOT - 74}h100M${GATE - 50} ${FOOT - 34}h100`, {
                stroke: '#2a1c10',
                width: 5,
            }),
        ),
    ].join('');
}

/** A city at night, its wall burning, its gate lit and shut. */
export function cityGate(): Drawing {
    // Called twice: first for a tall far city with few lamps, then, in front of haze and smoke,
    // for a lower and darker one with more of them.
    const city = (high: [number, number], color: string, lamps: number, ruins: number, seed: number): string =>
        skyline({ width: WIDTH, base: FOOT - 60, low: high[0], high: high[1], color, lamps, ruins, seed, house: 62 });
    const defenders = Array.from({ length: Math.ceil(WIDTH / 58) }, (_, i) => {
        // The remainder runs through 0, 1, 2, so the kinds take turns and the index cannot miss
        // the list.
        const kind = (['rifle', 'tied', 'hammer'] as const)[(i * 7) % 3]!;
        // Placed 22 below the top of the wall, which is painted later and hides what lies under
        // its edge. The shifts of 0, 28, 14 and the sizes of 62, 65, 68 break up the even spacing
        // of 58.
        return standing(kind, i * 58 + 14 * ((i * 5) % 3), FOOT - WALL + 22, 62 + ((i * 3) % 9), '#ff9a4a');
    });
    // Pairs of distance from GATE and size of the flame, not points on the canvas.
    const fires: Point[] = [
        [-640, 32],
        [-216, 36],
        [232, 34],
        [560, 30],
    ];
    // The defenders go before the wall and the fires after it, starting 4 below its top so that
    // they seem to burn on it. The dark ends come last and dim everything at the sides.
    const { width, height, body } = drawn(
        sky(WIDTH, FOOT - 60, ['#070a12', '#0e1524', '#2a2634', '#7a3a26', '#e8803a'], 4),
        city([150, 330], '#3a3038', 0.05, 0.5, 21),
        haze(WIDTH, 140, 290, '#e8803a', 0.5),
        smokeColumn(GATE - 480, 330, 300, '#14141a'),
        smokeColumn(GATE + 130, 300, 290, '#14141a'),
        smokeColumn(GATE + 620, 330, 320, '#14141a'),
        city([90, 232], '#1f2029', 0.33, 0.2, 34),
        searchlight(GATE - 190, FOOT - 110, -20, 460),
        searchlight(GATE + 240, FOOT - 110, 18, 460),
        ...defenders,
        wall(),
        ...[-430, -240, 330].map((dx, i) => tower(GATE + dx, 68, 172 + 5 * i, 80 + i)),
        ...[-560, -330, 190, 460, 700].map(
            (dx) =>
                glow(GATE + dx, FOOT - 96, 60, 50, '#ffc46a', 0.4) +
                rect(GATE + dx - 5, FOOT - 104, 10, 6, { fill: '#ffe6b0' }),
        ),
        gatehouse(),
        rect(0, FOOT - 60, WIDTH, 60, { fill: down(faint(NIGHT, 0), faint(NIGHT, 0.55)) }),
        ...fires.map(([dx, size], i) => flame(GATE + dx, FOOT - WALL + 4, size, 5 + i)),
        ends(),
    );
    // This light spreads from y 400 to 548. Inside drawn, the part below the foot would be cut
    // away, and the ground before the gate would stay dark.
    return { width, height, body: body + glow(GATE, FOOT + 4, 190, 74, '#ffa04a', 0.75) };
}

// ---- the land of the dead

/** Bare spikes of burnt pines, densely. */
function woods(y: number, [low, high]: [number, number], color: string, seed: number): string {
    const chance = random(seed);
    const spikes: string[] = [];
    // Starts and stops 10 outside the canvas, so that the woods do not thin out at the edges.
    for (let x = -10; x < WIDTH + 10; x += 6 + chance() * 12) {
        // The power of 1.6 favours short trees: a draw of 0.5 counts as about 0.33, which gives
        // 40.5 in a range of 26 to 70.
        const [tall, wide] = [low + (high - low) * chance() ** 1.6, 5 + chance() * 5];
        spikes.push(`M${num(x - wide)} ${y + 10}L${num(x)} ${num(y - tall)}L${num(x + wide)} ${y + 10}z`);
        // Branches shrink on the way up, from the full width at 0.3 to 0.4 of it near the tip.
        // Adding 0.2 in floating point ends just under 0.9, so the loop runs four times, not
        // three.
        for (let up = 0.3; up < 0.9; up += 0.2)
            spikes.push(
                `M${num(x - wide * (1.3 - up))} ${num(y - tall * up + 6)}L${num(x)} ${num(y - tall * up - 5)}L${num(x + wide * (1.3 - up))} ${num(y - tall * up + 6)}z`,
            );
    }
    return path(spikes.join(''), { fill: color });
}

function hills(y: number, high: number, color: string, seed: number): string {
    const chance = random(seed);
    // Each hump is a curve whose control point lies 0.5 to 1.5 times high above y, while the
    // joints stay within half of high. Twelve of them at an eleventh of the width run past the
    // right edge, so the slope is never seen to end.
    const humps = Array.from({ length: 12 }, (_, i) => {
        const x = (i + 1) * (WIDTH / 11);
        return `Q${num(x - WIDTH / 22)} ${num(y - high * (0.5 + chance()))} ${num(x)} ${num(y - high * chance() * 0.5)}`;
    });
    return path(`M0 ${FOOT}V${y}${humps.join('')}V${FOOT}z`, { fill: color });
}

/** Burning woods, and before them those who wait. */
export function deadLand(): Drawing {
    const chance = random(12);
    // Sorted from far to near before anything is drawn, so that nearer figures cover those behind.
    // The same number sets place, size and shade: 0 stands at y 448 with size 44, 1 at y 468 with
    // size 86 and almost black.
    const crowd = Array.from({ length: 80 }, () => chance())
        .toSorted((a, b) => a - b)
        .map((near) =>
            dead(chance() * WIDTH, FOOT - 22 + 20 * near, 44 + 42 * near, {
                right: chance() > 0.5,
                color: mix('#1a1a20', '#050609', near),
                eyes: '#ffb04a',
            }),
        );
    // Here the first number is a plain x on the canvas, unlike in cityGate; the second is the size
    // again.
    const fires: Point[] = [
        [430, 30],
        [760, 36],
        [1180, 32],
        [1500, 30],
    ];
    // The fires burn between two rows of woods, so the front row stands out black against them.
    return drawn(
        sky(WIDTH, FOOT - 70, ['#060a12', '#101a2a', '#2c3444', '#7a4630', '#f0924a'], 9),
        moon(1080, 130, 40),
        clouds(WIDTH, 150, 110, '#5a4a50', 5),
        skyline({
            width: WIDTH,
            base: FOOT - 70,
            low: 60,
            high: 190,
            color: '#4a3434',
            lamps: 0,
            ruins: 1,
            seed: 15,
            house: 60,
        }),
        haze(WIDTH, 190, 230, '#f0924a', 0.5),
        smokeColumn(640, 380, 330, '#1a1a20'),
        smokeColumn(1290, 380, 340, '#1a1a20'),
        hills(FOOT - 74, 60, '#33303a', 4),
        woods(FOOT - 44, [26, 70], '#1c2028', 6),
        ...fires.map(([x, size], i) => flame(x, FOOT - 42, size, 3 + i)),
        woods(FOOT - 22, [26, 76], '#10141a', 8),
        rect(0, FOOT - 24, WIDTH, 24, { fill: '#0c0e13' }),
        ...[140, 540, 1000, 1420, 1790].map((x, i) => deadTree(x, FOOT, 150, '#0a0c11', i + 2)),
        ...crowd,
        ends(),
    );
}

// ---- the arena

/** Full to the last seat, under floodlights. */
export const fullStands = (): Drawing => drawn(stands(WIDTH, [-760, -230, 250, 780]), ends());

/** As wide as asked for, behind a barrier whose foot lies where that of every horizon does; `masts` count from the middle. */
export function stands(width: number, masts: readonly number[]): string {
    // Beam and lamps come apart because they belong to different depths: the beams go under the
    // barrier, the lamps on top of everything.
    const lights = masts.map((far) => mast(width / 2 + far, width / 2));
    const stripes = Array.from({ length: Math.ceil(width / 34) + 1 }, (_, i): Point[] => {
        const x = i * 34 - 20;
        return [
            [x, FOOT - 30],
            [x + 16, FOOT - 30],
            [x + 2, FOOT - 4],
            [x - 14, FOOT - 4],
        ];
    });
    // The veil over the tiers mutes the crowd before the beams brighten it again. The beams run 40
    // below FOOT and nothing here cuts them; fullStands leaves that to drawn.
    return [
        sky(width, 190, ['#0a0814', '#1a1230', '#3a2654'], 17),
        skyline({
            width,
            base: 160,
            low: 30,
            high: 110,
            color: '#241a38',
            lamps: 0.16,
            ruins: 0.4,
            seed: 7,
            house: 70,
        }),
        ...Array.from({ length: 9 }, (_, i) => tier(i, width)),
        rect(0, 120, width, 330, { fill: down('#0a0814b0', '#0a081470', '#0a081490') }),
        ...lights.map(({ beam }) => beam),
        rect(0, FOOT - 34, width, 34, { fill: down('#d8a03a', '#8a5a22') }),
        ...stripes.map((points) => polygon(points, { fill: '#241a12', opacity: 0.8 })),
        rect(0, FOOT - 34, width, 4, { fill: '#ffe2a0', opacity: 0.7 }),
        ...lights.map(({ lamps }) => lamps),
    ].join('');
}

/** A curved row of seats, the highest first, with those who have come. */
function tier(index: number, width: number): string {
    const chance = random(40 + index);
    const y = 150 + 32 * index;
    // Lifts the row towards its ends, by nothing in the middle and by 34 at 950 from it. Dividing
    // by MIDDLE and not by half of the given width keeps the curve the same for any width; wider
    // stands simply climb further.
    const bend = (x: number): number => 34 * ((x - width / 2) / MIDDLE) ** 2;
    const size = 9 + index * 0.7;
    const heads = ['#a8745a', '#7a5a78', '#c8946a'].map((color) => {
        const places = Array.from({ length: Math.round(width / 17) }, () => {
            const x = chance() * width;
            const top = y - bend(x) + 4 + chance() * 8;
            const arm = chance() > 0.82 ? `M${num(x + 6)} ${num(top + 8)}l3 -18` : '';
            // A head is a stroke of almost no length whose round cap makes it a dot as wide as the
            // line. That lets one path hold all heads of a colour, and likewise the bodies and the
            // arms, which about 18 percent have raised.
            return { head: `M${num(x)} ${num(top)}h.1`, body: `M${num(x)} ${num(top + size)}v4`, arm };
        });
        const round = 'stroke-linecap="round"';
        return [
            path(places.map(({ body }) => body).join(''), {
                stroke: lit(color, -0.45),
                width: size * 1.5,
                more: round,
            }),
            path(places.map(({ arm }) => arm).join(''), { stroke: lit(color, -0.3), width: 3.5, more: round }),
            path(places.map(({ head }) => head).join(''), { stroke: color, width: size, more: round }),
        ].join('');
    });
    // Twenty-one points from 0 to the full width, 26 below the line of the row. The front filled
    // from here down to FOOT covers the lower bodies, and the next row is painted over it.
    const edge = Array.from({ length: 21 }, (_, i): Point => [(i * width) / 20, y - bend((i * width) / 20) + 26]);
    return (
        heads.join('') +
        polygon([...edge, [width, FOOT], [0, FOOT]], { fill: mix('#1a1428', '#33264a', index / 8) }) +
        path(line(edge), { stroke: '#6a5484', width: 2, opacity: 0.6 })
    );
}

/** Ten lamps on a mast; their light falls into the middle. */
function mast(x: number, middle: number): { beam: string; lamps: string } {
    const y = 168;
    // The beam lands 72 percent of the way to the middle: a mast at x 190 aims at about 737. It
    // widens from 68 at the lamps to 380 at the bottom.
    const towards = x + (middle - x) * 0.72;
    const bulbs = Array.from({ length: 10 }, (_, i) => {
        // Two rows of five, 18 apart: lamp 7 sits in the middle of the lower row.
        const [at, row] = [x - 36 + (i % 5) * 18, y - 9 + Math.floor(i / 5) * 18];
        return glow(at, row, 26, 26, '#fff0d0', 0.7) + ellipse(at, row, 6.5, 6.5, { fill: '#fffaf0' });
    });
    return {
        beam: blur(
            8,
            polygon(
                [
                    [x - 34, y],
                    [x + 34, y],
                    [towards + 190, FOOT + 40],
                    [towards - 190, FOOT + 40],
                ],
                { fill: down(faint('#ffe6c0', 0.4), faint('#ffe6c0', 0.03)) },
            ),
        ),
        lamps: [
            rect(x - 3, y + 18, 6, 120, { fill: down('#4a4256', '#15121c00') }),
            rect(x - 47, y - 21, 94, 42, { fill: '#16121e', round: 5 }),
            ...bulbs,
        ].join(''),
    };
}
