import { UIProxy } from '#framework/layer/UIProxy';
import type { GameLayer } from './GameLayer';

/** Opens a full screen or a dialog. */
export abstract class GameLayerProxy<Params = void> extends UIProxy<Params> {
    static override readonly __cname: string = 'GameLayerProxy';

    abstract override getUIClass(): new () => GameLayer<Params>;
}
