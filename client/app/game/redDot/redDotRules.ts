/*
 * Decides how much there is to do for each kind of badge. `ModelRedDot` makes a `RedDotBase` of
 * each entry in `redDotRules` when the player enters the game, then calls the rules from its
 * timer; a number above 0 lights the badge. The rules take nothing, keep nothing and read the
 * models afresh at each call. Groups ask their children through `ModelRedDot`, so it doesn't
 * matter which was looked at first. `whenLit` holds what else happens when a badge comes on.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { CmdRemindType as Remind } from '#app/generated/netProto/CmdInterface';
import { boxTypeOf } from '#app/game/model/bag/bagRules';
import { stageOf } from '#app/game/model/canlendar/eventStage';
import { CHOICES } from '#app/game/model/activity/ModelActivity';
import type { Offer } from '#app/game/model/activity/offerRules';
import { ArenaState } from '#app/game/model/arena/arenaRules';
import { enumActivityOpen, enumCalendarActivityKey } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { canBuildingStarUp, canHeroLevelUp, canHeroSkillsRise, canHeroSoldiersRise, canHeroStarUp } from './canGrow';
import { RedDotType as Kind } from './RedDotType';

/** How much there is to do. */
type Rule = () => number;

/**
 * Asks the rule anew instead of reading the stored `number`, so a -1 that a screen wrote there
 * never gets into a sum. The floor of 0 keeps one child from cancelling another, and a kind
 * without a rule adds nothing. A group must not contain itself, even through others, or this would
 * never end.
 */
const numberOf = (kind: Kind): number => Math.max(0, DI.ModelMgr.ModelRedDot.getRD(kind)?.getNumber() ?? 0);
/** For a button behind which others wait. */
const all =
    (...kinds: Kind[]): Rule =>
    () =>
        kinds.reduce((sum, kind) => sum + numberOf(kind), 0);
/** What the server counts. */
const remind =
    (type: Remind): Rule =>
    () =>
        DI.ModelMgr.ModelRedDot.getCmdRemind(type)?.number ?? 0;
/** What waits in an offer; while it is new, a look at it. */
const orNew =
    (type: Remind, offer: Offer): Rule =>
    () =>
        remind(type)() || Number(DI.ModelMgr.ModelActivity.isNewRun(offer));
/** Nothing where the channel hides what it tells of. */
const unlessHidden =
    (keys: readonly string[], rule: Rule): Rule =>
    () =>
        keys.some((key) => DI.ModelMgr.ModelPublicData.isFuncHide(key)) ? 0 : rule();
/**
 * Gives 1 or 0, so a second hero who becomes ready while one already is changes nothing and isn't
 * told.
 */
const oneIf =
    (isSo: () => boolean): Rule =>
    () =>
        Number(isSo());

/**
 * These are functions because the table is built when the module loads, while the data has to be
 * that of the moment of the look.
 */
const ownHeroes = () => DI.CacheMgr.getTlCmdHero();
const allHeroes = () => DI.Ref.RefMgrhero.getRefAll();

const ownEquips = () => DI.CacheMgr.getTlCmdEquip();
/**
 * The forge is asked first, so while it is closed nobody goes through the equipment.
 */
const atForge = (isSo: () => boolean): Rule => oneIf(() => DI.ModelMgr.ModelEquip.isForgeOpen && isSo());

/**
 * Shared by the badge that a look puts out and by the effect that stays for as long as the fight
 * lasts.
 */
const isTournamentFought = (): boolean =>
    DI.ModelMgr.ModelTournament.isMillilyOpen && DI.ModelMgr.ModelTournament.isFighting;

/**
 * Kept apart from the table because the daily gift is added to it only under a condition, in
 * `RDWelfareAll`.
 */
const welfare = all(
    Kind.RDActFreeShop,
    Kind.RDActSuperFund,
    Kind.RDMonthCard,
    Kind.RDPermanentCard,
    Kind.RDSign,
    Kind.RDActivityDiamondConsume,
    Kind.RDActDiscountShop,
    Kind.RDActEndTreasure,
);

