import { FORCE_COLORS } from '#app/game/ctrl/utils/ForceAreas';
import { DI } from '#app/controller/DI';
import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import { GameECSBaseSystem } from '#app/game/ecs/GameECSBaseSystem';
import { NOBODY } from '#app/game/model/world/cityRules';
import { cellMiddle, neighbour, SIDES } from '#app/game/model/world/tileRules';
import { EngineMain } from '#engine/EngineMain';
import { Pool } from '#framework/pool/Pool';
import { Com } from '#platform/ui/Com';
import type { Frame } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';
import { shownForce } from '../map/shownForce';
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
    private shown = new Set<number>();
    private isStale = true;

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
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.markStale);
        DI.CacheMgr.setEventAdd('CmdWorldCity', this, this.markStale);
    }

    private markStale(): void {
        this.isStale = true;
    }

    override update(): void {
        const hasMoved = this.mainWorldEcs.mapView!.isShowRectChange;
        if (this.isStale) {
            for (const cell of this.shown) this.deleteEntity(this.getEntityId(cell));
            this.shown.clear();
        }
        if (this.isStale || hasMoved) this.showBorders();
        this.isStale = false;
    }

    private showBorders(): void {
        const { tileMap } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        const owners = tileMap.getCheckLayer('check_city_force')!;
        const { x, y, width, height } = this.mainWorldEcs.mapView!.mapShowRect;
        const forces = new Map<number, number>();
        /** 0 for wilderness, open water and what lies outside: no border runs there. */
        const forceAt = (gx: number, gy: number): number => {
            const isOutside = gx < 0 || gy < 0 || gx >= tileMap.width || gy >= tileMap.height;
            const cityId = isOutside ? 0 : owners[gy * tileMap.width + gx]!;
            if (!cityId) return 0;
            let force = forces.get(cityId);
            if (!force) forces.set(cityId, (force = shownForce(cityId)));
            return force;
        };
        const before = this.shown;
        this.shown = new Set();
        for (let gx = x; gx < width; gx++)
            for (let gy = y; gy < height; gy++) {
                const cell = gy * tileMap.width + gx;
                if (before.delete(cell)) {
                    this.shown.add(cell);
                    continue;
                }
                const force = forceAt(gx, gy);
                if (!force || force === NOBODY) continue;
                const sides = SIDES.flatMap((side, i) => {
                    const beyond = neighbour(gx, gy, side);
                    return [0, force].includes(forceAt(beyond.gx, beyond.gy)) ? [] : i;
                });
                if (!sides.length) continue;
                this.shown.add(cell);
                this.addBorder(cell, cellMiddle(tileMap, gx, gy), sides, FORCE_COLORS[force]!);
            }
        for (const cell of before) this.deleteEntity(this.getEntityId(cell));
    }

    private addBorder(cell: number, { x, y }: { x: number; y: number }, sides: readonly number[], color: number): void {
        const images = sides.map((side) => {
            const image = this.pool.getFromPool();
            const frame = this.frames[side];
            image.frame = frame;
            image.color = color;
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
        this.layer?.destroy();
    }
}
