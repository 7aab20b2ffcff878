import { MAP_HEIGHT, MAP_STRIPS, MAP_WIDTH } from '#app/game/battle/formation';

const height = MAP_HEIGHT / MAP_STRIPS.length;

/** The ground of a battlefield; code says which. */
export default (
    <com w={MAP_WIDTH} h={MAP_HEIGHT}>
        {MAP_STRIPS.map((strip, i) => (
            <loader name={`bg_${strip}`} at={[0, i * height]} w={MAP_WIDTH} h={height} fit="stretch" />
        ))}
    </com>
);
