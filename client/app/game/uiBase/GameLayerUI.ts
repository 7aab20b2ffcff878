import { UI } from '#framework/layer/UI';

/** The view of a bar of the main screen. */
export abstract class GameLayerUI<Params = void> extends UI<Params> {
    static override readonly __cname: string = 'GameLayerUI';

    override getHasBackground(): boolean {
        return false;
    }
}
