/**
 * Builds protobuf messages back to back in one shared slab. A message runs from `restart` to
 * `finish`, and its values each count on a `tag` before them, which reserves the space that the
 * number writers don't ask for themselves. What has no known size goes between `open` and `close`.
 * `room` may replace the buffer and shift the message, so a position kept across calls counts from
 * `start`.
 */
const TWO_32 = 2 ** 32;
const SLAB = 16 * 1024;
const utf8 = new TextEncoder();

/** Writes protobuf values one after the other into a buffer that grows. Throws a RangeError for what a type can't hold. */
export class Writer {
    private buffer = new Uint8Array(SLAB);
    private view = new DataView(this.buffer.buffer);
    /** Where the message in hand begins. What lies before it was handed out. */
    private start = 0;
    private at = 0;
    /** The two halves of the whole number that `split` took apart last. */
    private low = 0;
    private high = 0;

    /** Begins a message; what was written of an unfinished one is forgotten. */
    restart(): void {
        this.at = this.start;
    }

    /**
     * The result is a view, not a copy. It stays intact because the next message begins behind it
     * and `room` leaves an outgrown buffer as it is.
     */
    finish(): Uint8Array {
        const { start } = this;
        this.start = this.at;
        return this.buffer.subarray(start, this.at);
    }

    tag(tag: number): void {
        // Five bytes for the longest tag, ten for the longest number after it.
        this.room(15);
        this.varint32(tag);
    }

    uint32(value: number): void {
        if (value >>> 0 !== value) throw new RangeError(`${value} is no uint32`);
        this.varint32(value);
    }

    int32(value: number): void {
        if ((value | 0) !== value) throw new RangeError(`${value} is no int32`);
        // A negative value is extended to 64 bits, so -1 takes ten bytes: nine times ff, then 01.
        if (value < 0) this.varint64(value >>> 0, TWO_32 - 1);
        else this.varint32(value);
    }

    sint32(value: number): void {
        if ((value | 0) !== value) throw new RangeError(`${value} is no sint32`);
        // Zigzag keeps small negatives short: 3 becomes 6, -2 becomes 3.
        this.varint32(((value << 1) ^ (value >> 31)) >>> 0);
    }

    bool(value: boolean): void {
        this.varint32(value ? 1 : 0);
    }

    int64(value: number | string): void {
        this.split(value);
        this.varint64(this.low, this.high);
    }

    sint64(value: number | string): void {
        this.split(value);
        const { low, high } = this;
        // 0 or -1, the mask that turns all bits of a negative value. For -3 the halves come out as
        // 5 and 0.
        const sign = high >> 31;
        this.varint64(((low << 1) ^ sign) >>> 0, (((high << 1) | (low >>> 31)) ^ sign) >>> 0);
    }

    float(value: number): void {
        this.view.setFloat32(this.at, value, true);
        this.at += 4;
    }

    double(value: number): void {
        this.view.setFloat64(this.at, value, true);
        this.at += 8;
    }

    string(value: string): void {
        // A UTF-16 unit takes at most three bytes in UTF-8, and the length at most five. This must
        // come before `buffer` is taken below, since it may replace it.
        this.room(value.length * 3 + 5);
        const start = this.open();
        const { buffer } = this;
        let { at } = this;
        let i = 0;
        for (let code; i < value.length && (code = value.charCodeAt(i)) < 128; i++) buffer[at++] = code;
        if (i < value.length) at += utf8.encodeInto(value.slice(i), buffer.subarray(at)).written;
        this.at = at;
        this.close(start);
    }

    bytes(value: Uint8Array): void {
        this.varint32(value.length);
        this.room(value.length);
        this.buffer.set(value, this.at);
        this.at += value.length;
    }

    /** Begins something whose length is known only when it is written; `close` takes the result. */
    open(): number {
        return ++this.at - this.start;
    }

    close(opened: number): void {
        const length = this.at - this.start - opened;
        if (length > 127) {
            // One byte was kept free for the length; it needs more.
            const more = Math.floor((31 - Math.clz32(length)) / 7);
            this.room(more);
            // Worked out only after `room`, which may have moved the message. With 300 bytes
            // `more` is 1: the body moves up by one, and ac 02 fills the kept byte and the one
            // after it.
            const body = this.start + opened;
            this.buffer.copyWithin(body + more, body, this.at);
            this.at = body - 1;
            this.varint32(length);
            this.at += length;
        } else this.buffer[this.start + opened - 1] = length;
    }

    private varint32(value: number): void {
        const { buffer } = this;
        let { at } = this;
        while (value > 127) {
            buffer[at++] = (value & 127) | 128;
            value >>>= 7;
        }
        buffer[at++] = value;
        this.at = at;
    }

    private varint64(low: number, high: number): void {
        while (high) {
            this.buffer[this.at++] = (low & 127) | 128;
            // The lowest seven bits of `high` move into the top of `low`; `>>> 0` keeps it
            // unsigned, as `varint32` needs it.
            low = ((low >>> 7) | (high << 25)) >>> 0;
            high >>>= 7;
        }
        this.varint32(low);
    }

    private split(value: number | string): void {
        if (typeof value === 'number' && Number.isSafeInteger(value)) {
            this.low = value >>> 0;
            // Rounding down suits negatives: -1 gives low 4294967295 and high -1. Both ways leave
            // `high` signed, which `sint64` reads the sign from.
            this.high = Math.floor(value / TWO_32) | 0;
            return;
        }
        const big = BigInt(value);
        if (BigInt.asIntN(64, big) !== big) throw new RangeError(`${value} is no int64`);
        this.low = Number(BigInt.asUintN(32, big));
        this.high = Number(big >> 32n);
    }

    private room(bytes: number): void {
        if (this.at + bytes <= this.buffer.length) return;
        const begun = this.buffer.subarray(this.start, this.at);
        this.buffer = new Uint8Array(Math.max(SLAB, (begun.length + bytes) * 2));
        this.buffer.set(begun);
        this.view = new DataView(this.buffer.buffer);
        this.start = 0;
        this.at = begun.length;
    }
}
