/*
 * Goes over the boxes of one layout twice and hands what it finds to `tree.refuse`, together with
 * the box concerned. The first pass looks at each box by itself: its place in the tree, its name,
 * its size, and the words in its attributes, on the base page as well as in each change. Meanwhile
 * it fills a map of named boxes. The second pass follows references by name, from holes and motion
 * steps, so it can start only when that map is complete. What a layout names outside itself is
 * looked up in the library, the theme or the table of sounds.
 */
import audio from '#content/ref/audio';
import { colors, textSizes } from '#content/ui/theme';
import type { PackedCom, Step } from '#platform/ui/packed';
import { readMarkup } from '#platform/ui/text/markup';
import { lookOf } from './Children';
import { ownSizes, PLACES } from './Layout';
import { SKINS, type Library } from './Library';
import type { ElementType } from './markup';
import { openTag } from './openTag';
import type { Attributes, Box, Tree } from './Tree';

const ROOTS: ElementType[] = ['com', 'button', 'bar', 'slider'];
/**
 * `list` may hold children but can't be a root; `checkParent` puts further limits on what stands
 * in it.
 */
const HOLDERS: ElementType[] = [...ROOTS, 'row', 'column', 'box', 'list'];
type Refuse = (problem: string) => void;

/** Refuses what would be a silent blank in the game. */
export function checkTree(tree: Tree, library: Library): void {
    // Filled by `checkName` during the first pass and only read in the second.
    const named = new Map<string, Box>();
    for (const box of tree.boxes) {
        const refuse = (problem: string): void => tree.refuse(box, problem);
        const { type, attributes, changes } = box;
        checkParent(box, refuse);
        if (attributes.name !== undefined) checkName(box, named, refuse);
        if (attributes.picks) tree.onePage(box, attributes.picks);
        checkSize(box, refuse);
        // A change holds only the attributes that differ, so each set is checked on its own: a
        // wrong colour that shows on one page is found as well. `of` is taken from the base
        // attributes for all of them.
        for (const values of [attributes, ...changes.map((change) => change.attributes)]) {
            checkWords(type, values, library, refuse);
            if (type === 'use') checkUse(attributes.of, values, library, refuse);
        }
        // Only looks, places and `bg` may differ from page to page; any other attribute in a
        // change is refused by its name.
        for (const name of changes.flatMap((change) => Object.keys(change.attributes))) {
            if (!lookOf(name) && !PLACES.includes(name) && name !== 'bg')
                refuse(`\`${name}\` can't change with the pages`);
        }
    }
    // A hole or a step may name a box that stands further down in the layout, so this can't be
    // joined with the loop above.
    for (const box of tree.boxes) {
        const { hole, selectedBy, motions } = box.attributes;
        // The lookup uses the plain name, while boxes directly in a list are kept under a key with
        // a number in front.
        if (hole && !named.has(hole)) tree.refuse(box, `there is no child "${hole}"`);
        if (selectedBy && !tree.controllers.some(([name]) => name === selectedBy))
            tree.refuse(box, `there is no controller "${selectedBy}"`);
        for (const [name, steps] of Object.entries<Step[]>(motions ?? {})) {
            for (const step of steps)
                checkStep(step, tree, named, library, (problem) => tree.refuse(box, `motion "${name}": ${problem}`));
        }
    }
}

function checkParent({ type, parent, attributes, changes, children }: Box, refuse: Refuse): void {
    if (!parent && !ROOTS.includes(type)) refuse(`a component begins with one of ${ROOTS.join(', ')}`);
    if (parent && ROOTS.includes(type)) refuse('only the outermost element can be this');
    if (children.length && !HOLDERS.includes(type)) refuse('nothing can stand inside it');
    // `jsx` turns loose letters inside any element into its `text` attribute, so letters written
    // straight into a row turn up here.
    if (attributes.text !== undefined && type !== 'text') refuse(`letters outside of a text: "${attributes.text}"`);
    // From here on only the direct children of a list are concerned; the root, having no parent,
    // leaves here too.
    if (parent?.type !== 'list') return;
    if (type !== 'use') refuse('the rows of a list are other components');
    if (attributes.when || changes.length) refuse('the rows of a list have no pages');
}

function checkName(box: Box, named: Map<string, Box>, refuse: Refuse): void {
    const { name } = box.attributes;
    if (name.indexOf('.') > 0) refuse('a name with a dot would be read as a path');
    // Rows of different lists may share a name. In a list with index 3 the name `a` becomes the
    // key `3.a`, which clashes only with another `a` in the same list.
    const key = box.parent?.type === 'list' ? `${box.parent.index}.${name}` : name;
    if (named.has(key)) refuse('another child has this name');
    named.set(key, box);
}

