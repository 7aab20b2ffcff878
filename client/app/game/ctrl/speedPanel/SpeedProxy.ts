import type { Goods } from '#app/ref/goodsRules';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { LayerSpeed } from './LayerSpeed';

/** Opens the speed-up panel for one kind of job, and knows what becomes of it. */
export abstract class SpeedProxy<Job> extends GameLayerProxy<Job> {
    static override readonly __cname: string = 'SpeedProxy';

    getUIClass() {
        return LayerSpeed;
    }

    /** When the job ends, by the server's clock; 0 when none is under way. */
    abstract getEndTime(): number;
    /** Spends items on the job. Resolves when the server has answered. */
    abstract speedUp(item: Goods): Promise<unknown>;
}
