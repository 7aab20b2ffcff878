/** Places by cost, the cheapest first. */
class Queue {
    /**
     * A binary heap: the children of `i` are at `2 * i + 1` and `2 * i + 2`, and no parent costs
     * more than its children.
     */
    private readonly heap: [cost: number, place: number][] = [];

    push(cost: number, place: number): void {
        const { heap } = this;
        let at = heap.length;
        while (at > 0) {
            const parent = (at - 1) >> 1;
            if (heap[parent]![0] <= cost) break;
            heap[at] = heap[parent]!;
            at = parent;
        }
        heap[at] = [cost, place];
    }

    pop(): [cost: number, place: number] | undefined {
        const { heap } = this;
        const first = heap[0];
        // The last entry fills the gap at the top and sinks to its level. If it was the only one,
        // `first` is that same entry; an empty queue gives undefined.
        const last = heap.pop();
        if (!heap.length || !last) return first;
        let at = 0;
        for (;;) {
            let child = 2 * at + 1;
            if (child >= heap.length) break;
            if (child + 1 < heap.length && heap[child + 1]![0] < heap[child]![0]) child++;
            if (heap[child]![0] >= last[0]) break;
            heap[at] = heap[child]!;
            at = child;
        }
        heap[at] = last;
        return first;
    }
}

/** The places from one to another, both included; none when there is no way. A cost of Infinity bars a step. */
export function cheapestWay(
    from: number,
    to: number,
    around: (place: number) => readonly number[],
    costOf: (place: number, before: number, beforeThat: number) => number,
): number[] {
    const costs = new Map([[from, 0]]);
    const before = new Map<number, number>();
    const queue = new Queue();
    queue.push(0, from);
    for (let next = queue.pop(); next; next = queue.pop()) {
        const [cost, place] = next;
        if (place === to) break;
        // A place is queued again whenever a cheaper way to it turns up; its older, dearer entries
        // are skipped here.
        if (cost > costs.get(place)!) continue;
        for (const other of around(place)) {
            // At the start there is no step before, so `place` stands in for it.
            const total = cost + costOf(other, place, before.get(place) ?? place);
            // Infinity isn't less than Infinity, so a barred step is never recorded.
            if (total >= (costs.get(other) ?? Infinity)) continue;
            costs.set(other, total);
            before.set(other, place);
            queue.push(total, other);
        }
    }
    if (!costs.has(to)) return [];
    const way = [to];
    while (way.at(-1) !== from) way.push(before.get(way.at(-1)!)!);
    return way.toReversed();
}
