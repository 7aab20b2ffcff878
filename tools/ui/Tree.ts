import { ContentError } from '#tools/content/ContentError';
import type { Element, ElementType } from './markup';

export type Attributes = Record<string, any>;
/** For each controller the index of its page. */
export type Pages = readonly number[];

/** An element in its component, with what the pages make of it. */
export interface Box {
    index: number;
    type: ElementType;
    parent: Box | undefined;
    children: Box[];
    attributes: Attributes;
    changes: { controller: number; pages: boolean[]; attributes: Attributes }[];
    /** For each controller the pages on which the element and all around it are shown. */
    shownOn: boolean[][];
    /** What hides it; unless it keeps its place, the place goes too. */
    when: PageSet[];
    line: number | undefined;
}

interface PageSet {
    controller: number;
    pages: boolean[];
}

/** A component's markup, its conditions read and its elements in drawing order. */
export class Tree {
    readonly boxes: Box[] = [];
    readonly controllers: [name: string, pages: string[]][];
    private readonly problems: string[] = [];
    readonly root: Box;

    constructor(root: Element) {
        this.controllers = Object.entries(root.attributes.pages ?? {});
        this.root = this.add(root, undefined);
        for (const [name, pages] of this.controllers) {
            if (new Set(pages).size < pages.length)
                this.refuse(this.root, `controller "${name}" has two pages of one name`);
        }
    }

    private add({ type, attributes, children, line }: Element, parent: Box | undefined): Box {
        const box: Box = {
            index: this.boxes.length,
            type,
            parent,
            children: [],
            attributes,
            changes: [],
            shownOn: [],
            when: [],
            line,
        };
        this.boxes.push(box);
        if (attributes.when) box.when = this.pageSets(box, attributes.when);
        const around = parent?.shownOn ?? this.controllers.map(([, pages]) => pages.map(() => true));
        box.shownOn = box.when.reduce(
            (shownOn, set) =>
                shownOn.with(
                    set.controller,
                    shownOn[set.controller]!.map((shown, page) => shown && set.pages[page]!),
                ),
            around,
        );
        if (!this.firstShown(box)) this.refuse(box, 'is shown on no page');
        for (const [condition, changed] of attributes.on ?? []) {
            const sets = this.pageSets(box, condition);
            if (sets.length > 1) this.refuse(box, `"${condition}" in \`on\` names more than one controller`);
            if (sets[0]) box.changes.push({ ...sets[0], attributes: changed });
        }
        box.children = children.map((child) => this.add(child, box));
        return box;
    }

    /** Reads "状态=可领取|已领取 & 红点=有". */
    private pageSets(box: Box, condition: string): PageSet[] {
        return condition.split('&').flatMap((part) => {
            const [name = '', pages = ''] = part.split('=').map((word) => word.trim());
            const controller = this.controllers.findIndex(([one]) => one === name);
            if (controller < 0) {
                this.refuse(box, `there is no controller "${name}"`);
                return [];
            }
            const known = this.controllers[controller]![1];
            const wanted = pages.split('|').map((page) => page.trim());
            for (const page of wanted)
                if (!known.includes(page)) this.refuse(box, `controller "${name}" has no page "${page}"`);
            return [{ controller, pages: known.map((page) => wanted.includes(page)) }];
        });
    }

    /** A controller and one of its pages: "页签=2". */
    onePage(box: Box, condition: string): [controller: string, page: string] | undefined {
        const [set] = this.pageSets(box, condition);
        if (!set) return undefined;
        const [name, pages] = this.controllers[set.controller]!;
        return [name, pages[set.pages.indexOf(true)]!];
    }

    /** What the attributes are on these pages. */
    attributesOn(box: Box, pages: Pages): Attributes {
        const now = box.changes.filter((change) => change.pages[pages[change.controller]!]);
        return now.length
            ? Object.assign({}, box.attributes, ...now.map((change) => change.attributes))
            : box.attributes;
    }

    /** Whether the element has a place on these pages; one with `keep` has it also while hidden. */
    hasPlace(box: Box, pages: Pages): boolean {
        return !!box.attributes.keep || box.when.every((set) => set.pages[pages[set.controller]!]);
    }

    isShown(box: Box, pages: Pages): boolean {
        return pages.every((page, controller) => box.shownOn[controller]![page]);
    }

    /** The first pages that show all of these elements. */
    firstShown(...boxes: Box[]): Pages | undefined {
        const pages = this.controllers.map(([, names], controller) =>
            names.findIndex((_, page) => boxes.every((box) => box.shownOn[controller]![page])),
        );
        return pages.includes(-1) ? undefined : pages;
    }

    nameOf({ type, attributes: { name, text }, line }: Box): string {
        const title = name ? `"${name}"` : text ? `${type} "${text}"` : type;
        return line ? `${title} (line ${line})` : title;
    }

    refuse(box: Box, problem: string): void {
        this.problems.push(`${this.nameOf(box)}: ${problem}`);
    }

    throwProblems(): void {
        if (this.problems.length) throw new ContentError(this.problems);
    }
}
