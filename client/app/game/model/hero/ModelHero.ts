import { FW } from '#framework/FW';
import type {
    CmdEquip,
    CmdHero,
    CmdHeroSkillInfo,
    CmdHeroStrategyInfo,
    CmdHeroWorld,
    CmdPveHeroInfo,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { equipType } from '#app/generated/refGen/RefEnum';
import { RequestHeroCompose } from '#app/generated/requestMsg/RequestHeroMsg';
import { GoodsType } from '#app/ref/goodsRules';
import { Needs, SkillType } from '#app/ref/skillRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { powerWith } from '#app/game/model/world/garrisonRules';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { canHeroLevelUp, canHeroSkillsRise, canHeroSoldiersRise, canHeroStarUp } from '#app/game/redDot/canGrow';
import { byPower, heroPartId, IN_BATTLE, inDisplayOrder, LIGHT_WORK, talentsIn } from './heroRules';
import { bondOf, lackingFor, hasStudied, isSlotOpen, type MoreSlots, skillIn, slotsWith } from './heroSkillRules';
import { bornWith } from './refundRules';
import { generalsFor, NO_GENERALS, type Generals, whyNoGenerals } from './secondGeneralRules';
import { tacticsGradeInWords, tacticsInWords, type TacticsPart } from './tacticsInWords';

type HeroRow = RefRows['hero'];
type Condition = RefRows['skill']['learnConditions'][number];

/** By `Needs` and by `Person`. */
const ATTRIBUTES = ['', '', '武力', '智力', '魅力', '统帅'];
const PERSONS = ['', '男性英雄', '女性英雄', '参谋', '军事', '全能', '军事或全能', '军事或参谋', '参谋或全能'];

/** What keeps a hero from having second generals, in words. */
const NO_GENERALS_YET = {
    generalsClosed: '激活军衔特权-副将开启',
    generalsNeedStars: '英雄达到红星之后可任命副将',
    generalsNeedRank: '军衔等级不足',
};

/** Answers what screens ask about the player's heroes, from the server's records. */
export class ModelHero extends ModelBehavior {
    static override readonly __cname = 'ModelHero';
    /** The team of the defence line, as it was told last. */
    tlPveHero: readonly CmdPveHeroInfo[] = [];

    override afterEnterGame(): void {
        this.initPveHeroTeamInfo();
        DI.DIEvent.addEvent(DIEventType.pveFormationChange, this, this.refrestHeroList);
    }

    override exit(): void {
        DI.DIEvent.removeEvent(DIEventType.pveFormationChange, this, this.refrestHeroList);
        this.initPveHeroTeamInfo();
    }

    /** Empty until the defence line tells. */
    initPveHeroTeamInfo(): void {
        this.tlPveHero = [];
    }
    refrestHeroList(team?: readonly CmdPveHeroInfo[]): void {
        if (team) this.tlPveHero = team;
    }

    // ---- who there is

    /** The player's heroes of a type, and those whom he could have; 0 for all. */
    getTlHeroInfoByType(type = 0): { tlCmdHero: readonly CmdHero[]; tlNotHero: readonly HeroRow[] } {
        return { tlCmdHero: this.getTlCmdHeroByType(type), tlNotHero: this.getTlNotHeroByType(type) };
    }

    getTlCmdHeroByType(type = 0): readonly CmdHero[] {
        const heroes = this.getTlcmdHeroAfterSort();
        return type ? heroes.filter(({ resId }) => this.rowOf(resId)?.type === type) : heroes;
    }

    /** First those whose fragments suffice, then the best. */
    getTlNotHeroByType(type = 0): readonly HeroRow[] {
        const waiting = new Set<HeroRow>();
        const rows = DI.Ref.RefMgrhero.getRefAll().filter((row) => {
            if ((type && row.type !== type) || row.ignore || DI.CacheMgr.getCmdHero(row.resId)) return false;
            if (this.checkHeroCanActive(row.resId)) waiting.add(row);
            return true;
        });
        return rows.toSorted(
            (a, b) => Number(waiting.has(b)) - Number(waiting.has(a)) || b.quality - a.quality || a.resId - b.resId,
        );
    }

    getTlcmdHeroAfterSort(): readonly CmdHero[] {
        return inDisplayOrder(DI.CacheMgr.getTlCmdHero(), (heroId) => this.checkIsHeroInTeam(heroId));
    }

    private rowOf(heroId: number): HeroRow | undefined {
        return DI.Ref.RefMgrhero.getRef('resId', heroId);
    }

    /** What he was born with, and what an awakening adds, in words. */
    getTalents(heroId: number): { born: readonly string[]; awakened: readonly string[] } {
        const { born, awakened } = talentsIn(DI.ModelMgr.ModelServer.serverSeasons, this.rowOf(heroId)!);
        return { born: born.texts, awakened: awakened.texts };
    }

    /** Whether it is a limited hero. */
    isPayHero(heroId: number): boolean {
        return this.rowOf(heroId)?.isPayRedHero === 1;
    }

    checkHeroCanActive(heroId: number): boolean {
        const row = this.rowOf(heroId);
        if (!row || row.ignore || DI.CacheMgr.getCmdHero(heroId)) return false;
        return this.getFragmentNumber(heroId) >= this.getComposeNumber(heroId);
    }
    /** The hero's fragments that the player has. */
    getFragmentNumber(heroId: number): number {
        return DI.CacheMgr.getCmdFragment(heroPartId(heroId, GoodsType.heroFragment, DI.Ref))?.number ?? 0;
    }
    /** Those that make the hero. */
    getComposeNumber(heroId: number): number {
        return DI.Ref.RefMgrheroQuality.getRef('quality', this.rowOf(heroId)!.quality)!.compose;
    }

    /** Makes a hero of his fragments, and presents him. */
    async requestHeroCompose(heroId: number): Promise<void> {
        const fragmentId = heroPartId(heroId, GoodsType.heroFragment, DI.Ref);
        if (await this.ask(RequestHeroCompose, { fragmentId })) DI.CtrlMgr.CtrlDormancy.getNewHero([heroId]);
    }

    checkHeroEvoluteState(heroId: number): boolean {
        const hero = DI.CacheMgr.getCmdHero(heroId);
        const row = this.rowOf(heroId);
        if (!hero || hero.evolute || !row?.evoluteTanlentDesc.length) return false;
        const isSeason = DI.ModelMgr.ModelServer.serverSeasons >= (row.evoluteOpenSeason ?? 1);
        return isSeason && !!DI.CacheMgr.getCmdAwake(heroPartId(heroId, GoodsType.heroAwake, DI.Ref))?.number;
    }

    // ---- where he is

    private worldOf(heroId: number): CmdHeroWorld | undefined {
        return DI.ModelMgr.ModelMainWorldCity.getCmdHeroWorld(heroId);
    }

    checkIsHeroInTeam(heroId: number): boolean {
        return this.worldOf(heroId)?.formationIndex === 1;
    }

    /** 0 in peace; anything else is a fight. */
    getHeroCityState(hero: CmdHero | null): number {
        const world = hero && this.worldOf(hero.resId);
        if (!world) return 0;
        if (world.produceType === IN_BATTLE) return 1;
        return DI.CacheMgr.getCmdWorldCity(world.cityId ?? 0)?.state ?? 0;
    }

    /** Whether he marches, fights or has hard work. */
    checkIsHeroAway(hero: CmdHero): boolean {
        return (
            this.getHeroCityState(hero) !== 0 ||
            (this.worldOf(hero.resId)?.produceType ?? 0) > LIGHT_WORK ||
            DI.ModelMgr.ModelMarch.checkIsSelfHeroInMarch(hero)
        );
    }

    /** Whether he can't be sent anywhere now. Without soldiers in the barracks nobody can. */
    checkIsHeroBusy(hero: CmdHero): boolean {
        const { subBuildingTrain } = DI.ModelMgr.ModelBuilding;
        return (
            this.checkIsHeroAway(hero) ||
            subBuildingTrain.getFrontSoldierNum() + subBuildingTrain.getBehindSoldierNum() < 1
        );
    }

    /** The leaders of march teams, or of those in a city. */
    getFormationHero(cityId?: number): readonly CmdHero[] {
        return this.getTlcmdHeroAfterSort().filter(
            ({ resId }) => this.checkIsHeroInTeam(resId) && (!cityId || this.worldOf(resId)!.cityId === cityId),
        );
    }
    /** Those of them who are free, the strongest first. */
    getOccupidHeroList(): readonly CmdHero[] {
        return this.getFormationHero()
            .filter((hero) => !this.checkIsHeroBusy(hero))
            .toSorted(byPower);
    }

    // ---- his soldiers

    /** The soldiers with him, and those whom he could lead. */
    getHeroSoldierNumberAndArmyNumber(hero: CmdHero): { number: number; armyNuber: number } {
        const { firstSoldierNumber = 0, secondSoldierNumber = 0 } = this.worldOf(hero.resId) ?? {};
        const armyNuber = hero.cmdHeroSoldierInfo.reduce((sum, { armyNumber }) => sum + armyNumber, 0);
        return { number: firstSoldierNumber + secondSoldierNumber, armyNuber };
    }
    /** What he is worth with the soldiers whom he has now. */
    getPowerNow(hero: CmdHero): number {
        const { number, armyNuber } = this.getHeroSoldierNumberAndArmyNumber(hero);
        return armyNuber ? powerWith(number / armyNuber, Number(hero.infactPower)) : 0;
    }
    hadSoldier(hero: CmdHero): boolean {
        return this.getHeroSoldierNumberAndArmyNumber(hero).number > 0;
    }

    /** Whether soldiers are missing who wait in the barracks. */
    checkIsNeedAddSoldier(hero: CmdHero | null): boolean {
        const { firstSoldierNumber = 0, secondSoldierNumber = 0 } = (hero && this.worldOf(hero.resId)) ?? {};
        const { subBuildingTrain } = DI.ModelMgr.ModelBuilding;
        return !!hero?.cmdHeroSoldierInfo.some(
            ({ resId, armyNumber }, row) =>
                (row ? secondSoldierNumber : firstSoldierNumber) < armyNumber &&
                subBuildingTrain.getSoldierNumber(resId) > 0,
        );
    }

    // ---- skills

    /** The slots of a type, in their order; `isOpenOnly`: without those that are closed to this hero. */
    getTlHeroSkillInfo(hero: CmdHero, type: SkillType, isOpenOnly = true): readonly CmdHeroSkillInfo[] {
        const slots = slotsWith(hero, type);
        return isOpenOnly ? slots.filter((slot) => this.isSkillSlotOpen(hero, type, slot)) : slots;
    }
    isSkillSlotOpen(hero: CmdHero, type: SkillType, slot: CmdHeroSkillInfo): boolean {
        return isSlotOpen(hero, type, slot, this.moreSlots, DI.Ref);
    }
    /** Whether the hero learned it, and could forget it: what he came with stays. */
    isSkillLearned(heroId: number, commonId: number): boolean {
        return !bornWith(heroId, DI.Ref).includes(commonId);
    }
    private get moreSlots(): MoreSlots {
        return {
            hasSixth: DI.ModelMgr.ModelServer.serverSeasons > 1 && DI.CtrlMgr.CtrlMilitaryRank.hasSixthSkill,
            hasStudied: hasStudied(DI.CacheMgr.getTlCmdTech(), DI.Ref),
        };
    }

    /** The skills in these slots; 0 for an empty one. */
    getTlSkills(hero: CmdHero, type: SkillType, isOpenOnly = true): number[] {
        return this.getTlHeroSkillInfo(hero, type, isOpenOnly).map(skillIn);
    }

    /** Whether a skill does something for the hero: what heroes can only do together takes them all. */
    checkHeroSkillActive(heroId: number, skillId: number): boolean {
        const skill = DI.Ref.RefMgrskill.getRef('resId', skillId);
        if (skill?.type !== SkillType.bond) return true;
        return bondOf(heroId, DI.Ref).every((id) => DI.CacheMgr.getCmdHero(id));
    }

    /** Who is born with a skill. */
    getTlHeroResIdBySkillId(commonId: number): number[] {
        const heroes = DI.Ref.RefMgrhero.getRefAll().filter(
            ({ ignore, skills, firstSkills, secondSkills, assistSkills }) =>
                !ignore && [skills, firstSkills, secondSkills, assistSkills].some((ids) => ids.includes(commonId)),
        );
        return heroes.map(({ resId }) => resId);
    }

    /** Whether a hero can be taught something, and what it asks of his attributes. */
    getSkillLearnInfo(learnConditions: readonly Condition[], heroId?: number): { canLearn: boolean; showStr: string } {
        const hero = heroId && DI.CacheMgr.getCmdHero(heroId);
        const ofAttributes = learnConditions.filter(({ type }) => type !== Needs.person);
        return {
            canLearn: !!hero && !lackingFor(hero, { learnConditions }, DI.Ref).length,
            showStr: ofAttributes.map(({ type, value }) => `${FW.G_W(ATTRIBUTES[type]!)}≥${value}`).join(' '),
        };
    }
    /** Whom alone it can be taught. */
    getSkillTypeConditionInfo({ value }: Condition): string {
        return FW.G_W(PERSONS[value] ?? '');
    }

    /** -1: black gold heroes without a bond are told apart from others without one, who have 0. */
    getCombineSkillId(heroId: number): number {
        const [bond] = DI.Ref.RefMgrheroFetters.getTlRef('resId', heroId) ?? [];
        return bond?.skillId ?? (this.rowOf(heroId)?.quality === 5 ? -1 : 0);
    }

    // ---- titles and equipment

    /** Whether the player owns a title that is still valid. */
    checkIsTitleActive(titleId: number): boolean {
        const title = DI.CacheMgr.getCmdTitle(titleId);
        return !!title && title.endTime > TimeUtil.now();
    }
    /** Whether a valid title lies about that nobody wears. */
    checkCanWearTitle(): boolean {
        return DI.CacheMgr.getTlCmdTitle().some(({ resId, heroId }) => !heroId && this.checkIsTitleActive(resId));
    }

    /** What the player could have worn there: forged pieces, whoever wears them. */
    getTlEquipByPartType(type: equipType): readonly CmdEquip[] {
        const { RefMgrequip } = DI.Ref;
        return DI.CacheMgr.getTlCmdEquip().filter(
            ({ resId, quality }) => quality > 0 && RefMgrequip.getRef('resId', resId)?.type === type,
        );
    }

    // ---- second generals

    isOpenHeroGeneralCondition(hero: CmdHero): boolean {
        return DI.ModelMgr.ModelServer.serverSeasons > 1 && !this.whyNoGenerals(hero);
    }

    /** The player reads why not; with `showTip` false only when he lacks the privilege. */
    checkIsOpenSecondGenera(heroId: number, showTip = true): boolean {
        const reason = this.whyNoGenerals(DI.CacheMgr.getCmdHero(heroId));
        if (reason && (showTip || reason === 'generalsClosed')) DI.showTip(FW.G_W(NO_GENERALS_YET[reason]));
        return !reason;
    }

    private whyNoGenerals(hero?: CmdHero) {
        const rank = Number(DI.ModelMgr.ModelRole.getPropertyByKey('militaryRank'));
        return whyNoGenerals(hero?.grade ?? 0, rank, DI.CtrlMgr.CtrlMilitaryRank, DI.Ref);
    }

    checkHeroGeneralBrigade(heroId: number): Generals {
        const hero = DI.CacheMgr.getCmdHero(heroId);
        if (!hero || !this.isOpenHeroGeneralCondition(hero)) return NO_GENERALS;
        return generalsFor(hero, this.getTlcmdHeroAfterSort(), (id) => this.checkIsHeroInTeam(id), DI.Ref);
    }

    // ---- badges

    /** Whether the list marks the hero: he can join, or a member of a march team can grow. */
    checkHeroRed(heroId: number): boolean {
        if (this.checkHeroCanActive(heroId)) return true;
        if (!this.checkIsHeroInTeam(heroId)) return false;
        return (
            this.checkHeroAttributeRed(heroId) ||
            this.checkHeroStarUpRed(heroId) ||
            this.checkHeroSkillRed(heroId) ||
            this.checkHeroSoldierRed(heroId) ||
            this.checkHeroGeneralRed(heroId)
        );
    }
    checkHeroAttributeRed(heroId: number): boolean {
        return canHeroLevelUp(heroId);
    }
    checkHeroStarUpRed(heroId: number): boolean {
        return canHeroStarUp(heroId);
    }
    /** Somebody could lead his front or his rear. */
    checkHeroGeneralRed(heroId: number): boolean {
        const [front, , rear] = this.checkHeroGeneralBrigade(heroId);
        return !!front || !!rear;
    }
    checkHeroSoldierRed(heroId: number): boolean {
        return canHeroSoldiersRise(heroId);
    }
    /** The slots that a privilege adds count among the others. */
    checkHeroSkillRed(heroId: number): boolean {
        return canHeroSkillsRise(heroId);
    }

    // ---- tactics

    /** The tactic that a hero uses. */
    getHeroTacticsStrategyInfo(heroId: number): CmdHeroStrategyInfo | undefined {
        return DI.CacheMgr.getCmdHero(heroId)?.tlCmdHeroStrategyInfo.find(({ select }) => select);
    }

    getHeroTacticsRefByLevel(id: number, level: number): RefRows['strategy'] | undefined {
        return DI.Ref.RefMgrstrategy.getRef(['id', 'level'], id, level);
    }

    getHeroTacticsIconRes(id: number, grade: number): string {
        return DI.Ref.RefMgrstrategyGrade.getRef(['id', 'grade'], id, grade)?.icon ?? '';
    }

    getHeroTacticsColorText(grade: number): string {
        return CommonUtils.getHeroTacticsColorNameStr(grade);
    }

    formatHeroTacticsDesc(row: RefRows['strategy'], part: TacticsPart): string {
        return tacticsInWords(row, part, DI.Ref);
    }
    formatHeroTacticsGradeDesc(id: number, grade: number): string {
        const row = DI.Ref.RefMgrstrategyGrade.getRef(['id', 'grade'], id, grade);
        return row ? tacticsGradeInWords(row, DI.Ref) : '';
    }
}
