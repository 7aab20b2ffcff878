import type { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';

/** So much of a list is in sight at least: the buttons below are worth more than another row. */
const LEAST = 240;

/** The lists of a dialog that is as tall as what is in it: where the window is low they show less, and the dialog gets lower with them. */
export class LowLists {
    private readonly lowered = new Map<List, { from: number; to: number }>();

    lower({ answers }: Com, by: number): void {
        let left = by;
        for (const list of answers?.pushing ?? []) {
            if (!(list instanceof List) || !list.shown) continue;
            const spare = Math.min(left, list.height - LEAST);
            if (spare <= 0) continue;
            const from = list.height;
            list.height -= spare;
            left -= spare;
            this.lowered.set(list, { from, to: list.height });
        }
    }

    /** Those that code has fitted to their rows meanwhile stay as they are. */
    raise(): void {
        for (const [list, { from, to }] of this.lowered) if (list.height === to) list.height = from;
        this.lowered.clear();
    }
}
