import { pack, type Rows } from '#framework/ref/columnar';
import { GUIDE, type TableFile } from './readTables';

interface Merged {
    n: string;
    fs: string[];
}

const MERGED = 'refAllConfig';
/** Holds what no other merged file does. */
const REST = 'restRefAll';

/** The files in which the game reads the tables: many together, and the list that tells which. */
export function packTables(tables: readonly TableFile[]): Map<string, unknown> {
    const packed = new Map(
        tables.map(({ name, table }) => [name, table.plain ? table.rows : pack(table.rows as Rows)]),
    );
    const guide = tables.filter(({ path }) => path.startsWith(GUIDE)).map(({ name }) => name);
    const named = tables.find(({ name }) => name === MERGED)!.table.rows as Merged[];
    const taken = new Set([MERGED, ...guide, ...named.flatMap(({ fs }) => fs)]);
    const merged = [...named, { n: REST, fs: [...packed.keys()].filter((name) => !taken.has(name)) }];

    const files = new Map<string, unknown>([[MERGED, merged]]);
    for (const { n, fs } of [...merged, { n: 'guideAll', fs: guide }])
        files.set(n, Object.fromEntries(fs.map((name) => [name, packed.get(name)])));
    return files;
}
