import { AppSceneProxy } from '#framework/layer/common/AppSceneProxy';
import type { GameScene } from './GameScene';

/** Opens a scene of the game in place of the one that is open. */
export abstract class GameSceneProxy<Params = void> extends AppSceneProxy<Params> {
    static override readonly __cname: string = 'GameSceneProxy';

    abstract override getUIClass(): new () => GameScene<Params>;
}
