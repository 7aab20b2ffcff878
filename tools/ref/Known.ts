import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { PackedPackage } from '#platform/ui/packed';
import type { TableFile } from './readTables';
import type { Table } from './table';

type Value = string | number;

/**
 * All that a cell can refer to. What nobody has made yet can't be missed: references to a table without rows,
 * to an unknown package or to a family of pictures of which none is drawn are counted in `open` and pass.
 */
export class Known {
    readonly open = new Map<string, number>();
    private readonly values = new Map<string, Map<Value, object>>();
    private readonly tables: ReadonlyMap<string, Table>;
    private readonly assets: Set<string>;
    private readonly families: Set<string>;

    constructor(tables: readonly TableFile[], resources: string) {
        this.tables = new Map(tables.map(({ name, table }) => [name, table]));
        this.assets = new Set(assetsIn(resources));
        this.families = new Set([...this.assets].map(familyOf));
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
        return this.families.has(family) ? `no "${address}"` : this.pass(family);
    }

    private pass(what: string): undefined {
        this.open.set(what, (this.open.get(what) ?? 0) + 1);
    }
}

/** Pictures of one family are made together: those of a UI package, and files that differ only in the last part of their names. */
function familyOf(address: string): string {
    if (address.startsWith('ui://')) return address.slice(0, address.lastIndexOf('/') + 1) + '*';
    return address.replace(/[^_]*(?=\.\w+$)/, '*');
}

function* assetsIn(resources: string): Iterable<string> {
    const filesIn = (folder: string) =>
        existsSync(join(resources, folder)) ? readdirSync(join(resources, folder)) : [];
    for (const folder of ['audio', 'res/uiIcon', 'res/fgui']) yield* filesIn(folder);
    for (const file of filesIn('fgui').filter((name) => name.endsWith('.json'))) {
        const { items } = JSON.parse(readFileSync(join(resources, 'fgui', file), 'utf8')) as PackedPackage;
        yield* items.map(({ name }) => `ui://${basename(file, '.json')}/${name}`);
    }
}
