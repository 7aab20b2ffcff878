/**
 * What content hands to the picture build: drawings as SVG, in design pixels.
 * A package's `_pictures.ts` exports them by the name under which code and layouts ask for them.
 */

export interface Drawing {
    width: number;
    height: number;
    /** The inside of an <svg> element whose view box is `0 0 width height`; ids in it need to be unique only within the drawing. */
    body: string;
    /** Nine-part pictures: the widths of the parts that don't stretch. */
    insets?: [left: number, top: number, right: number, bottom: number];
    /** Large pictures in several files: those that this one holds. */
    rows?: [from: number, to: number];
    /** The picture is a part of a larger drawing: how large that is, and where the part lies in it. */
    partOf?: { width: number; height: number; x: number; y: number };
    /** How exactly a file of its own is kept, up to 100, where it isn't the usual number. */
    quality?: number;
}

export interface ClipDrawing<One = Drawing> {
    frames: One[];
    /** How long each frame shows, in milliseconds. */
    ms: number;
}

export interface FontDrawing<One = Drawing> {
    /** The text size at which the characters have their drawn size. */
    size: number;
    glyphs: Record<string, One & { advance?: number }>;
}

export type PictureSource<One = Drawing> = One | ClipDrawing<One> | FontDrawing<One>;

/** The default export of a `_pictures.ts`; functions run only when their picture is (re)built. */
export type Pictures = Record<string, PictureSource | (() => PictureSource)>;

/**
 * The default export of an `_atlases.ts`: files that hold many pictures, for maps that show them by the thousand.
 * `scale`: pixels to a design pixel, where it isn't the usual number.
 */
export type Atlases = Record<string, { scale?: number; pictures: Record<string, () => Drawing> }>;
