import {
    CanvasSource,
    DOMAdapter,
    ExtensionType,
    extensions,
    type GLTextureUploader,
    Rectangle,
    Texture,
} from 'pixi.js';

const SIZE = 1024;
/** Pages of more bytes are emptied when the screen changes. */
const LIMIT = 32 * 1024 * 1024;

/** A row of pictures of nearly the same height. */
interface Shelf {
    y: number;
    height: number;
    /** Up to where it is filled, and up to where the graphics card knows it. */
    filled: number;
    sent: number;
}

type Draw = (context: CanvasRenderingContext2D, place: Rectangle) => void;

class Page extends CanvasSource {
    readonly shelves: Shelf[] = [];
    private readonly context: CanvasRenderingContext2D;
    private shelvesEnd = 0;

    constructor(width: number, height: number) {
        const canvas = DOMAdapter.get().createCanvas(width, height) as HTMLCanvasElement;
        // Reading pieces of it back is slow from the graphics card.
        const context = canvas.getContext('2d', { willReadFrequently: true })!;
        super({ resource: canvas });
        this.context = context;
        this.uploadMethodId = 'sheet';
    }

    /** Undefined when there is no place left for it. */
    draw(width: number, height: number, draw: Draw): Texture | undefined {
        const shelf = this.shelfFor(width, height);
        if (!shelf) return undefined;
        const place = new Rectangle(shelf.filled, shelf.y, width, height);
        shelf.filled += width + 1;
        const { context } = this;
        context.save();
        context.translate(place.x, place.y);
        context.beginPath();
        context.rect(0, 0, width, height);
        context.clip();
        draw(context, place);
        context.restore();
        return new Texture({ source: this, frame: place });
    }

    private shelfFor(width: number, height: number): Shelf | undefined {
        const fits = (one: Shelf): boolean =>
            one.height >= height && one.height <= height * 1.25 && one.filled + width <= this.pixelWidth;
        const shelf = this.shelves.find(fits);
        if (shelf || width > this.pixelWidth || this.shelvesEnd + height > this.pixelHeight) return shelf;
        const added = { y: this.shelvesEnd, height, filled: 0, sent: 0 };
        this.shelvesEnd += height + 1;
        this.shelves.push(added);
        return added;
    }

    read(x: number, y: number, width: number, height: number): ImageData {
        return this.context.getImageData(x, y, width, height);
    }
}

/** Sends the graphics card only what is new on a page: a whole one takes longer than a frame. */
const uploader: GLTextureUploader & { extension: object } = {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
    id: 'sheet',
    upload(source, texture, gl) {
        const page = source as Page;
        const { shelves, pixelWidth, pixelHeight } = page;
        const { target, internalFormat, format, type } = texture;
        if (texture.width !== pixelWidth) {
            gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
            texture.width = pixelWidth;
            texture.height = pixelHeight;
            for (const shelf of shelves) shelf.sent = 0;
        }
        for (const shelf of shelves) {
            const { y, height, filled, sent } = shelf;
            const width = Math.min(filled, pixelWidth) - sent;
            if (width <= 0) continue;
            gl.texSubImage2D(target, 0, sent, y, format, type, page.read(sent, y, width, height));
            shelf.sent = filled;
        }
    },
};
extensions.add(uploader);

/** Pages for pictures that are drawn while the game runs: letters, and grey copies. Sharing few pages keeps draw calls few. */
class Sheets {
    private pages: Page[] = [];
    private changed = false;
    private pixelScale = 1;
    private readonly users: (() => void)[] = [];

    /** Device pixels to a design pixel. */
    get scale(): number {
        return this.pixelScale;
    }
    set scale(scale: number) {
        if (scale === this.pixelScale) return;
        this.pixelScale = scale;
        this.empty();
    }

    /** Keeps a picture of so many pixels until the pages are emptied. `draw` draws it from the context's origin on. */
    draw(width: number, height: number, draw: Draw): Texture {
        this.changed = true;
        for (const page of this.pages) {
            const texture = page.draw(width, height, draw);
            if (texture) return texture;
        }
        const page = new Page(Math.max(SIZE, width), Math.max(SIZE, height));
        this.pages.push(page);
        return page.draw(width, height, draw)!;
    }

    /** Brings what has changed to the graphics card. */
    upload(): void {
        if (!this.changed) return;
        this.changed = false;
        for (const page of this.pages) page.update();
    }

    get bytes(): number {
        return this.pages.reduce((sum, page) => sum + page.pixelWidth * page.pixelHeight * 4, 0);
    }

    /** Called when the screen changes, since then most letters are new anyway. */
    tidy(): void {
        if (this.bytes > LIMIT) this.empty();
    }

    empty(): void {
        const { pages } = this;
        this.pages = [];
        for (const emptied of this.users) emptied();
        for (const page of pages) page.destroy();
    }

    /** Whoever keeps pictures here must draw them again when the pages are emptied. */
    onEmptied(emptied: () => void): void {
        this.users.push(emptied);
    }
}

export const sheets = new Sheets();
