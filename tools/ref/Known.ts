import type { ClientNames } from './ClientNames';
import type { TableFile } from './readTables';
import type { Table } from './table';

type Value = string | number;

/** All that a cell can refer to. References to a table without rows are counted in `open` and pass. */
export class Known {
    readonly open = new Map<string, number>();
    private readonly values = new Map<string, Map<Value, object>>();
    private readonly tables: ReadonlyMap<string, Table>;
    private readonly families: Set<string>;
    private readonly missing = new Set<string>();

    /** `assets` are the names of all pictures, sounds and components. */
    constructor(
        tables: readonly TableFile[],
        private readonly assets: ReadonlySet<string>,
        /** Only `npm run check` reads the code. */
        readonly client?: ClientNames,
    ) {
        this.tables = new Map(tables.map(({ name, table }) => [name, table]));
        this.families = new Set([...assets].map(familyOf));
    }

    row(table: string, column: string, value: Value): Record<string, unknown> | undefined {
        const id = `${table}.${column}`;
        let rows = this.values.get(id);
        if (!rows) {
            rows = new Map(this.tables.get(table)!.rows.map((row) => [row[column as keyof object], row]));
            this.values.set(id, rows);
        }
        return rows.get(value) as Record<string, unknown> | undefined;
    }

    missingTable(name: string): string | undefined {
        return this.tables.has(name) ? undefined : `no table "${name}"`;
    }

    /** What is wrong with a reference to a row; the column is the table's key unless another is named. */
    missingRow(name: string, value: Value, column = this.tables.get(name)?.key?.[0]): string | undefined {
        if (!this.tables.has(name)) return this.missingTable(name);
        if (!this.tables.get(name)!.rows.length) return this.pass(`rows of ${name}`);
        return this.row(name, column!, value) ? undefined : `no ${name} "${value}"`;
    }

    /** What is wrong with a file name or an address in a UI package. */
    missingAsset(address: string): string | undefined {
        if (this.assets.has(address)) return undefined;
        const family = familyOf(address);
        if (this.families.has(family)) return `no "${address}"`;
        // Once is enough: whatever else is of that family is missing too.
        const isTold = this.missing.has(family);
        this.missing.add(family);
        return isTold ? undefined : `nothing of "${family}" is there`;
    }

    private pass(what: string): undefined {
        this.open.set(what, (this.open.get(what) ?? 0) + 1);
    }
}

/** Pictures of one family are made together: those of a UI package, and files that differ only in what follows the last "_". */
function familyOf(address: string): string {
    if (address.startsWith('ui://')) return address.slice(0, address.lastIndexOf('/') + 1) + '*';
    return address.replace(/(?<=_)[^_]*(?=\.\w+$)/, '*');
}
