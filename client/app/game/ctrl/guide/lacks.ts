/*
 * Turns a condition that a task or rank asks for into what keeps the player from meeting it now,
 * or undefined when he can go to work. lackFor takes the first condition and picks its check from
 * LACKS; the checks look at prices, rank limits and clocks in the live models and keep nothing
 * between calls. Checks may lead back into lackFor, as a rank limit asks about the next rank and
 * that rank about its own tasks. canMend then follows the result through `first` to tell whether
 * he can act himself or only wait.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition, itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import { COMMON, recruitCost } from '#app/game/ctrl/heroZhaomu/recruitCost';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { trainingCost } from '#app/game/model/mainCity/trainRules';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import { LevelUpType } from '#app/game/model/tech/ModelTech';
import { canHeroSkillsRise } from '#app/game/redDot/canGrow';
import { type Goods, GoodsType, goodsType } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { itemWith } from './sources';
import { BARRACKS, idleBarracks, openBarracks, ownsClock, SOON, timeLeft } from './steps/barracks';

export type Condition = RefRows['pieceTask']['completeCondition'][number];
/**
 * lackFor fills in a number of 1 where a row has none, so the checks in LACKS can count on it.
 */
type Asked = Required<Condition>;

/** What keeps the player from something for now. With nothing but words he can only wait. */
export interface Lack {
    /** What he reads, as "士兵还要16分钟". */
    readonly words: string;
    /** Goods of which he needs more. */
    readonly goods?: number;
    /** His rank has to allow more. */
    readonly limit?: { readonly field: keyof MilitaryInfos; readonly amount: number };
    /** What has to be done before. */
    readonly first?: Condition;
    /** Where he sees how it goes on without him. */
    readonly place?: RefRows['goto']['key'];
}

/** Taps on the bank that nobody minds. */
const FEW_TAPS = 40;
/** Fewer levels, and fewer soldiers, aren't worth the way. */
const FEW_LEVELS = 40;
const FEW_SOLDIERS = 100;
/**
 * Only the type matters here: the check for militaryRank reads neither subType nor number.
 */
const NEXT_RANK: Condition = { type: enumCondition.militaryRank, subType: 0, number: 1 };

const earning = () => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();
/**
 * No reminder at all and one with number 0 both count as no.
 */
const remindsOf = (type: CmdRemindType): boolean => !!DI.CacheMgr.getCmdRemind(type)?.number;

// ---- goods, gold and time

const moreOf = (goods: number): Lack => ({
    words: StringUtil.format(FW.G_W('还缺{0}'), DI.Ref.getRefNameById(goods)),
    goods,
});

/**
 * Takes milliseconds, while the text is made from seconds. The result has neither goods, limit nor
 * first, so canMend answers false for it.
 */
const wait = (what: string, ms: number, place: Lack['place']): Lack => ({
    words: StringUtil.format(FW.G_W('{0}还要{1}'), FW.G_W(what), TimeUtil.roughly(ms / 1000)),
    place,
});

/** Gold that he can't collect with a few taps comes by itself. */
export function lackOfGold(price: number | string): Lack | undefined {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    const missing = Number(DI.ModelMgr.ModelRole.getGoldDiffer(price));
    if (missing <= 0) return undefined;
    // What the buildings already hold is his for the taking, so it shortens the wait below.
    const waiting = earning().reduce((sum, { resId }) => sum + subBuildingProduce.getBuildCollect(resId), 0);
    // An item that turns into gold helps at once, so this has to come before any talk of waiting.
    if (itemWith(roleProperty.gold)) return moreOf(roleProperty.gold);
    // With 10000 missing, 2000 ready in the buildings and 50 a tap at the bank, 40 taps bring 2000
    // and 6000 are left to wait for.
    const rest = missing - waiting - FEW_TAPS * subBuildingProduce.getBankCollect();
    const income = Number(subBuildingProduce.getAllBuildProduce());
    // Income counts per second: 6000 at 10 a second give 600000 ms, ten minutes. Without income
    // the division would have no end to tell, so then, as when nothing is left to wait for, gold
    // is named as goods that he can go and get.
    return rest > 0 && income ? wait('钞票', (1000 * rest) / income, 'collectMoney') : moreOf(roleProperty.gold);
}

