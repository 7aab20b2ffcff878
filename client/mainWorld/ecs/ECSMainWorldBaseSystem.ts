import { TimeUtil } from '#app/utils/TimeUtil';
import { GameECSBaseSystem } from '#app/game/ecs/GameECSBaseSystem';
import type { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';
import type { EntityKey } from '#framework/ecs/ECSEntity';
import { Com } from '#platform/ui/Com';
import type { MainWorldEcs } from '../MainWorldEcs';

/** A part of the world with layers of its own. It knows what is in view, and since when the rest isn't. */
export abstract class ECSMainWorldBaseSystem<
    E extends GameECSBaseEntity = GameECSBaseEntity,
> extends GameECSBaseSystem<E> {
    static override readonly __cname: string = 'ECSMainWorldBaseSystem';

    protected readonly _tmShowEntity = new Map<EntityKey, EntityKey>();
    /** When each one was hidden, in milliseconds of the game's time. */
    protected readonly _tmHideEntity = new Map<EntityKey, number>();
    protected readonly _tmCom = new Map<string, Com>();

    constructor(protected readonly mainWorldEcs: MainWorldEcs) {
        super();
    }

    /** The layer of that name, at that height above the land. */
    createGComponent(order: number, name = 'default', parent = this.mainWorldEcs.rootCom!): Com {
        let layer = this._tmCom.get(name);
        if (!layer) {
            layer = new Com().setSize(parent.width, parent.height);
            layer.name = name;
            layer.sortingOrder = order;
            this._tmCom.set(name, layer);
            parent.addChild(layer);
        }
        layer.sortingOrder = order;
        return layer;
    }
    getGComponent(name = 'default'): Com | undefined {
        return this._tmCom.get(name);
    }

    // ---- paging: first all are hidden, then those in view are shown again

    hideAllShowEntity(): void {
        const now = TimeUtil.now();
        for (const id of this._tmShowEntity.keys()) this._tmHideEntity.set(id, now);
        this._tmShowEntity.clear();
    }
    addShowEntity(id: EntityKey, value: EntityKey): void {
        this._tmShowEntity.set(id, value);
    }
    removeHideEntity(id: EntityKey): void {
        this._tmHideEntity.delete(id);
    }

    override destroy(): void {
        super.destroy();
        for (const layer of this._tmCom.values()) layer.destroy();
        for (const map of [this._tmShowEntity, this._tmHideEntity, this._tmCom]) map.clear();
    }
}
