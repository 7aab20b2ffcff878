/**
 * Puts wrappers around the browser functions that make pictures, canvas contexts, sounds and
 * textures; each calls the original and notes the result. `bytesBesideHeap` later adds up what is
 * left, in bytes, when the page is weighed. Whatever was made before the wrappers were in place is
 * missing from the sums.
 */
type Canvas = HTMLCanvasElement | OffscreenCanvas;

/** Follows what a page holds beside its heap: pictures, textures, canvases and sounds. To be called before there are any. */
export function watchMemory(): void {
    // Weak references, because a plain set would keep alive the very objects whose disappearance
    // is to be measured.
    const bitmaps = new Set<WeakRef<ImageBitmap>>();
    const canvases = new Set<WeakRef<Canvas>>();
    const sounds = new Set<WeakRef<AudioBuffer>>();
    // Held strongly, unlike the others: a texture counts until it is deleted by name, even when
    // nobody refers to it any more.
    const textures = new Map<WebGLTexture, number>();

    const { createImageBitmap } = globalThis;
    globalThis.createImageBitmap = (async (...args: Parameters<typeof createImageBitmap>) => {
        const bitmap = await createImageBitmap(...args);
        bitmaps.add(new WeakRef(bitmap));
        return bitmap;
    }) as typeof createImageBitmap;

    // Two weak references to one canvas are different members of a set, so a canvas asked twice
    // for its context would otherwise count twice.
    const known = new WeakSet<Canvas>();
    for (const { prototype } of [HTMLCanvasElement, OffscreenCanvas]) {
        const canvas = prototype as { getContext: (this: Canvas, ...args: unknown[]) => unknown };
        const { getContext } = canvas;
        canvas.getContext = function (...args) {
            if (!known.has(this)) canvases.add(new WeakRef(this));
            known.add(this);
            return getContext.apply(this, args);
        };
    }

    const { decodeAudioData } = BaseAudioContext.prototype;
    BaseAudioContext.prototype.decodeAudioData = async function (data) {
        const sound = await decodeAudioData.call(this, data);
        sounds.add(new WeakRef(sound));
        return sound;
    };

    const gl = WebGL2RenderingContext.prototype;
    const { texImage2D, deleteTexture, generateMipmap } = gl;
    // The texture calls name only a target, so the texture meant has to be read from the context
    // at that moment.
    const bound = (context: WebGL2RenderingContext): WebGLTexture => context.getParameter(context.TEXTURE_BINDING_2D);
    gl.texImage2D = function (this: WebGL2RenderingContext, ...args: unknown[]) {
        // The size is written out, or that of the picture at the end.
        const size = (args.length > 6 ? { width: args[3], height: args[4] } : args[5]) as ImageBitmap;
        // A new upload to the same texture replaces its former size instead of adding to it.
        textures.set(bound(this), bytesOf(size));
        (texImage2D as (...args: unknown[]) => void).apply(this, args);
    } as typeof texImage2D;
    // The smaller copies add a quarter, a sixteenth and so on, in all a third: 3 MB become 4 MB.
    // The size must have been noted by `texImage2D` before.
    gl.generateMipmap = function (target) {
        generateMipmap.call(this, target);
        textures.set(bound(this), (textures.get(bound(this))! * 4) / 3);
    };
    gl.deleteTexture = function (texture) {
        deleteTexture.call(this, texture);
        textures.delete(texture!);
    };

    globalThis.bytesBesideHeap = () => ({
        bitmaps: sum(alive(bitmaps).map(bytesOf)),
        canvases: sum(alive(canvases).map(bytesOf)),
        textures: sum([...textures.values()]),
        sounds: sum(alive(sounds).map((sound) => sound.length * sound.numberOfChannels * 4)),
    });
}

/**
 * Four bytes a pixel: 1024 × 1024 gives 4,194,304. A closed bitmap reports 0 × 0 and so weighs
 * nothing.
 */
const bytesOf = ({ width, height }: { width: number; height: number }): number => width * height * 4;
const sum = (numbers: readonly number[]): number => numbers.reduce((all, one) => all + one, 0);
const alive = <T extends object>(refs: Iterable<WeakRef<T>>): T[] => [...refs].flatMap((ref) => ref.deref() ?? []);

declare global {
    /** By what they hold. */
    var bytesBesideHeap: () => Record<'bitmaps' | 'canvases' | 'textures' | 'sounds', number>;
}
