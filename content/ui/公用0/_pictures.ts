import { banknotes } from '#content/art/banknote';
import { emblem } from '#content/art/emblem';
import { resized } from '#content/art/resized';
import { embossed, iconPath } from '#content/art/icon';
import { goodsPicture } from '#content/art/sets/goods';
import { group } from '#content/art/svg';
import roleProperty from '#content/ref/roleProperty';
import type { Pictures } from '#tools/ui/drawing';

const SIZE = 44;

function drawingOf(address: string) {
    const [sign, quality] = address.slice(address.lastIndexOf('/') + 1).split('_');
    return goodsPicture(sign!, quality!);
}

/** Small pictures that code puts together by name: what prices are paid in, and the forces in battles. */
export default {
    ...Object.fromEntries(
        roleProperty.rows.map(({ littleIcon, icon }) => [littleIcon, () => resized(drawingOf(icon), SIZE)]),
    ),
    // The stack of the large picture would be a dark spot.
    图标_美元: banknotes,
    战斗_公用_阵营_自由苍鹰: () => emblem(1, SIZE),
    战斗_公用_阵营_狡诈凶狼: () => emblem(2, SIZE),
    战斗_公用_阵营_威武雄狮: () => emblem(3, SIZE),
    战斗_公用_阵营_NPC: () => emblem(4, SIZE),
    /** Lies over fragments. */
    碎片: {
        width: 92,
        height: 92,
        body: group('transform="translate(4 4) scale(.062)"', embossed(iconPath('jigsaw-piece'), '#fff0c4', '#e0a83a')),
    },
} satisfies Pictures;
