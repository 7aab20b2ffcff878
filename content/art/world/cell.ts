import { group, type Point } from '../svg';

/** The picture of one cell: a square of the ground, seen like everything else. */
export const [CELL_WIDTH, CELL_HEIGHT] = [252, 126];

/** Sides of the square on which pictures are drawn flat. */
export const FLAT = 100;

/** Lays flat drawings onto a cell whose picture begins at this point: x runs to the lower right, y to the lower left. */
export function ontoCell([x, y]: Point, ...content: string[]): string {
    const [right, down] = [CELL_WIDTH / 2 / FLAT, CELL_HEIGHT / 2 / FLAT];
    return group(`transform="matrix(${right} ${down} ${-right} ${down} ${x + CELL_WIDTH / 2} ${y})"`, ...content);
}
