/** Samples a second. Nothing above 12 kHz is missed in a quiet game, and browsers' own rates are simple multiples. */
export const RATE = 24_000;

/** Two channels on which sounds are laid over each other. On a ring, what runs over the end goes on at the beginning. */
export class Tape {
    readonly channels: readonly [left: Float32Array, right: Float32Array];

    constructor(
        readonly length: number,
        readonly isRing: boolean,
    ) {
        this.channels = [new Float32Array(length), new Float32Array(length)];
    }

    /** Lays a sound on the tape, at a place from -1, left, to 1, right. */
    add(samples: Float32Array, start: number, place: number, gain: number): void {
        const angle = ((place + 1) * Math.PI) / 4;
        this.lay(samples, start, this.channels[0], gain * Math.cos(angle));
        this.lay(samples, start, this.channels[1], gain * Math.sin(angle));
    }

    private lay(samples: Float32Array, start: number, channel: Float32Array, gain: number): void {
        const end = this.isRing ? samples.length : Math.min(samples.length, this.length - start);
        let at = start % this.length;
        for (let i = 0; i < end; i++) {
            channel[at]! += samples[i]! * gain;
            if (++at === this.length) at = 0;
        }
    }

    blend(other: Tape, gain: number): void {
        for (const [channel, target] of this.channels.entries()) {
            const source = other.channels[channel]!;
            for (let i = 0; i < this.length; i++) target[i]! += source[i]! * gain;
        }
    }

    /** The tape up to there, and a last moment in which it fades out. */
    until(end: number): Tape {
        const fade = 0.03 * RATE;
        const result = new Tape(Math.min(this.length, end + fade), false);
        for (const [channel, target] of result.channels.entries()) {
            target.set(this.channels[channel]!.subarray(0, result.length));
            for (let i = 0; i < fade; i++) target[target.length - 1 - i]! *= i / fade;
        }
        return result;
    }

    /** The same ring, beginning elsewhere. */
    turned(start: number): Tape {
        const result = new Tape(this.length, true);
        for (const [channel, target] of result.channels.entries()) {
            const source = this.channels[channel]!;
            target.set(source.subarray(start));
            target.set(source.subarray(0, start), this.length - start);
        }
        return result;
    }
}
