import { opener, type Opener, type ParamsOf } from '#framework/layer/laidOut';
import { AppSceneProxy } from '#framework/layer/common/AppSceneProxy';
import type { GameScene } from './GameScene';

/** Opens a scene of the game in place of the one that is open. */
export abstract class GameSceneProxy<Params = void> extends AppSceneProxy<Params> {
    static override readonly __cname: string = 'GameSceneProxy';

    /** The proxy of a view that needs nothing more than to be opened. */
    static of<V extends GameScene<any>>(name: string, View: new () => V): Opener<GameSceneProxy<ParamsOf<V>>, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => GameScene<Params>;
}
