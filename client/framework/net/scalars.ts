import type { Reader } from './Reader';
import type { Writer } from './Writer';

/** How one type of value travels. */
export interface Kind {
    readonly wire: number;
    /** Only whole numbers have this: whether their sign stands in the lowest bit. */
    readonly zigzag?: boolean;
    /** What a required field holds when nobody set it. */
    readonly zero: unknown;
    /** What a required field reads as when the sender left it out. Without this, the message is refused. */
    readonly ifMissing?: unknown;
    read(reader: Reader): unknown;
    write(writer: Writer, value: any): void;
}

export const SCALARS = {
    int32: { wire: 0, zigzag: false, zero: 0, read: (r) => r.int32(), write: (w, value) => w.int32(value) },
    sint32: { wire: 0, zigzag: true, zero: 0, read: (r) => r.sint32(), write: (w, value) => w.sint32(value) },
    uint32: { wire: 0, zigzag: false, zero: 0, read: (r) => r.uint32(), write: (w, value) => w.uint32(value) },
    int64: { wire: 0, zigzag: false, zero: 0, read: (r) => r.int64(), write: (w, value) => w.int64(value) },
    sint64: { wire: 0, zigzag: true, zero: 0, read: (r) => r.sint64(), write: (w, value) => w.sint64(value) },
    bool: { wire: 0, zero: false, read: (r) => r.bool(), write: (w, value) => w.bool(value) },
    float: { wire: 5, zero: 0, read: (r) => r.float(), write: (w, value) => w.float(value) },
    double: { wire: 1, zero: 0, read: (r) => r.double(), write: (w, value) => w.double(value) },
    string: { wire: 2, zero: '', read: (r) => r.string(), write: (w, value) => w.string(String(value)) },
    bytes: { wire: 2, zero: new Uint8Array(), read: (r) => r.bytes(), write: (w, value) => w.bytes(value) },
} satisfies Record<string, Kind>;

/** An enumeration travels as an int32, unchecked. Until somebody sets it, it stands at its first value. */
export function enumeration(first: number): Kind {
    return { ...SCALARS.int32, zero: first, ifMissing: first };
}
