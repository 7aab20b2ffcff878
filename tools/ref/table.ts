import { text, type Kind } from './kinds';

export * from './kinds';

export type Columns = Record<string, Kind<any>>;

/** One config table as its file in content/ref states it. */
export interface Table<Row extends object = object> {
    /** The columns that tell a row from all others. */
    readonly key?: readonly string[];
    readonly columns: Columns;
    readonly rows: readonly Row[];
    /** Packed as a plain list of rows, which other programs can read too. */
    readonly plain?: boolean;
    readonly standsFor?: StandsFor<string>;
}

/**
 * What players' records mean by the key of a row. It never changes: these columns say it, or a text for each. 'progress': how
 * far somebody is, step by step. 'nothing': no record holds it, or none for longer than a day.
 */
type StandsFor<Column> = readonly Column[] | Readonly<Record<string, string>> | 'progress' | 'nothing';

export type Cell<K> = K extends Kind<infer T> ? T : never;
type Cells<C> = { readonly [Name in keyof C]: Cell<C[Name]> };
type OptionalIn<C> = { [Name in keyof C]: C[Name] extends { optional: true } ? Name : never }[keyof C];
type Flat<T> = { [Name in keyof T]: T[Name] };
/** A row as it is written and read, from the kinds of its columns. */
export type Row<C> = Flat<Cells<Omit<C, OptionalIn<C>>> & Partial<Cells<Pick<C, OptionalIn<C>>>>>;

interface Declaration<C extends Columns> {
    readonly key?: readonly (keyof C & string)[];
    readonly columns: C;
    readonly plain?: boolean;
    readonly standsFor?: StandsFor<keyof C & string>;
}

/**
 * States a table. Rows are a list; a table with a column `key` may give them by name instead,
 * and then code that asks for a name it lacks doesn't compile.
 */
export function table<C extends Columns>(
    declaration: Declaration<C> & { readonly rows: readonly Row<NoInfer<C>>[] },
): Table<Row<C>>;
export function table<C extends Columns, Name extends string>(
    declaration: Declaration<C> & { readonly rows: { readonly [N in Name]: Omit<Row<NoInfer<C>>, 'key'> } },
): Table<Omit<Row<C>, 'key'> & { readonly key: Name }>;
export function table({ rows, ...declaration }: Declaration<Columns> & { rows: readonly object[] | object }): Table {
    const list = Array.isArray(rows) ? rows : Object.entries(rows).map(([key, row]) => ({ key, ...row }));
    return { ...declaration, rows: list };
}

/** The row of a name, for tables that draw on others. */
export function rowOf<Named extends { readonly key: string }>({ rows }: Table<Named>, key: Named['key']): Named {
    const row = rows.find((one) => one.key === key);
    if (!row) throw new Error(`there is no row "${key}" among ${rows.map((one) => one.key).join(', ')}`);
    return row;
}

type Values = Record<string, unknown>;

/** States a table of settings: each name with the kind of its value and the value. */
export function settings<V extends Values>(values: {
    readonly [Name in keyof V]: readonly [Kind<V[Name]>, NoInfer<V[Name]>];
}): Table<{ [Name in keyof V & string]: { readonly key: Name; readonly value: V[Name] } }[keyof V & string]> {
    const kinds = values as Record<string, readonly [Kind<unknown>, unknown]>;
    return {
        key: ['key'],
        columns: {
            key: text,
            value: (value, known, row) => kinds[(row as { key: string }).key]![0](value, known, row),
        },
        rows: Object.entries(kinds).map(([key, [, value]]) => ({ key, value })) as never,
    };
}
