import { goodsKinds, goodsType, type Goods } from '#app/ref/goodsRules';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { openTag } from '#tools/ui/openTag';
import type { Known } from './Known';
import type { Cell, Columns, Row } from './table';

/** What may stand in a cell: a type for whoever reads it, and a test for the build, which tells what is wrong. */
export type Kind<T> = (value: T, known: Known, row: object) => string | undefined;
type Optional<T> = Kind<T> & { optional: true };

/** Tests the cells of a record, or of a whole row. */
export function* problems(columns: Columns, cells: object, known: Known, row = cells): Iterable<string> {
    for (const name of Object.keys(cells)) if (!columns[name]) yield `${name}: no such column`;
    for (const [name, kind] of Object.entries(columns)) {
        const value = cells[name as never] as unknown;
        const isMissing = value === undefined;
        const problem = isMissing
            ? !(kind as Partial<Optional<unknown>>).optional && 'is missing'
            : kind(value, known, row);
        if (problem) yield `${name}: ${problem}`;
    }
}

const simple =
    <T>(isRight: (value: T) => boolean, name: string): Kind<T> =>
    (value) =>
        isRight(value) ? undefined : `${typeof value === 'number' ? value : JSON.stringify(value)} is no ${name}`;

export const int = simple<number>(Number.isSafeInteger, 'whole number');
/** Of the day. */
export const hour = simple<number>((value) => Number.isInteger(value) && value >= 0 && value <= 24, 'hour');
export const number = simple<number>(Number.isFinite, 'number');
export const text: Kind<string> = (value) => {
    if (typeof value !== 'string') return `${JSON.stringify(value)} is no text`;
    return value.trim() ? openTag(value) : 'is empty, which only orNone(text) may be';
};
/** An amount that may pass 2^53, as digits. */
export const decimal = simple<string>((value) => /^\d+$/.test(value), 'decimal text');
/** One of these words, which the compiler knows, too. */
export const oneOf = <const Word extends string>(...words: Word[]): Kind<Word> =>
    simple((value) => words.includes(value), words.join(' or '));
export const flag = simple<number>((value) => value === 0 || value === 1, '0 or 1');

export const list =
    <T>(kind: Kind<T>): Kind<readonly T[]> =>
    (values, known, row) =>
        firstOf(values.map((value) => kind(value, known, row)));

export const record =
    <C extends Columns>(fields: C): Kind<Row<C>> =>
    (value, known, row) =>
        firstOf(problems(fields, value, known, row));

/** Any number of values by name, or by number. */
export const mapOf =
    <T>(kind: Kind<T>): Kind<Readonly<Record<string, T>>> =>
    (values, known, row) =>
        firstOf(Object.values(values).map((value) => kind(value, known, row)));

/** A column that rows may leave out. */
export const optional = <T>(kind: Kind<T>): Optional<T> =>
    Object.assign<Kind<T>, { optional: true }>((value, known, row) => kind(value, known, row), { optional: true });

/** Where 0 or an empty text stands for "none". */
export const orNone =
    <T extends number | string>(kind: Kind<T>): Kind<T> =>
    (value, known, row) =>
        value ? kind(value, known, row) : undefined;

/** The id of a row in another table: what stands in its key, or in the column named. */
export const ref =
    (table: string, column?: string): Kind<number> =>
    (id, known) =>
        known.missingRow(table, id, column);

/** The name of a row in another table; the compiler knows those of `Key`, too. */
export const keyOf =
    <Key extends string>(table: string, column = 'key'): Kind<Key> =>
    (key, known) =>
        known.missingRow(table, key, column);
export const tableName: Kind<string> = (name, known) => known.missingTable(name);

/** The name of a screen or a tab, as its proxy has it. */
export const screen: Kind<string> = (name, known) => known.client?.missingScreen(name);

export const gotoId = ref('goto');
export const gotoKey = keyOf<RefRows['goto']['key']>('goto');
export type SoundKey = RefRows['audio']['key'];
export const soundKey = keyOf<SoundKey>('audio');
export const payKey = keyOf<RefRows['payChannel']['key']>('payChannel');
export type GateKey = RefRows['functionLimit']['key'];
export const functionLimit = keyOf<GateKey>('functionLimit');

/** Goods of any kind: their id tells the table that describes them. */
export const goodsId: Kind<number> = (id, known) => {
    const { table, offset } = goodsKinds[goodsType(id)] ?? {};
    if (!table) return `${id} is no goods id`;
    const below = offset ? known.row('idConfig', 'key', offset)?.fragmentFormula : 0;
    return known.missingRow(table, id - Number(below));
};
const amount: Kind<number | string> = (value, known, row) => {
    if (typeof value === 'string') return decimal(value, known, row);
    return value < 0 ? `${value} is less than nothing` : int(value, known, row);
};
export type { Goods };
export const goods: Kind<Goods> = record({ resId: goodsId, number: amount });
export const goodsList = list(goods);

/** What a task or an unlocking asks for; the numbers' meaning follows from `type`. */
export const conditions = list(record({ type: int, subType: int, number: optional(int) }));

/** What a task asks for, in words: plain numbers in them are those of its conditions. A star is five grades. */
export const asked: Kind<string> = (words, known, row) => {
    const { completeCondition } = row as { completeCondition: Cell<typeof conditions> };
    const meant = completeCondition.flatMap(({ subType, number }) => [subType, subType / 5, number]);
    const strange = words.match(/(?<!\d)\d+(?![\dKMB])/g)?.find((said) => !meant.includes(Number(said)));
    return strange ? `"${words}" says ${strange}, which no condition asks for` : text(words, known, row);
};

const asset: Kind<string> = (address, known) => known.missingAsset(address);
/** A picture: a file name, or an address in a UI package. */
export const picture = asset;
/** The address of a component. */
export const component = asset;
export const sound = asset;

function firstOf(found: Iterable<string | undefined>): string | undefined {
    for (const problem of found) if (problem) return problem;
    return undefined;
}
