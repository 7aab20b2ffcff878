import { icon } from '#content/art/icon';
import { cityKinds, cityPicture } from '#content/art/world/cities';
import type { Pictures } from '#tools/ui/drawing';
import { LARGE } from './_city';

/** What can be built in a city. */
const WORKS = {
    城墙: 'brick-wall',
    兵站: 'barracks-tent',
    发电站: 'power-generator',
    粮仓: 'granary',
    公路: 'road',
};

export default {
    ...Object.fromEntries(
        cityKinds.filter((kind) => !LARGE.includes(kind)).map((kind) => [kind, () => cityPicture(kind)]),
    ),
    ...Object.fromEntries(Object.entries(WORKS).map(([name, sign]) => [`建设_${name}`, () => icon(sign)])),
} satisfies Pictures;
