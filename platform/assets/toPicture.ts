import { ImageSource, Texture } from 'pixi.js';
import { Stage } from '../stage/Stage';

/** Makes a drawable picture of a picture file. */
export async function toPicture(file: Response): Promise<Texture> {
    const resource = await createImageBitmap(await file.blob());
    // In a small window pictures are drawn at less than half their size, and would lose every other line.
    return new Texture({ source: new ImageSource({ resource, autoGenerateMipmaps: Stage.current.scale < 1 }) });
}
