import { ExtensionType, extensions, type GLTextureUploader, Rectangle, Texture, TextureSource } from 'pixi.js';

const SIZE = 1024;
/** Pages of more bytes are emptied when the screen changes. */
const LIMIT = 32 * 1024 * 1024;

/** A row of pictures of nearly the same height. */
interface Shelf {
    y: number;
    height: number;
    filled: number;
}

/** Many small pictures in one texture. Their pixels lie on the graphics card only. */
class Page extends TextureSource {
    /** What the graphics card doesn't know yet. */
    readonly news: { pixels: ImageData; place: Rectangle }[] = [];
    private readonly shelves: Shelf[] = [];
    private shelvesEnd = 0;

    constructor(width: number, height: number) {
        super({ width, height });
        this.uploadMethodId = 'sheet';
    }

    /** Undefined when there is no place left for it. */
    add(pixels: ImageData): Texture | undefined {
        const { width, height } = pixels;
        const shelf = this.shelfFor(width, height);
        if (!shelf) return undefined;
        const place = new Rectangle(shelf.filled, shelf.y, width, height);
        shelf.filled += width + 1;
        this.news.push({ pixels, place });
        return new Texture({ source: this, frame: place });
    }

    private shelfFor(width: number, height: number): Shelf | undefined {
        const fits = (one: Shelf): boolean =>
            one.height >= height && one.height <= height * 1.25 && one.filled + width <= this.pixelWidth;
        const shelf = this.shelves.find(fits);
        if (shelf || width > this.pixelWidth || this.shelvesEnd + height > this.pixelHeight) return shelf;
        const added = { y: this.shelvesEnd, height, filled: 0 };
        this.shelvesEnd += height + 1;
        this.shelves.push(added);
        return added;
    }
}

/** Sends the graphics card only what is new on a page: a whole one takes longer than a frame. */
const uploader: GLTextureUploader & { extension: object } = {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
    id: 'sheet',
    upload(source, texture, gl) {
        const { news, pixelWidth, pixelHeight } = source as Page;
        const { target, internalFormat, format, type } = texture;
        if (texture.width !== pixelWidth) {
            gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
            texture.width = pixelWidth;
            texture.height = pixelHeight;
        }
        for (const { pixels, place } of news.splice(0)) {
            gl.texSubImage2D(target, 0, place.x, place.y, format, type, pixels);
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

    /** Keeps a picture until the pages are emptied. */
    add(pixels: ImageData): Texture {
        this.changed = true;
        for (const page of this.pages) {
            const texture = page.add(pixels);
            if (texture) return texture;
        }
        const page = new Page(Math.max(SIZE, pixels.width), Math.max(SIZE, pixels.height));
        this.pages.push(page);
        return page.add(pixels)!;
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
