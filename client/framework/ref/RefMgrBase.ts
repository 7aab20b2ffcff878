import { RefAssetCache, type Key } from './RefAssetCache';
import type { RefUtil } from './RefUtil';

type Column<Row> = keyof Row & string;
/** Whether the values of a column are known one by one, as the names of settings are. */
type IsNamed<Value> = string extends Value ? false : number extends Value ? false : true;
/** A name written out in code must stand in the table; a computed one may be any text. */
type Asked<K, Value> = string extends K
    ? K
    : IsNamed<Value> extends false
      ? Key
      : [K & Value] extends [never]
        ? Value
        : K;
type Matching<Row, C extends keyof Row, K> = Row extends unknown ? ([K & Row[C]] extends [never] ? never : Row) : never;
/** The row of a name that stands in the table is there; any other may be missing. */
type Found<Row, C extends keyof Row, K> =
    IsNamed<Row[C]> extends false ? Row | undefined : Matching<Row, C, K> | (K extends Row[C] ? never : undefined);

/** One config table: its rows by key, in groups, or all. Rows are shared by everybody and never changed. */
export class RefMgrBase<Row extends object> {
    private rows?: RefAssetCache<Row>;

    constructor(
        protected readonly util: RefUtil,
        private readonly table: string,
    ) {}

    /** To be awaited before the first read. False when the table can't be had; it then reads as empty. */
    preloadRef(): Promise<boolean> {
        return this.util.load(this.table);
    }

    /** The first row that matches, by one column or by several. */
    getRef(columns: readonly Column<Row>[], key1: Key, key2?: Key, key3?: Key): Row | undefined;
    getRef<C extends Column<Row>, const K extends Key>(column: C, key: K & Asked<K, Row[C]>): Found<Row, C, K>;
    getRef(columns: string | readonly string[], key1: Key, key2?: Key, key3?: Key): Row | undefined {
        return this.cache?.getRef(columns, key1, key2, key3);
    }

    /** All rows in table order; none before the table has arrived. */
    getRefAll(): readonly Row[] {
        return this.cache?.data ?? [];
    }

    /** All rows whose column holds the value, in table order, or nothing when there is none. */
    getTlRef(column: Column<Row>, value: Key): readonly Row[] | undefined {
        return this.cache?.group(column, value)?.data;
    }

    private get cache(): RefAssetCache<Row> | undefined {
        if (this.rows) return this.rows;
        const data = this.util.getAssetData(this.table) as readonly Row[] | undefined;
        return data && (this.rows = new RefAssetCache(this.table, data));
    }
}
