/*
 * Builds a bundle of view items for a city (picture, light, name, zombies, head and more) and
 * hangs a ring of buttons on the selected one. The packages are loaded first, then the layers are
 * made, because the items are loaded into those layers. A city's entity holds its position and has
 * to exist before its view, which reads the position back from it. Selection, whether by event or
 * by the tutorial, goes through one method that removes the old ring first. The selected view,
 * entity id and city id are kept together as shared state for the button getters.
 */
import { DI } from '#app/controller/DI';
import type { Edges } from '#app/game/ecs/NodeMoveScale';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { cityPackages } from '#app/game/model/world/worldFiles';
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { MainWorldSortingOrder } from '../MainWorldSortingOrder';
import { CityController } from '../views/ringRules';
import { ViewWorldCaptialForceItem } from '../views/ViewWorldCaptialForceItem';
import { ViewWorldController } from '../views/ViewWorldController';
import { ViewWorldControllerSrcret } from '../views/ViewWorldControllerSrcret';
import { ViewWorldHeadOperation } from '../views/ViewWorldHeadOperation';
import { ViewWorldObjType } from '../views/ViewWorldIObjtem';
import { ViewWorldImageItem } from '../views/ViewWorldImageItem';
import { ViewWorldLightItem } from '../views/ViewWorldLightItem';
import { ViewWorldMonsterInvasion } from '../views/ViewWorldMonsterInvasion';
import { ViewWorldNameItem } from '../views/ViewWorldNameItem';
import { ViewWorldRemoveZombies } from '../views/ViewWorldRemoveZombies';
import { ViewWorldZombieItem } from '../views/ViewWorldZombieItem';
import { ECSMainWorldBuildingCom, ECSMainWorldBuildingEntity } from './ECSMainWorldBuildingEntity';
import { ECSMainWorldObjSystem } from './ECSMainWorldObjSystem';
import { SecretPaths } from './SecretPaths';

/** What the cities need to be drawn. */
const PACKAGES = ['世界弹窗', '世界城池着火', '世界', '国战令', '世界城池'];

/** The layers of the items in the cities' own layer, from the lowest up. */
enum MainworldBuildingSortingOrder {
    CITY_LIGHT_ORDER = -1,
    /**
     * Counts on from -1, so this is 0. The clouds at 0.4 fit between the pictures and the names at
     * 1 without renumbering anything; the members after the names run from 2 to 6.
     */
    CITY_BUILDING_ORDER,
    CITY_CLOUDS_ORDER = 0.4,
    CITY_BUILDING_NAME_ORDER = 1,
    CITY_BUILDING_ZOMBIE_ORDER,
    CITY_BUILDING_REMOVE_ZOMBIES_ORDER,
    CITY_BUILDING_MONSTER_INVASION_ORDER,
    CITY_BUILDING_HEAD_ORDER,
    CITY_BUILDING_CONTROLLER_ORDER,
}

/** The cities of the world with all that is written over them, and the ring of actions around the one that was tapped. */
export class ECSMainWorldBuildingSystem extends ECSMainWorldObjSystem<ECSMainWorldBuildingEntity> {
    static override readonly __cname = 'ECSMainWorldBuildingSystem';

    com!: Com;
    /**
     * May use mainWorldEcs here because the constructor of the parent class, which sets it, has
     * run before the fields of this class are initialised.
     */
    private readonly secretPaths = new SecretPaths(this.mainWorldEcs);

    /**
     * Loads the fixed packages and those of the season side by side. If one of them fails, the
     * whole promise is rejected.
     */
    override async loadAsync(): Promise<void> {
        const packages = [...PACKAGES, ...cityPackages(this.mainWorldEcs.season)];
        await Promise.all(packages.map((name) => FW.FairyMgr.loadByPkgNameAsync(name)));
    }

    /**
     * The layers are made before the selection event is registered, since a selection loads its
     * ring into one of them.
     */
    override load(): void {
        DI.ModelMgr.ModelMainWorldCity.init();
        this.init();
        DI.DIEvent.setSelectEntityIdEvent(this, this.select);
    }

