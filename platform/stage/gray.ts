import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import { sheets } from './Sheets';
import { Stage } from './Stage';

/** By picture, its grey copy. Who shows one goes on with it when it is drawn anew. */
const grays = new Map<Texture, Texture>();

/** A grey copy of a picture, drawn once. */
export function grayOf(picture: Texture): Texture {
    let gray = grays.get(picture);
    if (!gray) {
        const { orig, trim, rotate, source } = picture;
        gray = new Texture({ orig: orig.clone(), trim: trim?.clone(), rotate, dynamic: true, frame: new Rectangle() });
        grays.set(picture, gray);
        const draw = (): void => drawGray(picture, gray!);
        draw();
        // It may come back after a time without a graphics card.
        source.on('update', draw);
        // Nobody shows a picture that leaves the memory.
        source.once('unload', () => {
            source.off('update', draw);
            show(gray!, Texture.EMPTY);
            grays.delete(picture);
        });
    }
    return gray;
}

sheets.onEmptied(() => {
    for (const [picture, gray] of grays) drawGray(picture, gray);
});

function drawGray(picture: Texture, gray: Texture): void {
    const { source, frame } = picture;
    const [x, y, width, height] = [frame.x, frame.y, frame.width, frame.height].map((length) =>
        Math.round(length * source.resolution),
    ) as [number, number, number, number];
    // With the pixels around it, which keep its edges clean when it is scaled.
    const data = readPixels(source, x - 1, y - 1, width + 2, height + 2);
    for (let i = 0; i < data.length; i += 4) {
        // The graphics card keeps colours multiplied by alpha, a canvas doesn't.
        const light = data[i]! * 0.3 + data[i + 1]! * 0.59 + data[i + 2]! * 0.11;
        data[i] = data[i + 1] = data[i + 2] = (light * 255) / (data[i + 3]! || 1);
    }
    const copy = sheets.add(new ImageData(data, width + 2));
    show(gray, copy, new Rectangle(copy.frame.x + 1, copy.frame.y + 1, width, height));
}

function show(gray: Texture, { source, frame }: Texture, part = frame): void {
    gray.source = source;
    gray.frame.copyFrom(part);
    gray.update();
}

/** The pixels lie on the graphics card only. */
function readPixels(
    source: TextureSource,
    x: number,
    y: number,
    width: number,
    height: number,
): Uint8ClampedArray<ArrayBuffer> {
    const { gl, texture } = Stage.current.renderer!;
    const pixels = new Uint8Array(width * height * 4);
    const before = gl.getParameter(gl.FRAMEBUFFER_BINDING) as WebGLFramebuffer | null;
    const framebuffer = gl.createFramebuffer();
    gl.bindFramebuffer(gl.FRAMEBUFFER, framebuffer);
    gl.framebufferTexture2D(
        gl.FRAMEBUFFER,
        gl.COLOR_ATTACHMENT0,
        gl.TEXTURE_2D,
        texture.getGlSource(source).texture,
        0,
    );
    gl.readPixels(x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    gl.bindFramebuffer(gl.FRAMEBUFFER, before);
    gl.deleteFramebuffer(framebuffer);
    return new Uint8ClampedArray(pixels.buffer);
}
