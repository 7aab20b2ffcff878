import { BUNKER, EDGE, GUN, HEIGHT, WIDTH } from '#content/map/mainCity';
import type { Step } from '#platform/ui/packed';
import { spot } from './_place';

const [bunkerX, bunkerY] = spot(BUNKER);

/** Searchlights on the towers of the wall: where they stand, and how far they turn in so many milliseconds. */
const LIGHTS: [x: number, from: number, to: number, ms: number][] = [
    [-554, 12, 46, 9000],
    [-334, 44, 6, 7000],
    [326, 8, 48, 8000],
    [546, 50, 14, 10_000],
];
const TOWER = 138;
const [W, H] = [200, 330];

const turning = Object.fromEntries(
    LIGHTS.map(([, from, to, ms], i): [string, Step[]] => [
        `light${i}`,
        [
            { of: `light${i}`, at: 0, ms, rotation: [from, to], ease: 'expoInOut' },
            { of: `light${i}`, at: ms, ms, rotation: [to, from], ease: 'expoInOut' },
        ],
    ]),
);

/** What stands before the buildings: the lights of the wall, the way to the defence line, and the night around the city. */
export default (
    <com
        w={WIDTH}
        h={HEIGHT}
        motions={{
            ...turning,
            arrow: [
                { of: '组件_箭头', at: 0, ms: 450, y: [0, 14], ease: 'quadOut' },
                { of: '组件_箭头', at: 450, ms: 450, y: [14, 0], ease: 'quadOut' },
            ],
        }}
    >
        <loader src="file:主城_夜色" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" touchable={false} />
        {LIGHTS.map(([x], i) => {
            const [left, top] = spot([x, EDGE]);
            return (
                <image
                    name={`light${i}`}
                    src="ui://主城地图/探照灯"
                    at={[left - W / 2, top - TOWER]}
                    w={W}
                    h={H}
                    pivot={[0.5, 0.01]}
                />
            );
        })}
        <use of="ui://主城地图/组件_副本入口" name="组件_副本入口" at={[bunkerX - 95, bunkerY - 110]} />
        <image
            name="组件_箭头"
            src="icon:plain-arrow"
            tint="amber"
            at={[bunkerX - 26, bunkerY - 172]}
            w={52}
            h={52}
            hidden
        />
        <box name="组件_三角_警报" at={spot([GUN[0], GUN[1] + 60])} w={0} h={0} />
    </com>
);
