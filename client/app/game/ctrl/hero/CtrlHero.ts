import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { HeroUpStarSucess } from './growth/LayerHeroUpStarSucess';
import { HeroList } from './LayerHeroList';
import { HeroMain } from './LayerHeroMain';

/** Somebody's hero, or one of the tables. */
export interface HeroInfoParams {
    /** The hero, his fragments, or what awakens him. */
    heroId: number;
    /** Shows him awakened. */
    evolute?: boolean;
}

/** Everything about a hero: levels, stars, skills, soldiers, titles. */
export class CtrlHero extends CtrlBehavior {
    static override readonly __cname = 'CtrlHero';
    readonly heroList = this.createUI(HeroList);
    readonly heroMain = this.createUI(HeroMain);
    readonly heroUpStarSucess = this.createUI(HeroUpStarSucess);

    /** Shows any hero, the player's own or not. */
    openLayerHeroInfo({ heroId }: HeroInfoParams): void {
        DI.CtrlMgr.CtrlBag.showItmeTips({ resId: heroId });
    }

    openLayerHeroTitle(_heroId: number): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    openLayerHeroOccupation(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    openHeroSelectTacticsInfo(_heroId: number): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
