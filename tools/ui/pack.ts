/*
 * Turns the markup of one component into the data that the kit builds it from. The tree is checked
 * before a layout exists; then `Children` and `Answers` derive the kids, looks and moves from that
 * one layout, and the places are checked last. Problems gather in the tree and are thrown at two
 * points, so nothing is returned while any are left.
 */
import type { PackedCom } from '#platform/ui/packed';
import { Answers } from './Answers';
import { checkTree } from './check';
import { checkPlaces } from './checkPlaces';
import { Children } from './Children';
import { Layout } from './Layout';
import type { Library } from './Library';
import type { Element } from './markup';
import { contentSize } from './sizes';
import { Tree } from './Tree';

export interface PackedLayout {
    com: PackedCom;
    /** Picture files by the name of the loader that shows them. */
    files: Record<string, string>;
}

/** Lays a component out, tries its pages and sizes, and gives what the kit builds it from. */
export function packLayout(element: Element, packageName: string, library: Library): PackedLayout {
    const tree = new Tree(element);
    checkTree(tree, library);
    tree.throwProblems();
    const layout = new Layout(tree, (box, attributes, room) => contentSize(library, box, attributes, room));
    try {
        const { root, controllers } = tree;
        const children = new Children(tree, layout, packageName, library);
        const { moves } = new Answers(tree, layout, [children.self, ...children.all], children.causes());
        // The first box is the root, and its size with every controller on page 0 becomes the size
        // of the component.
        const [, , w, h] = layout.solve(controllers.map(() => 0))[0]!;
        // A background makes the component opaque unless the markup says otherwise: the default
        // applies to undefined alone, so an explicit false stays.
        const {
            bg,
            motions,
            opaque = bg ? true : undefined,
            mode,
            sound,
            selectedBy,
            min,
            max,
            value,
            whole,
        } = root.attributes;
        // Empty lists become undefined, so that the packed data holds no empty `pages`, `moves` or
        // `looks`.
        const some = <T>(list: T[]): T[] | undefined => (list.length ? list : undefined);
        const com: PackedCom = {
            as: root.type as PackedCom['as'],
            w,
            h,
            pages: some(controllers),
            opaque,
            mode,
            sound,
            selectedBy,
            min,
            max,
            value,
            whole,
            kids: children.kids(),
            moves: some(moves),
            looks: some(children.looks()),
            motions,
        };
        checkPlaces(tree, layout);
        tree.throwProblems();
        return { com, files: children.files };
    } finally {
        // Also runs when a check throws; until then `children`, `Answers` and `checkPlaces` need
        // the layout.
        layout.free();
    }
}
