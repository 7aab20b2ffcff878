import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { idFromName } from '#framework/net/codec';
import { ContentError } from '#tools/content/ContentError';

export interface Field {
    name: string;
    no: number;
    rule: 'required' | 'optional' | 'repeated';
    type: string;
    /** Its file and line. */
    place: string;
}

export interface Message {
    name: string;
    /** The file it stands in, without extension. */
    file: string;
    package: string;
    /** Its file and line. */
    place: string;
    fields: Field[];
}

const SCALARS = ['int32', 'sint32', 'uint32', 'int64', 'sint64', 'bool', 'float', 'double', 'string', 'bytes'];

/* As much of the language as the schema uses: flat messages and enumerations, one field a line. */
const HEAD = /^(?:syntax = "proto2"|import "\w+\.proto"|package (\w+));$/;
const OPENING = /^(message|enum) (\w+) \{(\}?)$/;
const FIELD = /^(?<rule>required|optional|repeated) (?<type>\w+) (?<key>\w+) = (?<no>[1-9]\d*);$/;
const VALUE = /^(?<key>\w+) = (?<no>\d+);$/;

/** The wire protocol as its proto2 files state it, or all that is wrong there. */
export class Schema {
    readonly messages: Message[] = [];
    /** Enumeration to its names and values. */
    readonly enums = new Map<string, [name: string, value: number][]>();
    private readonly problems: string[] = [];

    constructor(folder = 'schema') {
        for (const file of readdirSync(folder).toSorted()) {
            if (file.endsWith('.proto')) this.read(`${folder}/${file}`);
        }
        if (!this.problems.length) this.check();
        if (this.problems.length) throw new ContentError(this.problems);
    }

    /** The stems of all requests: "HeroLevelUp" for `CmdHeroLevelUpReqMsg`. */
    get requests(): string[] {
        return this.messages.filter(({ name }) => name.endsWith('ReqMsg')).map(({ name }) => name.slice(3, -6));
    }

    /** The records that the client caches: those with a key record beside them. */
    get cached(): Message[] {
        return this.messages.filter(({ name }) => this.find(`${name}_Key`));
    }

    find(name: string): Message | undefined {
        return this.messages.find((one) => one.name === name);
    }

    /** Up to the first line that makes no sense. */
    private read(path: string): void {
        let scope = '';
        let take: ReturnType<Schema['open']> | undefined;
        for (const [i, text] of readFileSync(path, 'utf8').split('\n').entries()) {
            const line = text.replace(/\/\/.*$/, '').trim();
            const place = `${path}:${i + 1}`;
            const [, kind, name, isEmpty] = (!take && OPENING.exec(line)) || [];
            if (!line) continue;
            if (kind && name) {
                if (this.find(name) || this.enums.has(name)) this.problems.push(`${place}: ${name} stands there twice`);
                take = this.open(kind, name, basename(path, '.proto'), scope, place);
                if (isEmpty) take = undefined;
            } else if (take && line === '}') take = undefined;
            else if (!take && HEAD.test(line)) scope = HEAD.exec(line)![1] ?? scope;
            else if (!take?.(line, place)) return void this.problems.push(`${place}: can't read "${line}"`);
        }
        if (take) this.problems.push(`${path}: ends too early`);
    }

    /** Begins a message or an enumeration. What it gives takes the lines, and says false to one that can't stand there. */
    private open(kind: string, name: string, file: string, scope: string, place: string) {
        const fields: Field[] = [];
        const values: [string, number][] = [];
        const seen = new Set<string>();
        if (kind === 'enum') this.enums.set(name, values);
        else this.messages.push({ name, file, package: scope, place, fields });
        return (line: string, at: string): boolean => {
            const { rule, type, key, no } = (kind === 'enum' ? VALUE : FIELD).exec(line)?.groups ?? {};
            if (!key || !no) return false;
            for (const one of [key, no]) {
                if (seen.has(one)) this.problems.push(`${at}: ${name} has ${one} twice`);
                seen.add(one);
            }
            if (kind === 'enum') values.push([key, Number(no)]);
            else fields.push({ name: key, no: Number(no), rule: rule as Field['rule'], type: type!, place: at });
            return true;
        };
    }

    /** What can only be told once all files have been read. */
    private check(): void {
        const types = new Set([...SCALARS, ...this.enums.keys(), ...this.messages.map(({ name }) => name)]);
        const ids = new Map<number, string>();
        for (const { name, place, fields } of this.messages) {
            for (const { type, place: at } of fields)
                if (!types.has(type)) this.problems.push(`${at}: no type "${type}"`);
            const answer = name.replace(/ReqMsg$/, 'RspMsg');
            if (!types.has(answer)) this.problems.push(`${place}: ${name} has no ${answer}`);
            const id = idFromName(name);
            if (!id) continue;
            if (ids.has(id)) this.problems.push(`${place}: ${name} has the id of ${ids.get(id)}: call it otherwise`);
            ids.set(id, name);
        }
    }
}
