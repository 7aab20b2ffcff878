import { Stage } from '#platform/stage/Stage';
import { frameBudget } from '#platform/stage/frameBudget';
import { fitToStage } from '../stagePlaces';
import { Pool } from '../../pool/Pool';
import { UI } from '../UI';

/** The view of a scene: it fills the whole stage, also where that is wider than screens are. */
export abstract class AppScene<Params = any, Layout = any> extends UI<Params, Layout> {
    static override readonly __cname: string = 'AppScene';

    /** On a wide window the scene shows beside a full screen. */
    override isFullEffectShow(): boolean {
        return Stage.current.width <= Stage.current.designWidth;
    }
    override getIsFull(): boolean {
        return false;
    }
    override getHasBackground(): boolean {
        return false;
    }

    protected override fitContainer(): void {
        fitToStage(this.container);
    }

    override destroy(): void {
        super.destroy();
        void this.clearPools();
    }

    /** What served here waits in vain where the player goes, and would keep its pictures in memory. */
    private async clearPools(): Promise<void> {
        for (const pool of Pool.tmPool) {
            if (!pool.getCount()) continue;
            await frameBudget.next();
            pool.clear(0);
        }
    }
}
