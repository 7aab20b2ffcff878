/*
 * Feeds faulty schemas to `Schema` and compares the whole error: file, line and wording. Each case
 * appends a few lines to a common correct beginning and writes the result as the only file of a
 * temporary folder.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '#tests/tempFolder';
import { ContentError } from '#tools/content/ContentError';
import { Schema } from './Schema';

const RIGHT = [
    'package g;',
    'enum Kind {',
    '  Kind_none = 0;',
    '}',
    'message CmdGoods {',
    '  required int32 id = 1;',
    '}',
];

test.each<[string, string[], string]>([
    ['a missing semicolon', ['message A {', '  required int32 id = 1', '}'], ':9: can\'t read "required int32 id = 1"'],
    ['a misspelt rule', ['message A {', '  requird int32 id = 1;', '}'], ':9: can\'t read "requird int32 id = 1;"'],
    ['a misspelt type', ['message A {', '  required CmdGods id = 1;', '}'], ':9: no type "CmdGods"'],
    [
        'a second name',
        ['message A {', '  required int32 id = 1;', '  required int32 id = 2;', '}'],
        ':10: A has id twice',
    ],
    [
        'a second number',
        ['message A {', '  required int32 id = 1;', '  required Kind kind = 1;', '}'],
        ':10: A has 1 twice',
    ],
    ['a second value', ['enum E {', '  E_a = 1;', '  E_b = 1;', '}'], ':10: E has 1 twice'],
    ['a second message', ['message CmdGoods {}'], ':8: CmdGoods stands there twice'],
    ['a message that never ends', ['message A {', 'message B {}'], ':9: can\'t read "message B {}"'],
    ['a request that nobody answers', ['message CmdAReqMsg {}'], ':8: CmdAReqMsg has no CmdARspMsg'],
])('%s is named with its line', (_, lines, problem) => {
    const folder = tempFolder();
    const file = join(folder, 'a.proto');
    writeFileSync(file, [...RIGHT, ...lines].join('\n'));
    // The list has a single entry: one mistake must not bring further complaints with it.
    expect(() => new Schema(folder)).toThrow(new ContentError([file + problem]));
});
