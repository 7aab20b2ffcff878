import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { HeroUpStarSucess } from './growth/LayerHeroUpStarSucess';
import { HeroInfo, type HeroInfoParams } from './LayerHeroInfo';
import { HeroList } from './LayerHeroList';
import { HeroMain } from './LayerHeroMain';
import { HeroOccupationInfo } from './LayerHeroOccupationInfo';
import { HeroTitle } from './LayerHeroTitle';

/** What somebody else's hero has learnt. */
export interface HeroTactics {
    strategyId: number;
    strategyGrade: number;
    strategyLevel: number;
}

/** Everything about a hero: levels, stars, skills, soldiers, titles. */
export class CtrlHero extends CtrlBehavior {
    static override readonly __cname = 'CtrlHero';
    readonly heroList = this.createUI(HeroList);
    readonly heroMain = this.createUI(HeroMain);
    readonly heroInfo = this.createUI(HeroInfo);
    readonly heroUpStarSucess = this.createUI(HeroUpStarSucess);
    private readonly _heroTitle = this.createUI(HeroTitle);
    readonly heroOccupationInfo = this.createUI(HeroOccupationInfo);

    /** Shows any hero, the player's own or not. */
    openLayerHeroInfo(params: HeroInfoParams): void {
        this.heroInfo.load(params);
    }

    openLayerHeroTitle(heroId: number): void {
        this._heroTitle.load(heroId);
    }

    openLayerHeroOccupation(): void {
        this.heroOccupationInfo.load();
    }

    /** Without `other` the player's own hero: his tactics are in his record. */
    openHeroSelectTacticsInfo(_heroId: number, _other: HeroTactics | null = null): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
