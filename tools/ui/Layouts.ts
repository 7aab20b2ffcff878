/*
 * Turns the markup of layouts into packed components and answers what one layout asks about
 * another. The constructor does the whole work: it goes through the packages and packs each
 * layout, and a question about a component packs that one first, so the order follows from use.
 * Content problems are gathered in a list instead of being thrown, so callers have to look there
 * before they rely on the packed map being complete. A layout from the last run is kept if its
 * markup and the answers it got are the same.
 */
import { createHash } from 'node:crypto';
import { icon } from '#content/ui/theme';
import { SELF } from '#platform/ui/packed';
import { ContentError } from '#tools/content/ContentError';
import { addressesIn } from './index';
import type { Size } from './Layout';
import type { Face, ItemKind, Library } from './Library';
import { type Outline, outlineOf } from './outline';
import { packLayout, type PackedLayout } from './pack';
import type { Package } from './readSources';

/** A question to the library: what is asked, and about what. */
type Question = readonly [ask: keyof Library, about: string];

export interface Packed extends PackedLayout {
    /** All addresses in it. */
    names: string[];
    /** A digest of its markup, and the answers of the library: as long as both stay the same, so does the rest. */
    markup: string;
    answers: [Question, answer: string][];
}

/** The layouts of all packages, each packed after those that it uses; what hasn't changed is taken from the last time. */
export class Layouts implements Library {
    readonly packed = new Map<string, Packed>();
    readonly problems: string[] = [];
    /**
     * Those that failed and whose problems are filed already, so that asking for one again adds
     * nothing to the list.
     */
    private readonly refused = new Set<string>();
    /**
     * A set keeps the order of insertion, so it also serves as the chain shown when a layout
     * stands in itself.
     */
    private readonly underWay = new Set<string>();

    /** `files` are the pictures for `file:`. */
    constructor(
        private readonly packages: ReadonlyMap<string, Package>,
        private readonly files: ReadonlySet<string>,
        private readonly last: ReadonlyMap<string, Packed>,
    ) {
        for (const [name, { layouts, pictures }] of packages) {
            for (const layout of layouts.keys()) {
                // Both would have the same address, and kindOf would answer 'component' for it,
                // hiding the picture.
                if (layout in pictures)
                    this.problems.push(`content/ui/${name}: a layout and a picture are both named "${layout}"`);
                try {
                    this.pack(`ui://${name}/${layout}`);
                } catch (error) {
                    // The problems of a ContentError are filed by now; another kind of error isn't
                    // about content and ends the run.
                    if (!(error instanceof ContentError)) throw error;
                }
            }
        }
    }

    /** Throws for a refused one: what uses it can't be laid out either, but has no fault of its own. */
    private pack(address: string): Packed {
        const done = this.packed.get(address);
        if (done) return done;
        if (this.refused.has(address)) throw new ContentError([]);
        // Stands before the try, so this inner call neither files the problem itself nor removes
        // the address from the set while the outer call still works on it. If A uses B and B uses
        // A, the list reads A, B, A.
        if (this.underWay.has(address))
            throw new ContentError([`stands in itself: ${[...this.underWay, address].join(', ')}`]);
        this.underWay.add(address);
        try {
            const packed = this.packIfChanged(address);
            this.packed.set(address, packed);
            return packed;
        } catch (error) {
            if (!(error instanceof ContentError)) throw error;
            this.refused.add(address);
            const file = `content/ui/${address.slice('ui://'.length)}.tsx`;
            this.problems.push(...error.problems.map((problem) => `${file}, ${problem}`));
            throw new ContentError([]);
        } finally {
            this.underWay.delete(address);
        }
    }

    /**
     * The address has to name an existing layout. Questions about a component lead here too, so
     * kindOf has to be asked before them.
     */
    private packIfChanged(address: string): Packed {
        const [packageName, name] = splitAddress(address);
        const element = this.packages.get(packageName)!.layouts.get(name)!;
        const markup = createHash('sha1').update(JSON.stringify(element)).digest('hex');
        const last = this.last.get(address);
        // Asking again does more than compare: a question about a component packs that one first,
        // so changes deeper down are settled before they are judged. If a fixed-size button goes
        // from 100 to 120 wide, its answer differs and the layout is packed anew; a new title in
        // it changes nothing here.
        if (
            last?.markup === markup &&
            last.answers.every(([[ask, about], answer]) => textOf(this[ask](about)) === answer)
        )
            return last;

        const answers = new Map<string, [Question, string]>();
        // Answers of undefined are recorded as well, so a component that appears later counts as a
        // change.
        const ask = (question: keyof Library) => (about: string) => {
            const answer = this[question](about);
            const key = `${question} ${about}`;
            if (!answers.has(key)) answers.set(key, [[question, about], textOf(answer)]);
            return answer as any;
        };
        const library: Library = {
            kindOf: ask('kindOf'),
            component: ask('component'),
            sizeOf: ask('sizeOf'),
            widthsOf: ask('widthsOf'),
            hasFile: ask('hasFile'),
        };
        // Has to learn about other content through this library alone: what it got in another way
        // wouldn't be recorded, and a change in it would go unnoticed.
        const packed = packLayout(element, packageName, library);
        return { ...packed, names: addressesIn(packed.com), markup, answers: [...answers.values()] };
    }

    component(address: string): Face {
        const { as, w, h, pages, kids, moves = [], motions = {} } = this.pack(address).com;
        // Moves of the component itself, not of a child, decide how it grows: a change of width
        // gives 1, of height 2, of both 3. A change of 0 doesn't count.
        const own = moves.filter(([, kid]) => kid === SELF);
        return {
            as,
            w,
            h,
            pages,
            motions: Object.keys(motions),
            grows: (own.some(([, , , , dw]) => dw) ? 1 : 0) + (own.some(([, , , , , dh]) => dh) ? 2 : 0),
            hasTitle: kids.some(({ n }) => n === 'title'),
            hasIcon: kids.some(({ n }) => n === 'icon'),
        };
    }

    kindOf(address: string): ItemKind | undefined {
        const [packageName, name] = splitAddress(address);
        if (this.packages.get(packageName)?.layouts.has(name)) return 'component';
        return this.picture(address)?.kind;
    }

    /**
     * Needs an address for which kindOf has named a picture; a component or an unknown address has
     * no size here.
     */
    sizeOf(address: string): Size {
        return this.picture(address)!.size;
    }

    widthsOf(address: string): Record<string, number> {
        return this.picture(address)!.widths!;
    }

    hasFile(name: string): boolean {
        return this.files.has(name);
    }

    /**
     * Icons belong to no package, so they are told apart before the address is split.
     */
    private picture(address: string): Outline | undefined {
        if (address.startsWith('icon:')) return findIcon(address.slice('icon:'.length));
        const [packageName, name] = splitAddress(address);
        return this.packages.get(packageName)?.pictures[name];
    }
}

const textOf = (answer: unknown): string => JSON.stringify(answer) ?? '';

/**
 * An icon that can't be had becomes undefined, so the layout that wants it is refused instead of
 * the whole run ending.
 */
function findIcon(name: string): Outline | undefined {
    try {
        return outlineOf(icon(name));
    } catch {
        return undefined;
    }
}

function splitAddress(address: string): [packageName: string, item: string] {
    const [, , packageName = '', ...item] = address.split('/');
    return [packageName, item.join('/')];
}
