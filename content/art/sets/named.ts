import type { Drawing, Pictures } from '#tools/ui/drawing';
import { resized } from '../resized';

const SMALL = 80;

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
    tables: readonly { rows: readonly object[] }[],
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