/**
 * All goods of a price are needed, and only the first that is short gets told. A price that is
 * undefined or empty lacks nothing.
 */
function lackOf(price: readonly Goods[] = []): Lack | undefined {
    const short = price.find((goods) => !DI.ModelMgr.ModelRole.isItemOKByRef(goods));
    if (!short) return undefined;
    return short.resId === roleProperty.gold ? lackOfGold(short.number) : moreOf(short.resId);
}

/** What is missing for the first of several things that would all do; nothing when he can pay for one. */
function lackForAny(prices: readonly (readonly Goods[] | undefined)[]): Lack | undefined {
    // Within one price everything is needed; among the prices one is enough. An undefined price
    // counts as paid, and so does an empty list of prices, since lacks[0] is undefined then.
    // Callers drop rows beforehand where that would be wrong, and sort the prices so that the
    // first is the one worth naming.
    const lacks = prices.map((price) => lackOf(price));
    return lacks.includes(undefined) ? undefined : lacks[0];
}

/** What his rank doesn't allow yet, or what he lacks to raise it. */
function limited(field: keyof MilitaryInfos, amount: number): Lack | undefined {
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    if (Number(CtrlMilitaryRank.MilitaryInfos[field]) >= amount) return undefined;
    const privilege = CtrlMilitaryRank.privilegeFor(field);
    // A privilege that lifts this limit goes before the next rank. Either way the result is what
    // hinders that step, not the limit itself.
    const lack = privilege ? lackOfGold(privilege.consume) : lackFor([NEXT_RANK]);
    const words = StringUtil.format(FW.G_W('{0}以后才行'), CtrlMilitaryRank.wayTo(field, amount));
    // So `limit` is set only when nothing hinders the step: he can pay for the privilege or work
    // on his rank right now. canMend and the callers that look at `limit` build on that.
    return lack ?? { words, limit: { field, amount } };
}

// ---- buildings

/** Lots for buildings that earn, of one type or of all. */
function freeLots(type?: number) {
    const { ModelBuilding } = DI.ModelMgr;
    // A building earns when its row has a time; the lots themselves only know their type.
    const types = new Set(DI.Ref.RefMgrbuilding.getRefAll().flatMap((row) => (row.time ? row.type : [])));
    return DI.Ref.RefMgrbuildingLot.getRefAll().filter(
        (lot) => (type ? lot.type === type : types.has(lot.type)) && !ModelBuilding.getBuildingIdFromLot(lot.id),
    );
}

function lackToBuild(type?: number): Lack | undefined {
    const { ModelBuilding } = DI.ModelMgr;
    const free = freeLots(type);
    // An unlocked lot costs nothing, so a single one among the free lots makes `closed` undefined.
    const closed = lackForAny(free.map(({ id, consume }) => (ModelBuilding.checkLotIsUnlock(id) ? [] : consume)));
    const hasSome = free.some(({ id }) => ModelBuilding.subBuildingProduce.getLotTlAllSameTypeBuilding(id).length);
    // With no free lot there is nothing to build, and `closed` is undefined as well, so he isn't
    // held up here.
    if (closed || hasSome || !free.length) return closed;
    const rows = DI.Ref.RefMgrbuilding.getRefAll().filter((row) => row.time && row.type === free[0]!.type);
    // A lot is open but he has no building to put there: he needs fragments of the first one of
    // that type that he doesn't own. If he owns them all, nothing is missing.
    const wanted = rows.find(({ resId }) => !DI.CacheMgr.getCmdBuilding(resId));
    return wanted && moreOf(wanted.resId + DI.Ref.RefMgridConfig.getRef('key', 'buildFragment').fragmentFormula);
}

