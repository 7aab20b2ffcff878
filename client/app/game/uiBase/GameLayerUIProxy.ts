import { opener, type Opener, type ParamsOf } from '#framework/layer/laidOut';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { UIProxy } from '#framework/layer/UIProxy';
import type { GameLayerUI } from './GameLayerUI';

/** Opens a bar of the main screen. Bars are part of the scene: they lie below all dialogs, and nobody waits for them to close. */
export abstract class GameLayerUIProxy<Params = void> extends UIProxy<Params> {
    static override readonly __cname: string = 'GameLayerUIProxy';

    /** The proxy of a view that needs nothing more than to be opened. */
    static of<V extends GameLayerUI<any>>(name: string, View: new () => V): Opener<GameLayerUIProxy<ParamsOf<V>>, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => GameLayerUI<Params>;

    override getSortOrder(): number {
        return LayerOrder.MainUI;
    }
    override getIsRedsident(): boolean {
        return true;
    }
}
