import { host } from '#platform/host/host';
import { Log } from '../log/Log';

/** Small helpers for values of all kinds. */
export const Func = {
    /** The number that a number or a numeric text denotes, else the default. */
    toNum<D = null>(value: unknown, def: D = null as D): number | D {
        // Either alone takes too much for a number: an empty text the one, "12px" the other.
        const isNumeric = Number.isFinite(Number(value)) && Number.isFinite(Number.parseFloat(String(value)));
        return isNumeric ? Number(value) : def;
    },

    runFunc<C, Args extends unknown[], R>(
        fn: ((this: C, ...args: Args) => R) | null | undefined,
        caller: C,
        ...args: Args
    ): R | undefined {
        return fn?.apply(caller, args);
    },

    /** Reads a JSON text. An empty one is an empty record; what is no record and no list gives nothing. */
    getJsonDataByStr(text: unknown): any {
        if (text === '') return {};
        if (typeof text !== 'string') return undefined;
        const hasPair = (open: string, close: string): boolean => text.includes(open) && text.includes(close);
        if (!hasPair('{', '}') && !hasPair('[', ']')) return undefined;
        try {
            return JSON.parse(text);
        } catch (error) {
            Log.inst.warn(`no JSON: ${String(error)}`);
            return undefined;
        }
    },

    /** The parameters of an address as they stand, undecoded. One without "=" has no value. */
    getUrlParams(url: string): Record<string, string | undefined> {
        const pairs = (url.split('?')[1] ?? '').split('&').map((piece) => piece.split('='));
        return Object.fromEntries(pairs.filter(([key]) => key).map(([key, value]) => [key, value]));
    },

    isEmptyObject(record: object | null | undefined): boolean {
        return !record || Object.keys(record).length === 0;
    },

    /** Puts the text on the clipboard. */
    copy(text: string): Promise<void> {
        return host.copy(text);
    },

    /** A whole number from `min` to `max`, both included. */
    random(min: number, max: number): number {
        return min + Math.floor(Math.random() * (max - min + 1));
    },

    getSizeByteToM(bytes: number): string {
        return `${(bytes / 1024 / 1024).toFixed(2)}M`;
    },
};
