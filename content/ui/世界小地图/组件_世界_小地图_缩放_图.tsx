import { grid } from './_size';

const [WIDTH, HEIGHT] = grid(1680);

/** The large map itself. Code draws the forces' land and the cities over it. */
export default (
    <com w={WIDTH} h={HEIGHT} opaque>
        <loader src="file:世界_全图" left={0} right={0} top={0} bottom={0} fit="stretch" />
        <loader src="file:世界_道路" left={0} right={0} top={0} bottom={0} fit="stretch" />
    </com>
);
