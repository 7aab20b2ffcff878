import { buildingIds, GROWN, HEIGHT, movingOn, WIDTH } from '#content/art/building/building';
import { movingClips, movingScale } from '#content/art/city/moving';
import { UNIT } from '#content/art/city/piece';
import type { Sources } from '#tools/ui/readSources';

/** What moves at a point of a picture: smoke, or a light that blinks. */
export function movingAt(kind: keyof typeof movingClips, size: number, x: number, y: number) {
    const { frames, pivot } = movingClips[kind];
    const [{ width, height }] = frames as [(typeof frames)[0]];
    return (
        <clip
            src={`ui://城市动静/${kind}`}
            at={[Math.round(x - pivot[0] * width), Math.round(y - pivot[1] * height)]}
            pivot={[...pivot]}
            scale={movingScale(size, UNIT, kind)}
        />
    );
}

/** For each building that is never still, "300009_2" and so on, what is to be laid over its picture. */
const layouts = buildingIds.flatMap((id) =>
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

export default [
    ['城市动静', { pictures: movingClips, layouts: new Map(layouts.filter((one) => one !== undefined)) }],
] satisfies [string, Sources][];
