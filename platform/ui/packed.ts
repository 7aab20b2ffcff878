/**
 * The packed form of UI packages: what the content build writes and the kit reads.
 *
 * Lengths are design pixels (a phone screen is 750 wide), colours are 0xRRGGBB, addresses are "ui://package/item".
 * A child is named by its place in `kids`, a controller by its place in `pages`; `SELF` is the component itself.
 */

export const SELF = -1;

export interface PackedPackage {
    /** 8 lower-case letters and digits. */
    id: string;
    name: string;
    items: PackedItem[];
}

export type PackedItem = PackedComponent | PackedImage | PackedClip | PackedFont | PackedAtlas | PackedSound;

interface ItemBase {
    id: string;
    name: string;
}

export interface PackedComponent extends ItemBase {
    type: 'component';
    com: PackedCom;
}

/** A rectangle of an atlas, in the atlas's own pixels. */
export interface PackedFrame {
    /** The atlas's item name. */
    atlas: string;
    rect: [x: number, y: number, width: number, height: number];
    /** Turned by 90 degrees clockwise in the atlas; `rect` holds the size as it lies there. */
    rotated?: boolean;
    /** Where the trimmed picture lies in the untrimmed one, and the untrimmed size. */
    offset?: [x: number, y: number];
    sourceSize?: [width: number, height: number];
}

export interface PackedImage extends ItemBase, PackedFrame {
    type: 'image';
    /** Of a nine-part picture: the widths of the parts that don't stretch, in design pixels. */
    insets?: [left: number, top: number, right: number, bottom: number];
}

export interface PackedClip extends ItemBase {
    type: 'movieclip';
    frames: PackedFrame[];
    /** How long each frame shows, in milliseconds. */
    ms: number;
}

/** A picture font: each character with its picture and its width in design pixels at the font's own size. */
export interface PackedFont extends ItemBase {
    type: 'font';
    size: number;
    glyphs: Record<string, PackedFrame & { advance: number }>;
}

export interface PackedAtlas extends ItemBase {
    type: 'atlas';
    /** Resource path without extension. */
    file: string;
    /** Atlas pixels to a design pixel. */
    scale: number;
}

export interface PackedSound extends ItemBase {
    type: 'sound';
    file: string;
}

export interface PackedCom {
    as: 'com' | 'button' | 'bar' | 'slider';
    w: number;
    h: number;
    pages?: [controller: string, pages: string[]][];
    /** In drawing order. */
    kids: PackedKid[];
    moves?: Move[];
    looks?: Look[];
    motions?: Record<string, Step[]>;
    /** The whole rectangle takes touches, not only its children. */
    opaque?: boolean;
    /** Buttons. `selectedBy`: the controller that shows whether the button is selected, first page no, second page yes. */
    mode?: 'tap' | 'check' | 'radio';
    sound?: string;
    selectedBy?: string;
    /** Bars and sliders. */
    min?: number;
    max?: number;
    value?: number;
    whole?: boolean;
}

/**
 * How a child answers when something changes: for each step of the cause the child moves by dx, dy and grows by dw, dh.
 *
 * Causes: `"0.2"` controller 0 stands on page 2; `"W"`, `"H"` the component is a pixel wider, taller than built;
 * `"w3"`, `"h3"` child 3 (a text, a component without fixed size, or an element that pushes) is a pixel wider, taller than built.
 *
 * `"0.2*w3"` is a cause of its own, as large as the product of both: what they do together besides what each does alone.
 * (On one page a text grows to the right, on another to the left; or two buttons share a row that one has alone elsewhere.)
 */
export type Move = [cause: string, child: number, dx: number, dy: number, dw: number, dh: number];

/** What a child's attribute is on each page of a controller; null: as built, or as another controller says. */
export type Look = [controller: number, child: number, attribute: LookAttribute, values: unknown[]];

export type LookAttribute =
    | 'shown'
    | 'alpha'
    | 'scale'
    | 'rotation'
    | 'grayed'
    | 'touchable'
    | 'order'
    | 'color'
    | 'size'
    | 'text'
    | 'src'
    | 'title'
    | 'icon'
    | 'pages'
    | 'value';

