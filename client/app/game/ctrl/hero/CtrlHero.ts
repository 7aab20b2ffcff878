import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { SkillType } from '#app/ref/skillRules';
import {
    type ActiveSkillParams,
    type PassiveSkillParams,
    ProxyHeroGeneralActiveSkillInfo,
    ProxyHeroGeneralPassiveSkillInfo,
} from './generals/generalSkills';
import { type GeneralBrigadeMakeParams, ProxyHeroGeneralBrigadeMake } from './generals/LayerHeroGeneralBrigadeMake';
import { HeroUpStarSucess } from './growth/LayerHeroUpStarSucess';
import { HeroInfo, type HeroInfoParams } from './LayerHeroInfo';
import { HeroList } from './LayerHeroList';
import { HeroMain } from './LayerHeroMain';
import { HeroOccupationInfo } from './LayerHeroOccupationInfo';
import { HeroTitle } from './LayerHeroTitle';
import { HeroChangeSkill } from './skills/LayerHeroChangeSkill';
import { HeroResetSkill } from './skills/LayerHeroResetSkill';
import { HeroSkillInfo, HeroSkillNext } from './skills/LayerHeroSkillInfo';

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
    readonly heroSkillInfo = this.createUI(HeroSkillInfo);
    readonly heroSkillNext = this.createUI(HeroSkillNext);
    private readonly heroGeneralBrigadeMake = this.createUI(ProxyHeroGeneralBrigadeMake);
    private readonly heroGeneralActiveSkillInfo = this.createUI(ProxyHeroGeneralActiveSkillInfo);
    private readonly heroGeneralPassiveSkillInfo = this.createUI(ProxyHeroGeneralPassiveSkillInfo);
    private readonly heroChangeSkill = this.createUI(HeroChangeSkill);
    private readonly heroResetSkill = this.createUI(HeroResetSkill);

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

    // ---- skills

    openLayerHeroChangeSkill(
        heroResId: number,
        type: SkillType,
        index: number,
        title: string,
        skillType: SkillType,
    ): void {
        this.heroChangeSkill.load({ heroResId, type, index, title, skillType });
    }
    openLayerHeroResetSkill(heroResId: number, type: SkillType, skillId: number): void {
        this.heroResetSkill.load({ heroResId, type, skillId });
    }

    // ---- second generals

    openHeroGeneralMakeView(params: GeneralBrigadeMakeParams): void {
        this.heroGeneralBrigadeMake.load(params);
    }
    openHeroGeneralActiveSkillInfo(params: ActiveSkillParams): void {
        this.heroGeneralActiveSkillInfo.load(params);
    }
    openHeroGeneralPassiveSkillInfo(params: PassiveSkillParams): void {
        this.heroGeneralPassiveSkillInfo.load(params);
    }

    // ---- tactics

    /** Without `other` the player's own hero: his tactics are in his record. */
    openHeroSelectTacticsInfo(_heroId: number, _other: HeroTactics | null = null): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
