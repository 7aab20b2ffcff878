import type { PackedCom } from '#platform/ui/packed';
import { Answers } from './Answers';
import { checkTree } from './check';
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
        const [, , w, h] = layout.solve(controllers.map(() => 0))[0]!;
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
        const some = <T>(list: T[]): T[] | undefined => (list.length ? list : undefined);
        const com: PackedCom = {
            ...{ as: root.type as PackedCom['as'], w, h, pages: some(controllers), opaque },
            ...{ mode, sound, selectedBy, min, max, value, whole },
            kids: children.kids(),
            ...{ moves: some(moves), looks: some(children.looks()), motions },
        };
        checkExtent(tree, layout);
        tree.throwProblems();
        return { com, files: children.files };
    } finally {
        layout.free();
    }
}

/** What has no extent was forgotten, unless the layout says 0. */
function checkExtent(tree: Tree, layout: Layout): void {
    for (const box of tree.boxes) {
        const { type, attributes, children } = box;
        const fromContent = (type === 'text' || type === 'use') && !attributes.grow;
        if (!box.parent || children.length || fromContent || ['row', 'column', 'box'].includes(type)) continue;
        const [, , w, h] = layout.solve(tree.firstShown(box)!)[box.index]!;
        if (!w && attributes.w !== 0) tree.refuse(box, 'has no width: it needs `w`, or room to `grow` or stretch in');
        if (!h && attributes.h !== 0) tree.refuse(box, 'has no height: it needs `h`, or room to `grow` or stretch in');
    }
}
