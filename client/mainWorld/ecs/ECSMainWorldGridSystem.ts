import { TimeUtil } from '#app/utils/TimeUtil';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import type { Picture } from '#platform/ui/Picture';
import type { TileLayer } from '../map/TileMap';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';
import { ECSMainWorldGridCom, ECSMainWorldGridEntity, type GridCell } from './ECSMainWorldGridEntity';
import { PoolCacheMainCityGridGImage } from './gridImages';

const GROUND = 'layer_ground';
const ROAD = 'layer_road';
/** Road pieces of a new road have so much lower numbers. */
const NEW_ROAD = 21;
/** Decorations lie in these; their pictures aren't the land's. */
const DECORATION = 'layer_decorate';

/** Cells whose pictures are made in one step, and those whose pictures go. */
const STEP = 10;
/** They may take so much of the time that a frame has for building: what they add must be drawn, too. */
const SHARE = 0.3;
/** Milliseconds for which a cell keeps its pictures out of view. */
const KEPT = 2000;

/** Much ground looks alike: half of its cells are mirrored, without a pattern. */
const isMirrored = ({ gx, gy }: { gx: number; gy: number }): boolean =>
    (((gx * 37 + gy) * 2654435761) >>> 13) % 2 === 1;

/** The land: ground, water and roads, as pictures of those cells alone that are in view. */
export class ECSMainWorldGridSystem extends ECSMainWorldBaseSystem<ECSMainWorldGridEntity> {
    static override readonly __cname = 'ECSMainWorldGridSystem';

    /** Cells whose piece of road shows as new, and those that are to look old again. */
    readonly tlShowNewRoad: number[] = [];
    readonly tlDelteNewRoad: number[] = [];
    readonly tmShowNewRoadCom = new Map<number, Picture>();

    private readonly images = new PoolCacheMainCityGridGImage(this.mainWorldEcs.season);
    private readonly cellImages = new Map<number, Picture[]>();
    private readonly waiting = new Set<number>();
    private layers: readonly TileLayer[] = [];

    override async loadAsync(): Promise<void> {
        const drawn = this.drawn();
        await Promise.all(drawn.map(({ name }) => this.images.load(name)));
    }

    private drawn(): TileLayer[] {
        const { tileMap } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        return tileMap.getLayerList().filter(({ name }) => !name.startsWith(DECORATION));
    }

    override load(): void {
        this.layers = this.drawn();
        this.initGCompont();
    }

    /** The land is there before the player sees it. */
    override async start(): Promise<void> {
        this.updateCreateEntity();
        while (this.waiting.size && this.isValid) {
            this.updateChangeEntiry();
            await frameBudget.next();
        }
    }

    /** Each layer of the land is drawn apart: new pictures in one leave the others as they are. */
    initGCompont(): void {
        for (const { name, zOrder } of this.mainWorldEcs.mapViewUtil!.tileMapUtil.tileMap.getLayerList()) {
            this.createGComponent(zOrder, name).layer = true;
        }
    }
    getGCompont(name: string): Com | undefined {
        return this.getGComponent(name);
    }
    getEntityId(gx: number, gy: number): number {
        return this.mainWorldEcs.mapViewUtil!.tileMapUtil.getGridIdByGridPos(gx, gy);
    }

    override update(): void {
        const { mainWorldScrollSystem } = this.mainWorldEcs;
        if (this.mainWorldEcs.mapView!.isShowRectChange) this.updateCreateEntity();
        do this.updateChangeEntiry();
        while (this.waiting.size && !frameBudget.isLate(SHARE));
        if (!mainWorldScrollSystem?.isMoveing() && this._tmHideEntity.size) this.updateHideEntity();
    }

    // ---- what is in view

    updateCreateEntity(): void {
        this.hideAllShowEntity();
        for (const [id, cell] of this.updateShowEntity()) {
            this.addEntity(new ECSMainWorldGridEntity(id, cell));
            this.waiting.add(id);
        }
    }

