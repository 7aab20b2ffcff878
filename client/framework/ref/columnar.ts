/** The form in which most tables are packed: names of columns and repeated texts stand in it once. */
export interface Columnar {
    c: 1;
    /** The columns; those that some rows lack stand last. */
    k: string[];
    /** Texts that fill more than one cell; each such cell says ">}" and a place in this list. */
    sv?: string[];
    /** The cells of each row, up to its last one that holds something. */
    v: unknown[][];
}

export type Rows = readonly Record<string, unknown>[];

const SHARED = '>}';

export function unpack({ k, sv = [], v }: Columnar): Rows {
    return v.map((cells) => {
        const row: Record<string, unknown> = {};
        for (let i = 0; i < cells.length; i++) {
            const cell = cells[i];
            if (cell === null) continue;
            const isShared = typeof cell === 'string' && cell.startsWith(SHARED);
            row[k[i]!] = isShared ? sv[Number(cell.slice(SHARED.length))] : cell;
        }
        return row;
    });
}

export function pack(rows: Rows): Columnar {
    const filled = (column: string) => rows.every((row) => row[column] !== undefined);
    const columns = [...new Set(rows.flatMap((row) => Object.keys(row).filter((column) => row[column] !== undefined)))];
    const sorted = columns.toSorted();
    const k = [...sorted.filter(filled), ...sorted.filter((column) => !filled(column))];

    const sv = sharedTexts(rows.flatMap(Object.values));
    const places = new Map<unknown, string>(sv.map((text, i) => [text, SHARED + i]));
    const v = rows.map((row) => {
        const last = k.findLastIndex((column) => row[column] !== undefined);
        return k.slice(0, last + 1).map((column) => places.get(row[column]) ?? row[column] ?? null);
    });
    return { c: 1, k, ...(sv.length && { sv }), v };
}

/** The most used first, since their places are the shortest. A text that looks like a place is always among them: alone in its cell it would be read as one. */
function sharedTexts(cells: unknown[]): string[] {
    const uses = new Map<string, number>();
    for (const cell of cells) {
        if (typeof cell === 'string' && cell.length > 1) uses.set(cell, (uses.get(cell) ?? 0) + 1);
    }
    const shared = [...uses].filter(([text, count]) => count > 1 || text.startsWith(SHARED));
    return shared.toSorted((a, b) => b[1] - a[1]).map(([text]) => text);
}
