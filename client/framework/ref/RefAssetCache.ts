import { ScriptObject } from '../base/ScriptObject';

export type Key = string | number;

/** Finds the rows of a table by what stands in their columns. A column is indexed when it is first asked for. */
export class RefAssetCache<Row extends object> {
    /** By column and value the rows that hold it, which can be searched further in the same way. */
    private tmCachOne?: Map<string, Map<unknown, RefAssetCache<Row>>>;

    constructor(
        readonly path: string,
        readonly data: readonly Row[],
    ) {}

    /** The first row whose columns hold the keys. */
    getRef(keyFields: string | readonly string[], key1: Key, key2?: Key, key3?: Key): Row | undefined {
        if (!keyFields?.length) return this.fail('keyFields');
        if (key1 === undefined || key1 === null) return this.fail('key1');
        if (typeof keyFields === 'string') return this.group(keyFields, key1)?.data[0];
        const [column1, column2, column3] = keyFields;
        let rows = this.group(column1!, key1);
        if (column2) rows = rows?.group(column2, key2!);
        if (column3) rows = rows?.group(column3, key3!);
        return rows?.data[0];
    }

    /** All rows whose column holds the value, in table order. */
    group(column: string, value: Key): RefAssetCache<Row> | undefined {
        const groups = this.tmCachOne?.get(column) ?? this.index(column);
        return groups.get(value) ?? groups.get(otherForm(value));
    }

    private index(column: string): Map<unknown, RefAssetCache<Row>> {
        const groups = new Map<unknown, RefAssetCache<Row>>();
        for (const row of this.data) {
            const value = row[column as keyof Row];
            const group = groups.get(value);
            if (group) (group.data as Row[]).push(row);
            else groups.set(value, new RefAssetCache(this.path, [row]));
        }
        (this.tmCachOne ??= new Map()).set(column, groups);
        return groups;
    }

    private fail(missing: string): undefined {
        ScriptObject._log.error(`getRef配置表获取异常${missing} null:${this.path}`);
    }
}

/** The number 1022 and the text "1022" are one key: records of the server name attributes by text. */
function otherForm(key: Key): Key {
    if (typeof key === 'number') return String(key);
    return String(Number(key)) === key ? Number(key) : key;
}
