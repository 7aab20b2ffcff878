/*
 * Stores a city's place as a component on its entity, and turns city ids into entity ids and back.
 */
import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';

const PREFIX = 'city_';

/** Where a city lies. */
export class ECSMainWorldBuildingCom extends GameECSBaseCom {
    static override readonly __cname = 'ECSMainWorldBuildingCom';

    constructor(
        readonly x: number,
        readonly y: number,
    ) {
        super();
    }

    static getEntityId(cityId: number): string {
        return PREFIX + cityId;
    }
    /**
     * Cuts off as many characters as the prefix has, without comparing them: 'city_17' gives 17,
     * and a rest that is no number gives NaN.
     */
    static spiltCityIdFromEntityId(entityId: string): number {
        return Number(entityId.slice(PREFIX.length));
    }
}

/** A city that is in view, or was until lately. */
export class ECSMainWorldBuildingEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldBuildingEntity';
}