    init(): void {
        const { MAIN_WORLD_CITY_ORDER, MAIN_WORLD_OBJECT_CONTROL, MAIN_WORLD_MONSTER_INVASION } = MainWorldSortingOrder;
        this.com = this.createGComponent(MAIN_WORLD_CITY_ORDER, 'worldRoom');
        const control = this.createGComponent(MAIN_WORLD_OBJECT_CONTROL, 'wroldContrlCom');
        this.createGComponent(MAIN_WORLD_MONSTER_INVASION, 'wroldMonsterInvasionCom');
        const order = MainworldBuildingSortingOrder;
        const layers: [number, string][] = [
            [order.CITY_LIGHT_ORDER, 'city_light'],
            [order.CITY_BUILDING_ORDER, 'city_building'],
            [order.CITY_CLOUDS_ORDER, 'city_clouds'],
            [order.CITY_BUILDING_NAME_ORDER, 'city_name'],
            [order.CITY_BUILDING_ZOMBIE_ORDER, 'city_zombie'],
            [order.CITY_BUILDING_REMOVE_ZOMBIES_ORDER, 'city_remove_zombies'],
            [order.CITY_BUILDING_MONSTER_INVASION_ORDER, 'city_monster_invasion'],
            [order.CITY_BUILDING_HEAD_ORDER, 'city_head'],
        ];
        // These eight become children of the city layer, so their orders rank them among each
        // other. The ring goes into the separate control layer instead, and its order of 6 isn't
        // compared with theirs.
        for (const [place, name] of layers) this.createGComponent(place, name, this.com);
        this.createGComponent(order.CITY_BUILDING_CONTROLLER_ORDER, 'city_controller', control);
    }

    // ---- ids

    getEntityId(cityId: number): string {
        return ECSMainWorldBuildingCom.getEntityId(cityId);
    }
    getLotFromEntityId(entityId: string): number {
        return ECSMainWorldBuildingCom.spiltCityIdFromEntityId(entityId);
    }
    /**
     * Gives undefined for a city that has no view at the moment. The callers below rely on that to
     * do nothing for such a city.
     */
    private viewOf(cityId: number): ViewExtendObj | undefined {
        return this._tmViewWorldObj.get(this.getEntityId(cityId));
    }

    // ---- paging

    protected override visibleEntityIds(): string[] {
        // Turns city ids into entity ids, the form in which entities and views are keyed;
        // createObj turns them back.
        return [...this.mainWorldEcs.citiesInView(true)].map((cityId) => this.getEntityId(cityId));
    }

    /**
     * The entity must be added with its position before the view is made, because
     * createViewWorlObj looks it up by id. A city without a point on the map would throw here.
     */
    protected override createObj(entityId: string): void {
        const cityId = this.getLotFromEntityId(entityId);
        const { x, y } = this.mainWorldEcs.mapViewUtil!.getCityPointById(cityId)!;
        const entity = new ECSMainWorldBuildingEntity(entityId);
        entity.addCom(new ECSMainWorldBuildingCom(x, y));
        this.addEntity(entity);
        this.createViewWorlObj(entityId, cityId);
    }

