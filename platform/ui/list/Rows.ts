import { Com } from '../Com';
import { hooks } from '../hooks';
import { UIPackage } from '../UIPackage';
import type { Spots } from './spots';

/** Makes a list's rows, and uses those again that have left the view. */
export class Rows {
    /** The rows of the entries from `first` on, as far as there are any. */
    private readonly shown = new Map<number, Com>();
    /** Rows that must be drawn again although they are shown. */
    private readonly stale = new Set<number>();
    private readonly free = new Map<string, Com[]>();

    constructor(private readonly list: Com) {}

    of(index: number): Com | undefined {
        return this.shown.get(index);
    }
    isDrawn(index: number): boolean {
        return this.shown.has(index) && !this.stale.has(index);
    }
    /** All rows are drawn anew. */
    forget(): void {
        for (const index of this.shown.keys()) this.stale.add(index);
    }

    /** Frees the rows outside of these. */
    keep(first: number, last: number): void {
        for (const [index, row] of this.shown) if (index < first || index > last) this.release(index, row);
    }

    private release(index: number, row: Com): void {
        this.shown.delete(index);
        this.stale.delete(index);
        const free = this.free.get(row.url);
        if (free) free.push(row);
        else this.free.set(row.url, [row]);
    }

    /** A row to draw this entry on: the one it has, a free one, or a new one. */
    take(index: number, url: string): Com {
        this.stale.delete(index);
        let row = this.shown.get(index);
        if (row && row.url !== url) {
            this.release(index, row);
            row = undefined;
        }
        if (!row) {
            row = this.free.get(url)?.pop() ?? this.make(url);
            for (const transition of row.transitions) transition.reset();
            this.put(index, row);
        }
        return row;
    }

    private put(index: number, row: Com): void {
        this.shown.set(index, row);
        row.setUserData('__gListIndex', index);
        // The first row lies on top.
        row.sortingOrder = 10000 - index;
        row.visible = true;
    }

    /** Takes a row that somebody else has made. */
    adopt(row: Com, index: number): void {
        this.list.addChild(this.prepare(row));
        this.put(index, row);
    }
    private prepare(row: Com): Com {
        row.opaque = true;
        row.auto = 3;
        return row;
    }

    private make(url: string): Com {
        const made = UIPackage.create(url);
        if (!(made instanceof Com)) hooks.error(`${this.list.name}: no row at "${url}"`);
        const row = made instanceof Com ? made : new Com();
        row.url = url;
        return this.list.addChild(this.prepare(row));
    }

    /** What was freed and not used again is hidden. Of each kind as many are kept for the next scrolling as are shown. */
    end(): void {
        for (const rows of this.free.values()) {
            for (const row of rows) row.visible = false;
            while (rows.length > this.shown.size) rows.pop()!.destroy();
        }
    }

    place(spots: Spots): void {
        for (const [index, row] of this.shown) row.setPosition(spots.x[index]!, spots.y[index]!);
    }

    /** The drawn row nearest to this one, or -1. */
    nearest(index: number): number {
        let best = -1;
        for (const shown of this.shown.keys()) {
            if (!this.stale.has(shown) && (best < 0 || Math.abs(shown - index) < Math.abs(best - index))) best = shown;
        }
        return best;
    }

    destroy(): void {
        this.shown.clear();
        this.free.clear();
    }
}
