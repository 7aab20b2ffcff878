import { DIEventCenter } from '#app/controller/event/DIEventCenter';
import { type DIEventDataOf, DIEventType } from '#app/controller/event/DIEventType';
import { sizeOfBars } from '#framework/layer/stagePlaces';
import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import type { GameBaseECS } from './GameBaseECS';
import { type MapWatcher, NodeMoveScale } from './NodeMoveScale';

type EntityId = DIEventDataOf<DIEventType.selectEntityId>;

/** Lets the player pan, zoom and tap a map, and tells everybody on the map about it. */
export abstract class GameECSBaseScrollSystem extends ECSSystem implements MapWatcher {
    static override readonly __cname: string = 'GameECSBaseScrollSystem';

    nodeMoveScale: NodeMoveScale | undefined;
    private _selectEntityId: EntityId | undefined;
    private hasViewChanged = true;
    private scaleTold = 0;
    private size = 1;

    constructor(private readonly scene: GameBaseECS) {
        super();
    }

    override load(): void {
        const { stageCom, mapCom, rootCom } = this.scene;
        this.nodeMoveScale = new NodeMoveScale(stageCom!, [mapCom!, rootCom!], this);
        this.size = 1;
    }

    override unload(): void {
        this.nodeMoveScale?.destroy();
        this.nodeMoveScale = undefined;
    }

    override beforeUpdate(): void {
        const size = sizeOfBars();
        this.nodeMoveScale!.checkMapPositon(size / this.size);
        this.size = size;
    }

    override update(ms: number): void {
        const mover = this.nodeMoveScale!;
        mover.playInertia(ms);
        if (mover.isMove) this.scene.viewChanged();
        if (!this.hasViewChanged) return;
        this.hasViewChanged = false;
        DIEventCenter.instance.dispatchEvent(DIEventType.mapMove);
        const scale = this.getScale();
        if (scale === this.scaleTold) return;
        this.scaleTold = scale;
        DIEventCenter.instance.dispatchEvent(DIEventType.mapScale, scale);
    }

    // ---- fingers

    onTouchStart(): void {
        DIEventCenter.instance.dispatchEvent(DIEventType.touchStart);
    }

    onTap(x: number, y: number): void {
        // Before that, what a tap selects would find no map to follow.
        if (!this.isRuning()) return;
        this.onTouchClick();
        const id = this.checkSelectEntityByStatePos(x, y);
        this.updateSelectEntityId(id);
        if (id === undefined) return;
        FW.playTap('dianji2');
        DIEventCenter.instance.dispatchEvent(DIEventType.selectEntityId, id);
    }

    /** The others on the map are told with the next frame, once for all that happens until then. */
    onViewChange(): void {
        this.hasViewChanged = true;
        this.scene.viewChanged();
    }

    /** Hook: the map was tapped, wherever. */
    onTouchClick(): void {}

    /** Hook: what lies at a point of the stage. */
    checkSelectEntityByStatePos(_x: number, _y: number): EntityId | undefined {
        return undefined;
    }

    /** Answers whether it was selected already. */
    updateSelectEntityId(id: EntityId | null | undefined): boolean {
        const before = this._selectEntityId;
        this._selectEntityId = id ?? undefined;
        return before !== undefined && before === id;
    }

    // ---- the view

    cameraAtMapPos(x: number, y: number): void {
        this.nodeMoveScale?.cameraAtMapPos(x, y);
    }
    /** The zoom; on a phone held sideways the map and all on it are drawn larger, like the bars around it. */
    setNodeScale(scale: number, glides?: boolean): void {
        this.nodeMoveScale?.setNodeScale(scale * this.size, glides);
    }
    setScale(scale: number): void {
        this.setNodeScale(scale);
    }
    reset2lastAdjustPos(): void {
        this.nodeMoveScale?.reset2lastAdjustPos();
    }
    isMoveing(): boolean {
        return this.nodeMoveScale?.isMove ?? false;
    }
    getScale(): number {
        return (this.nodeMoveScale?.getRealScale() ?? 1) / this.size;
    }
    getRealX(): number {
        return this.nodeMoveScale?.getRealX() ?? 0;
    }
    getRealY(): number {
        return this.nodeMoveScale?.getRealY() ?? 0;
    }
    getStageXByMapX(x: number, offset = 0): number {
        return this.nodeMoveScale?.getStageXByMapX(x, offset) ?? 0;
    }
    getStageYByMapY(y: number, offset = 0): number {
        return this.nodeMoveScale?.getStageYByMapY(y, offset) ?? 0;
    }
}
