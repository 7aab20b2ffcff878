import { layerOf } from '#app/game/ctrl/viewExtend/layerOf';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { sizeOfBars } from '#framework/layer/stagePlaces';
import type { Com } from '#platform/ui/Com';
import type { Obj, Point } from '#platform/ui/Obj';

/** What an item on the map of the world belongs to. */
export enum ViewWorldObjType {
    NONE,
    WORLD_CITY_BUILDING,
}

/** One thing that is seen of something on the map of the world. */
export abstract class ViewWorldIObjtem extends ViewExtendObjItem {
    static override readonly __cname: string = 'ViewWorldIObjtem';

    /** How large the map shows, for parts that keep their size on the screen. */
    protected zoomOf(layer: Com): number {
        return (layer.localToGlobal(1, 0).x - layer.localToGlobal(0, 0).x) / sizeOfBars();
    }

    /** Parts of one kind share a layer, whatever city they belong to. All of them keep their size on the screen. */
    protected getComParent(parent: Com, name: string, order = 0): Com {
        return this.keepSize(layerOf(parent, name, order));
    }
    /** What lies there keeps its size on the screen, and sharp letters. */
    protected keepSize(layer: Com): Com {
        layer.keepsSize = true;
        layer.zoom = sizeOfBars();
        return layer;
    }

    /** Where on the map a child of the city's picture lies. */
    protected pointAt(cityCom: Com, anchor: string): Point {
        const middle = cityCom.tmone('secretCom');
        const { x, y } = cityCom.tmone<Obj | undefined>(anchor) ?? middle;
        return { x: this.x + x - middle.x, y: this.y + y - middle.y };
    }
}

/** A tap that the map below doesn't hear of. */
export function onTap(target: Obj, caller: object, tap: () => void): void {
    target.removeOn('touchBegin');
    target.setOn('touchBegin', (touch) => touch.stop(), caller);
    target.setClick(tap, caller);
}
