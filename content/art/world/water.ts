import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { random } from '../random';
import { path, type Point } from '../svg';
import { CELL_HEIGHT, CELL_WIDTH, FLAT, ontoCell } from './cell';
import type { Season } from './season';

/** From a corner in the water to the shore, along the sides of the cell. */
const SHORE = 33;
/** Shores are drawn beyond their cell by so much: neighbours would show a gap. */
const SEAM = 0.5;
const EDGE = 12;

/** The corners from the top clockwise, and the way from each to the next. */
const CORNERS: Point[] = [
    [0, 0],
    [FLAT, 0],
    [FLAT, FLAT],
    [0, FLAT],
];

const toward = ([x, y]: Point, [toX, toY]: Point, far: number): Point => [
    x + Math.sign(toX - x) * far,
    y + Math.sign(toY - y) * far,
];
const at = ([x, y]: Point): string => `${x} ${y}`;

/** What lies under water, as areas, and the lines of the shore. */
function shapes(under: number): { areas: string[]; shores: string[] } {
    const isWet = (corner: number): boolean => !!(under & (1 << ((corner + 4) % 4)));
    const corner = (i: number): Point => CORNERS[(i + 4) % 4]!;
    const areas: string[] = [];
    const shores: string[] = [];
    // Each run of wet corners has one shore, from the side behind its last corner to the side before its first.
    for (let first = 0; first < 4; first++) {
        if (!isWet(first) || isWet(first - 1)) continue;
        let last = first;
        while (isWet(last + 1)) last++;
        const from = toward(corner(last), corner(last + 1), SHORE);
        const to = toward(corner(first), corner(first - 1), SHORE);
        const run = last - first + 1;
        const radius = run === 1 ? SHORE : FLAT - SHORE;
        const line = run === 2 ? `L${at(to)}` : `A${radius} ${radius} 0 0 ${run === 1 ? 1 : 0} ${at(to)}`;
        const corners = Array.from({ length: run }, (_, i) => `L${at(corner(first + i))}`).join('');
        areas.push(`M${at(from)}${line}${corners}z`);
        const [outFrom, outTo] = [outside(from), outside(to)];
        shores.push(`M${at(outFrom)}L${at(from)}${line}L${at(outTo)}`);
    }
    if (under === 15) areas.push(`M${-SEAM} ${-SEAM}H${FLAT + SEAM}V${FLAT + SEAM}H${-SEAM}z`);
    return { areas, shores };
}

/** A little beyond the side on which the point lies. */
function outside([x, y]: Point): Point {
    const push = (value: number): number => (value === 0 ? -SEAM : value === FLAT ? FLAT + SEAM : value);
    return [push(x), push(y)];
}

/** The water of a cell in one colour, for pictures of the whole land. */
export function waterIn(under: number, [x, y]: Point, fill: string): string {
    return ontoCell(
        [x - CELL_WIDTH / 2, y - CELL_HEIGHT / 2],
        path(shapes(under).areas.join(''), { fill, stroke: fill, width: 3 }),
    );
}

const COLORS: Record<Season, [water: string, shallow: string, bank: string]> = {
    winter: ['#93a9b8', '#c3d2dd', '#dfe8f0'],
    spring: ['#1d3c49', '#38626a', '#4c4d38'],
    summer: ['#1c3a47', '#35606a', '#524b38'],
    autumn: ['#203642', '#3c5b60', '#55432f'],
};

/** Water in a cell, by the corners that lie in it; open water has several pictures. */
export function waterPicture(under: number, season: Season, variant = 0): Drawing {
    const [water, shallow, bank] = COLORS[season];
    const { areas, shores } = shapes(under);
    const line = (stroke: string, width: number, opacity = 1): string =>
        shores.map((d) => path(d, { stroke, width, opacity })).join('');
    const chance = random(under * 8 + variant);
    const isFrozen = season === 'winter';
    const ripples = Array.from({ length: under === 15 && !isFrozen ? 5 : 0 }, () => {
        const [x, y] = [10 + chance() * 76, 10 + chance() * 76];
        const long = 5 + chance() * 9;
        return path(`M${x} ${y}q${long / 2} ${-long / 2 - 2} ${long} ${-long}`, {
            stroke: lit(shallow, chance() * 0.4),
            width: 1 + chance(),
            opacity: 0.35 + chance() * 0.3,
        });
    });
    const hasCrack = isFrozen && under === 15 && variant % 2 === 1;
    const crack = `M${12 + chance() * 30} 20l${12 + chance() * 10} ${8 + chance() * 12}l${4 + chance() * 8} ${14 + chance() * 10}l${14 + chance() * 8} ${6 + chance() * 10}`;
    return {
        width: CELL_WIDTH + 2 * EDGE,
        height: CELL_HEIGHT + 2 * EDGE,
        body: ontoCell(
            [EDGE, EDGE],
            line(lit(bank, -0.5), 17, 0.55),
            line(bank, 11),
            ...areas.map((d) => path(d, { fill: water, stroke: under === 15 ? undefined : water, width: 0.8 })),
            line(shallow, 5),
            line(lit(shallow, 0.45), 1.4),
            ...ripples,
            hasCrack ? path(crack, { stroke: '#e4edf5', width: 0.8, opacity: 0.5 }) : '',
        ),
    };
}
