import { colors } from '#content/ui/theme';
import { SELF, type Look, type LookAttribute, type PackedKid, type UseKid } from '#platform/ui/packed';
import type { Cause, Target } from './Answers';
import { type Layout, ownSizes } from './Layout';
import { SKINS, type Library } from './Library';
import { TEXT_SIZE, variableSizes } from './sizes';
import type { Attributes, Box, Tree } from './Tree';

const LOOKS = 'alpha scale rotation grayed touchable order color size text src title icon pages value'.split(' ');
const GROUP_LOOKS = ['alpha', 'grayed', 'touchable', 'hidden'];
/** Attributes that the build has done with. */
const DONE = new Set('name when keep on push w h grow self at left right top bottom picks hole fixed'.split(' '));

/** Large enough to show what a wide window does; a text seldom grows by more than some letters. */
const FROM_OUTSIDE = 100;
const FROM_INSIDE = 10;

/** The attribute of a packed child that a page may change, if it is one. */
export function lookOf(name: string): LookAttribute | undefined {
    const look = name === 'tint' ? 'color' : name;
    return LOOKS.includes(look) ? (look as LookAttribute) : undefined;
}

const isFlow = ({ type }: Box): boolean => type === 'row' || type === 'column' || type === 'box';

/** The children of a packed component: which elements become one, and what is packed of each. */
export class Children {
    /** In drawing order. An element with a skin has two: the picture and, if there is more to it, itself. */
    readonly all: Target[] = [];
    /** The component itself, which may move, too. */
    readonly self: Target;
    /** Picture files by the name of the loader that shows them. */
    readonly files: Record<string, string> = {};

    constructor(
        private readonly tree: Tree,
        private readonly layout: Layout,
        private readonly packageName: string,
        private readonly library: Library,
    ) {
        this.self = { kid: SELF, box: tree.root, itself: true };
        for (const box of tree.boxes) {
            if (box.parent?.type === 'list') continue;
            const has = (names: string[]): boolean =>
                [box, ...box.changes].some(({ attributes }) => names.some((name) => attributes[name] !== undefined));
            if (has(['bg'])) this.add(box, false);
            if (box.parent && (!isFlow(box) || has(['name', ...GROUP_LOOKS]))) this.add(box, true);
        }
    }

    private add(box: Box, itself: boolean): void {
        this.all.push({ kid: this.all.length, box, itself });
    }

    causes(): Cause[] {
        const { root } = this.tree;
        const causes: Cause[] = [
            { key: 'W', box: root, dw: FROM_OUTSIDE, dh: 0 },
            { key: 'H', box: root, dw: 0, dh: FROM_OUTSIDE },
        ];
        for (const { kid, box, itself } of this.all) {
            const free = itself ? this.freeSizes(box) : 0;
            if (free & 1) causes.push({ key: `w${kid}`, box, dw: FROM_INSIDE, dh: 0 });
            if (free & 2) causes.push({ key: `h${kid}`, box, dw: 0, dh: FROM_INSIDE });
        }
        return causes;
    }

    private freeSizes(box: Box): number {
        const pages = this.tree.firstShown(box)!;
        const own = ownSizes(box, this.tree.attributesOn(box, pages), this.tree.attributesOn(box.parent!, pages));
        return (own & variableSizes(this.library, box)) | (box.attributes.push || this.isInDialog(box) ? 2 : 0);
    }

    /** A dialog is as tall as what is in it: on phones held sideways its lists get lower, and it with them. */
    private isInDialog({ type, attributes }: Box): boolean {
        const { bg, h } = this.tree.root.attributes;
        return (
            type === 'list' &&
            bg === 'dialog' &&
            h === undefined &&
            attributes.h !== undefined &&
            attributes.dir !== 'row'
        );
    }

    kids(): PackedKid[] {
        return this.all.map((child) => {
            if (!child.itself) return this.skin(child.box);
            return isFlow(child.box) ? this.group(child.box) : this.leaf(child);
        });
    }

    private skin(box: Box): PackedKid {
        const bg = box.attributes.bg ?? box.changes.find(({ attributes }) => attributes.bg)!.attributes.bg;
        return { t: 'image', ...this.place(box), src: SKINS + bg };
    }

    private group(box: Box): PackedKid {
        const looks = Object.entries(box.attributes).filter(([name]) => GROUP_LOOKS.includes(name));
        return { t: 'group', ...this.base(box), ...Object.fromEntries(looks), members: this.members(box) };
    }

