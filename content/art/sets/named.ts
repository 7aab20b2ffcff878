import type { Drawing, Pictures } from '#tools/ui/drawing';
import type { Sources } from '#tools/ui/readSources';
import { resized } from '../resized';

const SMALL = 80;

interface Table {
    rows: readonly object[];
}

/** The texts of a row that begin with `home`, without it. */
function* namesIn(value: unknown, home: string): Iterable<string> {
    if (typeof value === 'string' && value.startsWith(home)) yield value.slice(home.length);
    else if (typeof value === 'object' && value) for (const part of Object.values(value)) yield* namesIn(part, home);
}

/**
 * Draws whatever tables call "ui://<package>/...", each picture from the parts of its name, which "_" separates.
 * A last part "小" asks for the same picture in the size of small slots.
 */
export function drawNamed(
    packageName: string,
    tables: readonly Table[],
    draw: (...parts: string[]) => Drawing,
): Pictures {
    const names = new Set(tables.flatMap(({ rows }) => [...namesIn(rows, `ui://${packageName}/`)]));
    return Object.fromEntries(
        [...names].map((name) => {
            const parts = name.split('_');
            const isSmall = parts.at(-1) === '小';
            if (isSmall) parts.pop();
            return [name, () => (isSmall ? resized(draw(...parts), SMALL) : draw(...parts))];
        }),
    );
}

/**
 * The same for all packages "<start>_...". Players load a package as a whole, and anew when one of its pictures has changed:
 * so tables put together there what is shown together.
 */
export function drawPackages(
    start: string,
    tables: readonly Table[],
    draw: (...parts: string[]) => Drawing,
): [string, Sources][] {
    const names = tables.flatMap(({ rows }) => [...namesIn(rows, `ui://${start}_`)]);
    const packages = new Set(names.map((name) => `${start}_${name.split('/')[0]}`));
    return [...packages].map((name) => [name, { layouts: new Map(), pictures: drawNamed(name, tables, draw) }]);
}