    /** Marks the cells in view, and gives those that weren't there yet. */
    updateShowEntity(): Map<number, GridCell> {
        const found = new Map<number, GridCell>();
        const range = this.mainWorldEcs.mapView?.mapShowRect;
        if (!range) return found;
        for (let gx = range.x; gx < range.width; gx++) {
            for (let gy = range.y; gy < range.height; gy++) {
                const id = this.getEntityId(gx, gy);
                const isKnown = !!this.getEntity(id);
                let isDrawn = false;
                let cell: GridCell | undefined;
                for (const { name, grids } of this.layers) {
                    const imgId = grids[id];
                    if (!imgId) continue;
                    isDrawn = true;
                    if (isKnown) break;
                    if (!cell) found.set(id, (cell = { gx, gy, tmGridInfo: new Map() }));
                    cell.tmGridInfo.set(name, { imgId });
                }
                if (!isDrawn) continue;
                this.addShowEntity(id, id);
                this.removeHideEntity(id);
            }
        }
        return found;
    }

    // ---- pictures, some at a time

    updateChangeEntiry(): void {
        let left = STEP;
        for (const id of this.waiting) {
            if (!left--) break;
            this.waiting.delete(id);
            this.createGridEntity(id);
        }
        for (const id of this.tlShowNewRoad) this.showRoad(id, true);
        for (const id of this.tlDelteNewRoad.splice(0)) {
            const at = this.tlShowNewRoad.indexOf(id);
            if (at >= 0) this.tlShowNewRoad.splice(at, 1);
            this.showRoad(id, false);
        }
    }

    createGridEntity(id: number): void {
        const com = this.getEntity(id)?.getCom(ECSMainWorldGridCom);
        if (!com) return;
        const { x, y } = this.mainWorldEcs.mapViewUtil!.tileMapUtil.getMapPosByGridPos(com.gx, com.gy);
        const images: Picture[] = [];
        for (const [name, { imgId }] of com.tmGridInfo) {
            const isNew = name === ROAD && this.tlShowNewRoad.includes(id);
            // The ground of a cell blends into that above it.
            const image = this.images.createGImage(
                imgId - (isNew ? NEW_ROAD : 0),
                x,
                y,
                this.getGCompont(name)!,
                com.gy,
                name === GROUND && isMirrored(com),
            );
            images.push(image);
            if (name === ROAD) this.tmShowNewRoadCom.set(id, image);
        }
        this.cellImages.set(id, images);
    }

    private showRoad(id: number, isNew: boolean): void {
        const image = this.tmShowNewRoadCom.get(id);
        const info = this.getEntity(id)?.getCom(ECSMainWorldGridCom)?.tmGridInfo.get(ROAD);
        if (image && info) this.images.change(image, ROAD, info.imgId - (isNew ? NEW_ROAD : 0));
    }

    updateHideEntity(): void {
        const since = TimeUtil.now() - KEPT;
        let left = STEP;
        for (const [key, hiddenAt] of this._tmHideEntity) {
            if (hiddenAt > since) continue;
            if (!left--) return;
            const id = Number(key);
            for (const image of this.cellImages.get(id) ?? []) this.images.removeGImage(image);
            this.cellImages.delete(id);
            this.tmShowNewRoadCom.delete(id);
            this.waiting.delete(id);
            this.deleteEntity(id);
            this._tmHideEntity.delete(key);
        }
    }

    override *thinOut(): Generator<void> {
        for (const [id, images] of this.cellImages) {
            for (const image of images) image.destroy();
            this.cellImages.delete(id);
            if (this.cellImages.size % STEP === 0) yield;
        }
    }

    override destroy(): void {
        for (const images of this.cellImages.values()) for (const image of images) this.images.removeGImage(image);
        this.images.destroy();
        super.destroy();
    }
}
