import { ExtensionType, extensions, type GLTextureUploader, Texture, TextureSource } from 'pixi.js';
import { Stage } from '../stage/Stage';
import { frameBudget } from '../stage/frameBudget';
import { type Resources, resources } from './Resources';

/** So many bytes of pictures stay in memory although nobody holds them: a screen that was closed opens again at once. */
const ROOM = 80 * 1024 * 1024;
/** Fewer where all pictures together would take more than this. */
const ALL = 160 * 1024 * 1024;
/** So many bytes go to the graphics card at a time; a large picture would take longer than a frame. */
const STRIP = 512 * 1024;
/** So many in one call: for more the browser takes new memory each time, which lasts far longer. */
const PIECE = 128 * 1024;
/** So many pictures lie unpacked in memory on their way to the card: more would have the browser clear up in the middle of a scene. */
const UNPACKED = 2;
/** Seconds after which a scene has taken what it needs. */
const SETTLED = 3;
/** Seconds until a picture that is to be seen and can't be had is asked for again. */
const RETRY = 5;

/** The pixels of a picture file. They lie on the graphics card and nowhere else; `missing` is told when they are to be drawn and aren't there. */
class PictureFile extends TextureSource<ImageBitmap> {
    /** How many rows the graphics card has. */
    rows = 0;

    constructor(
        bitmap: ImageBitmap,
        readonly missing: () => void,
    ) {
        // In a small window pictures are drawn at less than half their size, and would lose every other line.
        super({ resource: bitmap, autoGenerateMipmaps: Stage.current.scale < 1 });
        this.uploadMethodId = 'file';
    }

    get bytes(): number {
        return this.pixelWidth * this.pixelHeight * 4;
    }

    /** How many rows are sent at a time. */
    get strip(): number {
        return Math.max(1, Math.floor(STRIP / this.pixelWidth / 4));
    }

    async upload(): Promise<void> {
        while (this.resource) {
            await frameBudget.next();
            // A frame that shows the picture may have sent the rest meanwhile.
            if (!this.resource) break;
            // Tells the renderer, if it has drawn the picture before; else it doesn't know it yet.
            this.update();
            Stage.current.renderer!.texture.initSource(this);
        }
        Stage.current.redraw();
    }
}

const uploader: GLTextureUploader & { extension: object } = {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: 'file' },
    id: 'file',
    upload(source, texture, gl) {
        const file = source as PictureFile;
        const { target, internalFormat, format, type } = texture;
        const bitmap = file.resource;
        const { width, height } = bitmap ?? { width: 1, height: 1 };
        if (texture.width !== width || texture.height !== height) {
            gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
            texture.width = width;
            texture.height = height;
            file.rows = 0;
        }
        if (!bitmap) return file.missing();
        const end = Math.min(file.rows + file.strip, height);
        const step = Math.max(1, Math.floor(PIECE / width / 4));
        for (; file.rows < end; file.rows += step) {
            gl.pixelStorei(gl.UNPACK_SKIP_ROWS, file.rows);
            gl.texSubImage2D(target, 0, 0, file.rows, width, Math.min(step, end - file.rows), format, type, bitmap);
        }
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
        file.rows = end;
        if (file.rows < height) return;
        file.rows = 0;
        file.resource = undefined!;
        // Giving back the memory of a large one takes a while, too.
        frameBudget.whenSpare(() => bitmap.close());
    },
};
extensions.add(uploader);

/**
 * Keeps picture files in memory while somebody holds them, and then as long as there is room: the longest unheld go first.
 * A picture that is drawn after all comes back by itself, a moment later.
 */
export class Pictures {
    /** All that were ever there: who has cut a part out of one goes on with it when it comes back. */
    private readonly textures = new Map<string, Texture<PictureFile>>();
    private readonly holders = new Map<string, number>();
    /** Those in memory that nobody holds, the longest unheld first. */
    private readonly spare = new Set<string>();
    private readonly inMemory = new Set<string>();
    /** What those take together. */
    private bytes = 0;

    private asked = 0;
    private readonly lanes: Promise<unknown>[] = Array.from({ length: UNPACKED }, () => Promise.resolve());

    constructor(private readonly files: Resources) {}

    /** Makes a drawable picture of a picture file. */
    async toPicture(file: Response, path: string): Promise<Texture> {
        const blob = await file.blob();
        const lane = this.asked++ % UNPACKED;
        const picture = this.lanes[lane]!.then(() => this.unpack(blob, path));
        this.lanes[lane] = picture.catch(() => {});
        return picture;
    }

    private async unpack(file: Blob, path: string): Promise<Texture> {
        const bitmap = await createImageBitmap(file);
        let texture = this.textures.get(path);
        if (texture) texture.source.resource = bitmap;
        else {
            texture = new Texture({ source: new PictureFile(bitmap, () => void this.bringBack(path)) });
            this.textures.set(path, texture);
        }
        if (!this.inMemory.has(path)) this.bytes += texture.source.bytes;
        this.inMemory.add(path);
        await texture.source.upload();
        this.age(path);
        this.makeRoom();
        return texture;
    }

    hold(path: string): void {
        this.holders.set(path, (this.holders.get(path) ?? 0) + 1);
        this.spare.delete(path);
    }

    letGo(path: string): void {
        const left = (this.holders.get(path) ?? 0) - 1;
        if (left > 0) this.holders.set(path, left);
        else {
            this.holders.delete(path);
            if (!this.files.held(path, 'picture')) return;
            this.age(path);
            // What one scene lets go would drive out what the next is about to take.
            Stage.current.scheduleOnce(this.makeRoom, SETTLED);
        }
    }

    /** The file isn't needed any more, unless somebody holds it. */
    release(path: string): void {
        if (this.spare.has(path)) this.drop(path);
        else if (!this.holders.has(path)) this.files.release(path);
    }

    /** Takes the longest unheld out of memory until the others have room. */
    tidy(room = 0): void {
        let bytes = 0;
        for (const path of this.spare) bytes += this.textures.get(path)!.source.bytes;
        for (const path of this.spare) {
            if (bytes <= room && this.bytes <= ALL) return;
            bytes -= this.textures.get(path)!.source.bytes;
            this.drop(path);
        }
    }

    /** The file has changed: who loads it from now on gets the new one, while others go on with what they have. */
    forget(path: string): void {
        this.files.release(path);
        this.textures.delete(path);
        this.spare.delete(path);
    }

    private age(path: string): void {
        this.spare.delete(path);
        if (!this.holders.has(path)) this.spare.add(path);
    }
    private readonly makeRoom = (): void => this.tidy(ROOM);

    private drop(path: string): void {
        const { source } = this.textures.get(path)!;
        if (this.inMemory.delete(path)) this.bytes -= source.bytes;
        this.spare.delete(path);
        this.files.release(path);
        source.unload();
    }

    /** However long the network is away. */
    private async bringBack(path: string): Promise<void> {
        if (this.files.held(path, 'picture')) this.files.release(path);
        while (!(await this.files.load(path, 'picture'))) {
            await new Promise<void>((resolve) => Stage.current.scheduleOnce(resolve, RETRY));
        }
    }
}

/** The program's pictures. */
export const pictures = new Pictures(resources);
