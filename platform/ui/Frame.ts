import { Rectangle, Texture } from 'pixi.js';

export interface FramePart {
    /** The atlas, or the whole picture. */
    texture?: Texture;
    /** What is cut out of it, in design pixels. */
    rect: number[];
    rotated?: boolean;
    offset?: number[];
    sourceSize?: number[];
    /** Left, top, right and bottom parts that don't stretch. */
    insets?: number[];
    /** Pixels of the atlas to a design pixel, where the atlas itself doesn't know. */
    scale?: number;
}

/** Whoever draws a frame. */
export interface FrameUser {
    /** The frame has got its texture. */
    frameArrived(): void;
}

/** A picture in an atlas. Its texture may arrive later: whoever draws it follows then. */
export class Frame {
    readonly sourceWidth: number;
    readonly sourceHeight: number;
    readonly insets: number[] | undefined;
    private atlas: Texture | undefined;
    private cut: Texture | undefined;
    private readonly waiting = new Set<FrameUser>();

    constructor(private readonly part: FramePart) {
        const [, , width, height] = part.rect as [number, number, number, number];
        this.sourceWidth = part.sourceSize?.[0] ?? (part.rotated ? height : width);
        this.sourceHeight = part.sourceSize?.[1] ?? (part.rotated ? width : height);
        this.insets = part.insets;
        this.atlas = part.texture;
    }

    /** A whole picture. */
    static of(texture: Texture): Frame {
        let frame = whole.get(texture);
        if (!frame) whole.set(texture, (frame = new Frame({ texture, rect: [0, 0, texture.width, texture.height] })));
        return frame;
    }

    /** Read, it is the frame's own part, cut for the first who asks; set, it is the atlas that the part is cut from. */
    get texture(): Texture | undefined {
        return (this.cut ??= this.atlas && this.cutFrom(this.atlas));
    }
    set texture(atlas: Texture | undefined) {
        this.atlas = atlas;
        this.cut = undefined;
        if (!atlas) return;
        for (const user of this.waiting) user.frameArrived();
        this.waiting.clear();
    }

    private cutFrom({ source }: Texture): Texture {
        const { rect, rotated, offset, scale } = this.part;
        if (scale) source.resolution = scale;
        const [x, y, width, height] = rect as [number, number, number, number];
        const trimmed = !!offset || this.sourceWidth !== width || this.sourceHeight !== height;
        return new Texture({
            source,
            frame: new Rectangle(x, y, width, height),
            orig: new Rectangle(0, 0, this.sourceWidth, this.sourceHeight),
            ...(trimmed && {
                trim: new Rectangle(
                    offset?.[0] ?? 0,
                    offset?.[1] ?? 0,
                    rotated ? height : width,
                    rotated ? width : height,
                ),
            }),
            rotate: rotated ? 2 : 0,
        });
    }

    /** Tells the user once, when the texture arrives. */
    tell(user: FrameUser): void {
        this.waiting.add(user);
    }
    forget(user: FrameUser): void {
        this.waiting.delete(user);
    }
}

/** Made once for each: a picture keeps all that was ever cut from it. */
const whole = new WeakMap<Texture, Frame>();