/** Gold for the next levels of the one that needs least of it, among those below a level. */
function lackToRaise(level: number): Lack | undefined {
    const below = earning().filter((one) => one.level < level);
    if (!below.length) return undefined;
    // For a given level the highest one below it has the shortest way; without an end the lowest
    // one is taken. With buildings at 30, 75 and 120, level 100 starts from 75 and Infinity from
    // 30.
    const from = (level < Infinity ? Math.max : Math.min)(...below.map((one) => one.level));
    const limit = limited('maxBuildingLevel', from + 1);
    if (limit) return limit;
    // From 75 towards 100 with a rank that allows 90, this is min(100, 115, 90) = 90, so the
    // levels 76 to 90 are added up. The rank's limit has to be checked before, or the range could
    // be empty and cost nothing.
    const to = Math.min(level, from + FEW_LEVELS, DI.CtrlMgr.CtrlMilitaryRank.maxBuildingLevel);
    const next = DI.Ref.RefMgrbuildingLevel.getRefAll().filter((row) => row.level > from && row.level <= to);
    return lackOfGold(next.reduce((sum, { consume }) => sum + Number(consume), 0));
}

// ---- heroes

const heroes = (): readonly CmdHero[] => DI.CacheMgr.getTlCmdHero();
const fragmentsOf = (heroId: number): number => heroPartId(heroId, GoodsType.heroFragment, DI.Ref);

/** So many kinds of soldiers, those who lack least first, each under the hero who has brought it furthest; without those who are there. */
export function soldiersToRaise(number: number, target: number) {
    // `row` is the soldiers' place in their hero's own list, taken before sorting mixes the
    // heroes.
    const all = heroes()
        .flatMap(({ resId: heroId, cmdHeroSoldierInfo }) =>
            cmdHeroSoldierInfo.map(({ resId, grade }, row) => ({ resId, heroId, row, grade })),
        )
        .toSorted((a, b) => b.grade - a.grade);
    // Sorted by grade, the first entry of a kind is its best, so later ones of the same kind can
    // go.
    const kinds = all.filter(({ resId }, i) => all.findIndex((one) => one.resId === resId) === i);
    // Cut first, then filter: kinds that are there already use up places. For 3 kinds at grade 5
    // with best grades 6, 5, 4 and 2, only the one at 4 is left to raise.
    return kinds.slice(0, number).filter(({ grade }) => grade < target);
}

function lackToRecruit(): Lack | undefined {
    const { row, ticketId, needed } = recruitCost(COMMON);
    // Two prices, either of which will do: tickets, or the currency of the row.
    return lackForAny([[{ resId: ticketId, number: needed }], [{ resId: row.priceType, number: row.priceValue }]]);
}

/**
 * The heroes asked for go into `first`, so canMend goes on to ask whether he can recruit.
 */
const tooFewHeroes = (number: number): Lack | undefined =>
    heroes().length < number
        ? {
              words: StringUtil.format(FW.G_W('先招满{0}名英雄'), number),
              first: { type: enumCondition.heroes, subType: 0, number },
          }
        : undefined;

// ---- the army

function lackToTrain(soldiers = FEW_SOLDIERS): Lack | undefined {
    const open = openBarracks(BARRACKS);
    if (!open.length) {
        // Any barracks would do; the first lot stands for them and becomes the step to take
        // before.
        const [lot] = BARRACKS;
        return { words: FW.G_W('兵营还没解锁'), first: { type: enumCondition.lotOpen, subType: lot!, number: 1 } };
    }
    if (idleBarracks(BARRACKS)) return lackOf([{ resId: roleProperty.supplies, number: trainingCost(soldiers) }]);
    const times = open.map(timeLeft).filter((ms) => ms > 0);
    // None is idle and none is training, so the soldiers who are ready have to leave first.
    if (!times.length) return { words: FW.G_W('兵营满了，先给队伍补兵'), place: 'world' };
    const left = Math.min(...times);
    // With a clock he can hurry 16 minutes, so nothing holds him up; for 45 seconds, less than
    // SOON, he is told to wait even if he owns one.
    return ownsClock() && left > SOON ? undefined : wait('士兵', left, 'armyCamp');
}

