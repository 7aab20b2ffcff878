/*
 * Offers the paid track in a centred layer: `drawPaidPass` fills it and the button leads to
 * `payForPass`. The layer then waits for `bountyChange` and closes once the pass is active.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawPaidPass, payForPass } from './paidPass';

/** Offers the paid track to somebody who has taken all that there is without it. */
export class LayerBountyActivate extends GameLayer.of('ui://Zur/组件_Zur_激活') {
    static override readonly __cname = 'LayerBountyActivate';

    override init(): void {
        this.com.toCenter();
        this.com.tm('按钮_激活').setClick(payForPass, this);
        void drawPaidPass(this, this.com as Com as Com<'ui://Zur/组件_战令奖励2'>);
    }
    override enter(): void {
        DI.DIEvent.addEvent(DIEventType.bountyChange, this, this.listenUpdate);
    }

    /** What it offers was bought. */
    private listenUpdate(): void {
        // The event alone isn't enough: the layer stays open for as long as `active` isn't 1.
        if (DI.ModelMgr.ModelBounty.bountyInfo?.active === 1) this.unload();
    }
}

export const BountyActivate = GameLayerProxy.of('BountyActivate', LayerBountyActivate);
