import { buildingIds, GROWN, HEIGHT, movingOn, WIDTH } from '#content/art/building/building';
import { movingClips, movingScale } from '#content/art/city/moving';
import { UNIT } from '#content/art/city/piece';
import { scenery, type SceneryPlan } from '#content/art/world/scenery';
import { UNIT as MAP_UNIT } from '#content/art/world/standing';
import type { Sources } from '#tools/ui/readSources';
import { FIRES } from './世界城池着火/_fires';

/** What moves at a point of a picture with so many pixels to a unit: smoke, or a light that blinks. */
export function movingAt(kind: keyof typeof movingClips, size: number, x: number, y: number, unit = UNIT) {
    const { frames, pivot } = movingClips[kind];
    const [{ width, height }] = frames as [(typeof frames)[0]];
    return (
        <clip
            src={`ui://城市动静/${kind}`}
            at={[Math.round(x - pivot[0] * width), Math.round(y - pivot[1] * height)]}
            pivot={[...pivot]}
            scale={movingScale(size, unit, kind)}
        />
    );
}

const around = (clips: ReturnType<typeof movingAt>[]) => (
    <com w={0} h={0}>
        {clips}
    </com>
);

/** For each building that is never still, "300009_2" and so on, what is to be laid over its picture. */
const onBuildings = buildingIds.flatMap((id) =>
    Array.from({ length: GROWN + 1 }, (_, grown) => {
        const moving = movingOn(id, grown);
        const clips = moving.map(({ kind, size, x, y }) => movingAt(kind, size, x * UNIT, y * UNIT));
        return clips.length
            ? ([
                  `${id}_${grown}`,
                  <com w={WIDTH * UNIT} h={HEIGHT * UNIT}>
                      {clips}
                  </com>,
              ] as const)
            : undefined;
    }),
);

/** The same for what people have left in the world, "furnace" and so on, from its foot. */
const onScenery = Object.entries<SceneryPlan>(scenery[6]).flatMap(([name, { draw }]) => {
    const { moving = [] } = draw('summer');
    const clips = moving.map(({ kind, size, x, y }) => movingAt(kind, size, x, y, MAP_UNIT));
    return clips.length ? [[name, around(clips)] as const] : [];
});

/** What is left of a war, "余烟_大" and so on: smoke where the city burnt, and the light of those who clear up. */
const onCities = Object.entries(FIRES).map(([size, fires]) => {
    const [x, y] = fires[0]!;
    const smoke = fires.map(([left, top, high]) => movingAt('smoke', 28 * high, left, top - 10, MAP_UNIT));
    return [`余烟_${size}`, around([...smoke, movingAt('beacon', 1, x + 18, y + 8, MAP_UNIT)])] as const;
});

const layouts = new Map([...onBuildings.filter((one) => one !== undefined), ...onScenery, ...onCities]);

export default [['城市动静', { pictures: movingClips, layouts }]] satisfies [string, Sources][];
