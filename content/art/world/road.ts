import type { Drawing } from '#tools/ui/drawing';
import { mix } from '../color';
import { random } from '../random';
import { ellipse, path, type Point, rect } from '../svg';
import { CELL_HEIGHT, CELL_WIDTH, FLAT, ontoCell } from './cell';
import type { Season } from './season';

const HALF = FLAT / 2;
const SEAM = 0.6;
const EDGE = 4;

/** The middle of each side, in the order in which roads count them: upper left, lower left, lower right, upper right. */
const ENDS: Point[] = [
    [-SEAM, HALF],
    [HALF, FLAT + SEAM],
    [FLAT + SEAM, HALF],
    [HALF, -SEAM],
];

const at = ([x, y]: Point): string => `${x} ${y}`;

/** The lines along which one can drive through the cell. */
function lines(sides: readonly number[]): string[] {
    if (sides.length === 1) return [`M${at(ENDS[sides[0]!]!)}L${HALF} ${HALF}`];
    const between = sides.flatMap((from, i) =>
        sides.slice(i + 1).map((to) => {
            const isStraight = to - from === 2;
            return isStraight
                ? `M${at(ENDS[from]!)}L${at(ENDS[to]!)}`
                : `M${at(ENDS[from]!)}Q${HALF} ${HALF} ${at(ENDS[to]!)}`;
        }),
    );
    // Where more than two ways meet, there is a small place in the middle.
    return sides.length > 2 ? [...between, ...sides.map((side) => `M${at(ENDS[side]!)}L${HALF} ${HALF}`)] : between;
}

interface Look {
    verge: string;
    kerb: string;
    surface: string;
    mark: string;
}

/** Roads as the years have left them, and those that somebody has mended. */
const OLD: Look = { verge: '#22251f', kerb: '#57534a', surface: '#434340', mark: '#8d8566' };
const NEW: Look = { verge: '#1d2124', kerb: '#8a8f90', surface: '#4a5157', mark: '#e3b65a' };

/** A piece of road, by the sides through which it leaves its cell: a bit each. */
export function roadPicture(leaving: number, isNew: boolean, season: Season): Drawing {
    const sides = [0, 1, 2, 3].filter((side) => leaving & (1 << side));
    const look = isNew ? NEW : OLD;
    const snow = season === 'winter' ? 0.4 : 0;
    const d = lines(sides).join('');
    const end = (color: string, size: number): string =>
        sides.length === 1 ? ellipse(HALF, HALF, size, size, { fill: color }) : '';
    const stroke = (color: string, width: number, opacity = 1): string =>
        path(d, {
            stroke: mix(color, '#c3d0dc', snow * (width > 15 ? 1.3 : 0.4)),
            width,
            opacity,
            more: 'stroke-linejoin="round"',
        });
    const chance = random(leaving);
    const holes = Array.from({ length: isNew ? 0 : 3 }, () => {
        const [along, off] = [14 + chance() * 72, HALF - 5 + chance() * 8];
        const [x, y] = sides.length === 2 && sides[0]! % 2 === 1 ? [off, along] : [along, off];
        const isOnRoad = sides.length === 2 && sides[1]! - sides[0]! === 2;
        return isOnRoad
            ? rect(x, y, 3 + chance() * 5, 2 + chance() * 4, {
                  fill: snow ? '#6c7780' : '#2a2e31',
                  opacity: 0.45,
                  round: 1,
              })
            : '';
    });
    return {
        width: CELL_WIDTH + 2 * EDGE,
        height: CELL_HEIGHT + 2 * EDGE,
        body: ontoCell(
            [EDGE, EDGE],
            stroke(look.verge, 23, 0.45),
            end(look.kerb, 12),
            stroke(look.kerb, 17),
            end(look.surface, 10.2),
            stroke(look.surface, 13.5),
            ...holes,
            path(sides.length < 3 ? d : '', {
                stroke: look.mark,
                width: 1,
                opacity: isNew ? 0.9 : 0.45,
                more: 'stroke-dasharray="7 6.6"',
            }),
        ),
    };
}
