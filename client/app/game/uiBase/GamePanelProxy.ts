import { AppPanelProxy } from '#framework/layer/common/AppPanelProxy';
import type { GamePanel } from './GamePanel';

/** A panel of a screen, opened with the `addPanel` of the screen's proxy. */
export abstract class GamePanelProxy<Params = void> extends AppPanelProxy<Params> {
    static override readonly __cname: string = 'GamePanelProxy';

    abstract override getUIClass(): new () => GamePanel<Params>;
}
