import type { Step } from '#platform/ui/packed';
import { isPlaced, type Layout } from './Layout';
import type { Box, Pages, Tree } from './Tree';

/** Letters and shadows may stand out so far; from there on something was too large for its room. */
const MAY_STAND_OUT = 8;

/** Refuses what the layout has left without room, or pushed out of the part in which it stands. */
export function checkPlaces(tree: Tree, layout: Layout): void {
    const motions = Object.values<Step[]>(tree.root.attributes.motions ?? {});
    const moving = new Set(motions.flatMap((steps) => steps.map(({ of }) => of)));
    const states = statesOf(tree);
    for (const box of tree.boxes) {
        if (!box.parent) continue;
        checkExtent(box, tree, layout);
        // What moves comes from outside, and a text with variables is never seen as it was laid out.
        const { name, text } = box.attributes;
        if (moving.has(name) || text?.includes('{')) continue;
        const out = Math.max(0, ...states.map((pages) => standsOut(box, pages, tree, layout)));
        if (out > MAY_STAND_OUT)
            tree.refuse(box, `stands out of the ${box.parent.type} around it by ${Math.round(out)} pixels`);
    }
}

/** What has no extent was forgotten, unless the layout says 0. */
function checkExtent(box: Box, tree: Tree, layout: Layout): void {
    const { type, attributes, children } = box;
    const fromContent = (type === 'text' || type === 'use') && !attributes.grow;
    if (children.length || fromContent || ['row', 'column', 'box'].includes(type)) return;
    const [, , w, h] = layout.solve(tree.firstShown(box)!)[box.index]!;
    if (!w && attributes.w !== 0) tree.refuse(box, 'has no width: it needs `w`, or room to `grow` or stretch in');
    if (!h && attributes.h !== 0) tree.refuse(box, 'has no height: it needs `h`, or room to `grow` or stretch in');
}

/** The first pages of all controllers, and each other page beside them. */
function statesOf({ controllers }: Tree): Pages[] {
    const first = controllers.map(() => 0);
    return [first, ...controllers.flatMap(([, pages], i) => pages.slice(1).map((_, page) => first.with(i, page + 1)))];
}

/** How far it lies outside. What has a place of its own may lie anywhere, but not for the most part beside its card. */
function standsOut(box: Box, pages: Pages, tree: Tree, layout: Layout): number {
    if (!tree.isShown(box, pages)) return 0;
    const places = layout.solve(pages);
    const [x, y, w, h] = places[box.index]!;
    const [left, top, width, height] = places[box.parent!.index]!;
    const across = Math.max(left - x, x + w - left - width);
    const down = Math.max(top - y, y + h - top - height);
    if (!isPlaced(tree.attributesOn(box, pages))) return Math.max(across, down);
    const isBeside = across > w / 3 || down > h / 3;
    return box.parent!.attributes.bg && isBeside ? Math.max(across, down) : 0;
}