/** How each kind of badge is decided. One without a line is never lit: its feature adds it. */
export const redDotRules: { readonly [K in Kind]?: Rule } = {
    // The main screen's buttons, each for all that waits behind it.
    [Kind.RDBagAll]: all(Kind.RDBagItem),
    [Kind.RDMailAll]: all(Kind.RDMail, Kind.RDMailBattle),
    [Kind.RDBtnMore]: all(Kind.RDMail, Kind.RDMailBattle),
    [Kind.RDEquipAll]: all(Kind.RDEquipMake, Kind.RDEquipStrength, Kind.RDEquipBreak),
    [Kind.RDForceAll]: all(Kind.RDFORCE_BANDIT, Kind.RDFORCE_LEADER, Kind.RDFORCE_STORAGE),
    [Kind.RDPveAll]: all(Kind.RDPveHang, Kind.RDPveGunLvUp),
    [Kind.RDPveBoxAll]: all(Kind.RDPveBox, Kind.RDPveBoxNum),
    [Kind.RDCorpseAll]: all(Kind.RDCorpseInvasion, Kind.RDHeroRelic, Kind.RDTournamentSignUp),
    [Kind.RDTournamentAll]: all(
        Kind.RDTournament,
        Kind.RDTournamentSignUp,
        Kind.RDTournamentWorship,
        Kind.RDTournamentWatch,
    ),
    [Kind.RDBountyAll]: all(Kind.RDBountyReward, Kind.RDBountyTask, Kind.RDBountyTaskWeek, Kind.RDBountyTaskSeason),
    [Kind.RDBtnCanlendarAll]: all(
        Kind.RDForceCitySalaryInfo,
        Kind.RDBtnCanlendarFirstEventOpen,
        Kind.RDCaptialWarNotice,
        Kind.RDTournamentNotice,
    ),
    [Kind.RDActAll]: all(
        Kind.RDActContinuityGift,
        Kind.RDActContinuityGiftNew,
        Kind.RDActSingleRecharge,
        Kind.RDActTotalRecharge,
        Kind.RDActSelfSelectGift,
        Kind.RDActWorldEndTreasure,
    ),
    [Kind.RDActContinuityGiftAll]: all(Kind.RDActContinuityGift, Kind.RDActContinuityGiftNew),
    // Servers without the daily gift count it all the same.
    [Kind.RDWelfareAll]: () => {
        // Asked at each look, so the sum follows when the activity opens or closes. With 4 daily
        // gifts and 1 sign reward it gives 5 while open and 1 while closed.
        const isOpen = DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.dailyGift);
        return welfare() + (isOpen ? numberOf(Kind.RDActDailyGift) : 0);
    },

    // What the server counts.
    [Kind.RDMail]: remind(Remind.mail),
    [Kind.RDMailBattle]: remind(Remind.mail_battle),
    [Kind.RDHeroAuction]: remind(Remind.hero_auction),
    [Kind.RDHeroComing]: remind(Remind.hero_coming),
    [Kind.RDDormancy]: remind(Remind.drawcard_guide),
    [Kind.RDHeroZhaomu]: remind(Remind.drawcard),
    [Kind.RDMilitary]: remind(Remind.military),
    [Kind.RDAchievement]: remind(Remind.achievement_reward),
    [Kind.RDShopResource]: remind(Remind.shop_resource),
    [Kind.RDTechHelp]: remind(Remind.research_ask),
    // The arrow puts off the lookup of the controller until the rule is called; without it, `DI`
    // would be read while the module loads.
    [Kind.RDWorldPattern]: () => DI.CtrlMgr.CtrlWorldPattern.getNumber(),

    [Kind.RDFORCE_BANDIT]: remind(Remind.force_bandit),
    [Kind.RDFORCE_STORAGE]: remind(Remind.force_storage),
    [Kind.RDFORCE_LEADER]: remind(Remind.force_leader),
    [Kind.RDForceCitySalaryInfo]: remind(Remind.city_salary),
    [Kind.RDScoutForceInfo]: remind(Remind.scout_force_info),
    // Another force has taken a fortress.
    [Kind.RDForceGuard]: oneIf(() => DI.ModelMgr.ModelMail.hasNewLoss()),

    [Kind.RDPveHang]: remind(Remind.pve),
    [Kind.RDPveBox]: remind(Remind.item_box),
    [Kind.RDPveGunLvUp]: remind(Remind.pve_weapon),

    [Kind.RDCorpseInvasion]: remind(Remind.corpse_invasion),
    [Kind.RDHeroRelic]: remind(Remind.duplicate_receive),
    [Kind.RDDuplicateArena]: remind(Remind.compete),
    [Kind.RDTournament]: remind(Remind.tournament),
    [Kind.RDTournamentSignUp]: remind(Remind.tournament_sign_up),
    [Kind.RDCaptialDailyReward]: remind(Remind.center_daily_reward),
    [Kind.RDCaptialTaskReward]: remind(Remind.center_achievement_reward),

    [Kind.RDBountyReward]: remind(Remind.bounty_reward),
    [Kind.RDBountyTask]: remind(Remind.bounty_task_daily),
    [Kind.RDBountyTaskSeven]: remind(Remind.bounty_task_seven),
    [Kind.RDBountyTaskWeek]: remind(Remind.bounty_task_kseven),
    [Kind.RDBountyTaskSeason]: remind(Remind.bounty_task_season),

    [Kind.RDRechargeFirst]: remind(Remind.recharge_first),
    [Kind.RDTriggerGift]: () => DI.CtrlMgr.CtrlRechargeTriggerGift.getNumber(),
    [Kind.RDMonthCard]: remind(Remind.recharge_month_card),
    [Kind.RDPermanentCard]: remind(Remind.recharge_permanent_card),
    [Kind.RDEmperorEquip]: remind(Remind.recharge_emperor_equip),
    [Kind.RDActSingleRecharge]: remind(Remind.single_recharge),
    [Kind.RDActTotalRecharge]: remind(Remind.sum_recharge),
    [Kind.RDActContinuityGift]: remind(Remind.recharge_continuity_gift),
    [Kind.RDActContinuityGiftNew]: remind(Remind.recharge_continuity_accumulation_gift),
    [Kind.RDActSelfSelectGift]: unlessHidden(CHOICES, remind(Remind.shop_choose)),

    [Kind.RDSign]: remind(Remind.sign),
    [Kind.RDActDailyGift]: unlessHidden(['pay'], remind(Remind.daily_gift)),
    // An offered fund adds one to the server's count, so the badge is lit even when that count is
    // 0.
    [Kind.RDActSuperFund]: () => remind(Remind.super_fund)() + Number(DI.ModelMgr.ModelActivity.isFundOffered),
    // A look puts these out, until they open anew.
    [Kind.RDActFreeShop]: () => {
        // A look takes away one for the present opening: a count of 1 becomes 0, 3 becomes 2, and
        // 0 stays 0 thanks to the `Math.max`. Once the opening is another one, the full count is
        // back.
        const { freeShopWatched, freeShopOpening } = DI.ModelMgr.ModelActivity;
        // Beyond the first, it counts boxes that wait.
        return Math.max(remind(Remind.shop_free)() - Number(freeShopWatched === freeShopOpening), 0);
    },
    [Kind.RDActDiscountShop]: unlessHidden(['pay'], () => {
        const { discountShopWatched } = DI.ModelMgr.ModelActivity;
        // The look is tied to the start time of the run, so a run that starts at another time
        // counts as unseen. Unlike the free shop, a look here puts out the whole count.
        const isSeen = discountShopWatched === DI.ModelMgr.ModelActivity.runOf('discountShop')?.startTime;
        return isSeen ? 0 : remind(Remind.shop_discount)();
    }),
    [Kind.RDActDiamondSupply]: remind(Remind.diamond_supply),
    [Kind.RDActivityDiamondConsume]: remind(Remind.sum_diamond_consume),
    [Kind.RDActEndTreasure]: remind(Remind.end_treasure),
    [Kind.RDActWorldEndTreasure]: orNew(Remind.world_ends_treasure, 'worldEndsTreasure'),
    [Kind.RDFabulously]: orNew(Remind.fabulously_rich, 'fabulouslyRich'),
    [Kind.RDCastTreasure]: oneIf(() => DI.ModelMgr.ModelActivity.isNewRun('castTreasure')),

    // What the client finds out for itself.
    [Kind.RDBtnCanlendarFirstEventOpen]: () => DI.ModelMgr.ModelCanlendar.getTlNewEvent().length,
    [Kind.RDTournamentNotice]: oneIf(() => DI.ModelMgr.ModelCanlendar.isTournamentNew),
    // Merit counts double, until the player has looked at his.
    [Kind.RDDoubleCombatMerit]: oneIf(() => {
        const { ModelCanlendar, ModelTime } = DI.ModelMgr;
        // The stored value is a string, hence the `String`. It names a day, so the look holds for
        // that day only and the badge may come back on the next.
        const isSeen = ModelCanlendar.doubleCombatMeritLocalData === String(ModelTime.today);
        // The state is compared as text, so this has to stay the very word that `stageOf` gives
        // for a running event.
        return !isSeen && stageOf(enumCalendarActivityKey.zhangongshuangbei).state === '进行中';
    }),
    [Kind.RDCaptialWarNotice]: oneIf(() => {
        const { ModelCaptialWar } = DI.ModelMgr;
        // Both have to hold; the icon is asked about only when the local value is set.
        return ModelCaptialWar.captialWarLocalData && ModelCaptialWar.checkIsShowIcon();
    }),
    [Kind.RDDuringCaptialWar]: oneIf(() => !DI.ModelMgr.ModelCaptialWar.checkIsEnd()),
    // The list of heroes marks somebody. Heroes outside the march teams may wait to grow without a badge.
    [Kind.RDHeroAll]: oneIf(() => allHeroes().some(({ resId }) => DI.ModelMgr.ModelHero.checkHeroRed(resId))),
    [Kind.RDHeroActive]: oneIf(() => allHeroes().some(({ resId }) => DI.ModelMgr.ModelHero.checkHeroCanActive(resId))),
    [Kind.RDHeroLvUp]: oneIf(() => ownHeroes().some(({ resId }) => canHeroLevelUp(resId))),
    [Kind.RDHeroStarUp]: oneIf(() => ownHeroes().some(({ resId }) => canHeroStarUp(resId))),
    [Kind.RDHeroSkill]: oneIf(() => ownHeroes().some(({ resId }) => canHeroSkillsRise(resId))),
    [Kind.RDHeroSecondGeneral]: oneIf(() =>
        ownHeroes().some(({ resId }) => DI.ModelMgr.ModelHero.checkHeroGeneralRed(resId)),
    ),
    [Kind.RDHeroSoldierLvUp]: oneIf(() => ownHeroes().some(({ resId }) => canHeroSoldiersRise(resId))),
    [Kind.RDMilitaryPrivilege]: oneIf(() => DI.CtrlMgr.CtrlMilitaryRank.hasNewUnlockable()),
    [Kind.RDBuildingStarUp]: oneIf(() => DI.CacheMgr.getTlCmdBuilding().some(({ resId }) => canBuildingStarUp(resId))),
    // What can be taken now: other cities are still full of zombies.
    [Kind.RDCityVisible]: () =>
        DI.ModelMgr.ModelMainWorldCity.getReadyCityIds().length +
        (DI.ModelMgr.ModelRedDot.getCmdRemind(Remind.center_daily_reward)?.number ?? 0),
    // The model's own count of rewards, passed on as it is, so each change of it is told.
    [Kind.RDMonsterInvasion]: () => DI.ModelMgr.ModelMonsterInvasion.getRewardNumber(),
    // Counts cities, not diamonds: three listed cities with 50, 0 and 20 give 2. The config row is
    // read without a check and has to exist.
    [Kind.RDDiamondSalaryCity]: () =>
        DI.Ref.RefMgrgameConfig.getRef('key', 'diamondSalaryCityList').value.filter((cityId) =>
            DI.ModelMgr.ModelMainWorldCity.getWorldCityDiamond(cityId),
        ).length,
    // Something in the bag can be opened.
    [Kind.RDBagItem]: oneIf(() => DI.CacheMgr.getTlCmdItemNew().some(({ resId }) => !!boxTypeOf(resId, DI.Ref))),
    // The forge, once it is there.
    [Kind.RDEquipMake]: atForge(() => DI.ModelMgr.ModelEquip.hasToForge()),
    [Kind.RDEquipBreak]: atForge(() => ownEquips().some((one) => DI.ModelMgr.ModelEquip.canBreakThrough(one))),
    [Kind.RDEquipStrength]: atForge(() => ownEquips().some((one) => DI.ModelMgr.ModelEquip.canStrengthen(one))),
    [Kind.RDPveBoxNum]: () => {
        const { ModelBag, ModelChapterTask } = DI.ModelMgr;
        // While the box number isn't shown the list is empty, and the sum below gives 0.
        const boxes = ModelChapterTask.isShowBoxNum() ? DI.Ref.RefMgrspecialBox.getRefAll() : [];
        // Adds up what the bag holds of each special box: 2 of one and 3 of another make 5.
        return boxes.reduce((sum, { resId }) => sum + ModelBag.getBagItemNum(resId), 0);
    },
    // The tournament is fought, and the player hasn't looked yet.
    [Kind.RDTournamentWatch]: oneIf(() => isTournamentFought() && !DI.ModelMgr.ModelTournament.isWatched),
    [Kind.RDTournamentWorship]: oneIf(() => {
        const { isMillilyOpen, tournamentTopInfo, isWorshipped } = DI.ModelMgr.ModelTournament;
        // Missing top info and an empty list both give false here; `!!` makes a boolean of the
        // length, as `oneIf` needs one.
        return isMillilyOpen && !!tournamentTopInfo?.tlCmdTournamentRoleInfo.length && !isWorshipped;
    }),
    // Lights the way to it.
    [Kind.RDZhengZhanEffect]: oneIf(isTournamentFought),
    [Kind.RDDuringArena]: oneIf(() => DI.ModelMgr.ModelArena.getActivityState() === ArenaState.fighting),
    // Heroes are back from the wilderness.
    [Kind.RDCityExploration]: oneIf(() => {
        const { ModelCityExploration } = DI.ModelMgr;
        // True from the very moment of the end time, and for any earlier one too, so the button's
        // own condition has to hold as well.
        const isBack = ModelCityExploration.getHeroExplorationEndTime() <= TimeUtil.now();
        return isBack && ModelCityExploration.isShowExplorationBtn();
    }),
};

/** So soon after the login nothing is news. */
const SETTLED = 10_000;

/** What the player hears when a badge comes on. */
export const whenLit: { readonly [K in Kind]?: () => void } = {
    // `ModelRedDot` calls this only when the badge goes from dark to lit, before the listeners
    // hear of it. A count that rises from 1 to 2 doesn't repeat the tip.
    [Kind.RDPveGunLvUp]: () => {
        // Without a login time the 0 makes the login look long past, and the tip is shown.
        const { loginTime = 0 } = DI.ModelMgr.ModelLogin;
        // A tip held back here isn't made up for later: the badge is lit by then, and has to go
        // out and come on again first.
        if (TimeUtil.now() - loginTime > SETTLED) DI.showTaskFinishTip(FW.G_W('您的机枪已达升级条件'), false);
    },
};
