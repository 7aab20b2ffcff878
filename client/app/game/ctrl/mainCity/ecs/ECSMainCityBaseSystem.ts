import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { Built } from '#platform/ui/layouts';
import { GameECSBaseSystem } from '#app/game/ecs/GameECSBaseSystem';
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import type { ECSMainCityEntity } from './ECSMainCityEntity';
import type { MainCityEcs } from './MainCityEcs';

/** A part of the city with its own layers and components, all of which it takes back at its end. */
export abstract class ECSMainCityBaseSystem extends GameECSBaseSystem<ECSMainCityEntity> {
    static override readonly __cname: string = 'ECSMainCityBaseSystem';

    /** Where the system's things lie. */
    com: Com | undefined;
    /** What is seen of each entity, by its id. */
    readonly _tmViewMainCityObj = new Map<number, ViewExtendObj>();
    private readonly own: Com[] = [];

    constructor(protected readonly scene: MainCityEcs) {
        super();
    }

    /** An empty layer on the map. */
    protected addLayer(order: number, name = ''): Com {
        const layer = new Com();
        layer.name = name;
        layer.sortingOrder = order;
        this.own.push(layer);
        return this.scene.rootCom!.addChild(layer);
    }

    protected createCom<const Address extends string>(address: Address, parent: Com, order = 0): Built<Address> {
        const com = FW.FairyMgr.createCom(address, 'pool')!;
        com.sortingOrder = order;
        this.own.push(com);
        parent.addChild(com);
        return com;
    }

    /** An entity, and the bag for what is seen of it. */
    protected addWithView(entity: ECSMainCityEntity): ViewExtendObj {
        const view = new ViewExtendObj();
        this._tmViewMainCityObj.set(Number(entity.key), view);
        this.addEntity(entity);
        return view;
    }

    /** The id of the entity at a point of the stage. */
    checkSelectEntity(stageX: number, stageY: number): number | undefined {
        for (const id of this._tmViewMainCityObj.keys()) if (this.getEntity(id)!.contains(stageX, stageY)) return id;
        return undefined;
    }

    /** Hook: whatever the system shows of a selection goes. */
    removeViewMainController(): void {}

    override thinOut(): Iterator<void> {
        return ViewExtendObj.endInTurns(this._tmViewMainCityObj);
    }

    override destroy(): void {
        for (const view of this._tmViewMainCityObj.values()) view.destroy();
        this._tmViewMainCityObj.clear();
        // What lies in a layer goes back to its pool before the layer ends.
        for (const com of this.own.splice(0).toReversed()) FW.FairyMgr.deleteObject(com);
        this.com = undefined;
        super.destroy();
    }
}