/** Somebody who can lead soldiers is at home, and has some or can have them. */
function lackToMarch(): Lack | undefined {
    const { ModelHero, ModelMarch } = DI.ModelMgr;
    const teams = ModelHero.getFormationHero();
    const free = teams.filter((hero) => !ModelHero.checkIsHeroAway(hero));
    // Without any formation yet nobody can be away, and all heroes are looked at further down.
    if (teams.length && !free.length) {
        const arrivals = ModelMarch.getSelfTlCmdMarch().map(({ endTime }) => endTime - TimeUtil.now());
        return arrivals.length
            ? wait('队伍', Math.min(...arrivals), 'marchSpeed')
            : { words: FW.G_W('队伍都在外面，等他们回来'), place: 'world' };
    }
    const { value: least } = DI.Ref.RefMgrgameConfig.getRef('key', 'marchSoldierLimit');
    // The limit is in thousandths: an army of 500 with a limit of 300 needs 150, so a hero with 40
    // lacks 110. lackFor has made sure that there is a hero, or the minimum below would be
    // Infinity.
    const missing = (teams.length ? free : heroes()).map((hero) => {
        const { number, armyNuber } = ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
        return Math.ceil((armyNuber * least) / 1000) - number;
    });
    const { subBuildingTrain } = DI.ModelMgr.ModelBuilding;
    const reserve = subBuildingTrain.getFrontSoldierNum() + subBuildingTrain.getBehindSoldierNum();
    // The hero who lacks least decides, and soldiers in reserve can fill him up: 110 missing less
    // 60 in reserve leaves 50 to train.
    const number = Math.min(...missing) - reserve;
    if (number <= 0) return undefined;
    const first = { type: enumCondition.trained, subType: 0, number };
    // Even when nothing hinders the training it still has to be done, so this doesn't end in
    // undefined.
    return lackToTrain(number) ?? { words: FW.G_W('士兵太少，先去训练'), first };
}

// ---- by what tasks and ranks ask for