    /**
     * Makes the view of a city whose entity exists already. The picture comes first, because its
     * cityCom is handed to the items after it. The view is put into the map before its items are
     * loaded, so a lookup during loading finds it, though still incomplete.
     */
    createViewWorlObj(entityId: string, cityId: number): ViewExtendObj {
        const { x, y } = this.getEntity(entityId)!.getCom(ECSMainWorldBuildingCom)!;
        const { season } = this.mainWorldEcs;
        const view = new ViewExtendObj();
        this._tmViewWorldObj.set(entityId, view);
        const image = view.addViewWorldItem(ViewWorldImageItem, x, y, cityId);
        image.type = ViewWorldObjType.WORLD_CITY_BUILDING;
        image.load(this.cityBuilding, season);
        const light = view.addViewWorldItem(ViewWorldLightItem, x, y, cityId);
        light.type = ViewWorldObjType.WORLD_CITY_BUILDING;
        light.load(this.getGComponent('city_light')!, this.getGComponent('city_clouds')!, image.cityCom, season);
        const name = view.addViewWorldItem(ViewWorldNameItem, x, y, cityId);
        name.type = ViewWorldObjType.WORLD_CITY_BUILDING;
        name.load(this.cityName, image.cityCom);
        // Only cities whose reference data lists occupying NPCs get this item, so
        // guide_removeZombiesCom gives undefined for the others.
        if (DI.Ref.RefMgrcity.getRef('id', cityId)!.occupyNpc.length) {
            const zombies = view.addViewWorldItem(ViewWorldRemoveZombies, x, y, cityId);
            zombies.type = ViewWorldObjType.WORLD_CITY_BUILDING;
            zombies.load(this.objRemoveZombies, image.cityCom);
        }
        const siege = view.addViewWorldItem(ViewWorldZombieItem, x, y, cityId);
        siege.load(this.objZombie, image.cityCom);
        const beast = view.addViewWorldItem(ViewWorldMonsterInvasion, x, y, cityId);
        beast.load(this.objMonsterInvasion, image.cityCom);
        const head = view.addViewWorldItem(ViewWorldHeadOperation, x, y, cityId);
        head.type = ViewWorldObjType.WORLD_CITY_BUILDING;
        head.load(this.cityHead, image.cityCom);
        // The capital alone has this badge, which shares the layer of the pictures.
        if (cityId === CAPITAL) {
            const badge = view.addViewWorldItem(ViewWorldCaptialForceItem, x, y, cityId);
            badge.load(this.cityBuilding, image.cityCom);
        }
        return view;
    }

    // ---- the selected city

    /** The city whose name or picture lies at a point of the stage. */
    checkSelectEntity(stageX: number, stageY: number): number | undefined {
        // The pictures are measured in the coordinates of the root, whereas the names are tested
        // with those of the stage. Both forms of the point are therefore needed.
        const { x, y } = this.mainWorldEcs.rootCom!.globalToLocal(stageX, stageY);
        // A picture counts only below a distance of 1, and 0 stands for no city. With distances of
        // 0.8, 0.5 and 1.2 the second city wins; with 1.2 alone the answer is undefined. On a tie
        // the earlier one stays.
        let [nearest, least] = [0, 1];
        for (const id of this._tmShowEntity.keys()) {
            const view = this._tmViewWorldObj.get(String(id));
            const cityId = this.getLotFromEntityId(String(id));
            // A hit on a name ends the search at once, even if the picture of a city looked at
            // before was close enough.
            if (view?.getViewWorldItem(ViewWorldNameItem)?.isAt(stageX, stageY)) return cityId;
            // A city without a view or picture counts as 1 away, which can't be less than the
            // starting value.
            const distance = view?.getViewWorldItem(ViewWorldImageItem)?.distanceTo(x, y) ?? 1;
            if (distance < least) [nearest, least] = [cityId, distance];
        }
        return nearest || undefined;
    }

    private select(cityId: number): void {
        // Comes before the check for a view, so the old ring is cleared even if the new city turns
        // out to have none.
        this.removeAllViewWorldController();
        const view = this.viewOf(cityId);
        if (!view) return;
        const ring = view.addViewWorldItem(ViewWorldController, ...this.placeOf(cityId), cityId);
        // The ring gets its system before it is loaded.
        ring.system = this;
        ring.load(this.cityController);
        this.selected(view, cityId);
    }

    /** In place of the ring: the cities that can be reached below the ground, and the ways there. */
    showSecretPaths(cityId: number): void {
        const view = this.viewOf(cityId);
        if (!view) return;
        const ring = view.addViewWorldItem(ViewWorldControllerSrcret, ...this.placeOf(cityId), cityId);
        ring.system = this;
        // The picture can be relied on here, as createViewWorlObj adds one to each view it makes.
        ring.load(this.cityController, view.getViewWorldItem(ViewWorldImageItem)!.cityCom);
        this.selected(view, cityId);
        this.drawCitySecretLine(cityId);
    }

