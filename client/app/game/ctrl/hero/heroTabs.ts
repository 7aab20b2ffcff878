import { DI } from '#app/controller/DI';
import { HeroGeneralBrigade } from './generals/TabHeroGeneralBrigade';
import { HeroAttribute } from './growth/TabHeroAttribute';
import { HeroSoldierGrade } from './growth/TabHeroSoldierGrade';
import { HeroTalent } from './growth/TabHeroTalent';
import { HeroUpStar } from './growth/TabHeroUpStar';
import type { HeroTabProxy } from './HeroTab';
import { HeroSkill } from './skills/TabHeroSkill';

export interface HeroPage {
    title: string;
    /** Its name is what the tutorial and the go-to rows wait for. Without one the page isn't open yet. */
    Tab?: (new () => HeroTabProxy) & { readonly __cname: string };
    /** Whether there is something to do. */
    hasBadge?: (heroId: number) => boolean;
    /** What the player reads instead while it is closed. */
    whyClosed?: () => string;
}

/** The pages of the hero's screen. Their order is given. */
export const heroTabs: readonly HeroPage[] = [
    { title: '属性', Tab: HeroAttribute, hasBadge: (heroId) => DI.ModelMgr.ModelHero.checkHeroAttributeRed(heroId) },
    { title: '天赋', Tab: HeroTalent },
    { title: '升星', Tab: HeroUpStar, hasBadge: (heroId) => DI.ModelMgr.ModelHero.checkHeroStarUpRed(heroId) },
    { title: '技能', Tab: HeroSkill, hasBadge: (heroId) => DI.ModelMgr.ModelHero.checkHeroSkillRed(heroId) },
    { title: '兵阶', Tab: HeroSoldierGrade, hasBadge: (heroId) => DI.ModelMgr.ModelHero.checkHeroSoldierRed(heroId) },
    {
        title: '副将',
        Tab: HeroGeneralBrigade,
        hasBadge: (heroId) => DI.ModelMgr.ModelHero.checkHeroGeneralRed(heroId),
        whyClosed: () => (DI.ModelMgr.ModelServer.serverSeasons > 1 ? '' : '赛季二开启！'),
    },
];
