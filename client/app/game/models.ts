import { ModelAchievement } from './model/achievement/ModelAchievement';
import { ModelActCastTreasure } from './model/activity/ModelActCastTreasure';
import { ModelActivity } from './model/activity/ModelActivity';
import { ModelSignAct } from './model/activity/sign/ModelSignAct';
import { ModelArena } from './model/arena/ModelArena';
import { ModelBag } from './model/bag/ModelBag';
import { ModelBattleFormation } from './model/battleFormation/ModelBattleFormation';
import { ModelBounty } from './model/bounty/ModelBounty';
import { ModelCanlendar } from './model/canlendar/ModelCanlendar';
import { ModelCaptialWar } from './model/captialWar/ModelCaptialWar';
import { ModelChapterTask } from './model/chapterTask/ModelChapterTask';
import { ModelChat } from './model/chat/ModelChat';
import { ModelDuplicate } from './model/duplicate/ModelDuplicate';
import { ModelDuplicateArena } from './model/duplicateArena/ModelDuplicateArena';
import { ModelEquip } from './model/equip/ModelEquip';
import { ModelFunctionLimit } from './model/functionLimit/ModelFunctionLimit';
import { ModelHero } from './model/hero/ModelHero';
import { ModelMail } from './model/mail/ModelMail';
import { ModelMain } from './model/main/ModelMain';
import { ModelBuilding } from './model/mainCity/ModelBuilding';
import { ModelCityExploration } from './model/mainCity/ModelCityExploration';
import { ModelZombie } from './model/modelZombie/ModelZombie';
import { ModelMonsterInvasion } from './model/monsterInvasion/ModelMonsterInvasion';
import { ModelPlayerHead } from './model/player/ModelPlayerHead';
import { ModelRole } from './model/player/ModelRole';
import { ModelPve } from './model/pve/ModelPve';
import { ModelRank } from './model/rank/ModelRank';
import { ModelRecharge } from './model/recharge/ModelRecharge';
import { ModelSetting } from './model/setting/ModelSetting';
import { ModelShop } from './model/shop/ModelShop';
import { ModelTech } from './model/tech/ModelTech';
import { ModelTournament } from './model/tournament/ModelTournament';
import { ModelMainCityBuild } from './model/world/ModelMainCityBuild';
import { ModelMainWorldCity } from './model/world/ModelMainWorldCity';
import { ModelMapAStartTreeAlgorithm } from './model/world/ModelMapAStartTreeAlgorithm';
import { ModelMarch } from './model/world/ModelMarch';
import { ModelRedDot } from './redDot/ModelRedDot';

/** The models of all features, by their names. They are made, and led through each stay in the game, in this order. */
export const models = {
    ModelRedDot,
    ModelActivity,
    ModelSignAct,
    ModelBag,
    ModelBattleFormation,
    ModelBounty,
    ModelChapterTask,
    ModelChat,
    ModelDuplicate,
    ModelFunctionLimit,
    ModelHero,
    ModelMail,
    ModelBuilding,
    ModelPlayerHead,
    ModelRole,
    ModelRank,
    ModelRecharge,
    ModelSetting,
    ModelShop,
    ModelTech,
    ModelMainCityBuild,
    ModelMainWorldCity,
    ModelMarch,
    ModelCanlendar,
    ModelPve,
    ModelEquip,
    ModelZombie,
    ModelMain,
    ModelAchievement,
    ModelCityExploration,
    ModelCaptialWar,
    ModelTournament,
    ModelArena,
    ModelDuplicateArena,
    ModelMonsterInvasion,
    ModelActCastTreasure,
    ModelMapAStartTreeAlgorithm,
};
