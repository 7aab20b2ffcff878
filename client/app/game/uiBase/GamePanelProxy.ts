import { opener, type Opener, type ParamsOf } from '#framework/layer/laidOut';
import { AppPanelProxy } from '#framework/layer/common/AppPanelProxy';
import type { GamePanel } from './GamePanel';

/** A panel of a screen, opened with the `addPanel` of the screen's proxy. */
export abstract class GamePanelProxy<Params = void> extends AppPanelProxy<Params> {
    static override readonly __cname: string = 'GamePanelProxy';

    /** The proxy of a view that needs nothing more than to be opened. */
    static of<V extends GamePanel<any>>(name: string, View: new () => V): Opener<GamePanelProxy<ParamsOf<V>>, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => GamePanel<Params>;
}
