/**
 * Packs rectangles into pages by a skyline. Indexes are sorted by height, then each round tries
 * several page widths, keeps the best page and goes on with what found no place there, until
 * nothing is left. Results are stored under the original index, so spots match the sizes given,
 * whatever the order of placing.
 */
export interface Size {
    width: number;
    height: number;
}

export interface Spot {
    page: number;
    x: number;
    y: number;
}

/** Places rectangles on as few and as small pages as it can: each goes where it lies lowest on what is already there. */
export function placeAll(sizes: Size[], maxSide: number): { spots: Spot[]; pages: Size[] } {
    const order = sizes
        .map((_, i) => i)
        .toSorted((a, b) => sizes[b]!.height - sizes[a]!.height || sizes[b]!.width - sizes[a]!.width);
    const spots: Spot[] = [];
    const pages: Size[] = [];
    let rest = order;
    while (rest.length > 0) {
        const page = bestPage(rest, sizes, maxSide);
        // A picture that is too large is passed over while others still fit, so this comes once a
        // round places nothing.
        if (page.placed.size === 0) throw new Error(`a picture is larger than ${maxSide} pixels`);
        for (const [i, { x, y }] of page.placed) spots[i] = { page: pages.length, x, y };
        pages.push({ width: page.width, height: page.height });
        rest = rest.filter((i) => !page.placed.has(i));
    }
    return { spots, pages };
}

/** The same for rectangles in groups, each on pages of its own. */
export function placeApart(sizes: Size[], groups: number[], maxSide: number): { spots: Spot[]; pages: Size[] } {
    const spots: Spot[] = [];
    const pages: Size[] = [];
    // Sorted, so that lower groups get the earlier pages; the set drops repeats and keeps that
    // order.
    for (const group of new Set(groups.toSorted((a, b) => a - b))) {
        const members = sizes.flatMap((_, i) => (groups[i] === group ? [i] : []));
        const placed = placeAll(
            members.map((i) => sizes[i]!),
            maxSide,
        );
        // Pages count from 0 within a group, so they are shifted by those already there; the
        // group's own pages may be added only afterwards.
        for (const [n, { page, x, y }] of placed.spots.entries())
            spots[members[n]!] = { page: pages.length + page, x, y };
        pages.push(...placed.pages);
    }
    return { spots, pages };
}

interface Page extends Size {
    placed: Map<number, { x: number; y: number }>;
}

function bestPage(order: number[], sizes: Size[], maxSide: number): Page {
    const area = order.reduce((sum, i) => sum + sizes[i]!.width * sizes[i]!.height, 0);
    const widest = Math.max(...order.map((i) => sizes[i]!.width));
    let best: Page | undefined;
    for (const stretch of [1, 1.1, 1.25, 1.45]) {
        // Near a square, but never narrower than the widest picture unless the limit is: an area
        // of 6400 stretched by 1.25 gives 100, or 120 if a picture is that wide.
        const width = Math.min(maxSide, Math.max(widest, Math.ceil(Math.sqrt(area) * stretch)));
        const page = fill(order, sizes, width, maxSide);
        // Holding more pictures counts first, and the smaller area only between equals.
        const better =
            !best ||
            page.placed.size > best.placed.size ||
            (page.placed.size === best.placed.size && page.width * page.height < best.width * best.height);
        if (better) best = page;
    }
    return best!;
}

/** The skyline: from each x on, the height up to which the page is taken. */
type Skyline = { x: number; y: number }[];

/**
 * Tries the start of each step of the skyline as a left edge. With a 30 × 10 picture at the left,
 * one 20 wide would lie at height 10 from x = 0 but at 0 from x = 30, and goes there.
 */
function fill(order: number[], sizes: Size[], width: number, maxHeight: number): Page {
    let line: Skyline = [{ x: 0, y: 0 }];
    const page: Page = { width: 0, height: 0, placed: new Map() };
    for (const i of order) {
        const size = sizes[i]!;
        let best: { x: number; y: number } | undefined;
        for (const { x } of line) {
            // Steps are sorted by x, so all later ones would stick out too.
            if (x + size.width > width) break;
            const y = heightOver(line, x, size.width);
            // In a tie the leftmost place stays.
            if (y + size.height <= maxHeight && (!best || y < best.y)) best = { x, y };
        }
        if (!best) continue;
        page.placed.set(i, best);
        page.width = Math.max(page.width, best.x + size.width);
        page.height = Math.max(page.height, best.y + size.height);
        line = raise(line, best.x, size.width, best.y + size.height);
    }
    return page;
}

function heightOver(line: Skyline, x: number, width: number): number {
    let height = 0;
    for (const [i, part] of line.entries()) {
        // The last step has no end. Steps that only touch the span at an edge don't count.
        const end = line[i + 1]?.x ?? Infinity;
        if (end > x && part.x < x + width) height = Math.max(height, part.y);
    }
    return height;
}

function raise(line: Skyline, x: number, width: number, y: number): Skyline {
    // The height at the right edge is read before the covered steps are dropped, as the line goes
    // on from there at its old height.
    const after = line.findLast((part) => part.x <= x + width)!.y;
    return [
        ...line.filter((part) => part.x < x),
        { x, y },
        { x: x + width, y: after },
        ...line.filter((part) => part.x > x + width),
    ];
}
