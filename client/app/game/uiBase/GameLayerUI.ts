import { FW } from '#framework/FW';
import { UI } from '#framework/layer/UI';

/** The view of a bar of the main screen. */
export abstract class GameLayerUI<Params = void> extends UI<Params> {
    static override readonly __cname: string = 'GameLayerUI';

    override async initWrap(): Promise<void> {
        await super.initWrap();
        FW.adjustViewFullPhone(this.com);
    }

    override getHasBackground(): boolean {
        return false;
    }
}
