import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import type { Rect } from '../map/MapViewUtil';

/** What the player sees of the world. */
export class ECSMainWorldMapCom extends GameECSBaseCom {
    static override readonly __cname = 'ECSMainWorldMapCom';

    /** The cells to draw; `width` and `height` are the column and the row where they end. */
    readonly mapShowRect: Rect = { x: 0, y: 0, width: 0, height: 0 };
    /** In pixels of the map. */
    screenRect: Rect = { x: 0, y: 0, width: 0, height: 0 };
    /** Other cells are in view since the last frame. */
    isShowRectChange = false;

    static getEntityId(): string {
        return 'ECSMainWorldMap';
    }

    setVisibleRectRange({ x, y, width, height }: Rect): void {
        const { mapShowRect: shown } = this;
        this.isShowRectChange = x !== shown.x || y !== shown.y || width !== shown.width || height !== shown.height;
        Object.assign(shown, { x, y, width, height });
    }
}
