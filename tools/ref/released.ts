import { existsSync, readFileSync } from 'node:fs';
import { goodsKinds, goodsType } from '#app/ref/goodsRules';
import { ContentError } from '#tools/content/ContentError';
import type { TableFile } from './readTables';

const FOLDER = 'content/released';

/**
 * What the ids in players' records stand for: a list for each table that says so, file to its text. New rows join it, but an id
 * that is out in the world never gets another sense.
 */
export function releasedIds(files: readonly TableFile[]): Map<string, string> {
    const problems: string[] = [];
    const lists = new Map<string, string>();
    for (const { name, path, table } of files) {
        const list = `${FOLDER}/${name}.json`;
        const now = sensesOf(table);
        const before = existsSync(list) ? (JSON.parse(readFileSync(list, 'utf8')) as Record<string, string>) : {};
        const changed = Object.entries(before).filter(([id, sense]) => now[id] !== sense);
        for (const [id, sense] of changed) {
            const became = now[id] === undefined ? 'is gone' : `is "${inWords(now[id], files)}" now`;
            problems.push(`${path}, row ${id}: players know it as "${inWords(sense, files)}", and it ${became}`);
        }
        if (changed.length)
            problems.push(
                `Give new rows ids of their own; where ids follow from the place, add them at the end. What is still the same: correct it in ${list}`,
            );
        if (typeof table.standsFor === 'object') lists.set(list, `${JSON.stringify(now, null, 4)}\n`);
    }
    if (problems.length) throw new ContentError(problems);
    return lists;
}

function sensesOf({ standsFor, key = [], rows }: TableFile['table']): Readonly<Record<string, string>> {
    if (typeof standsFor !== 'object') return {};
    if (!isColumns(standsFor)) return standsFor;
    const cells = (row: object, columns: readonly string[]) => columns.map((column): unknown => row[column as never]);
    return Object.fromEntries(
        rows.map((row) => [cells(row, key).join(' '), cells(row, standsFor).map(senseOf).join(' ')]),
    );
}

const isColumns = (value: object): value is readonly string[] => Array.isArray(value);

/**
 * Amounts may change: goods count by their ids, bonuses by what they raise for whom, conditions by their kinds, and sentences
 * without their numbers.
 */
function senseOf(value: unknown): string {
    if (Array.isArray(value)) return value.map(senseOf).join('+');
    if (typeof value === 'string') return /^\w+$/.test(value) ? value : value.replace(/\d+/g, '#');
    const { resId, attribute, type } = value as { resId?: number; attribute?: number; type?: number };
    if (attribute) return [attribute, type ?? []].flat().join('/');
    return String(resId ?? type ?? value);
}

/** Beside the ids of goods stand their names. */
const inWords = (sense: string, files: readonly TableFile[]): string =>
    sense.replace(/\b\d{6,}\b/g, (id) => `${id} ${nameOf(Number(id), files) ?? ''}`.trim());

interface Named {
    readonly key?: string;
    readonly fragmentFormula?: number;
    readonly resId?: number;
    readonly name?: string;
}

function nameOf(id: number, files: readonly TableFile[]): string | undefined {
    const rowsOf = (table?: string): readonly Named[] => files.find(({ name }) => name === table)?.table.rows ?? [];
    const { table, offset } = goodsKinds[goodsType(id)] ?? {};
    const below = rowsOf('idConfig').find(({ key }) => key === offset)?.fragmentFormula ?? 0;
    return rowsOf(table).find(({ resId }) => resId === id - below)?.name;
}
