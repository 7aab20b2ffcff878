import { Com } from './Com';
import { List } from './list/List';
import type { Obj } from './Obj';

/**
 * Finds an object by its path, the one language of tests, console and tutorial: child names joined by dots; a number
 * counts the rows of a list from 1 at the top. A row outside the view is scrolled in first.
 */
export function find(from: Com, path: string): Obj | undefined {
    let at: Obj | undefined = from;
    const parts = path.split('.').filter(Boolean);
    for (let i = 0; at && i < parts.length; i++) {
        const part = parts[i]!;
        if (!(at instanceof Com)) return undefined;
        if (at instanceof List && /^\d+$/.test(part)) at = rowOf(at, Number(part) - 1);
        else at = at.getChild(part);
    }
    return at;
}

function rowOf(list: List, index: number): Obj | undefined {
    if (index < 0 || index >= list.itemCount) return undefined;
    list.scrollToView(index);
    return list.itemOf(index);
}
