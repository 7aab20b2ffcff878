import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Everything about a hero: levels, stars, skills, soldiers, titles. */
export class CtrlHero extends CtrlBehavior {
    static override readonly __cname = 'CtrlHero';
    /** The screen of the player's heroes. There is none yet. */
    readonly heroMain: { readonly ui?: { showOccupationInfo(): void } } | undefined;

    /** Shows any hero, the player's own or not. */
    openLayerHeroInfo({ heroId }: { heroId: number; evolute?: boolean }): void {
        DI.CtrlMgr.CtrlBag.showItmeTips({ resId: heroId });
    }

    openHeroSelectTacticsInfo(_heroId: number): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
