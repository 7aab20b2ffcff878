/*
 * Builds every sample layout as a live component and compares where its children stand with a
 * layout solved anew for the same state. At load the samples are packed by `layouts` and
 * registered under the package 试, so the tests can create them by address. Each run draws a state
 * from seeded dice, sets it on the component, and has `layOut` solve the markup rewritten for that
 * state. Children are matched by index, so both sides must keep the same order.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { skins } from '#content/ui/skins';
import '#platform/ui/build';
import type { Com } from '#platform/ui/Com';
import { hooks } from '#platform/ui/hooks';
import { setMetrics } from '#platform/ui/text/measure';
import { UIPackage } from '#platform/ui/UIPackage';
import { Children } from './Children';
import { Layout, type Rect } from './Layout';
import { Layouts } from './Layouts';
import { outlinesOf } from './outline';
import type { Element } from './markup';
import { contentSize } from './sizes';
import * as samples from './testing/samples';
import { Tree } from './Tree';

/**
 * Packed addresses begin with this, and it is cut off to get an item's name; it has to agree with
 * the package name 试 used below.
 */
const HOME = 'ui://试/';

/**
 * One combination to try: a page index for each controller, in their order, and a size that stays
 * undefined where the root of the sample gives none.
 */
interface State {
    pages: number[];
    w: number | undefined;
    h: number | undefined;
    /** Of texts, and of components that show a title. */
    texts: Record<string, string>;
}

// The path is relative to the working directory, so the tests have to start from the folder that
// holds `content`.
setMetrics(JSON.parse(readFileSync('content/font/metrics.json', 'utf8')));
// The pictures aren't drawn.
hooks.warn = () => {};

const layouts = new Layouts(
    new Map([
        ['试', { layouts: new Map(Object.entries(samples)), pictures: {} }],
        ['公用皮肤', { layouts: new Map<string, Element>(), pictures: outlinesOf(skins) }],
    ]),
    new Set(),
    new Map(),
);
UIPackage.add({
    id: '00000000',
    name: '试',
    items: [...layouts.packed].map(([address, { com }]) => ({
        type: 'component',
        id: address,
        name: address.slice(HOME.length),
        com,
    })),
});

/** The markup as if it had been written for this state. */
function written(element: Element, { w, h, texts }: State): Element {
    // Replaces words in `text` elements alone; a title inside a used component gets its room from
    // the measuring function in `layOut`. A missing or empty text leaves the markup's own words.
    const write = ({ type, attributes, children }: Element): Element => {
        const text = type === 'text' ? texts[attributes.name] : undefined;
        return { type, attributes: text ? { ...attributes, text } : attributes, children: children.map(write) };
    };
    const root = write(element);
    // An undefined size is written as well and takes away one that the markup gives, as for the
    // width of 标签 below.
    return { ...root, attributes: { ...root.attributes, w, h } };
}

/** Where the packed children belong in a state; hidden ones belong nowhere. */
function layOut(element: Element, state: State): { self: Rect; children: (Rect | undefined)[] } {
    const tree = new Tree(written(element, state));
    // A used component with a title is measured by laying out 标签 with that title at height 32.
    // Everything else, also one without a title, is measured as in packing.
    const layout = new Layout(tree, (box, attributes, room) => {
        const title = box.type === 'use' && state.texts[attributes.name];
        if (!title) return contentSize(layouts, box, attributes, room);
        const [, , width, height] = layOut(samples.标签, { pages: [0], w: undefined, h: 32, texts: { title } }).self;
        return { width, height };
    });
    const places = layout.solve(state.pages);
    const { all } = new Children(tree, layout, '试', layouts);
    // Comes last because both `solve` and `Children` work with the layout.
    layout.free();
    return {
        self: places[0]!,
        children: all.map(({ box }) => (tree.isShown(box, state.pages) ? places[box.index] : undefined)),
    };
}

test('words are samples where code will fill them', () => {
    const { kids } = layouts.packed.get(`${HOME}名牌`)!.com;
    expect(kids.map((kid) => kid.t === 'text' && !!kid.sample)).toEqual([true, false, false, false]);
});

/** The same numbers in every run. */
function dice(seed: number): (sides: number) => number {
    // The seed lives on between calls, so the order of rolls is part of the result. From 7 the
    // first value is 7 * 16807 = 117649, which gives 49 for 60 sides. Products stay far below 2^53
    // and are exact; a seed of 0 would give 0 for ever.
    return (sides) => {
        seed = (seed * 16807) % 2147483647;
        return seed % sides;
    };
}

test.each(Object.entries(samples))('%s follows pages, sizes and texts as if it were laid out anew', (name, element) => {
    expect(layouts.problems).toEqual([]);
    const roll = dice(7);
    const com = UIPackage.create(HOME + name) as Com;
    const children = Array.from({ length: com.numChildren }, (_, i) => com.getChildAt(i)!);
    const labels = children.filter((child) => /^(text_|com_|title)/.test(child.name));
    const { w, h } = element.attributes;
    const faults: string[] = [];
    // One component goes through all runs without being built again, so anything left over from an
    // earlier state shows up as a wrong place.
    for (let run = 0; run < 300; run++) {
        // Sizes grow from those of the markup, by up to 199 in width and 299 in height. Texts have
        // 1 to 60 characters for `text_content` and 1 to 9 for others, never none; the repeated
        // phrase is 64 long, enough for the longest.
        const state: State = {
            pages: com.controllers.map(({ pages }) => roll(pages.length)),
            w: w && w + roll(200),
            h: h && h + roll(300),
            texts: Object.fromEntries(
                labels.map(({ name }) => [
                    name,
                    '城市在夜里醒来，'.repeat(8).slice(0, 1 + roll(name === 'text_content' ? 60 : 9)),
                ]),
            ),
        };
        if (w) com.width = state.w!;
        if (h) com.height = state.h!;
        for (const [i, page] of state.pages.entries()) com.controllers[i]!.selectedIndex = page;
        for (const child of labels)
            com.tm(child.name)[child.name.startsWith('com_') ? 'title' : 'text'] = state.texts[child.name];

        // A hidden child has no place and is passed over; a shown one may be off by up to 1 on
        // each of its four values.
        for (const [i, place] of layOut(element, state).children.entries()) {
            const { x, y, width, height } = children[i]!;
            const stands = [x, y, width, height];
            if (place?.some((value, side) => Math.abs(value - stands[side]!) > 1)) {
                faults.push(
                    `${children[i]!.name || i} stands at ${stands.join()}, not at ${place.join()}: ${JSON.stringify(state)}`,
                );
            }
        }
    }
    expect(faults.slice(0, 3)).toEqual([]);
});
