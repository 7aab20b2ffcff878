/*
 * Computes where every element of a component stands, with Yoga doing the flex layout. One tree of
 * nodes, parallel to the boxes, is built once and then rearranged from state to state. `solve`
 * sets the nodes up for the given pages, adds Yoga's parent-relative results up to places within
 * the component, and remembers them by the pages that matter. A growth is tried out on top of such
 * a state by forcing sizes for one calculation and then restoring them, so the nodes always match
 * the state noted in `arranged`.
 */
import Yoga, {
    Align,
    Display,
    Edge,
    FlexDirection,
    Gutter,
    Justify,
    MeasureMode,
    PositionType,
    Wrap,
    type Node,
} from 'yoga-layout';
import type { Attributes, Box, Pages, Tree } from './Tree';

export type Rect = readonly [x: number, y: number, w: number, h: number];
/**
 * By the index of the box; an element that takes no place in the state, or lies in one that takes
 * none, leaves a gap.
 */
export type Places = readonly (Rect | undefined)[];
export interface Size {
    width: number;
    height: number;
}

/** An element is made wider or taller than it is. */
export interface Growth {
    box: Box;
    /**
     * Added to the size the element has in the same state; 0 leaves that side to the layout.
     */
    dw: number;
    dh: number;
}

/** The size that an element has from what it shows; of a text, also when its lines may be no longer than `room`. */
export type ContentSize = (box: Box, attributes: Attributes, room?: number) => Size | undefined;

const JUSTIFY = {
    start: Justify.FlexStart,
    center: Justify.Center,
    end: Justify.FlexEnd,
    between: Justify.SpaceBetween,
    around: Justify.SpaceAround,
};
const ALIGN = { start: Align.FlexStart, center: Align.Center, end: Align.FlexEnd, stretch: Align.Stretch };
/**
 * The order is also that of a `pad` with four values, and the keys are attribute names.
 */
const EDGES = { top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom, left: Edge.Left };

/** Without it every place would be rounded, and answers measured over 100 pixels would be wrong after 1,000. */
const EXACT = Yoga.Config.create();
EXACT.setPointScaleFactor(0);

/** Attributes that change places. */
export const PLACES = 'w h grow self at left right top bottom pad gap justify align dir text size'.split(' ');

const ORIGIN: Rect = [0, 0, 0, 0];

/** Whether an element has a place of its own, outside of the flow. */
export const isPlaced = (attributes: Attributes): boolean =>
    !!attributes.at || Object.keys(EDGES).some((edge) => attributes[edge] !== undefined);
const isRow = ({ type }: Box, { dir }: Attributes): boolean => type === 'row' || dir === 'row' || dir === 'wrap';
/**
 * Asks the attributes of the box itself, not those of a page, since the measure function is set
 * once for all states.
 */
const wraps = ({ type, attributes }: Box): boolean => type === 'text' && !!attributes.wrap && !attributes.maxW;

/** Which sizes neither the attributes nor the layout give an element: 1 the width, 2 the height. */
export function ownSizes(box: Box, attributes: Attributes, around: Attributes): number {
    const { w, h, grow, self, left, right, top, bottom } = attributes;
    const inRow = box.parent && isRow(box.parent, around);
    // In a column, a text that wraps takes over the parent's `align`; other elements count as
    // stretched only by their own `self`.
    const across = self ?? (wraps(box) && !inRow ? (around.align ?? 'stretch') : undefined);
    const placed = isPlaced(attributes);
    const width = placed ? left !== undefined && right !== undefined : inRow ? grow : across === 'stretch';
    const height = placed ? top !== undefined && bottom !== undefined : inRow ? across === 'stretch' : grow;
    // An element in a row with `grow` 1 and neither `w`, `h` nor `self` gives 2: the row settles
    // its width, its height is its own.
    return (w === undefined && !width ? 1 : 0) + (h === undefined && !height ? 2 : 0);
}

function changesPlaces({ when, changes, attributes }: Box, controller: number): boolean {
    // Hiding an element moves others only if it stands in the flow and doesn't keep its place.
    const takesPlace = !attributes.keep && !isPlaced(attributes);
    return (
        (takesPlace && when.some((set) => set.controller === controller)) ||
        changes.some((change) => change.controller === controller && PLACES.some((name) => name in change.attributes))
    );
}

/** Lays a component out in any state: on any pages, and with an element made larger. `free` it in the end. */
export class Layout {
    /** The controllers whose pages change any place. */
    readonly moving: boolean[];
    /**
     * By the index of the box, the root first. Parents must come before their children, as
     * `places` builds on the parent's result.
     */
    private readonly nodes: Node[];
    /** What pages can make different. */
    private readonly varying: readonly Box[];
    /**
     * Holds layouts without growth only.
     */
    private readonly known = new Map<string, Places>();
    private readonly attributes: Attributes[] = [];
    /**
     * The state that the nodes are in. An answer from `known` leaves them as they are, so it may
     * differ from the last one asked for.
     */
    private arranged: string | undefined;

    constructor(
        private readonly tree: Tree,
        private readonly contentSize: ContentSize,
    ) {
        this.moving = tree.controllers.map((_, i) => tree.boxes.some((box) => changesPlaces(box, i)));
        // Children of a changing parent belong here too: its direction and alignment decide which
        // sizes are their own.
        this.varying = tree.boxes.filter(
            ({ when, changes, parent }) => when.length || changes.length || parent?.changes.length,
        );
        this.nodes = tree.boxes.map(() => Yoga.Node.create(EXACT));
        for (const box of tree.boxes) {
            const node = this.nodes[box.index]!;
            if (box.parent) {
                const around = this.nodes[box.parent.index]!;
                around.insertChild(node, around.getChildCount());
            }
            if (wraps(box))
                node.setMeasureFunc((width, mode) =>
                    this.measureLines(box, mode === MeasureMode.Undefined ? undefined : width),
                );
        }
    }

