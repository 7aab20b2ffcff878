import { opener, type Opener, type ParamsOf } from '#framework/layer/laidOut';
import { AppTabProxy } from '#framework/layer/tab/AppTabProxy';
import type { GameTab } from './GameTab';

/** A tab of a screen, added with the `addTab` of the screen's proxy. */
export abstract class GameTabProxy<Params = void> extends AppTabProxy<Params> {
    static override readonly __cname: string = 'GameTabProxy';

    /** The proxy of a view that needs nothing more than to be opened. */
    static of<V extends GameTab<any>>(name: string, View: new () => V): Opener<GameTabProxy<ParamsOf<V>>, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => GameTab<Params>;
}
