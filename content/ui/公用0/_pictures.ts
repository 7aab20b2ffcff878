import { banknotes } from '#content/art/banknote';
import { emblem } from '#content/art/emblem';
import { resized } from '#content/art/resized';
import goods from '#content/art/sets/goods';
import roleProperty from '#content/ref/roleProperty';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const SIZE = 44;

function drawingOf(address: string): Drawing {
    const source = (goods as Pictures)[address.slice(address.lastIndexOf('/') + 1)]!;
    return (typeof source === 'function' ? source() : source) as Drawing;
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
} satisfies Pictures;
