/*
 * What browsers from Safari 15.4 and Chrome 94 on may lack, and the program uses. It is loaded before all else.
 * Without these functions nothing loads, lists stay empty, or an address can't be read.
 */

function provide(owner: object, functions: Record<string, (this: any, ...values: any[]) => unknown>): void {
    for (const [name, value] of Object.entries(functions)) {
        if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true, writable: true });
    }
}

provide(Array.prototype, {
    toSorted(compare) {
        return Array.from(this).sort(compare);
    },
    toReversed() {
        return Array.from(this).reverse();
    },
    toSpliced(...change) {
        const copy: unknown[] = Array.from(this);
        copy.splice(...(change as [number, number]));
        return copy;
    },
    with(index: number, value) {
        return Object.assign(Array.from(this), { [index < 0 ? this.length + index : index]: value });
    },
    findLast(isWanted, caller) {
        return this[this.findLastIndex(isWanted, caller)];
    },
    findLastIndex(isWanted, caller) {
        let index = this.length - 1;
        while (index >= 0 && !isWanted.call(caller, this[index], index, this)) index--;
        return index;
    },
});

provide(URL, {
    canParse(address: string, base?: string) {
        try {
            return !!new URL(address, base);
        } catch {
            return false;
        }
    },
});

provide(AbortSignal, {
    timeout(ms: number) {
        const abortion = new AbortController();
        setTimeout(() => abortion.abort(new DOMException('The operation timed out.', 'TimeoutError')), ms);
        return abortion.signal;
    },
});

provide(globalThis, {
    // Records hold nothing that this would lose.
    structuredClone: (record: unknown) => JSON.parse(JSON.stringify(record)),
});
