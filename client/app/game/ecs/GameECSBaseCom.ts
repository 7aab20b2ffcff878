import { ECSComponent } from '#framework/ecs/ECSComponent';

/** A piece of something on the map of the city or the world. */
export abstract class GameECSBaseCom extends ECSComponent {
    static override readonly __cname: string = 'GameECSBaseCom';
}
