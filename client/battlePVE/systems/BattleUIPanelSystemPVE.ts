/*
 * Loads a result panel once, hidden, and shows or hides it as fights end; a subclass supplies the
 * url, and BattleStepsPVE decides when.
 */
import type { Com } from '#platform/ui/Com';
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import type { BattleECSPVE } from '../BattleECSPVE';

/** How a fight has ended, for a moment: the next one is on its way. */
export abstract class BattleUIPanelSystemPVE extends BattleECSSystemBase<BattleECSPVE> {
    static override readonly __cname: string = 'BattleUIPanelSystemPVE';

    protected abstract readonly url: string;
    protected com: Com | undefined;

    override async loadAsync(): Promise<void> {
        this.com = await this.createCom(this.url, BattleLayerOrder.result);
        this.hideUI();
    }

    showUI(): void {
        // Needs a finished load, whereas hideUI() also copes with a panel that was never created.
        this.com!.visible = true;
        this.com!.tmt('t0').play();
    }
    hideUI(): void {
        if (this.com) this.com.visible = false;
    }
}
