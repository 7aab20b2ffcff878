/*
 * Writes a TypeScript declaration file from the packed layouts, with one member of the `Layouts`
 * interface for each address. `typeOf` builds that member out of the component's kids, controllers
 * and motions, and `classOf` picks the class for a kid. The members are sorted before writing, so
 * the order of the map doesn't affect the file.
 */
import type { PackedCom, PackedKid } from '#platform/ui/packed';
import { writeWhole } from '#tools/content/writeWhole';

/** Where the compiler finds them; not kept in the repository. */
const FILE = 'build/types/layouts.ts';

/** The kit's classes for the parts of layouts, and the files that they come from. */
const CLASSES: Record<Exclude<PackedKid['t'], 'use' | 'list'>, string> = {
    text: 'text/Text',
    input: 'text/Input',
    image: 'Picture',
    loader: 'Loader',
    clip: 'Clip',
    shape: 'Shape',
    group: 'Group',
};

/**
 * `matchAll` throws without the `g` flag. Empty braces don't match, as a name needs at least one
 * character.
 */
const VARIABLE = /\{([^{}]+)\}/g;

/** Tells the compiler the names in all layouts: a misspelt child, controller or page then doesn't compile. */
export async function writeLayoutTypes(layouts: ReadonlyMap<string, { com: PackedCom }>): Promise<void> {
    // `CLASSES` leaves out lists because `classOf` gives them a type argument, but their class has
    // to be imported all the same.
    const imports = Object.values({ ...CLASSES, list: 'list/List' }).map(
        (path) => `import type { ${className(path)} } from '#platform/ui/${path}';`,
    );
    const members = [...layouts].map(([address, { com }]) => `        ${quoted(address)}: ${typeOf(com)};`);
    await writeWhole(
        FILE,
        [
            '/* Made from content/ui/ with the content. */',
            ...imports,
            "import type { Built, Use } from '#platform/ui/layouts';",
            "declare module '#platform/ui/layouts' {",
            '    interface Layouts {',
            ...members.toSorted(),
            '    }',
            '}\n',
        ].join('\n'),
    );
}

function typeOf({ as, kids, pages = [], motions = {}, looks = [] }: PackedCom): string {
    const typeOfKid = (kid: PackedKid, i: number): string => {
        // Whoever uses the component gives it another title.
        if (kid.t !== 'text' || kid.n === 'title') return classOf(kid);
        // `child` is an index into all kids, so `i` must be counted before those without a name
        // are dropped. A text "{a}" that reads "{a}/{b}" on another page becomes `Text<"a" |
        // "b">`.
        const texts = looks.flatMap(([, child, look, values]) => (child === i && look === 'text' ? values : []));
        const names = [kid.text, ...texts].flatMap((text) =>
            [...String(text).matchAll(VARIABLE)].map(([, name]) => name!),
        );
        return `Text<${oneOf([...new Set(names)])}>`;
    };
    // Kids without a name are left out, since there is nothing to ask for them by.
    const children = kids.flatMap((kid, i) => (kid.n ? `${quoted(kid.n)}: ${typeOfKid(kid, i)}` : []));
    const controllers = pages.map(([name, names]) => `${quoted(name)}: ${oneOf(names)}`);
    return `{ as: '${as}'; kids: { ${children.join('; ')} }; pages: { ${controllers.join('; ')} }; motions: ${oneOf(Object.keys(motions))} }`;
}

function classOf(kid: PackedKid): string {
    if (kid.t === 'use') return `Use<${quoted(kid.of)}>`;
    if (kid.t === 'list') return kid.item ? `List<Built<${quoted(kid.item)}>>` : 'List';
    return className(CLASSES[kid.t]);
}

const className = (path: string): string => path.slice(path.lastIndexOf('/') + 1);
/**
 * JSON's quoting also makes valid keys and literal types of names with quotes, dots or Chinese
 * characters.
 */
const quoted = (text: string): string => JSON.stringify(text);
/**
 * An empty list gives `never`, so a text without variables becomes `Text<never>`.
 */
const oneOf = (names: readonly string[]): string => names.map(quoted).join(' | ') || 'never';
