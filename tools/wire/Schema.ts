import { readdirSync, readFileSync } from 'node:fs';

export interface Field {
    name: string;
    no: number;
    rule: 'required' | 'optional' | 'repeated';
    type: string;
}

export interface Message {
    name: string;
    /** The file it stands in, without extension. */
    file: string;
    package: string;
    fields: Field[];
}

const SCALARS = ['int32', 'sint32', 'uint32', 'int64', 'sint64', 'bool', 'float', 'double', 'string', 'bytes'];

/** The wire protocol as its proto2 files state it. */
export class Schema {
    readonly messages: Message[] = [];
    /** Enumeration to its names and values. */
    readonly enums = new Map<string, [name: string, value: number][]>();

    constructor(folder = 'schema') {
        for (const file of readdirSync(folder).toSorted()) {
            if (file.endsWith('.proto'))
                this.read(file.slice(0, -'.proto'.length), readFileSync(`${folder}/${file}`, 'utf8'));
        }
        this.check();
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

    /** Knows as much of the language as the schema uses: flat messages and enumerations, one field a line. */
    private read(file: string, source: string): void {
        const text = source.replace(/\/\/.*$/gm, '');
        const scope = /package (\w+);/.exec(text)![1]!;
        for (const [, kind, name, body] of text.matchAll(/(message|enum) (\w+) \{([^}]*)\}/g)) {
            const lines = body!.split(';').map((line) => line.trim().split(/[\s=]+/));
            lines.pop();
            if (kind === 'enum') {
                this.enums.set(
                    name!,
                    lines.map(([key, value]) => [key!, Number(value)]),
                );
            } else {
                const fields = lines.map(([rule, type, key, no]) => {
                    return { name: key!, no: Number(no), rule: rule as Field['rule'], type: type! };
                });
                this.messages.push({ name: name!, file, package: scope, fields });
            }
        }
    }

    private check(): void {
        const types = new Set([...SCALARS, ...this.enums.keys(), ...this.messages.map(({ name }) => name)]);
        for (const { name, file, fields } of this.messages) {
            for (const field of fields) {
                const at = `schema/${file}.proto, ${name}.${field.name}`;
                if (!types.has(field.type)) throw new Error(`${at}: no type "${field.type}"`);
                if (!(field.no > 0)) throw new Error(`${at}: no field number`);
            }
        }
    }
}
