import type { skins } from '#content/ui/skins';
import type { colors, textSizes } from '#content/ui/theme';
import type { Step } from '#platform/ui/packed';

/** A component of a package, or one of its pictures, clips and fonts. */
export type Address = `ui://${string}/${string}`;
/** `icon:medal` is drawn into the package's own atlas. */
export type Picture = Address | `icon:${string}`;
export type Color = keyof typeof colors | number;
export type Skin = keyof typeof skins;
export type TextSize = (typeof textSizes)[number];
/** Pages of one or more controllers: "状态=可领取|已领取 & 红点=有". */
export type Condition = `${string}=${string}`;

type Edge = 'start' | 'center' | 'end';

/** Lengths are design pixels; a phone's screen is 750 wide. */
interface Size {
    w?: number;
    h?: number;
}

interface Place extends Size {
    /** Its share of the room that is left. */
    grow?: number;
    /** Its place across the direction of the box around it. */
    self?: Edge | 'stretch';
    /** These take it out of the flow: a point of the box around it, or distances from its edges; opposite ones stretch it. */
    at?: [x: number, y: number];
    left?: number;
    right?: number;
    top?: number;
    bottom?: number;
}

/** How a box arranges what is in it. */
interface Flow {
    pad?: number | [top: number, right: number, bottom: number, left: number];
    gap?: number;
    justify?: Edge | 'between' | 'around';
    align?: Edge | 'stretch';
    wrap?: boolean;
    /** Stretched behind all that is in it. */
    bg?: Skin;
}

interface Looks {
    alpha?: number;
    grayed?: boolean;
    touchable?: boolean;
}

interface LeafLooks extends Looks {
    scale?: number;
    /** Degrees. */
    rotation?: number;
    /** Higher ones are drawn above all lower ones. */
    order?: number;
}

/** What every element may have; `Changing` are the attributes that may differ from page to page. */
interface Shared<Changing> {
    name?: string;
    /** Shown on these pages only. Elsewhere it gives up its place, unless it has `keep`. */
    when?: Condition;
    keep?: boolean;
    /** Other attributes on some pages of one controller. */
    on?: [pages: Condition, attributes: Changing][];
    /** Until code makes it visible. */
    hidden?: boolean;
    /** Code sets its height, and what stands around it makes room. */
    push?: boolean;
}

type With<Own, Changing> = Own & Changing & Shared<Changing>;
type Box = With<{ children?: Children }, Place & Flow & Looks>;
type Leaf<Own, Changing = object> = With<Own & { pivot?: [x: number, y: number] }, Changing & Place & LeafLooks>;

interface RootFlow extends Size, Flow {
    dir?: 'row' | 'column';
}

interface Root extends RootFlow {
    pages?: Record<string, string[]>;
    on?: [pages: Condition, attributes: RootFlow & LeafLooks][];
    motions?: Record<string, Step[]>;
    /** Takes touches on its whole rectangle. One with a `bg` does, unless this says no. */
    opaque?: boolean;
    children?: Children;
}

interface Letters {
    size?: TextSize;
    color?: Color;
}

interface Range {
    min?: number;
    max?: number;
    value?: number;
}

/** Every element of a layout with its attributes. */
export interface Elements {
    com: Root;
    /** `selectedBy` names the controller whose second page shows the button selected. */
    button: Root & { mode?: 'tap' | 'check' | 'radio'; sound?: string; selectedBy?: string };
    bar: Root & Range;
    slider: Root & Range & { whole?: boolean };

    row: Box;
    column: Box;
    /** A column by another name: for children that have places of their own. */
    box: Box;

    /** `wrap` breaks lines at the width that the layout gives, `maxW` lets it grow so far first. */
    text: Leaf<
        {
            align?: 'left' | 'center' | 'right';
            rich?: boolean;
            wrap?: boolean;
            maxW?: number;
            /** What is too long for its place ends in dots, and doesn't get smaller first. */
            cut?: boolean;
            outline?: boolean;
            font?: Address;
            lineGap?: number;
            /** Its words stay, though it has a name: code only moves, hides or colours them. */
            fixed?: boolean;
            children?: string | number | (string | number)[];
        },
        Letters & { text?: string }
    >;
    /** `digits` brings phones' keyboard for numbers. */
    input: Leaf<
        Letters & {
            align?: 'left' | 'center' | 'right';
            prompt?: string;
            max?: number;
            password?: boolean;
            digits?: boolean;
        }
    >;

    image: Leaf<object, { src?: Picture; tint?: Color }>;
    /** Shows what code asks for. `file:` names a large picture in a file of its own. */
    loader: Leaf<
        {
            fit?: 'natural' | 'inside' | 'cover' | 'stretch';
            /** What stays in sight of a picture that is cut off: from its left and upper ends, 0, to the others, 1. */
            focus?: [x: number, y: number];
        },
        { src?: Picture | `file:${string}`; tint?: Color }
    >;
    /** Plays for ever, or so many `times`; 0: code starts it. */
    clip: Leaf<{ src: Address; times?: number }, { tint?: Color }>;
    /** `hole` names the child whose rectangle stays open. */
    shape: Leaf<{ fill?: Color; fillAlpha?: number; line?: Color; lineSize?: number; radius?: number; hole?: string }>;

    /** Rows written inside stay as they are. */
    list: Leaf<{
        item?: Address;
        dir?: 'column' | 'row' | 'wrap';
        gap?: number;
        columnGap?: number;
        /** Items a line, and lines a page. */
        columns?: number;
        rows?: number;
        paged?: boolean;
        children?: Children;
    }>;
    /** Another component. `picks` names a page of this one that a tap selects. */
    use: Leaf<
        { of: Address; picks?: Condition },
        { title?: string; icon?: Picture; pages?: Record<string, string>; value?: number }
    >;
}

export type ElementType = keyof Elements;
type Children = Element | false | null | undefined | Children[];

/** One element as written, before anything is checked. */
export interface Element {
    type: ElementType;
    attributes: Record<string, any>;
    children: Element[];
    /** Its line in the file, where that is known. */
    line?: number;
}
