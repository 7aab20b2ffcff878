import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Tape } from './Tape';

/** From 0, the largest files, to 10. */
const QUALITY = 8;
/** Samples a frame at this rate. */
const FRAME = 576;
/** Silence that the encoder puts before the sound. */
const DELAY = 576;
/** So much more of a ring lies before its beginning and after its end, since an encoder needs a sound's surroundings. */
const EDGE = 2 * FRAME;

/** Encodes a tape. Players find out where it begins and ends, so that a ring sounds without a gap. */
export async function toMp3(tape: Tape): Promise<Uint8Array> {
    const edge = tape.isRing ? EDGE : 0;
    const encoder = await createMp3Encoder();
    encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 2, vbrQuality: QUALITY });
    // The encoder answers in the same memory each time.
    const parts = [Buffer.from(encoder.encode(tape.channels.map((samples) => withEdges(samples, edge))))];
    parts.push(Buffer.from(encoder.finalize()));
    const frames = Buffer.concat(parts);
    return Buffer.concat([information(frames, DELAY + edge, tape.length), frames]);
}

function withEdges(samples: Float32Array, edge: number): Float32Array {
    const result = new Float32Array(samples.length + 2 * edge);
    result.set(samples.subarray(samples.length - edge));
    result.set(samples, edge);
    result.set(samples.subarray(0, edge), edge + samples.length);
    return result;
}

/** A frame without sound that tells how many samples to leave out: the "Info" frame with which LAME begins its files. */
function information(frames: Buffer, before: number, length: number): Buffer {
    const count = countFrames(frames);
    const frame = Buffer.alloc(sizeOf(INFO_BITRATE));
    frame.set(frames.subarray(0, 4));
    frame[2] = (INFO_BITRATE << 4) | (frames[2]! & 0x0d);
    let at = 21;
    const write = (value: number, bytes: number): void => void (at = frame.writeUIntBE(value, at, bytes));
    at += frame.write('Xing', at);
    write(0b1111, 4);
    write(count, 4);
    write(frame.length + frames.length, 4);
    for (let i = 0; i < 100; i++) write(Math.floor((i * 256) / 100), 1);
    write(100 - 10 * QUALITY, 4);
    at += frame.write('LAME3.100', at);
    // Settings and volumes, which nobody reads.
    at += 12;
    write((before << 12) | (count * FRAME - before - length), 3);
    at += 4;
    write(frame.length + frames.length, 4);
    write(checksum(frames), 2);
    write(checksum(frame.subarray(0, at)), 2);
    return frame;
}

/** Kilobits a second, by the number that stands for them in a frame's head. */
const BITRATES = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
const INFO_BITRATE = 8;
const sizeOf = (bitrate: number): number => Math.floor((72_000 * BITRATES[bitrate]!) / RATE);

function countFrames(frames: Buffer): number {
    let count = 0;
    for (let at = 0; at < frames.length; at += sizeOf(frames[at + 2]! >> 4) + ((frames[at + 2]! >> 1) & 1)) count++;
    return count;
}

/** The CRC-16 by which a player knows that the frame is whole. */
function checksum(bytes: Uint8Array): number {
    let sum = 0;
    for (const byte of bytes) {
        sum ^= byte;
        for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xa001 : 0);
    }
    return sum;
}