    /** Moves the map until there is room around a city; answers how much is missing at the end of the world. */
    makeRoom(x: number, y: number, reach: Edges): number {
        // Without a scroll system nothing is moved, and the answer is 0, as if no room were
        // missing.
        return this.mainWorldEcs.mainWorldScrollSystem?.makeRoom(x, y, reach) ?? 0;
    }

    /**
     * A tuple, so that it can be spread into the x and y arguments. It needs the entity of the
     * city; both callers have found a view before, and createObj adds the entity ahead of that.
     */
    private placeOf(cityId: number): [x: number, y: number] {
        const { x, y } = this.getEntity(this.getEntityId(cityId))!.getCom(ECSMainWorldBuildingCom)!;
        return [x, y];
    }

    /**
     * Sets the three fields in one place so that they name the same city. Both kinds of ring end
     * up here.
     */
    private selected(view: ViewExtendObj, cityId: number): void {
        this._viewWorldObj = view;
        this._selectEntityId = this.getEntityId(cityId);
        this._selectCityId = cityId;
    }

    /**
     * The dots of the secret paths belong to the selection, so they go together with the ring.
     */
    override removeAllViewWorldController(): void {
        super.removeAllViewWorldController();
        this.destroyTlSecretPathgImage();
    }

    // ---- secret paths

    get tlSecretPathGImage() {
        return this.secretPaths.dots;
    }
    drawCitySecretLine(cityId: number): void {
        this.secretPaths.draw(cityId);
    }
    destroyTlSecretPathgImage(): void {
        this.secretPaths.clear();
    }

    /** Whether somebody fights for the city: nothing can be fetched there meanwhile. */
    getIsAtt(cityId: number): boolean {
        // A city without a record counts as peaceful, just like one whose state is 0.
        return !!DI.CacheMgr.getCmdWorldCity(cityId)?.state;
    }

    // ---- for the tutorial, and for whoever points at something

    guide_cityCom(cityId: number): Com | undefined {
        return this.viewOf(cityId)?.getViewWorldItem(ViewWorldImageItem)?.com;
    }
    guide_getViewWorldHeadOperationCom(cityId: number): Com | null | undefined {
        return this.viewOf(cityId)?.getViewWorldItem(ViewWorldHeadOperation)?.guide_getHeadOperationCom();
    }
    guide_removeZombiesCom(cityId: number): Com | null | undefined {
        return this.viewOf(cityId)?.getViewWorldItem(ViewWorldRemoveZombies)?.guide_headCom();
    }
    guide_monsterInvasionCom(cityId: number): Com | null | undefined {
        return this.viewOf(cityId)?.getViewWorldItem(ViewWorldMonsterInvasion)?.guide_headCom();
    }
    /**
     * Passes the state on to the picture of the city, and does nothing if the city has no view.
     */
    guide_cityFire(cityId: number, on: number, isTutorial: boolean): void {
        this.viewOf(cityId)?.getViewWorldItem(ViewWorldImageItem)?.updateState(on, isTutorial);
    }
    /**
     * Takes the same way as the selection event, so the old ring is removed here, too.
     */
    guide_clickLot(cityId: number): void {
        this.select(cityId);
    }
    /**
     * Tells whether a view is selected, which is also the case after showSecretPaths.
     */
    guide_checkIsHadController(): boolean {
        return !!this._viewWorldObj;
    }
    guide_haidContrler(): void {
        this.removeAllViewWorldController();
    }
    /**
     * Looks only at the selected city, and gives undefined if none is selected or its view has no
     * ring of this kind.
     */
    private button(action: CityController): Obj | undefined {
        return this._viewWorldObj?.getViewWorldItem(ViewWorldController)?.getButton(action);
    }
    guide_getControllerAttBtn(): Obj | undefined {
        return this.button(CityController.ATTACK);
    }
    guide_getControllerGotoBtn(): Obj | undefined {
        return this.button(CityController.GOTO);
    }
    guide_getControllerCheckBtn(): Obj | undefined {
        return this.button(CityController.BATTLE);
    }

    /**
     * Clears the secret paths first, while what the inherited teardown takes away is still there.
     */
    override destroy(): void {
        this.destroyTlSecretPathgImage();
        super.destroy();
    }
}
