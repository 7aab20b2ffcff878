/*
 * Draws a motorbike in flat screen units around its own origin and hands it over as one piece
 * placed by the stance, so parts later in the list cover earlier ones.
 */
import { lit } from '../color';
import { down, ellipse, path, rect } from '../svg';
import type { Piece, Stance } from './body';

/**
 * With radius 7 and the centre at -7, the tyre just touches the ground line at 0.
 */
const wheel = (x: number): string =>
    ellipse(x, -7, 7, 7, { fill: '#1d2124' }) +
    ellipse(x, -7, 4.2, 4.2, { fill: '#59636c' }) +
    ellipse(x, -7, 1.6, 1.6, { fill: '#c9cfd4' }) +
    ellipse(x, -7, 6.9, 6.9, { stroke: '#3a4046', width: 1 });

/** A heavy motorbike; its rider sits above the middle. */
export function motorbike(stance: Stance, color: string): Piece {
    const metal = '#7b868f';
    const body = [
        wheel(-14),
        wheel(15),
        path('M15 -7L10 -22', { stroke: metal, width: 2.4 }),
        path('M-14 -7L-2 -9L9 -18', { stroke: lit(metal, -0.3), width: 2.6 }),
        rect(-7, -13, 12, 7, { fill: down(lit(metal, 0.2), lit(metal, -0.4)), round: 2 }),
        path('M-16 -19q7 -4 13 0l2 -1q8 -4 12 1l-3 6h-17z', { fill: down(lit(color, 0.3), color, lit(color, -0.4)) }),
        rect(-17, -20, 14, 3, { fill: '#23201e', round: 1.5 }),
        path('M-18 -8h14', { stroke: lit(metal, 0.3), width: 2.4 }),
        ellipse(12.5, -20, 2.6, 2.6, { fill: '#fff0b8' }),
    ].join('');
    // near must follow the spread, because it replaces the depth that upright worked out.
    return { ...stance.upright([0, 0, 0], body, 5), near: stance.near([0, 0, 9]) };
}
