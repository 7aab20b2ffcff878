import { standing } from './_place';

const [x, y] = standing('bunker', [0, 0]);

/** The door to the defence line. */
export default (
    <com w={190} h={180} pages={{ 红点: ['无', '有'] }} opaque>
        <image src="ui://主城地图/bunker" at={[95 + x, 110 + y]} />
        <row at={[15, 140]} w={160} h={34} bg="fade" justify="center" align="center">
            <text size={24} color="gold" outline>
                防线
            </text>
        </row>
        <image src="ui://公用皮肤/dot" at={[130, 132]} w={24} h={24} when="红点=有" keep />
    </com>
);
