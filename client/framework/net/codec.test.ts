/*
 * Pins the coder down from two sides: hand-written bytes for single rules of the format, and
 * random messages compared with what protobufjs makes of the same schema files. Damaged bytes and
 * values that don't fit must fail with an error that names the type or field. All tests share the
 * tables set once below, before any of them runs.
 */
import { readdirSync, readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import type { Messages } from '#protobuf/messages';
import { wireTables } from '#protobuf/wireTables';
import { decode, encode, messageId, messageName, typeNames, useTables } from './codec';
import { makeDice, randomMessage } from './testing/randomMessage';

useTables(wireTables);

const bytes = (hex: string): Uint8Array => new Uint8Array(Buffer.from(hex.replaceAll(' ', ''), 'hex'));

// Fields are written in the order of their numbers here. A required field left out gets its zero
// or, for an enumeration, its first value, hence 08 01 for an empty message. An optional 0 is
// written, while null counts as not set. The list shows zigzag: 3 and 5 travel as 06 and 0a, each
// with its own tag.
test.each<[keyof Messages, object, string]>([
    ['CmdRemindReadReqMsg', {}, '08 01'],
    ['CmdRemindReadReqMsg', { cmdRemindType: 3 }, '08 03'],
    ['CmdRoleActiveMilitaryPrivilegeRspMsg', { tlPrivilege: [3, 5] }, '08 06 08 0a'],
    ['CmdInt32', { value: -1 }, '08 ff ff ff ff ff ff ff ff ff 01'],
    ['CmdRoleEnterReqMsg', {}, ''],
    ['CmdGoods', { evolute: 0 }, '08 00 12 00 18 00'],
    ['CmdGoods', { evolute: null }, '08 00 12 00'],
])('%s with %o', (type, fields, hex) => {
    expect(encode(type, fields)).toEqual(bytes(hex));
});

test('every type survives with any values, and is written as another coder writes it', () => {
    const reference = new protobuf.Root();
    for (const file of readdirSync('schema')) {
        protobuf.parse(readFileSync(`schema/${file}`, 'utf8'), reference, { keepCase: true });
    }
    const dice = makeDice(1);
    // A protobufjs Type is itself a Namespace, so it has to be asked for first; otherwise the
    // search would go into it instead of listing it.
    const typesIn = ({ nestedArray }: protobuf.NamespaceBase): protobuf.ReflectionObject[] =>
        nestedArray.flatMap((one) =>
            one instanceof protobuf.Type ? one : one instanceof protobuf.Namespace ? typesIn(one) : [],
        );
    // Proves that the generated tables are in step with the schema files: a type added to only one
    // of them fails here.
    expect(typeNames().toSorted()).toEqual(
        typesIn(reference)
            .map(({ name }) => name)
            .toSorted(),
    );
    for (const type of typeNames() as (keyof Messages)[]) {
        for (let round = 0; round < 10; round++) {
            const message = randomMessage(type, dice);
            const written = encode(type, message);
            expect(decode(type, written), type).toEqual(message);
            // Reading back alone would miss an error that reader and writer share, so the bytes
            // must match the other coder's too.
            expect(Buffer.compare(written, reference.lookupType(type).encode(message).finish()), type).toBe(0);
        }
    }
});

// The unknown fields cover a varint, a block with a length and eight fixed bytes. The block holds
// 08 07, which would read as value 7 if the reader stepped into it; only the final 08 03 counts.
test.each<[string, keyof Messages, string, object]>([
    ['unknown fields are skipped', 'CmdInt32', '10 05 1a 02 08 07 21 01 02 03 04 05 06 07 08 08 03', { value: 3 }],
    ['fields may come in any order', 'CmdGoods', '12 01 37 08 02', { id: 1, number: '7' }],
    ['the last of several counts', 'CmdGoods', '12 00 08 02 08 04 12 01 37', { id: 2, number: '7' }],
    ['lists may be packed', 'CmdRoleActiveMilitaryPrivilegeRspMsg', '0a 02 06 0a', { tlPrivilege: [3, 5] }],
    ['an enumeration left out has its first value', 'CmdRemindReadReqMsg', '', { cmdRemindType: 1 }],
])('%s', (_, type, hex, message) => {
    expect(decode(type, bytes(hex))).toEqual(message);
});

// In the second row three fields arrive, more than the two required ones, yet `number` isn't among
// them: counting fields wouldn't notice. The last row cuts a letter of three bytes after its
// second; only the prefix is compared, as the rest of the text isn't fixed here.
test.each<[string, keyof Messages, string]>([
    ['CmdGoods: CmdGoods.id is missing', 'CmdGoods', '12 01 37'],
    ['CmdGoods: CmdGoods.number is missing', 'CmdGoods', '08 02 18 02 08 04'],
    ['CmdInt32: message ends too early', 'CmdInt32', '08 ff'],
    ['CmdGoods: message ends too early', 'CmdGoods', '08 02 12 05 37'],
    ['CmdInt32: a number longer than 10 bytes', 'CmdInt32', `08 ${'ff '.repeat(20)}`],
    ['CmdInt32: value has wire type 2', 'CmdInt32', '0a 01 05'],
    ['CmdGoods: ', 'CmdGoods', '08 02 12 02 e7 bd'],
])('damage is a RangeError: %s', (message, type, hex) => {
    const error = expect.objectContaining({ name: 'RangeError', message: expect.stringContaining(message) });
    expect(() => decode(type, bytes(hex))).toThrow(error);
});

// The numbers too large are just one past the limit: 2 ** 31 and 2 ** 63. In a nested message the
// error names the whole way down, list first.
test.each<[keyof Messages, object, string]>([
    ['CmdInt32', { value: 1.5 }, 'CmdInt32.value: 1.5 is no int32'],
    ['CmdInt32', { value: 2 ** 31 }, 'CmdInt32.value: 2147483648 is no int32'],
    ['CmdInt64', { value: '9223372036854775808' }, 'CmdInt64.value: 9223372036854775808 is no int64'],
    ['CmdInt64', { value: Number.NaN }, 'CmdInt64.value: '],
    ['CmdGoodsList', { tlCmdGoods: [{ id: 'x' }] }, 'CmdGoodsList.tlCmdGoods: CmdGoods.id: '],
    ['CmdGoodsList', { tlCmdGoods: [null] }, 'CmdGoodsList.tlCmdGoods: null is no record'],
])('%s refuses %o', (type, fields, message) => {
    expect(() => encode(type, fields)).toThrow(message);
});

test('message ids follow from the names', () => {
    // A response is hashed under the name of its request, yet the id leads back to the response.
    // The request's own name has no id.
    expect(messageId('CmdRoleLoginRspMsg')).toBe(158618628);
    expect(messageId('CmdTaskBroMsg')).toBe(1875312513);
    expect(messageId('CmdRoleCacheAppMsg')).toBe(1391828750);
    expect(messageName(158618628)).toBe('CmdRoleLoginRspMsg');
    expect(() => messageId('CmdRoleLoginReqMsg')).toThrow('CmdRoleLoginReqMsg has no message id');
});
