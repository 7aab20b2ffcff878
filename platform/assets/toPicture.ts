import { ImageSource, Texture } from 'pixi.js';

/** Makes a drawable picture of a picture file. */
export async function toPicture(file: Response): Promise<Texture> {
    return new Texture({ source: new ImageSource({ resource: await createImageBitmap(await file.blob()) }) });
}
