/*
 * Fetches one picture from an atlas of the season and places it on a layer by a decoration's
 * numbers. Loading starts in the constructor, and `setImageAttribute` may be called before or
 * after it ends: whichever comes second calls `apply`. `returnToPool` only takes the picture off
 * its layer, so the next place needs no new loading, while `destroy` gives it up for good.
 */
import { worldFile } from '#app/game/model/world/worldFiles';
import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import type { Com } from '#platform/ui/Com';
import type { Picture } from '#platform/ui/Picture';
import type { Decoration } from './MapDecorate';

/** In the numbers of blend modes: pictures whose edges are soft. */
const SOFT = 9;

/** One picture that decorates the world. It goes from place to place, since many look alike, and may arrive late. */
export class MainWorldDecorateImage extends ScriptObject {
    static override readonly __cname = 'MainWorldDecorateImage';

    private image: Picture | undefined;
    private layer: Com | undefined;
    private decoration: Decoration | undefined;

    /** `key`: the file's name, a bar, and the order. */
    constructor(
        private readonly key: string,
        private readonly season: number,
    ) {
        super();
        void this.load();
    }

    private async load(): Promise<void> {
        // With the key "tree.png|order_4" the atlas is "world_decorate_4" and the picture in it
        // "tree", without its ending.
        const [fileName, order] = this.key.split('|') as [string, string];
        const atlas = worldFile(`world_decorate_${order.split('_')[1]}`, this.season);
        const image = await EngineMain.newGImageFrameAtlas(fileName.replace(/\.\w+$/, ''), atlas);
        // The owner may have been destroyed during the wait. Nobody else holds the new picture
        // then, so it has to be destroyed here.
        if (!this.isValid) {
            image.destroy();
            return;
        }
        image.blendMode = SOFT;
        image.setPivot(0, 0, false);
        this.image = image;
        // Without a layer the picture just waits: `setImageAttribute` has not come yet, or
        // `returnToPool` came first.
        if (this.layer) this.apply();
    }

    get imageUrl(): string {
        return this.key;
    }
    get GImage(): Picture | undefined {
        return this.image;
    }
    get parent(): Com | undefined {
        return this.layer;
    }
    set parent(layer: Com | undefined) {
        this.layer = layer;
    }

    setImageAttribute(decoration: Decoration, layer: Com): void {
        this.decoration = decoration;
        this.layer = layer;
        if (this.image) this.apply();
    }

    private apply(): void {
        const { x, y, scalex, scaley, pivotx, pivoty, rotation, rect } = this.decoration!;
        const image = this.image!;
        image.setPosition(x, y).setScale(scalex, scaley);
        // What stands farther down stands in front.
        image.sortingOrder = Math.round(rect.y + rect.height);
        this.layer!.addChild(image);
        image.setPivot(pivotx, pivoty, !!(pivotx || pivoty));
        image.rotation = rotation;
    }

    returnToPool(): void {
        this.image?.removeFromParent();
        // A picture still loading must find no layer when it arrives, or it would show up at the
        // place just given back.
        this.layer = undefined;
    }

    override destroy(): void {
        this.image?.destroy();
        this.image = this.layer = this.decoration = undefined;
        super.destroy();
    }
}
