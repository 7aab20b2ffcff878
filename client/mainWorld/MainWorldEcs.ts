import { DI } from '#app/controller/DI';
import { type EnterStep, GameBaseECS } from '#app/game/ecs/GameBaseECS';
import { cityPackages, worldFiles } from '#app/game/model/world/worldFiles';
import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { ToolSet } from '#framework/base/ToolSet';
import type { ECSSystem } from '#framework/ecs/ECSSystem';
import { ECSSystemStateEnum } from '#framework/ecs/ECSSystemStateEnum';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { throwAside } from '#framework/utils/throwAside';
import { Com } from '#platform/ui/Com';
import { ECSMainWorldAirSystem } from './ecs/ECSMainWorldAirSystem';
import { ECSMainWorldBuildingSystem } from './ecs/ECSMainWorldBuildingSystem';
import { ECSMainWorldDecorateSystem } from './ecs/ECSMainWorldDecorateSystem';
import { ECSMainWorldForceMaskSystem } from './ecs/ECSMainWorldForceMaskSystem';
import { ECSMainWorldGridSystem } from './ecs/ECSMainWorldGridSystem';
import type { ECSMainWorldMapCom } from './ecs/ECSMainWorldMapCom';
import { ECSMainWorldMapForceGrid } from './ecs/ECSMainWorldMapForceGrid';
import { ECSMainWorldMapSystem } from './ecs/ECSMainWorldMapSystem';
import { ECSMainWorldMarchSystem } from './ecs/ECSMainWorldMarchSystem';
import { ECSMainWorldScrollSystem } from './ecs/ECSMainWorldScrollSystem';
import { MainWorldSortingOrder } from './MainWorldSortingOrder';
import { LostFile } from './map/LostFile';
import { MapDecorate } from './map/MapDecorate';
import { MapViewUtil, type Rect } from './map/MapViewUtil';

/** Fetched side by side as soon as the player comes, and held for his stay. */
const PACKAGES = ['主界面', '世界弹窗', '世界城池着火', '世界', '国战令', '世界城池', '行军队列', '城市动静'];

type SystemClass<T extends ECSSystem> = new (world: MainWorldEcs) => T;

/** The map of the world, for as long as the player looks at it. */
export class MainWorldEcs extends GameBaseECS {
    static override readonly __cname = 'MainWorldEcs';
    private static made: MainWorldEcs | undefined;

    static get instance(): MainWorldEcs {
        return (this.made ??= new MainWorldEcs());
    }

    static readonly tempPoint_a = { x: 0, y: 0 };
    static readonly tempPoint_b = { x: 0, y: 0 };

    /** The land keeps the looks of the season in which the player has come. */
    season = 0;
    mapViewUtil: MapViewUtil | undefined;
    mapDecorate: MapDecorate | undefined;

    // ---- the systems, from the moment on in which they run

    get mainWorldBuildingSystem() {
        return this.running(ECSMainWorldBuildingSystem);
    }
    get mainWorldScrollSystem() {
        return this.running(ECSMainWorldScrollSystem);
    }
    get mainWorldDecorateSystem() {
        return this.running(ECSMainWorldDecorateSystem);
    }
    get mainWorldMarchSystem() {
        return this.running(ECSMainWorldMarchSystem);
    }
    get mainWorldGridSystem() {
        return this.running(ECSMainWorldGridSystem);
    }

    private running<T extends ECSSystem>(System: SystemClass<T>): T | undefined {
        const system = this.ecs.systemMgr.get(System);
        return system?.isRuning() ? system : undefined;
    }

    // ---- what is in view

    /** Its system keeps it up to date: whoever draws asks for it all the time. */
    mapView: ECSMainWorldMapCom | undefined;

    get screenRect(): Rect | undefined {
        return this.mapView?.screenRect;
    }
    /** With a margin, also what lies so near to the screen. */
    isScreenIntersects({ x, y, width, height }: Rect, margin = 0): boolean {
        const screen = this.screenRect;
        if (!screen) return false;
        const isBeside = x + width + margin < screen.x || x - margin > screen.x + screen.width;
        return !isBeside && y + height + margin >= screen.y && y - margin <= screen.y + screen.height;
    }

    /** The cities on whose land the player looks; or only those that can be seen themselves, with the capital's gates. */
    citiesInView(areSeen = false): Set<number> {
        const { tileMapUtil } = this.mapViewUtil!;
        const { tileMap, tmCityPoint } = tileMapUtil;
        const { x, y, width, height } = this.mapView!.mapShowRect;
        const found = new Set<number>();
        if (areSeen) {
            const { tilewidth } = tileMap;
            const { tileHeightHalf } = tileMapUtil;
            for (const [id, point] of tmCityPoint) {
                const [gx, gy] = [point.x / tilewidth, point.y / tileHeightHalf];
                if (gx >= x - 1 && gx <= width + 1 && gy >= y - 2 && gy <= height + 2) found.add(id);
            }
            return found;
        }
        const owners = tileMap.getCheckLayer('check_city_force')!;
        for (let gy = y; gy < height; gy++)
            for (let gx = x; gx < width; gx++) {
                const id = owners[gy * tileMap.width + gx];
                if (id) found.add(id);
            }
        return found;
    }

    // ---- the steps of building the world

