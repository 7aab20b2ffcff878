import { CmdRemindType as Remind } from '#app/generated/netProto/CmdInterface';
import { RDAllBase } from './RDAllBase';
import { RDCmdRemindTypeBase } from './RDCmdRemindTypeBase';
import { RDBuildingStarUp } from './RDList/RDBuildingStarUp';
import { RDCityExploration } from './RDList/RDCityExploration';
import { RDHeroActive } from './RDList/RDHeroActive';
import { RDHeroAll } from './RDList/RDHeroAll';
import { RDHeroLvUp } from './RDList/RDHeroLvUp';
import { RDHeroSoldierLvUp } from './RDList/RDHeroSoldierLvUp';
import { RDHeroStarUp } from './RDList/RDHeroStarUp';
import { RDMilitaryPrivilege } from './RDList/RDMilitaryPrivilege';
import { RDPveGunLvUp } from './RDList/RDPveGunLvUp';
import { RDWelfareAll } from './RDList/RDWelfareAll';
import { RedDotType as Kind } from './RedDotType';

const all =
    (...children: Kind[]) =>
    (kind: Kind) =>
        new RDAllBase(kind, children);
const remind = (type: Remind) => (kind: Kind) => new RDCmdRemindTypeBase(kind, type);

/** How each kind of badge is decided. One without a line is never lit: its feature adds it. */
export const redDotRules = {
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
    [Kind.RDWelfareAll]: (kind: Kind) =>
        new RDWelfareAll(kind, [
            Kind.RDActFreeShop,
            Kind.RDActSuperFund,
            Kind.RDMonthCard,
            Kind.RDPermanentCard,
            Kind.RDSign,
            Kind.RDActivityDiamondConsume,
            Kind.RDActDiscountShop,
            Kind.RDActDailyGift,
            Kind.RDActEndTreasure,
        ]),

    // What the server counts.
    [Kind.RDMail]: remind(Remind.mail),
    [Kind.RDMailBattle]: remind(Remind.mail_battle),
    [Kind.RDHeroAuction]: remind(Remind.hero_auction),
    [Kind.RDHeroComing]: remind(Remind.hero_coming),
    [Kind.RDDormancy]: remind(Remind.drawcard_guide),
    [Kind.RDMilitary]: remind(Remind.military),
    [Kind.RDAchievement]: remind(Remind.achievement_reward),
    [Kind.RDShopResource]: remind(Remind.shop_resource),
    [Kind.RDTechHelp]: remind(Remind.research_ask),
    [Kind.RDWorldPattern]: remind(Remind.force_city_info),

    [Kind.RDFORCE_BANDIT]: remind(Remind.force_bandit),
    [Kind.RDFORCE_STORAGE]: remind(Remind.force_storage),
    [Kind.RDFORCE_LEADER]: remind(Remind.force_leader),
    [Kind.RDForceCitySalaryInfo]: remind(Remind.city_salary),
    [Kind.RDScoutForceInfo]: remind(Remind.scout_force_info),

    [Kind.RDPveHang]: remind(Remind.pve),
    [Kind.RDPveBox]: remind(Remind.item_box),
    [Kind.RDPveGunLvUp]: (kind: Kind) => new RDPveGunLvUp(kind, Remind.pve_weapon),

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
    [Kind.RDTriggerGift]: remind(Remind.recharge_trigger_gift),
    [Kind.RDMonthCard]: remind(Remind.recharge_month_card),
    [Kind.RDPermanentCard]: remind(Remind.recharge_permanent_card),
    [Kind.RDEmperorEquip]: remind(Remind.recharge_emperor_equip),
    [Kind.RDActSingleRecharge]: remind(Remind.single_recharge),
    [Kind.RDActTotalRecharge]: remind(Remind.sum_recharge),
    [Kind.RDActContinuityGift]: remind(Remind.recharge_continuity_gift),
    [Kind.RDActContinuityGiftNew]: remind(Remind.recharge_continuity_accumulation_gift),
    [Kind.RDActSelfSelectGift]: remind(Remind.shop_choose),

    [Kind.RDSign]: remind(Remind.sign),
    [Kind.RDActDailyGift]: remind(Remind.daily_gift),
    [Kind.RDActSuperFund]: remind(Remind.super_fund),
    [Kind.RDActFreeShop]: remind(Remind.shop_free),
    [Kind.RDActDiscountShop]: remind(Remind.shop_discount),
    [Kind.RDActDiamondSupply]: remind(Remind.diamond_supply),
    [Kind.RDActivityDiamondConsume]: remind(Remind.sum_diamond_consume),
    [Kind.RDActEndTreasure]: remind(Remind.end_treasure),
    [Kind.RDActWorldEndTreasure]: remind(Remind.world_ends_treasure),
    [Kind.RDFabulously]: remind(Remind.fabulously_rich),

    // What the client finds out for itself.
    [Kind.RDHeroAll]: (kind: Kind) => new RDHeroAll(kind),
    [Kind.RDHeroActive]: (kind: Kind) => new RDHeroActive(kind),
    [Kind.RDHeroLvUp]: (kind: Kind) => new RDHeroLvUp(kind),
    [Kind.RDHeroStarUp]: (kind: Kind) => new RDHeroStarUp(kind),
    [Kind.RDHeroSoldierLvUp]: (kind: Kind) => new RDHeroSoldierLvUp(kind),
    [Kind.RDMilitaryPrivilege]: (kind: Kind) => new RDMilitaryPrivilege(kind),
    [Kind.RDBuildingStarUp]: (kind: Kind) => new RDBuildingStarUp(kind),
    [Kind.RDCityExploration]: (kind: Kind) => new RDCityExploration(kind),
} satisfies { [K in Kind]?: (kind: Kind) => object };

type Rules = typeof redDotRules;
/** What `getRD` gives for a kind. */
export type RuleOf<K extends Kind> = K extends keyof Rules ? ReturnType<Rules[K]> : never;
