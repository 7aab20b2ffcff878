/**
 * Values by text key, with their list at hand: it is built anew only after a change.
 *
 * Whole numbers come first and in their order, then all other keys as they were first set.
 */
export class TDic<T> {
    static readonly __cname: string = 'TDic';
    private _dict: Record<string, T> = Object.create(null);
    private readonly _tlValue: T[] = [];
    private _updateValues = false;

    get dict(): Readonly<Record<string, T>> {
        return this._dict;
    }

    get keys(): string[] {
        return Object.keys(this._dict);
    }

    /** Always the same list, brought up to date by each read after a change: don't keep it. */
    get values(): readonly T[] {
        if (this._updateValues) {
            this._tlValue.length = 0;
            for (const value of Object.values(this._dict)) this._tlValue.push(value);
            this._updateValues = false;
        }
        return this._tlValue;
    }

    get(key: string | number): T | undefined {
        return this._dict[key];
    }

    set(key: string | number, value: T): void {
        this._dict[key] = value;
        this._updateValues = true;
    }

    /** False when there was nothing. `patchValues` takes the value out of the list instead of having it built anew. */
    remove(key: string | number, patchValues = false): boolean {
        if (!(key in this._dict)) return false;
        const place = patchValues ? this._tlValue.lastIndexOf(this._dict[key]!) : -1;
        delete this._dict[key];
        if (place < 0) this._updateValues = true;
        else this._tlValue.splice(place, 1);
        return true;
    }

    clearTempValues(): void {
        this._tlValue.length = 0;
        this._updateValues = true;
    }

    clear(): void {
        this._dict = Object.create(null);
        this.clearTempValues();
    }

    work(fn: (key: string, value: T) => void): void {
        for (const [key, value] of this.entries) fn(key, value);
    }

    every(fn: (key: string, value: T) => boolean): boolean {
        return this.entries.every(([key, value]) => fn(key, value));
    }

    some(fn: (key: string, value: T) => boolean): boolean {
        return this.entries.some(([key, value]) => fn(key, value));
    }

    filterKeys(fn: (key: string, value: T) => boolean): string[] {
        return this.entries.filter(([key, value]) => fn(key, value)).map(([key]) => key);
    }

    filterValues(fn: (key: string, value: T) => boolean): T[] {
        return this.entries.filter(([key, value]) => fn(key, value)).map(([, value]) => value);
    }

    private get entries(): [string, T][] {
        return Object.entries(this._dict);
    }
}
