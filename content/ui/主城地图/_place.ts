import { HEIGHT, MIDDLE, WIDTH } from '#content/art/building/building';
import { UNIT } from '#content/art/city/piece';
import { pieceNamed } from '#content/art/city/pieces';
import { type Place, toMap } from '#content/map/mainCity';

/** Slabs stand a little above the ground. */
const RISE = 12;

/** The picture of a building, around the middle of its lot. */
export const building = {
    w: WIDTH * UNIT,
    h: HEIGHT * UNIT,
    at: [-MIDDLE[0] * UNIT, -MIDDLE[1] * UNIT - RISE] as [number, number],
};

/** A point of the ground in whole pixels of the map. */
export function spot(at: Place): [x: number, y: number] {
    const [x, y] = toMap(at);
    return [Math.round(x), Math.round(y)];
}

/** Where a piece has to lie to stand on a point of the map, or on a slab there. */
export function standing(name: string, [x, y]: readonly [x: number, y: number], isOnSlab = false): [number, number] {
    const { foot } = pieceNamed(name);
    return [Math.round(x - foot[0]), Math.round(y - foot[1] - (isOnSlab ? RISE : 0))];
}
