import { icon } from '#content/art/icon';
import type { Pictures } from '#tools/ui/drawing';

/** What can be built in a city. */
const WORKS = {
    城墙: 'brick-wall',
    兵站: 'barracks-tent',
    发电站: 'power-generator',
    粮仓: 'granary',
    公路: 'road',
};

export default Object.fromEntries(
    Object.entries(WORKS).map(([name, sign]) => [`建设_${name}`, () => icon(sign)]),
) satisfies Pictures;