    private leaf({ kid, box }: Target): PackedKid {
        const { type, attributes, children } = box;
        const packed = { t: type, ...this.base(box), ...this.own(box) } as PackedKid;
        if (packed.t === 'text' && this.isSample(box)) packed.sample = true;
        else if (packed.t === 'loader' && packed.src?.startsWith('file:')) {
            packed.n = this.freeName(kid);
            this.files[packed.n] = packed.src.slice('file:'.length);
            delete packed.src;
        } else if (packed.t === 'shape') {
            if (packed.line !== undefined) packed.lineSize ??= 2;
            if (attributes.hole) packed.hole = this.all.find((one) => one.box.attributes.name === attributes.hole)!.kid;
        } else if (packed.t === 'use') {
            if (attributes.picks) packed.picks = this.tree.onePage(box, attributes.picks)!;
            const pages = this.pagesOf(box);
            if (Object.keys(pages).length) packed.pages = pages;
        } else if (packed.t === 'list') {
            if (children.length) packed.kids = children.map((row) => this.row(row, packed));
        }
        return packed;
    }

    /** Code fills whatever has a name, unless the pages do, or the layout says that its words stay. */
    private isSample({ attributes: { name, text, fixed }, changes }: Box): boolean {
        return !!name && !!text && !fixed && !changes.some(({ attributes }) => attributes.text !== undefined);
    }

    /** Whatever turns to another page with the pages around it also has one to come back to: its first, unless told otherwise. */
    private pagesOf({ attributes, changes }: Box): Record<string, string> {
        const changed = changes.flatMap((change) => Object.keys(change.attributes.pages ?? {}));
        const all = this.library.component(attributes.of).pages ?? [];
        const first = all.filter(([name]) => changed.includes(name)).map(([name, [page]]) => [name, page!]);
        return { ...Object.fromEntries(first), ...attributes.pages };
    }

    private row(box: Box, list: { x: number; y: number }): UseKid {
        const { x, y, ...size } = this.place(box);
        return { t: 'use', n: box.attributes.name, x: x - list.x, y: y - list.y, ...size, ...this.own(box) } as UseKid;
    }

    private base(box: Box): { n?: string; x: number; y: number; w: number; h: number; auto?: 1 | 2 | 3 } {
        const { name } = box.attributes;
        const auto = this.freeSizes(box) as 0 | 1 | 2 | 3;
        return { ...(name !== undefined && { n: name }), ...this.place(box), ...(auto && { auto }) };
    }

    private place(box: Box): { x: number; y: number; w: number; h: number } {
        const place = this.layout.solve(this.tree.firstShown(box)!)[box.index]!;
        const [x, y, w, h] = place.map((value) => Math.round(value * 100) / 100) as [number, number, number, number];
        return { x, y, w, h };
    }

    private own({ type, attributes }: Box): Attributes {
        const defaults = { text: { text: '', size: TEXT_SIZE }, input: { size: TEXT_SIZE }, list: { dir: 'column' } }[
            type as string
        ];
        const own = Object.entries({ ...defaults, ...attributes }).filter(([name]) => !DONE.has(name));
        return Object.fromEntries(own.map(([name, value]) => [lookOf(name) ?? name, this.value(name, value)]));
    }

    private value(name: string, value: any): unknown {
        if (typeof value !== 'string') return value;
        if (['color', 'tint', 'fill', 'line'].includes(name)) return colors[value as keyof typeof colors];
        if (name === 'bg') return SKINS + value;
        return value.startsWith('icon:') ? `ui://${this.packageName}/${value}` : value;
    }

    /** The game finds a loader's picture file by a name of this form. */
    private freeName(at: number): string {
        const name = `n${at}`;
        return this.all.some(({ box }) => box.attributes.name === name) ? this.freeName(at + this.all.length) : name;
    }

    /** Of a group inside only the group itself, since it moves its own members. */
    private members(group: Box): number[] {
        const groups = new Set(this.all.filter(({ box, itself }) => itself && isFlow(box)).map(({ box }) => box));
        const around = ({ box, itself }: Target): Box | undefined => {
            let at = itself ? box.parent : box;
            while (at && !groups.has(at)) at = at.parent;
            return at;
        };
        return this.all.filter((child) => around(child) === group).map(({ kid }) => kid);
    }

    looks(): Look[] {
        return this.tree.controllers.flatMap((_, controller) =>
            [this.self, ...this.all].flatMap((child) => this.looksOf(child, controller)),
        );
    }

    private looksOf({ kid, box, itself }: Target, controller: number): Look[] {
        let shown = box.shownOn[controller]!;
        const looks = new Map<LookAttribute, unknown[]>();
        for (const { pages, attributes } of box.changes.filter((change) => change.controller === controller)) {
            for (const [name, value] of Object.entries(attributes)) {
                const look = itself ? lookOf(name) : name === 'bg' ? 'src' : undefined;
                if (!look) continue;
                const before = looks.get(look) ?? pages.map(() => null);
                looks.set(
                    look,
                    before.map((other, page) => (pages[page] ? this.value(name, value) : other)),
                );
            }
        }
        // A skin that only some pages name isn't there on the others.
        const skins = !itself && !box.attributes.bg && looks.get('src');
        if (skins) shown = shown.map((page, i) => page && skins[i] !== null);
        if (shown.includes(false)) looks.set('shown', shown.map(Number));
        return [...looks].map(([look, values]) => [controller, kid, look, values]);
    }
}
