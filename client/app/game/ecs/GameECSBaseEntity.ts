import { ECSEntity } from '#framework/ecs/ECSEntity';

/** Something on the map of the city or the world. */
export class GameECSBaseEntity extends ECSEntity {
    static override readonly __cname: string = 'GameECSBaseEntity';

    /** Hook: the entity has joined its system; make its components. */
    initCom(): void {}
}