    free(): void {
        // Yoga's nodes lie beyond the garbage collector's reach. Nothing can be solved afterwards.
        this.nodes[0]!.freeRecursive();
    }

    /** The place of every element that has one in this state, by its index. */
    solve(pages: Pages, growth?: Growth): Places {
        // With pages 0, 2, 1 and a second controller that moves nothing, the key is "0,1", shared
        // by all pages of that controller.
        const key = pages.filter((_, i) => this.moving[i]).join();
        let still = this.known.get(key);
        // Growth needs the nodes themselves in this state, even when its places are known.
        if (!still || (growth && this.arranged !== key)) {
            const boxes = this.arranged === undefined ? this.tree.boxes : this.varying;
            for (const box of boxes) this.attributes[box.index] = this.tree.attributesOn(box, pages);
            for (const box of boxes) this.arrange(box, pages);
            this.arranged = key;
            if (!still) this.known.set(key, (still = this.places()));
        }
        return growth ? this.grown(still, growth) : still;
    }

    /** Texts that wrap keep their height: at run time they measure themselves, and that is a cause of its own. */
    private grown(still: Places, { box, dw, dh }: Growth): Places {
        const node = this.nodes[box.index]!;
        const [, , w, h] = still[box.index]!;
        const wrapped = this.tree.boxes.filter((one) => wraps(one) && still[one.index]);
        // Comes before the growth, which may be of such a text itself: from 40 pixels and `dh` 10
        // it is set to 40, then to 50.
        for (const { index } of wrapped) this.nodes[index]!.setHeight(still[index]![3]);
        if (dw) node.setWidth(w + dw);
        if (dh) node.setHeight(h + dh);
        const places = this.places();
        // Without this, the forced sizes would leak into the next layout.
        for (const one of [box, ...wrapped]) this.setSize(one);
        return places;
    }

    private places(): Places {
        this.nodes[0]!.calculateLayout(undefined, undefined);
        const places: (Rect | undefined)[] = [];
        for (const { index, parent } of this.tree.boxes) {
            const node = this.nodes[index]!;
            const around = parent ? places[parent.index] : ORIGIN;
            // Children of a skipped element find no place around them and are skipped as well.
            if (!around || node.getDisplay() === Display.None) continue;
            const { left, top, width, height } = node.getComputedLayout();
            places[index] = [around[0] + left, around[1] + top, width, height];
        }
        return places;
    }

    /**
     * Sets values even when they are undefined, so that nothing of the page before stays behind.
     */
    private arrange(box: Box, pages: Pages): void {
        const node = this.nodes[box.index]!;
        const attributes = this.attributes[box.index]!;
        const { at, pad = 0, gap = 0, justify, align, wrap, dir, self, grow } = attributes;
        const placed = isPlaced(attributes);
        // Outside of the flow an element disturbs no other, so it keeps its place even on pages
        // that hide it.
        node.setDisplay(placed || this.tree.hasPlace(box, pages) ? Display.Flex : Display.None);
        if (box.parent) {
            node.setPositionType(placed ? PositionType.Absolute : PositionType.Relative);
            // Single edges win over `at`: [8, 4] with `left` 12 gives left 12 and top 4.
            const places = { left: at?.[0], top: at?.[1], ...attributes };
            for (const [name, edge] of Object.entries(EDGES))
                node.setPosition(edge, places[name as keyof typeof places]);
            node.setFlexGrow(grow);
            // From a basis of 0 the room is shared by `grow` alone, not by content: without gaps
            // or padding, 1 and 2 split 300 into 100 and 200.
            node.setFlexBasis(grow ? 0 : 'auto');
            node.setAlignSelf(self ? ALIGN[self as keyof typeof ALIGN] : Align.Auto);
        }
        this.setSize(box);
        // Yoga remembers what it measured and can't see that the text or its size has changed. It
        // accepts this call only for nodes with a measure function.
        if (wraps(box)) node.markDirty();
        if (!box.children.length) return;
        Object.values(EDGES).forEach((edge, i) => node.setPadding(edge, Array.isArray(pad) ? pad[i] : pad));
        node.setFlexDirection(isRow(box, { dir }) ? FlexDirection.Row : FlexDirection.Column);
        node.setFlexWrap(wrap || dir === 'wrap' ? Wrap.Wrap : Wrap.NoWrap);
        node.setGap(Gutter.All, gap);
        node.setJustifyContent(JUSTIFY[(justify ?? 'start') as keyof typeof JUSTIFY]);
        node.setAlignItems(ALIGN[(align ?? 'stretch') as keyof typeof ALIGN]);
    }

    private setSize(box: Box): void {
        const node = this.nodes[box.index]!;
        const attributes = this.attributes[box.index]!;
        // The root's free sizes are left to Yoga, which takes them from its children.
        const own = box.parent ? ownSizes(box, attributes, this.attributes[box.parent.index]!) : 0;
        // A wrapping text gets no size here, since its height depends on the width that Yoga
        // offers it later.
        const size = own && !wraps(box) ? this.contentSize(box, attributes) : undefined;
        node.setWidth(attributes.w ?? (own & 1 ? size?.width : undefined));
        node.setHeight(attributes.h ?? (own & 2 ? size?.height : undefined));
    }

    private measureLines(box: Box, room: number | undefined): Size {
        return this.contentSize(box, this.attributes[box.index]!, room)!;
    }
}
