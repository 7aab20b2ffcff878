import { opener, type Opener, type ParamsOf } from '#framework/layer/laidOut';
import { UIProxy } from '#framework/layer/UIProxy';
import type { GameLayer } from './GameLayer';

/** Opens a full screen or a dialog. */
export abstract class GameLayerProxy<Params = void> extends UIProxy<Params> {
    static override readonly __cname: string = 'GameLayerProxy';

    /** The proxy of a view that needs nothing more than to be opened. */
    static of<V extends GameLayer<any>>(name: string, View: new () => V): Opener<GameLayerProxy<ParamsOf<V>>, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => GameLayer<Params>;
}
