/*
 * Creates the windows around a hero and opens them on request. The open methods pass their
 * arguments on to load, as they come or packed into one object, and neither check them nor
 * remember them. Windows in private fields can be opened from outside only through these methods.
 * The others can also be reached by their field, and some, such as heroList and heroMain, have no
 * method here, so callers load them directly.
 */
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { SkillType } from '#app/ref/skillRules';
import {
    type ActiveSkillParams,
    type PassiveSkillParams,
    ProxyHeroGeneralActiveSkillInfo,
    ProxyHeroGeneralPassiveSkillInfo,
} from './generals/generalSkills';
import { type GeneralBrigadeMakeParams, ProxyHeroGeneralBrigadeMake } from './generals/LayerHeroGeneralBrigadeMake';
import { AwakeItemGetWay } from './fate/LayerAwakeItemGetWay';
import { HeroAwake, HeroAwakeInfo } from './fate/LayerHeroAwakeInfo';
import { HeroReset } from './fate/LayerHeroReset';
import { ProxyHeroDecompose } from './fragments/LayerHeroDecompose';
import { ProxyHeroDecomposeSkillSort } from './fragments/LayerHeroDecomposeSkillSort';
import { HeroUpStarSucess } from './growth/LayerHeroUpStarSucess';
import { HeroInfo, type HeroInfoParams } from './LayerHeroInfo';
import { HeroList } from './LayerHeroList';
import { HeroMain } from './LayerHeroMain';
import { HeroOccupationInfo } from './LayerHeroOccupationInfo';
import { HeroTitle } from './LayerHeroTitle';
import { HeroChangeSkill } from './skills/LayerHeroChangeSkill';
import { HeroResetSkill } from './skills/LayerHeroResetSkill';
import { HeroSkillInfo, HeroSkillNext } from './skills/LayerHeroSkillInfo';
import { ProxyTacticsEntrance } from './tactics/LayerTacticsEntrance';
import { ProxyTacticsReset } from './tactics/LayerTacticsReset';
import {
    type HeroTactics,
    ProxyHeroSelectTacticsInfo,
    ProxyHeroTacticsInfo,
    ProxyTacticsDesc,
} from './tactics/tacticsInfos';

/** Everything about a hero: levels, stars, skills, soldiers, titles. */
export class CtrlHero extends CtrlBehavior {
    static override readonly __cname = 'CtrlHero';
    /**
     * Field initialisers run in the order written, once the constructor of CtrlBehavior has
     * returned. createUI can therefore rely on what that constructor set up, but the constructor
     * itself can't see these fields yet.
     */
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
    private readonly _heroTacticsEntrance = this.createUI(ProxyTacticsEntrance);
    private readonly heroTacticsDesc = this.createUI(ProxyTacticsDesc);
    private readonly heroTacticsReset = this.createUI(ProxyTacticsReset);
    private readonly heroTacticsInfo = this.createUI(ProxyHeroTacticsInfo);
    private readonly heroSelectTacticsInfo = this.createUI(ProxyHeroSelectTacticsInfo);
    readonly heroReset = this.createUI(HeroReset);
    readonly heroAwake = this.createUI(HeroAwake);
    private readonly _heroAwakeInfo = this.createUI(HeroAwakeInfo);
    readonly awakeItemGetWay = this.createUI(AwakeItemGetWay);
    readonly heroDecompose = this.createUI(ProxyHeroDecompose);
    readonly heroDecomposeSkillSort = this.createUI(ProxyHeroDecomposeSkillSort);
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
        // Takes no hero, unlike the title window: load is called without an argument.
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
        // type and skillType have the same TypeScript type, so a caller who swaps the second and
        // the last argument gets no compile error. From here on they travel by name.
        this.heroChangeSkill.load({ heroResId, type, index, title, skillType });
    }
    /**
     * Expects a heroResId, where the tactics methods expect a heroId. Both are plain numbers, so
     * the compiler won't notice if one is passed for the other.
     */
    openLayerHeroResetSkill(heroResId: number, type: SkillType, skillId: number): void {
        this.heroResetSkill.load({ heroResId, type, skillId });
    }

    // ---- second generals

    openHeroGeneralMakeView(params: GeneralBrigadeMakeParams): void {
        // The parameter has the type that the window's own module declares, so a field added there
        // needs no change here. The two skill windows below work the same way.
        this.heroGeneralBrigadeMake.load(params);
    }
    openHeroGeneralActiveSkillInfo(params: ActiveSkillParams): void {
        this.heroGeneralActiveSkillInfo.load(params);
    }
    openHeroGeneralPassiveSkillInfo(params: PassiveSkillParams): void {
        this.heroGeneralPassiveSkillInfo.load(params);
    }

    // ---- tactics

    openHeroTacticsEntrance(heroId: number): void {
        // This window and the next two get the bare id, not an object.
        this._heroTacticsEntrance.load(heroId);
    }
    opeHeroTacticsDesc(heroId: number): void {
        this.heroTacticsDesc.load(heroId);
    }
    openHeroTacticsReset(heroId: number): void {
        this.heroTacticsReset.load(heroId);
    }
    openHeroTacticsInfo(heroId: number, tacticsId: number): void {
        // load takes a single argument, so the ids are packed together: 7 and 30 arrive as heroId
        // 7 and tacticsId 30.
        this.heroTacticsInfo.load({ heroId, tacticsId });
    }
    /** Without `other` the player's own hero: his tactics are in his record. */
    openHeroSelectTacticsInfo(heroId: number, other: HeroTactics | null = null): void {
        // The default also applies when undefined is passed, so the window gets an explicit null
        // and not a missing value.
        this.heroSelectTacticsInfo.load({ heroId, other });
    }

    // ---- awakening

    openHeroAwakeInfo(info: readonly string[], heroId: number, power: string): void {
        // power is passed on as the text it came as, neither parsed nor formatted. info is the
        // caller's own array, not a copy, so a later change by the caller would reach whatever
        // load keeps of it.
        this._heroAwakeInfo.load({ info, heroId, power });
    }
}
