/*
 * Maps each key of the table `goto` to the function that opens its feature. CtrlGoto closes all
 * screens, then calls the function with the row's tab name and awaits what it returns, so a
 * returned promise counts as the player still being on the way, while work started with `void`
 * doesn't. Targets that depend on some state check it themselves and show a tip instead. Several
 * call back into CtrlGoto to enter the world or to place the finger.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { BuildingType } from '#app/ref/buildingTypes';
import { lookAtMoney, lookAtPlace } from '../chapterTask/cityWays';
import { openBarracks } from './openBarracks';

/** The page of a hero's skills. */
const SKILLS = 3;

/**
 * The result is awaited but its value is never used, so targets may return whatever their opener
 * gives.
 */
type Open = (tabName: string) => unknown;

/** The player finds it himself, once no screen is in the way. */
const onlyClose: Open = () => {};

const toCity: Open = async () => {
    const { CtrlAudio, CtrlLoading, CtrlMainCity, CtrlPve } = DI.CtrlMgr;
    // The battle has to be left first; if that fails, the change to the city isn't even tried. If
    // either says no, the music plays on and no loading view appears.
    if (!(await CtrlPve.leaveBattle()) || !CtrlMainCity.try2MainCity()) return;
    CtrlAudio.stopMusic();
    CtrlLoading.showLoadingView();
    CtrlLoading.autoUpdateLoadingView(30, 1, 96);
};

/** Houses earn money, and earn more when they grow. */
const toHouse: Open = () => lookAtPlace({ lotType: BuildingType.house });

/** Whoever has no team yet can't march anywhere: he is shown where to make one. */
function lacksTeam(): boolean {
    const { CtrlGoto, CtrlMainUI } = DI.CtrlMgr;
    if (DI.ModelMgr.ModelHero.getFormationHero().length) return false;
    DI.showTip(FW.G_W('请您先编组部队'));
    // Not awaited: the caller learns at once that there is no team. While the main screen has no
    // `ui`, the search yields undefined and pointAt goes on looking.
    void CtrlGoto.pointAt(() => CtrlMainUI.mainUIRightTeam.ui?.com.tm('list_hero').itemOf(0));
    return true;
}

const toWorld: Open = async () => {
    // If the player has left the world before it was ready, the hint about a missing team is
    // dropped as well.
    if (await DI.CtrlMgr.CtrlGoto.enterWorld()) lacksTeam();
};

const toGoldenCity: Open = () => {
    // Forces count from 1 and the list from 0: force 2 reads element 1. If there is no city for
    // the force, nothing happens.
    const cityId = DI.Ref.RefMgrgameConfig.getRef('key', 'goldenCityID').value[DI.CacheMgr.getCmdRole()!.force - 1];
    if (cityId) void DI.CtrlMgr.getCtrlMainWorld((world) => void world.mainWorldEcs.cameraAtCity(cityId));
};

/** A city whose people wait to be visited. */
const toReward: Open = () => {
    // Takes the first city of the list; an empty list leaves undefined and ends in the tip.
    const [cityId] = DI.ModelMgr.ModelMainWorldCity.getTlSelfNotTakeCityId();
    if (!cityId) return DI.showTip(FW.G_W('暂无可领取民情的城池'));
    void DI.CtrlMgr.getCtrlMainWorld((world) => void world.mainWorldEcs.cameraAtCity(cityId));
};

const toShop: Open = (tabName) => DI.CtrlMgr.CtrlShop.openLayerShopMain(tabName);

const toWelfare: Open = (tabName) => DI.CtrlMgr.CtrlActivity.openWelfareMain(tabName);
const toActivity: Open = (tabName) => DI.CtrlMgr.CtrlActivity.openACtivityMain(tabName);

const toMarches: Open = () => {
    const { ModelMarch } = DI.ModelMgr;
    // The panel for speeding up opens only if the player has a march of his own.
    if (!ModelMarch.getSelfTlCmdMarch().length) return DI.showTip(FW.G_W('当前无可加速队伍'));
    DI.CtrlMgr.CtrlBattleFormation.battleFormationSpeedUp.load(undefined);
};

/**
 * To the world, and there to a city that can be attacked. With `anywhere` an own city does as well, for those who find none.
 */
const toWar =
    (anywhere: boolean): Open =>
    async () => {
        // The order matters: lacksTeam shows a tip and starts the finger, which must not happen if
        // the world was never reached.
        if (!(await DI.CtrlMgr.CtrlGoto.enterWorld()) || lacksTeam()) return;
        const { ModelMainWorldCity } = DI.ModelMgr;
        // The own city is asked for only if the first search gives null or undefined. Without
        // `anywhere` the result is then 0, which leads to the tip below.
        const cityId = ModelMainWorldCity.getAttCityId() ?? (anywhere ? ModelMainWorldCity.getAttCityId(true) : 0);
        if (cityId) DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
        else DI.showTip(FW.G_W('当前无可挑战城池'));
    };