function checkSize(box: Box, refuse: Refuse): void {
    const { type, attributes, parent, changes } = box;
    if (!parent || (type !== 'text' && type !== 'use')) return;
    const own = ownSizes(box, attributes, parent.attributes);
    if (attributes.wrap && !attributes.maxW && own & 1) refuse('`wrap` needs a width: `w`, `maxW` or `grow`');
    // Each change is laid over the base attributes first, since alone it would seem to lack every
    // size that it merely leaves as it was.
    if (changes.some((change) => ownSizes(box, { ...attributes, ...change.attributes }, parent.attributes) !== own)) {
        refuse('has a fixed size on some pages only; give it one on all');
    }
}

/** Sizes, colours, skins and addresses. */
function checkWords(type: ElementType, attributes: Attributes, library: Library, refuse: Refuse): void {
    const { size, bg, src, rich, text, sound } = attributes;
    if (sound !== undefined && sound !== 'none' && !audio.rows.some(({ key }) => key === sound))
        refuse(`there is no sound "${sound}"`);
    if (size !== undefined && !textSizes.includes(size))
        refuse(`there is no text size ${size}, only ${textSizes.join(', ')}`);
    // Colours given as numbers pass; only names have to be in the theme.
    for (const color of [attributes.color, attributes.tint, attributes.fill, attributes.line]) {
        if (typeof color === 'string' && !(color in colors)) refuse(`there is no colour "${color}"`);
    }
    if (bg !== undefined && !library.kindOf(SKINS + bg)) refuse(`there is no skin "${bg}"`);
    // An address that is undefined or empty passes, so optional attributes can be handed over
    // without a test. With several kinds one match is enough, and the message joins them with
    // "or".
    const need = (address: string | undefined, ...kinds: ReturnType<Library['kindOf']>[]): void => {
        if (address && !kinds.includes(library.kindOf(address))) refuse(`there is no ${kinds.join(' or ')} ${address}`);
    };
    need(attributes.of, 'component');
    need(attributes.item, 'component');
    need(attributes.font, 'font');
    need(attributes.icon, 'image', 'movieclip', 'component');
    if (rich) {
        // `openTag` gives the message itself, or something falsy when there is nothing to report.
        const open = openTag(text ?? '');
        if (open) refuse(open);
        for (const run of readMarkup(text ?? '').runs) need(run.src, 'image', 'movieclip');
    }
    // Without a `src` this branch is taken too, and `need` then lets it pass. A clip accepts only
    // a movieclip, an image only an image, and other types accept either of them or a component.
    if (!src?.startsWith('file:'))
        need(
            src,
            ...(type === 'clip'
                ? (['movieclip'] as const)
                : type === 'image'
                  ? (['image'] as const)
                  : (['image', 'movieclip', 'component'] as const)),
        );
    else if (!library.hasFile(src.slice('file:'.length))) refuse(`there is no picture ${src}`);
    else if (attributes.name) refuse('a loader with a `file:` has no name of its own');
}

/** What a layout tells the component that it uses. */
function checkUse(of: string, { title, icon, pages }: Attributes, library: Library, refuse: Refuse): void {
    // `checkWords` has already refused an `of` that isn't a component; leaving here avoids a
    // second message and asking the library for a component that it doesn't have.
    if (library.kindOf(of) !== 'component') return;
    const com = library.component(of);
    if (title !== undefined && !com.hasTitle) refuse(`${of} has no child "title"`);
    if (icon !== undefined && !com.hasIcon) refuse(`${of} has no child "icon"`);
    checkPages(pages, com, refuse);
}

function checkPages(
    pages: Record<string, string> | undefined,
    com: { pages?: PackedCom['pages'] },
    refuse: Refuse,
): void {
    for (const [name, page] of Object.entries(pages ?? {})) {
        const controller = com.pages?.find(([one]) => one === name);
        if (!controller) refuse(`there is no controller "${name}"`);
        else if (!controller[1].includes(page)) refuse(`controller "${name}" has no page "${page}"`);
    }
}

function checkStep(
    { of, pages, motion }: Step,
    tree: Tree,
    named: Map<string, Box>,
    library: Library,
    refuse: Refuse,
): void {
    // A step without `of` is about the layout itself, so its pages and motions are looked up in
    // this tree and not in the library.
    const box = of === undefined ? tree.root : named.get(of);
    if (!box) return refuse(`there is no child "${of}"`);
    // Stays undefined for a box that isn't a used component. Such a box has neither controllers
    // nor motions, so a step that names one for it is refused below.
    const com =
        box.type === 'use' && library.kindOf(box.attributes.of) === 'component'
            ? library.component(box.attributes.of)
            : undefined;
    if (pages) checkPages(pages, of === undefined ? { pages: tree.controllers } : (com ?? {}), refuse);
    const motions = of === undefined ? Object.keys(tree.root.attributes.motions) : (com?.motions ?? []);
    if (motion !== undefined && !motions.includes(motion)) refuse(`there is no motion "${motion}"`);
}
