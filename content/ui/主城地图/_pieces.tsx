import { pieceNamed } from '#content/art/city/pieces';
import { HEIGHT, type Placed, toMap, WIDTH } from '#content/map/mainCity';
import { movingAt } from '../城市动静';

/** Pieces of the map where it has them, with their smoke; those that lie outside are left out. */
export function piecesOf(placed: readonly Placed[]) {
    return placed.map(({ piece, at }) => {
        const { width, height, foot, moving } = pieceNamed(piece);
        const [x, y] = toMap(at);
        const [left, top] = [Math.round(x - foot[0]), Math.round(y - foot[1])];
        if (left > WIDTH || top > HEIGHT || left + width < 0 || top + height < 0) return null;
        return [
            <image src={`ui://主城地图/${piece}`} at={[left, top]} />,
            ...moving.map((one) => movingAt(one.kind, one.size, left + one.x, top + one.y)),
        ];
    });
}
