import { chestBody, chestInside, chestLid, chestPlace, CHESTS } from '#content/art/battle/chest';
import { star } from '#content/art/battle/light';
import type { Pictures } from '#tools/ui/drawing';

export default {
    里: chestInside,
    台: chestPlace,
    光: star('#ffd27a', 20, 4, 640),
    ...Object.fromEntries(
        Object.values(CHESTS).flatMap((chest, i) => [
            [`${i + 1}`, () => chestBody(chest)],
            [`盖_${i + 1}`, () => chestLid(chest)],
        ]),
    ),
} satisfies Pictures;
