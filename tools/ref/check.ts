import { int, problems } from './kinds';
import type { Known } from './Known';
import type { TableFile } from './readTables';

/** Whatever is wrong in the tables, one line each. Nothing at run time would tell: a missing row only shows as a blank. */
export function check(files: readonly TableFile[], known: Known): string[] {
    return files.flatMap((file) => [...problemsIn(file, known)].map((problem) => `${file.path}, ${problem}`));
}

/** Keys that say how far something is, in tables that need not say it. */
const STEPS = /^(level|grade|star|quality)$/;

function* problemsIn({ table }: TableFile, known: Known): Iterable<string> {
    const { key = [], columns, rows, standsFor } = table;
    const [id = ''] = key;
    if (rows.length && !standsFor && columns[id] === int && !STEPS.test(id))
        yield `${id}: do players' records hold it? Say in standsFor which columns tell what it means; or 'progress', or 'nothing'`;
    const seen = new Set<string>();
    for (const [at, row] of rows.entries()) {
        const name = key.map((column) => JSON.stringify(row[column as never])).join(', ');
        const place = `row ${name || at + 1}`;
        if (name && seen.has(name)) yield `${place}: stands there twice`;
        seen.add(name);
        for (const problem of problems(columns, row, known)) yield `${place}, ${problem}`;
    }
    if (standsFor === 'progress' || /^(level|grade)$/.test(key.at(-1) ?? '')) yield* gaps(key, rows);
}

/** What rises level by level rises in equal steps; whoever reached a missing one would find nothing. */
function* gaps(key: readonly string[], rows: readonly object[]): Iterable<string> {
    const levels = new Map<string, number[]>();
    for (const row of rows) {
        const [level, ...owner] = key.map((column) => row[column as never] as number).toReversed();
        const id = owner.toReversed().join(', ');
        levels.set(id, [...(levels.get(id) ?? []), level!]);
    }
    for (const [owner, unsorted] of levels) {
        const [first = 0, ...rest] = [...new Set(unsorted)].toSorted((a, b) => a - b);
        const step = rest[0]! - first;
        const at = rest.findIndex((level, i) => level !== first + (i + 1) * step);
        const place = owner ? `row ${owner}, ` : '';
        if (at >= 0) yield `${place}${key.at(-1)} ${rest[at]}: there is no ${first + (at + 1) * step} before it`;
    }
}
