/*
 * Draws two banknotes as SVG, the second partly over the first, both tilted ten degrees
 * counterclockwise.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from './color';
import { down, ellipse, group, rect } from './svg';

const GREEN = '#6fae5a';

/**
 * Takes the upper left corner of the green sheet; the dark one beneath sticks out 1.5 on each
 * side, hence 37 by 24.
 */
const note = (x: number, y: number): string =>
    rect(x - 1.5, y - 1.5, 37, 24, { fill: '#0b0d10', round: 4 }) +
    rect(x, y, 34, 21, { fill: down(lit(GREEN, 0.55), GREEN), round: 2.5 }) +
    rect(x + 3, y + 3, 28, 15, { stroke: lit(GREEN, -0.3), width: 1.5, round: 1.5 }) +
    ellipse(x + 17, y + 10.5, 4.6, 5.2, { fill: lit(GREEN, -0.35) });

/** Two notes: what money looks like beside a number. */
export const banknotes: Drawing = {
    width: 44,
    height: 44,
    body: group('transform="rotate(-10 22 22)"', note(2, 7), note(7, 16)),
};
