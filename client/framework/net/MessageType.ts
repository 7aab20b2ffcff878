import type { Reader } from './Reader';
import type { Kind } from './scalars';
import type { Writer } from './Writer';

export interface Field {
    readonly name: string;
    readonly no: number;
    readonly rule: 'required' | 'optional' | 'repeated';
    /** A scalar type, or the name of a message or an enumeration. */
    readonly type: string;
    readonly kind: Kind;
    /** What stands before each value on the wire. */
    readonly tag: number;
}

type Values = Record<string, unknown>;

const RULES = { '!': 'required', '?': 'optional', '*': 'repeated' } as const;

/** Writes and reads the messages of one type. */
export class MessageType implements Kind {
    readonly wire = 2;
    readonly zero = {};
    private readonly Record = recordMaker();
    private readonly byNumber: (Field | undefined)[] = [];
    private lists: string[] = [];
    private required = 0;
    private _fields?: readonly Field[];

    /** `texts` are its fields as the wire tables have them. */
    constructor(
        readonly name: string,
        private readonly texts: readonly string[],
        private readonly kindOf: (type: string) => Kind,
    ) {}

    get fields(): readonly Field[] {
        return (this._fields ??= this.prepare());
    }

    /** As a part of another message: with its length before it. */
    write(writer: Writer, value: unknown): void {
        if (typeof value !== 'object' || value === null) throw new RangeError(`${String(value)} is no record`);
        const opened = writer.open();
        this.writeFields(writer, value as Values);
        writer.close(opened);
    }

    read(reader: Reader): Values {
        const { end } = reader;
        reader.end = reader.length() + reader.at;
        const message = this.readFields(reader);
        reader.end = end;
        return message;
    }

    writeFields(writer: Writer, message: Values): void {
        let name = '';
        try {
            for (const field of this.fields) {
                name = field.name;
                const value = message[name];
                if (field.rule === 'repeated') {
                    for (const one of (value ?? []) as unknown[]) writeField(writer, field, one);
                } else if (value !== undefined && value !== null) writeField(writer, field, value);
                else if (field.rule === 'required') writeField(writer, field, field.kind.zero);
            }
        } catch (error) {
            throw new RangeError(`${this.name}.${name}: ${(error as Error).message}`);
        }
    }

    readFields(reader: Reader): Values {
        if (!this._fields) this._fields = this.prepare();
        const { byNumber, lists } = this;
        const message = new this.Record();
        for (let i = 0; i < lists.length; i++) message[lists[i]!] = [];
        let list: unknown[] = [];
        let listTag = 0;
        let highest = 0;
        let missing = this.required;
        while (reader.at < reader.end) {
            const tag = reader.uint32();
            const field = byNumber[tag >>> 3];
            if (field?.tag !== tag) {
                this.readUnusual(reader, tag, field, message);
                continue;
            }
            const value = readValue(reader, field.kind);
            if (field.rule === 'repeated') {
                if (tag !== listTag) list = message[field.name] as unknown[];
                listTag = tag;
                list.push(value);
                continue;
            }
            message[field.name] = value;
            // Whoever writes fields in another order, or twice, is counted short, and `complete` looks closer.
            if (tag <= highest) continue;
            highest = tag;
            if (field.rule === 'required') missing--;
        }
        if (missing) this.complete(message);
        return message;
    }

    private readUnusual(reader: Reader, tag: number, field: Field | undefined, message: Values): void {
        const wire = tag & 7;
        if (!field) reader.skip(wire);
        else if (field.rule === 'repeated' && field.kind.wire !== 2 && wire === 2) {
            // Nobody here packs a list of numbers, but the encoding asks every reader to take one.
            const list = message[field.name] as unknown[];
            const { end } = reader;
            reader.end = reader.length() + reader.at;
            while (reader.at < reader.end) list.push(field.kind.read(reader));
            reader.end = end;
        } else throw new RangeError(`${field.name} has wire type ${wire}`);
    }

    private complete(message: Values): void {
        for (const { name, rule, kind } of this.fields) {
            if (rule !== 'required' || message[name] !== undefined) continue;
            if (kind.ifMissing === undefined) throw new RangeError(`${this.name}.${name} is missing`);
            message[name] = kind.ifMissing;
        }
    }

    private prepare(): Field[] {
        let no = 0;
        const fields = this.texts.map((text): Field => {
            const [, name, sign, type, number] = /^(\w+)([!?*])(\w+)(?:=(\d+))?$/.exec(text) as string[] as [
                string,
                string,
                keyof typeof RULES,
                string,
                string?,
            ];
            no = Number(number ?? no + 1);
            const kind = this.kindOf(type);
            return { name, no, rule: RULES[sign], type, kind, tag: no * 8 + kind.wire };
        });
        for (const field of fields) this.byNumber[field.no] = field;
        this.lists = fields.filter(({ rule }) => rule === 'repeated').map(({ name }) => name);
        this.required = fields.filter(({ rule }) => rule === 'required').length;
        return fields;
    }
}

function writeField(writer: Writer, field: Field, value: unknown): void {
    writer.tag(field.tag);
    field.kind.write(writer, value);
}

/** Most values are whole numbers of up to four bytes, which look the same in every such type. */
function readValue(reader: Reader, kind: Kind): unknown {
    if (kind.zigzag !== undefined) {
        const start = reader.at;
        const raw = reader.bits();
        if (raw >= 0) return kind.zigzag ? (raw >>> 1) ^ -(raw & 1) : raw;
        reader.at = start;
    }
    return kind.read(reader);
}

/** Plain objects, made by a constructor of their own: the engine then keeps all records of a type in one form. */
function recordMaker(): new () => Values {
    const Record = function () {};
    Record.prototype = Object.prototype;
    return Record as unknown as new () => Values;
}
