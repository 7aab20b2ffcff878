import type { Step } from '#platform/ui/packed';
import { isPlaced, type Layout, type Rect } from './Layout';
import type { Box, Pages, Tree } from './Tree';

/** Takes the height of a phone's notch: what follows it in the flow makes room. */
const SPACER = '组件_通用_全面屏适配';
/** The highest notch, which players can set, too. */
const NOTCH = 100;

/** Letters and shadows may stand out so far; from there on something was too large for its room. */
const MAY_STAND_OUT = 8;

/** Refuses what the layout has left without room, or pushed out of the part in which it stands. */
export function checkPlaces(tree: Tree, layout: Layout): void {
    const motions = Object.values<Step[]>(tree.root.attributes.motions ?? {});
    const moving = new Set(motions.flatMap((steps) => steps.map(({ of }) => of)));
    const states = statesOf(tree);
    checkNotch(states, tree, layout);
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

/** What counts from the glass, beside a bar that makes room for a notch, must not be met by that. */
function checkNotch(states: readonly Pages[], tree: Tree, layout: Layout): void {
    const spacer = tree.boxes.find(({ attributes }) => attributes.name === SPACER);
    if (!spacer) return;
    const sideways = tree.controllers.findIndex(([name]) => name === '手机');
    const met = new Map<Box, Box>();
    for (const pages of states.filter((one) => !one[sideways])) {
        const still = layout.solve(pages);
        const moves = (box: Box): ((part: Box) => boolean) => {
            const grown = layout.solve(pages, { box, dw: 0, dh: NOTCH });
            return ({ index }) => grown[index]![1] > still[index]![1] + 1;
        };
        // On tall phones some stand further down.
        const [makesRoom, isLow] = [moves(spacer), moves(tree.root)];
        const parts = tree.boxes.filter((box) => box.type === 'use' && box !== spacer && tree.isShown(box, pages));
        for (const part of parts.filter((one) => !makesRoom(one) && !isLow(one))) {
            const place = still[part.index]!;
            const bar = parts.find((one) => {
                const [x, y, w, h] = still[one.index]!;
                const meets = (down: number): boolean => areTouching([x, y + down, w, h], place);
                return makesRoom(one) && y <= place[1] && !meets(0) && meets(NOTCH);
            });
            if (bar) met.set(part, bar);
        }
    }
    for (const [part, bar] of met)
        tree.refuse(part, `is met by ${tree.nameOf(bar)}, which makes room for a notch: place it below that`);
}

const areTouching = ([x, y, w, h]: Rect, [left, top, width, height]: Rect): boolean =>
    x < left + width && left < x + w && y < top + height && top < y + h;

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
