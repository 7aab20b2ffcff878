import type { EntityKey } from '#framework/ecs/ECSEntity';
import { ECSEntityMgr } from '#framework/ecs/ECSEntityMgr';
import { ECSSystem } from '#framework/ecs/ECSSystem';
import type { GameECSBaseEntity } from './GameECSBaseEntity';

/** A system of the city or the world with entities of its own, which end with it. */
export abstract class GameECSBaseSystem<E extends GameECSBaseEntity = GameECSBaseEntity> extends ECSSystem {
    static override readonly __cname: string = 'GameECSBaseSystem';

    private readonly entities = new ECSEntityMgr<E>();

    getEntity(id: EntityKey): E | undefined {
        return this.entities.get(id);
    }

    addEntity(entity: E): void {
        this.entities.add(entity);
        entity.initCom();
    }

    deleteEntity(id: EntityKey): void {
        this.entities.get(id)?.destroy();
    }

    override destroy(): void {
        this.entities.clear();
        super.destroy();
    }
}