/** A part of a motion. `x` and `y` count from where the layout put the child; `of` is a child's name, absent for the component. */
export interface Step {
    of?: string;
    at: number;
    ms: number;
    ease?: 'linear' | 'quadOut' | 'cubicOut' | 'quintOut' | 'expoInOut';
    x?: [from: number, to: number];
    y?: [from: number, to: number];
    scale?: [from: number, to: number];
    alpha?: [from: number, to: number];
    rotation?: [from: number, to: number];
    pages?: Record<string, string>;
    /** Plays the child, a clip or a component: so many times (-1 for ever), of a component the motion `motion` (else its first). */
    play?: number;
    motion?: string;
}

interface KidBase {
    n?: string;
    x: number;
    y: number;
    w: number;
    h: number;
    alpha?: number;
    scale?: number;
    /** Degrees. */
    rotation?: number;
    /** Shares of the size around which the child scales and turns. */
    pivot?: [x: number, y: number];
    order?: number;
    touchable?: false;
    grayed?: true;
    hidden?: true;
    /** Its size is free: 1 the width, 2 the height, 3 both. Changes are causes of moves. What isn't free stays, whatever grows inside. */
    auto?: 1 | 2 | 3;
}

export type PackedKid = ImageKid | TextKid | InputKid | LoaderKid | ClipKid | ShapeKid | ListKid | UseKid | GroupKid;

/** `src` names an item of this or another package; a picture with insets is drawn in nine parts. */
export interface ImageKid extends KidBase {
    t: 'image';
    src: string;
    color?: number;
}

export interface TextKid extends KidBase {
    t: 'text';
    text: string;
    /** The text only shows what will stand here: the player sees nothing until code has filled it. */
    sample?: true;
    size: number;
    color?: number;
    align?: 'center' | 'right';
    /** The text is markup: colours, links, pictures. */
    rich?: true;
    wrap?: true;
    /** Grows no wider than this, then wraps. */
    maxW?: number;
    /** Too long a line keeps its size and ends in dots. */
    cut?: true;
    outline?: true;
    /** A picture font's address. */
    font?: string;
    lineGap?: number;
}

export interface InputKid extends KidBase {
    t: 'input';
    size: number;
    color?: number;
    align?: 'center' | 'right';
    prompt?: string;
    max?: number;
    password?: true;
    digits?: true;
}

export interface LoaderKid extends KidBase {
    t: 'loader';
    /** Absent: code gives the address, or the package index names a loose picture. */
    src?: string;
    color?: number;
    fit?: 'natural' | 'inside' | 'cover' | 'stretch';
    focus?: [x: number, y: number];
}

export interface ClipKid extends KidBase {
    t: 'clip';
    src: string;
    color?: number;
    /** Absent: for ever; 0: code starts it. */
    times?: number;
}

export interface ShapeKid extends KidBase {
    t: 'shape';
    fill?: number;
    fillAlpha?: number;
    line?: number;
    lineSize?: number;
    radius?: number;
    /** The child whose rectangle stays open. */
    hole?: number;
}

export interface ListKid extends KidBase {
    t: 'list';
    item?: string;
    /** Rows below each other, beside each other, or in lines that wrap. */
    dir: 'column' | 'row' | 'wrap';
    gap?: number;
    columnGap?: number;
    /** Items a line, lines a page. */
    columns?: number;
    rows?: number;
    paged?: true;
    /** Rows written in the layout. */
    kids?: UseKid[];
}

export interface UseKid extends KidBase {
    t: 'use';
    of: string;
    title?: string;
    icon?: string;
    pages?: Record<string, string>;
    value?: number;
    /** A tap on this button selects a page of the component around it. */
    picks?: [controller: string, page: string];
}

/** Moves, hides and fades other children. */
export interface GroupKid extends KidBase {
    t: 'group';
    members: number[];
}
