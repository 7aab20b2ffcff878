/*
 * Edits the rows of one real table in memory, runs `releasedIds` over all tables and compares them
 * with the lists already on disk. `after` turns both outcomes into one string, the text of the new
 * list or the message of the error, so each expectation can look for either.
 */
import { expect, test } from 'vitest';
import { readTables, type TableFile } from './readTables';
import { releasedIds } from './released';

type Row = Record<string, unknown>;

/** What is said of the tables once the rows of one of them have changed. */
async function after(name: string, change: (rows: readonly Row[]) => readonly Row[]): Promise<string> {
    const edit = (file: TableFile): TableFile =>
        file.name === name ? { ...file, table: { ...file.table, rows: change(file.table.rows as Row[]) } } : file;
    try {
        return releasedIds((await readTables()).map(edit)).get(`content/released/${name}.json`)!;
    } catch (error) {
        return (error as Error).message;
    }
}

test('an id that is out in the world keeps its sense; new rows join the list', async () => {
    const week = (rows: readonly Row[]) => rows.map((row) => (row.id === 6 ? { ...row, heroid: 640001 } : row));
    expect(await after('heroComingActivity', week)).toContain(
        'content/ref/heroComingActivity.ts, row 6 1: players know it as "210107 传奇档案", and it is "640001 晏归" now',
    );
    // Each id passes to the row before it in the list, and the last row falls back to 1, so known
    // ids get another sense.
    const renumbered = (rows: readonly Row[]) => rows.map((row, i) => ({ ...row, id: rows[i + 1]?.id ?? 1 }));
    expect(await after('pieceTask', renumbered)).toContain('row 1205102: players know it as "打开#个宝箱"');
    expect(await after('pieceTask', (rows) => rows.slice(1))).toContain('and it is gone');
    // The new row stands first, since ids are compared and places are not. `senseOf` makes its 7 a
    // "#".
    const more = (rows: readonly Row[]) => [{ ...rows[0], id: 1_205_199, detail: '睡7个小时' }, ...rows];
    expect(JSON.parse(await after('pieceTask', more))).toMatchObject({
        1205101: '用机枪击中丧尸#次',
        1205199: '睡#个小时',
    });
});
