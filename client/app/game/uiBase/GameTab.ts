import { AppTab } from '#framework/layer/tab/AppTab';

/** The view of a tab. */
export abstract class GameTab<Params = void> extends AppTab<Params> {
    static override readonly __cname: string = 'GameTab';
}
