import { Stage } from '../stage/Stage';
import type { Com } from './Com';
import { find } from './find';
import type { Obj } from './Obj';

interface Place {
    x: number;
    y: number;
    width: number;
    height: number;
    shown: boolean;
}

/** What people at the console and browser tests ask the page. Paths are those of `find`. */
export const probe = {
    /** Where a path begins; the program may know names for its screens. */
    resolve: (path: string): Obj | undefined => find(Stage.current.root, path),

    /** The rectangle of an object, given by its path or itself, in pixels of the page, and whether it can be seen. */
    at(target: string | Obj): Place | undefined {
        const obj = typeof target === 'string' ? probe.resolve(target) : target;
        if (!obj) return undefined;
        const { pageScale } = Stage.current;
        const from = obj.localToGlobal();
        const to = obj.localToGlobal(obj.width, obj.height);
        let shown = true;
        for (let one: Obj | undefined = obj; one; one = one.parent) shown &&= one.shown && one.alpha > 0;
        return {
            x: from.x * pageScale,
            y: from.y * pageScale,
            width: (to.x - from.x) * pageScale,
            height: (to.y - from.y) * pageScale,
            shown,
        };
    },

    text: (path: string): string | undefined => (probe.resolve(path) as { text?: string } | undefined)?.text,

    /** The page of a controller: its name is the last part of the path. */
    page(path: string): string | undefined {
        const end = Math.max(path.lastIndexOf('.'), path.lastIndexOf('/'));
        const owner = end < 0 ? Stage.current.root : (probe.resolve(path.slice(0, end)) as Com | undefined);
        return owner?.getSelectedPage(path.slice(end + 1));
    },
};
