/*
 * Shows the van on the city's root component and sends it out by a repeating timer, opening the
 * gate in the same call. Like the gate, it has no entity and can't be selected.
 */
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { ViewMainVan } from '../views/ViewMainVan';
import { ECSMainCityBaseSystem } from './ECSMainCityBaseSystem';

/** Milliseconds between two drives. */
const REST = 45_000;

/** The van in which heroes leave to explore. It looks around outside the wall from time to time. */
export class ECSMainCityBuildingVanSystem extends ECSMainCityBaseSystem {
    static override readonly __cname = 'ECSMainCityBuildingVanSystem';

    private readonly view = new ViewExtendObj();
    private readonly toolSet = new ToolSet();

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    override load(): void {
        void this.view.addViewWorldItem(ViewMainVan, 0, 0, 0).load(this.scene.rootCom!);
        this.toolSet.addTimer(REST, this.drive, this);
    }

    private drive(): void {
        // A van or gate system that isn't there is skipped, and the other still moves.
        this.view.getViewWorldItem(ViewMainVan)?.drive();
        this.scene.mainCityBuildingDoorSystem?.open();
    }

    override destroy(): void {
        // Without this the timer would go on calling drive after the view is gone.
        this.toolSet.destroy();
        this.view.destroy();
        super.destroy();
    }
}
