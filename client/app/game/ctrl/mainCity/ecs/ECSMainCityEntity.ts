import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';

/**
 * Something on the city's map that can be tapped. All systems hear which, so its key is its own: the number of its lot,
 * the id of its building (larger than any lot), or what the profit centres count from.
 */
export class ECSMainCityEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainCityEntity';

    /** The component lies with its origin in the middle of the lot; its children name the other points. */
    constructor(
        id: number,
        readonly com: Com,
    ) {
        super(id);
    }

    contains(stageX: number, stageY: number): boolean {
        const area = this.com.tm('点击区域');
        const { x, y } = area.globalToLocal(stageX, stageY);
        return area.contains(x, y);
    }

    getComVec2(): Point {
        return { x: this.com.x, y: this.com.y };
    }
    /** The middle of the ring of actions. */
    getEntityControllerVec2(): Point {
        return this.pointOf('位置_操作');
    }
    getEntityInfoVec2(): Point {
        return this.pointOf('位置_信息');
    }
    /** The name plate. */
    getEntityHeadVec2(): Point {
        return this.pointOf('位置_名字');
    }

    /** Where a child of the component, or one further in, lies on the map. */
    pointOf(path: string): Point {
        const { x, y } = this.com.tm(path).localToGlobal();
        return this.com.parent!.globalToLocal(x, y);
    }
}
