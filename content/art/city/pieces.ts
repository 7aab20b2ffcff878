/*
 * Gathers the piece tables into one and draws a piece when its name is first asked for. Where two
 * tables share a key, the later spread wins.
 */
import { edge } from './edge';
import { gate } from './gate';
import { homes } from './homes';
import { open } from './open';
import { drawPiece, type DrawnPiece, type Piece } from './piece';
import { plots } from './plots';
import { profit } from './profit';
import { streets } from './streets';
import { wild } from './wild';

/** All that the city's map is made of, by name. */
export const pieces = {
    ...streets,
    ...homes,
    ...open,
    ...wild,
    ...edge,
    ...plots,
    ...gate,
    ...profit,
} satisfies Record<string, Piece>;
export type PieceName = keyof typeof pieces;

const drawn = new Map<string, DrawnPiece>();

/**
 * Hands out the stored drawing itself, not a copy, so a caller who changes it changes it for
 * everybody after. An unknown name throws before anything is stored.
 */
export function pieceNamed(name: string): DrawnPiece {
    const piece = (pieces as Record<string, Piece>)[name];
    if (!piece) throw new Error(`no piece "${name}"`);
    const drawing = drawn.get(name) ?? drawPiece(piece);
    drawn.set(name, drawing);
    return drawing;
}
