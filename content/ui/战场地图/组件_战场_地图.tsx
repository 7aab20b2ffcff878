import { MAP_HEIGHT, MAP_STRIPS, MAP_WIDTH } from '#app/game/battle/formation';
import { HORIZON } from '#content/art/battle/horizon';

const height = MAP_HEIGHT / MAP_STRIPS.length;
/** Where the horizon ends, from the middle of the field: above both armies. */
const horizonAt = (foot: number): [x: number, y: number] => [
    (MAP_WIDTH - HORIZON.width) / 2,
    MAP_HEIGHT / 2 + foot - HORIZON.foot,
];

/** A battlefield: its ground, what is fought for, and the air over it. Code says which. */
export default (
    <com w={MAP_WIDTH} h={MAP_HEIGHT} pages={{ 手机: ['竖', '横'] }}>
        {MAP_STRIPS.map((strip, i) => (
            <loader name={`bg_${strip}`} at={[0, i * height]} w={MAP_WIDTH} h={height} fit="stretch" />
        ))}
        <loader
            name="bg_horizon"
            at={horizonAt(-445)}
            w={HORIZON.width}
            h={HORIZON.height}
            fit="stretch"
            on={[['手机=横', { at: horizonAt(-168) }]]}
        />
        <use
            of="ui://战场气氛/组件_战场_气氛"
            name="com_air"
            at={[MAP_WIDTH / 2, MAP_HEIGHT / 2]}
            touchable={false}
            on={[['手机=横', { pages: { 手机: '横' } }]]}
        />
    </com>
);
