/*
 * Puts the gate on the city's root component and opens it on request, which the van system does on
 * each drive. The view lies in a bag of its own and not among the entities, so checkSelectEntity
 * never finds it.
 */
import { FW } from '#framework/FW';
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { ViewMainCityDoor } from '../views/ViewMainCityDoor';
import { ECSMainCityBaseSystem } from './ECSMainCityBaseSystem';

/** The city's gate. */
export class ECSMainCityBuildingDoorSystem extends ECSMainCityBaseSystem {
    static override readonly __cname = 'ECSMainCityBuildingDoorSystem';

    private readonly view = new ViewExtendObj();

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    override load(): void {
        this.view.addViewWorldItem(ViewMainCityDoor, 0, 0, 0).load(this.scene.rootCom!);
    }

    /** Opens it for so long that something can drive through. */
    open(): void {
        this.view.getViewWorldItem(ViewMainCityDoor)?.open();
    }

    override destroy(): void {
        // The base class only ends views in its own map, so this bag has to be ended here.
        this.view.destroy();
        super.destroy();
    }
}
