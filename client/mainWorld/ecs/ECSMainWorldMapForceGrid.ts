/*
 * Draws coloured borders where the land of one force meets another's, for the cells in view.
 * `look` compares the cells of `mapView.mapShowRect` with those seen before, queues the new ones
 * in `waiting` and removes the borders of those that have left. `drawSome` takes a limited number
 * from that queue per call, and `draw` finds from the neighbours which sides need a picture. The
 * pictures come from one pool and return to it with the cell's component. The frames and the layer
 * must be there before anything is drawn.
 */
import { FORCE_COLORS } from '#app/game/ctrl/utils/ForceAreas';
import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import { GameECSBaseSystem } from '#app/game/ecs/GameECSBaseSystem';
import { NOBODY } from '#app/game/model/world/cityRules';
import { cellMiddle, neighbour, SIDES } from '#app/game/model/world/tileRules';
import { EngineMain } from '#engine/EngineMain';
import { Pool } from '#framework/pool/Pool';
import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import type { Frame } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';
import { followForces, shownForce } from '../map/shownForce';
import type { MainWorldEcs } from '../MainWorldEcs';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';

/** The border in one cell: a picture for each side on which another force's land begins. */
export class ECSMainWorldMapForceGridCom extends GameECSBaseCom {
    static override readonly __cname = 'ECSMainWorldMapForceGridCom';

    constructor(
        private readonly images: readonly Picture[],
        private readonly pool: Pool<Picture>,
    ) {
        super();
    }
    override destroy(): void {
        for (const image of this.images) this.pool.returnToPool(image);
    }
}

export class ECSMainWorldMapForceGridEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldMapForceGridEntity';
}

const ATLAS = 'res/world/world_force';
/** Cells whose borders are drawn in a frame. */
const DRAWN = 30;

/** The borders between the forces, wherever they run at the moment. */
export class ECSMainWorldMapForceGrid extends GameECSBaseSystem<ECSMainWorldMapForceGridEntity> {
    static override readonly __cname = 'ECSMainWorldMapForceGrid';

    private readonly pool = new Pool(
        () => new Picture(),
        (image) => image.destroy(),
        undefined,
        (image) => {
            image.removeFromParent();
        },
    );
    private frames: Readonly<Record<string, Frame>> = {};
    private layer!: Com;
    /** Cells in view, and those of them whose borders aren't drawn yet. */
    private seen = new Set<number>();
    private readonly waiting = new Set<number>();
    private isStale = false;

    constructor(private readonly mainWorldEcs: MainWorldEcs) {
        super();
    }

    getEntityId(key: string | number): string {
        return `ECSMainWorldMapForceGrid_${key}`;
    }

    override async loadAsync(): Promise<void> {
        this.frames = await EngineMain.loadFrames(ATLAS);
    }

    override load(): void {
        this.layer = this.mainWorldEcs.rootCom!.addChild(new Com());
        this.layer.sortingOrder = MainWorldSortingOrder.MAIN_WORLD_CITY_FORCE_DEGE_ORDER;
        this.layer.layer = true;
        this.layer.touchable = false;
        followForces(this, this.markStale);
    }

    /** The borders are there before the player sees the land. */
    override async start(): Promise<void> {
        this.look();
        while (this.waiting.size && this.isValid) {
            this.drawSome();
            await frameBudget.next();
        }
    }

    /**
     * Only sets a flag: the next `update` looks again, so several changes within one frame cost a
     * single pass over the cells.
     */
    private markStale(): void {
        this.isStale = true;
    }

    override update(): void {
        if (this.isStale || this.mainWorldEcs.mapView!.isShowRectChange) this.look();
        this.drawSome();
    }

    /** Cells that came into view wait for their borders, and with other forces on the land all do. */
    private look(): void {
        const { x, y, width, height } = this.mainWorldEcs.mapView!.mapShowRect;
        const before = this.seen;
        this.seen = new Set();
        // The end column and row are left out: x 10 and width 14 give columns 10 to 13.
        for (let gx = x; gx < width; gx++)
            for (let gy = y; gy < height; gy++) {
                const cell = this.mainWorldEcs.mapViewUtil!.tileMapUtil.getGridIdByGridPos(gx, gy);
                this.seen.add(cell);
                // `before.delete` has to stand first, as it must run even when the borders are
                // stale. Otherwise a cell still in view would stay in `before` and lose its entity
                // and its place in `waiting` below.
                if (!before.delete(cell) || this.isStale) this.waiting.add(cell);
            }
        for (const cell of before) {
            this.waiting.delete(cell);
            this.deleteEntity(this.getEntityId(cell));
        }
        this.isStale = false;
    }

    private drawSome(): void {
        let left = DRAWN;
        // `left--` is tested before it counts down, so 30 cells are drawn and the 31st ends the
        // call. A Set allows its entries to be deleted while it is iterated.
        for (const cell of this.waiting) {
            if (!left--) return;
            this.waiting.delete(cell);
            this.draw(cell);
        }
    }

    private draw(cell: number): void {
        const { tileMap } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        // Undoes the numbering by rows: on a map 100 cells wide, cell 205 is column 5 of row 2.
        const [gx, gy] = [cell % tileMap.width, Math.floor(cell / tileMap.width)];
        const force = this.forceAt(gx, gy);
        // Keeps the index of a side, by which `addBorder` finds the picture. For a cell of force 1
        // whose first three neighbours belong to 1, 2 and 0, only index 1 remains of these.
        const sides = SIDES.flatMap((side, i) => {
            const beyond = neighbour(gx, gy, side);
            return [0, force].includes(this.forceAt(beyond.gx, beyond.gy)) ? [] : i;
        });
        // A cell that needs no border still reaches `deleteEntity`, since it may have one from
        // before the forces changed.
        if (force && force !== NOBODY && sides.length) {
            this.addBorder(cell, cellMiddle(tileMap, gx, gy), sides, FORCE_COLORS[force]!);
        } else this.deleteEntity(this.getEntityId(cell));
    }

    /** 0 for wilderness, open water and what lies outside: no border runs there. */
    private forceAt(gx: number, gy: number): number {
        const { tileMap } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        // Checked before the layer is read: column -1 of row 2 would otherwise give the last cell
        // of row 1.
        const isOutside = gx < 0 || gy < 0 || gx >= tileMap.width || gy >= tileMap.height;
        const cityId = isOutside ? 0 : tileMap.getCheckLayer('check_city_force')![gy * tileMap.width + gx]!;
        return cityId && shownForce(cityId);
    }

    private addBorder(cell: number, { x, y }: { x: number; y: number }, sides: readonly number[], color: number): void {
        const images = sides.map((side) => {
            const image = this.pool.getFromPool();
            const frame = this.frames[side];
            image.frame = frame;
            image.color = color;
            // The size comes before the position, which takes half of it from the middle: at x 200
            // a picture 80 wide starts at 160. Without a frame the size is 0.
            image.setSize(frame?.sourceWidth ?? 0, frame?.sourceHeight ?? 0);
            return this.layer.addChild(image.setPosition(x - image.width / 2, y - image.height / 2));
        });
        const entity = new ECSMainWorldMapForceGridEntity(this.getEntityId(cell));
        entity.addCom(new ECSMainWorldMapForceGridCom(images, this.pool));
        this.addEntity(entity);
    }

    override destroy(): void {
        super.destroy();
        this.pool.destroy();
        // There is no layer yet if the system ends before `load`.
        this.layer?.destroy();
    }
}
