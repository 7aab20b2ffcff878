import type { ListKid } from '../packed';

export type Shape = Pick<ListKid, 'dir' | 'paged'> & { gap: number; columnGap: number; columns: number; rows: number };

/** Where each row of a list stands, by the sizes of all rows; those not drawn yet have the size of their layout. */
export class Spots {
    readonly x: number[] = [];
    readonly y: number[] = [];
    readonly widths: number[] = [];
    readonly heights: number[] = [];
    contentWidth = 0;
    contentHeight = 0;
    /** The rows that a part of the content shows, set by `find`. */
    first = 0;
    last = -1;
    /** How many rows are in their places already. */
    private placed = 0;

    constructor(readonly shape: Shape) {}

    get count(): number {
        return this.widths.length;
    }
    /** The content is longer than it is wide, and scrolls down. */
    get down(): boolean {
        return this.shape.dir !== 'row' && !this.shape.paged;
    }

    /** Keeps the known sizes of the first rows. */
    setCount(count: number, sizeOf: (index: number) => { w: number; h: number }): void {
        for (let i = this.count; i < count; i++) {
            const { w, h } = sizeOf(i);
            this.widths.push(w);
            this.heights.push(h);
        }
        this.widths.length = this.heights.length = this.x.length = this.y.length = count;
        this.placed = Math.min(this.placed, count);
    }

    setSize(index: number, width: number, height: number): boolean {
        if (this.widths[index] === width && this.heights[index] === height) return false;
        this.widths[index] = width;
        this.heights[index] = height;
        this.placed = Math.min(this.placed, index);
        return true;
    }

    reset(): void {
        this.placed = 0;
    }

    /** Places all rows from the first one whose size has changed. */
    arrange(viewWidth: number, viewHeight: number): void {
        if (this.shape.paged) this.arrangePages(viewWidth, viewHeight);
        else this.arrangeLines(this.down ? viewWidth : viewHeight);
        this.placed = this.count;
    }

    /** Lines follow each other downwards, or to the right in lists that scroll sideways. */
    private arrangeLines(room: number): void {
        const { dir, gap, columnGap, columns, rows } = this.shape;
        const [along, across] = this.down ? [this.y, this.x] : [this.x, this.y];
        const [lengths, breadths] = this.down ? [this.heights, this.widths] : [this.widths, this.heights];
        const most = (this.down ? columns : rows) || (dir === 'wrap' ? Infinity : 1);
        // From the line of the last row that stands in its place.
        let i = this.lineStart(this.placed - 1, along);
        let at = along[i] ?? 0;
        let widest = 0;
        while (i < this.count) {
            let used = 0;
            let length = 0;
            for (let n = 0; i < this.count && n < most; n++, i++) {
                if (n && dir === 'wrap' && !columns && used + breadths[i]! > room + 0.5) break;
                along[i] = at;
                across[i] = used;
                used += breadths[i]! + columnGap;
                length = Math.max(length, lengths[i]!);
            }
            widest = Math.max(widest, used - columnGap);
            at += length + gap;
        }
        const end = Math.max(0, at - gap);
        // Lines before the first one placed anew may be wider.
        for (let k = 0; k < this.placed; k++) widest = Math.max(widest, across[k]! + breadths[k]!);
        [this.contentWidth, this.contentHeight] = this.down ? [widest, end] : [end, widest];
    }

    /** The first row of the line in which this one stands. */
    private lineStart(index: number, along: number[]): number {
        let at = Math.max(0, index);
        while (at > 0 && along[at - 1] === along[at]) at--;
        return at;
    }

    private arrangePages(viewWidth: number, viewHeight: number): void {
        const { gap, columnGap } = this.shape;
        const columns = this.perLine(viewWidth);
        const page = columns * this.linesPerView(viewHeight);
        for (let i = 0; i < this.count; i++) {
            const inPage = i % page;
            this.x[i] = Math.floor(i / page) * viewWidth + (inPage % columns) * (this.widths[0]! + columnGap);
            this.y[i] = Math.floor(inPage / columns) * (this.heights[0]! + gap);
        }
        this.contentWidth = Math.max(1, Math.ceil(this.count / page)) * viewWidth;
        this.contentHeight = viewHeight;
    }

    /** How many rows stand in one line. */
    perLine(viewWidth: number): number {
        const { dir, columnGap, columns } = this.shape;
        if (columns) return columns;
        if (dir === 'column') return 1;
        return Math.max(1, Math.floor((viewWidth + columnGap) / ((this.widths[0] ?? viewWidth) + columnGap)));
    }
    linesPerView(viewHeight: number): number {
        const { gap, rows } = this.shape;
        return rows || Math.max(1, Math.floor((viewHeight + gap) / ((this.heights[0] ?? viewHeight) + gap)));
    }

    /** Finds the rows between two places along the way the list scrolls. */
    find(from: number, to: number, viewWidth: number, viewHeight: number): void {
        if (this.shape.paged) {
            const page = this.perLine(viewWidth) * this.linesPerView(viewHeight);
            this.first = Math.max(0, Math.floor(from / viewWidth)) * page;
            this.last = Math.min(this.count, Math.ceil(to / viewWidth) * page) - 1;
            return;
        }
        const along = this.down ? this.y : this.x;
        const lengths = this.down ? this.heights : this.widths;
        let low = 0;
        let high = this.count - 1;
        while (low < high) {
            const middle = (low + high + 1) >> 1;
            if (along[middle]! <= from) low = middle;
            else high = middle - 1;
        }
        let first = this.lineStart(low, along);
        // A line that ends above the view shows nothing any more.
        while (first < this.count - 1 && along[first]! + lengths[first]! <= from && along[first + 1]! <= from) first++;
        this.first = first;
        let last = first;
        while (last + 1 < this.count && along[last + 1]! < to) last++;
        this.last = this.count ? last : -1;
    }
}
