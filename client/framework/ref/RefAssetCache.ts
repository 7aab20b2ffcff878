import { ScriptObject } from '../base/ScriptObject';

export type Key = string | number;

/** What stands in the rows of a column, each value with what it leads to. */
type Index<Found> = Map<unknown, Found>;

/** Finds the rows of a table by what stands in their columns. A column is indexed when it is first asked for. */
export class RefAssetCache<Row extends object> {
    /** By column, the first row of each value. */
    private tmCachOne?: Map<string, Index<Row>>;
    /** By column, all rows of each value, which can be searched further in the same way. */
    private groups?: Map<string, Index<RefAssetCache<Row>>>;

    constructor(
        readonly path: string,
        readonly data: readonly Row[],
    ) {}

    /** The first row whose columns hold the keys. */
    getRef(keyFields: string | readonly string[], key1: Key, key2?: Key, key3?: Key): Row | undefined {
        if (!keyFields?.length) return this.fail('keyFields');
        if (key1 === undefined || key1 === null) return this.fail('key1');
        if (typeof keyFields === 'string') return this.first(keyFields, key1);
        const [column1, column2, column3] = keyFields;
        if (!column2) return this.first(column1!, key1);
        const rows = this.group(column1!, key1);
        if (!column3) return rows?.first(column2, key2!);
        return rows?.group(column2, key2!)?.first(column3, key3!);
    }

    /** All rows whose column holds the value, in table order. */
    group(column: string, value: Key): RefAssetCache<Row> | undefined {
        return at((this.groups ??= new Map()).get(column) ?? this.indexGroups(column), value);
    }

    private first(column: string, value: Key): Row | undefined {
        return at((this.tmCachOne ??= new Map()).get(column) ?? this.indexFirst(column), value);
    }

    private indexFirst(column: string): Index<Row> {
        const index: Index<Row> = new Map();
        // From the end, so that the first of several stays.
        for (let i = this.data.length - 1; i >= 0; i--) {
            const row = this.data[i]!;
            index.set(row[column as keyof Row], row);
        }
        this.tmCachOne!.set(column, index);
        return index;
    }

    private indexGroups(column: string): Index<RefAssetCache<Row>> {
        const index: Index<RefAssetCache<Row>> = new Map();
        for (const row of this.data) {
            const value = row[column as keyof Row];
            const group = index.get(value);
            if (group) (group.data as Row[]).push(row);
            else index.set(value, new RefAssetCache(this.path, [row]));
        }
        this.groups!.set(column, index);
        return index;
    }

    private fail(missing: string): undefined {
        ScriptObject._log.error(`getRef配置表获取异常${missing} null:${this.path}`);
    }
}

function at<Found>(index: Index<Found>, key: Key): Found | undefined {
    return index.get(key) ?? index.get(otherForm(key));
}

/** The number 1022 and the text "1022" are one key: records of the server name attributes by text. */
function otherForm(key: Key): Key {
    if (typeof key === 'number') return String(key);
    return String(Number(key)) === key ? Number(key) : key;
}
