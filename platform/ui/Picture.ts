/*
 * Shows a frame through one Pixi node: a plain sprite or, for a frame with insets, a nine-slice
 * sprite. A new frame, the arrival of its texture and a change of look all lead to redraw, which
 * changes the node if its kind no longer fits, picks the coloured or grey texture, copies the
 * insets and places the node. A frame without a texture is told of the picture, and has to forget
 * it when the picture takes another frame or ends.
 */
import { NineSliceSprite, Sprite, Texture } from 'pixi.js';
import { grayOf } from '../stage/gray';
import { type Color, toColor } from './color';
import type { Frame, FrameUser } from './Frame';
import { Obj } from './Obj';
import type { LookAttribute } from './packed';
import { UIPackage } from './UIPackage';

/**
 * Insets count only once the texture is there: a waiting frame is shown by a plain, empty sprite.
 */
const insetsOf = (frame: Frame | undefined): number[] | undefined => (frame?.texture ? frame.insets : undefined);

function makeNode(hasInsets: boolean): Sprite | NineSliceSprite {
    const options = { texture: Texture.EMPTY, roundPixels: true };
    return hasInsets ? new NineSliceSprite(options) : new Sprite(options);
}

/** A picture stretched to the object's size; one with insets keeps its corners. */
export class Picture extends Obj implements FrameUser {
    declare node: Sprite | NineSliceSprite;
    private shownFrame: Frame | undefined;
    private tint = 0xffffff;

    constructor(frame?: Frame) {
        super(makeNode(!!insetsOf(frame)));
        this.frame = frame;
    }

    get frame(): Frame | undefined {
        return this.shownFrame;
    }
    set frame(frame: Frame | undefined) {
        if (frame === this.shownFrame) return;
        this.shownFrame?.forget(this);
        this.shownFrame = frame;
        this.redraw();
        if (frame && !frame.texture) frame.tell(this);
    }

    get color(): Color {
        return this.tint;
    }
    set color(color: Color) {
        this.tint = toColor(color);
        this.node.tint = this.tint;
    }

    frameArrived(): void {
        this.redraw();
    }

    private redraw(): void {
        const texture = this.shownFrame?.texture;
        const insets = insetsOf(this.shownFrame);
        if (!!insets !== this.node instanceof NineSliceSprite) this.changeNode(!!insets);
        const { node } = this;
        node.texture = !texture ? Texture.EMPTY : this.drawnGray ? grayOf(texture) : texture;
        if (insets && node instanceof NineSliceSprite) {
            [node.leftWidth, node.topHeight, node.rightWidth, node.bottomHeight] = insets as [
                number,
                number,
                number,
                number,
            ];
        }
        // A plain sprite's scale depends on its texture, so a new texture or node has to be placed
        // again.
        this.place();
    }

    /**
     * Carries over what was set on the old node itself; the texture, insets and place come from
     * redraw, which goes on with the new node.
     */
    private changeNode(nineParts: boolean): void {
        const before = this.node;
        const node = makeNode(nineParts);
        node.visible = before.visible;
        node.alpha = before.alpha;
        node.tint = this.tint;
        node.blendMode = before.blendMode;
        this.parent?.replaceNode(this, node);
        // Taking the texture away first ends the sprite's listening to a grey copy, which outlives
        // it.
        before.texture = Texture.EMPTY;
        before.destroy();
        this.node = node;
    }

    protected override place(): void {
        const { node } = this;
        if (node instanceof NineSliceSprite) {
            super.place();
            node.width = this._width;
            node.height = this._height;
            return;
        }
        // A plain sprite is as large as its texture.
        const { width, height } = node.texture.orig;
        // An object 50 wide with a texture 10 wide gets the scale 5. A texture size of 0 counts as
        // 1, so the division stays finite.
        super.place(this._width / (width || 1), this._height / (height || 1));
    }

    override updateLook(): void {
        this.redraw();
    }

    override look(attribute: LookAttribute, value: any): void {
        if (attribute === 'src') this.frame = UIPackage.frame(value);
        else if (attribute === 'color') this.color = value ?? 0xffffff;
        else super.look(attribute, value);
    }

    override dispose(): void {
        this.shownFrame?.forget(this);
        // A grey copy keeps every sprite that ends with it.
        this.node.texture = Texture.EMPTY;
    }
}
