const TWO_32 = 2 ** 32;
const utf8 = new TextDecoder('utf-8', { fatal: true, ignoreBOM: true });

/** Reads protobuf values one after the other. Throws a RangeError where the bytes end too early or make no sense. */
export class Reader {
    at = 0;
    /** The two halves of the varint that `varint` read last. */
    private low = 0;
    private high = 0;

    constructor(
        private readonly source: Uint8Array,
        public end = source.length,
    ) {}

    /** A varint of which only the lower 32 bits matter. */
    uint32(): number {
        const start = this.at;
        const value = this.bits();
        if (value >= 0) return value;
        this.at = start;
        this.varint();
        return this.low;
    }

    int32(): number {
        return this.uint32() | 0;
    }

    sint32(): number {
        const n = this.uint32();
        return (n >>> 1) ^ -(n & 1);
    }

    bool(): boolean {
        this.varint();
        return (this.low | this.high) !== 0;
    }

    int64(): number | string {
        this.varint();
        return whole(this.low, this.high);
    }

    sint64(): number | string {
        this.varint();
        const { low, high } = this;
        const sign = -(low & 1);
        return whole((((low >>> 1) | (high << 31)) ^ sign) >>> 0, (high >>> 1) ^ sign);
    }

    float(): number {
        return this.view(4).getFloat32(0, true);
    }

    double(): number {
        return this.view(8).getFloat64(0, true);
    }

    string(): string {
        const length = this.length();
        const start = this.at;
        this.at += length;
        const text = length < 25 ? shortText(this.source, start, this.at) : undefined;
        return text ?? utf8.decode(this.source.subarray(start, this.at));
    }

    /** A view into the message, not a copy. */
    bytes(): Uint8Array {
        const length = this.length();
        return this.source.subarray(this.at, (this.at += length));
    }

    /** The length of what follows, which is certain to be there. */
    length(): number {
        const length = this.uint32();
        if (length > this.end - this.at) throw new RangeError('message ends too early');
        return length;
    }

    skip(wire: number): void {
        if (wire === 0) this.varint();
        else if (wire === 1) this.view(8);
        else if (wire === 2) this.at = this.length() + this.at;
        else if (wire === 5) this.view(4);
        else throw new RangeError(`wire type ${wire}`);
    }

    private view(length: number): DataView {
        if (length > this.end - this.at) throw new RangeError('message ends too early');
        const view = new DataView(this.source.buffer, this.source.byteOffset + this.at, length);
        this.at += length;
        return view;
    }

    /** Four bytes at a time, which the engine does without a loop. */
    private varint(): void {
        const low = this.bits();
        const middle = low < 0 ? this.bits() : 0;
        const high = middle < 0 ? this.bits() : 0;
        if (high < 0 || high > 255) throw new RangeError('a number longer than 10 bytes');
        this.low = ((low & 0xfffffff) | (middle << 28)) >>> 0;
        this.high = (((middle & 0xfffffff) >>> 4) | (high << 24)) >>> 0;
    }

    /** The next 28 bits of a varint; negative when more follow. */
    bits(): number {
        const { source } = this;
        let byte = source[this.at++]!;
        let value = byte & 127;
        if (byte > 127) {
            byte = source[this.at++]!;
            value |= (byte & 127) << 7;
            if (byte > 127) {
                byte = source[this.at++]!;
                value |= (byte & 127) << 14;
                if (byte > 127) {
                    byte = source[this.at++]!;
                    value |= (byte & 127) << 21;
                    if (byte > 127) value |= 1 << 31;
                }
            }
        }
        if (this.at > this.end) throw new RangeError('message ends too early');
        return value;
    }
}

/** A number where it is exact, else the decimal text. */
function whole(low: number, high: number): number | string {
    const value = (high | 0) * TWO_32 + low;
    return Number.isSafeInteger(value) ? value : String((BigInt(high | 0) << 32n) | BigInt(low));
}

/** Short texts in letters of one and three bytes, so nearly all: the decoder is slow to start. Nothing when it has to help. */
function shortText(bytes: Uint8Array, at: number, end: number): string | undefined {
    let text = '';
    while (at + 4 <= end) {
        const a = bytes[at]!;
        const b = bytes[at + 1]!;
        const c = bytes[at + 2]!;
        const d = bytes[at + 3]!;
        if ((a | b | c | d) > 127) break;
        text += String.fromCharCode(a, b, c, d);
        at += 4;
    }
    while (at < end) {
        let code = bytes[at++]!;
        if (code > 127) {
            if (code >>> 4 !== 14) return undefined;
            const second = bytes[at++]! ^ 128;
            const third = bytes[at++]! ^ 128;
            code = ((code & 15) << 12) | (second << 6) | third;
            if ((second | third) > 63 || code < 0x800 || code >>> 11 === 27 || at > end) return undefined;
        }
        text += String.fromCharCode(code);
    }
    return text;
}
