/*
 * Shows the salary of the cities as a popup around the functions from drawHarvest. init hands
 * followHarvest a callback that closes the popup, and askServer fetches the salary before it draws
 * it.
 */
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawHarvest, followHarvest } from './drawHarvest';

/** What the cities of the force have paid. */
export class LayerHarvestRewards extends GameLayer.of('ui://日历/组件_城池征收') {
    static override readonly __cname = 'LayerHarvestRewards';

    override init(): void {
        followHarvest(this, this.com.tm('组件_征收'), () => this.unload());
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const isThere = await DI.ModelMgr.ModelCanlendar.requestCitySalaryInfo(how);
        // The popup may have been closed during the wait, so it is drawn only if it still exists.
        // Centring follows the drawing, so it goes by the size the popup has then.
        if (isThere && !this.destroyed) {
            drawHarvest(this.com.tm('组件_征收'));
            this.com.toCenter();
        }
        return isThere;
    }
}

export const HarvestRewards = GameLayerProxy.of('HarvestRewards', LayerHarvestRewards);
