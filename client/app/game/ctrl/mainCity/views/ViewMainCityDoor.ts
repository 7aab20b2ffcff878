/*
 * Builds the gate from two layers under the root, one sorted below the traffic and one above it,
 * each holding a right and a left part. load() fills both lists, open() plays the movement on all
 * the parts together, and destroy() takes everything down.
 */
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { MainCitySortingOrder } from '../MainCitySortingOrder';

/** The two leaves of the city's gate. What drives through passes between their lower and their upper parts. */
export class ViewMainCityDoor extends ViewExtendObjItem {
    static override readonly __cname = 'ViewMainCityDoor';

    private readonly parts: Com[] = [];
    private readonly layers: Com[] = [];

    override load(rootCom: Com): void {
        const { MAIN_CITY_BUILDING_UNDER_DOOR_ORDER: under, MAIN_CITY_BUILDING_DOOR_ABOVE_ORDER: above } =
            MainCitySortingOrder;
        for (const [order, height] of [
            [under, '下'],
            [above, '上'],
        ] as const) {
            const layer = rootCom.addChild(new Com());
            layer.sortingOrder = order;
            this.layers.push(layer);
            for (const side of ['右', '左']) {
                const part = FW.FairyMgr.createCom(`ui://主城地图/组件_特效_主城货车_${side}门_${height}`, 'pool')!;
                this.parts.push(layer.addChild(part));
            }
        }
    }

    open(): void {
        // A part without this transition is passed over.
        for (const part of this.parts) part.tmt('t0')?.play();
    }

    override destroy(): void {
        // The parts were created with 'pool', so they go back through FairyMgr before the layers
        // holding them are destroyed.
        for (const part of this.parts) FW.FairyMgr.deleteObject(part);
        for (const layer of this.layers) layer.destroy();
        super.destroy();
    }
}
