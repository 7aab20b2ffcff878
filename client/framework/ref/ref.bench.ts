import { readdirSync, readFileSync } from 'node:fs';
import { unpack, type Columnar, type Rows } from './columnar';
import { RefAssetCache } from './RefAssetCache';
import { RefMgrBase } from './RefMgrBase';
import { RefUtil } from './RefUtil';

const FOLDER = 'build/resources/ref';
const ROUNDS = 200;
const LOOKUPS = 5000;

/** The median time of many rounds, in milliseconds. */
function measure(work: () => void): number {
    const times = Array.from({ length: ROUNDS }, () => {
        const start = performance.now();
        work();
        return performance.now() - start;
    });
    return times.toSorted((a, b) => a - b)[ROUNDS / 2]!;
}

/** The tables in the text of a packed file. */
function decode(text: string): Rows[] {
    const content = JSON.parse(text) as Rows | Columnar | Record<string, Rows | Columnar>;
    const isTable = Array.isArray(content) || 'k' in content;
    const tables = (isTable ? [content] : Object.values(content)) as (Rows | Columnar)[];
    return tables.map((table) => ('k' in table ? unpack(table) : table));
}

/** A column that tells the rows of a table apart, or else its first. */
function keyOf(rows: Rows): string {
    const columns = Object.keys(rows[0] ?? {});
    return columns.find((column) => new Set(rows.map((row) => row[column])).size === rows.length) ?? columns[0] ?? 'id';
}

/** Time of look-ups in a table of that many rows. */
function lookUps(count: number, by: 'id' | ['group', 'place']): number {
    const rows = Array.from({ length: count }, (_, id) => ({ id, group: id % 5, place: Math.floor(id / 5) }));
    const mgr = new RefMgrBase<(typeof rows)[number]>(new RefUtil({ held: () => rows }), 'rows');
    return measure(() => {
        for (let i = 0; i < LOOKUPS; i++) {
            const { id, group, place } = rows[(i * 7) % count]!;
            if (by === 'id') mgr.getRef(by, id);
            else mgr.getRef(by, group, place);
        }
    });
}

export default {
    name: 'Config tables',
    run() {
        const files = readdirSync(FOLDER).map((file) => readFileSync(`${FOLDER}/${file}`, 'utf8'));
        const keys = files.map((text) => decode(text).map(keyOf));
        const plain = files.flatMap(decode).map((rows) => JSON.stringify(rows));
        const parse = measure(() => plain.forEach((text) => JSON.parse(text)));
        const ready = measure(() => {
            for (const [at, text] of files.entries()) {
                for (const [table, rows] of decode(text).entries()) {
                    new RefAssetCache('', rows).getRef(keys[at]![table]!, 0);
                }
            }
        });
        return [
            {
                figure: 'all tables decoded and indexed, beside JSON.parse of the same rows',
                value: ready / parse,
                limit: 1.5,
                unit: 'times',
            },
            {
                figure: 'a look-up by one key among 1,000 rows, beside one among 10',
                value: lookUps(1000, 'id') / lookUps(10, 'id'),
                limit: 3,
                unit: 'times',
            },
            {
                figure: 'the same by two keys',
                value: lookUps(1000, ['group', 'place']) / lookUps(10, ['group', 'place']),
                limit: 3,
                unit: 'times',
            },
        ];
    },
};
