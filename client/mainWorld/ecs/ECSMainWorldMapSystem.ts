import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import { ECSSystem } from '#framework/ecs/ECSSystem';
import type { MainWorldEcs } from '../MainWorldEcs';
import { ECSMainWorldMapCom } from './ECSMainWorldMapCom';

export class ECSMainWorldMapEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldMapEntity';

    constructor() {
        super(ECSMainWorldMapCom.getEntityId());
        this.addCom(new ECSMainWorldMapCom());
    }
}

/** Follows the camera: tells all others in each frame which part of the world is in view. */
export class ECSMainWorldMapSystem extends ECSSystem {
    static override readonly __cname = 'ECSMainWorldMapSystem';

    private com!: ECSMainWorldMapCom;

    constructor(private readonly mainWorldEcs: MainWorldEcs) {
        super();
    }

    override load(): void {
        const entity = new ECSMainWorldMapEntity();
        this.ecs.entityMgr.add(entity);
        this.com = this.mainWorldEcs.mapView = entity.getCom(ECSMainWorldMapCom)!;
        this.updateVisibleRectRange();
    }

    /** Whatever has moved the map, and however long the last frame has taken. */
    override update(): void {
        this.updateVisibleRectRange();
    }

    updateVisibleRectRange(): void {
        const { mapViewUtil } = this.mainWorldEcs;
        this.com.setVisibleRectRange(mapViewUtil!.getOperationVisibleRangePlus());
        this.com.screenRect = mapViewUtil!.getScreenRect();
    }

    getMainCityMapCom(): ECSMainWorldMapCom {
        return this.com;
    }
}
