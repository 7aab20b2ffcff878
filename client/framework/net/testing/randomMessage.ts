/*
 * Makes repeatable test messages by walking a type's fields and drawing a value for each from
 * fixed lists. The lists favour the borders of the encoding, and their values are meant to come
 * back unchanged from a round trip.
 */
import type { Messages } from '#protobuf/messages';
import { fieldsOf } from '../codec';
import type { Field } from '../MessageType';

/** Numbers between 0 and 1, the same row for the same seed. */
export function makeDice(seed: number): () => number {
    return () => {
        // The product stays far below 2 ** 53, so it is exact. A seed of 0 would stay 0 for good.
        seed = (seed * 48271) % 2147483647;
        return seed / 2147483647;
    };
}

const SMALL = [0, 1, 2, 30, 127, 128, 300_001, 2 ** 31 - 1, -1, -(2 ** 31)];
/**
 * Beyond the safe integers a value is given as a string, the form in which `decode` has to return
 * it.
 */
const LARGE = [
    ...SMALL,
    2 ** 32,
    1_700_000_000_000,
    -(2 ** 40),
    2 ** 53 - 1,
    '9007199254740993',
    '-9223372036854775808',
];
/**
 * The floats fit 32 bits exactly; 0.1 wouldn't come back equal. The long texts need a length of
 * two bytes, and 100 letters of 长 make 300 bytes.
 */
const VALUES: Record<string, readonly unknown[]> = {
    int32: SMALL,
    sint32: SMALL,
    uint32: [0, 5, 2 ** 32 - 1],
    int64: LARGE,
    sint64: LARGE,
    bool: [true, false],
    float: [0, -1.5, 0.25],
    double: [0, 0.1, 1e300],
    string: ['', '0', '罐头', '12345678901234567890', '夜城 🌃 nobody', 'x'.repeat(200), '长'.repeat(100)],
    bytes: [new Uint8Array(), new Uint8Array([1, 2, 255]), new Uint8Array(200)],
};

/** A message with likely and unlikely values in its fields. Optional ones are sometimes left out. */
export function randomMessage<Name extends keyof Messages>(name: Name, dice: () => number): Messages[Name] {
    const pick = <Value>(list: readonly Value[]): Value => list[Math.floor(dice() * list.length)]!;
    const valueOf = ({ type, kind }: Field): unknown => {
        // Enumerations have no list in `VALUES` and would be taken for messages below, so they end
        // here with their first value.
        if (kind.ifMissing !== undefined) return kind.ifMissing;
        return VALUES[type] ? pick(VALUES[type]) : randomMessage(type as Name, dice);
    };
    // Lists are kept even when they turn out empty.
    const fields = fieldsOf(name).filter(({ rule }) => rule !== 'optional' || dice() < 0.6);
    const entries = fields.map((field) => {
        const isList = field.rule === 'repeated';
        return [field.name, isList ? Array.from({ length: pick([0, 1, 3]) }, () => valueOf(field)) : valueOf(field)];
    });
    return Object.fromEntries(entries);
}