/** To her bed, and out again when she has had a dose. */
const toSecretary: Open = async () => {
    const { CtrlGoto, CtrlGuide } = DI.CtrlMgr;
    const { ModelChapterTask, ModelRole } = DI.ModelMgr;
    if (!ModelChapterTask.isCureView()) return DI.showTip(FW.G_W('秘书已经痊愈'));
    CtrlGuide.showLayerCureSecretary();
    // Remembered before any dose, to notice the next one. With 2 doses done, row 3 tells what the
    // next one takes, and the finger moves to the close button once the count is above 2.
    const done = ModelChapterTask.cureTimes;
    const next = DI.Ref.RefMgrcureAida.getRef('id', done + 1);
    // The screen is open already and stays so; without a further dose, or the items for it, there
    // is merely no finger.
    if (!next || !ModelRole.isItemOKByRef(next.consume)) return;
    const { cureSecretary } = CtrlGuide;
    // Ends when the finger is placed, not when the button is pressed. The second search therefore
    // waits for the count to rise.
    await CtrlGoto.pointAt(() => cureSecretary.ui?.com.tm('按钮_治疗'));
    await CtrlGoto.pointAt(() =>
        ModelChapterTask.cureTimes > done ? cureSecretary.ui?.com.tm('按钮_关闭') : undefined,
    );
};

