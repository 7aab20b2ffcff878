import { throwAside } from '../utils/throwAside';
import type { ECSComponent } from './ECSComponent';
import type { ClassOf, ECSEntity, EntityKey } from './ECSEntity';

/** Keeps entities by their keys, each until it ends. */
export class ECSEntityMgr<E extends ECSEntity = ECSEntity> {
    static readonly __cname: string = 'ECSEntityMgr';

    private readonly entities = new Map<EntityKey, E>();

    /** It takes the place of another one with its key, which ends. */
    add(entity: E): void {
        this.get(entity.key)?.destroy();
        this.entities.set(entity.key, entity);
        entity.onEnd = () => this.entities.delete(entity.key);
    }

    get(key: EntityKey): E | undefined {
        return this.entities.get(key);
    }

    /** The entities of a class that have such a component. They may end while one goes through them. */
    *getEntityByCom<T extends E>(ComponentClass: ClassOf<ECSComponent>, EntityClass: ClassOf<T>): Generator<T> {
        for (const entity of this.entities.values()) {
            if (entity instanceof EntityClass && entity.getCom(ComponentClass)) yield entity;
        }
    }

    /** Ends all entities. */
    clear(): void {
        for (const entity of this.entities.values()) {
            try {
                entity.destroy();
            } catch (error) {
                throwAside(error);
            }
        }
        this.entities.clear();
    }
}
