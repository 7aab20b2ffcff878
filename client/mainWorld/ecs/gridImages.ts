import { worldFile } from '#app/game/model/world/worldFiles';
import { EngineMain } from '#engine/EngineMain';
import { Pool } from '#framework/pool/Pool';
import type { Com } from '#platform/ui/Com';
import type { Frame } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';

/** The pictures of the land: many thousand places, but few pictures, so that they go from one cell to the next. */
export class PoolCacheMainCityGridGImage {
    static readonly __cname = 'PoolCacheMainCityGridGImage';

    private readonly pool = new Pool(
        () => new Picture(),
        (image) => image.destroy(),
        undefined,
        (image) => {
            image.removeFromParent();
        },
    );
    private readonly frames = new Map<string, Map<number, Frame>>();

    /** The ground has its own looks for each season. */
    constructor(private readonly season: number) {}

    /** Fetches the pictures of a layer; without them it stays empty. */
    async load(layer: string): Promise<void> {
        const frames = await EngineMain.loadFrames(worldFile(layer, this.season));
        this.frames.set(layer, new Map(Object.entries(frames).map(([name, frame]) => [Number(name), frame])));
    }

    /** Shows a picture around a point of the map, in the layer that is named like its pictures. */
    createGImage(imgId: number, x: number, y: number, parent: Com, order = 0, isMirrored = false): Picture {
        const image = this.pool.getFromPool();
        this.change(image, parent.name, imgId);
        const side = isMirrored ? -1 : 1;
        image.setScale(side, 1).setPosition(x - (side * image.width) / 2, y - image.height / 2);
        image.sortingOrder = order;
        parent.addChild(image);
        return image;
    }

    change(image: Picture, layer: string, imgId: number): void {
        const frame = this.frames.get(layer)?.get(imgId);
        image.frame = frame;
        image.setSize(frame?.sourceWidth ?? 0, frame?.sourceHeight ?? 0);
    }

    removeGImage(image: Picture): void {
        this.pool.returnToPool(image);
    }

    destroy(): void {
        this.pool.destroy();
    }
}
