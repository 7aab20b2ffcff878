/*
 * Draws many pictures through one Quads node from a list of frames and a flat array of places. New
 * places, a new colour or an arriving texture each refresh the node, whose callback goes through
 * the whole array again.
 */
import { Quads } from '../stage/Quads';
import { type Color, toColor } from './color';
import type { Frame, FrameUser } from './Frame';
import { Obj } from './Obj';

/** The same few pictures in many places, drawn as one: ground tiles, the dots of a road. */
export class Stamps extends Obj implements FrameUser {
    declare node: Quads;
    private tint = 0xffffff;
    private frames: readonly Frame[] = [];
    private places: Float32Array = new Float32Array(0);

    constructor() {
        // `this` can't be used before super, so the callback reaches draw through a constant that
        // is set right after it.
        const quads = new Quads(() => draw());
        super(quads);
        const draw = (): void => this.draw(quads);
    }

    get color(): Color {
        return this.tint;
    }
    set color(color: Color) {
        this.tint = toColor(color);
        this.node.refresh();
    }

    /** `places`: x, y and the number of the picture, in turn. */
    set(frames: readonly Frame[], places: Float32Array): void {
        for (const frame of this.frames) frame.forget(this);
        this.frames = frames;
        this.places = places;
        for (const frame of frames) if (!frame.texture) frame.tell(this);
        this.node.refresh();
    }

    frameArrived(): void {
        this.node.refresh();
    }

    private draw(quads: Quads): void {
        const { frames, places } = this;
        // The numbers 20, 40, 1 put frames[1] at (20, 40). A frame still without a texture is left
        // out.
        for (let i = 0; i < places.length; i += 3) {
            const texture = frames[places[i + 2]!]?.texture;
            if (texture) quads.addPicture(texture, places[i]!, places[i + 1]!, 1, this.tint);
        }
    }

    override dispose(): void {
        for (const frame of this.frames) frame.forget(this);
    }
}
