import type { Element, Elements, ElementType } from './markup';

/** A plain function that returns markup. */
type Part = (attributes: any) => unknown;

/** What layouts are compiled to: an element, or what a function used like one returns. */
export function jsx(
    type: ElementType | Part,
    { children, ...attributes }: Record<string, any>,
    _key?: unknown,
    line?: number,
): unknown {
    if (typeof type === 'function') return type({ ...attributes, children });
    const inside = [children]
        .flat(Infinity)
        .filter((child) => child !== undefined && child !== null && child !== false);
    const elements = inside.filter((child) => typeof child === 'object') as Element[];
    const letters = inside.filter((child) => typeof child !== 'object');
    return {
        type,
        attributes: letters.length ? { ...attributes, text: letters.join('') } : attributes,
        children: elements,
        line,
    };
}

export const jsxs = jsx;

/** `<>...</>`: several elements in place of one. */
export const Fragment = ({ children }: { children?: unknown }): unknown => children;

// oxlint-disable-next-line typescript/no-namespace -- where the compiler looks for the types of elements
export namespace JSX {
    export type Element = import('./markup').Element;
    export type IntrinsicElements = Elements;
    export interface ElementChildrenAttribute {
        children: unknown;
    }
}
