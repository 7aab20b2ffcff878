/*
 * Keeps pictures for the decorations on the screen, making and removing them in small portions so
 * that no frame has to do all the work. A look at the map replaces the list of wanted ids and sets
 * a cursor back to its start; later steps move the cursor along and make what is lacking. Paging
 * decides in each frame whether to look, to create or to rest, and must be told when the list is
 * finished. What left the view keeps its picture for a while and then returns it to a pool.
 */
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import { TimeUtil } from '#app/utils/TimeUtil';
import { Pool } from '#framework/pool/Pool';
import { PoolMap } from '#framework/pool/PoolMap';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import type { Decoration } from '../map/MapDecorate';
import { MainWorldDecorateImage } from '../map/MainWorldDecorateImage';
import type { Rect } from '../map/MapViewUtil';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';
import { Paging } from './Paging';

/**
 * Holds no data of its own: that it exists under a decoration's id marks the decoration as made.
 */
export class ECSMainWorldDecorateEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldDecorateEntity';
}

/** Pictures made in a frame, and taken away. */
const [MADE, REMOVED] = [20, 11];
/** Milliseconds for which they stay out of view. */
const KEPT = 10_000;

/**
 * The names of these two layers are also values of a decoration's order, which is how layerOf
 * finds them.
 */
const BRIDGES = 'order_8';
const CLOUDS = 'order_9';

/** Trees, rocks and ruins, bridges above the marches, and clouds above all: those that are in view. */
export class ECSMainWorldDecorateSystem extends ECSMainWorldBaseSystem<ECSMainWorldDecorateEntity> {
    static override readonly __cname = 'ECSMainWorldDecorateSystem';
    static readonly updateCreateEntityFrame = 21;

    private readonly paging = new Paging(ECSMainWorldDecorateSystem.updateCreateEntityFrame);
    private readonly images = new Map<string, MainWorldDecorateImage>();
    /**
     * One pool for each pair of file and order, so a picture is used again only for decorations
     * that share both.
     */
    private readonly pools = new PoolMap(
        (key) =>
            new Pool(
                () => this.poolCreateObj(key),
                (image) => image.destroy(),
                undefined,
                (image) => image.returnToPool(),
            ),
    );
    private tlShow: readonly string[] = [];
    /**
     * Position in tlShow of the next id to handle; those before it are done.
     */
    private createIndex = 0;

    override load(): void {
        const { MAIN_WORLD_MARCH_ABOVE, MAIN_WORLD_CITY_DECORATE_YUN } = MainWorldSortingOrder;
        this.createGComponent(MAIN_WORLD_MARCH_ABOVE, BRIDGES).layer = true;
        this.createGComponent(MAIN_WORLD_CITY_DECORATE_YUN, CLOUDS).layer = true;
        // Bridges and clouds lie above other things and must not catch the taps meant for those.
        for (const name of [BRIDGES, CLOUDS]) this.getGComponent(name)!.touchable = false;
    }

    /** They stand there before the player sees the land. */
    override async start(): Promise<void> {
        this.updateCreateEntity();
        // Goes through the whole list, 20 at a time: 45 ids take portions of 20, 20 and 5. The
        // system may be destroyed during a wait, hence the check after each one.
        while (this.createIndex < this.tlShow.length) {
            await frameBudget.next();
            if (!this.isValid) return;
            this.makeSome();
        }
        this.paging.done();
    }

    override update(): void {
        const { isDelayStateChange, mainWorldScrollSystem: scroll, mapView } = this.mainWorldEcs;
        if (!scroll) return;
        const step = this.paging.next(isDelayStateChange, mapView!.isShowRectChange, scroll.isMoveing());
        if (step === 'look') this.updateCreateEntity();
        else if (step === 'create') {
            this.makeSome();
            // Also true at once for an empty list, so paging isn't left waiting for pictures that
            // will never come.
            if (this.createIndex === this.tlShow.length) this.paging.done();
        } else if (step === 'rest' && this._tmHideEntity.size) this.updateHideEntity();
    }

    private makeSome(): void {
        // The limit is on ids passed, not on pictures made: one that is there already uses up its
        // share as well.
        const end = Math.min(this.createIndex + MADE, this.tlShow.length);
        while (this.createIndex < end) this.updateChangeEntiy(this.tlShow[this.createIndex++]!);
    }

    /** As they were when the map came to rest. */
    get inView(): Decoration[] {
        // May include decorations whose picture hasn't been made yet, since ids are marked as
        // shown before that.
        const { tmMapInfo } = this.mainWorldEcs.mapDecorate!;
        return [...this._tmShowEntity.keys()].map((id) => tmMapInfo.get(String(id))!);
    }

    getTlShow(rect: Rect): readonly string[] {
        return this.mainWorldEcs.mapDecorate!.checkShow(rect);
    }

    updateCreateEntity(): void {
        // Everything shown is stamped as hidden first, then those in view lose their stamp again.
        // What was hidden before keeps its older time, so its wait isn't prolonged.
        this.hideAllShowEntity();
        this.tlShow = this.getTlShow(this.mainWorldEcs.mapView!.screenRect);
        this.createIndex = 0;
        for (const id of this.tlShow) {
            this.addShowEntity(id, id);
            this.removeHideEntity(id);
        }
    }

    /** Makes one decoration, unless it is there. */
    updateChangeEntiy(id: string): void {
        if (this.getEntity(id)) return;
        const decoration = this.mainWorldEcs.mapDecorate!.tmMapInfo.get(id)!;
        const layer = this.layerOf(decoration);
        // Leaves before the entity is added, so a decoration without a layer is tried again after
        // the next look.
        if (!layer) return;
        this.addEntity(new ECSMainWorldDecorateEntity(id));
        if (!this.images.has(id)) this.images.set(id, this.createGImage(decoration, layer));
    }

    /** Most lie between the layers of the land. */
    private layerOf({ order }: Decoration): Com | undefined {
        return (
            this.getGComponent(order) ?? this.mainWorldEcs.mainWorldGridSystem?.getGCompont(`layer_decorate_${order}`)
        );
    }

    updateHideEntity(): void {
        // With a time of 50,000 the limit is 40,000: what was hidden at 39,999 goes, and what was
        // hidden at 40,000 stays.
        const since = TimeUtil.now() - KEPT;
        let left = REMOVED;
        for (const [key, hiddenAt] of this._tmHideEntity) {
            if (hiddenAt >= since) continue;
            const id = String(key);
            const image = this.images.get(id);
            if (image) {
                this.removeGImage(image);
                this.images.delete(id);
                this.deleteEntity(id);
            }
            this._tmHideEntity.delete(key);
            // Stops after 11 entries, counting those without a picture; the others wait for a
            // later call.
            if (!--left) return;
        }
    }

    // ---- pictures

    poolCreateObj(key: string): MainWorldDecorateImage {
        return new MainWorldDecorateImage(key, this.mainWorldEcs.season);
    }
    createGImage(decoration: Decoration, layer: Com): MainWorldDecorateImage {
        // Removal finds the pool by the picture's imageUrl, so that has to match this key.
        const image = this.pools.getPool(`${decoration.fileName}|${decoration.order}`).getFromPool();
        image.setImageAttribute(decoration, layer);
        return image;
    }
    removeGImage(image: MainWorldDecorateImage): void {
        this.pools.getPool(image.imageUrl).returnToPool(image);
    }

    override destroy(): void {
        // The pictures go back first, so that their pools have them when they are destroyed.
        for (const image of this.images.values()) this.removeGImage(image);
        for (const pool of this.pools.pools.values()) pool.destroy();
        super.destroy();
    }
}
