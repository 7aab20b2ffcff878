/*
 * Builds one TypeScript module as a list of declarations joined by line breaks. Enumerations and
 * messages come first, then three lookup interfaces that tie names, request stems and cached
 * records to those types.
 */
import type { Field, Schema } from './Schema';

const PLAIN: Record<string, string> = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };

/** client/protobuf/messages.ts: the type of every message and enumeration, and what belongs together by name. */
export function messageTypes(schema: Schema): string {
    const names = schema.messages.map(({ name }) => name);
    const typeOf = ({ type, rule }: Field): string => {
        // Declared names stand for themselves. `Schema` has already refused unknown types, so only
        // numeric scalars are left for `number`: a repeated `int32` becomes `number[]`, and
        // `int64` is a `number` too.
        const one = PLAIN[type] ?? (schema.enums.has(type) || names.includes(type) ? type : 'number');
        return rule === 'repeated' ? `${one}[]` : one;
    };
    const record = (name: string, lines: string[]): string =>
        `export interface ${name} {\n${lines.map((line) => `    ${line};\n`).join('')}}`;
    // An enumeration becomes the union of its values: 0, 1 and 2 give `0 | 1 | 2`. For the stem
    // `HeroLevelUp` the request entry pairs `CmdHeroLevelUpReqMsg` with `CmdHeroLevelUpRspMsg`.
    // The empty string at the end makes the text finish with a line break.
    return [
        '/* A whole number beyond 2^53 arrives as its decimal text, whatever its type says here. */',
        ...[...schema.enums].map(([name, values]) => `export type ${name} = ${values.map(([, n]) => n).join(' | ')};`),
        ...schema.messages.map(({ name, fields }) =>
            fields.length
                ? record(
                      name,
                      fields.map((f) => `${f.name}${f.rule === 'optional' ? '?' : ''}: ${typeOf(f)}`),
                  )
                : `export type ${name} = Record<never, never>;`,
        ),
        '/** Every message by its name. */',
        record(
            'Messages',
            names.map((name) => `${name}: ${name}`),
        ),
        '/** Every request by its stem, with its response. */',
        record(
            'Requests',
            schema.requests.map((stem) => `${stem}: [Cmd${stem}ReqMsg, Cmd${stem}RspMsg]`),
        ),
        '/** Every record that the client caches. */',
        record(
            'Cached',
            schema.cached.map(({ name }) => `${name}: ${name}`),
        ),
        '',
    ].join('\n');
}