    protected override getTlInitView(): EnterStep[] {
        return [
            this.orBack(this.initCom),
            this.load(ECSMainWorldMapSystem),
            this.load(ECSMainWorldScrollSystem),
            this.load(ECSMainWorldGridSystem),
            this.load(ECSMainWorldForceMaskSystem),
            this.load(ECSMainWorldMapForceGrid),
            this.load(ECSMainWorldBuildingSystem),
            this.load(ECSMainWorldMarchSystem),
            // From here on the world counts as being up.
            this.load(ECSMainWorldDecorateSystem),
            this.load(ECSMainWorldAirSystem),
            this.enterMainWorldUI,
        ];
    }

    private load<T extends ECSSystem>(System: SystemClass<T>): EnterStep {
        return this.orBack(async () => {
            if (!(await this.loadSystem(new System(this)))) throw new Error(`${System.name} can't be loaded`);
        });
    }

    /** Without one of its parts the world can't be played in: the player reads so, and is back in his city. */
    private orBack(step: EnterStep): EnterStep {
        return async (stay) => {
            try {
                await step.call(this, stay);
            } catch (error) {
                if (!stay.isValid) return;
                if (!(error instanceof LostFile)) throwAside(error);
                DI.showTip(FW.G_W('加载失败，请稍后再试'));
                DI.CtrlMgr.CtrlGoto.gotoFunction('mainCity');
                // The stay ends with that.
                await new Promise(() => {});
            }
        };
    }

    private hold(stay: ToolSet): void {
        this.season = DI.ModelMgr.ModelTime.getSeasonIdx();
        void FW.FairyMgr.hold(stay, ...PACKAGES, ...cityPackages(this.season));
        for (const path of worldFiles(this.season)) {
            ResourceMgr.hold(path);
            stay.addDefer(() => ResourceMgr.letGo(path));
            void EngineMain.loadFrames(path);
        }
    }

    private async initCom(stay: ToolSet): Promise<void> {
        this.hold(stay);
        const { MAIN_WORLD_MAP_ORDER, MAIN_WORLD_ROOM_ORDER, MAIN_WORLD_MARCH } = MainWorldSortingOrder;
        this._mapCom = this.addLayer(MAIN_WORLD_MAP_ORDER);
        const view = new MapViewUtil(this.stageCom, this._mapCom);
        const decorate = new MapDecorate();
        this.mapViewUtil = view;
        this.mapDecorate = decorate;
        await Promise.all([view.loadTileMap('world.json'), decorate.loadJson('world_decorate.json')]);
        if (!stay.isValid) return;
        const { mapWidth, mapHeight } = view.tileMapUtil;
        this._mapCom.setSize(mapWidth, mapHeight);
        this._rootCom = this.addLayer(MAIN_WORLD_ROOM_ORDER, mapWidth, mapHeight);
        const marches = this._rootCom.addChild(new Com().setSize(mapWidth, mapHeight));
        marches.name = 'worldMarch';
        marches.sortingOrder = MAIN_WORLD_MARCH;
    }

    private async enterMainWorldUI(stay: ToolSet): Promise<void> {
        const { CtrlMainUI, CtrlLoading, getCtrlMainWorld } = DI.CtrlMgr;
        CtrlMainUI.loadworldUI();
        await getCtrlMainWorld(({ mainUIMinMap }) => stay.isValid && mainUIMinMap.load());
        await FW.Task.waitUntil(() => !stay.isValid || UIMgr.instance.checkProxyByName('MainUIMinMap'));
        if (stay.isValid) CtrlLoading.closeLoadingView();
    }

    override unload(): void {
        super.unload();
        this.mapViewUtil?.destroy();
        this.mapDecorate?.destroy();
        this.mapViewUtil = this.mapDecorate = this.mapView = undefined;
    }

    // ---- the camera, also for those who aren't in the world yet

    async cameraAtCity(cityId: number): Promise<void> {
        if (!cityId || !(await this.enterWorld(ECSMainWorldScrollSystem))) return;
        if (!(await this.leaveBattle())) return;
        const point = this.mapViewUtil?.getCityPointById(cityId);
        if (point) this.cameraAtMapPos(point.x, point.y);
    }

    async cameraAtResObj(plot: number): Promise<void> {
        if (!plot || !(await this.enterWorld(ECSMainWorldDecorateSystem))) return;
        const point = this.mapViewUtil?.getResLotPointByLot(plot);
        if (point) this.cameraAtMapPos(point.x, point.y);
    }

    /** Waits until a system is there. False when the world can't be entered, or was left before. */
    private async enterWorld<T extends ECSSystem>(System: SystemClass<T>): Promise<boolean> {
        const world = await DI.CtrlMgr.getCtrlMainWorld();
        if (!this.ecs.systemMgr.get(System)) world.try2World();
        const isUp = (): boolean =>
            (this.ecs.systemMgr.get(System)?.state ?? ECSSystemStateEnum.added) >= ECSSystemStateEnum.loaded;
        await FW.Task.waitUntil(() => !this.isValid || !world.mainWorld.isLoad || isUp());
        return this.isValid && isUp();
    }

    /** The battlefield of the defence line lies above the map: it is asked to close. */
    private async leaveBattle(): Promise<boolean> {
        await DI.CtrlMgr.CtrlPve.leaveBattle();
        return this.isValid;
    }

    /** A view of the world for a screen of its own. */
    getNewMapViewUtil(stageCom: Com, rootCom: Com): MapViewUtil {
        return new MapViewUtil(stageCom, rootCom);
    }
}
