import { HEIGHT, underBuildings, WIDTH } from '#content/map/mainCity';
import { piecesOf } from './_pieces';

export default (
    <com w={WIDTH} h={HEIGHT}>
        {piecesOf(underBuildings)}
    </com>
);
