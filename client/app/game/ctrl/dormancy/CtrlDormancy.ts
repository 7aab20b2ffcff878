import type { CmdGoods } from '#protobuf/messages';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { CheckDrawResult } from './LayerCheckDrawResult';
import { Dormancy } from './LayerDormancy';
import { NewHero } from './LayerNewHero';
import { PermanentDrawingCard } from './LayerPermanentDrawingCard';
import { WakeTips } from './LayerWakeTips';

/** The sleep pods, from which heroes are drawn, and how new heroes are presented. */
export class CtrlDormancy extends CtrlBehavior {
    static override readonly __cname = 'CtrlDormancy';
    readonly dormancy = this.createUI(Dormancy);
    private readonly newHero = this.createUI(NewHero);
    private readonly permanentDrawingCard = this.createUI(PermanentDrawingCard);
    private readonly _checkDrawResult = this.createUI(CheckDrawResult);
    private readonly _wakeTips = this.createUI(WakeTips);

    openLayeDormancy(): void {
        this.dormancy.load();
    }
    openLayerPermanentDrawingCard(): void {
        this.permanentDrawingCard.load();
    }
    /** What a pod has brought. */
    openLayerCheckDrawResult(result: { tlCmdGoods: readonly CmdGoods[] }): void {
        this._checkDrawResult.load(result);
    }
    openLayerWakeTips(curStage: number, targetStage: number): void {
        this._wakeTips.load({ curStage, targetStage });
    }

    /** Presents heroes who have just joined, after those who wait for it already. */
    getNewHero(ids: readonly number[]): void {
        const { isLoad, initParams } = this.newHero;
        this.newHero.load({ ids: isLoad ? [...initParams.ids, ...ids] : ids });
    }
}
