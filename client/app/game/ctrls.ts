import { CtrlAchievement } from './ctrl/achievement/CtrlAchievement';
import { CtrlActivity } from './ctrl/activityCommon/CtrlActivity';
import { CtrlBag } from './ctrl/bag/CtrlBag';
import { CtrlBattleFormation } from './ctrl/battleFormation/CtrlBattleFormation';
import { CtrlBounty } from './ctrl/bounty/CtrlBounty';
import { CtrlCampaign } from './ctrl/campaign/CtrlCampaign';
import { CtrlCanlendar } from './ctrl/canlendar/CtrlCanlendar';
import { CtrlChapterTask } from './ctrl/chapterTask/CtrlChapterTask';
import { CtrlChat } from './ctrl/chat/CtrlChat';
import { CtrlDashTips } from './ctrl/dashTips/CtrlDashTips';
import { CtrlDormancy } from './ctrl/dormancy/CtrlDormancy';
import { CtrlEquip } from './ctrl/equip/CtrlEquip';
import { CtrlForce } from './ctrl/force/CtrlForce';
import { CtrlGoto } from './ctrl/goto/CtrlGoto';
import { CtrlGuide } from './ctrl/guide/CtrlGuide';
import { CtrlHero } from './ctrl/hero/CtrlHero';
import { CtrlHeroAuction } from './ctrl/heroAuction/CtrlHeroAuction';
import { CtrlHeroZhaomu } from './ctrl/heroZhaomu/CtrlHeroZhaomu';
import { CtrlMail } from './ctrl/mail/CtrlMail';
import { CtrlMainCity } from './ctrl/mainCity/CtrlMainCity';
import { CtrlMainUI } from './ctrl/mainUI/CtrlMainUI';
import { CtrlRechargeTriggerGift } from './ctrl/mainUI/RechargeTriggerGift/CtrlRechargeTriggerGift';
import { CtrlWorldPattern } from './ctrl/mainUI/WorldPattern/CtrlWorldPattern';
import { CtrlMilitaryRank } from './ctrl/militaryRank/CtrlMilitaryRank';
import { CtrlPve } from './ctrl/pve/CtrlPve';
import { CtrlRank } from './ctrl/rank/CtrlRank';
import { CtrlRecharge } from './ctrl/recharge/CtrlRecharge';
import { CtrlRole } from './ctrl/role/CtrlRole';
import { CtrlShop } from './ctrl/shop/CtrlShop';
import { CtrlTech } from './ctrl/tech/CtrlTech';
import { CtrlCommon } from './ctrl/utils/CtrlCommon';
import { CtrlRedDot } from './redDot/CtrlRedDot';

/** The controllers of all features, by their names. They are made, and led through each stay in the game, in this order. */
export const ctrls = {
    CtrlGuide,
    CtrlMainCity,
    CtrlMainUI,
    CtrlRole,
    CtrlMilitaryRank,
    CtrlHero,
    CtrlCampaign,
    CtrlEquip,
    CtrlCanlendar,
    CtrlDormancy,
    CtrlHeroZhaomu,
    CtrlBag,
    CtrlTech,
    CtrlForce,
    CtrlBattleFormation,
    CtrlBounty,
    CtrlCommon,
    CtrlGoto,
    CtrlRedDot,
    CtrlAchievement,
    CtrlRank,
    CtrlChat,
    CtrlActivity,
    CtrlMail,
    CtrlRecharge,
    CtrlShop,
    CtrlHeroAuction,
    CtrlChapterTask,
    CtrlPve,
    CtrlRechargeTriggerGift,
    CtrlWorldPattern,
    CtrlDashTips,
};
