import { MAP_HEIGHT, MAP_WIDTH } from '#app/game/battle/formation';

/** The ground of a battlefield; code says which. */
export default (
    <com w={MAP_WIDTH} h={MAP_HEIGHT}>
        <loader name="bg" at={[0, 0]} w={MAP_WIDTH} h={MAP_HEIGHT} fit="stretch" />
    </com>
);
