/*
 * Draws a shoulder board for a rank. insignia splits the rank into a group, which decides cloth,
 * metal and lines, and a place within it, which decides the number of stars. star draws each of
 * them twice, dark and then shaded, so that it stands out from the cloth.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from './color';
import { cutRect } from './skin/plate';
import { down, group, path, polygon, rect, type Point } from './svg';

/**
 * Indexed by group from 0 to 3, in step with METAL.
 */
const CLOTH = ['#56624a', '#3f6480', '#8a3a30', '#b0832f'] as const;
const METAL = ['#cfd6dc', '#cfd6dc', '#ffd27a', '#ffe3a0'] as const;

const star = (x: number, y: number, radius: number, color: string): string => {
    const points = Array.from({ length: 10 }, (_, i): Point => {
        // Starts at the top and goes round in steps of 36 degrees; odd points lie at 0.45 of the
        // radius and form the notches.
        const [angle, length] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? radius * 0.45 : radius];
        return [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
    });
    return (
        polygon(points, { fill: '#0b0d10', stroke: '#0b0d10', width: 4, more: 'stroke-linejoin="round"' }) +
        polygon(points, { fill: down(lit(color, 0.7), color, lit(color, -0.35)) })
    );
};

/** The shoulder board of a rank, counted from 1: three lieutenants, three majors, four generals, the marshal. */
export function insignia(rank: number): Drawing {
    // Rank 5 gives group 1 and place 2, rank 9 gives group 2 and place 3; anything above 10 counts
    // as the highest. A rank below 1 would find no cloth.
    const [group3, place] =
        rank > 10 ? [3, 1] : rank > 6 ? [2, rank - 6] : [Math.floor((rank - 1) / 3), ((rank - 1) % 3) + 1];
    const cloth = CLOTH[group3]!;
    const metal = METAL[group3]!;
    const lines = group3 === 0 ? [60] : group3 === 1 ? [50, 70] : [];
    // Up to three stars stand 28 apart; a fourth narrows that to 21.
    const height = 84 / Math.max(place, 3);
    // Keeps the column centred on 66: three stars stand at 38, 66 and 94.
    const first = 66 - ((place - 1) * height) / 2;
    return {
        width: 120,
        height: 120,
        body: group(
            // Turned, it would stand out of its square.
            'transform="translate(60 60) rotate(24) scale(.9) translate(-60 -60)"',
            path(cutRect(28, 2, 64, 116, [20, 20, 4, 4]), { fill: '#0b0d10' }),
            path(cutRect(31, 5, 58, 110, [18, 18, 3, 3]), { fill: down(lit(metal, 0.3), metal, lit(metal, -0.4)) }),
            path(cutRect(35, 9, 50, 102, [16, 16, 2, 2]), { fill: down(lit(cloth, 0.25), cloth, lit(cloth, -0.35)) }),
            ...lines.map((x) => rect(x - 1.5, 24, 3, 87, { fill: lit(metal, -0.1) })),
            ...Array.from({ length: place }, (_, i) => star(60, first + i * height, group3 === 3 ? 24 : 13, metal)),
            path('M41 18L51 10H69L79 18z', { fill: lit(metal, 0.2), opacity: 0.5 }),
        ),
    };
}