/** What each row of the table `goto` opens, after all screens have been closed. */
export const gotoTargets: { readonly [Key in RefRows['goto']['key']]: Open } = {
    mainCity: toCity,
    world: toWorld,
    goldenCity: toGoldenCity,
    minQing: toReward,
    marchSpeed: toMarches,
    // The mapped type demands an entry for every key of the table, so a new row without a target
    // doesn't compile.
    sangshiweicheng: () => DI.CtrlMgr.CtrlCanlendar.openLayerZombieNotice(),
    cityWar: toWar(false),
    gotoWar: toWar(true),
    getAchievement: () => DI.CtrlMgr.CtrlGoto.goToGetAchievement.load(),
    moneyIncomeRate: toHouse,
    collectMoney: lookAtMoney,
    armyCamp: openBarracks,
    soldierSpeed: openBarracks,
    exploration: () => DI.CtrlMgr.CtrlMainCity.mainCityExploration.load(),
    bulidingCenter: () => DI.CtrlMgr.CtrlMainCity.mainCityBuildingCore.load(),
    hero: () => DI.CtrlMgr.CtrlHero.heroList.load(),
    militaryrank: () => DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain().load(),
    militaryrank_special: () => DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain().load({ goto: 'militaryrank_special' }),
    zhaomu: () => DI.CtrlMgr.CtrlHeroZhaomu.heroZhaomu.load(),
    Dormancy: () => DI.CtrlMgr.CtrlDormancy.openLayeDormancy(),
    decompose: () => DI.CtrlMgr.CtrlHero.heroDecompose.load(),
    levelUpHeroSkill: () => {
        const { CtrlGoto, CtrlHero } = DI.CtrlMgr;
        const heroes = DI.ModelMgr.ModelHero.getTlcmdHeroAfterSort();
        // Prefers the first hero that the skill check picks out, otherwise the first of the sorted
        // list. Only a player without heroes gets the plain list.
        const hero = heroes.find(({ resId }) => DI.ModelMgr.ModelHero.checkHeroSkillRed(resId)) ?? heroes[0];
        if (!hero) return CtrlHero.heroList.load();
        CtrlHero.heroMain.load({ heroId: hero.resId, index: SKILLS });
        // Started without waiting for the page to load, as pointAt repeats the search until the
        // button is found and uncovered.
        void CtrlGoto.pointAt(() => CtrlHero.heroMain.guide_getUpSkillCom());
    },
    getHero: () => {
        const { CtrlGoto, CtrlHero } = DI.CtrlMgr;
        CtrlHero.heroList.load();
        void CtrlGoto.pointAt(() => CtrlHero.heroList.guide_getNotHeroCom());
    },
    equipList: () => {
        // Checked here in addition to the conditions of the row, which gotoFunction has tested
        // before.
        if (DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('unlockForce', true)) {
            void DI.CtrlMgr.CtrlEquip.openLayerEquipList();
        }
    },
    tech: () => DI.CtrlMgr.CtrlTech.tech.load(),
    tech2: () => DI.CtrlMgr.CtrlTech.tech.load({ branch: 2 }),
    graduateSchool: () => DI.CtrlMgr.CtrlTech.tech.load(),
    pve: () => DI.CtrlMgr.CtrlPve.showHowToFire(),
    lineIncome: () => DI.CtrlMgr.CtrlPve.openLayerPveHangReward(),
    chest: () => DI.CtrlMgr.CtrlPve.openLayerPveBox(),
    arena: () => void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerArenaMain()),
    compete: () => {
        // The tip names the chapter itself, so its text has to change along with the rule in
        // isDuplicateArena.
        if (!DI.ModelMgr.ModelChapterTask.isDuplicateArena()) return DI.showTip(FW.G_W('篇章第7篇开启竞技场'));
        void DI.CtrlMgr.getCtrlDuplicateArena((arena) => arena.openLayerArenaMain());
    },
    duplicate: () => void DI.CtrlMgr.getCtrlCtrlHeroRelic((relic) => relic.openLayerHeroRelicMain()),
    tournament: () => DI.CtrlMgr.getCtrlTournament((tournament) => void tournament.openLayer()),
    levelGun: () => DI.CtrlMgr.CtrlPve.openLayerPveGunLvUp(),
    cureSecretary: toSecretary,
    shoufuzhan: () => void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarMain()),
    chapterTask: () => DI.CtrlMgr.CtrlChapterTask.chapterTask.load(),
    chapter: tip('获得未开启'),
    industry: () => DI.CtrlMgr.CtrlPve.leaveBattle(),

    // Opens the shop without choosing a tab; the entries below pass on the tab from their row.
    shop: () => DI.CtrlMgr.CtrlShop.openLayerShopMain(),
    shopResource: toShop,
    shopSkill: toShop,
    shopSpirit: toShop,
    competeShop: toShop,
    shopPlanC: tip('活动未开启！'),

    firstRecharge: () => void DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.openLayerFirstRecharge()),

    chatMain: () => DI.CtrlMgr.CtrlChat.openLayerChatMain(),
    rank: () => DI.CtrlMgr.CtrlRank.openLayerRankMain(),

    force: () => DI.CtrlMgr.CtrlForce.openLayerForceMain(),
    forceExchequer: () => DI.CtrlMgr.CtrlForce.openLayerExchequer(),
    zhengshou: () => DI.CtrlMgr.CtrlCanlendar.openLayerHarvest(),

    achievement: () => DI.CtrlMgr.CtrlAchievement.openLayerAchievementMain(),
    // The tab is fixed here, whatever the row's parameter says.
    achievementReward: () => DI.CtrlMgr.CtrlAchievement.openLayerAchievementMain('AchievementTitle'),

    bounty: () => DI.CtrlMgr.CtrlBounty.openLayerBounty(),
    dailyTask: (tabName) => DI.CtrlMgr.CtrlBounty.openLayerBounty(tabName),

    taskSeven: () => void DI.CtrlMgr.getCtrlSevenAct((seven) => seven.openLayerSeven()),

    sign: () => DI.CtrlMgr.CtrlActivity.openWelfareMain('ActivityDaySign'),

    discountShop: onlyClose,
    limitFreeShop: onlyClose,
    singleCharge: onlyClose,
    totalCharge: onlyClose,
    rechargeContinuityGift2: onlyClose,

    superGift: toWelfare,
    freeShop: (tabName) => {
        // Asked at the time of the jump, as the offer may have ended since the hint was shown.
        if (DI.ModelMgr.ModelActivity.checkShopFreeIsOpen()) return toWelfare(tabName);
        return DI.showTip(FW.G_W('活动已结束'));
    },
    rechargeContinuityGift: toActivity,
    zixuanhaoli: toActivity,
    moribaozang: toWelfare,

    castTreasure: () => {
        // Tested before the controller is fetched, so a closed activity costs no loading.
        if (!DI.ModelMgr.ModelActCastTreasure.checkIsActOpen()) return DI.showTip(FW.G_W('活动未开启'));
        void DI.CtrlMgr.getCtrlCastTreasure((ctrl) => ctrl.openLayerCastTreasureMain());
    },

    blackGlodHero: () => {
        if (!DI.ModelMgr.ModelActivity.checkBlackHero()) return DI.showTip(FW.G_W('活动未开启'));
        void DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.blackGlodHeroAct.load());
    },

    sangShiLaiXi: () => DI.CtrlMgr.CtrlForce.openLayerZombie(),
};

/**
 * Has to stay a function declaration: the table above calls it while the module loads, which works
 * only because declarations are hoisted. The text is translated when the target is opened, not
 * when the table is built.
 */
function tip(text: string): Open {
    return () => DI.showTip(FW.G_W(text));
}
