/*
 * Builds a small map in three entry steps: two layers, then the houses, then scrolling. The house
 * system creates one entity per id, and each entity hangs a sign in the map's root layer, so the
 * layers have to exist before the houses load. A selection by position goes from the scroll system
 * through the map to the house system, which tests the point against the signs and answers with a
 * house id.
 */
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { Com } from '#platform/ui/Com';
import { type EnterStep, GameBaseECS } from '../GameBaseECS';
import { GameECSBaseCom } from '../GameECSBaseCom';
import { GameECSBaseEntity } from '../GameECSBaseEntity';
import { GameECSBaseScrollSystem } from '../GameECSBaseScrollSystem';
import { GameECSBaseSystem } from '../GameECSBaseSystem';

const [WIDTH, HEIGHT] = [3500, 2000];
const SIZE = 100;

class HouseCom extends GameECSBaseCom {
    readonly signs = new ViewExtendObj();

    constructor(
        readonly x: number,
        readonly y: number,
    ) {
        super();
    }
    override destroy(): void {
        this.signs.destroy();
    }
}

class House extends GameECSBaseEntity {
    constructor(
        key: number,
        private readonly map: TestMap,
    ) {
        super(key);
    }
    override initCom(): void {
        const id = Number(this.key);
        // The position follows from the id alone: 0 lies at (0, 0), 1 at (700, 300), and 7 wraps
        // to (1400, 100). Places repeat from id 20 on, which lands on house 0 again.
        const com = new HouseCom((id * 700) % WIDTH, (id * 300) % HEIGHT);
        this.addCom(com);
        com.signs.addViewWorldItem(Sign, com.x, com.y, id).load(this.map.rootCom!);
    }
}

/** Keeps its size on the screen. */
export class Sign extends ViewExtendObjItem {
    override load(parent: Com): void {
        this.com = new Com().setSize(SIZE, SIZE).setPosition(this.x, this.y).toParent(parent);
        this.followMapScale(parent.scaleX);
    }
    override mapScale(scale: number): void {
        // Undoes the map's zoom: at scale 0.5 the sign gets scale 2, so its 100 units still
        // measure 100. It needs the component that load creates before following the scale.
        this.com!.setScale(1 / scale);
    }
}

export class HouseSystem extends GameECSBaseSystem<House> {
    constructor(private readonly map: TestMap) {
        super();
    }
    override loadAsync(): Promise<void> {
        return this.map.fetch();
    }
    override load(): void {
        for (let id = 0; id < this.map.houseCount; id++) this.addEntity(new House(id, this.map));
    }
    signOf(id: number): Sign {
        return this.getEntity(id)!.getCom(HouseCom)!.signs.getViewWorldItem(Sign)!;
    }
    /**
     * Where signs overlap the lowest id wins. House 0 is a valid answer, so callers have to
     * compare with undefined rather than test for truth.
     */
    at(x: number, y: number): number | undefined {
        for (let id = 0; id < this.map.houseCount; id++) {
            const { com } = this.signOf(id);
            const point = com!.globalToLocal(x, y);
            if (com!.contains(point.x, point.y)) return id;
        }
        return undefined;
    }
}

class ScrollSystem extends GameECSBaseScrollSystem {
    constructor(private readonly map: TestMap) {
        super(map);
    }
    override checkSelectEntityByStatePos(x: number, y: number): number | undefined {
        return this.map.houses?.at(x, y);
    }
}

/** A map with some houses that have to be fetched, each under its sign. */
export class TestMap extends GameBaseECS {
    houses: HouseSystem | undefined;

    constructor(
        readonly houseCount = 4,
        public fetch = async (): Promise<void> => {},
    ) {
        super();
    }

    protected override getTlInitView(): EnterStep[] {
        return [this.initCom, this.loadHouses, this.loadScroll];
    }

    private initCom(): void {
        this._mapCom = this.addLayer(1, WIDTH, HEIGHT);
        this._rootCom = this.addLayer(2, WIDTH, HEIGHT);
    }
    private async loadHouses(): Promise<void> {
        this.houses = await this.loadSystem(new HouseSystem(this));
    }
    private async loadScroll(): Promise<void> {
        await this.loadSystem(new ScrollSystem(this));
    }

    override unload(): void {
        // Dropped so that a selection after unloading finds no house instead of asking signs that
        // are gone.
        this.houses = undefined;
        super.unload();
    }
}
