import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { NewHero } from './LayerNewHero';

/** The sleep pods, from which heroes are drawn, and how new heroes are presented. */
export class CtrlDormancy extends CtrlBehavior {
    static override readonly __cname = 'CtrlDormancy';
    private readonly newHero = this.createUI(NewHero);

    /** Presents heroes who have just joined. */
    getNewHero(ids: readonly number[]): void {
        this.newHero.load({ ids });
    }
}
