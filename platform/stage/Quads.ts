import {
    type DefaultBatchableMeshElement,
    ExtensionType,
    extensions,
    type Instruction,
    type InstructionSet,
    multiplyHexColors,
    type Renderer,
    type Texture,
    ViewContainer,
} from 'pixi.js';
import { sheets } from './Sheets';

/** Room is made for so many pictures at a time: a text whose length changes a little keeps its place in the batch. */
const STEP = 8;

/** Much stands at half a pixel. Moved a little, all corners of a picture are rounded to the same side. */
const NUDGE = 1 / 64;

/** The renderer's mark of what is visible, and everything around it too. */
const SEEN = 7;

let indices = new Uint32Array(0);

/** The corners of so many rectangles, two triangles each. */
function indicesFor(count: number): Uint32Array {
    if (indices.length < count * 6) {
        indices = new Uint32Array(count * 12);
        for (let i = 0, corner = 0; i < indices.length; i += 6, corner += 4) {
            indices.set([corner, corner + 1, corner + 2, corner, corner + 2, corner + 3], i);
        }
    }
    return indices;
}

/** What is cut out of a picture, in shares of its size. */
export type Part = readonly [left: number, top: number, right: number, bottom: number];

/** Pictures from one page in one colour: what the renderer puts into its batch as a whole. */
class Run implements DefaultBatchableMeshElement {
    readonly batcherName = 'default';
    readonly topology = 'triangle-list';
    readonly packAsQuad = false;
    readonly indexOffset = 0;
    readonly attributeOffset = 0;
    declare _textureId: DefaultBatchableMeshElement['_textureId'];
    declare _attributeStart: DefaultBatchableMeshElement['_attributeStart'];
    declare _indexStart: DefaultBatchableMeshElement['_indexStart'];
    declare _batcher: DefaultBatchableMeshElement['_batcher'];
    declare _batch: DefaultBatchableMeshElement['_batch'];

    positions = new Float32Array(STEP * 8);
    uvs = new Float32Array(STEP * 8);
    indices = indicesFor(STEP);
    texture!: Texture;
    /** Blue, green, red: the renderer's order. */
    tint = 0xffffff;
    count = 0;
    /** For how many pictures the renderer has made room. */
    room = 0;

    constructor(private readonly quads: Quads) {}

    get roundPixels(): 0 | 1 {
        return this.quads.roundPixels ? 1 : 0;
    }
    get attributeSize(): number {
        return this.room * 4;
    }
    get indexSize(): number {
        return this.room * 6;
    }
    get transform(): Quads['groupTransform'] {
        return this.quads.groupTransform;
    }
    get blendMode(): Quads['groupBlendMode'] {
        return this.quads.groupBlendMode;
    }
    get color(): number {
        const { groupColor, groupColorAlpha } = this.quads;
        return multiplyHexColors(this.tint, groupColor) + (groupColorAlpha & 0xff000000);
    }

    /** Room for one more; gives the place of its first corner. */
    private next(): number {
        const at = this.count++ * 8;
        if (at === this.positions.length) this.grow();
        return at;
    }

    add({ uvs }: Texture, x: number, y: number, width: number, height: number): void {
        const at = this.next();
        const { positions, uvs: target } = this;
        const left = x + NUDGE;
        const top = y + NUDGE;
        positions[at] = positions[at + 6] = left;
        positions[at + 1] = positions[at + 3] = top;
        positions[at + 2] = positions[at + 4] = left + width;
        positions[at + 5] = positions[at + 7] = top + height;
        target[at] = uvs.x0;
        target[at + 1] = uvs.y0;
        target[at + 2] = uvs.x1;
        target[at + 3] = uvs.y1;
        target[at + 4] = uvs.x2;
        target[at + 5] = uvs.y2;
        target[at + 6] = uvs.x3;
        target[at + 7] = uvs.y3;
    }

    addPart({ uvs }: Texture, [left, top, right, bottom]: Part, corners: ArrayLike<number>): void {
        const at = this.next();
        const [width, height] = [uvs.x2 - uvs.x0, uvs.y2 - uvs.y0];
        const [x0, y0] = [uvs.x0 + width * left, uvs.y0 + height * top];
        const [x1, y1] = [uvs.x0 + width * right, uvs.y0 + height * bottom];
        this.positions.set(corners, at);
        this.uvs.set([x0, y0, x1, y0, x1, y1, x0, y1], at);
    }

    private grow(): void {
        const { positions, uvs } = this;
        this.positions = new Float32Array(positions.length * 2);
        this.positions.set(positions);
        this.uvs = new Float32Array(uvs.length * 2);
        this.uvs.set(uvs);
        this.indices = indicesFor(this.positions.length / 8);
    }

