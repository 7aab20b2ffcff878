import goods from '#content/art/sets/goods';
import { resized } from '#content/art/resized';
import roleProperty from '#content/ref/roleProperty';
import type { Drawing, Pictures } from '#tools/ui/drawing';

/** Small pictures that code names: what prices and amounts are paid in. */
export default Object.fromEntries(
    roleProperty.rows.map(({ littleIcon, icon }) => [littleIcon, () => resized(picture(icon), 44)]),
) satisfies Pictures;

function picture(address: string): Drawing {
    const source = (goods as Pictures)[address.slice(address.lastIndexOf('/') + 1)]!;
    return (typeof source === 'function' ? source() : source) as Drawing;
}