const LACKS: { readonly [Kind in enumCondition]?: (asked: Asked) => Lack | undefined } = {
    // The rank's limit comes first, as gold wouldn't help against it. The reminder tells that the
    // next level can be had.
    [enumCondition.gunLevel]: ({ number }) =>
        limited('maxPveWeaponLevel', number) ??
        (remindsOf(CmdRemindType.pve_weapon) ? undefined : moreOf(roleProperty.gold)),
    [enumCondition.boxes]: lackOfBoxes,
    [enumCondition.openBox]: lackOfBoxes,

    // A hero who can be activated already makes recruiting needless.
    [enumCondition.heroes]: () =>
        DI.ModelMgr.ModelHero.getTlHeroInfoByType(0).tlNotHero.some(({ resId }) =>
            DI.ModelMgr.ModelHero.checkHeroCanActive(resId),
        )
            ? undefined
            : lackToRecruit(),
    [enumCondition.recruits]: lackToRecruit,
    // Here subType is the level and number how many heroes. One book of any kind is enough to go
    // on.
    [enumCondition.heroesAtLevel]: ({ number, subType }) => {
        const books = DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp)!;
        return (
            tooFewHeroes(number) ??
            limited('maxHeroLevel', subType) ??
            lackForAny(books.map(({ resId }) => [{ resId, number: 1 }]))
        );
    },
    [enumCondition.heroesAtGrade]: ({ number, subType }) => {
        const below = heroes().filter(({ grade }) => grade < subType);
        // The highest grade first, so that the lack told is that of the hero nearest to the goal.
        // Each needs both fragments and power; one hero who has both is enough.
        const prices = below
            .toSorted((a, b) => b.grade - a.grade)
            .map(({ resId, grade }) => {
                const next = DI.Ref.RefMgrheroStar.getRef('grade', grade + 1)!;
                return [
                    { resId: fragmentsOf(resId), number: next.expendHeroNumber },
                    { resId: roleProperty.power, number: next.number },
                ];
            });
        return tooFewHeroes(number) ?? limited('maxHeroStars', subType) ?? lackForAny(prices);
    },
    [enumCondition.soldiersAtGrade]: ({ number, subType }) => {
        const prices = soldiersToRaise(number, subType).map(
            ({ resId, grade }) => DI.Ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade + 1)?.consume,
        );
        return limited('military_rank_level_limit', subType) ?? lackForAny(prices);
    },
    [enumCondition.skillLevels]: () => {
        if (heroes().some(({ resId }) => canHeroSkillsRise(resId))) return undefined;
        const known = heroes().flatMap(({ tlCmdHeroSkillType }) =>
            tlCmdHeroSkillType.flatMap(({ tlCmdHeroSkillInfo }) => tlCmdHeroSkillInfo),
        );
        // The row's id is commonId plus the next level: 5000 at level 3 looks for 5004. Skills
        // without a row are dropped, as an undefined price would count as paid in lackForAny.
        const next = known.flatMap(({ commonId, level }) =>
            commonId ? (DI.Ref.RefMgrskill.getRef('resId', commonId + level + 1) ?? []) : [],
        );
        return lackForAny(next.map(({ consume }) => consume));
    },
    [enumCondition.decomposed]: () => {
        const [hero] = heroes();
        const hasSome = DI.CacheMgr.getTlCmdFragment().some(
            ({ resId, number }) => number && goodsType(resId) === GoodsType.heroFragment,
        );
        // Any hero's fragments would serve; those of the first are only an example to look for.
        return hasSome || !hero ? undefined : moreOf(fragmentsOf(hero.resId));
    },
    [enumCondition.explorations]: () => {
        const { ModelCityExploration: explorers } = DI.ModelMgr;
        const left = explorers.getHeroExplorationEndTime() - TimeUtil.now();
        if (explorers.isShowExplorationBtn()) return left > 0 ? wait('探险队', left, 'exploration') : undefined;
        // Only words: tomorrow can't be hurried, so canMend says no.
        return explorers.timesLeft ? undefined : { words: FW.G_W('今天的探险都走完了，明天再来') };
    },
    [enumCondition.cures]: () => {
        const next = DI.Ref.RefMgrcureAida.getRef('id', DI.ModelMgr.ModelChapterTask.cureTimes + 1);
        // When no further row exists there is no price to meet, and nothing is missing.
        const isThere = !next || DI.ModelMgr.ModelRole.isItemOKByRef(next.consume);
        return isThere ? undefined : { words: FW.G_W('走完这一篇，才有下一支药剂'), place: 'cureSecretary' };
    },

    [enumCondition.lotOpen]: ({ subType: lot }) =>
        DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot)
            ? undefined
            : lackOf(DI.Ref.RefMgrbuildingLot.getRef('id', lot)!.consume),
    [enumCondition.built]: ({ subType }) => lackToBuild(subType),
    [enumCondition.buildingsAtLevel]: ({ number, subType }) =>
        lackToRaise(subType) ?? (earning().length < number ? lackToBuild() : undefined),
    [enumCondition.collections]: () => {
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const all = earning().map(({ resId }) => resId);
        if (all.some((id) => subBuildingProduce.getBuildCollect(id) > 0)) return undefined;
        // Nothing can be collected yet, so the building closest to its next yield sets the wait.
        const times = all.map((id) => subBuildingProduce.getBuildPrg(id)).map(({ max, min }) => max - min);
        return times.length ? wait('下一笔收益', Math.min(...times), 'collectMoney') : lackToBuild();
    },
    // All that ever came counts: it is as if he had to pay what is left.
    [enumCondition.goldEarned]: ({ type }) => {
        const { ModelChapterTask, ModelRole } = DI.ModelMgr;
        const task = ModelChapterTask.findAskingFor(type);
        const reached = task && ModelChapterTask.getCmdTask(task.id)?.tlCmdTaskCondition[0]?.number;
        const left = (task?.completeCondition[0]!.number ?? 0) - (reached ?? 0);
        // With 10000 asked, 7500 reached and 4000 in hand, the price is 6500, so that the gold he
        // holds doesn't count towards the 2500 left.
        return lackOfGold(Number(ModelRole.CmdRole.gold) + left);
    },
    [enumCondition.goldRate]: () => (earning().length ? lackToRaise(Infinity) : lackToBuild()),
    [enumCondition.buildingsAtStar]: ({ subType }) => {
        const below = DI.CacheMgr.getTlCmdBuilding()
            .filter(({ star }) => star < subType)
            .toSorted((a, b) => b.star - a.star);
        const next = below.flatMap(
            ({ resId, star }) => DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], resId, star + 1) ?? [],
        );
        // Nothing below the star has a next one, so only another building can help.
        if (!next.length) return lackToBuild();
        return limited('maxBuildingStar', subType) ?? lackForAny(next.map(({ consume }) => consume));
    },
    [enumCondition.trained]: () => lackToTrain(),
    [enumCondition.researched]: () => {
        const { ModelChapterTask, ModelTech } = DI.ModelMgr;
        if (ModelChapterTask.isCureView()) return { words: FW.G_W('先治好秘书'), place: 'cureSecretary' };
        const running = ModelTech.getLevelingCmdTech();
        // Unlike with training, a clock settles it however short the rest is.
        if (running) return ownsClock() ? undefined : wait('研究', running.levelUpEndTime! - TimeUtil.now(), 'tech');
        const open = DI.Ref.RefMgrtech.getRefAll().filter(
            ({ resId }) => ModelTech.checkLevelUp(resId).levelUpType === LevelUpType.now,
        );
        const levelOf = (resId: number): number => ModelTech.getTechInfo(resId).level;
        return lackForAny(
            open.map(
                ({ resId }) => DI.Ref.RefMgrtechLevel.getRef(['resId', 'level'], resId, levelOf(resId) + 1)?.consume,
            ),
        );
    },
    [enumCondition.equipsMade]: () => {
        const { ModelEquip } = DI.ModelMgr;
        if (ModelEquip.hasToForge()) return undefined;
        const running = ModelEquip.getCountDownCmdEquip();
        if (running) return wait('锻造', (running.endTime ?? 0) - TimeUtil.now(), 'equipList');
        // Equipment without a record, or still at quality 0, can be made next.
        const open = DI.Ref.RefMgrequip.getTlRef('quality', 0)!.filter((row) => !ModelEquip.recordOf(row)?.quality);
        return lackForAny(open.map(({ resId }) => DI.Ref.RefMgrequipQuality.getRef('resId', resId + 1)?.consume));
    },

    [enumCondition.militaryRank]: () => {
        if (remindsOf(CmdRemindType.military)) return undefined;
        const lacks = DI.CtrlMgr.CtrlMilitaryRank.openTasks.map(({ completeCondition }) => lackFor(completeCondition));
        // One task that he can work on is enough. Otherwise a lack that he can mend goes before
        // one that only takes time, and with no open tasks the result is undefined.
        return lacks.includes(undefined) ? undefined : (lacks.find((lack) => lack && canMend(lack)) ?? lacks[0]);
    },
    [enumCondition.privileges]: () => {
        const { nextPrivilege } = DI.CtrlMgr.CtrlMilitaryRank;
        if (nextPrivilege) return lackOfGold(nextPrivilege.consume);
        return lackFor([NEXT_RANK]);
    },
    [enumCondition.marches]: lackToMarch,
    [enumCondition.cityBattles]: lackToMarch,
    [enumCondition.merit]: lackToMarch,
    [enumCondition.competes]: () =>
        remindsOf(CmdRemindType.compete) ? undefined : { words: FW.G_W('今天的挑战次数用完了，明天再来') },
};

