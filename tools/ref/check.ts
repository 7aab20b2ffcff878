import { problems } from './kinds';
import type { Known } from './Known';
import type { TableFile } from './readTables';

/** Whatever is wrong in the tables, one line each. Nothing at run time would tell: a missing row only shows as a blank. */
export function check(files: readonly TableFile[], known: Known): string[] {
    return files.flatMap((file) => [...problemsIn(file, known)].map((problem) => `${file.path}, ${problem}`));
}

function* problemsIn({ table }: TableFile, known: Known): Iterable<string> {
    const { key = [], columns, rows } = table;
    const seen = new Set<string>();
    for (const [at, row] of rows.entries()) {
        const id = key.map((column) => JSON.stringify(row[column as never])).join(', ');
        const place = `row ${id || at + 1}`;
        if (id && seen.has(id)) yield `${place}: stands there twice`;
        seen.add(id);
        for (const problem of problems(columns, row, known)) yield `${place}, ${problem}`;
    }
}
