import { AppTabProxy } from '#framework/layer/tab/AppTabProxy';
import type { GameTab } from './GameTab';

/** A tab of a screen, added with the `addTab` of the screen's proxy. */
export abstract class GameTabProxy<Params = void> extends AppTabProxy<Params> {
    static override readonly __cname: string = 'GameTabProxy';

    abstract override getUIClass(): new () => GameTab<Params>;
}
