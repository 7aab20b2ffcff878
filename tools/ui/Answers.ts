import type { Move } from '#platform/ui/packed';
import type { Growth, Layout, Rect } from './Layout';
import type { Box, Pages, Tree } from './Tree';

/** A child of the packed component, and the element whose place it takes. */
export interface Target {
    kid: number;
    box: Box;
    /** It is the element itself: when that is the cause, it has changed its size already. */
    itself: boolean;
}

/** Something that may grow while the game runs: the component, a text, a component in it, what pushes. */
export interface Cause extends Growth {
    key: string;
}

type Delta = readonly [dx: number, dy: number, dw: number, dh: number];

/** In pixels: how far the sum of the answers may be from the real layout. */
const TOLERANCE = 1;
const NOWHERE: Rect = [0, 0, 0, 0];

/**
 * Tries out what happens when a page, a size or a text changes, and keeps the differences. Where two changes together
 * do something else than each alone, the rest is an answer to both; what only three explain is refused.
 */
export class Answers {
    readonly moves: Move[] = [];
    /** By cause, then by child; those that don't move have none. */
    private readonly known = new Map<string, Map<number, Delta>>();

    constructor(
        private readonly tree: Tree,
        private readonly layout: Layout,
        private readonly targets: readonly Target[],
        private readonly causes: readonly Cause[],
    ) {
        // One element stands for all that are shown on the same pages.
        const kinds = [...new Map(tree.boxes.map((box) => [JSON.stringify(box.shownOn), box])).values()];
        const homes = distinct(kinds.map((box) => tree.firstShown(box)));
        const states = this.withNeighbours(this.withNeighbours(homes));
        for (const turned of [1, 2, 3]) for (const pages of states) this.learnPages(pages, turned);

        // States in which any two elements that can be seen together are seen.
        const together = distinct(kinds.flatMap((a) => kinds.map((b) => tree.firstShown(a, b))));
        for (const pages of together) this.learnGrowth(pages, 0);
        for (const pages of this.withNeighbours(together)) this.learnGrowth(pages, 1);
    }

    /** Looks at the elements that stand so many pages from their first place; 3 stands for more too. */
    private learnPages(pages: Pages, turned: number): void {
        const places = this.layout.solve(pages);
        const turnedFor = this.turnedPages(pages);
        for (const target of this.targets) {
            const keys = turnedFor(target.box);
            if (!keys || Math.min(keys.length, 3) !== turned) continue;
            const home = this.layout.solve(this.tree.firstShown(target.box)!);
            const pairs = keys.flatMap((a, i) => keys.slice(i + 1).map((b) => `${a}*${b}`));
            const moved = difference(home[target.box.index]!, places[target.box.index]!);
            this.learn(target, turned === 1 ? keys : [...keys, ...pairs], turned < 3, moved, 1);
        }
    }

    private learnGrowth(pages: Pages, turned: number): void {
        const still = this.layout.solve(pages);
        for (const cause of this.causes) {
            if (!this.tree.isShown(cause.box, pages)) continue;
            const grown = this.layout.solve(pages, cause);
            const turnedFor = this.turnedPages(pages, cause.box);
            const known = this.known.get(cause.key);
            for (const target of this.targets) {
                const { box, itself, kid } = target;
                const [dx, dy, dw, dh] = difference(still[box.index] ?? NOWHERE, grown[box.index] ?? NOWHERE);
                if (!dx && !dy && !dw && !dh && !known?.has(kid)) continue;
                const keys = turnedFor(box);
                if (!keys || Math.min(keys.length, 1) !== turned) continue;
                const own = itself && box === cause.box;
                const moved: Delta = [dx, dy, own && cause.dw ? 0 : dw, own && cause.dh ? 0 : dh];
                this.learn(
                    target,
                    [cause.key, ...keys.map((key) => `${key}*${cause.key}`)],
                    keys.length < 2,
                    moved,
                    cause.dw + cause.dh,
                );
            }
        }
    }

    /** The last of the keys gets what the others leave unexplained; when it can't, little may be left. */
    private learn(
        { kid, box }: Target,
        keys: readonly string[],
        canLearn: boolean,
        moved: Delta,
        amount: number,
    ): void {
        const rest = moved.map((value) => value / amount) as [number, number, number, number];
        const last = canLearn ? keys.at(-1)! : undefined;
        for (const key of keys) {
            const answer = key !== last && this.known.get(key)?.get(kid);
            if (answer) for (const i of rest.keys()) rest[i]! -= answer[i]!;
        }
        if (last === undefined) {
            if (rest.every((value) => Math.abs(value * amount) <= TOLERANCE)) return;
            const changes = keys.filter((key) => !key.includes('*')).map((key) => this.nameOf(key));
            this.tree.refuse(
                box,
                `${changes.join(', ')} together give it a place that can't be added up; \`keep\` or a fixed size helps`,
            );
            return;
        }
        const rounded = rest.map((value) => Math.round(value * 1e4) / 1e4 || 0) as typeof rest;
        const answers = this.known.get(last) ?? new Map<number, Delta>();
        if (!rounded.some(Boolean) || answers.has(kid)) return;
        this.known.set(last, answers.set(kid, rounded));
        this.moves.push([last, kid, ...rounded]);
    }

    private nameOf(key: string): string {
        const cause = this.causes.find((one) => one.key === key);
        if (cause) return cause.box.parent ? this.tree.nameOf(cause.box) : `the size (${key})`;
        const [controller, page] = key.split('.').map(Number) as [number, number];
        const [name, pages] = this.tree.controllers[controller]!;
        return `${name}=${pages[page]}`;
    }

    /**
     * Which pages differ from the first that show an element, or it and another: as causes, "0.2".
     * Gives nothing for an element that these pages hide.
     */
    private turnedPages(pages: Pages, other?: Box): (box: Box) => string[] | undefined {
        const known = new Map<Box['shownOn'], string[] | undefined>();
        return (box) => {
            if (!known.has(box.shownOn)) {
                const home = this.tree.isShown(box, pages) && this.tree.firstShown(box, other ?? box);
                known.set(
                    box.shownOn,
                    home
                        ? pages.flatMap((page, i) => (page !== home[i] && this.layout.moving[i] ? `${i}.${page}` : []))
                        : undefined,
                );
            }
            return known.get(box.shownOn);
        };
    }

    /** The same states and those in which one controller more has another page. */
    private withNeighbours(states: readonly Pages[]): Pages[] {
        const neighbours = states.flatMap((pages) =>
            this.tree.controllers.flatMap(([, names], controller) =>
                this.layout.moving[controller] ? names.map((_, page) => pages.with(controller, page)) : [],
            ),
        );
        return distinct([...states, ...neighbours]);
    }
}

const difference = (from: Rect, to: Rect): Delta => [
    to[0] - from[0],
    to[1] - from[1],
    to[2] - from[2],
    to[3] - from[3],
];

function distinct(states: readonly (Pages | undefined)[]): Pages[] {
    return [...new Map(states.flatMap((pages) => (pages ? [[pages.join(), pages]] : []))).values()];
}