/** What only heroes can do, or only for them. */
const FOR_HEROES: readonly enumCondition[] = [
    enumCondition.soldiersAtGrade,
    enumCondition.skillLevels,
    enumCondition.decomposed,
    enumCondition.explorations,
    enumCondition.marches,
    enumCondition.cityBattles,
    enumCondition.merit,
    enumCondition.competes,
    enumCondition.relicStage,
];

/**
 * Has to stay a function declaration: LACKS takes it as a value while the module loads, before
 * this line is reached, and a const would throw there.
 */
function lackOfBoxes(): Lack | undefined {
    const boxes = DI.Ref.RefMgrspecialBox.getRefAll();
    return lackForAny(boxes.map(({ resId }) => [{ resId, number: 1 }]));
}

/** What keeps the player from something that a task asks for; nothing when he can go to work. */
export function lackFor([asked]: readonly Condition[]): Lack | undefined {
    const { type, subType, number = 1 } = asked!;
    const nobody = FOR_HEROES.includes(type) ? tooFewHeroes(1) : undefined;
    // Heroes come first, as the checks for these types may count on having one. A type without an
    // entry in LACKS lacks nothing.
    return nobody ?? LACKS[type as enumCondition]?.({ type, subType, number });
}

/** Whether he can do something about it himself. */
export function canMend({ goods, first, limit }: Lack): boolean {
    if (!first) return !!goods || !!limit;
    // Follows the chain to its end: too few heroes leads to recruiting, which lacks tickets, which
    // are goods, so he can mend it. If the step before lacks nothing, he can take it at once.
    const lack = lackFor([first]);
    return !lack || canMend(lack);
}
