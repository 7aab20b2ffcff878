import { grid } from '../世界小地图/_size';

const [WIDTH, HEIGHT] = grid(702);

/** The world in small. Code draws the forces' land and tonight's cities over it. */
export default (
    <com w={WIDTH} h={HEIGHT}>
        <loader src="file:世界_全图" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" />
        <loader src="file:世界_道路" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" alpha={0.6} />
    </com>
);