    /** Whether the renderer's room still fits. */
    finish(): boolean {
        const { room } = this;
        this.room = Math.ceil(this.count / STEP) * STEP;
        this.positions.fill(0, this.count * 8, this.room * 8);
        return this.room === room;
    }
}

/** All that have been drawn, for the time when their pages are emptied. */
const drawn = new Set<Quads>();
sheets.onEmptied(() => {
    for (const quads of drawn) quads.refresh();
});

/**
 * Many small pictures drawn as one. `draw` adds them, and is called only when they are about to be seen:
 * the first time, and after `refresh`.
 */
export class Quads extends ViewContainer {
    override readonly renderPipeId = 'quads';
    readonly batched = true;
    readonly runs: Run[] = [];
    private used = 0;
    private stale = true;

    constructor(private readonly draw: (quads: Quads) => void) {
        super({});
        this.roundPixels = true;
    }

    /** The pictures are others now. */
    refresh(): void {
        this.stale = true;
        this.onViewUpdate();
    }

    /** For `draw`: one more picture. Those of one page and colour lie together, in this order. */
    add(texture: Texture, x: number, y: number, width: number, height: number, color = 0xffffff): void {
        const tint = ((color & 0xff) << 16) | (color & 0xff00) | (color >> 16);
        this.runFor(texture, tint).add(texture, x, y, width, height);
    }

    /** The same for a part of one that lies unturned, drawn between any four corners: clockwise from the upper left. */
    addPart(texture: Texture, part: Part, corners: ArrayLike<number>): void {
        this.runFor(texture, 0xffffff).addPart(texture, part, corners);
    }

    private runFor(texture: Texture, tint: number): Run {
        const { runs, used } = this;
        for (let i = 0; i < used; i++) {
            const run = runs[i]!;
            if (run.tint === tint && run.texture.source === texture.source) return run;
        }
        const run = (runs[this.used++] ??= new Run(this));
        run.texture = texture;
        run.tint = tint;
        run.count = 0;
        return run;
    }

    /** The same for a picture as it was before its clear edges were cut off. */
    addPicture(texture: Texture, x: number, y: number, scale = 1, color?: number): void {
        const { width, height } = texture.trim ?? texture.orig;
        const { x: left = 0, y: top = 0 } = texture.trim ?? {};
        this.add(texture, x + left * scale, y + top * scale, width * scale, height * scale, color);
    }

    /** Draws what has changed; false when the renderer must make other room for it. */
    update(): boolean {
        if (!this.stale) return true;
        this.stale = false;
        drawn.add(this);
        const { runs } = this;
        const before = runs.length;
        this.used = 0;
        this.draw(this);
        runs.length = this.used;
        let fits = runs.length === before;
        for (const run of runs) fits = run.finish() && fits;
        return fits;
    }

    protected updateBounds(): void {
        this._bounds.clear();
        for (const { positions, count } of this.runs) {
            for (let i = 0; i < count * 8; i += 8) {
                this._bounds.addFrame(positions[i]!, positions[i + 1]!, positions[i + 4]!, positions[i + 5]!);
            }
        }
    }

    override destroy(): void {
        drawn.delete(this);
        super.destroy();
    }
}

/** Puts quads into the renderer's batch of pictures. */
class QuadsPipe {
    static readonly extension = { type: ExtensionType.WebGLPipes, name: 'quads' };
    private readonly uploading: Instruction = { renderPipeId: 'quads', canBundle: false };

    constructor(private readonly renderer: Renderer) {}

    addRenderable(quads: Quads, instructions: InstructionSet): void {
        quads.update();
        // Stands before the batch that is being filled, so letters drawn a moment ago arrive in time.
        const last = instructions.instructions[instructions.instructionSize - 1];
        if (last !== this.uploading) instructions.add(this.uploading);
        for (const run of quads.runs) this.renderer.renderPipes.batch.addToBatch(run, instructions);
    }

    execute(): void {
        sheets.upload();
    }

    /** Whether the batch must be put together anew. */
    validateRenderable(quads: Quads): boolean {
        if (quads.globalDisplayStatus < SEEN) return false;
        return !quads.update() || !quads.runs.every((run) => run._batcher.checkAndUpdateTexture(run, run.texture));
    }

    updateRenderable(quads: Quads): void {
        for (const run of quads.runs) run._batcher.updateElement(run);
    }

    destroy(): void {}
}
extensions.add(QuadsPipe);
