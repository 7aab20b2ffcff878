import { standing } from './_place';

const [x, y] = standing('bunker', [0, 0]);

/** The door to the defence line. */
export default (
    <com w={190} h={180} pages={{ 红点: ['无', '有'] }} opaque>
        <image src="ui://主城地图/bunker" at={[95 + x, 110 + y]} />
        <row at={[45, 140]} w={100} h={34} bg="pill" justify="center" align="center">
            <text size={24} color="amber">
                防线
            </text>
        </row>
        <use of="ui://公用0组件/组件_红点" name="组件_红点" at={[134, 126]} when="红点=有" keep />
    </com>
);
